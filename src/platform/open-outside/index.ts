import { Linking } from 'react-native';
import type { OpenOutside } from './types';

export const { openAddress, openAppSettings }: OpenOutside = {
  openAddress: async address => {
    await Linking.openURL(address);
  },
  openAppSettings: () => Linking.openSettings(),
};
