import { useEffect, useRef } from 'react';
import { TypeAnswer } from '@/shared/constants/playerEnums';
import { useBackButton } from '@/shared/hooks/useBackButton';
import type { Routes } from '@/shared/navigation/routes';
import type { AssigmentQuestion, AssigmentUserAnswer } from '@/store/assigment-playing/types';
import { useAppSelector } from '@/store/hooks';
import { WarningModal, type WarningModalHandle } from '../../report/WarningModal';
import { AnswerStrip } from '../../shared/AnswerStrip';
import { ExitModal, type ExitModalHandle } from '../../shared/ExitModal';
import type { LoadingOverlayHandle } from '../../shared/LogoLoadingOverlay';
import { PlayerFrame } from '../../shared/PlayerFrame';
import { useKeyboardShown } from '../../shared/playerHooks';
import {
  HomeworkQuestionWebView,
  type PageHandlers,
  type QuestionPageHandle,
} from '../../shared/QuestionWebView';
import type { TimeViewHandle } from '../../shared/TimeView';
import { TestFooter } from '../../test/TestFooter';
import { AssigmentHeader } from './AssigmentHeader';
import { ConfirmModal, type ConfirmModalHandle } from './ConfirmModal';
import { useAssigmentFlow } from './useAssigmentFlow';

const isGiven = ({ optionId, optionText, linkAnswer }: AssigmentUserAnswer) =>
  Boolean(optionId?.length || optionText?.some(Boolean) || linkAnswer);

type Props = { route: { params: Routes['AssigmentCorePlaying'] } };

/** A pupil does a homework of questions. Whoever opens this has had the server start it. */
export const AssigmentCorePlaying = ({ route }: Props) => {
  const { assignId, typeApp, cb } = route.params;
  const page = useRef<QuestionPageHandle>(null);
  const overlay = useRef<LoadingOverlayHandle>(null);
  const footer = useRef<TimeViewHandle>(null);
  const warning = useRef<WarningModalHandle>(null);
  const exit = useRef<ExitModalHandle>(null);
  const submission = useRef<ConfirmModalHandle>(null);

  const flow = useAssigmentFlow({ assignId, typeApp, page, overlay, footer, submission });
  const { question, isFirstLoad, isSending } = flow;
  const title = useAppSelector(state => state.assigmentPlaying.assigmentName);
  const questions = useAppSelector(state => state.assigmentPlaying.listQuestion);
  const stored = useAppSelector(state => state.assigmentPlaying.userAnswerS3s);
  const claims = useAppSelector(state => state.user.userJwt);
  const isKeyboardShown = useKeyboardShown(page);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the player stands.
  useEffect(() => {
    try {
      cb?.();
    } catch {
      // What the opener wants to do here is no business of the homework.
    }
  }, []);

  const goBack = () => (isKeyboardShown ? flow.post('Dimiss', null) : exit.current?.show());
  useBackButton(goBack);

  const offerSubmission = (isTimeEnd: boolean) => {
    if (isTimeEnd) {
      exit.current?.hide();
      warning.current?.hide();
      void flow.handOver();
    }
    submission.current?.show({ isTimeEnd });
  };

  const on: PageHandlers<AssigmentQuestion> = {
    SendAnswer: flow.takeAnswer,
    sendImage: (_, asked) => void flow.addPicture(asked),
    Warning: (_, { numberQuestion, subjectId }) =>
      warning.current?.show({ questionNumber: numberQuestion, subjectId }),
  };

  return (
    <PlayerFrame
      typeApp={typeApp}
      place={String(question?.stepId)}
      header={
        <AssigmentHeader
          typeApp={typeApp}
          goBack={goBack}
          loading={isFirstLoad}
          title={title}
          userName={claims?.userName || claims?.displayName || ''}
          confirmPress={() => offerSubmission(false)}
          onEndTime={() => offerSubmission(true)}
        />
      }
      overlay={overlay}
      loading={isFirstLoad}
      busy={isSending}
      question={
        <HomeworkQuestionWebView
          ref={page}
          currentQuestion={question}
          expectsEssay={questions.some(({ typeAnswer }) => typeAnswer === TypeAnswer.NoAnswer)}
          typeApp={typeApp}
          on={on}
        />
      }
      hasQuestion={Boolean(question)}
      onReload={flow.retry}
      footer={
        question && (
          <>
            {!isKeyboardShown && (
              <TestFooter
                ref={footer}
                typeApp={typeApp}
                loading={isFirstLoad}
                handlePress={flow.press}
                buttonStatus={flow.buttonStatus}
                isSending={isSending}
                isLoading={false}
              />
            )}
            {!isFirstLoad && (
              <AnswerStrip
                typeApp={typeApp}
                questions={questions}
                current={question}
                answers={stored}
                isGiven={isGiven}
                onPress={flow.goTo}
              />
            )}
          </>
        )
      }
    >
      <WarningModal ref={warning} typeApp={typeApp} />
      <ExitModal
        ref={exit}
        typeApp={typeApp}
        title="Thoát bài Kiểm tra"
        text="Bài làm vẫn chưa được nộp, Bạn chắc chắn muốn thoát bài kiểm tra chứ?"
        callData={flow.leave}
      />
      <ConfirmModal
        ref={submission}
        typeApp={typeApp}
        isOnItsWay={flow.isOnItsWay}
        handIn={flow.handIn}
      />
    </PlayerFrame>
  );
};
