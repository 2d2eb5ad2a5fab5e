import { Animated, StyleSheet, View } from 'react-native';
import { around, type Scrolled } from './scroll';
import { INTRO_DATA } from './slides';

/** A faint disc behind the slide that is shown. */
export const Circle = ({ height, ...scrolled }: Scrolled & { height: number }) => {
  const size = 0.6 * Math.min(scrolled.width, height);
  return (
    <View style={styles.layer}>
      {INTRO_DATA.map(({ key, dotBg }, index) => (
        <Animated.View
          key={key}
          style={[
            styles.circle,
            {
              width: size,
              height: size,
              borderRadius: size / 2,
              backgroundColor: dotBg,
              opacity: around(scrolled, index, 0.55, [0, 0.1, 0]),
              transform: [{ scale: around(scrolled, index, 0.55, [0, 1, 0]) }],
            },
          ]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', pointerEvents: 'none' },
  circle: { position: 'absolute', top: '20%' },
});
