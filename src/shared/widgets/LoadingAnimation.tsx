import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { appColors } from '@/shared/theme/colors';
import { isMotionReduced, repeat } from './motion';

// Readable on white, on the dark background and on a dark square.
const balls = [appColors.bgMath, appColors.bgBio, appColors.bgPhy];

// One hop: crouch, fly along a parabola, land softly.
const flight = Array.from({ length: 9 }, (_, step) => step / 8);
const hop = [
  { at: 0, y: 0, width: 1, height: 1 },
  { at: 0.08, y: 2, width: 1.2, height: 0.78 },
  ...flight.map(part => ({
    at: 0.12 + part * 0.26,
    y: -88 * part * (1 - part),
    width: 1,
    height: 1,
  })),
  { at: 0.42, y: 2, width: 1.2, height: 0.78 },
  { at: 0.5, y: 0, width: 1, height: 1 },
];

/** Three balls that hop one after the other, in a space 100 wide. */
export const LoadingAnimation = () => {
  const [beat] = useState(() => new Animated.Value(0));
  useEffect(() => repeat(beat, isMotionReduced() ? 4000 : 1300), [beat]);

  return (
    <View accessible role="progressbar" aria-label="Đang tải" style={styles.stage}>
      {balls.map((color, index) => {
        const follow = (key: 'y' | 'width' | 'height') =>
          beat.interpolate({
            inputRange: hop.map(({ at }) => at + index * 0.15),
            outputRange: hop.map(moment => moment[key]),
            extrapolate: 'clamp',
          });
        return (
          <Animated.View
            key={color}
            style={[
              styles.ball,
              {
                backgroundColor: color,
                transform: [
                  { translateY: follow('y') },
                  { scaleX: follow('width') },
                  { scaleY: follow('height') },
                ],
              },
            ]}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  stage: {
    width: 100,
    height: 60,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 6,
    paddingBottom: 12,
  },
  ball: { width: 15, height: 15, borderRadius: 8 },
});
