import type { LaunchScreen } from './types';

export const { keepLaunchScreen, hideLaunchScreen } = {
  keepLaunchScreen: () => {},
  hideLaunchScreen: () => {},
} satisfies LaunchScreen;
