import { useLoaded } from '@/shared/hooks/useLoaded';
import type { Routes } from '@/shared/navigation/routes';
import { getAssigmentDetailRequest } from '@/store/assigment-result/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { homeworkQuestions } from '@/store/players/homeworkQuestions';
import { selectCurrentQuestion } from '@/store/test-result/slice';
import { useAsk } from '../../shared/playerHooks';
import { HomeworkResultWebView } from '../../shared/QuestionWebView';
import { ResultFrame } from '../../shared/ResultFrame';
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

  const { data, isBusy, reload } = useLoaded(assignId, async () => {
    const detail = await ask(getAssigmentDetailRequest, { token, params: { assignId } });
    const [first] = homeworkQuestions(detail.data);
    if (first) dispatch(selectCurrentQuestion({ stepId: first.stepId, index: 0 }));
    return detail;
  });

  return (
    <ResultFrame
      typeApp={typeApp}
      header={<ResultHeader typeApp={typeApp} loading={isBusy} detail={data} />}
      isBusy={isBusy}
      questions={data ? questions : []}
      currentQuestion={currentQuestion}
      Page={HomeworkResultWebView}
      onSelect={choice => dispatch(selectCurrentQuestion(choice))}
      onReload={reload}
    >
      {data && currentQuestion && <FloatingButton assignId={assignId} typeApp={typeApp} />}
    </ResultFrame>
  );
};
