import { useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { useSteady } from '@/shared/hooks/useSteady';
import * as attempt from '@/store/mock-exam/attempt';
import { mendStart } from '@/store/mock-exam/start';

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

  const ask = async () => {
    newest.current = await mendStart(testId, userId, newest.current);
    setTimeBegin(newest.current);
  };
  /** Resolves once a public clock has been asked. Offline that may take ten seconds. */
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
    check,
    isTooEarly: () => {
      const seconds = left();
      return seconds === undefined || attempt.isTooEarly(seconds, duration ?? 0);
    },
    isTimeUp: () => (left() ?? 1) <= 0,
  };
};
