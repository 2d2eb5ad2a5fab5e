import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { Routes } from '@/shared/navigation/routes';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { flattenQuestions } from '@/store/players/question';
import { getTestDetailRequest, selectCurrentQuestion } from '@/store/test-result/slice';
import type { TestDetailReply } from '@/store/test-result/types';
import { HeaderBand, HeaderPill } from '../shared/HeaderBand';
import { useAsk } from '../shared/playerHooks';
import { TestResultWebView } from '../shared/QuestionWebView';
import { ResultFrame } from '../shared/ResultFrame';

const WITH_HEADER: TypeApp[] = [TypeApp.Velmora, TypeApp.Kids];

type HeaderProps = { typeApp: TypeApp; loading: boolean; detail?: TestDetailReply };

const ResultHeader = ({ typeApp, loading, detail }: HeaderProps) => {
  const navigation = useNavigation();
  const { totalCorrects = '', totalQuestion = '' } = detail ?? {};
  return (
    <HeaderBand typeApp={typeApp} goBack={() => navigation.goBack()}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        Kết quả bài tập
      </Text>
      {!loading && <HeaderPill text={`Đúng ${totalCorrects}/${totalQuestion}`} />}
    </HeaderBand>
  );
};

type Props = { route: { params: Routes['TestCoreResult'] } };

/** A finished test, question by question, with its marks. */
export const TestCoreResult = ({ route }: Props) => {
  const { testId, typeApp } = route.params;
  const token = useAppSelector(state => state.auth.token);
  const { questions, currentQuestion } = useAppSelector(state => state.testResult);
  const dispatch = useAppDispatch();
  const ask = useAsk();

  const { data, isBusy, reload } = useLoaded(testId, async () => {
    const detail = await ask(getTestDetailRequest, { token, params: { testId } });
    const [first] = flattenQuestions(detail.listQuestion);
    if (first) dispatch(selectCurrentQuestion({ stepId: first.stepId, index: 0 }));
    return detail;
  });

  return (
    <ResultFrame
      typeApp={typeApp}
      header={
        WITH_HEADER.includes(typeApp) && (
          <ResultHeader typeApp={typeApp} loading={isBusy} detail={data} />
        )
      }
      isBusy={isBusy}
      questions={data ? questions : []}
      currentQuestion={currentQuestion}
      Page={TestResultWebView}
      onSelect={choice => dispatch(selectCurrentQuestion(choice))}
      onReload={reload}
    />
  );
};

const styles = StyleSheet.create({
  title: { flex: 1, ...textStyle('bold', 18, COLORS.WHITE) },
});
