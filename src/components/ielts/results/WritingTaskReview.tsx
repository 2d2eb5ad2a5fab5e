/*
 * Lays out a writing section twice over the same list of tasks: first the bands and comments side
 * by side, then the essays one below the other. The section's nested data is flattened into that
 * list once, and key and name tie the two passes together.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { essayHtml } from '@/shared/pages/essay';
import { COLORS } from '@/shared/theme/colors';
import { Platform, RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HtmlView } from '@/shared/widgets/HtmlView';
import type { IeltsSectionResult } from '@/store/ielts-practice/types';
import { bandText } from './bands';

/** A teacher's bands and comments, with the essays that they are about. */
export const WritingTaskReview = ({ section }: { section: IeltsSectionResult }) => {
  // A section without data gives an empty list, and both passes then draw nothing.
  const tasks = (section.data ?? []).map(({ data }, place) => {
    // A step without dataStandard still becomes a task, so the ones after it keep their numbers.
    // It shows the band 0.0 and the note about the missing essay.
    const { stepId, ...task } = data?.[0]?.dataStandard ?? {};
    // Key and name come after the spread, so they win over fields of the same name in the task.
    // The place stands in for a missing stepId: the second task would get the key "1" and the name
    // "Task 2".
    return { ...task, key: stepId ?? String(place), name: `Task ${place + 1}` };
  });
  return (
    <View style={styles.review}>
      <View style={styles.columns}>
        {tasks.map(({ key, name, scoreTeacher, script }) => (
          <View key={key} style={styles.column}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.band}>{`${bandText(scoreTeacher)} / 9.0`}</Text>
            <Text style={styles.label}>Comment</Text>
            <ScrollView nestedScrollEnabled style={styles.comment}>
              <HtmlView html={script} containerStyle={styles.inset} />
            </ScrollView>
          </View>
        ))}
      </View>
      {tasks.map(({ key, name, userOptionText }) => {
        // The first entry is the essay. Blank text counts as unwritten, as trim leaves nothing of
        // it, but a real essay is passed on untrimmed.
        const essay = userOptionText?.[0];
        return (
          <View key={key} style={styles.task}>
            <Text style={styles.caption}>{name}</Text>
            <View style={styles.essay}>
              {essay?.trim() ? (
                <HtmlView html={essayHtml(essay).text} />
              ) : (
                <Text style={styles.unwritten}>You haven't completed the task</Text>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
};

/**
 * Both sides of the comment box. A long comment scrolls inside this height instead of pushing the
 * essays down, and flexGrow 0 keeps the ScrollView from growing past it.
 */
const box = Platform.SizeScale(150);
/**
 * One border for the comment and the essay, spread into both styles below.
 */
const frame = { borderWidth: 1, borderColor: COLORS.SOFT_BLUE, borderRadius: 8 };

const styles = StyleSheet.create({
  review: { alignSelf: 'stretch', gap: 14 },
  columns: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 8 },
  column: { flexShrink: 1, alignItems: 'center', gap: 6 },
  name: textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE),
  band: textStyle('bold', RFFonsize(14), COLORS.TEXT_STRONG),
  label: textStyle('regular', RFFonsize(13), COLORS._828282),
  comment: { width: box, maxWidth: '100%', height: box, flexGrow: 0, ...frame },
  inset: { padding: 5 },
  task: { gap: 6 },
  caption: textStyle('bold', RFFonsize(14), '#4963b0'),
  essay: { padding: 10, ...frame },
  unwritten: { textAlign: 'center', ...textStyle('regular', RFFonsize(14), '#ffc107') },
});
