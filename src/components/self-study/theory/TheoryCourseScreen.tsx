import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import {
  getBackroundImageSubject,
  getBackroundSubject,
  getDisplaySubject,
} from '@/shared/subjects/display';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { useAccordion } from '@/shared/widgets/Accordion';
import { HtmlView } from '@/shared/widgets/HtmlView';
import { LoadFailed } from '@/shared/widgets/NoData';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { videoApi } from '@/store/video/api';
import { getDataVideoFromCourseId, getVideoSubTopicV2 } from '@/store/video/slice';
import type { CourseTopic } from '@/store/video/types';
import { CollapsingTitleScreen } from '../CollapsingTitleScreen';
import { Repeated } from '../Repeated';
import { VideoItemPlaceholder } from '../VideoItemPlaceholder';
import { AccordionSubTheo } from './AccordionSubTheo';
import { SectionBar } from './SectionBar';

/** English for the final exam is taught in the common course. */
const COURSE_OF: Record<string, string> = { ANHTHPT2: 'ANH' };

const none: CourseTopic[] = [];

/** The course of one subject, its topics, and whether both have come. */
const useCourse = (subjectId: string) => {
  const dispatch = useAppDispatch();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId) ?? '';
  const found = useLoaded(`${COURSE_OF[subjectId] ?? subjectId}/${gradeId}`, async () => {
    const courses = await videoApi.getVideoCourseBySubjectGradeId({
      subjectId: COURSE_OF[subjectId] ?? subjectId,
      gradeId,
    });
    return { course: asList(courses)[0] };
  });
  const course = found.data?.course;
  const loaded = useLoaded(course?.courseId, courseId =>
    awaitRequest(dispatch, getDataVideoFromCourseId, { courseId }),
  );
  const topics = useAppSelector(({ videoReducer: { courseId, data } }) =>
    course && courseId === course.courseId ? data : none,
  );
  return { course, topics, ...(course?.courseId ? loaded : found) };
};

/** A subject's theory: what the course is about, and its topics with their lessons. */
export const TheoryCourseScreen = ({ route }: ScreenProps<'TheoryAcordition'>) => {
  const { subjectId } = route.params;
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { course, topics, state, reload } = useCourse(subjectId);

  const renderTopic = useAccordion<CourseTopic>({
    renderHeader: ({ item, ...section }) => (
      <SectionBar {...section} title={item.topicName} picture={images.icon_frame_video} />
    ),
    renderContent: ({ item }) => (
      <AccordionSubTheo subTopics={item.dataTopics ?? []} topicId={item.topicId} />
    ),
    prepare: ({ dataTopics, topicId }) =>
      dataTopics ? true : awaitRequest(dispatch, getVideoSubTopicV2, { topicId }),
  });

  const picture = getBackroundImageSubject(subjectId);
  const title = [styles.title, { color: colors.text }];
  const empty = {
    waiting: <Repeated Row={VideoItemPlaceholder} count={8} />,
    failed: <LoadFailed onReload={reload} />,
    shown: (
      <View style={styles.empty}>
        <Text style={[styles.text, { color: colors.textDescription }]}>Không có dữ liệu</Text>
      </View>
    ),
  };
  return (
    <CollapsingTitleScreen
      title={getDisplaySubject(subjectId)}
      height={0.6 * SCREEN_WIDTH}
      headerColor={getBackroundSubject(subjectId)}
      picture={picture}
      foreground={
        <View style={styles.head}>
          <Text numberOfLines={2} style={styles.courseName}>
            {course?.courseName}
          </Text>
          {!picture && <Image source={images.Image_defaultSjHeader} style={styles.headPicture} />}
        </View>
      }
      data={topics}
      renderItem={renderTopic}
      keyExtractor={({ topicId }) => String(topicId)}
      ListEmptyComponent={empty[state]}
      ListFooterComponent={<View style={{ height: 20 + bottom }} />}
    >
      <Text role="heading" style={title}>
        Thông tin chung
      </Text>
      <HtmlView
        html={course?.courseIntro}
        baseFontStyle={{ color: colors.text }}
        containerStyle={[styles.intro, { backgroundColor: colors.backgroundTile }]}
      />
      <Text role="heading" style={title}>
        Nội dung khoá học
      </Text>
    </CollapsingTitleScreen>
  );
};

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', paddingLeft: 20 },
  courseName: {
    flex: 1,
    marginBottom: 24,
    ...textStyle('bold', RFFonsize(22), COLORS.WHITE),
  },
  headPicture: { marginRight: 10 },
  title: { margin: 20, marginBottom: 10, ...textStyle('bold', RFFonsize(16)) },
  intro: { minHeight: 40, marginHorizontal: 20, padding: 14, borderRadius: 10 },
  empty: { height: 100, alignItems: 'center', justifyContent: 'center' },
  text: textStyle('regular', RFFonsize(14)),
});
