/*
 * Draws the agree and cancel pair shared by both steps of the account deletion dialog.
 */
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';

/**
 * One disabled flag covers both buttons, so cancelling is blocked too while a deletion runs. Left
 * out, both stay active.
 */
type Props = { disabled?: boolean; onAgree: () => void; onCancel: () => void };

export const PanelButtons = ({ disabled, onAgree, onCancel }: Props) => (
  <View style={styles.row}>
    <ButtonSquare
      title="Đồng ý"
      disabled={disabled}
      containerStyle={[styles.button, { backgroundColor: useColors().error }]}
      onPress={onAgree}
    />
    <ButtonSquare
      title="Hủy bỏ"
      disabled={disabled}
      containerStyle={[styles.button, styles.cancel]}
      onPress={onCancel}
    />
  </View>
);

/**
 * The fixed width keeps the two buttons equal, however long their titles are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 12 },
  button: { width: 120, marginBottom: 0 },
  cancel: { backgroundColor: COLORS._828282 },
});
