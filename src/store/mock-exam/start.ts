/**
 * When attempts began. A test's time is counted by the device's clock alone, which somebody may set
 * meanwhile: then the start moves along.
 */
import { keyValueStore } from '@/platform/key-value-store';
import { DEVICE_KEYS } from '@/shared/storage/deviceStorage';
import { askWorldTime } from '../answers/worldTime';

/** The pupil's own start, and the last one on this device: the next pupil's replaces that. */
const startKeys = (testId: string, userId: string) => {
  const last = DEVICE_KEYS.competitionStart + testId;
  return [last + userId, last];
};
const clockKey = (testId: string, userId: string) => DEVICE_KEYS.competitionClock + testId + userId;

export const readStart = async (testId: string, userId: string): Promise<number | undefined> => {
  for (const key of startKeys(testId, userId)) {
    const start = Number(await keyValueStore.getItem(key));
    // One to come was written before the device's clock was put right.
    if (start) return start <= Date.now() ? start : undefined;
  }
};

export const keepStart = (testId: string, userId: string, timeBegin: number): void => {
  for (const key of startKeys(testId, userId))
    keyValueStore.setItem(key, JSON.stringify(timeBegin)).catch(() => undefined);
};

export const forgetStart = (testId: string, userId: string): void => {
  for (const key of [...startKeys(testId, userId), clockKey(testId, userId)])
    keyValueStore.removeItem(key).catch(() => undefined);
};

/** Milliseconds. The public clock's answer may take ten seconds, each time. */
const TOLERANCE = 30_000;

/**
 * Tells whether the device's clock may have been set since. Its stopwatch knows nothing of that, but may
 * rest while the phone sleeps.
 */
export const watchClock = () => {
  const startOfWatch = () => Date.now() - performance.now();
  const before = startOfWatch();
  return () => Math.abs(startOfWatch() - before) > TOLERANCE;
};

interface Clock {
  /** The start that it belongs to. */
  timeBegin: number;
  /** Milliseconds from the device's clock to the public one. Some are wrong all along. */
  ahead: number;
}

/**
 * The start by the device's clock as it is now. A public clock tells whether it was set since it was last
 * asked for this attempt, also by an earlier run of the app. Nothing without an answer.
 */
export const mendStart = async (
  testId: string,
  userId: string,
  timeBegin: number,
): Promise<number | undefined> => {
  const asked = Date.now();
  const time = await askWorldTime();
  // An answer that slept with the phone would shorten the test by as much.
  if (!time || Math.abs(Date.now() - asked) > TOLERANCE) return undefined;
  const key = clockKey(testId, userId);
  const ahead = time * 1000 - Date.now();
  try {
    const known: Clock | null = JSON.parse((await keyValueStore.getItem(key)) ?? 'null');
    const jump = known?.timeBegin === timeBegin ? known.ahead - ahead : undefined;
    if (jump !== undefined && Math.abs(jump) < TOLERANCE) return timeBegin;
    const clock: Clock = { timeBegin: timeBegin + (jump ?? 0), ahead };
    if (jump) keepStart(testId, userId, clock.timeBegin);
    await keyValueStore.setItem(key, JSON.stringify(clock));
    return clock.timeBegin;
  } catch {
    // A full device.
    return timeBegin;
  }
};
