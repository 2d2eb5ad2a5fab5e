/*
 * Draws the days of the week as a row of tabs and reports the index of the one that is pressed;
 * the choice itself is held by the parent.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { DAYS } from './week';

/**
 * Days are indexes into DAYS, counted from Monday as 0 to Sunday as 6.
 */
type Props = {
  chosen: number;
  /** Nothing in another week. */
  today?: number;
  disabled: boolean;
  onChoose: (day: number) => void;
};

/**
 * The chosen style stands after today's in the list, so its solid yellow replaces the paler one
 * when both fall on one day. An undefined `today` equals no index and marks nothing.
 */
export const DayStrip = ({ chosen, today, disabled, onChoose }: Props) => (
  <View role="tablist" style={styles.row}>
    {DAYS.map(({ label, name }, day) => (
      <Pressable
        key={label}
        role="tab"
        aria-label={name}
        aria-selected={day === chosen}
        disabled={disabled}
        onPress={() => onChoose(day)}
        style={styles.cell}
      >
        <View style={[styles.mark, day === today && styles.today, day === chosen && styles.chosen]}>
          <Text style={[styles.label, day === chosen && styles.dark]}>{label}</Text>
        </View>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  mark: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
  },
  today: { backgroundColor: 'rgba(255, 199, 0, 0.5)' },
  chosen: { backgroundColor: 'rgba(255, 199, 0, 1)' },
  label: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  dark: { color: COLORS.DARK_BLUE },
});
