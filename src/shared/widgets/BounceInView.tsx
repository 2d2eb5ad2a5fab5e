import { Animated, Easing } from 'react-native';
import { type EntranceProps, useEntrance } from './entrance';

const scales = [1, 0.3, 1.1, 0.9, 1.03, 0.97, 1];
const steps = scales.map((_, step) => step);

type Props = EntranceProps & { duration?: number; delay?: number };

export const BounceInView = ({ style, children, duration, delay }: Props) => {
  const step = useEntrance({
    from: 0,
    to: 6,
    duration: duration || 650,
    delay,
    easing: Easing.linear,
  });
  const scale = step.interpolate({ inputRange: steps, outputRange: scales });
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};
