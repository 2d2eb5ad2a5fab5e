/*
 * Draws the lines of one answer, with right ones set apart by colour, and offers a fixed text for
 * an unanswered question.
 */
import { StyleSheet, Text } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import type { AnswerLine } from './answers';

export const AnswerLines = ({ lines }: { lines: AnswerLine[] }) =>
  lines.map(({ text, isRight }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the lines of one answer never move
    <Text key={place} style={[styles.line, isRight && styles.right]}>
      {text}
    </Text>
  ));

export const Unanswered = () => <Text style={styles.line}>Chưa trả lời</Text>;

/**
 * right holds only a colour and comes later in the style array, so font and height stay those of
 * line.
 */
const styles = StyleSheet.create({
  line: { ...textStyle('bold', 14, COLORS.PINK), lineHeight: 22 },
  right: { color: COLORS.KIDS_RIGHT },
});
