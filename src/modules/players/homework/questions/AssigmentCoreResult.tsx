import { useEffect, useRef } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { Routes } from '@/shared/navigation/routes';
import { getAssigmentDetailRequest } from '@/store/assigment-result/slice';
import type { AssigmentResultQuestion } from '@/store/assigment-result/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { homeworkQuestions } from '@/store/players/homeworkQuestions';
import { selectCurrentQuestion } from '@/store/test-result/slice';
import { WarningModal, type WarningModalHandle } from '../../report/WarningModal';
import type { LoadingOverlayHandle } from '../../shared/LogoLoadingOverlay';
import { PlayerFrame } from '../../shared/PlayerFrame';
import { useAsk } from '../../shared/playerHooks';
import { HomeworkResultWebView, type PageHandlers } from '../../shared/QuestionWebView';
import { ResultQuestionStrip } from '../../shared/ResultQuestionStrip';
import { FloatingButton } from './FloatingButton';
import { ResultHeader } from './ResultHeader';

type Props = { route: { params: Routes['AssigmentCoreResult'] } };

/** A marked homework, question by question. */
export const AssigmentCoreResult = ({ route }: Props) => {
  const { assignId, typeApp } = route.params;
  const token = useAppSelector(state => state.auth.token);
  const { questions, currentQuestion } = useAppSelector(state => state.assigmentResult);
  const dispatch = useAppDispatch();
  const ask = useAsk();
  const overlay = useRef<LoadingOverlayHandle>(null);
  const warning = useRef<WarningModalHandle>(null);

  const { data, isBusy, reload } = useLoaded(assignId, async () => {
    const detail = await ask(getAssigmentDetailRequest, { token, params: { assignId } });
    const [first] = homeworkQuestions(detail.data);
    if (first) dispatch(selectCurrentQuestion({ stepId: first.stepId, index: 0 }));
    return detail;
  });
  useEffect(() => {
    if (isBusy) overlay.current?.start();
    else overlay.current?.stop();
  }, [isBusy]);

  const on: PageHandlers<AssigmentResultQuestion> = {
    Warning: (_, { numberQuestion, subjectId }) =>
      warning.current?.show({ questionNumber: numberQuestion, subjectId }),
  };

  return (
    <PlayerFrame
      typeApp={typeApp}
      place="result"
      header={<ResultHeader typeApp={typeApp} loading={isBusy} detail={data} />}
      overlay={overlay}
      loading={isBusy}
      busy={false}
      question={
        <>
          <HomeworkResultWebView
            currentQuestion={data && currentQuestion}
            typeApp={typeApp}
            on={on}
          />
          {data && currentQuestion && <FloatingButton assignId={assignId} typeApp={typeApp} />}
        </>
      }
      hasQuestion={Boolean(data && currentQuestion)}
      onReload={reload}
      footer={
        data &&
        questions.length > 0 && (
          <ResultQuestionStrip
            questions={questions}
            onSelect={choice => dispatch(selectCurrentQuestion(choice))}
          />
        )
      }
    >
      <WarningModal ref={warning} typeApp={typeApp} />
    </PlayerFrame>
  );
};
