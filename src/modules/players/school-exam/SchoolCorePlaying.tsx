import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackButton } from '@/shared/hooks/useBackButton';
import type { Routes } from '@/shared/navigation/routes';
import { COLORS } from '@/shared/theme/colors';
import { ErrorMessage } from '@/shared/widgets/ErrorMessage';
import type { UserAnswerItem } from '@/store/answers/userAnswers';
import type { SchoolQuestion } from '@/store/exam-playing/types';
import { useAppSelector } from '@/store/hooks';
import { AnswerStrip } from '../shared/AnswerStrip';
import { ExitModal, type ExitModalHandle } from '../shared/ExitModal';
import type { LoadingOverlayHandle } from '../shared/LogoLoadingOverlay';
import { PlayerFrame } from '../shared/PlayerFrame';
import { useKeyboardShown } from '../shared/playerHooks';
import {
  ExamQuestionWebView,
  type PageHandlers,
  type QuestionPageHandle,
} from '../shared/QuestionWebView';
import { ExamHeader } from './ExamHeader';
import { ConfirmModal, type ConfirmModalHandle } from './hand-in/ConfirmModal';
import { ViewOnly } from './hand-in/ViewOnly';
import { type MonitorNoticeHandle, MonitorNoticeModal } from './MonitorNoticeModal';
import { useExamFlow } from './useExamFlow';

const isGiven = ({ dataOptionId, dataOptionText, imageAnswer, isSkip }: UserAnswerItem) =>
  Boolean(isSkip || dataOptionId?.length || dataOptionText?.some(Boolean) || imageAnswer?.length);

type Props = { route: { params: Routes['SchoolCorePlaying'] } };

/** A pupil takes a test of the school's exam. Whoever opens this has had the server start it. */
export const SchoolCorePlaying = ({ route }: Props) => {
  const { testId, typeApp, reload } = route.params;
  const page = useRef<QuestionPageHandle>(null);
  const overlay = useRef<LoadingOverlayHandle>(null);
  const exit = useRef<ExitModalHandle>(null);
  const notice = useRef<MonitorNoticeHandle>(null);
  const submission = useRef<ConfirmModalHandle>(null);

  const flow = useExamFlow({
    testId,
    page,
    overlay,
    onInfo: ({ isMonitor }) => isMonitor && notice.current?.showModal(),
    offer: opening => {
      exit.current?.hide();
      submission.current?.show(opening);
    },
    withdraw: () => submission.current?.withdraw(),
  });
  const { isFirstLoad, files } = flow;
  const { examTestInfo, listQuestion, currentQuestion, userAnswer, error, isLoading } =
    useAppSelector(state => state.examPlaying);
  const claims = useAppSelector(state => state.user.userJwt);
  const isKeyboardShown = useKeyboardShown(page);
  // After a restart the slice still holds the last exam's.
  const question = flow.isOpen ? currentQuestion : null;

  const goBack = () => (isKeyboardShown ? flow.post('Dimiss', null) : exit.current?.show());
  useBackButton(goBack);

  const leave = async () => {
    await flow.handOver();
    try {
      reload?.();
    } catch {
      // What the opener wants to do here is no business of the exam.
    }
  };

  const on: PageHandlers<SchoolQuestion> = {
    // The page's own list of files may lack those of another device.
    SendAnswer: (given, asked) =>
      void flow.takeAnswer(given && { ...given, imageAnswer: undefined }, asked),
    RemoveImageAnswer: flow.removeFile,
    ChooseImage: (_, asked) => void (flow.refuses() || files.takePhoto('library', asked)),
    ChooseCamera: (_, asked) => void (flow.refuses() || files.takePhoto('camera', asked)),
    StartAudio: (value, asked) =>
      void (flow.refuses() || files.record(asked, () => flow.tell(asked, 'StartAudio', value))),
    StopAudio: (value, asked) =>
      void files.stopRecording(() => flow.tell(asked, 'StopAudio', value)),
  };

  return (
    <PlayerFrame
      typeApp={typeApp}
      place={String(question?.stepId)}
      header={
        <ExamHeader
          typeApp={typeApp}
          title={examTestInfo?.title ?? ''}
          userName={claims?.userName ?? ''}
          examTestInfo={examTestInfo}
          loading={isFirstLoad || flow.isAccepted}
          goBack={goBack}
          confirmPress={flow.offerSubmission}
          now={flow.now}
          onEndTime={flow.end}
        />
      }
      overlay={overlay}
      loading={isFirstLoad}
      busy={flow.isSending || isLoading}
      question={
        <>
          <ViewOnly typeMarking={examTestInfo?.typeMarking} />
          <ExamQuestionWebView
            ref={page}
            currentQuestion={question}
            typeMarking={examTestInfo?.typeMarking}
            typeApp={typeApp}
            on={on}
            answerTo={flow.answerTo}
          />
          {!question && !isFirstLoad && error !== '' && (
            <View style={styles.trouble}>
              <ErrorMessage message={error} onPress={flow.retry} />
            </View>
          )}
        </>
      }
      hasQuestion={Boolean(question)}
      footer={
        question &&
        !isFirstLoad && (
          <AnswerStrip
            typeApp={typeApp}
            questions={listQuestion}
            current={question}
            answers={userAnswer}
            isGiven={isGiven}
            hasSections
            onPress={stepId => {
              if (isKeyboardShown) flow.post('Dimiss', null);
              else void flow.goTo(stepId);
            }}
          />
        )
      }
    >
      <ExitModal
        ref={exit}
        typeApp={typeApp}
        title="Thoát bài Thi"
        text="Bài làm vẫn chưa được nộp, Bạn chắc chắn muốn thoát bài thi chứ?"
        callData={leave}
      />
      <ConfirmModal
        ref={submission}
        typeApp={typeApp}
        now={flow.now}
        settle={flow.settle}
        onAccepted={flow.accept}
      />
      <MonitorNoticeModal ref={notice} />
    </PlayerFrame>
  );
};

const styles = StyleSheet.create({
  trouble: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE },
});
