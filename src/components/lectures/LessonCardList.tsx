import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { LinearProgress } from '@/shared/widgets/LinearProgress';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import type { LectureCourse } from '@/store/digital-classroom/types';
import { pictureOf, Teacher } from './CourseFacts';
import { pictures } from './pictures';

/** "40%", "33.3%"; nothing for a course that tells none. */
export const percentText = (progress: unknown): string =>
  typeof progress === 'number' && Number.isFinite(progress)
    ? `${Number.isInteger(progress) ? progress : progress.toFixed(1)}%`
    : '';

const CourseCard = ({ item, place, onPress }: RowProps<LectureCourse>) => {
  const { width } = useWindowDimensions();
  const { thumbnail, name, passScore, maxScore, studentCount, progress } = item;
  return (
    <View style={styles.card}>
      <Image source={pictureOf(thumbnail, pictures.course)} style={styles.picture} />
      <Text style={styles.name}>{name}</Text>
      <Teacher {...item} />
      <View style={styles.line}>
        <Text style={styles.text}>
          {passScore > 0 && (
            <>
              Điểm cần đạt <Text style={styles.score}>{passScore}</Text>/ {maxScore}
            </>
          )}
        </Text>
        <Text style={styles.text}>{studentCount} Học sinh đã tham gia</Text>
      </View>
      <View style={styles.line}>
        <LinearProgress progress={progress} widthProps={width - 105} color={COLORS.GREEN} />
        <Text style={styles.percent}>{percentText(progress)}</Text>
      </View>
      <RippleTouchable
        aria-label={`Chi tiết: ${name}`}
        radius={8}
        onPress={() => onPress(item, place)}
        style={styles.button}
      >
        <Text style={styles.buttonText}>Chi tiết</Text>
      </RippleTouchable>
    </View>
  );
};

export const LessonCardList = ({ data }: { data: readonly LectureCourse[] }) => {
  const navigation = useScreenNavigation();
  const { height } = useWindowDimensions();
  return (
    <RowList
      data={data}
      Row={CourseCard}
      onPress={item => navigation.navigate('DetailLesson', { item, statusbar: 'dark-content' })}
      contentContainerStyle={[styles.list, { paddingBottom: height / 5 }]}
    />
  );
};

const styles = StyleSheet.create({
  list: { gap: 14, padding: 15 },
  card: { gap: 8, padding: 12, borderRadius: 10, backgroundColor: COLORS.WHITE },
  picture: { width: '100%', height: 150, borderRadius: 8 },
  name: textStyle('bold', 16, COLORS.DARK_BLUE),
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  text: textStyle('regular', 13, COLORS.TEXT_DESCRIPTION),
  score: textStyle('bold', 13, COLORS.RED),
  percent: textStyle('bold', 12, COLORS.DARK_BLUE),
  button: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.DARK_BLUE,
  },
  buttonText: textStyle('bold', 14, COLORS.WHITE),
});
