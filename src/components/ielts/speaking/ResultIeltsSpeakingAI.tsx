import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertUnbuilt } from '@/shared/alerts';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { CircularProgress } from '@/shared/widgets/CircularProgress';
import { FadeInView } from '@/shared/widgets/FadeInView';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed } from '@/shared/widgets/NoData';
import { SlideUpAnim } from '@/shared/widgets/SlideUpAnim';
import { useAppSelector } from '@/store/hooks';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import type { SpeakingAIScore } from '@/store/ielts-practice/types';
import { ProgressBar } from './ProgressBar';
import { QuestionListPlaying } from './QuestionListPlaying';
import { marksOf } from './rules';
import { SpeakingQuestionView } from './SpeakingQuestionView';
import { SpeakingScreen } from './SpeakingScreen';
import { useSpeakingQuestion } from './useSpeakingQuestion';

const Total = ({ score }: { score: SpeakingAIScore }) => {
  const { marks, total } = marksOf(score);
  return (
    <FadeInView>
      <SlideUpAnim style={styles.total}>
        <Text style={styles.praise}>Congratulations! You did an excellent job!</Text>
        <View style={styles.marks}>
          <CircularProgress progress={total} />
          <View style={styles.bars}>
            {marks.map(mark => (
              <ProgressBar key={mark.title} {...mark} width={130} />
            ))}
          </View>
        </View>
        <Pressable
          role="button"
          hitSlop={6}
          // The services can't take answers back yet.
          onPress={alertUnbuilt}
          style={({ pressed }) => [styles.reset, pressed && styles.pressed]}
        >
          <Text style={styles.label}>Reset Part</Text>
        </Pressable>
      </SlideUpAnim>
    </FadeInView>
  );
};

/** The marks of an answered part, and its questions again. */
export const ResultIeltsSpeakingAI = ({ route }: IeltsScreenProps<'ResultIeltsSpeakingAI'>) => {
  const { questionData, practiceId, partIndex } = route.params;
  const { bottom } = useSafeAreaInsets();
  // "Total" stands behind the last question.
  const view = useSpeakingQuestion(questionData, questionData.length);
  const token = useAppSelector(({ auth }) => auth.token);
  const { state, data, reload } = useLoaded(`${practiceId}/${partIndex}`, async () => {
    const part = { token, idPracetice: practiceId, partIndex };
    const reply = await ieltsPracticeApi.getPartResultPraceticeSpeakingIeltsAI(part);
    if (reply?.status !== 1 || !reply.data?.scoreIelts) throw new Error('No marks');
    return reply.data.scoreIelts;
  });

  return (
    <SpeakingScreen>
      <QuestionListPlaying
        currentIndex={view.current}
        numberOfQuestion={questionData.length}
        changeQuestion={view.changeQuestion}
        onResultScreen
      />
      {view.stepId ? (
        <SpeakingQuestionView view={view} />
      ) : (
        <ScrollView contentContainerStyle={[styles.body, { paddingBottom: bottom + 16 }]}>
          {state === 'failed' && <LoadFailed onReload={reload} />}
          {data && <Total score={data} />}
          <Loading loading={state === 'waiting'} />
        </ScrollView>
      )}
    </SpeakingScreen>
  );
};

const styles = StyleSheet.create({
  body: { flexGrow: 1, padding: 16 },
  total: { gap: 10 },
  praise: { textAlign: 'center', ...textStyle('bold', 16, COLORS._828282) },
  marks: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  bars: { width: 200 },
  reset: {
    alignSelf: 'center',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 6,
    backgroundColor: '#ea4343',
  },
  pressed: { opacity: 0.7 },
  label: textStyle('bold', 16, COLORS.WHITE),
});
