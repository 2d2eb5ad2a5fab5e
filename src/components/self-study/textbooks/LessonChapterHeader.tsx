import { StyleSheet, Text, View } from 'react-native';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { PercentProgressBar } from '@/shared/widgets/PercentProgressBar';
import type { TextbookChapter } from '@/store/video/types';

/** Rings do not fit more. */
const LAST_NUMBER = 100;

const NumberRings = ({ number }: { number: number }) => (
  <View style={styles.rings}>
    {number <= LAST_NUMBER && <Text style={styles.number}>{number}</Text>}
  </View>
);

type Props = { item: TextbookChapter; index: number; isExpanded: boolean };

export const LessonChapterHeader = ({ item, index, isExpanded }: Props) => (
  <View style={[styles.card, isExpanded && styles.open]}>
    <NumberRings number={index + 1} />
    <Text numberOfLines={2} style={[styles.title, isExpanded && styles.openTitle]}>
      {item.title}
    </Text>
    <PercentProgressBar
      progress={item.progress || 1}
      widthProps={0.16 * SCREEN_WIDTH}
      color={COLORS.MINT}
      // The usual track, nearly white, would look full on the dark card.
      progressUnfilledColor={isExpanded ? 'rgba(255, 255, 255, 0.3)' : undefined}
    />
  </View>
);

const styles = StyleSheet.create({
  card: {
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 15,
    marginVertical: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 14,
    backgroundColor: COLORS.WHITE,
    ...StyleSheet.flatten(shadowStyle.shadowBtn),
  },
  open: { backgroundColor: 'rgba(43, 65, 130, 0.6)' },
  rings: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 8,
    borderRadius: 15,
    backgroundColor: COLORS.CHAPTER_BLUE,
    boxShadow: `0 0 0 4px ${COLORS.BABY_BLUE}, 0 0 0 8px ${COLORS.SOFT_BLUE}`,
  },
  number: textStyle('bold', RFFonsize(12), COLORS.WHITE),
  title: { flex: 1, ...textStyle('bold', RFFonsize(14), COLORS.CHAPTER_BLUE) },
  openTitle: { color: COLORS.WHITE },
});
