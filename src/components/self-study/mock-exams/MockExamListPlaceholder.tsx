import { StyleSheet, View } from 'react-native';
import { isIpad, SCREEN_WIDTH } from '@/shared/constants/const';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';

const ROWS = [1, 2, 3, 4, 5];

/** Stands in for the exams, and for the tests of one, while they load. */
export const MockExamListPlaceholder = () => {
  const width = SCREEN_WIDTH - (isIpad() ? 250 : 150);
  return ROWS.map(row => (
    <View key={row} style={styles.row}>
      <ShimmerBar autoRun width={50} height={50} style={styles.round} />
      <View style={styles.bars}>
        <ShimmerBar autoRun width={width} />
        <ShimmerBar autoRun width={width} />
        <View style={[styles.foot, { width }]}>
          <ShimmerBar autoRun width={80} />
          <ShimmerBar autoRun width={70} height={24} style={styles.round} />
        </View>
      </View>
    </View>
  ));
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 15 },
  bars: { gap: 8 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  round: { borderRadius: 10 },
});
