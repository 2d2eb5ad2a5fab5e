import { deviceStorage } from './storage/deviceStorage';

/** How far a device's clock may be off before the server's is used in its place. */
const TOLERANCE = 120_000;

let correction = 0;
/** When a server last told the time, by the device's clock. */
let heard = Number.NEGATIVE_INFINITY;
const listeners = new Set<() => void>();
let waiting: (() => void)[] = [];

const correct = (next: number): void => {
  const isNews = Math.abs(next - correction) > TOLERANCE;
  correction = next;
  if (!isNews) return;
  void deviceStorage.saveClockCorrection(String(next));
  for (const listener of listeners) listener();
};

/** The time in milliseconds, right even on a phone whose clock is wrong: no test ends early by it. */
export const trustedNow = (): number => Date.now() + correction;

/**
 * Whether the time (Unix seconds) has come without doubt. Once a clock that was behind has been set
 * right, the correction runs ahead until a server is heard: nobody is to lose a session by it.
 */
export const hasSurelyCome = (time: number): boolean => {
  const mayBeMended = Date.now() - heard >= correction;
  return (mayBeMended ? Math.min(trustedNow(), Date.now()) : trustedNow()) >= time * 1000;
};

/** Whoever hears of the server's time (Unix seconds) tells it here. */
export const noteServerTime = (serverTime: number | null | undefined): void => {
  if (!serverTime) return;
  heard = Date.now();
  const difference = serverTime * 1000 - heard;
  correct(Math.abs(difference) <= TOLERANCE ? 0 : difference);
  for (const tell of waiting) tell();
  waiting = [];
};

/** Resolves once a server tells the time, whoever asked it. */
export const serverTimeNoted = (): Promise<void> =>
  new Promise(resolve => {
    waiting.push(resolve);
  });

/**
 * A token that has just been given is valid now. A clock that says otherwise is wrong; one that
 * agrees is left alone, since some sign-on pages hand over tokens that are minutes old.
 */
export const noteFreshToken = ({ iat, exp }: { iat?: number; exp: number }): void => {
  const now = trustedNow();
  if (iat && (now < iat * 1000 - TOLERANCE || now >= exp * 1000)) noteServerTime(iat);
};

/** Runs before the first screen: the session is judged by the clock before any server is heard. */
export const restoreClock = async (): Promise<void> => {
  correction = Number(await deviceStorage.getClockCorrection()) || 0;
};

/** Called when the clock turned out to be far off. Returns the function that ends it. */
export const onClockCorrected = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};
