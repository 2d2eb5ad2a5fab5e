import { Image, type PressableProps, StyleSheet, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RippleTouchable } from './RippleTouchable';

type Props = {
  onPress?: PressableProps['onPress'];
  /** White arrow on dark blue; otherwise dark blue on white. */
  viewDark?: boolean;
  /** Of the arrow. */
  tintColor?: string;
};

export const BackButton = ({
  onPress,
  viewDark = false,
  tintColor = viewDark ? COLORS.WHITE : COLORS.DARK_BLUE,
}: Props) => (
  <RippleTouchable
    aria-label="Quay lại"
    onPress={onPress}
    radius={50}
    size={100}
    duration={250}
    hitSlop={10}
  >
    <View style={[styles.box, viewDark && styles.dark]}>
      <Image source={images.arrow_left} style={{ tintColor }} />
    </View>
  </RippleTouchable>
);

const styles = StyleSheet.create({
  box: { padding: 5, borderRadius: 5, backgroundColor: COLORS.WHITE },
  dark: { backgroundColor: COLORS.DARK_BLUE },
});
