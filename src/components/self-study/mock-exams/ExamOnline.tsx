import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { getDisplaySubject } from '@/shared/subjects/display';
import { getIconSubject } from '@/shared/subjects/icons';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { convertTimeDMY } from '@/shared/time';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { useAppDispatch } from '@/store/hooks';
import { getListMockExamAction } from '@/store/mock-exam/slice';
import type { MockExamSummary } from '@/store/mock-exam/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { BackTitleHeader } from '../BackTitleHeader';
import { MockExamListPlaceholder } from './MockExamListPlaceholder';
import { mockExamStyles, StatusDot, Window } from './parts';

const ACTIVE = 2;
const NONE =
  'Hiện tại không có cuộc thi nào đang diễn ra. Bạn vui lòng quay lại chuyên mục này sau.';

const MockExamCard = ({ item, place, onPress }: RowProps<MockExamSummary>) => {
  const colors = useColors();
  // Contents of another kind have a screen of their own.
  if (item.typeContent !== 0) return null;
  const { title, status, timeStart, timeEnd, subjectId } = item;
  const [subject] = asList(subjectId);
  const color = { color: colors.text };
  return (
    <RippleTouchable
      aria-label={title}
      radius={10}
      onPress={() => onPress(item, place)}
      style={mockExamStyles.card}
    >
      <View style={styles.side}>
        <StatusDot isActive={status === ACTIVE} />
        <Image source={images.icon_hatblue} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[mockExamStyles.title, color]}>
          {title}
        </Text>
        <Window start={convertTimeDMY(timeStart)} end={convertTimeDMY(timeEnd)} />
        <View style={styles.foot}>
          <Image source={getIconSubject(subject)} style={styles.subject} />
          <Text numberOfLines={1} style={[styles.name, color]}>
            Môn {getDisplaySubject(subject)}
          </Text>
          <Text style={styles.join}>Tham gia</Text>
        </View>
      </View>
    </RippleTouchable>
  );
};

/** All mock exams on offer. */
export const ExamOnline = ({ navigation }: ScreenProps<'ExamOnline'>) => {
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { state, data, reload } = useLoaded('all', () =>
    awaitRequest(dispatch, getListMockExamAction, { indexPage: 0 }),
  );
  const empty = {
    waiting: <MockExamListPlaceholder />,
    failed: <LoadFailed onReload={reload} />,
    shown: (
      <View style={styles.none}>
        <NoData text={NONE} onReload={reload} />
      </View>
    ),
  };
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <BackTitleHeader title="Thi Thử" bgColor={colors.backgroundExamOnline} />
      <RowList
        data={asList(data)}
        Row={MockExamCard}
        onPress={mockExam =>
          navigation.navigate('ExamOnlineProblem', { mockExam, statusbar: 'light-content' })
        }
        initialNumToRender={5}
        contentContainerStyle={{ paddingBottom: 12 + bottom }}
        ListEmptyComponent={empty[state]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  none: { paddingHorizontal: 30 },
  side: { alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 8 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  subject: { width: 24, height: 24, borderRadius: 6 },
  name: { ...textStyle('regular', RFFonsize(13)), flex: 1 },
  join: {
    ...textStyle('bold', RFFonsize(12), COLORS.WHITE),
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: COLORS.DARK_BLUE,
  },
});
