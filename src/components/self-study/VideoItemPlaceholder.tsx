import { StyleSheet } from 'react-native';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';

/** Holds the place of a section of a course. */
export const VideoItemPlaceholder = () => (
  <ShimmerBar autoRun width={SCREEN_WIDTH - 40} height={SCREEN_WIDTH / 10} style={styles.bar} />
);

const styles = StyleSheet.create({
  bar: { marginHorizontal: 20, marginVertical: 5, borderRadius: 5 },
});
