import { useCallback, useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { useCountdown } from '@/shared/hooks/useEverySecond';
import { trustedNow } from '@/shared/trustedNow';
import { askWorldTime } from '@/store/answers/worldTime';

/** Seconds between two looks at the public clock. */
const LOOK_EVERY = 180;
/** Seconds before the end: on a dead line a look takes ten. */
const LAST_LOOK = 15;

/**
 * Seconds left of a timed homework that ends at `endTime` (Unix seconds). A public clock sets it right
 * now and then; without one it runs by the trusted clock. `onEnd` runs once.
 */
export const useHomeworkCountdown = (endTime: number, onEnd: () => void): number => {
  /** Seconds by which the trusted clock is ahead of the public one. */
  const [ahead, setAhead] = useState(0);
  const ended = useRef<number>(undefined);
  const newest = useRef(ahead);
  const lastLook = useRef<Promise<void>>(undefined);

  const look = useCallback(async () => {
    const now = await askWorldTime();
    if (now === undefined) return;
    newest.current = Math.round(trustedNow() / 1000 - now);
    setAhead(newest.current);
  }, []);

  const end = async () => {
    // The phone may be two minutes fast: nobody loses them for want of another look.
    await (lastLook.current ?? look());
    // The countdown then goes on, and ends anew.
    if (trustedNow() / 1000 - newest.current < endTime || ended.current === endTime) return;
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
  const isNearEnd = left <= LAST_LOOK;
  useEffect(() => {
    // An older one knows nothing of a clock that was set since.
    lastLook.current = isNearEnd ? look() : undefined;
  }, [isNearEnd, look]);

  return left;
};
