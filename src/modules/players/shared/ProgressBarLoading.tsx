import { ActivityIndicator, Dimensions, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { getColorShema } from '@/shared/theme/editions';

type Props = {
  typeApp?: TypeApp;
  /** An answer is being sent or a later question loads. */
  loading: boolean;
};

const WIDTH = Dimensions.get('window').width - 28;
const SEGMENT = WIDTH * 0.3;

/** Browsers too run it beside the app's own work: the next question is being drawn meanwhile. */
const SLIDING = {
  animationName: {
    from: { transform: [{ translateX: -SEGMENT }] },
    to: { transform: [{ translateX: WIDTH }] },
  },
  animationDuration: 1200,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const SlidingBar = ({ color }: { color: string }) => (
  <View role="progressbar" style={styles.track}>
    <Animated.View style={[styles.segment, SLIDING, { backgroundColor: color }]} />
  </View>
);

/** The strip under every player's header. */
export const ProgressBarLoading = ({ typeApp, loading }: Props) => {
  const { colorPrimary } = getColorShema(typeApp);
  if (!loading) {
    return <View style={[styles.strip, typeApp === TypeApp.Kids && styles.kids]} />;
  }
  return (
    <View style={styles.strip}>
      <View style={styles.running}>
        <ActivityIndicator size={10} color={colorPrimary} />
        <SlidingBar color={colorPrimary} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { height: 3, zIndex: 1 },
  kids: { backgroundColor: COLORS.WHITE },
  // Lies over the page: growing would move the question under the pupil's finger.
  running: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: COLORS.WHITE,
  },
  track: {
    width: WIDTH,
    height: 3,
    borderRadius: 2,
    backgroundColor: COLORS.FILL_TRACK,
    overflow: 'hidden',
  },
  segment: { width: SEGMENT, height: 3, borderRadius: 2 },
});
