/*
 * Turns an accuracy into a number of stars and draws a row of five, the largest in the middle, of
 * which the first ones are lit. Each star has its own animated value; the values are made once and
 * start together after a timeout, staggered by their delays.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { isMotionReduced, useNativeDriver } from '@/shared/widgets/motion';

/**
 * less is what a star gives up of a fifth of the window's width. At a width of 400 the sides are
 * 50, 65, 80, 65 and 50.
 */
const small = {
  less: 30,
  active: require('@/modules/assets/images/kids/icon_star_small_active.png'),
  inactive: require('@/modules/assets/images/kids/icon_star_small_unactive.png'),
};
const medium = {
  less: 15,
  active: require('@/modules/assets/images/kids/icon_star_medium_active.png'),
  inactive: require('@/modules/assets/images/kids/icon_star_medium_unactive.png'),
};
const large = {
  less: 0,
  active: require('@/modules/assets/images/kids/icon_star_large_active.png'),
  inactive: require('@/modules/assets/images/kids/icon_star_large_unactive.png'),
};
type Size = { less: number; active: ImageSourcePropType; inactive: ImageSourcePropType };
const STARS: Size[] = [small, medium, large, medium, small];

/** One star for every 20 per cent begun; five when nobody knows. */
export const starsFor = (accuracy: number | undefined): number => {
  // The limits are exclusive: 59 stops at 60, position 2, and earns 3 stars, while 60 stops at 80
  // and earns 4. From 80 on nothing is found, and -1 becomes 5.
  const position = [20, 40, 60, 80].findIndex(limit => (accuracy ?? 100) < limit);
  return position < 0 ? 5 : position + 1;
};

const END = 5;

/** They swell one after another, from half a second after they are shown. */
export const Stars = ({ count }: { count: number }) => {
  const { width } = useWindowDimensions();
  // With reduced motion the values start at their end, so the animation below runs from 5 to 5 and
  // nothing moves.
  const [values] = useState(() => STARS.map(() => new Animated.Value(isMotionReduced() ? END : 0)));

  useEffect(() => {
    const animation = Animated.parallel(
      values.map((value, index) =>
        Animated.timing(value, {
          toValue: END,
          duration: 500,
          delay: 300 * (index + 1),
          useNativeDriver,
        }),
      ),
    );
    // The first star begins after 500 + 300 = 800 ms, the fifth after 500 + 1500 = 2000 ms, and
    // all are still at 2500 ms.
    const timer = setTimeout(() => animation.start(), 500);
    // Both are needed: the timeout may not have fired yet, or the animation may be under way.
    return () => {
      clearTimeout(timer);
      animation.stop();
    };
  }, [values]);

  return (
    <View accessible role="img" aria-label={`${count}/5 sao`} style={styles.row}>
      {STARS.map(({ less, active, inactive }, index) => {
        const side = width / 5 - less;
        // Before its turn a star waits at half its size; it then shrinks to 0.3, overshoots to 1.2
        // and settles at 1.
        const scale = values[index]?.interpolate({
          inputRange: [0, 1, 2, 3, 4, END],
          outputRange: [0.5, 0.3, 0.7, 0.9, 1.2, 1],
        });
        return (
          <Animated.Image
            // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place.
            key={index}
            source={index < count ? active : inactive}
            style={{ width: side, height: side, transform: scale && [{ scale }] }}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
});
