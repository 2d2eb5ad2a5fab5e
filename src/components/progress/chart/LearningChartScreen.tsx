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
import { acceptData } from '@/store/request/accept';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { useSubjects } from '../useSubjects';
import { LineChart } from './LineChart';
import { textConvert } from './textConvert';

const FIRST = 'TOAN';
const LABEL = 15;

/** How far the pupil has come in each topic of a subject. */
export const LearningChartScreen = ({ navigation }: ScreenProps<'LearningChart'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId) ?? '';
  const subjects = useSubjects();
  const [chosen, setChosen] = useState({ id: FIRST });
  const { state, data, reload } = useLoaded(
    chosen.id,
    async subjectId => {
      const reply = await awaitRequest(dispatch, getChartSubjectRequest, { subjectId, gradeId });
      if (typeof reply !== 'object') throw new Error(reply);
      return { subjectId, topics: asList(acceptData(reply)) };
    },
    chosen,
  );
  // The chart that is there stays until the next one has come, and if that fails.
  const [shown, setShown] = useState(data);
  if (data && data !== shown) setShown(data);

  const topics = shown?.topics;
  const count = topics?.length ?? 0;
  const subject = subjects.find(({ id }) => id === (shown?.subjectId ?? chosen.id));
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderMenu
        title="Biểu đồ học tập"
        bgColor={COLORS.DARK_BLUE}
        isBack
        navigation={navigation}
        data={subjects}
        onPress={({ id }) => setChosen({ id })}
      />
      <ScrollView style={{ backgroundColor: colors.background }}>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          Độ thành thạo
        </Text>
        <Text style={[styles.subject, { color: colors.textDescription }]}>{subject?.name}</Text>
        {!topics && state === 'waiting' && (
          <ActivityIndicator aria-label="Đang tải" color={COLORS._828282} style={styles.empty} />
        )}
        {!topics && state === 'failed' && <LoadFailed onReload={reload} />}
        {topics && count === 0 && <Text style={styles.empty}>Không có dữ liệu</Text>}
        {topics && count > 0 && (
          <View style={styles.box}>
            <ScrollView key={shown?.subjectId} horizontal showsHorizontalScrollIndicator={false}>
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
  title: { marginTop: 16, marginHorizontal: 16, ...textStyle('bold', RFFonsize(16)) },
  subject: { marginHorizontal: 16, marginBottom: 8, ...textStyle('regular', RFFonsize(14)) },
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
