import { StyleSheet, Text } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { LETTERS, letterOf } from '../sheet';
import { type AnswerInputProps, InputTitle } from './parts';

/** A letter is an answer at once. */
export const MultipleChoiceAnswerInput = ({ question, onChange, onAnswer }: AnswerInputProps) => {
  const chosen = letterOf(question.optionId);
  const choose = (index: number) => {
    onChange({ optionId: [index] });
    onAnswer();
  };
  return (
    <>
      <InputTitle text="Đáp Án" />
      <BounceInView style={styles.row}>
        {LETTERS.map((letter, index) => (
          <RippleTouchable
            key={letter}
            radius={5}
            aria-selected={letter === chosen}
            onPress={() => choose(index)}
            style={[shadowStyle.shadowBtn, styles.letter, letter === chosen && styles.chosen]}
          >
            <Text style={[styles.text, letter === chosen && styles.chosenText]}>{letter}</Text>
          </RippleTouchable>
        ))}
      </BounceInView>
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  letter: {
    width: '30%',
    height: 60,
    marginVertical: 10,
    marginHorizontal: '10%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.SHEET_OPEN,
  },
  chosen: { backgroundColor: COLORS.SHEET_CHOSEN },
  text: textStyle('bold', 15, COLORS.SHEET_INK),
  chosenText: { color: COLORS.WHITE },
});
