import { AccessibilityInfo, Animated, Easing } from 'react-native';
import { isBrowser } from '@/platform/device-info';

/** Browsers have no native driver and complain when they are asked for it. */
export const useNativeDriver = !isBrowser;

let reduced = false;
AccessibilityInfo.isReduceMotionEnabled().then(
  value => {
    reduced = value;
  },
  () => {},
);
AccessibilityInfo.addEventListener('reduceMotionChanged', value => {
  reduced = value;
});

/** Whether the user asked the system for less movement. Known soon after the start. */
export const isMotionReduced = (): boolean => reduced;

/** Runs a value from 0 to 1 again and again, evenly, without holding up deferred work. */
export const repeat = (value: Animated.Value, duration: number): (() => void) => {
  const animation = Animated.loop(
    Animated.timing(value, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver,
      isInteraction: false,
    }),
  );
  animation.start();
  return () => animation.stop();
};
