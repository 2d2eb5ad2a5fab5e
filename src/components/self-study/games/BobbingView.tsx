import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { isMotionReduced, useNativeDriver } from '@/shared/widgets/motion';

type Props = {
  /** Of each way, and the rest before it; in milliseconds. */
  duration?: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Moves its content up and down without end. */
export const BobbingView = ({ duration = 1000, delay = 100, style, children }: Props) => {
  const [offset] = useState(() => new Animated.Value(2));
  useEffect(() => {
    if (isMotionReduced()) return;
    const moveTo = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        duration,
        delay,
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      });
    const animation = Animated.loop(Animated.sequence([moveTo(15), moveTo(0)]));
    animation.start();
    return () => animation.stop();
  }, [offset, duration, delay]);
  return (
    <Animated.View style={[style, { transform: [{ translateY: offset }] }]}>
      {children}
    </Animated.View>
  );
};
