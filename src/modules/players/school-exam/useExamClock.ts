import { useEffect, useRef } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { useSteady } from '@/shared/hooks/useSteady';
import { noteServerTime, trustedNow } from '@/shared/trustedNow';
import { askWorldTime } from '@/store/answers/worldTime';
import { useAppStore, useSenderToken } from '@/store/hooks';
import { startWatch } from '../shared/useServerCountdown';
import { tryAskExamInfo } from './tryAskExamInfo';

/** Milliseconds by which the phone's clock may run away during an exam before another one is asked. */
const JUMP = 5_000;
/** Seconds. An answer that slept with the phone would set the clock back. */
const PATIENCE = 15;

/** Milliseconds by the server's clock, which told this time (Unix seconds) just now. */
const clockFrom = (serverTime: number) => {
  const passed = startWatch();
  return () => (serverTime + passed()) * 1000;
};

/**
 * Whether an exam's time is over: by the server's clock and what has passed since, for a phone's may be
 * minutes off. One that jumps meanwhile is no proof: somebody may have set it. A public one is asked
 * then, and where none answers the exam's own server.
 */
export const useExamClock = (testId: string) => {
  const store = useAppStore();
  const token = useSenderToken();
  /** The server's time when the phone's stopwatch stood at 0. It stands still while the phone sleeps. */
  const startOfWatch = useRef(0);
  const isDoubtful = useRef(false);
  const now = useRef(trustedNow);

  /** Tells whether there was anything to hear. */
  const hear = (clock: (() => number) | undefined): boolean => {
    if (!clock) return false;
    noteServerTime(clock() / 1000);
    startOfWatch.current = clock() - performance.now();
    now.current = clock;
    return true;
  };
  const askBoth = async () => {
    const waited = startWatch();
    const read = (time: number | undefined) =>
      time && waited() < PATIENCE ? clockFrom(time) : undefined;
    // Both at once: on a dead line each takes ten seconds.
    const own = tryAskExamInfo(token(), testId).then(info => read(info?.serverTime));
    return hear(read(await askWorldTime())) || hear(await own);
  };
  const asking = useRef<Promise<boolean>>(undefined);
  /** Whoever asks meanwhile hears the same: answers that wait for it must keep their order. */
  const ask = () => {
    asking.current ??= askBoth().finally(() => {
      asking.current = undefined;
    });
    return asking.current;
  };

  const isOver = () => {
    const { endTime } = store.getState().examPlaying.examTestInfo ?? {};
    return Boolean(endTime) && now.current() >= (endTime ?? 0) * 1000;
  };
  const askAnew = useSteady(() => void ask());
  useEffect(() => onAppStateChange(state => state === 'active' && askAnew()), [askAnew]);
  return {
    /** In milliseconds. */
    now: () => now.current(),
    /** The server's time (Unix seconds), as it has just told it. */
    hear: (serverTime: number | undefined) => hear(serverTime ? clockFrom(serverTime) : undefined),
    isOver,
    isSurelyOver: async () => {
      const hasJumped = now.current() - performance.now() - startOfWatch.current > JUMP;
      isDoubtful.current = isOver() && hasJumped && !(await ask());
      return isOver();
    },
    /** It was called over by the phone's clock alone, since no other answered. */
    isDoubtful: () => isDoubtful.current,
  };
};
