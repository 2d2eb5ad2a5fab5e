// The package serves phones and browsers alike; a browser may refuse.
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const held = new Set<string>();

const hold = (reason: string) => activateKeepAwakeAsync(reason).catch(() => {});
const release = (reason: string) => deactivateKeepAwake(reason).catch(() => {});

/** Each reason holds the screen awake until it is let go. */
export const keepAwake = (reason: string): Promise<void> => {
  held.add(reason);
  return hold(reason);
};
export const letSleep = (reason: string): Promise<void> => {
  held.delete(reason);
  return release(reason);
};

/** For when the system has let the screen sleep by itself: the package tells it of the first reason only. */
export const stayAwake = (): void => {
  for (const reason of held) void release(reason);
  for (const reason of held) void hold(reason);
};
