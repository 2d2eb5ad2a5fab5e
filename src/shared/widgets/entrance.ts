import { type ComponentProps, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isMotionReduced, useNativeDriver } from './motion';

type Motion = {
  from: number;
  to: number;
  duration: number;
  delay?: number;
  /** Milliseconds from the first frame to the start; `delay` counts from there. */
  wait?: number;
  easing?: (part: number) => number;
};

/**
 * A value that runs once, when its component is first shown; later properties don't restart it.
 * For a user who wants less movement it rests at its end from the start.
 */
export const useEntrance = (motion: Motion): Animated.Value => {
  const [first] = useState(motion);
  const [value] = useState(() => new Animated.Value(isMotionReduced() ? first.to : first.from));
  useEffect(() => {
    // The system may have answered only after the value was made: it must not stay at its start.
    if (isMotionReduced()) return value.setValue(first.to);
    const { to, duration, delay, wait = 0, easing } = first;
    const animation = Animated.timing(value, {
      toValue: to,
      duration,
      delay,
      easing,
      useNativeDriver,
    });
    const timer = setTimeout(() => animation.start(), wait);
    return () => {
      clearTimeout(timer);
      animation.stop();
    };
  }, [first, value]);
  return value;
};

export type EntranceProps = Pick<ComponentProps<typeof Animated.View>, 'style' | 'children'>;
