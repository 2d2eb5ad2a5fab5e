import { useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { useSteady } from '@/shared/hooks/useSteady';
import { secondsLeft } from '@/store/mock-exam/attempt';

export interface MockExamTime {
  /** Seconds; unknown until the question file has come. */
  duration: number | undefined;
  /** Start of the attempt, in milliseconds. */
  timeBegin: number;
  isRunning: boolean;
  onEnd: () => void;
  /** There is time left after all: the device's clock was wrong. */
  onGoOn: () => void;
}

/** Seconds left by the device's clock. `onEnd` runs again on each return to the app after the end. */
export const useMockExamClock = (time: MockExamTime) => {
  const { duration, timeBegin, isRunning } = time;
  const [left, setLeft] = useState(0);
  const isOver = useRef(false);
  const end = useSteady(time.onEnd);
  const goOn = useSteady(time.onGoOn);
  useEffect(() => {
    if (duration === undefined || !isRunning) return;
    let timer: ReturnType<typeof setInterval>;
    const stop = () => clearInterval(timer);
    const tick = () => {
      const rest = secondsLeft(duration, timeBegin);
      setLeft(rest);
      const wasOver = isOver.current;
      isOver.current = rest <= 0;
      if (rest > 0) {
        if (wasOver) goOn();
        return;
      }
      stop();
      end();
    };
    const start = () => {
      stop();
      timer = setInterval(tick, 1000);
      tick();
    };
    start();
    const stopListening = onAppStateChange(state => {
      if (state === 'background') stop();
      if (state === 'active') start();
    });
    return () => {
      stop();
      stopListening();
    };
  }, [duration, timeBegin, isRunning, end, goOn]);
  return left;
};
