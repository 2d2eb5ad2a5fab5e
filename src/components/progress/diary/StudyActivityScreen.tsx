import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useSteady } from '@/shared/hooks/useSteady';
import type { ScreenProps } from '@/shared/navigation/screen';
import { getIconModal, getTextColor } from '@/shared/statistics';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { LoadFailed } from '@/shared/widgets/NoData';
import { fetchStudyActivitiesRequest } from '@/store/account/actions';
import type { StudyActivityLog } from '@/store/account/types';
import { useAppDispatch } from '@/store/hooks';
import { acceptField } from '@/store/request/accept';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { dayAt, dayText, endOfMap } from './calendar';
import { HeatMap, OPACITY } from './HeatMap';

const WAIT = 1_000;

type Day = Partial<StudyActivityLog['scoreLogs'][number]> & { dateTime: string };

const FIGURES = [
  ['Attempted', 'Số câu đã trả lời', 'totalQuestion'],
  ['True', 'Số câu đúng', 'totalCorrects'],
  ['Skip', 'Số lần bỏ qua', 'totalSkip'],
  ['False', 'Số câu sai', 'totalIncorrects'],
] as const;

const DayPanel = ({ day }: { day: Day }) => {
  const colors = useColors();
  return (
    <View style={styles.panel}>
      <Text style={[styles.date, { color: colors.text }]}>{`Ngày: ${day.dateTime}`}</Text>
      <View style={styles.figures}>
        {FIGURES.map(([key, label, field]) => (
          <View key={key} style={styles.figure}>
            <Image source={getIconModal(key)} style={styles.icon} />
            <Text style={styles.label}>{label}</Text>
            <Text style={[styles.number, { color: getTextColor(key) }]}>{day[field] ?? 0}</Text>
          </View>
        ))}
      </View>
    </View>
  );
};

/** What the shades mean. */
const Legend = () => (
  <View style={styles.legend}>
    <Text style={styles.legendText}>Học ít</Text>
    {OPACITY.map(opacity => (
      <View key={opacity} style={[styles.shade, { opacity }]} />
    ))}
    <Text style={styles.legendText}>Học nhiều</Text>
  </View>
);

// One end for a run of the app: the squares must not move while it is open overnight.
let mapEnd: Date | undefined;

/** The days of the last year, shaded by how long the pupil practised. */
export const StudyActivityScreen = ({ navigation }: ScreenProps<'StudyActivityScreen'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  mapEnd ??= endOfMap(new Date());
  const end = mapEnd;
  const { state, data, reload } = useLoaded('year', async () => {
    const reply = await awaitRequest(dispatch, fetchStudyActivitiesRequest, {});
    if (typeof reply !== 'object') throw new Error(reply);
    return asList(acceptField(reply, 'scoreLogs'));
  });
  const map = useRef<ScrollViewInstance>(null);
  const [day, setDay] = useState<Day>();
  const [isPending, setPending] = useState(false);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(
    () => () => {
      for (const timer of timers.current) clearTimeout(timer);
    },
    [],
  );

  const handleClickSquare = useSteady((index: number) => {
    setPending(true);
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      const dateTime = dayText(dayAt(end, index));
      setDay(data?.find(entry => entry.dateTime === dateTime) ?? { dateTime });
      setPending(false);
    }, WAIT);
    timers.current.add(timer);
  });

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HeaderBack
        title="Nhật ký học tập"
        color={colors.text}
        backgroundColor={colors.background}
        viewDark
        navigation={navigation}
      />
      <ScrollView>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          Nhật ký học tập
        </Text>
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {state !== 'failed' && (
          <View style={styles.box}>
            {data ? (
              <>
                <ScrollView
                  ref={map}
                  horizontal
                  showsHorizontalScrollIndicator={false}
                  // The newest days are what a pupil looks for.
                  onContentSizeChange={() => map.current?.scrollToEnd({ animated: false })}
                >
                  <HeatMap logs={data} end={end} onDay={handleClickSquare} />
                </ScrollView>
                <Legend />
              </>
            ) : (
              <ActivityIndicator aria-label="Đang tải" size={25} color="#333" />
            )}
          </View>
        )}
        {data && (
          <Text style={[styles.hint, { color: colors.textDescription }]}>
            Mỗi ô là một ngày. Chạm vào một ô để xem ngày đó bạn đã làm gì.
          </Text>
        )}
        {day && <DayPanel day={day} />}
      </ScrollView>
      {isPending && (
        <View style={styles.pending}>
          <ActivityIndicator aria-label="Đang tìm" size={25} color="#333" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { margin: 16, ...textStyle('bold', 16) },
  box: {
    height: 220,
    justifyContent: 'center',
    marginHorizontal: 10,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: COLORS.DARK_BLUE,
  },
  legend: {
    position: 'absolute',
    right: 12,
    bottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    pointerEvents: 'none',
  },
  legendText: textStyle('regular', 12, COLORS.WHITE),
  shade: { width: 12, height: 12, backgroundColor: COLORS.WHITE },
  hint: { marginTop: 10, marginHorizontal: 16, ...textStyle('regular', RFFonsize(13)) },
  panel: {
    margin: 16,
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: 'rgba(130,130,130,0.3)',
  },
  date: { marginBottom: 12, textAlign: 'center', ...textStyle('bold', RFFonsize(16)) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 },
  figure: {
    width: '50%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
  },
  icon: { width: 25, height: 25, resizeMode: 'contain' },
  label: { flex: 1, ...textStyle('regular', 14, COLORS._828282) },
  number: textStyle('bold', 16),
  pending: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
