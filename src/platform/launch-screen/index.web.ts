import type { LaunchScreen } from './types';

export const { keepLaunchScreen, hideLaunchScreen }: LaunchScreen = {
  keepLaunchScreen: () => {},
  hideLaunchScreen: () => {},
};
