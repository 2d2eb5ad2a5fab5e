import { type RefObject, useRef, useState } from 'react';
import { ButtonStatus, Status, TimeStatus } from '@/shared/constants/playerEnums';
import { framedFilms } from '@/shared/pages/films';
import { useAppStore } from '@/store/hooks';
import type { TypeData } from '@/store/players/question';
import * as practice from '@/store/practice-playing/slice';
import type {
  AnswerResult,
  PracticeAnswerBody,
  PracticeQuestion,
  QuestionDetail,
} from '@/store/practice-playing/types';
import {
  isKidsByGradde,
  type SendAnswerPayload,
  type ShowAnswerPayload,
} from '../../question-page';
import type { LoadingOverlayHandle } from '../shared/LogoLoadingOverlay';
import { postTo, useAsk, useOwnSlice } from '../shared/playerHooks';
import type { QuestionPageHandle } from '../shared/QuestionWebView';
import { useOpening } from '../shared/useOpening';
import { playAudio } from './feedbackSounds';

type Id = string | number;
type Answer = Pick<PracticeAnswerBody, 'dataOptionId' | 'dataOptionText' | 'textAnswer'>;

const NO_ANSWER: Answer = { dataOptionId: [], dataOptionText: [], textAnswer: '' };
const SINGLE: TypeData = 0;

/** The page puts these texts in as they come. */
const toShow = (reply: ShowAnswerPayload): ShowAnswerPayload => ({
  ...reply,
  explain: reply.explain && framedFilms(reply.explain),
  content: reply.content && framedFilms(reply.content),
});

interface Options {
  problemCode: string;
  /** The only step of a practice that is looked at, not practised. */
  stepIdForTest: string;
  /** Settles once a finished practice may begin anew. */
  redo?: () => Promise<void>;
  page: RefObject<QuestionPageHandle | null>;
  overlay: RefObject<LoadingOverlayHandle | null>;
}

/** The road through a practice: what is loaded, sent and revealed, and what the button then does. */
export const usePracticeFlow = ({ problemCode, stepIdForTest, redo, page, overlay }: Options) => {
  const store = useAppStore();
  const ask = useAsk();
  useOwnSlice('practicePlaying', () => practice.resetPracticePlaying(''));

  const opening = useOpening(overlay);
  const [buttonStatus, showButton] = useState<ButtonStatus>();
  const [timeStatus, setTimeStatus] = useState<TimeStatus>(TimeStatus.Stop);

  // Presses and replies go by what counts now, not by what was last drawn.
  const button = useRef<ButtonStatus>(undefined);
  const answer = useRef<Answer>(NO_ANSWER);
  const result = useRef<AnswerResult>(undefined);

  const token = () => store.getState().auth.token;
  const question = () => store.getState().practicePlaying.currentQuestion;
  const post = postTo(page);
  const setButton = (status: ButtonStatus) => {
    button.current = status;
    showButton(status);
  };

  const reveal = () => {
    opening.endFirstLoad();
    setButton(ButtonStatus.Skip);
    setTimeStatus(TimeStatus.Start);
    post('LockAnswer', false);
  };

  const select = (detail: QuestionDetail, stepIdNow: Id | undefined, isFirst: boolean) => {
    answer.current = NO_ANSWER;
    store.dispatch(practice.selectCurrentQuestionAction({ ...detail, stepIdNow }));
    opening.reveal(reveal, !isFirst);
  };

  const loadStep = async (next: Id | undefined, isFirst = false) => {
    const stepId = stepIdForTest || next;
    opening.onRetry(() => loadStep(next));
    try {
      const params = { problemId: problemCode, stepId };
      const detail = await ask(practice.getQuestionDetailRequest, {
        token: token(),
        params,
      });
      select(detail, stepId, isFirst);
    } catch {
      setTimeStatus(TimeStatus.Stop);
      opening.endFirstLoad();
    }
  };

  const openViewed = async () => {
    const viewed = await ask(practice.getQuestionTestViewerRequest, {
      token: token(),
      problemId: problemCode,
      stepId: stepIdForTest,
    });
    select({ ...viewed, typeData: SINGLE, dataStandard: viewed }, viewed.stepId, true);
  };

  const openPractice = async () => {
    const asked = { token: token(), params: { problemId: problemCode } };
    const { status, stepIdNow } = await ask(practice.getPracticeInfoRequest, asked);
    if (status === Status.Doing) return loadStep(stepIdNow, true);
    if (status !== Status.ToDo && status !== Status.Finish) return;
    if (status === Status.Finish) await redo?.();
    const started = await ask(practice.startPracticeRequest, asked);
    await loadStep(started.stepIdNow, true);
  };

  const open = () => opening.open(stepIdForTest ? openViewed : openPractice);

  const sendAndShowResult = async (
    { token: sender, body }: { token: string; body: PracticeAnswerBody },
    isStudent: boolean,
  ) => {
    post('LockAnswer', true);
    const typeView = question()?.typeView;
    const student = isStudent
      ? practice.postSendAnswerStudentRequest
      : practice.postSendAnswerRequest;
    try {
      const reply = await ask(stepIdForTest ? practice.postSendAnswerTestRequest : student, {
        token: sender,
        body: stepIdForTest ? { ...body, stepId: stepIdForTest } : body,
      });
      result.current = reply;
      setTimeStatus(TimeStatus.Stop);
      if (body.isSkip && reply.nextStepId) return await loadStep(reply.nextStepId);
      post('ShowAnswer', { ...toShow(reply), typeView });
      if (isKidsByGradde(token())) {
        void playAudio(reply.isAnswer === true, store.getState().audio.audioStatus);
      }
      // A pupil's own mark ends the practice without saying so.
      const isOver = reply.status === Status.Finish || (isStudent && !reply.nextStepId);
      setButton(isOver ? ButtonStatus.Finish : ButtonStatus.Continue);
      // All that can be loaded after the end is the practice from its start.
      if (isOver) opening.onRetry(open);
    } catch {
      post('LockAnswer', false);
    }
  };

  /** What the page reported last, or that the pupil passes by. */
  const sendPageAnswer = (isSkip: boolean, studentDoRight: boolean | null = null) => {
    const { dataOptionId, dataOptionText, textAnswer } = answer.current;
    const body: PracticeAnswerBody = {
      dataOptionId,
      dataOptionText,
      problemId: problemCode,
      isSkip,
      stepId: question()?.stepId,
      textAnswer,
      studentDoRight,
      testId: '',
    };
    return sendAndShowResult({ token: token(), body }, studentDoRight !== null);
  };

  /** Shows the model answer, by which the pupil then judges their own. */
  const showModelAnswer = async () => {
    post('LockAnswer', true);
    try {
      const reply = await ask(practice.getNoAnswerStudentRequest, {
        token: token(),
        params: { stepId: question()?.stepId },
      });
      setButton(ButtonStatus.StudentDoRight);
      post('ShowAnswer', toShow(reply));
    } catch {
      post('LockAnswer', false);
    }
  };

  /** What the page reports of the question on screen. */
  const takeAnswer = (reported: SendAnswerPayload) => {
    // One answer for each question, whatever its page says after the result.
    if (button.current === ButtonStatus.Continue || button.current === ButtonStatus.Finish) return;
    const { dataOptionId, dataOptionText, textAnswer } = reported;
    answer.current = {
      dataOptionId: dataOptionId ?? [],
      dataOptionText: dataOptionText ?? [],
      textAnswer: textAnswer ?? '',
    };
    const isEmpty = textAnswer === '' || dataOptionId?.length === 0 || dataOptionText?.length === 0;
    setButton(isEmpty ? ButtonStatus.Skip : ButtonStatus.Answer);
  };

  return {
    buttonStatus,
    isFirstLoad: opening.isFirstLoad,
    timeStatus,
    isAnswered: buttonStatus === ButtonStatus.Continue || buttonStatus === ButtonStatus.Finish,
    button,
    setButton,
    post,
    ask,
    open,
    retry: opening.retry,
    sendPageAnswer,
    sendAndShowResult,
    showModelAnswer,
    takeAnswer,
    isOnScreen: (asked: PracticeQuestion) => asked === question(),
    /** The step after the last result. */
    goOn: () => loadStep(result.current?.nextStepId),
    hasNext: () => Boolean(result.current?.nextStepId),
  };
};
