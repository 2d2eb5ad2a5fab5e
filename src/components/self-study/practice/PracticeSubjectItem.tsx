/*
 * Draws a row for a subject to practise, and the shimmering placeholder that holds its place while
 * subjects load. Both use the same row, icon and text styles, so the real rows take over without a
 * jump in the layout. The row fades in by its place in the list and reports a tap with its item
 * and place.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { getIconSubject } from '@/shared/subjects/icons';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { uiSizes } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { FadeInView } from '@/shared/widgets/FadeInView';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { RowProps } from '@/shared/widgets/RowList';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import type { PracticeSubject } from '@/store/practice/types';
import { formatK } from './questionCount';

export const PracticeSubjectItem = ({ item, place, onPress }: RowProps<PracticeSubject>) => {
  const colors = useColors();
  // A missing count becomes 0, so the texts never show undefined.
  const sections = item.countProblem || 0;
  // Rows come in one after another, 80 ms apart: place 0 waits 80 ms and place 19 waits 1600. From
  // place 20 on there is no delay, or a row far down would stay faint for seconds after being
  // scrolled to. The tap is passed on in the next frame, which gives the touch feedback a chance
  // to be drawn before navigation starts.
  return (
    <FadeInView from={0.3} delay={place < 20 ? 80 + 80 * place : 0}>
      <RippleTouchable
        aria-label={item.name}
        onPress={() => requestAnimationFrame(() => onPress(item, place))}
        style={[styles.row, { backgroundColor: colors.backgroundTile }]}
      >
        <Image source={getIconSubject(item.id)} style={styles.icon} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
            {item.name}
          </Text>
          <View style={styles.figures}>
            <Text style={[styles.figure, { color: colors.textDescription }]}>
              {formatK(sections)} Câu hỏi
            </Text>
            <Text style={[styles.figure, { color: colors.textDescription }]}>
              {sections} Học phần
            </Text>
          </View>
        </View>
        <Image source={require('@/asserts/icon/arround_icon.png')} />
      </RippleTouchable>
    </FadeInView>
  );
};

/**
 * The bars stand for the icon, the two lines of text and the arrow; autoRun starts them without a
 * call from outside.
 */
export const PracticeSubjectShimmer = () => {
  const colors = useColors();
  return (
    <View style={[styles.row, { backgroundColor: colors.backgroundTile }]}>
      <ShimmerBar autoRun width={ICON} height={ICON} style={styles.icon} />
      <View style={styles.texts}>
        <ShimmerBar autoRun width={160} height={16} style={styles.bar} />
        <ShimmerBar autoRun width={120} height={10} style={styles.bar} />
      </View>
      <ShimmerBar autoRun width={22} height={22} style={styles.bar} />
    </View>
  );
};

/**
 * Must come before the styles, which read it when the module loads. The placeholder above reads it
 * only on rendering, so it may stand higher up.
 */
const ICON = RFSquare(uiSizes.sizeIconFeature);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 12,
    borderRadius: 16,
    overflow: 'hidden',
  },
  icon: { width: ICON, height: ICON, borderRadius: 12, resizeMode: 'contain' },
  texts: { flex: 1, gap: 6 },
  name: textStyle('bold', RFFonsize(15)),
  figures: { flexDirection: 'row', gap: 16 },
  figure: textStyle('regular', RFFonsize(12)),
  bar: { borderRadius: 6 },
});
