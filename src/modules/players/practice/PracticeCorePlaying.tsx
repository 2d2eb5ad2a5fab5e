import { useEffect, useRef } from 'react';
import {
  ButtonStatus,
  SpeakingPractice,
  TypeAnswer,
  TypeApp,
} from '@/shared/constants/playerEnums';
import { useBackButton } from '@/shared/hooks/useBackButton';
import type { Routes } from '@/shared/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { bookMarkRequest, getPracticeInfoRequest } from '@/store/practice-playing/slice';
import type { PracticeQuestion } from '@/store/practice-playing/types';
import { isKidsByGradde } from '../../question-page';
import { WarningModal, type WarningModalHandle } from '../report/WarningModal';
import type { LoadingOverlayHandle } from '../shared/LogoLoadingOverlay';
import { PlayerFrame } from '../shared/PlayerFrame';
import { useKeyboardShown } from '../shared/playerHooks';
import {
  type PageHandlers,
  PracticeQuestionWebView,
  type QuestionPageHandle,
} from '../shared/QuestionWebView';
import { FinishModal } from './FinishModal';
import { loadAllSounds, removeAllSounds } from './feedbackSounds';
import { PauseModal, type PauseModalHandle } from './PauseModal';
import { PracticeFooter } from './PracticeFooter';
import { PracticeHeader } from './PracticeHeader';
import { ReviewModal, type ReviewModalHandle } from './ReviewModal';
import {
  PronunciationResultModal,
  type PronunciationResultModalHandle,
} from './speaking/PronunciationResultModal';
import { spokenWords } from './speaking/spokenWords';
import { useSpeakingHandler } from './speaking/useSpeakingHandler';
import type { FinishModalHandle } from './types';
import { usePracticeFlow } from './usePracticeFlow';
import { useRedoAlert } from './useRedoAlert';

type Props = { route: { params: Routes['PracticeCorePlaying'] } };

/** A pupil works through a practice; the server checks every answer at once. */
export const PracticeCorePlaying = ({ route }: Props) => {
  const { problemCode, typeApp, stepIdForTest = '', isLinked } = route.params;
  const token = useAppSelector(state => state.auth.token);
  const { currentQuestion, sendAnswerData, isSending, isSkip, isLoading } = useAppSelector(
    state => state.practicePlaying,
  );

  const page = useRef<QuestionPageHandle>(null);
  const overlay = useRef<LoadingOverlayHandle>(null);
  const review = useRef<ReviewModalHandle>(null);
  const pause = useRef<PauseModalHandle>(null);
  const warning = useRef<WarningModalHandle>(null);
  const finish = useRef<FinishModalHandle>(null);
  const pronunciation = useRef<PronunciationResultModalHandle>(null);

  const askToRedo = useRedoAlert();
  const redo = isLinked ? askToRedo : undefined;
  const flow = usePracticeFlow({ problemCode, stepIdForTest, redo, page, overlay });
  const { buttonStatus, isFirstLoad, post } = flow;
  const { handleSpeakingMessage, isUploading } = useSpeakingHandler({
    webViewRef: page,
    sendAndShowResult: flow.sendAndShowResult,
    buttonStatus,
    onNoRecording: () => setUnansweredButton(ButtonStatus.Skip),
  });
  /** Recordings also end, and fail, after the result is there. */
  const setUnansweredButton = (status: ButtonStatus) => {
    const { current } = flow.button;
    if (current === ButtonStatus.Skip || current === ButtonStatus.Answer) flow.setButton(status);
  };
  const setSpokenButton = () =>
    setUnansweredButton(isSkip ? ButtonStatus.Skip : ButtonStatus.Answer);
  const isKeyboardShown = useKeyboardShown(page);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a player opens once.
  useEffect(() => {
    void flow.open();
    // Only these pupils ever hear them.
    if (isKidsByGradde(token)) void loadAllSounds();
    return removeAllSounds;
  }, []);

  /** Cleared by a pupil who thinks better of it: an iPhone never shows a second modal. */
  const isEnding = useRef(false);
  const goBack = () => {
    if (isKeyboardShown) return post('Dimiss', null);
    isEnding.current = false;
    pause.current?.show();
  };
  useBackButton(goBack);

  const end = async () => {
    isEnding.current = true;
    try {
      await flow.ask(getPracticeInfoRequest, { token, params: { problemId: problemCode } });
      if (isEnding.current) finish.current?.show(problemCode);
    } catch {
      // The next press tries again.
    }
  };

  const isSpoken = ({ typeAnswer }: PracticeQuestion) => typeAnswer === TypeAnswer.AIEnglish;

  const answerQuestion = (skips: boolean) => {
    if (currentQuestion?.typeAnswer === TypeAnswer.NoAnswer) return flow.showModelAnswer();
    // Only this edition sends recordings.
    if (!skips && currentQuestion && isSpoken(currentQuestion) && typeApp === TypeApp.Kids) {
      return handleSpeakingMessage(SpeakingPractice.GET_PRE_SIGNED_SPEAKING, currentQuestion);
    }
    return flow.sendPageAnswer(skips);
  };

  /** On a page that hangs, a second press meanwhile would count for what comes next. */
  const isReporting = useRef(false);
  const hasReported = async (): Promise<boolean> => {
    if (isReporting.current) return false;
    isReporting.current = true;
    try {
      await page.current?.flush();
    } finally {
      isReporting.current = false;
    }
    return true;
  };

  const handlePress = async () => {
    if (typeApp === TypeApp.Kids) post('ToggleExpain', false);
    if (!currentQuestion && flow.button.current !== ButtonStatus.Finish) return flow.retry();
    // What is being typed may make an answer of what looked like a skip.
    if (!(await hasReported())) return;
    switch (flow.button.current) {
      case ButtonStatus.Skip:
        return answerQuestion(true);
      case ButtonStatus.Answer:
        return answerQuestion(false);
      case ButtonStatus.Continue:
        return flow.hasNext() ? flow.goOn() : end();
      case ButtonStatus.Finish:
        return end();
    }
  };

  const mark = async (isRight: boolean) => {
    if (await hasReported()) await flow.sendPageAnswer(false, isRight);
  };

  const speak = (key: SpeakingPractice) => (_: unknown, question: PracticeQuestion) =>
    handleSpeakingMessage(key, question);

  const on: PageHandlers<PracticeQuestion> = {
    SendAnswer: (answer, question) => {
      if (answer && flow.isOnScreen(question)) flow.takeAnswer(answer);
    },
    Warning: (_, { questionNumber, subjectId }) =>
      warning.current?.show({ questionNumber, subjectId }),
    BookMark: async (mark, question) => {
      if (!mark) return;
      const { numberQuestion, isBookmark } = mark;
      const { stepId } = question;
      try {
        const reply = await flow.ask(bookMarkRequest, {
          token,
          body: { numberQuestion, problemId: problemCode, testId: '', isBookmark, stepId },
        });
        if (flow.isOnScreen(question)) post('BookMark', reply);
      } catch {
        // The mark stays as it was.
      }
    },
    Review: value => review.current?.show(value?.flashcardId),
    'RECORD-SPEAKING': (_, question) => {
      handleSpeakingMessage(SpeakingPractice.START_RECORDING, question);
      // Who speaks may press the big button, which ends the recording too. Other kinds have answers besides.
      if (isSpoken(question)) setSpokenButton();
    },
    'RECORD-SPEAKING-STOP': (_, question) => {
      handleSpeakingMessage(SpeakingPractice.STOP_RECORDING, question);
      setSpokenButton();
    },
    'SAVE-SPEAKING': speak(SpeakingPractice.SAVE_RECORDING),
    'LISTEN-SPEAKING': speak(SpeakingPractice.START_PLAYING),
    'STOP-LISTEN-SPEAKING': speak(SpeakingPractice.STOP_PLAYING),
    'SHOW-IPA-MODAL': index => {
      const words = spokenWords(sendAnswerData);
      if (words && index !== undefined) pronunciation.current?.show(words, index);
    },
  };

  return (
    <PlayerFrame
      typeApp={typeApp}
      place={`${currentQuestion?.stepId} ${flow.isAnswered}`}
      header={
        <PracticeHeader
          typeApp={typeApp}
          goBack={goBack}
          loading={isFirstLoad}
          title={currentQuestion?.problemName}
          timeStatus={flow.timeStatus}
        />
      }
      overlay={overlay}
      loading={isFirstLoad}
      busy={isSending || isLoading || isUploading}
      question={
        <PracticeQuestionWebView
          ref={page}
          currentQuestion={currentQuestion}
          typeApp={typeApp}
          on={on}
        />
      }
      hasQuestion={currentQuestion !== null}
      onReload={flow.retry}
      footer={
        !isKeyboardShown && (
          <PracticeFooter
            typeApp={typeApp}
            buttonStatus={buttonStatus}
            handlePress={handlePress}
            studentDoRightPress={mark}
            onToggleExplain={isShown => post('ToggleExpain', isShown)}
            isSending={isSending || isUploading}
            isLoading={isLoading}
            loading={isFirstLoad}
          />
        )
      }
    >
      <ReviewModal ref={review} typeApp={typeApp} stepId={currentQuestion?.stepId} />
      <PauseModal ref={pause} typeApp={typeApp} problemId={problemCode} />
      <WarningModal ref={warning} typeApp={typeApp} />
      <FinishModal ref={finish} typeApp={typeApp} problemId={problemCode} />
      <PronunciationResultModal ref={pronunciation} />
    </PlayerFrame>
  );
};
