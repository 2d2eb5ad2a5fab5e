/** The rounds of both contests: one list, which asks two services and has two looks. */
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertMessage } from '@/shared/alerts';
import { WINDOW } from '@/shared/constants/const';
import { amcGroup, renderIconAmc } from '@/shared/contestCards';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { type ImageKey, images } from '@/shared/images';
import type { ScreenNavigation, ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { formatTime } from '@/shared/time';
import { trustedNow } from '@/shared/trustedNow';
import { HeaderNavigationUI } from '@/shared/widgets/HeaderNavigationUI';
import { ReloadLink } from '@/shared/widgets/NoData';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { examApi } from '@/store/mock-exam/api';
import { getExamUiFromCourseidAction } from '@/store/mock-exam/slice';
import type { ContestExamRound } from '@/store/mock-exam/types';
import { acceptList } from '@/store/request/accept';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { CountdownText } from './CountdownText';
import { ExamListSkeleton } from './ExamListSkeleton';

const PATTERN = 'HH:mm - DD/MM/YYYY';
const FLAME = '#fa8e57';

/** Whether a round is over is told when its row is drawn: one that ends meanwhile stays at "00:00". */
const Rest = ({ timeEnd }: { timeEnd: number }) =>
  timeEnd * 1_000 > trustedNow() ? (
    <Text style={styles.rest}>
      Thời gian còn : <CountdownText endTime={timeEnd} styleTime={styles.countdown} /> nữa kỳ thi sẽ
      kết thúc
    </Text>
  ) : (
    <Text style={[styles.rest, styles.over]}>Kỳ thi đã kết thúc</Text>
  );

const ListExamUI = ({
  item,
  place,
  onPress,
  icon,
  isBebras,
}: RowProps<ContestExamRound> & { icon: ImageSourcePropType | undefined; isBebras?: boolean }) => (
  <Pressable
    role="button"
    onPress={() => onPress(item, place)}
    style={({ pressed }) => [styles.row, isBebras ? styles.bebras : pressed && { opacity: 0.5 }]}
  >
    <Image source={icon} style={styles.icon} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Image source={images.math_Icon} style={styles.subject} />
        <Text numberOfLines={isBebras ? 2 : 1} style={styles.title}>
          {item.title}
        </Text>
      </View>
      <View style={styles.line}>
        <Image source={images.icon_hourglass} style={isBebras && styles.tinted} />
        <View style={styles.times}>
          {[`${formatTime(item.timeStart, PATTERN)} đến `, formatTime(item.timeEnd, PATTERN)].map(
            time => (
              <Text key={time} style={[styles.time, isBebras && styles.flame]}>
                {time}
              </Text>
            ),
          )}
        </View>
      </View>
      <Rest timeEnd={item.timeEnd} />
    </View>
  </Pressable>
);

const AmcRound = (row: RowProps<ContestExamRound>) => (
  <ListExamUI {...row} icon={renderIconAmc(useAppSelector(state => amcGroup(state.auth.token)))} />
);
const BebrasRound = (row: RowProps<ContestExamRound>) => (
  <ListExamUI {...row} isBebras icon={images.icon_taskList} />
);

type Props = {
  navigation: ScreenNavigation;
  title: string;
  picture?: ImageSourcePropType;
  ask: () => Promise<ContestExamRound[]>;
  Row: typeof AmcRound;
  refusal: string;
};

const Rounds = ({ navigation, title, picture, ask, Row, refusal }: Props) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const { state, data, reload } = useLoaded(title, async () => asList(acceptList(await ask())));
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HeaderNavigationUI title={title} navigation={navigation} />
      {picture && <Image source={picture} style={styles.picture} />}
      {state === 'waiting' ? (
        <ExamListSkeleton />
      ) : (
        <RowList
          data={data ?? []}
          Row={Row}
          onPress={() => alertMessage('Thông báo', refusal)}
          ListEmptyComponent={
            <View style={styles.empty}>
              <Text style={styles.none}>Hiện tại không có bài thi nào</Text>
              {state === 'failed' && <ReloadLink onReload={reload} />}
            </View>
          }
          contentContainerStyle={{ paddingBottom: bottom + 16 }}
        />
      )}
    </View>
  );
};

const HEADERS: Record<string, ImageKey> = { AMC10: 'icon_amc_10', AMC12: 'icon_amc_12' };

export const InternationalExamAMC = ({ navigation }: ScreenProps<'InternationalExamAMC'>) => {
  const dispatch = useAppDispatch();
  const group = useAppSelector(state => amcGroup(state.auth.token));
  return (
    <Rounds
      navigation={navigation}
      title="Kỳ thi AMC"
      picture={images[HEADERS[group] ?? 'image_headerAMC']}
      ask={() => awaitRequest(dispatch, getExamUiFromCourseidAction, { type: 'amc' })}
      Row={AmcRound}
      refusal="Tính năng không được hỗ trợ!"
    />
  );
};

export const InternationalExamBebras = ({ navigation }: ScreenProps<'InternationalExamBebras'>) => (
  <Rounds
    navigation={navigation}
    title="Kỳ thi Bebras"
    ask={() => examApi.getExamUI({ type: 'bebras' })}
    Row={BebrasRound}
    refusal="Kỳ thi không được hỗ trợ!"
  />
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { alignSelf: 'flex-end', marginRight: 16, marginBottom: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderColor: COLORS.SKY_BLUE,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  bebras: { marginTop: 10, borderColor: FLAME },
  icon: { width: 60, height: 60, resizeMode: 'contain' },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  subject: { width: 18, height: 18 },
  title: { flex: 1, ...textStyle('bold', RFFonsize(14), COLORS.BLACK) },
  tinted: { tintColor: FLAME },
  // Where both times have no room on a line, the second one stands on its own.
  times: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  time: textStyle('regular', RFFonsize(10), COLORS.DARK_BLUE),
  flame: { color: FLAME },
  rest: textStyle('regular', RFFonsize(12), COLORS._828282),
  over: { color: '#f22' },
  countdown: { color: COLORS.BLACK },
  empty: { height: WINDOW.height / 2, alignItems: 'center', justifyContent: 'center' },
  none: textStyle('regular', RFFonsize(14), COLORS._828282),
});
