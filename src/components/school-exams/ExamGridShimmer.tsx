/*
 * Draws one wide bar and eight blocks while the exams load, borrowing the container style and the
 * card width of the real grid so that the blocks fall into the same two columns.
 */
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import { CARD_WIDTH, styles as grid } from './SuggestedExamGrid';

/**
 * Eight blocks make four rows of two.
 */
const BLOCKS = Array.from({ length: 8 }, (_, place) => place);

/** Holds the place of the exams. */
export const ExamGridShimmer = () => (
  <View>
    <ShimmerBar autoRun width={SCREEN_WIDTH - 20} height={30} style={styles.bar} />
    <View style={grid.grid}>
      {BLOCKS.map(place => (
        <ShimmerBar key={place} autoRun width={CARD_WIDTH} height={150} style={styles.block} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: { marginBottom: 25, borderRadius: 5 },
  block: { borderRadius: 10 },
});
