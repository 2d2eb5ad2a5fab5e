/**
 * What a pupil does in a test. No answer may be left behind:
 * - "TRẢ LỜI" sends the one on screen. What was chosen or typed without it goes along when the pupil
 *   jumps, leaves the test or the app, hands in, and when the time is out.
 * - Handing in waits for all of them. If some can't be brought in, it names their questions, and the
 *   pupil tries again, stays, or goes without them.
 * - A reply leads on only while its question is still the last one that the pupil went to.
 */
import { type RefObject, useEffect, useMemo, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { ButtonStatus } from '@/shared/constants/playerEnums';
import { type Id, isSameId } from '@/shared/ids';
import { answersToTest } from '@/store/answers/testAnswers';
import { isRefusal } from '@/store/answers/unsent';
import { useAppSelector, useAppStore, useSenderToken } from '@/store/hooks';
import { TestStatus } from '@/store/test/status';
import * as test from '@/store/test-playing/slice';
import type { TestAnswerBody, TestQuestion } from '@/store/test-playing/types';
import type { SendAnswerPayload } from '../../question-page';
import type { LoadingOverlayHandle } from '../shared/LogoLoadingOverlay';
import { postTo, useAsk, useOwnSlice } from '../shared/playerHooks';
import type { QuestionPageHandle } from '../shared/QuestionWebView';
import type { TimeViewHandle } from '../shared/TimeView';
import { useOpening } from '../shared/useOpening';
import type { ConfirmModalHandle, HandedIn, HandingIn } from './ConfirmModal';

const CLOSED = -1;

const hasAnswer = ({ userOptionId, userOptionText }: TestQuestion) =>
  Boolean(userOptionId?.length || userOptionText?.some(text => text));

interface Options {
  testId: Id;
  page: RefObject<QuestionPageHandle | null>;
  overlay: RefObject<LoadingOverlayHandle | null>;
  footer: RefObject<TimeViewHandle | null>;
  submission: RefObject<ConfirmModalHandle | null>;
}

export const useTestFlow = ({ testId, page, overlay, footer, submission }: Options) => {
  const store = useAppStore();
  const ask = useAsk();
  useOwnSlice('testPlaying', () => test.resetTestPlayingAction(null));

  const [buttonStatus, setButton] = useState<ButtonStatus>();
  const opening = useOpening(overlay);
  const [isOpening, setOpening] = useState(false);
  // The slice's flag also rises for answers to a test that was left, even another pupil's.
  const [isSending, setSending] = useState(false);

  const token = useSenderToken();
  const question = () => store.getState().testPlaying.currentQuestion;
  const post = postTo(page);

  const [answers] = useState(() => answersToTest(store, testId));

  /** Counts the questions that the pupil went to: what belongs to an earlier one changes nothing. */
  const visit = useRef(0);

  /** An answer that has arrived needs no sending: passing by is enough. */
  const buttonOf = ({ stepId }: TestQuestion) =>
    answers.isUnsent(stepId) && !answers.of({ stepId })?.isSkip
      ? ButtonStatus.Answer
      : ButtonStatus.Skip;

  const reveal = () => {
    setButton(buttonOf(question() ?? {}));
    footer.current?.start();
  };

  const load = async (stepId: Id, visited: number, isNext: boolean) => {
    opening.keepBack();
    opening.onRetry(() => void load(stepId, visited, isNext));
    setOpening(true);
    try {
      await ask(test.getTestQuesionDetailRequest, { token: token(), params: { testId, stepId } });
    } catch {
      if (visited === visit.current) setOpening(false);
      return;
    }
    answers.meetAttempt(question()?.endTimeByTest);
    if (visited !== visit.current) return;
    setOpening(false);
    opening.reveal(reveal, isNext);
  };

  const goTo = async (stepId: Id) => {
    visit.current += 1;
    const visited = visit.current;
    setButton(undefined);
    await handOver();
    if (visited !== visit.current) return;
    // It stays on screen until the other one has come.
    post('LockAnswer', true);
    await load(stepId, visited, false);
  };

  const askList = () => ask(test.getListQuestionRequest, { token: token(), params: { testId } });

  /** A closed player's request would push out the first one of the next. */
  const refreshMarks = () => {
    if (visit.current !== CLOSED) askList().catch(() => {});
  };

  /** What is still being typed reports itself; then everything unsent sets out. */
  const handOver = async () => {
    await page.current?.flush();
    void answers.sendAll();
  };

  const open = async () => {
    await answers.restored;
    const [first] = await askList();
    if (first) void load(first.stepId, visit.current, false);
    opening.endFirstLoad();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a player opens once.
  useEffect(() => {
    visit.current = 0;
    const close = answers.open(refreshMarks);
    // The phone may end an app that waits in the background.
    const stopListening = onAppStateChange(state => {
      if (state === 'background') void handOver();
    });
    void opening.open(open);
    return () => {
      visit.current = CLOSED;
      stopListening();
      close();
    };
  }, []);

  /** What a press sends: what the pupil did here, or what the server has already, or nothing. */
  const bodyOf = (current: TestQuestion): TestAnswerBody => {
    const { stepId, userOptionId, userOptionText } = current;
    const answer = answers.of(current);
    if (answer) return answer;
    // Passing by a question again must not wipe its answer.
    if (hasAnswer(current)) {
      return {
        stepId,
        dataOptionId: userOptionId ?? [],
        dataOptionText: userOptionText ?? [],
        isSkip: false,
      };
    }
    return { stepId, dataOptionId: [], dataOptionText: [], isSkip: true };
  };

  const press = async () => {
    // A question that has just come is not to be skipped by a press meant for the last one.
    if (question() && buttonStatus === undefined) return;
    const visited = visit.current;
    await page.current?.flush();
    const current = question();
    if (visited !== visit.current) return;
    if (!current) return opening.retry();
    post('LockAnswer', true);
    setSending(true);
    try {
      const { stepid } = await answers.send(bodyOf(current)).finally(() => setSending(false));
      if (visited !== visit.current) return;
      if (stepid) {
        visit.current += 1;
        return await load(stepid, visit.current, true);
      }
      submission.current?.show({ isTimeEnd: false });
    } catch (reason) {
      // Else the button stays as it is: the next press sends it again.
      if (isRefusal(reason) && (await isHandedIn())) return submission.current?.showResult();
    }
    if (visited === visit.current) post('LockAnswer', false);
  };

  const takeAnswer = (reported: SendAnswerPayload | undefined, { stepId }: TestQuestion) => {
    if (!reported) return;
    const { dataOptionId, dataOptionText, textAnswer } = reported;
    answers.keep({
      stepId,
      dataOptionId: dataOptionId ?? [],
      // A choice travels with one empty text.
      dataOptionText: dataOptionText ?? [textAnswer ?? null],
      isSkip: textAnswer === '' || dataOptionId?.length === 0 || dataOptionText?.length === 0,
    });
    if (isSameId(stepId, question()?.stepId)) setButton(buttonOf({ stepId }));
  };

  const reviewLater = async (asked: TestQuestion) => {
    try {
      const reply = await ask(test.reviewLateRequest, {
        token: token(),
        params: { stepId: asked.stepId },
      });
      if (isSameId(asked.stepId, question()?.stepId)) post('ReViewLate', reply);
    } catch {
      // The star stays as it was.
    }
  };

  /** The reply to "Nộp bài" may have been lost, or the pupil has used another device. */
  const isHandedIn = async (): Promise<boolean> => {
    try {
      const asked = { token: token(), params: { testId } };
      const { status } = await ask(test.getTestInfoRequest, asked);
      if (status !== TestStatus.done && status !== TestStatus.marking) return false;
      answers.forget();
      return true;
    } catch {
      return false;
    }
  };

  /**
   * Closes the test once every answer has arrived, or without those that the pupil gives up. Tells
   * the numbers of questions whose answers are missing; then it stays open. Rejects when it can't
   * be closed now.
   */
  const handIn = async ({ isWanted, isComplete }: HandingIn): Promise<HandedIn> => {
    await page.current?.flush();
    const missing = await answers.settle();
    if (!isWanted()) return 'unwanted';
    if (missing.length > 0 && isComplete) {
      if (await isHandedIn()) return 'done';
      const { listQuestion } = store.getState().testPlaying;
      const numbers = listQuestion.flatMap(({ stepId }, place) =>
        missing.some(one => isSameId(one, stepId)) ? place + 1 : [],
      );
      return { missing: numbers };
    }
    try {
      await ask(test.submitTestDoneRequest, { token: token(), params: { testId } });
    } catch (reason) {
      if (!(await isHandedIn())) throw reason;
    }
    answers.forget();
    return 'done';
  };

  const currentQuestion = useAppSelector(state => state.testPlaying.currentQuestion);
  /** With what was answered here: it may not have reached the server. */
  const shownQuestion = useMemo(() => {
    const answer = currentQuestion && answers.of(currentQuestion);
    return (
      currentQuestion &&
      answer && {
        ...currentQuestion,
        userOptionId: answer.dataOptionId,
        userOptionText: answer.dataOptionText,
      }
    );
  }, [answers, currentQuestion]);

  return {
    question: shownQuestion ?? currentQuestion,
    buttonStatus,
    isFirstLoad: opening.isFirstLoad,
    isOpening,
    isSending,
    post,
    goTo,
    press,
    takeAnswer,
    reviewLater,
    handOver,
    handIn,
    retry: opening.retry,
  };
};
