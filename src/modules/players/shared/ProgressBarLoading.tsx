import { useMemo } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { getColorShema } from '@/shared/theme/editions';

type Props = {
  typeApp?: TypeApp;
  /** An answer is being sent or a later question loads. */
  loading: boolean;
};

/** Browsers too run it beside the app's own work: the next question is being drawn meanwhile. */
const sliding = (segment: number, track: number) =>
  ({
    width: segment,
    animationName: {
      from: { transform: [{ translateX: -segment }] },
      to: { transform: [{ translateX: track }] },
    },
    animationDuration: 1200,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  }) as const;

const SlidingBar = ({ color }: { color: string }) => {
  const width = useWindowDimensions().width - 28;
  const motion = useMemo(() => sliding(width * 0.3, width), [width]);
  return (
    <View role="progressbar" style={[styles.track, { width }]}>
      <Animated.View style={[styles.segment, motion, { backgroundColor: color }]} />
    </View>
  );
};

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
    height: 3,
    borderRadius: 2,
    backgroundColor: COLORS.FILL_TRACK,
    overflow: 'hidden',
  },
  segment: { height: 3, borderRadius: 2 },
});
