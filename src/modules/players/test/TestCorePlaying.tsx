import { useRef } from 'react';
import { useBackButton } from '@/shared/hooks/useBackButton';
import type { Routes } from '@/shared/navigation/routes';
import type { TestQuestion } from '@/store/test-playing/types';
import { WarningModal, type WarningModalHandle } from '../report/WarningModal';
import type { LoadingOverlayHandle } from '../shared/LogoLoadingOverlay';
import { PlayerFrame } from '../shared/PlayerFrame';
import { useKeyboardShown } from '../shared/playerHooks';
import {
  type PageHandlers,
  type QuestionPageHandle,
  TestQuestionWebView,
} from '../shared/QuestionWebView';
import type { TimeViewHandle } from '../shared/TimeView';
import { ConfirmModal, type ConfirmModalHandle } from './ConfirmModal';
import { ModalExit, type ModalExitHandle } from './ModalExit';
import { TestFooter } from './TestFooter';
import { TestHeader } from './TestHeader';
import { TestQuestionStrip } from './TestQuestionStrip';
import { useTestFlow } from './useTestFlow';

type Props = { route: { params: Routes['TestCorePlaying'] } };

/** A pupil takes a timed test. Whoever opens this has had the server start it. */
export const TestCorePlaying = ({ route }: Props) => {
  const { testId, typeApp, isBegun } = route.params;
  const page = useRef<QuestionPageHandle>(null);
  const overlay = useRef<LoadingOverlayHandle>(null);
  const footer = useRef<TimeViewHandle>(null);
  const warning = useRef<WarningModalHandle>(null);
  const exit = useRef<ModalExitHandle>(null);
  const submission = useRef<ConfirmModalHandle>(null);

  const flow = useTestFlow({ testId, isBegun, page, overlay, footer, submission });
  const { question, isFirstLoad, isOpening, isSending } = flow;
  const isKeyboardShown = useKeyboardShown(page);

  const goBack = () => (isKeyboardShown ? flow.post('Dimiss', null) : exit.current?.show());
  useBackButton(goBack);

  const offerSubmission = (isTimeEnd: boolean) => {
    // At the end of the time, not when the pupil comes to press: later the server may refuse it.
    if (isTimeEnd) {
      warning.current?.hide();
      void flow.handOver();
    } else void page.current?.flush();
    submission.current?.show({ isTimeEnd });
  };

  const on: PageHandlers<TestQuestion> = {
    SendAnswer: flow.takeAnswer,
    ReViewLate: (_, asked) => flow.reviewLater(asked),
    Warning: (_, { numberQuestion, subjectId }) =>
      warning.current?.show({ questionNumber: numberQuestion, subjectId }),
  };

  return (
    <PlayerFrame
      typeApp={typeApp}
      place={String(question?.stepId)}
      header={
        <TestHeader
          typeApp={typeApp}
          goBack={goBack}
          loading={isFirstLoad}
          confirmPress={() => offerSubmission(false)}
          currentQuestion={flow.timed}
          onEndTime={() => offerSubmission(true)}
        />
      }
      overlay={overlay}
      loading={isFirstLoad}
      busy={isSending || isOpening}
      question={
        <TestQuestionWebView ref={page} currentQuestion={question} typeApp={typeApp} on={on} />
      }
      hasQuestion={question !== null}
      onReload={flow.retry}
      footer={
        <>
          <TestFooter
            ref={footer}
            typeApp={typeApp}
            loading={isFirstLoad}
            handlePress={flow.press}
            buttonStatus={flow.buttonStatus}
            isSending={isSending}
            isLoading={isOpening}
          />
          {question && !isFirstLoad && <TestQuestionStrip typeApp={typeApp} onPress={flow.goTo} />}
        </>
      }
    >
      <WarningModal ref={warning} typeApp={typeApp} />
      <ModalExit ref={exit} typeApp={typeApp} beforeLeaving={flow.handOver} />
      <ConfirmModal ref={submission} typeApp={typeApp} testId={testId} handIn={flow.handIn} />
    </PlayerFrame>
  );
};
