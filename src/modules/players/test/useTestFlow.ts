/**
 * What a pupil does in a test. No answer may be left behind:
 * - "TRẢ LỜI" sends the one on screen. What was chosen or typed without it goes along when the pupil
 *   jumps, leaves the test or the app, hands in, and when the time is out.
 * - Handing in waits for all of them. If some can't be brought in, it names their questions, and the
 *   pupil tries again, stays, or goes without them.
 * - The newest answer counts, also another device's: whoever comes back to the app gets it.
 * - A reply leads on only while its question is still the last one that the pupil went to.
 */
import { type RefObject, useEffect, useMemo, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { alertErrApi } from '@/shared/alerts';
import { ButtonStatus } from '@/shared/constants/playerEnums';
import { type Id, isSameId } from '@/shared/ids';
import { answersToTest } from '@/store/answers/testAnswers';
import { hasAnswer } from '@/store/answers/unsent';
import { isSameEnd } from '@/store/answers/unsentRecord';
import { useAppSelector, useAppStore, useSenderToken } from '@/store/hooks';
import { questionOf } from '@/store/players/question';
import { testPlayingApi } from '@/store/test-playing/api';
import { Refusal } from '@/store/test-playing/receipt';
import * as test from '@/store/test-playing/slice';
import type { TestAnswerBody, TestQuestion } from '@/store/test-playing/types';
import type { SendAnswerPayload } from '../../question-page';
import type { LoadingOverlayHandle } from '../shared/LogoLoadingOverlay';
import { postTo, useAsk, useOwnSlice } from '../shared/playerHooks';
import type { QuestionPageHandle } from '../shared/QuestionWebView';
import type { TimeViewHandle } from '../shared/TimeView';
import { useOpening } from '../shared/useOpening';
import type { ConfirmModalHandle } from './ConfirmModal';
import { useTestHandIn } from './handIn';

const CLOSED = -1;

/** Where the server doesn't say why. */
const NOT_TAKEN = 'Hệ thống không nhận câu trả lời này. Có thể bài kiểm tra đã được nộp trước đó.';

const isAnswered = ({ userOptionId, userOptionText }: TestQuestion) =>
  Boolean(userOptionId?.length || userOptionText?.some(text => text));

interface Options {
  testId: Id;
  /** The server has just told that it is under way. */
  isBegun: boolean | undefined;
  page: RefObject<QuestionPageHandle | null>;
  overlay: RefObject<LoadingOverlayHandle | null>;
  footer: RefObject<TimeViewHandle | null>;
  submission: RefObject<ConfirmModalHandle | null>;
}

export const useTestFlow = ({ testId, isBegun, page, overlay, footer, submission }: Options) => {
  const store = useAppStore();
  const ask = useAsk();
  useOwnSlice('testPlaying', () => test.resetTestPlayingAction(null));

  const [buttonStatus, setButton] = useState<ButtonStatus>();
  const opening = useOpening(overlay);
  const [isOpening, setOpening] = useState(false);
  // The slice's flag also rises for answers to a test that was left, even another pupil's.
  const [isSending, setSending] = useState(false);
  /** What the server has said of the time since the question came: the phone's clock may have been set. */
  const [times, setTimes] = useState<TestQuestion | null>(null);

  const token = useSenderToken();
  const question = () => store.getState().testPlaying.currentQuestion;
  const post = postTo(page);

  const [answers] = useState(() => answersToTest(store, testId));
  const submitting = { testId, token, answers, page, submission };
  const { handIn, showResultIfOver } = useTestHandIn(submitting);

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
    // The question that is left now, too.
    if (isOutdated.current) answers.trustServer();
    try {
      await ask(test.getTestQuesionDetailRequest, { token: token(), params: { testId, stepId } });
    } catch {
      if (visited === visit.current) setOpening(false);
      return;
    }
    answers.reconcile(question() ?? {});
    if (visited !== visit.current) return;
    setTimes(null);
    isOutdated.current = false;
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
    // An old list, a lesson or a link may lead to a test that is in already. Nobody is to see a clock
    // then, nor to wait for this longer than for the first question. Of a test begun anew the server
    // may still tell the old result.
    const isOver = !isBegun && showResultIfOver();
    const [first] = await askList();
    if (await Promise.race([isOver, first && load(first.stepId, visit.current, false)])) return;
    opening.endFirstLoad();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a player opens once.
  useEffect(() => {
    visit.current = 0;
    const close = answers.open(outcome =>
      outcome === 'arrived' ? refreshMarks() : void showResultIfOver(),
    );
    const stopListening = onAppStateChange(state => {
      // The phone may end an app that waits in the background.
      if (state === 'background') void handOver().then(answers.resendReplaced);
      if (state === 'active') comeBack();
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
    if (isAnswered(current)) {
      return {
        stepId,
        dataOptionId: userOptionId ?? [],
        dataOptionText: userOptionText ?? [],
        isSkip: false,
      };
    }
    return { stepId, dataOptionId: [], dataOptionText: [], isSkip: true };
  };

  /**
   * Another device may have answered the question on screen since the pupil put the app away, or since
   * the line broke: passing by must not wipe that.
   */
  const isOutdated = useRef(false);
  const lookAgain = async () => {
    const [visited, asked] = [visit.current, question()];
    if (!asked) return;
    const { stepId } = asked;
    const known = answers.of(asked);
    // What sets out from here is newer than what the server could tell now.
    const isOnItsWay = answers.isUnsent(stepId);
    const request = { token: token(), params: { testId, stepId } };
    const reply = await testPlayingApi.getOpenQuestion(request);
    const found = questionOf<'datas', TestQuestion>(reply, 'datas', stepId);
    const hasGoneOn = () => visited !== visit.current || asked !== question();
    if (!found || hasGoneOn()) throw new Error('Gone on');
    setTimes(found);
    if (Number(found.endTimeByTest) > Number(found.serverTime)) submission.current?.takeBackEnd();
    const isSame = isSameEnd(found.endTimeByTest ?? 0, asked.endTimeByTest ?? 0);
    const isNews = () => {
      const isOurs = isOnItsWay || answers.of(asked) !== known;
      return !isSame || !(isOurs || hasAnswer(found, bodyOf(asked)));
    };
    // It takes the cursor out of the text box: not from under a pupil who types on.
    if (isNews()) await page.current?.flush();
    if (hasGoneOn()) throw new Error('Gone on');
    isOutdated.current = false;
    // Without news the page stays: drawn anew it would lose its place.
    if (!isNews()) return;
    answers.trustServer();
    store.dispatch(test.questionDetail.success({ ...reply, stepId }));
    answers.reconcile(found);
    setButton(buttonOf(found));
    refreshMarks();
  };
  const comeBack = () => {
    answers.trustServer(question()?.stepId);
    isOutdated.current = true;
    // If it fails, the next press looks.
    lookAgain().catch(() => {});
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
    const send = async () => {
      if (isOutdated.current && !answers.isUnsent(current.stepId)) await lookAgain();
      return answers.send(bodyOf(question() ?? current));
    };
    try {
      const next = await send().finally(() => setSending(false));
      if (visited !== visit.current) return;
      if (next?.stepid) {
        visit.current += 1;
        return await load(next.stepid, visit.current, true);
      }
      submission.current?.show({ isTimeEnd: false });
    } catch (reason) {
      // The button stays as it is: the next press sends it again.
      isOutdated.current = true;
      if (reason instanceof Refusal && visit.current !== CLOSED)
        alertErrApi(undefined, reason.message || NOT_TAKEN);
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

  const shown = shownQuestion ?? currentQuestion;
  return {
    question: shown,
    /** The newest that tells the time. */
    timed: times ?? shown,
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
