import { type ComponentRef, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { trustedNow } from '@/shared/trustedNow';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { LoadFailed } from '@/shared/widgets/NoData';
import { fetchViatualClassRoomAction } from '@/store/classroom/slice';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { clockAndDay } from '../clockAndDay';
import { AgendaCalendar } from './AgendaCalendar';
import { agendaOf, isSameDay, movedBy, weekAround } from './agenda';
import { VirtualClassJoinPopup } from './VirtualClassJoinPopup';
import { VirtualClassRow } from './VirtualClassRow';

const ARROW = require('@/asserts/icon/classroom/icon_arrow.png');
const dayText = (date: Date) => clockAndDay(date.getTime() / 1000).day;

/** The school's virtual classes, week by week. */
export const VirtualScreen = ({ navigation }: ScreenProps<'VirtualScreen'>) => {
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [selected, select] = useState(() => new Date(trustedNow()));
  const [week, setWeek] = useState(() => weekAround(selected));
  const [joined, join] = useState<string>();
  useOnLeave(() => join(undefined));

  const { start, end } = week;
  const { state, data, reload } = useLoaded(String(start.getTime()), async () => {
    const bounds = { start: start.getTime(), end: end.getTime() };
    return (await awaitRequest(dispatch, fetchViatualClassRoomAction, bounds)).data ?? {};
  });

  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef<Record<string, number>>({});
  const scrollTo = (day: Date, animated: boolean) =>
    list.current?.scrollTo({ y: places.current[day.toDateString()] ?? 0, animated });
  const choose = (day: Date) => {
    select(day);
    if (day < start || day > end) setWeek(weekAround(day));
    else scrollTo(day, true);
  };
  const move = (days: number) => {
    const next = movedBy(start, days);
    setWeek({ start: next, end: movedBy(end, days) });
    select(next);
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBack title="Thời khoá" color={COLORS.WHITE} navigation={navigation} />
      <View style={styles.range}>
        <Pressable role="button" aria-label="Tuần trước" hitSlop={20} onPress={() => move(-7)}>
          <Image source={ARROW} style={styles.turned} />
        </Pressable>
        <Text style={styles.text}>
          {dayText(start)}-{dayText(end)}
        </Text>
        <Pressable role="button" aria-label="Tuần sau" hitSlop={20} onPress={() => move(7)}>
          <Image source={ARROW} />
        </Pressable>
      </View>
      {state === 'waiting' && <ActivityIndicator color={COLORS.WHITE} style={styles.waiting} />}
      {state === 'failed' && (
        <View style={styles.failed}>
          <LoadFailed onReload={reload} />
        </View>
      )}
      {data && (
        <>
          <AgendaCalendar selected={selected} onSelect={choose} />
          <ScrollView
            ref={list}
            contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}
          >
            {agendaOf(data).map(({ date, classes }) => (
              <View
                key={date.toDateString()}
                onLayout={({ nativeEvent }) => {
                  places.current[date.toDateString()] = nativeEvent.layout.y;
                  // The list opens on it.
                  if (isSameDay(date, selected)) scrollTo(date, false);
                }}
                style={styles.day}
              >
                <Text style={styles.text}>{dayText(date)}</Text>
                {classes.map(one => (
                  <VirtualClassRow
                    key={one.scheduleId}
                    item={one}
                    onPress={() => join(one.scheduleId)}
                  />
                ))}
              </View>
            ))}
          </ScrollView>
        </>
      )}
      {joined && <VirtualClassJoinPopup scheduleId={joined} closeClassIn={() => join(undefined)} />}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  range: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 14,
    paddingHorizontal: 20,
    paddingBottom: 16,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  text: textStyle('bold', RFFonsize(13), COLORS.WHITE),
  waiting: { marginTop: 40 },
  failed: { marginHorizontal: 15, borderRadius: 14, backgroundColor: COLORS.WHITE },
  list: { gap: 12, padding: 15 },
  day: {
    gap: 10,
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.FADE_BLUE,
  },
});
