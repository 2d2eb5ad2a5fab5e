import { StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { LETTERS } from '../sheet';
import { AnswerButton, type AnswerInputProps, InputTitle } from './parts';

const MARKS = [
  ['true', 'Đúng'],
  ['false', 'Sai'],
] as const;

/** Four statements. One without a mark stays open. */
export const TrueFalseAnswerInput = ({ question, onChange, onAnswer }: AnswerInputProps) => {
  const marks = LETTERS.map((_, place) => question.optionText?.[place] ?? '');
  const answer = () => {
    onChange({ optionText: marks });
    onAnswer();
  };
  return (
    <>
      <InputTitle text="Đáp Án" />
      <BounceInView style={styles.rows}>
        {LETTERS.map((letter, place) => (
          <View key={letter} style={styles.row}>
            <View style={styles.letter}>
              <Text style={styles.chosenText}>{letter}</Text>
            </View>
            {MARKS.map(([mark, label]) => {
              const isChosen = marks[place] === mark;
              return (
                <RippleTouchable
                  key={mark}
                  radius={5}
                  hitSlop={6}
                  aria-label={`${letter}: ${label}`}
                  aria-selected={isChosen}
                  onPress={() =>
                    onChange({
                      optionText: marks.map((old, other) => (other === place ? mark : old)),
                    })
                  }
                  style={[shadowStyle.shadowBtn, styles.mark, isChosen && styles.chosen]}
                >
                  <Text style={isChosen ? styles.chosenText : styles.text}>{label}</Text>
                </RippleTouchable>
              );
            })}
          </View>
        ))}
      </BounceInView>
      <AnswerButton onPress={answer} />
    </>
  );
};

const styles = StyleSheet.create({
  rows: { width: '100%', maxWidth: 420, alignSelf: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 14,
  },
  letter: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.DARK_BLUE,
  },
  mark: {
    width: 72,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.SHEET_OPEN,
  },
  chosen: { backgroundColor: COLORS.SHEET_CHOSEN },
  text: textStyle('bold', 14, COLORS.DARK_BLUE),
  chosenText: textStyle('bold', 14, COLORS.WHITE),
});
