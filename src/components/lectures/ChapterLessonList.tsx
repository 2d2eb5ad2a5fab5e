import { StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { NoData } from '@/shared/widgets/NoData';
import { asList } from '@/store/request/slice';

type Entry = { title?: string; lessons?: { title?: string }[] };

/** What a course has, to read. Lessons are opened from the chapters' own screen. */
export const ChapterLessonList = ({ data }: { data: readonly Entry[] | undefined }) => {
  const entries = asList(data);
  if (entries.length === 0) return <NoData />;
  return entries.map(({ title, lessons }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id, and never move.
    <View key={place} style={styles.entry}>
      <Text style={styles.title}>{title}</Text>
      {asList(lessons).map((lesson, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same.
        <Text key={index} style={styles.lesson}>
          {lesson.title}
        </Text>
      ))}
    </View>
  ));
};

const styles = StyleSheet.create({
  entry: { gap: 6, marginBottom: 16 },
  title: textStyle('bold', 15, COLORS.DARK_BLUE),
  lesson: { ...textStyle('regular', 13, COLORS.TEXT_DESCRIPTION), marginLeft: 12 },
});
