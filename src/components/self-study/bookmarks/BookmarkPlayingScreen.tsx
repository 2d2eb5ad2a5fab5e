import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { QuestionList } from '@/modules';
import type { ScreenProps } from '@/shared/navigation/screen';
import { getBackroundSubject } from '@/shared/subjects/display';
import { COLORS } from '@/shared/theme/colors';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { useBookmarks } from './useBookmarks';

/** The questions that the pupil has marked in one knowledge item, with their answers. */
export const BookmarkPlayingScreen = ({ navigation, route }: ScreenProps<'BookmarkPlaying'>) => {
  const { knowledgeId, subjectId } = route.params;
  const { top } = useSafeAreaInsets();
  const { state, html, list, reload, restart, findLecture, ...more } = useBookmarks(knowledgeId);
  const color = getBackroundSubject(subjectId);

  const openLecture = (flashcardVideo: string) => {
    const flashcardId = findLecture(flashcardVideo)?.flashcardId;
    if (!flashcardId) return;
    navigation.navigate('LectureDetail', { flashcardId, codeKnowledge: knowledgeId });
  };

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: color }]}>
      <MainHeader title="Lịch sử đánh dấu" bgColor={color} back navigation={navigation} />
      <View style={styles.body}>
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {state === 'shown' && !html && <NoData onReload={reload} />}
        {(state === 'waiting' || html) && (
          <QuestionList
            ref={list}
            html={html}
            subjectId={subjectId}
            on={{ myLoadmoreWeb: more.loadMore, vd: openLecture }}
            onRestart={restart}
          />
        )}
        {more.isLoadingMore && (
          <View style={styles.wait}>
            <ActivityIndicator aria-label="Đang tải" color={color} />
          </View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1, backgroundColor: COLORS.WHITE },
  // Beside "Xem thêm", which is at the end of the page.
  wait: {
    position: 'absolute',
    bottom: 26,
    alignSelf: 'center',
    transform: [{ translateX: 74 }],
    pointerEvents: 'none',
  },
});
