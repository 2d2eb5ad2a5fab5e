import type { RefObject } from 'react';
import { type Id, isSameId } from '@/shared/ids';
import { delay } from '@/shared/time';
import type { Answers } from '@/store/answers/unsent';
import { useAppStore } from '@/store/hooks';
import { TestStatus } from '@/store/test/status';
import { asReceipt } from '@/store/test-playing/receipt';
import * as test from '@/store/test-playing/slice';
import { useAsk } from '../shared/playerHooks';
import type { QuestionPageHandle } from '../shared/QuestionWebView';
import type { ConfirmModalHandle, HandingIn, TestOutcome } from './ConfirmModal';

/** Milliseconds that "Nộp bài" waits to hear whether the test is in: a line that has died takes a minute. */
const PATIENCE = 5_000;

interface Options {
  testId: Id;
  /** Of the pupil who works here: another one may be signed in once all answers have arrived. */
  token: () => string;
  answers: Answers;
  page: RefObject<QuestionPageHandle | null>;
  submission: RefObject<ConfirmModalHandle | null>;
}

/** Hands a test in, and finds out whether it is in already. */
export const useTestHandIn = ({ testId, token, answers, page, submission }: Options) => {
  const store = useAppStore();
  const ask = useAsk();

  /** The reply to "Nộp bài" may have been lost, or the pupil has used another device. */
  const forgetIfHandedIn = async (): Promise<boolean> => {
    try {
      const asked = { token: token(), params: { testId } };
      // Some replies carry it as text.
      const status = Number((await ask(test.getTestInfoRequest, asked)).status);
      if (status !== TestStatus.done && status !== TestStatus.marking) return false;
      answers.forget();
      return true;
    } catch {
      return false;
    }
  };

  /** Tells whether it does. */
  const showResultIfOver = async (): Promise<boolean> => {
    const isOver = await forgetIfHandedIn();
    if (isOver) submission.current?.showResult();
    return isOver;
  };

  /** A later reply still shows the result. */
  const isSoonOver = () => Promise.race([showResultIfOver(), delay(PATIENCE)]);

  /**
   * Closes the test once every answer has arrived, or without those that the pupil gives up. Tells
   * the numbers of questions whose answers are missing; then it stays open. Rejects when it can't
   * be closed now.
   */
  const handIn = async ({ isWanted, isComplete }: HandingIn): Promise<TestOutcome> => {
    await page.current?.flush();
    const missing = await answers.settle();
    if (!isWanted()) return 'unwanted';
    if (missing.length > 0 && isComplete) {
      if (await isSoonOver()) return 'done';
      const { listQuestion } = store.getState().testPlaying;
      const numbers = listQuestion.flatMap(({ stepId }, place) =>
        missing.some(one => isSameId(one, stepId)) ? place + 1 : [],
      );
      return { missing: numbers };
    }
    try {
      asReceipt(await ask(test.submitTestDoneRequest, { token: token(), params: { testId } }));
    } catch (reason) {
      if (!(await isSoonOver())) throw reason;
    }
    answers.forget();
    return 'done';
  };

  return { handIn, showResultIfOver };
};
