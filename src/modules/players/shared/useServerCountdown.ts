import { useCallback, useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { useSteady } from '@/shared/hooks/useSteady';
import { noteServerTime } from '@/shared/trustedNow';

type Countdown = {
  /** Unix seconds. */
  endTime: number | undefined;
  /** The server's clock when it told `endTime`: every new one sets the countdown right. */
  serverTime: number | undefined;
  isRunning: boolean;
  /** One tick after 00:00. */
  onEnd: () => void;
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
export const useServerCountdown = ({
  endTime,
  serverTime,
  isRunning,
  onEnd,
}: Countdown): number => {
  const [shown, setShown] = useState(0);
  const left = useRef(0);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const end = useSteady(onEnd);

  const set = useCallback((seconds: number) => {
    left.current = seconds;
    setShown(Math.max(0, seconds));
  }, []);

  const run = useCallback(
    (seconds: number) => {
      clearInterval(timer.current);
      set(seconds);
      const begun = performance.now();
      timer.current = setInterval(() => {
        if (left.current > 0) {
          // Phones' ticks are longer than a second. The time of day may be set while the test is open.
          const passed = Math.floor((performance.now() - begun) / 1000);
          return set(Math.min(left.current - 1, seconds - passed));
        }
        clearInterval(timer.current);
        end();
      }, 1000);
    },
    [set, end],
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
