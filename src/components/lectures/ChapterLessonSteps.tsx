import { ActivityIndicator, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { showToast } from '@/shared/widgets/Toast';
import type { LectureChapter, LectureLesson } from '@/store/digital-classroom/types';
import { useAppSelector } from '@/store/hooks';
import { asList } from '@/store/request/slice';
import { isUnlocked, LessonStatus, nextLesson } from './lessonOrder';

type Props = {
  item: LectureChapter;
  /** Of the course. */
  idItem: string;
  listChapters: readonly LectureChapter[];
};

const State = ({ status }: Pick<LectureLesson, 'status'>) => {
  if (status === LessonStatus.done) {
    return (
      <View role="img" aria-label="Đã hoàn thành">
        <Icon name="check" size={18} color="#17fc03" />
      </View>
    );
  }
  return status === LessonStatus.started ? (
    <Image alt="Đang học" source={images.icon_warning_icon} style={styles.sign} />
  ) : null;
};

/** The lessons of an open chapter. */
export const ChapterLessonSteps = ({ item, idItem, listChapters }: Props) => {
  const navigation = useScreenNavigation();
  // What a lesson has changed is on its way. The rows stay: they would jump, and a line may be slow.
  const isRenewing = useAppSelector(state => state.digitalReducer.isLoadingInfor);
  const next = nextLesson(listChapters);

  const open = (lesson: LectureLesson, place: number) => {
    if (!isUnlocked(listChapters, item, place)) {
      return showToast('error', 'Thông báo', 'Hãy hoàn thành các bài trước đó');
    }
    const params = { item: lesson, idItem, chapterId: item.chapterId } as const;
    if (lesson.urlFile || lesson.urlRef) {
      navigation.navigate('DigitalDocument', { ...params, type: true, statusbar: 'dark-content' });
    } else navigation.navigate('TakeExam', { ...params, statusbar: 'dark-content' });
  };

  return (
    <View style={styles.block}>
      {asList(item.lessons).map((lesson, place) => {
        const isNext = lesson === next;
        const isLocked = !isUnlocked(listChapters, item, place);
        return (
          <Pressable
            key={lesson.lessonId}
            role="button"
            disabled={isRenewing}
            onPress={() => open(lesson, place)}
            style={({ pressed }) => [
              styles.row,
              place > 0 && styles.line,
              isNext && styles.next,
              pressed && styles.pressed,
            ]}
          >
            {isNext && <Icon name="play" size={14} color={COLORS.DARK_BLUE} />}
            {isLocked && <Icon name="lock" size={14} color={COLORS.TEXT_OFF} />}
            <Text
              numberOfLines={1}
              style={[styles.title, isNext && styles.nextTitle, isLocked && styles.lockedTitle]}
            >
              {lesson.title}
              {Number(lesson.score) > 0 && ` (${lesson.score} điểm)`}
            </Text>
            <State status={lesson.status} />
          </Pressable>
        );
      })}
      {isRenewing && (
        <View style={styles.wait}>
          <ActivityIndicator aria-label="Đang tải" color="#828282" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: {
    minHeight: 12,
    marginHorizontal: 8,
    marginTop: 4,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14 },
  line: { borderTopWidth: 1, borderTopColor: '#EEF6F0' },
  next: { backgroundColor: COLORS.PALE_BLUE },
  pressed: { opacity: 0.6 },
  title: { flex: 1, ...textStyle('regular', 14, COLORS.TEXT) },
  nextTitle: textStyle('bold', 14, COLORS.DARK_BLUE),
  lockedTitle: { color: COLORS.TEXT_SOFT },
  sign: { width: 18, height: 18, resizeMode: 'contain' },
  wait: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
});
