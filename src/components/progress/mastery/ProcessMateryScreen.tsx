import { useEffect, useState } from 'react';
import {
  Animated,
  FlatList,
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderMenu } from '@/shared/widgets/HeaderMenu';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { useNativeDriver } from '@/shared/widgets/motion';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getListSubjectStartAction } from '@/store/practice/slice';
import { fetchMateryRequest, getChartSubjectRequest } from '@/store/progress/slice';
import type { SubjectChartData } from '@/store/progress/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { useSubjects } from '../useSubjects';
import { twoDecimals } from './bands';
import { MasteryRow } from './MasteryRow';

const NARROW = 100;
const BESIDE_SQUARES = NARROW + 96;
const SCALE: Record<number, string | undefined> = { 3: '30', 6: '60', 10: '99' };

type Totals = Partial<SubjectChartData> | undefined;

const SubjectTotals = ({ totals }: { totals: Totals }) => {
  const colors = useColors();
  const { totalQuestion, accuracy, speed } = totals ?? {};
  const items = [
    { icon: images.icon_number_of_rep, value: totalQuestion ?? 0, unit: ' câu', caption: 'Đã làm' },
    { icon: images.icon_accuracy, value: twoDecimals(accuracy), unit: '%', caption: 'Chính xác' },
    { icon: images.r_speed, value: twoDecimals(speed), unit: ' câu/phút', caption: 'Tốc độ' },
  ];
  return (
    <View>
      <Text role="heading" style={[styles.section, { color: colors.text }]}>
        Thống kê
      </Text>
      <View style={styles.totals}>
        {items.map(({ icon, value, unit, caption }) => (
          <View key={caption} style={styles.total}>
            <Image source={icon} style={styles.icon} />
            <Text style={[styles.value, { color: colors.text }]}>{`${value}${unit}`}</Text>
            <Text style={[styles.caption, { color: colors.textDescription }]}>{caption}</Text>
          </View>
        ))}
      </View>
    </View>
  );
};

/** How well the pupil masters each topic of a subject. */
export const ProcessMateryScreen = ({ navigation }: ScreenProps<'ProcessMatery'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId) ?? '';
  const isLoadingSubjects = useAppSelector(state => state.practice.isLoadingSubject);
  const subjects = useSubjects();
  const [chosen, setChosen] = useState<{ id: string }>();
  const [isWide, setWide] = useState(false);
  const subject = subjects.find(({ id }) => id === chosen?.id) ?? subjects[0];
  const subjectId = subject?.id;

  // Choosing a subject asks for both, also when it is the one that is open.
  const topics = useLoaded(
    subjectId,
    async id => {
      const payload = { subjectId: id, GradeId: gradeId };
      return asList((await awaitRequest(dispatch, fetchMateryRequest, payload))?.data);
    },
    chosen,
  );
  const totals = useLoaded(
    subjectId,
    async id => {
      const payload = { subjectId: id, gradeId };
      const reply = await awaitRequest(dispatch, getChartSubjectRequest, payload);
      if (typeof reply === 'string') throw new Error(reply);
      return reply;
    },
    chosen,
  );

  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turn, { toValue: isWide ? 1 : 0, duration: 300, useNativeDriver }).start();
  }, [isWide, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  // On the smallest phones the ten squares move together, so that the last one stays in sight, and
  // a 100 over it, which is wider.
  const cell = Math.min(width / 20, 45, (width - BESIDE_SQUARES) / 10);
  const nameWidth = isWide ? width - 100 : Math.max(NARROW, width * 0.28 - 20);
  const empty = {
    waiting: undefined,
    failed: (
      <LoadFailed
        onReload={() => {
          topics.reload();
          totals.reload();
        }}
      />
    ),
    shown: <NoData />,
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderMenu
        title="Kết quả học tập"
        bgColor={COLORS.DARK_BLUE}
        isBack
        navigation={navigation}
        data={subjects}
        onPress={({ id }) => setChosen({ id })}
      />
      <View style={[styles.body, { backgroundColor: colors.background, paddingBottom: bottom }]}>
        {subject && (
          <View style={styles.about}>
            <Text role="heading" style={[styles.subject, { color: colors.text }]}>
              {subject.name}
            </Text>
            <Text style={[styles.caption, { color: colors.textDescription }]}>
              Con số trên các ô là điểm của bạn, từ 0 đến 100: càng cao, bạn càng thành thạo.
            </Text>
          </View>
        )}
        <ScrollView horizontal contentContainerStyle={styles.wide}>
          <FlatList
            data={topics.data ?? []}
            keyExtractor={(_, place) => String(place)}
            extraData={nameWidth}
            ListHeaderComponent={
              <View style={styles.head}>
                <View style={[styles.headName, { width: nameWidth }]}>
                  <Text numberOfLines={1} style={[styles.headTitle, { color: colors.text }]}>
                    Độ thành thạo
                  </Text>
                </View>
                <Pressable
                  role="button"
                  aria-label={isWide ? 'Thu gọn tên' : 'Xem tên đầy đủ'}
                  aria-expanded={isWide}
                  hitSlop={10}
                  onPress={() => setWide(!isWide)}
                  style={styles.more}
                >
                  <Animated.Image
                    source={images.icon_show_more}
                    style={[styles.moreIcon, { transform: [{ rotate }] }]}
                  />
                </Pressable>
                <Image source={images.icon_badge_0} style={styles.badge} />
                <View style={styles.scale}>
                  {Array.from({ length: 10 }, (_, place) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: ten fixed columns
                    <View key={place} style={[styles.mark, { width: cell }]}>
                      <Text style={[styles.number, { color: colors.text }]}>
                        {SCALE[place + 1]}
                      </Text>
                    </View>
                  ))}
                </View>
              </View>
            }
            renderItem={({ item }) => (
              <MasteryRow
                title={item.title ?? ''}
                score={item.masteryScore}
                nameWidth={nameWidth}
                cell={cell}
              />
            )}
            ListEmptyComponent={
              subjectId ? (
                empty[topics.state]
              ) : (
                <NoData
                  onReload={() => dispatch(getListSubjectStartAction({ GradeId: gradeId }))}
                />
              )
            }
          />
        </ScrollView>
        {totals.state !== 'failed' && <SubjectTotals totals={totals.data} />}
        {totals.state === 'failed' && topics.state === 'shown' && (
          <LoadFailed onReload={totals.reload} />
        )}
      </View>
      <LoadingOverlay
        isLoading={subjectId ? topics.state === 'waiting' : Boolean(isLoadingSubjects)}
        bgColor={colors.background}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1 },
  wide: { minWidth: '100%' },
  about: { gap: 2, paddingHorizontal: 8, paddingTop: 10 },
  subject: textStyle('bold', RFFonsize(16)),
  head: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 5 },
  headName: { paddingLeft: 8 },
  headTitle: textStyle('bold', 13),
  more: {
    width: 30,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 1px 4px rgba(16, 24, 48, 0.25)',
  },
  moreIcon: { width: 14, height: 14, resizeMode: 'contain' },
  badge: { width: 48, height: 18, resizeMode: 'contain' },
  scale: { flexDirection: 'row' },
  mark: {
    height: 20,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderBottomWidth: 1,
    borderColor: COLORS._C4C4C4,
  },
  number: textStyle('regular', 10),
  section: { marginTop: 10, marginLeft: 20, ...textStyle('bold', RFFonsize(16)) },
  totals: { flexDirection: 'row', paddingTop: 8, paddingBottom: 15 },
  total: { flex: 1, alignItems: 'center', gap: 3 },
  icon: { width: 25, height: 25, resizeMode: 'contain' },
  value: textStyle('bold', RFFonsize(14)),
  caption: textStyle('regular', 12),
});
