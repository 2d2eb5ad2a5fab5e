/*
 * Draws one dot for each intro slide and a ring that follows the finger along them. The shared
 * scroll position drives the ring through an interpolation, so it moves without rendering the
 * component again.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import type { Scrolled } from './scroll';
import { INTRO_DATA } from './slides';

const CELL = 40;

export const Pagination = ({ scrollX, width, bottom }: Scrolled & { bottom: number }) => {
  // Each page width of scrolling moves the ring one cell. With a width of 400, a scroll of 200
  // gives 20, halfway between the first two dots. Clamping keeps the ring on the row when the list
  // is pulled past either end.
  const translateX = scrollX.interpolate({
    inputRange: INTRO_DATA.map((_, index) => index * width),
    outputRange: INTRO_DATA.map((_, index) => index * CELL),
    extrapolate: 'clamp',
  });
  return (
    <View style={[styles.row, { bottom }]}>
      <Animated.View style={[styles.ring, { transform: [{ translateX }] }]} />
      {INTRO_DATA.map(({ key }) => (
        <View key={key} style={styles.cell}>
          <View style={styles.dot} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { position: 'absolute', flexDirection: 'row', alignSelf: 'center', pointerEvents: 'none' },
  cell: { width: CELL, height: CELL, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: COLORS.INTRO_DOT },
  ring: {
    position: 'absolute',
    width: CELL,
    height: CELL,
    borderWidth: 1,
    borderRadius: CELL / 2,
    borderColor: COLORS.INTRO_DOT_EDGE,
  },
});
