import { type ReactNode, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import type { Anchor } from './anchor';
import { PopupList } from './PopupList';

type Props = {
  data: string[];
  /** Chosen when the control is first drawn. */
  defaultIndex?: number;
  /** What the button reads while nothing is chosen. */
  placeholder?: string;
  /** For a choice that its screen keeps: the control then only tells of a new one. */
  selected?: number;
  /** What the button reads in place of the chosen entry. */
  label?: string;
  /** See `PopupList`. */
  accent?: string;
  onSelect: (position: number) => void;
  /** Drawn at the button's right. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Of the button; the list keeps its own. */
  textStyle?: StyleProp<TextStyle>;
  'aria-label'?: string;
};

export const DropdownSelect = ({
  data,
  defaultIndex,
  placeholder = '',
  selected: given,
  label,
  accent,
  onSelect,
  icon,
  style,
  textStyle,
  'aria-label': name,
}: Props) => {
  const button: Anchor = useRef(null);
  const [isOpen, setOpen] = useState(false);
  const [own, setOwn] = useState(defaultIndex);
  const selected = given ?? own;
  const text = label ?? (selected === undefined ? undefined : data[selected]) ?? placeholder;

  return (
    <>
      <Pressable
        ref={button}
        role="combobox"
        aria-label={name ? `${name}: ${text}` : text}
        aria-expanded={isOpen}
        hitSlop={6}
        onPress={() => setOpen(data.length > 0)}
        style={[styles.button, style]}
      >
        <Text numberOfLines={1} style={[styles.text, styles.chosen, textStyle]}>
          {text}
        </Text>
        {icon}
      </Pressable>
      <PopupList
        anchor={button}
        visible={isOpen}
        labels={data}
        selected={selected}
        shade="rgba(0,0,0,0.3)"
        accent={accent}
        textStyle={styles.text}
        onClose={() => setOpen(false)}
        onChoose={position => {
          setOwn(position);
          onSelect(position);
        }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  button: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  text: textStyle('regular', RFFonsize(12), COLORS.TEXT_MENU),
  chosen: { flex: 1, textAlign: 'center' },
});
