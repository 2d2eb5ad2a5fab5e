/*
 * Shows one chosen value as a tappable row and opens a popup list to change it. The options and
 * the value come from the parent, and a choice goes back through onValueChange; the component
 * itself remembers just whether the popup is open. The row tagged NONE stands for taking the
 * choice back, and its label is filled in here because the list builders leave it blank.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { isSameId } from '@/shared/ids';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { PopupList } from '@/shared/widgets/PopupList';
import type { PlaceId } from '@/store/account/types';
import { FieldLabel } from '../FieldLabel';
import { NONE, type Option } from './options';

type Props = {
  label: string;
  placeholder: string;
  isLockfile?: boolean;
  disabled?: boolean;
  /**
   * Expected to end with the NONE row, as the builders in options.ts make it. An empty array
   * therefore means no list has arrived, not a list without entries.
   */
  data: Option[];
  /**
   * May be text from the claims or a number from an earlier choice, which is why the lookup below
   * also compares by number.
   */
  value: PlaceId;
  onValueChange: (value: number) => void;
  /** Tapped without anything to choose from. */
  onEmpty?: () => void;
};

/** A choice from a list, whose last row takes it back. */
export const PickerField = (props: Props) => {
  const { label, placeholder, isLockfile, disabled, data, value, onValueChange, onEmpty } = props;
  const colors = useColors();
  // Ties the popup to the tapped row, which is handed over as its anchor.
  const row = useRef<ComponentRef<typeof View>>(null);
  // Becomes true just when there is data; with an empty list a tap calls onEmpty instead, or does
  // nothing if that is absent.
  const [isOpen, setOpen] = useState(false);
  const options = data.map(option =>
    option.value === NONE ? { ...option, label: `Chọn ${label}` } : option,
  );
  // Claims may write "01" for 1.
  const place = options.findIndex(
    option => isSameId(option.value, value) || Number(option.value) === Number(value),
  );
  // NONE matches the last row too, so without this test the row would show "Chọn …" as if it were
  // a real choice. An id that isn't in the list gives place -1, hence undefined, and the
  // placeholder shows while the list is still loading.
  const chosen = value === NONE ? undefined : options[place];

  return (
    <View style={styles.whole}>
      <FieldLabel label={label} isLockfile={isLockfile} />
      <Pressable
        ref={row}
        role="combobox"
        aria-label={`${label}: ${chosen?.label ?? placeholder}`}
        aria-expanded={isOpen}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={() => (data.length > 0 ? setOpen(true) : onEmpty?.())}
        style={styles.row}
      >
        <Text
          numberOfLines={1}
          style={[styles.text, { color: chosen ? colors.text : colors.placeholder }]}
        >
          {chosen?.label ?? placeholder}
        </Text>
        <Icon name="angle-down" size={14} color={COLORS._828282} />
      </Pressable>
      <PopupList
        anchor={row}
        visible={isOpen}
        labels={options.map(option => option.label)}
        selected={place}
        accent={COLORS.DARK_BLUE}
        onClose={() => setOpen(false)}
        onChoose={position => onValueChange(options[position]?.value ?? NONE)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { marginVertical: 5 },
  row: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: COLORS._C4C4C4,
  },
  text: { flex: 1, ...textStyle('regular', RFFonsize(16)) },
});
