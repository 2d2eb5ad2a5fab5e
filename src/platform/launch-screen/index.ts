import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import type { LaunchScreen } from './types';

const quietly = (step: () => Promise<unknown>) => {
  // Rejects when the system has already taken the screen away, which is what we want anyway.
  (async () => step())().catch(() => {});
};

export const { keepLaunchScreen, hideLaunchScreen }: LaunchScreen = {
  keepLaunchScreen: () => quietly(preventAutoHideAsync),
  hideLaunchScreen: () => quietly(hideAsync),
};
