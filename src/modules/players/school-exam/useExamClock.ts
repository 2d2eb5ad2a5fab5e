import { useRef } from 'react';
import { noteServerTime, trustedNow } from '@/shared/trustedNow';
import { askWorldTime } from '@/store/answers/worldTime';
import { useAppStore, useSenderToken } from '@/store/hooks';
import { askInfo } from './askInfo';

/** Milliseconds by which the phone's clock may run away during an exam before another one is asked. */
const JUMP = 120_000;

/**
 * Whether an exam's time is over. That goes by `trustedNow`, but a clock that jumps there is no proof:
 * somebody may have set it. A public one is asked then, and where none answers the exam's own server.
 */
export const useExamClock = (testId: string) => {
  const store = useAppStore();
  const token = useSenderToken();
  /** The server's time when the phone's stopwatch stood at 0. It stands still while the phone sleeps. */
  const startOfWatch = useRef(0);
  const isDoubtful = useRef(false);

  /** Tells whether there was anything to hear. */
  const hear = (serverTime: number | undefined): boolean => {
    if (!serverTime) return false;
    noteServerTime(serverTime);
    startOfWatch.current = serverTime * 1000 - performance.now();
    return true;
  };
  const askBoth = async () => {
    // Both at once: on a dead line each takes ten seconds.
    const own = askInfo(token(), testId);
    return hear(await askWorldTime()) || hear((await own)?.serverTime);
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
    return Boolean(endTime) && trustedNow() >= (endTime ?? 0) * 1000;
  };
  return {
    hear,
    isOver,
    isSurelyOver: async () => {
      const hasJumped = trustedNow() - performance.now() - startOfWatch.current > JUMP;
      isDoubtful.current = isOver() && hasJumped && !(await ask());
      return isOver();
    },
    /** It was called over by the phone's clock alone, since no other answered. */
    isDoubtful: () => isDoubtful.current,
  };
};
