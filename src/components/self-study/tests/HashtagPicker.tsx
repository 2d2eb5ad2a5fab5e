import { StyleSheet } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { DropdownSelect } from '@/shared/widgets/DropdownSelect';
import { Icon } from '@/shared/widgets/Icon';
import type { HashtagItem } from '@/store/self-study-exams/types';

/** The kinds of filter, each by the text that its codes hold. */
export const PickerDDTypes = { PROV: 'PROV_', EXAM: 'EXAM_' } as const;
export type PickerKind = (typeof PickerDDTypes)[keyof typeof PickerDDTypes];

const LOOKS = {
  PROV_: { name: 'Tỉnh thành', all: 'Mặc định', icon: 'angle-down', width: 3 },
  EXAM_: { name: 'Nhóm đề', all: 'Chọn nhóm đề...', icon: 'filter', width: 4 },
} as const;

/** At most one code of a kind is chosen; the newest stands last. An empty one takes the kind back. */
export const choose = (chosen: readonly string[], type: PickerKind, code: string): string[] => [
  ...chosen.filter(one => !one.includes(type)),
  ...(code ? [code] : []),
];

type Props = {
  data: readonly HashtagItem[];
  type: PickerKind;
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
};

export const HashtagPicker = ({ data, type, chosen, onChange }: Props) => {
  const { name, all, icon, width } = LOOKS[type];
  // Some records have no code.
  const entries = [{ code: '', name: all }, ...data.filter(({ code }) => code?.includes(type))];
  const selected = Math.max(
    0,
    entries.findIndex(({ code }) => chosen.includes(code)),
  );
  const isHint = type === PickerDDTypes.EXAM && selected === 0;
  return (
    <DropdownSelect
      aria-label={name}
      data={entries.map(entry => entry.name)}
      selected={selected}
      onSelect={position => onChange(choose(chosen, type, entries[position]?.code ?? ''))}
      accent={COLORS.DARK_BLUE}
      icon={<Icon name={icon} size={14} color={COLORS.DARK_BLUE} />}
      style={[styles.frame, { flex: width }]}
      textStyle={[styles.text, isHint && styles.hint]}
    />
  );
};

const styles = StyleSheet.create({
  frame: { height: 40, borderWidth: 1, borderStyle: 'dashed', borderColor: COLORS.DARK_BLUE },
  text: { ...textStyle('regular', RFFonsize(13), COLORS.DARK_BLUE), textAlign: 'left' },
  hint: { color: COLORS.TEXT_EMPTY },
});
