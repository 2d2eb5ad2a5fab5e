import { Pressable, StyleSheet, Text } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import type { Anchor } from '@/shared/widgets/anchor';

/** Opens the menu of a comment, which hangs from it. */
export const ButtonMore = ({
  refPopover,
  onPress,
}: {
  refPopover: Anchor;
  onPress: () => void;
}) => (
  <Pressable
    ref={refPopover}
    role="button"
    aria-label="Sửa hoặc xóa bình luận"
    hitSlop={10}
    onPress={onPress}
    style={styles.button}
  >
    <Text style={styles.dots}>...</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 28, height: 28, alignItems: 'center' },
  dots: textStyle('bold', 16, COLORS.DARK_BLUE),
});
