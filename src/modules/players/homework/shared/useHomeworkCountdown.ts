import { useCallback, useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { useCountdown } from '@/shared/hooks/useEverySecond';
import { trustedNow } from '@/shared/trustedNow';
import { askWorldTime } from '@/store/answers/worldTime';

/** Seconds between two looks at the public clock. */
const LOOK_EVERY = 180;

/**
 * Seconds left of a timed homework that ends at `endTime` (Unix seconds). A public clock sets it right
 * now and then; without one it runs by the trusted clock. `onEnd` runs once.
 */
export const useHomeworkCountdown = (endTime: number, onEnd: () => void): number => {
  /** Seconds by which the trusted clock is ahead of the public one. */
  const [ahead, setAhead] = useState(0);
  const ended = useRef<number>(undefined);

  const look = useCallback(async () => {
    const now = await askWorldTime();
    const found = now === undefined ? undefined : Math.round(trustedNow() / 1000 - now);
    if (found !== undefined) setAhead(found);
    return found;
  }, []);

  const end = async () => {
    // The phone may be two minutes fast: nobody loses them for want of another look.
    const found = (await look()) ?? ahead;
    if (trustedNow() / 1000 - found < endTime || ended.current === endTime) return;
    ended.current = endTime;
    onEnd();
  };
  const left = useCountdown(endTime + ahead, () => void end());

  useEffect(() => {
    void look();
    return onAppStateChange(state => {
      if (state === 'active') void look();
    });
  }, [look]);
  const isTime = left > 0 && left % LOOK_EVERY === 0;
  useEffect(() => {
    if (isTime) void look();
  }, [isTime, look]);

  return left;
};
