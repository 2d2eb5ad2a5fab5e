import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { repeat } from './motion';

type Props = { count?: number; size?: number; color?: string };

/** A row of dots with a swell that runs along it. */
export const BusyDots = ({ count = 8, size = 6, color = COLORS.DARK_BLUE }: Props) => {
  const [beat] = useState(() => new Animated.Value(0));
  useEffect(() => repeat(beat, 1200), [beat]);

  return (
    <View
      accessible
      role="progressbar"
      aria-label="Đang tải"
      style={{ flexDirection: 'row', justifyContent: 'center', gap: size }}
    >
      {Array.from({ length: count }, (_, index) => {
        const start = (index / count) * 0.6;
        const scale = beat.interpolate({
          inputRange: [0, start + 0.001, start + 0.2, start + 0.399, 1],
          outputRange: [0.6, 0.6, 1.3, 0.6, 0.6],
        });
        return (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: the dots are all alike
            key={index}
            style={{
              width: size,
              height: size,
              borderRadius: size / 2,
              backgroundColor: color,
              transform: [{ scale }],
            }}
          />
        );
      })}
    </View>
  );
};
