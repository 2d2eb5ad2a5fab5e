/*
 * Fills the tab with placeholder bars that share one animated value, so the sweep runs across them
 * in step. The value is started on mount and handed to each bar.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ShimmerBar, startSweeping } from '@/shared/widgets/ShimmerBar';

const TITLE_AND_BARS = [30, 30, 30, 30, 30];
/**
 * Eleven full-width bars, followed by the four cards below.
 */
const HEIGHTS = [300, 30, 30, 30, 30, ...TITLE_AND_BARS, 30];
const CARDS = [0, 1, 2, 3];

/** Holds the place of the whole tab. */
export const ClassroomShimmer = () => {
  const { width } = useWindowDimensions();
  // The state initialiser runs once, so re-renders, as on rotation, keep the same running value.
  const [sweep] = useState(() => new Animated.Value(-1));
  useEffect(() => startSweeping(sweep), [sweep]);
  return (
    <View role="progressbar" aria-label="Đang tải" style={styles.list}>
      {HEIGHTS.map((height, place) => (
        <ShimmerBar
          // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change.
          key={place}
          sweep={sweep}
          width={width - 30}
          height={height}
          style={styles.bar}
        />
      ))}
      {CARDS.map(card => (
        <ShimmerBar key={card} sweep={sweep} width={290} height={134} style={styles.bar} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ list: { gap: 12 }, bar: { borderRadius: 10 } });
