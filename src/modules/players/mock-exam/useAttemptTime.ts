import { useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { useSteady } from '@/shared/hooks/useSteady';
import * as attempt from '@/store/mock-exam/attempt';
import { mendStart, watchClock } from '@/store/mock-exam/start';

interface Options {
  userId: string;
  testId: string;
  /** By the device's clock, in milliseconds. */
  timeBegin: number;
  /** Seconds; unknown until the question file has come. */
  duration: number | undefined;
}

/** The time of an attempt, also where somebody sets the device's clock meanwhile. */
export const useAttemptTime = ({ userId, testId, timeBegin: first, duration }: Options) => {
  const [timeBegin, setTimeBegin] = useState(first);
  const newest = useRef(first);
  const checking = useRef<Promise<void>>(undefined);
  const [wasSet] = useState(watchClock);
  /** Until then an end may be false: the clock may have been set since an earlier run of the app. */
  const isAsked = useRef(false);

  const ask = async () => {
    newest.current = await mendStart(testId, userId, newest.current);
    isAsked.current = true;
    setTimeBegin(newest.current);
  };
  const check = () => {
    checking.current ??= ask().finally(() => {
      checking.current = undefined;
    });
    return checking.current;
  };
  const look = useSteady(() => void check());
  useEffect(() => {
    look();
    // Whoever sets the clock has left the app for it.
    return onAppStateChange(state => {
      if (state === 'active') look();
    });
  }, [look]);

  const left = () =>
    duration === undefined ? undefined : attempt.secondsLeft(duration, newest.current);
  return {
    timeBegin,
    /**
     * Before an end counts: resolves once a public clock has been asked, where the device's may be wrong.
     * Some networks swallow such requests, and that takes ten seconds.
     */
    check: async () => {
      if (!isAsked.current || wasSet()) await check();
    },
    isTooEarly: () => {
      const seconds = left();
      return seconds === undefined || attempt.isTooEarly(seconds, duration ?? 0);
    },
    isTimeUp: () => (left() ?? 1) <= 0,
  };
};
