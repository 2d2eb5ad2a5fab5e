import type { ComponentRef, Ref } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { AnswerSheetQuestion, SheetAnswer } from '../sheet';

/** An input shows what it is given, and keeps nothing of its own: nothing can be lost with it. */
export type AnswerInputProps = {
  question: AnswerSheetQuestion;
  /** At every change. */
  onChange: (answer: SheetAnswer) => void;
  /** "Trả lời". */
  onAnswer: () => void;
};

export const InputTitle = ({ text }: { text: string }) => (
  <Text role="heading" style={styles.title}>
    {text}
  </Text>
);

export const AnswerButton = ({ onPress }: { onPress: () => void }) => (
  <RippleTouchable onPress={onPress} radius={5} style={styles.button}>
    <Text style={styles.buttonText}>Trả lời</Text>
  </RippleTouchable>
);

export type Field = ComponentRef<typeof TextInput>;

export const AnswerField = (props: TextInputProps & { ref?: Ref<Field> }) => (
  <TextInput
    multiline
    textAlignVertical="top"
    aria-label={props.placeholder}
    placeholderTextColor={COLORS.TEXT_HINT}
    {...props}
    style={styles.field}
  />
);

const styles = StyleSheet.create({
  title: {
    ...textStyle('bold', RFFonsize(14), COLORS.SHEET_INK),
    marginBottom: 14,
    textAlign: 'center',
  },
  button: {
    width: 200,
    height: 44,
    marginTop: 10,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: COLORS.SHEET_TEAL,
  },
  buttonText: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  field: {
    ...textStyle('regular', RFFonsize(14), COLORS.TEXT),
    height: 100,
    margin: 10,
    padding: 10,
    borderWidth: 1.5,
    borderRadius: 5,
    borderStyle: 'dashed',
    borderColor: COLORS.DARK_BLUE,
    backgroundColor: COLORS.SHEET_FIELD,
  },
});
