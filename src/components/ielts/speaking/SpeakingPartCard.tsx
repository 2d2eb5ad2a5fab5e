import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { alertUnbuilt } from '@/shared/alerts';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import type { SpeakingAIPart } from '@/store/ielts-practice/types';
import { EQuestionStatus, progressOf } from './rules';

const GREEN = '#1b9946';
const VIOLET = '#5258a6';

type Props = {
  data: SpeakingAIPart;
  /** Opens the recorder: on this question, or on the next one to do. */
  onPlay: (part: SpeakingAIPart, stepIndex?: number) => void;
  onResult: (part: SpeakingAIPart) => void;
};

export const SpeakingPartCard = memo(({ data, onPlay, onResult }: Props) => {
  const { partTitle, questionData } = data;
  const play = { title: 'Start', color: GREEN, onPress: () => onPlay(data) };
  // The services can't take an answer back yet.
  const reset = { title: 'Reset', color: '#df2f7b', onPress: alertUnbuilt };
  const progress = progressOf(data);
  const buttons = {
    new: [play],
    begun: [{ ...play, title: 'Continue', color: '#ffc107' }, reset],
    done: [{ title: 'Results', color: GREEN, onPress: () => onResult(data) }, reset],
  }[progress];

  return (
    <View role="group" aria-label={partTitle} style={styles.card}>
      <Text style={styles.title}>{partTitle}</Text>
      {questionData.map(({ index, indexTitle, stepId, status }) => {
        const isDone = status === EQuestionStatus.DONE;
        return (
          <Pressable
            key={stepId}
            role="button"
            disabled={progress === 'done'}
            onPress={() => onPlay(data, index)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <View style={[styles.mark, isDone && styles.done]}>
              {isDone && <Icon name="check" size={12} color={COLORS.WHITE} />}
            </View>
            <Text style={styles.question}>{`Question ${Number(indexTitle) + 1}`}</Text>
          </Pressable>
        );
      })}
      <View style={styles.buttons}>
        {buttons.map(({ title, color, onPress }) => (
          <Pressable
            key={title}
            role="button"
            hitSlop={6}
            onPress={onPress}
            style={({ pressed }) => [
              styles.button,
              { backgroundColor: color },
              pressed && styles.pressed,
            ]}
          >
            <Text style={styles.label}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginVertical: 5,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 1px 5px rgba(16, 24, 48, 0.25)',
  },
  title: {
    paddingVertical: 10,
    paddingHorizontal: 14,
    backgroundColor: '#707dd5',
    ...textStyle('bold', RFFonsize(15), COLORS.WHITE),
  },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
  },
  pressed: { opacity: 0.6 },
  mark: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: VIOLET,
    borderRadius: 10,
  },
  done: { borderColor: GREEN, backgroundColor: GREEN },
  question: textStyle('regular', RFFonsize(14), VIOLET),
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
    padding: 14,
    paddingTop: 6,
  },
  button: {
    minWidth: 84,
    minHeight: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 6,
  },
  label: textStyle('bold', RFFonsize(13), COLORS.WHITE),
});
