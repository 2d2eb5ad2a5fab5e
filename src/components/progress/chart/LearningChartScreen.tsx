import { useState } from 'react';
import {
  ActivityIndicator,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderMenu } from '@/shared/widgets/HeaderMenu';
import { LoadFailed } from '@/shared/widgets/NoData';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getChartSubjectRequest } from '@/store/progress/slice';
import type { SubjectChartData } from '@/store/progress/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { useSubjects } from '../useSubjects';
import { LineChart } from './LineChart';
import { textConvert } from './textConvert';

const FIRST = 'TOAN';
const LABEL = 15;

type Topics = SubjectChartData['data'];

/** How far the pupil has come in each topic of a subject. */
export const LearningChartScreen = ({ navigation }: ScreenProps<'LearningChart'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId) ?? '';
  const subjects = useSubjects();
  const begin = useLatest();
  const [chosen, setChosen] = useState<Topics>();

  const ask = async (subjectId: string): Promise<Topics> => {
    const reply = await awaitRequest(dispatch, getChartSubjectRequest, { subjectId, gradeId });
    if (typeof reply !== 'object' || !Array.isArray(reply?.data)) throw new Error('No chart');
    return reply.data;
  };
  const { state, data, reload } = useLoaded(FIRST, ask);
  const choose = async ({ id }: { id: string }) => {
    const isWanted = begin();
    // The chart that is there stays until the next one has come, and if that fails.
    const topics = await ask(id).catch(() => undefined);
    if (topics && isWanted()) setChosen(topics);
  };

  const topics = chosen ?? data;
  const count = topics?.length ?? 0;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderMenu
        title="Biểu đồ học tập"
        bgColor={COLORS.DARK_BLUE}
        isBack
        navigation={navigation}
        data={subjects}
        onPress={choose}
      />
      <ScrollView style={{ backgroundColor: colors.background }}>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          Độ thành thạo
        </Text>
        {!topics && state === 'waiting' && (
          <ActivityIndicator aria-label="Đang tải" color={COLORS._828282} style={styles.empty} />
        )}
        {!topics && state === 'failed' && <LoadFailed onReload={reload} />}
        {topics && count === 0 && <Text style={styles.empty}>Không có dữ liệu</Text>}
        {topics && count > 0 && (
          <View style={styles.box}>
            <ScrollView horizontal showsHorizontalScrollIndicator={false}>
              <LineChart
                width={width + (width / 3) * (count - 3)}
                labels={topics.map(({ name }) => textConvert(name, LABEL))}
                values={topics.map(({ percentComplete }) => Number(percentComplete) || 0)}
              />
            </ScrollView>
          </View>
        )}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  title: { margin: 16, ...textStyle('bold', RFFonsize(16)) },
  empty: {
    marginTop: 40,
    textAlign: 'center',
    ...textStyle('regular', RFFonsize(14), COLORS._828282),
  },
  box: {
    height: 220,
    marginHorizontal: 10,
    marginVertical: 8,
    borderRadius: 5,
    overflow: 'hidden',
  },
});
