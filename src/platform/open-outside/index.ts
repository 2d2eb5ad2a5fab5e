import { Linking, Platform } from 'react-native';
import type { OpenOutside } from './types';

export const { openAddress, openAppSettings }: OpenOutside = {
  openAddress: async address => {
    // iOS 16 takes an address with blanks for a file's name; who opens it reads them again.
    await Linking.openURL(Platform.OS === 'ios' ? address.replaceAll(' ', '%20') : address);
  },
  openAppSettings: () => Linking.openSettings(),
};
