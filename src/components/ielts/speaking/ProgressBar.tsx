/*
 * Shows a percentage as a titled bar whose fill moves to each new value, with the rounded figure
 * beside it. One animated value from 0 to 100 holds the fill and is turned into a width in per
 * cent of the track.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { isMotionReduced } from '@/shared/widgets/motion';

type Props = {
  title?: string;
  /** Per cent. */
  progress?: number;
  height?: number;
  /** Of the track. */
  width?: number;
};

/** A percentage as a bar with a title, which fills in a second. */
export const ProgressBar = ({ title, progress = 0, height = 10, width = 300 }: Props) => {
  // Made once and kept across renders, so a changed progress moves the bar on from where it stands
  // and not from 0.
  const [part] = useState(() => new Animated.Value(0));
  // Kept within 0 and 100 for the fill and for aria-valuenow, which must lie between the minimum
  // and maximum given below.
  const filled = Math.max(0, Math.min(100, progress));
  useEffect(() => {
    // With reduced motion the bar still goes through the animation, but reaches its value without
    // a visible run.
    const duration = isMotionReduced() ? 0 : 1000;
    // The native driver cannot animate width, so this has to run in JavaScript. A value of 40
    // becomes '40%', which is 120 points of the default track of 300.
    const animation = Animated.timing(part, { toValue: filled, duration, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [part, filled]);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={title}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled)}
    >
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>
        <View style={[styles.track, { width, height }]}>
          <Animated.View
            style={[
              styles.bar,
              {
                height,
                width: part.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] }),
              },
            ]}
          />
        </View>
        <Text style={styles.percent}>{`${Math.round(progress)}%`}</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginLeft: 10, ...textStyle('regular', 14, COLORS.BLACK) },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 15 },
  track: {
    marginHorizontal: 10,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: COLORS.LINE_LIGHT,
  },
  bar: { borderRadius: 5, backgroundColor: '#1abc9c' },
  percent: textStyle('bold', 14, 'green'),
});
