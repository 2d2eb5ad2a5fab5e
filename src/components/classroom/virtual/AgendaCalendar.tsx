import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { isSameDay, movedBy, weekAround } from './agenda';

const MONTHS = [
  'Tháng 1 - ',
  ...[2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map(month => `Tháng ${month} -`),
];
const DAYS = ['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN'];

type Props = { selected: Date; onSelect: (day: Date) => void };

/** The mondays of a month's weeks. */
const mondaysOf = (date: Date): Date[] => {
  const first = new Date(date);
  first.setDate(1);
  const mondays = [weekAround(first).start];
  for (let next = movedBy(weekAround(first).start, 7); next.getMonth() === date.getMonth(); ) {
    mondays.push(next);
    next = movedBy(next, 7);
  }
  return mondays;
};

/** The week of the selected day; the knob unfolds its month. */
export const AgendaCalendar = ({ selected, onSelect }: Props) => {
  const [isUnfolded, setUnfolded] = useState(false);
  const mondays = isUnfolded ? mondaysOf(selected) : [weekAround(selected).start];
  return (
    <View style={styles.calendar}>
      <Text role="heading" style={styles.month}>
        {MONTHS[selected.getMonth()]} {selected.getFullYear()}
      </Text>
      <View style={styles.week}>
        {DAYS.map(day => (
          <Text key={day} style={styles.name}>
            {day}
          </Text>
        ))}
      </View>
      {mondays.map(monday => (
        <View key={monday.toDateString()} style={styles.week}>
          {DAYS.map((name, place) => {
            const day = movedBy(monday, place);
            const isSelected = isSameDay(day, selected);
            return (
              <Pressable
                key={name}
                role="button"
                aria-label={`${name} ${day.getDate()}/${day.getMonth() + 1}`}
                aria-selected={isSelected}
                onPress={() => onSelect(day)}
                style={styles.day}
              >
                <View style={[styles.mark, isSelected && styles.selected]}>
                  <Text
                    style={[
                      styles.number,
                      day.getMonth() !== selected.getMonth() && styles.faint,
                      isSelected && styles.dark,
                    ]}
                  >
                    {day.getDate()}
                  </Text>
                </View>
              </Pressable>
            );
          })}
        </View>
      ))}
      <Pressable
        role="button"
        aria-label={isUnfolded ? 'Thu gọn lịch' : 'Mở cả tháng'}
        aria-expanded={isUnfolded}
        onPress={() => setUnfolded(!isUnfolded)}
        style={styles.handle}
      >
        <View style={styles.knob} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: 10, backgroundColor: COLORS.DARK_BLUE },
  month: { ...textStyle('bold', RFFonsize(15), COLORS.WHITE), textAlign: 'center' },
  week: { flexDirection: 'row' },
  name: {
    ...textStyle('bold', RFFonsize(12), COLORS.BABY_BLUE),
    flex: 1,
    marginTop: 8,
    textAlign: 'center',
  },
  day: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  mark: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
  },
  selected: { backgroundColor: COLORS.WHITE },
  number: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  faint: { opacity: 0.5 },
  dark: { color: COLORS.DARK_BLUE, opacity: 1 },
  handle: { height: 28, alignItems: 'center', justifyContent: 'center' },
  knob: { width: 44, height: 5, borderRadius: 3, backgroundColor: COLORS.FADE_BLUE },
});
