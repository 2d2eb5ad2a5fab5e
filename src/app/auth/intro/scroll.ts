import type { Animated } from 'react-native';

/** What every layer of the intro moves by. */
export type Scrolled = { scrollX: Animated.Value; width: number };

type Three = [before: number, there: number, after: number];

/** Values while slide `index` comes, stands and goes; `reach` is how far around it, in slides. */
export const around = (
  { scrollX, width }: Scrolled,
  index: number,
  reach: number,
  outputRange: Three,
) =>
  scrollX.interpolate({
    inputRange: [(index - reach) * width, index * width, (index + reach) * width],
    outputRange,
    extrapolate: 'clamp',
  });
