import { Image, Pressable, StyleSheet } from 'react-native';
import { images } from '@/shared/images';

type Props = { color: string; onPress: () => void };

export const BackArrow = ({ color, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label="Quay lại"
    hitSlop={10}
    onPress={onPress}
    style={({ pressed }) => [styles.box, pressed && styles.pressed]}
  >
    <Image source={images.arrow_left} style={{ tintColor: color }} />
  </Pressable>
);

const styles = StyleSheet.create({
  box: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
