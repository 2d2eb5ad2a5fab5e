// The package serves phones and browsers alike; a browser may refuse.
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Each reason holds the screen awake until it is let go. */
export const keepAwake = (reason: string): Promise<void> =>
  activateKeepAwakeAsync(reason).catch(() => {});
export const letSleep = (reason: string): Promise<void> =>
  deactivateKeepAwake(reason).catch(() => {});
