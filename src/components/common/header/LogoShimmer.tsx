import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isMotionReduced, useNativeDriver } from '@/shared/widgets/motion';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';

type PulseProps = {
  /** Milliseconds of each half, and the pause before it. */
  duration?: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Swells and shrinks as long as it is shown. */
export const PulseView = ({ duration = 1000, delay = 100, style, children }: PulseProps) => {
  const [scale] = useState(() => new Animated.Value(0.8));
  useEffect(() => {
    if (isMotionReduced()) return;
    const half = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration,
        delay,
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      });
    const pulse = Animated.loop(Animated.sequence([half(1), half(0.8)]));
    pulse.start();
    return () => pulse.stop();
  }, [scale, duration, delay]);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};

/** Stands where the logo will be. */
export const LogoShimmer = () => (
  <PulseView>
    <ShimmerBar autoRun width={130} height={30} style={styles.bar} />
  </PulseView>
);

const styles = StyleSheet.create({ bar: { marginLeft: -15, borderRadius: 5 } });
