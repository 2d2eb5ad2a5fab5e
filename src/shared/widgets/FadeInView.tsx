import { Animated } from 'react-native';
import { type EntranceProps, useEntrance } from './entrance';

type Props = EntranceProps & { duration?: number; delay?: number };

export const FadeInView = ({ style, children, duration = 600, delay }: Props) => {
  const opacity = useEntrance({ from: 0, to: 1, duration, delay });
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};
