import { useEffect, useSyncExternalStore } from 'react';
import { trustedNow } from '../trustedNow';
import { useSteady } from './useSteady';

const watchers = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One clock for all: a list of cards that count down redraws once a second, not card by card. */
const watch = (watcher: () => void) => {
  watchers.add(watcher);
  timer ??= setInterval(() => {
    for (const tell of [...watchers]) tell();
  }, 1000);
  return () => {
    watchers.delete(watcher);
    if (watchers.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
};

const seconds = () => Math.floor(trustedNow() / 1000);

/** The time in Unix seconds; the component is drawn anew with each. */
export const useEverySecond = (): number => useSyncExternalStore(watch, seconds, seconds);

/** What `read` makes of the clock; the component is drawn anew only when that changes. */
export const useByClock = <Value extends number | boolean>(read: () => Value): Value =>
  useSyncExternalStore(watch, read, read);

/** Midnight of the day that it is, in milliseconds. */
export const useToday = (): number => useByClock(() => new Date(trustedNow()).setHours(0, 0, 0, 0));

/**
 * Seconds left until an instant in Unix seconds. `onEnd` runs once when it has come, at once if it
 * had before; the component isn't drawn for it any more. `now` is the clock it goes by, in milliseconds.
 */
export const useCountdown = (end: number, onEnd?: () => void, now = trustedNow): number => {
  const left = () => Math.max(0, Math.ceil(end - now() / 1000));
  const rest = useSyncExternalStore(watch, left, left);
  const tell = useSteady(() => onEnd?.());
  const isOver = rest === 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another instant has an end of its own.
  useEffect(() => {
    if (isOver) tell();
  }, [isOver, end, tell]);
  return rest;
};
