/*
 * Lays out one session of the chosen day: a label with an icon at the left and its periods at the
 * right. A session without entries still gets one row, which shows the spinner while loading and
 * the words for an empty session afterwards.
 */
import { useContext } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { FadeInView } from '@/shared/widgets/FadeInView';
import { TimeTableContext } from './context';
import { TimeTablePeriod } from './TimeTablePeriod';
import type { TimetableEntry } from './week';

/**
 * The position is the session number that entries carry: 0 morning, 1 afternoon, 2 evening.
 * Reordering the list would put lessons under the wrong label.
 */
export const SESSIONS = [
  { label: 'SÁNG', icon: require('@/asserts/icon/classroom/icon_morning.png') },
  { label: 'CHIỀU', icon: require('@/asserts/icon/classroom/icon_afternoon.png') },
  { label: 'TỐI', icon: require('@/asserts/icon/classroom/icon_evening.png') },
] as const;

type Props = { session: number; entries: TimetableEntry[] };

export const TimeTableSession = ({ session, entries }: Props) => {
  // In the keys: what a row was asked for must not open on another day's.
  const { currentDay } = useContext(TimeTableContext);
  // Sessions 0, 1 and 2 get delays of 0, 100 and 200, so they appear one after the other.
  return (
    <FadeInView delay={session * 100} style={styles.row}>
      <View style={styles.label}>
        <Image source={SESSIONS[session]?.icon} />
        <Text style={styles.text}>{SESSIONS[session]?.label}</Text>
      </View>
      <View style={styles.periods}>
        {entries.length === 0 && <TimeTablePeriod key={currentDay} />}
        {entries.map(entry => (
          <TimeTablePeriod
            key={`${currentDay} ${entry.index ?? entry.virtual?.scheduleId}`}
            entry={entry}
          />
        ))}
      </View>
    </FadeInView>
  );
};

/**
 * The label is as high as the least height of a period, 40, so that it lines up with the first
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  label: {
    width: 88,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.16)',
  },
  text: textStyle('bold', RFFonsize(12), COLORS.WHITE),
  periods: { flex: 1, gap: 8 },
});
