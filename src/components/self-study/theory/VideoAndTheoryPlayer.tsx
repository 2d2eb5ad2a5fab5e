import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { usePause } from '@/shared/hooks/usePause';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { AnimatedLoadingOverlay } from '@/shared/widgets/AnimatedLoadingOverlay';
import { HeaderMenu } from '@/shared/widgets/HeaderMenu';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { fetchVideoDetailFromCourseidAction } from '@/store/video/slice';
import { useLessonComments } from './comments/useLessonComments';
import { TheoryPageView } from './TheoryPageView';
import { VideoTopicView } from './VideoTopicView';

const VideosStatus = { video: 1, theory: 5 };

/** Somebody who looks for a lesson in the menu may pick two in a row. */
const PICKING_TIME = 350;

/** One lesson of a course, a video or a page to read; the menu changes to its neighbours. */
export const VideoAndTheoryPlayer = ({
  navigation,
  route,
}: ScreenProps<'VideoAndTheoryPlayer'>) => {
  const { topicId, subTopicId, dataTopics } = route.params;
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const pause = usePause();
  const [idDataTopic, setLesson] = useState(route.params.idDataTopic);
  const lesson = { topicId, subTopicId, idDataTopic };

  const { state, data, reload } = useLoaded(idDataTopic, async () => {
    await pause(PICKING_TIME);
    return awaitRequest(dispatch, fetchVideoDetailFromCourseidAction, lesson);
  });
  const isAsked = useAppSelector(({ videoReducer }) => videoReducer.isLoading);
  /** Stays in sight until the next one has come: of two pages to read, no video flashes up between. */
  const [last, setLast] = useState(data);
  if (data && data !== last) setLast(data);
  const shown = state === 'waiting' ? last : data;
  const isTheory = shown?.type === VideosStatus.theory;
  const comments = useLessonComments(lesson, !isTheory);

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderMenu
        isBack
        navigation={navigation}
        title={(!isAsked && data?.data?.title) || 'Velmora'}
        bgColor={COLORS.STAGE}
        colorIcon={COLORS.LINE_LIGHT}
        styleTitle={styles.title}
        data={dataTopics}
        onPress={({ id }) => (id === idDataTopic ? reload() : setLesson(id))}
      />
      {isTheory ? (
        <TheoryPageView content={shown?.data?.content} />
      ) : (
        <VideoTopicView
          videoId={data?.data?.url}
          isLoading={state === 'waiting'}
          onReload={() => {
            reload();
            comments.reload();
          }}
          comments={comments}
        />
      )}
      <AnimatedLoadingOverlay isLoading={isAsked} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.STAGE },
  title: { color: COLORS.LINE_LIGHT },
});
