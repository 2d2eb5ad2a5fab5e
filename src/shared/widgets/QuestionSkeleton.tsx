/*
 * Covers a question page with shimmering bars until `visible` turns true. One animated value lives
 * in the component; an effect sweeps it while the page loads, and each bar gets it as `sweep`, so
 * none runs an animation of its own. Afterwards the bars go, and an empty white layer stays behind
 * the page.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { ShimmerBar, startSweeping } from './ShimmerBar';

/**
 * Leaves the 10 points of margin a block has on either side: a window of 390 gives 370.
 */
const line = WINDOW.width - 20;

/**
 * Stands for a question page until it has loaded: `visible` tells that the page is. All bars follow
 * one sweep, so that they shine in step.
 */
export const QuestionSkeleton = memo(({ visible }: { visible: boolean }) => {
  const [sweep] = useState(() => new Animated.Value(-1));
  // `startSweeping` returns the function that stops it; React calls that once `visible` turns true
  // or the component goes.
  useEffect(() => (visible ? undefined : startSweeping(sweep)), [visible, sweep]);
  // Must stay below the hooks: React needs the same ones in each render.
  if (visible) return <View style={[styles.layer, styles.behind]} />;

  // Options pass `line - 40`, since their circle of 28 and the gap of 10 take 38.
  const bars = (count: number, width: number) =>
    Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the bars are all alike
      <ShimmerBar key={index} sweep={sweep} width={width} height={6} />
    ));
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Đang tải câu hỏi"
      style={[styles.layer, styles.above]}
    >
      <View style={styles.head}>
        <View style={styles.pair}>{bars(2, 40)}</View>
        <View style={styles.pair}>{bars(2, 40)}</View>
      </View>
      <View style={styles.block}>{bars(4, line)}</View>
      {['A', 'B', 'C', 'D'].map(option => (
        <View key={option} style={styles.option}>
          <ShimmerBar sweep={sweep} width={28} height={28} style={{ borderRadius: 14 }} />
          <View style={styles.lines}>{bars(3, line - 40)}</View>
        </View>
      ))}
      <View style={styles.block}>{bars(4, line)}</View>
      <View style={styles.block}>{bars(4, line)}</View>
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE, overflow: 'hidden' },
  above: { zIndex: 2 },
  behind: { zIndex: -1, pointerEvents: 'none' },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 20 },
  pair: { flexDirection: 'row', gap: 10, marginHorizontal: 10 },
  block: { gap: 7, marginHorizontal: 10, marginVertical: 20 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 10, margin: 10 },
  lines: { gap: 7 },
});
