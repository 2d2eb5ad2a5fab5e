import { Image, StyleSheet, Text, View } from 'react-native';
import { AppConst } from '@/shared/constants/appConst';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import {
  getBackroundImageSubject,
  getBackroundSubject,
  getDisplaySubject,
} from '@/shared/subjects/display';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { HtmlView } from '@/shared/widgets/HtmlView';
import { Icon } from '@/shared/widgets/Icon';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { asList } from '@/store/request/slice';
import type { ApiResponse } from '@/store/request/types';
import { videoApi } from '@/store/video/api';
import type { VideoCourse } from '@/store/video/types';
import { CollapsingTitleScreen } from '../CollapsingTitleScreen';
import { dataOf } from './dataOf';
import { SubjectHead } from './SubjectHead';

/** The same address serves a subject's one textbook course, which is no list. */
const coursesOf = (reply: ApiResponse<unknown> | VideoCourse[]): VideoCourse[] => {
  const list = Array.isArray(reply) ? reply : dataOf(reply);
  return Array.isArray(list) ? asList<VideoCourse>(list) : [];
};

type RowProps = { item: VideoCourse; onPress: () => void };

const CourseCard = ({ item: { courseName, courseIntro }, onPress }: RowProps) => (
  <RippleTouchable aria-label={courseName} onPress={onPress} style={styles.card}>
    <Image source={require('@/asserts/images/self-learning/icon_course.png')} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {courseName}
      </Text>
      <HtmlView html={courseIntro} baseFontStyle={styles.intro} />
    </View>
    <Icon name="angle-right" size={20} color={COLORS.AQUA} />
  </RippleTouchable>
);

/** The video courses of a subject. */
export const CourseListScreen = ({ navigation, route }: ScreenProps<'LessonCourse'>) => {
  const { subjectId } = route.params;
  const { state, data, reload } = useLoaded(subjectId, async id =>
    coursesOf(await videoApi.getVideoCourseToSubject({ subjectId: id })),
  );
  // English for the final exam has the common textbooks.
  const textbook = subjectId === AppConst.engTHPT2 ? AppConst.engID : subjectId;
  const empty = {
    waiting: <Loading loading />,
    failed: <LoadFailed onReload={reload} />,
    shown: null,
  };
  return (
    <CollapsingTitleScreen
      title={getDisplaySubject(subjectId)}
      height={0.6 * SCREEN_WIDTH}
      headerColor={getBackroundSubject(subjectId)}
      picture={getBackroundImageSubject(subjectId)}
      foreground={<SubjectHead subjectId={subjectId} title={getDisplaySubject(subjectId)} />}
      data={data}
      renderItem={({ item }) => (
        <CourseCard
          item={item}
          onPress={() =>
            navigation.navigate('LessonProblem', {
              subjectId: textbook,
              statusbar: 'light-content',
            })
          }
        />
      )}
      ListEmptyComponent={<View style={styles.empty}>{empty[state]}</View>}
    >
      <Text style={styles.hint}>Hãy chọn một khóa để bắt đầu học tập nhé !</Text>
    </CollapsingTitleScreen>
  );
};

const styles = StyleSheet.create({
  hint: {
    margin: 16,
    ...textStyle('regular', RFFonsize(14), COLORS.GRAY),
    textAlign: 'center',
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 15,
    marginVertical: 6,
    padding: 14,
    borderRadius: 14,
    backgroundColor: COLORS.WHITE,
    ...StyleSheet.flatten(shadowStyle.shadowBtn),
  },
  texts: { flex: 1 },
  name: textStyle('bold', RFFonsize(15), COLORS.DARK_BLUE),
  intro: { color: COLORS.TEXT_SOFT },
  empty: { minHeight: 120 },
});
