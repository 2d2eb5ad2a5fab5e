import { useEffect, useRef } from 'react';
import { keepAwake, letSleep } from '@/platform/keep-awake';
import { delay } from '@/shared/time';
import { useExamClock } from './useExamClock';

const AWAKE = 'school exam';
/** Milliseconds until other clocks are asked again, while none has answered. */
const ASK_AGAIN = 10_000;
/** Milliseconds. An end that is further off than this the countdown tells by itself. */
const LAST_MOMENT = 2_000;

interface Options {
  testId: string;
  /** Whether the exam is there, and not handed in yet. */
  isOpen: () => boolean;
  /** Brings in what is being typed or recorded. */
  finishAnswer: () => Promise<void>;
  /** The time is over: only handing in is left. */
  offer: (opening: { isTimeEnd: true }) => void;
  /** Takes that offer back: there is time left. */
  withdraw: () => void;
}

/**
 * The end of an exam's time; until then the phone stays awake. Whatever was being typed still counts. An end
 * that only a wrong clock has brought is taken back, and what was refused meanwhile taken up.
 */
export const useExamTimeEnd = ({ testId, isOpen, finishAnswer, offer, withdraw }: Options) => {
  const clock = useExamClock(testId);
  /** The last report of what was being typed has been heard. */
  const isClosed = useRef(false);
  const refused = useRef<(() => unknown)[]>([]);
  useEffect(() => {
    void keepAwake(AWAKE);
    return () => void letSleep(AWAKE);
  }, []);

  /** Tells whether there is time left after all. */
  const takeBack = async () => {
    if (await clock.isSurelyOver()) return false;
    if (isClosed.current && isOpen()) {
      isClosed.current = false;
      void keepAwake(AWAKE);
      withdraw();
    }
    for (const takeUp of refused.current.splice(0)) takeUp();
    return true;
  };

  const end = async () => {
    if (isOpen() && !(await clock.isSurelyOver())) {
      await delay(LAST_MOMENT);
      if (!(await clock.isSurelyOver())) return;
    }
    if (!isOpen()) return;
    void letSleep(AWAKE);
    await finishAnswer();
    isClosed.current = true;
    if (isOpen()) offer({ isTimeEnd: true });
    while (isOpen() && clock.isDoubtful()) {
      await delay(ASK_AGAIN);
      if (await takeBack()) return;
    }
  };

  return {
    /** The exam is handed in. */
    letSleep: () => void letSleep(AWAKE),
    now: clock.now,
    hear: clock.hear,
    end,
    /** Whether the time is over; then the pupil is told. */
    refuses: () => {
      if (!clock.isOver()) return false;
      void end();
      return true;
    },
    isClosed: () => isClosed.current,
    isSurelyOver: clock.isSurelyOver,
    /** For an answer that came too late, should there be time left after all: its page shows it. */
    takeUpLater: (takeUp: () => unknown) => void refused.current.push(takeUp),
    /** Whether the end was taken back, for nobody may hand in by a wrong clock. */
    wasWrong: async () => isClosed.current && clock.isDoubtful() && takeBack(),
  };
};
