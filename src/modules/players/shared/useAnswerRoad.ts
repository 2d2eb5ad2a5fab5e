import { type RefObject, useEffect, useRef } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import type { Id } from '@/shared/ids';
import type { AnswerKeeper } from '@/store/answers/answerKeeper';
import { isSame, type StoredAnswer, stepOf } from '@/store/answers/merge';
import type { QuestionPageHandle } from './QuestionWebView';
import type { useOpening } from './useOpening';

interface Options {
  page: RefObject<QuestionPageHandle | null>;
  opening: ReturnType<typeof useOpening>;
  /** Loads the work, sets `keeper` and shows the first question. */
  open: () => Promise<void>;
  /** Another question is wanted. Resolves once the one on screen may go. */
  leaveQuestion: () => Promise<void>;
  show: (stepId: Id) => void;
  /** Of the question on screen. */
  shown: () => Id | undefined;
  /** Answers that were still waiting have been sent. */
  onSent: () => void;
  /** The file has been read again, or couldn't be. */
  onRead: (state: 'list' | 'failed') => void;
}

/** The road through questions whose answers lie in a file, from opening the player to leaving it. */
export const useAnswerRoad = <Answer extends StoredAnswer>(options: Options) => {
  const { page, opening, open, leaveQuestion, show, shown, onSent, onRead } = options;
  /** Of the attempt that is open. Without one there is no question either. */
  const keeper = useRef<AnswerKeeper<Answer>>(undefined);
  /** Counts the questions that the pupil went to: what belongs to an earlier one changes nothing. */
  const visit = useRef(0);
  const isLeft = useRef(false);
  /** Questions that were answered here, in their order. */
  const given = useRef<string[]>([]);
  /** Jumps whose question isn't on screen yet. */
  const jumps = useRef(0);

  const sendKept = () => {
    const kept = keeper.current;
    if (kept?.answers().some(answer => !kept.isStored(stepOf(answer))))
      void kept.send().then(onSent);
  };

  /** What is still being typed reports itself; then everything that isn't stored yet sets out. */
  const handOver = async () => {
    await page.current?.flush();
    sendKept();
  };

  /**
   * Reads what other devices have added. The page on screen would report its old texts over theirs:
   * it is drawn anew then, but not for what was answered here.
   */
  const readAgain = async (reading: ReturnType<AnswerKeeper<Answer>['open']>) => {
    const count = given.current.length;
    const before = new Map(keeper.current?.answers().map(answer => [stepOf(answer), answer]));
    const { state } = await reading;
    onRead(state);
    const stepId = String(shown());
    const isNews = () =>
      jumps.current === 0 &&
      !given.current.includes(stepId, count) &&
      !isSame(before.get(stepId), keeper.current?.of(stepId));
    const visited = visit.current;
    if (!isNews()) return;
    await page.current?.flush();
    if (visited === visit.current && isNews() && keeper.current) show(stepId);
  };

  const goTo = async (stepId: Id) => {
    visit.current += 1;
    const visited = visit.current;
    jumps.current += 1;
    try {
      await leaveQuestion();
      if (visited === visit.current) show(stepId);
    } finally {
      jumps.current -= 1;
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a player opens once.
  useEffect(() => {
    isLeft.current = false;
    const stopListening = onAppStateChange(state => {
      // The phone may end an app that waits in the background.
      if (state === 'background') void handOver();
      // The pupil may have gone on with another device.
      if (state === 'active' && keeper.current) void readAgain(keeper.current.refresh());
    });
    void opening.open(open);
    return () => {
      sendKept();
      isLeft.current = true;
      visit.current += 1;
      stopListening();
    };
  }, []);

  /** The player tells of each answer that is given here. */
  const noteAnswer = (stepId: Id) => void given.current.push(String(stepId));

  return { keeper, visit, isLeft, noteAnswer, sendKept, handOver, readAgain, goTo };
};
