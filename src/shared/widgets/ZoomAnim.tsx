import { Animated } from 'react-native';
import { type EntranceProps, useEntrance } from './entrance';

/** Grows from 60 % to its full size. Lists give each item a later `delay`. */
export const ZoomAnim = ({ style, children, delay }: EntranceProps & { delay?: number }) => {
  const scale = useEntrance({ from: 0.6, to: 1, duration: 600, delay });
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};
