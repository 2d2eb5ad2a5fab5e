import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { textStyle } from '@/shared/theme/text';
import type { Frame } from '@/shared/widgets/anchor';

type Props = {
  /** Of the button that it hangs from, within the sheet. */
  place: Frame;
  onClose: () => void;
  onEdit: () => void;
  onDelete: () => void;
};

/** Part of the sheet, no modal of its own: iPhones show one at a time. */
export const CommentMenu = ({ place, onClose, onEdit, onDelete }: Props) => {
  const { width, height } = useWindowDimensions();
  const below = place.y + place.height;
  const top = below + HEIGHT + 40 > height ? place.y - HEIGHT : below;
  const left = Math.min(place.x + place.width - WIDTH, width - WIDTH - 8);
  return (
    <>
      <Pressable aria-label="Đóng" onPress={onClose} style={StyleSheet.absoluteFill} />
      <View role="menu" style={[styles.menu, { top, left: Math.max(8, left) }]}>
        {[['Chỉnh sửa', onEdit] as const, ['Xóa', onDelete] as const].map(([label, choose]) => (
          <Pressable
            key={label}
            role="menuitem"
            onPress={() => {
              onClose();
              choose();
            }}
            style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
          >
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </>
  );
};

const [WIDTH, HEIGHT] = [100, 80];

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT,
    borderRadius: 8,
    backgroundColor: '#2b4182e6',
  },
  entry: { flex: 1, justifyContent: 'center', paddingHorizontal: 12 },
  pressed: { opacity: 0.6 },
  label: textStyle('bold', 14, '#fff'),
});
