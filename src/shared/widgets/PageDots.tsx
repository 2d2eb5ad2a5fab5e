import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/shared/theme/colors';

type Props = {
  length: number;
  currentIndex: number;
  /** Of each dot, and on top of it of the current one. */
  dot?: StyleProp<ViewStyle>;
  current?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Tells which of several pages is seen. */
export const PageDots = ({ length, currentIndex, dot, current, style }: Props) => (
  <View aria-hidden style={[styles.line, style]}>
    {Array.from({ length }, (_, place) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
        key={place}
        style={[styles.dot, dot, place === currentIndex && [styles.current, current]]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: COLORS._C4C4C4 },
  current: { width: 24, backgroundColor: COLORS.DARK_BLUE },
});
