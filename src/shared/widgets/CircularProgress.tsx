import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { isMotionReduced } from './motion';

type Props = {
  size?: number;
  strokeWidth?: number;
  /** Per cent. */
  progress?: number;
  color?: string;
  placeHolderColor?: string;
  /** Stands in the middle in place of the percentage. */
  text?: string;
};

/** A percentage as a ring, which fills from its right clockwise. */
export const CircularProgress = ({
  size = 100,
  strokeWidth = 10,
  progress = 75,
  color = 'blue',
  placeHolderColor = 'lightgray',
  text,
}: Props) => {
  const [value] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);
  const filled = Math.max(0, Math.min(100, progress));
  useEffect(() => {
    const listener = value.addListener(({ value: now }) => setShown(now));
    const animation = Animated.timing(value, {
      toValue: filled,
      duration: isMotionReduced() ? 0 : 1000,
      useNativeDriver: false,
    });
    animation.start();
    return () => {
      animation.stop();
      value.removeListener(listener);
    };
  }, [value, filled]);

  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled)}
      style={[styles.box, { width: size, height: size }]}
    >
      <Svg width={size} height={size} style={[StyleSheet.absoluteFill]}>
        <Circle {...ring} stroke={placeHolderColor} />
        {/* The round ends of an empty arc would still be a dot. */}
        {filled > 0 && (
          <Circle
            {...ring}
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={[length, length]}
            strokeDashoffset={length * (1 - shown / 100)}
          />
        )}
      </Svg>
      <Text style={styles.label}>{text || `${progress}%`}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  label: textStyle('bold', 18, COLORS.BLACK),
});
