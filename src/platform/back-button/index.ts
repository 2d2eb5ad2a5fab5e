import { BackHandler } from 'react-native';
import type { BackButton } from './types';

export const { onBackPress, exitApp, followScreens }: BackButton = {
  onBackPress: listener => {
    const subscription = BackHandler.addEventListener(
      'hardwareBackPress',
      () => listener() !== false,
    );
    return () => subscription.remove();
  },
  exitApp: () => BackHandler.exitApp(),
  followScreens: () => {},
};
