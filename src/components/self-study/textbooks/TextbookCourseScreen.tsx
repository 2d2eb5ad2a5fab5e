import { useEffect, useRef } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePracticeOpener } from '@/components/common/practice/usePracticeOpener';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import type { ScreenProps } from '@/shared/navigation/screen';
import { getBackroundImageSubject } from '@/shared/subjects/display';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { useAccordion } from '@/shared/widgets/Accordion';
import type { CollapsingHeaderHandle } from '@/shared/widgets/CollapsingHeaderScreen';
import { Icon } from '@/shared/widgets/Icon';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { asList } from '@/store/request/slice';
import type { TextbookChapter } from '@/store/video/types';
import { CollapsingTitleScreen } from '../CollapsingTitleScreen';
import { type BookSwitcherHandle, BookSwitcherModal } from './BookSwitcherModal';
import { LessonActivityList } from './LessonActivityList';
import { LessonChapterHeader } from './LessonChapterHeader';
import { SubjectHead } from './SubjectHead';
import { useTextbookCourse } from './useTextbookCourse';

const NoChapters = () => {
  const colors = useColors();
  return (
    <View style={styles.empty}>
      <Image source={require('@/asserts/images/icon_nodata.png')} style={styles.nothing} />
      <Text style={[styles.text, { color: colors.text }]}>Bộ sách này hiện chưa có dữ liệu</Text>
    </View>
  );
};

/** A subject's textbook: its chapters, their lessons, and what there is to do in each. */
export const TextbookCourseScreen = ({ route }: ScreenProps<'LessonProblem'>) => {
  const { subjectId, bgBook, nameBook } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const { state, bookName, courseName, chapters, reload, series, switchTo, isSwitching } =
    useTextbookCourse(subjectId, nameBook);
  const list = useRef<CollapsingHeaderHandle>(null);
  const switcher = useRef<BookSwitcherHandle>(null);
  const { openPractice, asked, practiceModal } = usePracticeOpener();

  const renderChapter = useAccordion<TextbookChapter>(
    {
      renderHeader: chapter => <LessonChapterHeader {...chapter} />,
      renderContent: ({ item }) => (
        <LessonActivityList data={asList(item.lessons)} openPractice={openPractice} />
      ),
      onOpen: index => index > 0 && list.current?.scrollToRow(index - 1),
    },
    chapters,
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: other chapters begin at the first.
  useEffect(() => list.current?.scrollToRow(0), [chapters]);

  const empty = {
    waiting: <ActivityIndicator size="large" aria-label="Đang tải" color={COLORS.GRAY} />,
    failed: <LoadFailed onReload={reload} />,
    shown: <NoChapters />,
  };
  return (
    <>
      <CollapsingTitleScreen
        ref={list}
        title={bookName}
        height={0.6 * SCREEN_WIDTH}
        headerColor={bgBook}
        picture={getBackroundImageSubject(subjectId)}
        foreground={
          <SubjectHead subjectId={subjectId} title={courseName}>
            <Pressable
              role="button"
              aria-label={`Đổi bộ sách: ${bookName ?? ''}`}
              hitSlop={8}
              // What is asked for may open a modal: an iPhone shows none over another.
              disabled={asked !== undefined}
              onPress={() => switcher.current?.openModal()}
              style={({ pressed }) => [styles.pill, { top: top + 10 }, pressed && styles.pressed]}
            >
              <Text numberOfLines={1} style={styles.pillText}>
                {bookName}
              </Text>
              <Icon name="refresh" size={16} color={COLORS.WHITE} />
            </Pressable>
          </SubjectHead>
        }
        data={chapters}
        renderItem={renderChapter}
        ListEmptyComponent={<View style={styles.empty}>{empty[state]}</View>}
        ListFooterComponent={<View style={{ height: 20 + bottom }} />}
      >
        <View style={styles.gap} />
      </CollapsingTitleScreen>
      <LoadingOverlay
        theme
        isLoading={asked !== undefined}
        bgColor="transparent"
        style={styles.asking}
      />
      {practiceModal}
      <BookSwitcherModal
        ref={switcher}
        dataDrop={series.data}
        nameBook={bookName}
        isBusy={isSwitching}
        empty={
          {
            waiting: <ActivityIndicator aria-label="Đang tải" color={COLORS.WHITE} />,
            failed: <LoadFailed onReload={series.reload} />,
            shown: <NoData onReload={series.reload} />,
          }[series.state]
        }
        onChoose={async chosen => {
          if (await switchTo(chosen)) switcher.current?.closeModal();
        }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: SCREEN_WIDTH - 90,
    height: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.WHITE,
    borderRadius: 18,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  pressed: { opacity: 0.6 },
  pillText: { flexShrink: 1, ...textStyle('bold', RFFonsize(13), COLORS.WHITE) },
  gap: { height: 6 },
  /** On a line that hangs it stays for a minute. The newest tap counts. */
  asking: { pointerEvents: 'none' },
  empty: { alignItems: 'center', gap: 10, paddingTop: 30 },
  nothing: { width: 150, height: 150, resizeMode: 'contain' },
  text: textStyle('regular', RFFonsize(14)),
});
