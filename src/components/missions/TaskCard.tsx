/*
 * Draws the pieces from which a list of mission tasks is built: a heading, a band over a group,
 * and one card for each kind of task. PracticeRow and TestRow put their own figures as children
 * into the same TaskCard, which gives them the frame, the name and the press. The rows keep no
 * state and hand onPress through untouched, so what a press opens is up to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { MissionPracticeTask, MissionTestTask } from '@/store/missions/types';
import { asList } from '@/store/request/slice';

/** Stands over the tasks of one chapter or category. */
export const Band = ({ title }: { title?: string }) => (
  <View style={styles.band}>
    <Text numberOfLines={1} style={styles.bandTitle}>
      {title}
    </Text>
  </View>
);

/**
 * The rows spread their whole task into this, but only two fields are read. With totalDoing 0 and
 * countDone 1 it reads "Đã làm: 0/1 lần".
 */
const Done = ({ totalDoing, countDone }: { totalDoing: number; countDone: number }) => (
  <Text style={styles.text}>
    Đã làm: {totalDoing}/{countDone} lần
  </Text>
);

type CardProps = { name: string; onPress: () => void; children: ReactNode };

/**
 * The label carries the full name even when the visible text is cut to one line. The ripple radius
 * of 16 equals the borderRadius of the card, so change the two together.
 */
const TaskCard = ({ name, onPress, children }: CardProps) => (
  <RippleTouchable
    aria-label={name}
    radius={16}
    onPress={onPress}
    style={[styles.card, shadowStyle.shadowBtn]}
  >
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {children}
  </RippleTouchable>
);

type PracticeProps = { task: MissionPracticeTask; onPress: () => void };

export const PracticeRow = ({ task, onPress }: PracticeProps) => (
  <TaskCard name={task.problemName} onPress={onPress}>
    <Text style={styles.text}>Yêu cầu hoàn thành: {task.percentDone}%</Text>
    <Done {...task} />
  </TaskCard>
);

export const TestRow = ({ task, onPress }: { task: MissionTestTask; onPress: () => void }) => {
  // The last category is left off, as groupTests uses that one to group the test. For "Lớp 9", "15
  // phút" the trail is just "Lớp 9"; with a single category it is empty and its row isn't drawn.
  const trail = asList(task.testCategory).slice(0, -1);
  return (
    <TaskCard name={task.testName} onPress={onPress}>
      <View style={styles.rule} />
      <View style={styles.figures}>
        <Done {...task} />
        <Text style={styles.text}>Điểm tối thiểu: {task.markDone}</Text>
      </View>
      {trail.length > 0 && (
        <View style={styles.trail}>
          {trail.map(({ testCategoryId, testCategoryName }, place) => (
            <Text key={testCategoryId} style={[styles.category, place > 0 && styles.next]}>
              {testCategoryName}
            </Text>
          ))}
        </View>
      )}
    </TaskCard>
  );
};

/**
 * Takes its colour from the theme, unlike the texts within a card, which have fixed ones.
 */
export const SectionTitle = ({ title }: { title: string }) => {
  const colors = useColors();
  return (
    <Text role="heading" style={[styles.section, { color: colors.text }]}>
      {title}
    </Text>
  );
};

/**
 * The style named next draws the dividing line on the left of a category, so the first one in a
 * trail goes without it.
 */
const styles = StyleSheet.create({
  section: textStyle('bold', RFFonsize(18)),
  band: {
    height: 35,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: COLORS.DARK_BLUE,
  },
  bandTitle: textStyle('bold', 14, COLORS.WHITE),
  card: {
    gap: 6,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 16,
    backgroundColor: COLORS._FAFBFF,
  },
  // The card stays light in the dark mode, and so its texts stay dark.
  name: textStyle('bold', 16, COLORS.DARK_BLUE),
  text: textStyle('regular', 13, COLORS.TEXT),
  rule: { height: 1, backgroundColor: COLORS.LINE_LIGHT },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  trail: { flexDirection: 'row', flexWrap: 'wrap' },
  category: textStyle('regular', 10, COLORS.DARK_BLUE),
  next: { marginLeft: 6, paddingLeft: 6, borderLeftWidth: 1, borderColor: COLORS.LINE_LIGHT },
});
