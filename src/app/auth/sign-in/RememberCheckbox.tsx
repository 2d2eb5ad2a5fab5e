/*
 * Draws a labelled checkbox out of plain views.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';

type Props = {
  /**
   * The box has no state of its own: the caller has to change this in `onPress`, or the mark stays
   * as it was.
   */
  checked: boolean;
  label: string;
  onPress: () => void;
  /** Of the text and of the check mark. */
  size?: number;
  color?: string;
};

/**
 * Without a size the mark is 15 and the label uses the scaled 14, while the box is 16 wide in
 * either case. The blanks around the label make the gap to the box, and `aria-label` gives screen
 * readers the text without them.
 */
export const RememberCheckbox = ({
  checked,
  label,
  onPress,
  size,
  color = COLORS._C4C4C4,
}: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={checked}
    aria-label={label}
    hitSlop={14}
    onPress={onPress}
    style={styles.row}
  >
    <View style={styles.box}>
      {checked && <Icon name="check" size={size ?? 15} color={COLORS.SLATE_BLUE} />}
    </View>
    <Text style={[styles.label, { color, fontSize: size ?? RFFonsize(14) }]}>{`  ${label} `}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: COLORS.WHITE,
    backgroundColor: COLORS.WHITE,
  },
  label: textStyle('regular'),
});
