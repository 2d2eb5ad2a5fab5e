import { useRef } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { type Anchor, leavesSlowly } from './anchor';
import { Popover } from './Popover';

type Props = {
  anchor: Anchor;
  visible: boolean;
  labels: string[];
  /** Several where the labels don't tell them apart. */
  selected?: number | readonly number[];
  onClose: () => void;
  /** Runs once the list has gone, so that it may open a dialog. */
  onChoose: (position: number) => void;
  shade?: string;
  /** Colour of the texts; the chosen one stands in white on it. */
  accent?: string;
  width?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export const PopupList = (props: Props) => {
  const { anchor, visible, labels, selected, onClose, onChoose, shade, accent, style, textStyle } =
    props;
  const chosen = useRef<number | undefined>(undefined);

  const tell = () => {
    const position = chosen.current;
    chosen.current = undefined;
    if (position !== undefined) onChoose(position);
  };
  const choose = (position: number) => {
    chosen.current = position;
    onClose();
    if (!leavesSlowly) tell();
  };

  const isSelected = (position: number) => [selected].flat().includes(position);
  return (
    <Popover
      role="menu"
      anchor={anchor}
      visible={visible}
      onClose={onClose}
      onDismiss={tell}
      shade={shade}
      width={props.width}
      style={style}
    >
      {labels.map((label, position) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: rows are chosen by their position
          key={position}
          role="menuitem"
          aria-selected={isSelected(position)}
          onPress={() => choose(position)}
          style={({ pressed }) => [
            styles.row,
            isSelected(position) && { backgroundColor: accent },
            pressed && styles.pressed,
          ]}
        >
          <Text
            style={[
              styles.label,
              textStyle,
              accent && { color: isSelected(position) ? COLORS.WHITE : accent },
            ]}
          >
            {label}
          </Text>
        </Pressable>
      ))}
    </Popover>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14, paddingVertical: 8 },
  pressed: { backgroundColor: 'rgba(127, 127, 127, 0.15)' },
  label: textStyle('regular', 14),
});
