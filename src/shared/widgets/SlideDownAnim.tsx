import { Animated } from 'react-native';
import { type EntranceProps, useEntrance } from './entrance';

type Props = EntranceProps & {
  /** Where it starts; negative is above the resting place. */
  width?: number;
  duration?: number;
  delay?: number;
};

export const SlideDownAnim = ({ style, children, width, duration, delay }: Props) => {
  const translateY = useEntrance({
    from: width || -200,
    to: 0,
    duration: duration || 600,
    delay: delay || 100,
  });
  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
};
