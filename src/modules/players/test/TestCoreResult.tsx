import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { Routes } from '@/shared/navigation/routes';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { flattenQuestions } from '@/store/players/question';
import { getTestDetailRequest, selectCurrentQuestion } from '@/store/test-result/slice';
import type { ResultQuestion, TestDetailReply } from '@/store/test-result/types';
import { WarningModal, type WarningModalHandle } from '../report/WarningModal';
import { HeaderBand } from '../shared/HeaderBand';
import type { LoadingOverlayHandle } from '../shared/LogoLoadingOverlay';
import { PlayerFrame } from '../shared/PlayerFrame';
import { useAsk } from '../shared/playerHooks';
import { type PageHandlers, TestResultWebView } from '../shared/QuestionWebView';
import { ResultQuestionStrip } from '../shared/ResultQuestionStrip';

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
      {!loading && (
        <View style={styles.badge}>
          <Text style={styles.score}>{`Đúng ${totalCorrects}/${totalQuestion}`}</Text>
        </View>
      )}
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
  const overlay = useRef<LoadingOverlayHandle>(null);
  const warning = useRef<WarningModalHandle>(null);

  const { data, isBusy, reload } = useLoaded(testId, async () => {
    const detail = await ask(getTestDetailRequest, { token, params: { testId } });
    const [first] = flattenQuestions(detail.listQuestion);
    if (first) dispatch(selectCurrentQuestion({ stepId: first.stepId, index: 0 }));
    return detail;
  });
  useEffect(() => {
    if (isBusy) overlay.current?.start();
    else overlay.current?.stop();
  }, [isBusy]);

  const on: PageHandlers<ResultQuestion> = {
    Warning: (_, { numberQuestion, subjectId }) =>
      warning.current?.show({ questionNumber: numberQuestion, subjectId }),
  };

  const shown = data ? currentQuestion : null;
  return (
    <PlayerFrame
      typeApp={typeApp}
      place="result"
      header={
        WITH_HEADER.includes(typeApp) && (
          <ResultHeader typeApp={typeApp} loading={isBusy} detail={data} />
        )
      }
      overlay={overlay}
      loading={isBusy}
      busy={false}
      question={<TestResultWebView currentQuestion={shown} typeApp={typeApp} on={on} />}
      hasQuestion={shown !== null}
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

const styles = StyleSheet.create({
  title: { flex: 1, ...textStyle('bold', 18, COLORS.WHITE) },
  badge: {
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderRadius: 16,
    backgroundColor: COLORS.ORANGE,
  },
  score: textStyle('bold', 14, COLORS.WHITE),
});
