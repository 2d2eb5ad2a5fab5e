import { type RefObject, useEffect, useRef } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import type { Id } from '@/shared/ids';
import type { AnswerKeeper } from '@/store/answers/answerKeeper';
import { type StoredAnswer, stepOf } from '@/store/answers/merge';
import type { QuestionPageHandle } from './QuestionWebView';
import type { useOpening } from './useOpening';

interface Options<Answer extends StoredAnswer> {
  page: RefObject<QuestionPageHandle | null>;
  opening: ReturnType<typeof useOpening>;
  /** Loads the work, sets `keeper` and shows the first question. */
  open: () => Promise<void>;
  /** Another question is wanted. Resolves once the one on screen may go. */
  leaveQuestion: () => Promise<void>;
  show: (stepId: Id) => void;
  /** Answers that were still waiting have been sent. */
  onSent: () => void;
  /** The app is back: the pupil may have gone on with another device. */
  onReturn: (keeper: AnswerKeeper<Answer>) => unknown;
}

/** The road through questions whose answers lie in a file, from opening the player to leaving it. */
export const useAnswerRoad = <Answer extends StoredAnswer>(options: Options<Answer>) => {
  const { page, opening, open, leaveQuestion, show, onSent, onReturn } = options;
  /** Of the attempt that is open. Without one there is no question either. */
  const keeper = useRef<AnswerKeeper<Answer>>(undefined);
  /** Counts the questions that the pupil went to: what belongs to an earlier one changes nothing. */
  const visit = useRef(0);
  const isLeft = useRef(false);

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

  const goTo = async (stepId: Id) => {
    visit.current += 1;
    const visited = visit.current;
    await leaveQuestion();
    if (visited === visit.current) show(stepId);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a player opens once.
  useEffect(() => {
    isLeft.current = false;
    const stopListening = onAppStateChange(state => {
      // The phone may end an app that waits in the background.
      if (state === 'background') void handOver();
      if (state === 'active' && keeper.current) onReturn(keeper.current);
    });
    void opening.open(open);
    return () => {
      sendKept();
      isLeft.current = true;
      visit.current += 1;
      stopListening();
    };
  }, []);

  return { keeper, visit, isLeft, sendKept, handOver, goTo };
};
