/*
 * Draws six grey blocks, each a title bar over a box of three lines, in the place where tasks will
 * stand.
 */
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';

const BLOCKS = Array.from({ length: 6 }, (_, place) => place);
/**
 * On a screen 390 wide this is 360, and the inner lines get 336: the 24 less is the box's padding
 * of 10 and border of 2 on both sides.
 */
const WIDTH = SCREEN_WIDTH - 30;

/** Holds the place of the tasks. */
export const MissionSkeleton = () => (
  <>
    {BLOCKS.map(place => (
      <View key={place}>
        <ShimmerBar autoRun width={WIDTH} height={30} style={styles.bar} />
        <View style={styles.box}>
          {[0, 1, 2].map(line => (
            <ShimmerBar key={line} autoRun width={WIDTH - 24} height={10} />
          ))}
        </View>
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  bar: { borderRadius: 5 },
  box: { gap: 10, padding: 10, borderWidth: 2, borderColor: '#e2e2e2', borderRadius: 5 },
});
