import { useCallback, useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { noteServerTime } from '@/shared/trustedNow';

type Countdown = {
  /** Unix seconds. */
  endTime: number | undefined;
  /** The server's clock when it told `endTime`: every new one sets the countdown right. */
  serverTime: number | undefined;
  isRunning: boolean;
  onEnd: () => void;
  /** Whether the end comes together with 00:00 or, as in tests, one tick after it. */
  endsAtZero?: boolean;
  /** Each tick tells the seconds left, for players that ask a world clock now and then. */
  onTick?: (left: number, set: (left: number) => void) => void;
};

/**
 * Tells the whole seconds since. A stopwatch may rest while the phone sleeps, and the time of day can be
 * set back: whichever tells more is right.
 */
export const startWatch = () => {
  const [watch, day] = [performance.now(), Date.now()];
  return () => Math.floor(Math.max(performance.now() - watch, Date.now() - day) / 1000);
};

/**
 * Seconds left, never below 0. Returning to the app counts the time away: by what has passed since the
 * server told its time, since the phone's may be minutes off.
 */
export const useServerCountdown = (countdown: Countdown): number => {
  const { endTime, serverTime, isRunning } = countdown;
  const [shown, setShown] = useState(0);
  const latest = useRef(countdown);
  const left = useRef(0);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  useEffect(() => {
    latest.current = countdown;
  });

  const set = useCallback((seconds: number) => {
    left.current = seconds;
    setShown(Math.max(0, seconds));
  }, []);

  const run = useCallback(
    (seconds: number) => {
      clearInterval(timer.current);
      set(seconds);
      timer.current = setInterval(() => {
        const { endsAtZero, onEnd, onTick } = latest.current;
        const isOver = left.current <= 0;
        if (!isOver) {
          set(left.current - 1);
          onTick?.(left.current, set);
        }
        if (isOver || (endsAtZero && left.current <= 0)) {
          clearInterval(timer.current);
          onEnd();
        }
      }, 1000);
    },
    [set],
  );

  useEffect(() => {
    if (!serverTime || !endTime || !isRunning) return;
    noteServerTime(serverTime);
    const passed = startWatch();
    run(endTime - serverTime);
    const stopListening = onAppStateChange(state => {
      if (state === 'active') run(endTime - serverTime - passed());
    });
    return () => {
      stopListening();
      clearInterval(timer.current);
    };
  }, [endTime, serverTime, isRunning, run]);

  return shown;
};
