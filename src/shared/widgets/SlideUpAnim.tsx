import { Animated } from 'react-native';
import { type EntranceProps, useEntrance } from './entrance';

type Props = EntranceProps & {
  /** Start below the resting place, in points. */
  width?: number;
  toValue?: number;
  duration?: number;
  /** 0 counts as none given, here and in `SlideDownAnim`. */
  delay?: number;
  /** Comes before `delay`. */
  timeDelay?: number;
};

export const SlideUpAnim = ({ style, children, ...motion }: Props) => {
  const translateY = useEntrance({
    from: motion.width || 30,
    to: motion.toValue || 0,
    duration: motion.duration || 600,
    delay: motion.delay || 100,
    wait: motion.timeDelay,
  });
  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
};
