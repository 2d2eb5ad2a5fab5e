import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { isMotionReduced, useNativeDriver } from './motion';

export type SwingProps = {
  /** Milliseconds of each way, and the pause before it. */
  duration?: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
};

/** A value that leaves `start` and goes to and fro between two others, as long as it is shown. */
export const useSwing = (
  start: number,
  [there, back]: [there: number, back: number],
  { duration = 1000, delay = 100 }: SwingProps,
): Animated.Value => {
  const [value] = useState(() => new Animated.Value(start));
  useEffect(() => {
    if (isMotionReduced()) return;
    const goTo = (toValue: number) =>
      Animated.timing(value, {
        toValue,
        duration,
        delay,
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      });
    const swing = Animated.loop(Animated.sequence([goTo(there), goTo(back)]));
    swing.start();
    return () => swing.stop();
  }, [value, there, back, duration, delay]);
  return value;
};
