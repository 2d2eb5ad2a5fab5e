/*
 * Shows one Plus course: its teacher on top, then an accordion of chapters that open to their
 * lessons. The course id from the route goes through useLoaded to the request, and the state that
 * comes back decides between the overlay, the empty text and the accordion. Chapters and lessons
 * both pass through inOrder before they are drawn. A pressed lesson opens VideoCourse1 with the
 * lesson and the chapter's listLesson as it was received, not the array that inOrder returned.
 */
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { usePause } from '@/shared/hooks/usePause';
import type { ScreenProps } from '@/shared/navigation/screen';
import { ONLINE_TEACHER_PICTURE_URL } from '@/shared/settings';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { Accordion } from '@/shared/widgets/Accordion';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { HtmlView } from '@/shared/widgets/HtmlView';
import { Icon } from '@/shared/widgets/Icon';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed, ReloadLink } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { useAppDispatch } from '@/store/hooks';
import { fetchMyCourseAction } from '@/store/plus/slice';
import type { PlusCourseDetail } from '@/store/plus/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { inOrder } from './inOrder';

/**
 * Added to every load, so the overlay stays for the time of the request plus this pause.
 */
const SETTLING = 1_000;

/**
 * The hook is called inside the style, yet it runs unconditionally on each render, as the rules of
 * hooks demand.
 */
const Heading = ({ text }: { text: string }) => (
  <Text role="heading" style={[styles.heading, { color: useColors().text }]}>
    {text}
  </Text>
);

/**
 * The course is partial because the screen passes an empty object when a load has failed; the name
 * is then blank. The portrait falls back with || and not ??, so an empty imageTeacher also gives
 * the default picture instead of an empty address.
 */
const Teacher = ({ course }: { course: Partial<PlusCourseDetail> }) => {
  const colors = useColors();
  const { width } = useWindowDimensions();
  return (
    <>
      <Heading text="Thông tin chung" />
      <View
        style={[
          styles.teacher,
          shadowStyle.shadowBtn,
          { backgroundColor: colors.backgroundSubTube },
        ]}
      >
        <View style={styles.frame}>
          <Image
            source={require('@/asserts/images/velmora-plus/teacher_backdrop.png')}
            style={styles.backdrop}
          />
          <Image
            source={{ uri: course.imageTeacher || ONLINE_TEACHER_PICTURE_URL }}
            style={styles.portrait}
          />
        </View>
        <View style={styles.about}>
          <Text style={[styles.name, { color: colors.text }]}>{course.nameTeacher}</Text>
          <HtmlView html={course.description} contentWidth={width} />
        </View>
      </View>
    </>
  );
};

/** A Plus course: who teaches it, and its lessons by chapter. */
export const ListMyLearns = ({ navigation, route }: ScreenProps<'ListMyLearns'>) => {
  const { title, id } = route.params;
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const pause = usePause();
  // The id serves as the key of the load and comes back to the callback as courseId, so the
  // request uses the value that useLoaded was keyed with.
  const { state, data, reload } = useLoaded(id ?? '', async courseId => {
    try {
      // The await has to stay inside the try: returning the bare promise would start the pause
      // while the request is still running.
      return (await awaitRequest(dispatch, fetchMyCourseAction, { id: courseId })).data;
    } finally {
      // Runs after success and failure alike. The returned course, or the error, is held back
      // until the pause is over, so useLoaded can't leave its waiting state earlier. A failed
      // request therefore also shows the overlay for a moment, and a press on reload gives a
      // visible answer even when it fails at once.
      await pause(SETTLING);
    }
  });

  // Three cases: a reply without a course gives the empty text and a reload link; while waiting,
  // only the header and the overlay are drawn; everything else gets the accordion. That last case
  // includes a failed load, where LoadFailed takes the place of the chapters under the two
  // headings. A course that loaded but has no chapters shows nothing there, since
  // ListEmptyComponent is then undefined.
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HeaderBack
        viewDark
        title={title}
        color={colors.textIntro}
        backgroundColor={colors.background}
        navigation={navigation}
      />
      {state === 'shown' && !data ? (
        <View style={styles.empty}>
          <Text style={[styles.none, { color: colors.textDescription }]}>
            Chưa có dữ liệu hiển thị
          </Text>
          <ReloadLink onReload={reload} />
        </View>
      ) : (
        state !== 'waiting' && (
          <Accordion
            several
            data={inOrder(data?.listChapter)}
            showsVerticalScrollIndicator={false}
            style={{ backgroundColor: colors.backgroundSubTube }}
            contentContainerStyle={[styles.content, { paddingBottom: bottom + 20 }]}
            ListHeaderComponent={
              <>
                <Teacher course={data ?? {}} />
                <Heading text="Nội dung khóa học" />
              </>
            }
            ListEmptyComponent={state === 'failed' ? <LoadFailed onReload={reload} /> : undefined}
            renderHeader={({ item, isExpanded }) => (
              <View style={styles.chapter}>
                <View style={styles.badge}>
                  <Text style={styles.number}>{item.order}</Text>
                </View>
                <Text numberOfLines={1} style={[styles.chapterName, { color: colors.text }]}>
                  {item.chapterName}
                </Text>
                <View style={isExpanded && styles.turned}>
                  <Icon name="angle-down" size={16} color={colors.textSearch} />
                </View>
              </View>
            )}
            renderContent={({ item }) =>
              inOrder(item.listLesson).map((lesson, place) => (
                <RippleTouchable
                  // biome-ignore lint/suspicious/noArrayIndexKey: lessons have nothing else of their own.
                  key={place}
                  onPress={() =>
                    navigation.navigate('VideoCourse1', {
                      listLesson: item.listLesson,
                      lesson,
                      statusbar: 'dark-content',
                    })
                  }
                  style={styles.lesson}
                >
                  <Icon name="play" size={10} color={colors.textSearch} />
                  <Text numberOfLines={1} style={[styles.lessonName, { color: colors.textSearch }]}>
                    {lesson.lessonName}
                  </Text>
                </RippleTouchable>
              ))
            }
          />
        )
      )}
      <LoadingOverlay theme isLoading={state === 'waiting'} bgColor={colors.backgroundSubTube} />
    </View>
  );
};

/**
 * The backdrop is absolute and takes no room in the frame, so the portrait is centred over it,
 * with (110 - 84) / 2 = 13 free on each side. The radii of 42 and 14 are half the size of the
 * portrait and the badge, which makes them round; change them along with the sizes.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: 16 },
  heading: { marginTop: 16, marginBottom: 10, ...textStyle('bold', RFFonsize(16)) },
  empty: { alignItems: 'center', marginTop: 40 },
  none: textStyle('regular', RFFonsize(14)),
  teacher: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: 12 },
  frame: { width: 110, height: 110, alignItems: 'center', justifyContent: 'center' },
  backdrop: { position: 'absolute', width: 110, height: 110 },
  portrait: { width: 84, height: 84, resizeMode: 'cover', borderRadius: 42 },
  about: { flex: 1, gap: 4 },
  name: textStyle('bold', RFFonsize(15)),
  chapter: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: COLORS.DARK_BLUE,
  },
  number: textStyle('bold', 13, COLORS.WHITE),
  chapterName: { flex: 1, ...textStyle('bold', RFFonsize(14)) },
  turned: { transform: [{ rotate: '180deg' }] },
  lesson: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 40 },
  lessonName: { flex: 1, ...textStyle('regular', RFFonsize(13)) },
});
