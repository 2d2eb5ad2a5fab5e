import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { isMotionReduced, repeat } from './motion';

const balls = ['#2B4182', '#56CCF2', '#FFC022'];

/** Three balls that hop one after the other, in a space 100 wide. Moves without the script thread. */
export const LoadingAnimation = () => {
  const [beat] = useState(() => new Animated.Value(0));
  useEffect(() => repeat(beat, isMotionReduced() ? 3600 : 1200), [beat]);

  return (
    <View role="progressbar" aria-label="Đang tải" style={styles.stage}>
      {balls.map((color, index) => {
        const start = 0.05 + index * 0.16;
        const moments = [0, start, start + 0.1, start + 0.22, start + 0.34, start + 0.42, 1];
        const follow = (outputRange: number[]) =>
          beat.interpolate({ inputRange: moments, outputRange });
        return (
          <Animated.View
            key={color}
            style={[
              styles.ball,
              {
                backgroundColor: color,
                transform: [
                  { translateY: follow([0, 0, 2, -20, 2, 0, 0]) },
                  { scaleX: follow([1, 1, 1.18, 0.94, 1.18, 1, 1]) },
                  { scaleY: follow([1, 1, 0.8, 1.06, 0.8, 1, 1]) },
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
    paddingBottom: 14,
  },
  ball: { width: 15, height: 15, borderRadius: 8 },
});
