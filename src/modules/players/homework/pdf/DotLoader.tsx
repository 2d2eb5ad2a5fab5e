import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { BusyDots } from '@/shared/widgets/BusyDots';

/** Milliseconds. */
const PATIENCE = 300;

/**
 * Takes the taps at once, but shows itself only when it lasts: the sheet would flicker at each
 * answer, and the chosen letter would get its colour later.
 */
export const DotLoader = () => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View testID="busy" style={[styles.layer, isLong && styles.shade]}>
      {isLong && <BusyDots color={COLORS.SHEET_TEAL} />}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  shade: { backgroundColor: COLORS.OPACITY_BACKGROUND },
});
