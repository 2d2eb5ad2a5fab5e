import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { useNativeDriver } from './motion';

type Props = {
  width?: number;
  height?: number;
  /** Width of the highlight, as a share of `width`. */
  widthShimmer?: number;
  duration?: number;
  delay?: number;
  /** The first colour also fills the bar. */
  colorShimmer?: [string, string, string];
  location?: [number, number, number];
  /** From right to left. */
  reverse?: boolean;
  autoRun?: boolean;
  /** True shows the content instead of the bar. */
  visible?: boolean;
  /** A sweep from -1 to 1 that several bars share, in place of the bar's own. */
  sweep?: Animated.Value;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const GREYS: Props['colorShimmer'] = [
  COLORS.SHIMMER_LIGHT,
  COLORS.SHIMMER_DARK,
  COLORS.SHIMMER_LIGHT,
];

/** Sweeps until the returned function is called. */
export const startSweeping = (sweep: Animated.Value, duration = 1000, delay = 0): (() => void) => {
  sweep.setValue(-1);
  const animation = Animated.loop(
    // Lists draw their late rows only when no interaction runs: a sweep would keep them blank.
    Animated.timing(sweep, { toValue: 1, duration, delay, useNativeDriver, isInteraction: false }),
  );
  animation.start();
  return () => animation.stop();
};

/** A placeholder with a highlight that runs across it. */
export const ShimmerBar = ({
  width = 200,
  height = 15,
  widthShimmer = 1,
  duration = 1000,
  delay = 0,
  colorShimmer = GREYS,
  location = [0.3, 0.5, 0.7],
  reverse = false,
  autoRun = false,
  visible = false,
  sweep: shared,
  style,
  children,
}: Props) => {
  const [own] = useState(() => new Animated.Value(-1));
  const runs = autoRun && !visible && !shared;
  useEffect(
    () => (runs ? startSweeping(own, duration, delay) : undefined),
    [runs, own, duration, delay],
  );
  if (visible) return children;

  // The gradient reaches one width of the band beyond each end. Its outer stops stay inside, or the
  // band's edges would show.
  const stops = colorShimmer.map((color, index) => {
    const place = (location[index] ?? 0) * 300 - 100;
    return `${color} ${Math.max(0, Math.min(100, place))}%`;
  });
  const reach = reverse ? -width : width;
  const translateX = (shared ?? own).interpolate({
    inputRange: [-1, 1],
    outputRange: [-reach, reach],
  });
  return (
    <View
      style={[{ width, height }, style, { overflow: 'hidden', backgroundColor: colorShimmer[0] }]}
    >
      <Animated.View
        style={{
          width: width * widthShimmer,
          height: '100%',
          backgroundImage: `linear-gradient(90deg, ${stops.join(', ')})`,
          transform: [{ translateX }],
        }}
      />
      <View style={{ width: 0, height: 0, overflow: 'hidden' }}>{children}</View>
    </View>
  );
};
