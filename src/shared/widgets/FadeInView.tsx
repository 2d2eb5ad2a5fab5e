import { Animated } from 'react-native';
import { type EntranceProps, useEntrance } from './entrance';

type Props = EntranceProps & {
  /** Opacity at the start. */
  from?: number;
  duration?: number;
  delay?: number;
};

export const FadeInView = ({ style, children, from = 0, duration = 600, delay }: Props) => {
  const opacity = useEntrance({ from, to: 1, duration, delay });
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};
