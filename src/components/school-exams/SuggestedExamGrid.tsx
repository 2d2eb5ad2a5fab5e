/*
 * Lays out the first few exams as cards with a subject picture, both times and a running
 * countdown. A tap hands the exam to `openExam` with the caller's navigation. Only `Phase` follows
 * the clock, so the rest of a card doesn't render with the tick. The styles and the card width are
 * exported for the shimmer, which has to take up the same space.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { useEverySecond } from '@/shared/hooks/useEverySecond';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { getSubjectCardImage } from '@/shared/subjects/icons';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { convertTimeDMY } from '@/shared/time';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { ExamStatusE } from '@/store/school-exam/status';
import type { ExamListItem } from '@/store/school-exam/types';
import { countDown, getExamStepInfo } from './examPhase';
import { openExam } from './openExam';
import { PhaseDot } from './PhaseDot';

/**
 * An upper limit: of 12 exams the first 10 are drawn in the order given, of 3 exams just those 3.
 */
const SHOWN = 10;

const Phase = ({ timeStart, timeEnd }: ExamListItem) => {
  // Called only to render again on the tick, without which the countdown would stand still.
  useEverySecond();
  const { status, textColor, suffixTitle } = getExamStepInfo({ timeStart, timeEnd });
  // The countdown runs to the end while the exam is going on and to the start before that; a
  // finished exam gets a fixed sentence instead.
  return (
    <View style={styles.phase}>
      <PhaseDot color={textColor} />
      <Text style={[styles.left, { color: textColor }]}>
        {status === ExamStatusE.finish ? (
          'Kỳ thi đã kết thúc '
        ) : (
          <>
            {countDown(status === ExamStatusE.doing ? timeEnd : timeStart)}{' '}
            <Text style={styles.suffix}>{suffixTitle} </Text>
          </>
        )}
      </Text>
    </View>
  );
};

type ItemProps = { item: ExamListItem; onPressItem: (item: ExamListItem) => void };

const SuggestedItem = ({ item, onPressItem }: ItemProps) => (
  <RippleTouchable
    aria-label={item.title}
    radius={10}
    onPress={() => onPressItem(item)}
    style={styles.card}
  >
    <Image source={getSubjectCardImage(item.subjectCode)} style={styles.picture} />
    <Text numberOfLines={1} style={styles.title}>
      {item.title}
    </Text>
    <Text style={styles.time}>Bắt đầu : {convertTimeDMY(item.timeStart)}</Text>
    <Text style={styles.time}>Kết thúc: {convertTimeDMY(item.timeEnd)}</Text>
    <Phase {...item} />
  </RippleTouchable>
);

type Props = { data: ExamListItem[]; navigation: Pick<ScreenNavigation, 'navigate'> };

/** The first exams, two in a row. The others are a tap on "Xem thêm" away. */
export const SuggestedExamGrid = ({ data, navigation }: Props) => (
  <View style={styles.grid}>
    {data.slice(0, SHOWN).map(exam => (
      <SuggestedItem key={exam.id} item={exam} onPressItem={item => openExam(navigation, item)} />
    ))}
  </View>
);

/**
 * Leaves 50 of the screen's width for margins and gaps. At a width of 390 a card is 170 wide; the
 * tab's side margins of 10 leave 370 for the row, and `space-evenly` spreads the remaining 30 as
 * three gaps of 10. With much wider cards the second one would wrap, leaving a single column.
 */
export const CARD_WIDTH = (SCREEN_WIDTH - 50) / 2;

/**
 * Has to stay below `CARD_WIDTH`, which is read as soon as this statement runs.
 */
export const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: 20 },
  card: {
    width: CARD_WIDTH,
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 4,
    paddingVertical: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  picture: { width: 37, height: 37, resizeMode: 'contain' },
  title: textStyle('bold', 13, COLORS.DARK_BLUE),
  time: textStyle('regular', 11, COLORS.TEXT),
  phase: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  left: { ...textStyle('bold', 11), flexShrink: 1, textAlign: 'center' },
  suffix: textStyle('bold', 11, COLORS.FADE_BLUE),
});
