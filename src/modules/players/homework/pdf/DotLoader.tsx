import { Animated, StyleSheet } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { BusyDots } from '@/shared/widgets/BusyDots';
import { useEntrance } from '@/shared/widgets/entrance';

/** Takes the taps at once; darkens only when it lasts, or the sheet would flicker at each answer. */
export const DotLoader = () => {
  const opacity = useEntrance({ from: 0, to: 1, duration: 200, delay: 300 });
  return (
    <Animated.View testID="busy" style={[styles.layer, { opacity }]}>
      <BusyDots color={COLORS.SHEET_TEAL} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.OPACITY_BACKGROUND,
  },
});
