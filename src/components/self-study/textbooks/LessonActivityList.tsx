import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import type { usePracticeOpener } from '@/components/common/practice/usePracticeOpener';
import { ActivityType } from '@/shared/constants/playerEnums';
import { type ScreenNavigation, useScreenNavigation } from '@/shared/navigation/screen';
import { navigateTestPlaying } from '@/shared/navigation/testPlayer';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { asList } from '@/store/request/slice';
import type { LessonActivity, TextbookLesson } from '@/store/video/types';

const DONE = 2;

const dots = {
  done: require('@/asserts/icon/icon_dot_green.png'),
  open: require('@/asserts/icon/icon_dot_gray.png'),
};

interface Kind {
  label: string;
  icon: ImageSourcePropType;
}

const practice: Kind = {
  label: 'Bài luyện:',
  icon: require('@/asserts/icon/icon_type_practice.png'),
};
const lecture: Kind = { label: 'Bài giảng:', icon: require('@/asserts/icon/icon_type_lesson.png') };

type OpenPractice = ReturnType<typeof usePracticeOpener>['openPractice'];

/** Other kinds, and those that an editor left without an id, open nothing. */
const openActivity = (
  navigation: ScreenNavigation,
  openPractice: OpenPractice,
  { activityType, title, idNumbrook, idVideo, idTest }: LessonActivity,
) => {
  if (activityType === ActivityType.Practice && idNumbrook) {
    openPractice({ problemCode: idNumbrook, name: title, statusbar: 'dark-content' });
  }
  if (activityType === ActivityType.Video && idVideo) {
    navigation.navigate('VideoLessonCore', { id: idVideo });
  }
  if (activityType === ActivityType.Test && idTest) {
    navigateTestPlaying(navigation, { testId: idTest });
  }
};

type RowProps = { activity: LessonActivity; openPractice: OpenPractice };

const ActivityRow = ({ activity, openPractice }: RowProps) => {
  const colors = useColors();
  const navigation = useScreenNavigation();
  const { label, icon } = activity.activityType === ActivityType.Video ? lecture : practice;
  return (
    <Pressable
      role="button"
      onPress={() => openActivity(navigation, openPractice, activity)}
      style={({ pressed }) => [styles.activity, pressed && styles.pressed]}
    >
      <Image source={icon} style={styles.icon} />
      <Text style={[styles.activityTitle, { color: colors.text }]}>
        <Text style={styles.label}>{label}</Text> {activity.title}
      </Text>
    </Pressable>
  );
};

type Props = { data: TextbookLesson[]; openPractice: OpenPractice };

/** The lessons of a chapter, each with what there is to watch and to do. */
export const LessonActivityList = ({ data, openPractice }: Props) => {
  const colors = useColors();
  if (data.length === 0) {
    return <Text style={[styles.empty, { color: colors.text }]}>Không có dữ liệu!</Text>;
  }
  return (
    <View style={styles.list}>
      <View style={styles.line} />
      {data.map(({ title, status, activities }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lessons have no id, and keep their places.
        <View key={place} style={styles.lesson}>
          <View style={styles.head}>
            <Image source={status === DONE ? dots.done : dots.open} style={styles.dot} />
            <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
              {title}
            </Text>
          </View>
          {asList(activities).map((activity, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: nor have these.
            <ActivityRow key={index} activity={activity} openPractice={openPractice} />
          ))}
        </View>
      ))}
    </View>
  );
};

const DOT = 16;

const styles = StyleSheet.create({
  list: { marginHorizontal: 25, paddingBottom: 10 },
  line: {
    position: 'absolute',
    top: 14,
    bottom: 24,
    left: DOT / 2 - 0.5,
    width: 1,
    backgroundColor: COLORS.LINE,
  },
  lesson: { paddingTop: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: { width: DOT, height: DOT, resizeMode: 'contain' },
  title: { flex: 1, ...textStyle('bold', RFFonsize(14)) },
  activity: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: DOT + 10,
    paddingVertical: 4,
  },
  pressed: { opacity: 0.6 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  activityTitle: { flex: 1, ...textStyle('regular', RFFonsize(13)) },
  label: { fontStyle: 'italic' },
  empty: { padding: 20, ...textStyle('regular', RFFonsize(14)), textAlign: 'center' },
});
