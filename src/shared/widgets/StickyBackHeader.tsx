import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { isIphoneXAbove, RFSquare } from '@/shared/theme/sizing';

export const STICKY_HEIGHT = isIphoneXAbove() ? 50 : 56;

type Props = { onPress: () => void; children?: ReactNode };

/** The layer over a `CollapsingHeaderScreen` that keeps the way back in reach. */
export const StickyBackHeader = ({ onPress, children }: Props) => (
  <View style={styles.bar}>
    <Pressable
      role="button"
      aria-label="Quay lại"
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Image source={images.arrow_left} style={styles.arrow} />
    </Pressable>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // What the open header has beside the arrow can be touched.
  bar: {
    pointerEvents: 'box-none',
    width: '100%',
    height: STICKY_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
  },
  button: {
    width: RFSquare(30),
    height: RFSquare(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: COLORS.WHITE,
  },
  pressed: { opacity: 0.7 },
  arrow: { resizeMode: 'contain', tintColor: COLORS.DARK_BLUE },
});
