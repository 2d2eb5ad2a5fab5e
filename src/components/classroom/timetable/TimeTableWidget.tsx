/*
 * Puts the timetable together: arrows and a today button in the head, the day strip, and the three
 * sessions of the chosen day. useWeek holds the week, the day and the requests, and useJoin holds
 * the way into a virtual class. Both meet in the TimeTableContext value, from which the period
 * rows read. A failed timetable replaces the sessions, whereas failed virtual classes only add a
 * line with a reload below them.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { LoadFailed } from '@/shared/widgets/NoData';
import { clockAndDay } from '../clockAndDay';
import { TimeTableContext } from './context';
import { DayStrip } from './DayStrip';
import { SESSIONS, TimeTableSession } from './TimeTableSession';
import { useJoin } from './useJoin';
import { useWeek } from './useWeek';
import { DAYS, dayOfWeek, entriesOf } from './week';

type ArrowProps = { label: string; isBack?: boolean; disabled: boolean; onPress: () => void };

/**
 * One image serves both directions: it is turned by 180 degrees for the way back.
 */
const Arrow = ({ label, isBack, disabled, onPress }: ArrowProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={{ top: 8, bottom: 8, left: 3, right: 3 }}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.arrow, (disabled || pressed) && styles.faint]}
  >
    <Image
      source={require('@/asserts/icon/classroom/icon_arrow.png')}
      style={isBack && styles.turned}
    />
  </Pressable>
);

/** The school week of the pupil, with the virtual classes that are held in it. */
export const TimeTableWidget = () => {
  const colors = useColors();
  // What stays in `week` after the named fields are taken out is the failure flag and the reload
  // of the virtual classes.
  const { start, merged, today, day, pick, isLoading, moveBy, showNow, reload, ...week } =
    useWeek();
  const { join, joining, joinPopup } = useJoin();

  // `start` is in seconds and Date wants milliseconds. If the week starts on Monday 13 January
  // 2025, day 2 gives the midnight of Wednesday the 15th.
  const midnight = dayOfWeek(new Date(start * 1000), day).getTime();
  const chosen = DAYS[day];
  // Divided back to seconds for clockAndDay. The text is more than a header: TimeTableSession
  // builds its row keys from it, so it has to differ from day to day.
  const currentDay = `${chosen?.name} | ${clockAndDay(midnight / 1000).day}`;
  // In another week `today` is undefined and equals no day, so the button stays enabled there and
  // leads back to the current week.
  const isToday = day === today;

  // Before the first reply `merged` is undefined and entriesOf gives an empty list, so each
  // session shows a single row with a spinner. The popup stands outside the panel and the context,
  // as it needs neither.
  return (
    <View>
      <View style={styles.head}>
        <Image source={require('@/asserts/icon/classroom/timetable.png')} />
        <Text role="heading" numberOfLines={1} style={[styles.title, { color: colors.text }]}>
          Thời khóa biểu
        </Text>
        <Arrow label="Tuần trước" isBack disabled={isLoading} onPress={() => moveBy(-1)} />
        <Arrow label="Tuần sau" disabled={isLoading} onPress={() => moveBy(1)} />
        <Pressable
          role="button"
          hitSlop={6}
          disabled={isLoading || isToday}
          onPress={showNow}
          style={[styles.now, isToday && styles.isNow]}
        >
          <Image
            source={require('@/asserts/icon/classroom/icon_calendar.png')}
            style={{ tintColor: isToday ? COLORS.WHITE : COLORS.DARK_BLUE }}
          />
          <Text style={[styles.nowText, isToday && styles.light]}>Hôm nay</Text>
        </Pressable>
      </View>
      <View style={styles.panel}>
        <DayStrip chosen={day} today={today} disabled={isLoading} onChoose={pick} />
        <View style={styles.rule} />
        <Text style={styles.day}>{currentDay}</Text>
        {week.hasFailed ? (
          <View style={styles.failed}>
            <LoadFailed onReload={reload} />
          </View>
        ) : (
          <TimeTableContext
            value={{ currentDay, midnight, onPressVirtual: join, joining, isLoading }}
          >
            {SESSIONS.map(({ label }, session) => (
              <TimeTableSession
                key={label}
                session={session}
                entries={entriesOf(merged?.[chosen?.key ?? ''], session)}
              />
            ))}
            {week.reloadVirtual && (
              <Pressable role="button" hitSlop={8} onPress={week.reloadVirtual}>
                <Text style={styles.lack}>
                  Không tải được lớp học tương tác. <Text style={styles.again}>Tải lại</Text>
                </Text>
              </Pressable>
            )}
          </TimeTableContext>
        )}
      </View>
      {joinPopup}
    </View>
  );
};

/**
 * `title` takes the free width of the head, which pushes the arrows and the today button to the
 * right edge.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12 },
  title: { ...textStyle('bold', RFFonsize(14)), flex: 1 },
  arrow: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: COLORS.DARK_BLUE,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  faint: { opacity: 0.5 },
  now: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.DARK_BLUE,
    backgroundColor: COLORS.WHITE,
  },
  isNow: { backgroundColor: COLORS.DARK_BLUE },
  nowText: textStyle('bold', RFFonsize(12), COLORS.DARK_BLUE),
  light: { color: COLORS.WHITE },
  panel: { gap: 12, padding: 12, borderRadius: 14, backgroundColor: COLORS.DARK_BLUE },
  rule: { height: 1, backgroundColor: COLORS.WHITE },
  day: { ...textStyle('bold', RFFonsize(14), COLORS.WHITE), textAlign: 'center' },
  lack: { ...textStyle('regular', RFFonsize(13), COLORS.WHITE), textAlign: 'center' },
  again: { ...textStyle('bold'), textDecorationLine: 'underline' },
  failed: { borderRadius: 14, backgroundColor: COLORS.WHITE },
});
