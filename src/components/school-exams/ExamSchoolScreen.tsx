/*
 * Renders the exams as cards whose phase and countdown follow the clock. `useExamList` supplies
 * the data and the state of the request, `ExamSheet` lays them out, and a tap on a card goes to
 * `openExam`. The ticking is confined to `Phase`, so the title, picture and time span of a card
 * don't render along with it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useEverySecond } from '@/shared/hooks/useEverySecond';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { NoData } from '@/shared/widgets/NoData';
import type { RowProps } from '@/shared/widgets/RowList';
import { SchoolCard } from '@/shared/widgets/SchoolCard';
import { ExamStatusE } from '@/store/school-exam/status';
import type { ExamListItem } from '@/store/school-exam/types';
import { ExamSheet } from './ExamSheet';
import { countDown, getExamStepInfo } from './examPhase';
import { openExam } from './openExam';
import { PhaseDot } from './PhaseDot';
import { TimeSpan } from './TimeSpan';
import { useExamList } from './useExamList';

const Phase = ({ timeStart, timeEnd }: ExamListItem) => {
  // Nothing is taken from this call: it makes the component render again, and that is what moves
  // the phase and the countdown on.
  useEverySecond();
  const phase = getExamStepInfo({ timeStart, timeEnd });
  const color = { color: phase.textColor };
  // A finished exam has no countdown. Before that the target depends on the phase: for an exam
  // from 8:00 to 10:00 it is the start at 7:30 and the end at 9:00.
  const isOver = phase.status === ExamStatusE.finish;
  return (
    <>
      {!isOver && (
        <Text style={styles.words}>
          {phase.prefixTitle}{' '}
          <Text style={color}>
            {countDown(phase.status === ExamStatusE.doing ? timeEnd : timeStart)}
          </Text>{' '}
          {phase.suffixTitle}{' '}
        </Text>
      )}
      <View style={styles.phase}>
        <PhaseDot color={phase.textColor} />
        <Text style={[styles.words, color]}>
          {isOver ? 'Kỳ thi đã kết thúc ' : `Kỳ thi ${phase.title.toLowerCase()}`}
        </Text>
      </View>
    </>
  );
};

const ExamRow = ({ item, place, onPress }: RowProps<ExamListItem>) => (
  <SchoolCard
    title={item.title}
    place={place}
    onPress={() => onPress(item, place)}
    color={COLORS.WHITE}
  >
    <Image source={images.icon_clockExamV3} style={styles.picture} />
    <View style={styles.texts}>
      <TimeSpan timeStart={item.timeStart} timeEnd={item.timeEnd} />
      <Phase {...item} />
    </View>
  </SchoolCard>
);

/** All school exams of the pupil. */
export const ExamSchoolScreen = ({ navigation }: ScreenProps<'ExamSchoolScreen'>) => {
  // What is left in `list` reaches `ExamSheet` by name, so the fields of the hook and the props of
  // the sheet must keep matching. `reload` is taken out because the sheet knows it as `onReload`.
  const { reload, ...list } = useExamList();
  return (
    <ExamSheet
      navigation={navigation}
      title="Cuộc Thi"
      description="Các Kỳ thi đang diễn ra"
      {...list}
      Row={ExamRow}
      onPress={exam => openExam(navigation, exam)}
      empty={<NoData />}
      onReload={reload}
    />
  );
};

const styles = StyleSheet.create({
  picture: { width: 49, height: 45, resizeMode: 'contain' },
  texts: { flex: 1, gap: 5 },
  words: textStyle('bold', 11, COLORS.FADE_BLUE),
  phase: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
