import { StyleSheet, View } from 'react-native';
import { DotLoader } from './DotLoader';
import { type AddPhoto, EssayAnswerInput } from './inputs/EssayAnswerInput';
import { MultipleChoiceAnswerInput } from './inputs/MultipleChoiceAnswerInput';
import { NumberAnswerInput } from './inputs/NumberAnswerInput';
import type { AnswerInputProps } from './inputs/parts';
import { TrueFalseAnswerInput } from './inputs/TrueFalseAnswerInput';
import { TypeAnswerPDF } from './sheet';

type Props = AnswerInputProps & { isOpen: boolean; isLoading: boolean; addPhoto: AddPhoto };

const Input = ({ isOpen, addPhoto, ...props }: Omit<Props, 'isLoading'>) => {
  switch (props.question.typeAnswer) {
    case TypeAnswerPDF.MULTIPLE_CHOICE:
      return <MultipleChoiceAnswerInput {...props} />;
    case TypeAnswerPDF.TRUE_FALSE:
      return <TrueFalseAnswerInput {...props} />;
    case TypeAnswerPDF.INPUT_NUMBER:
      return <NumberAnswerInput {...props} isOpen={isOpen} />;
    case TypeAnswerPDF.ESSAY:
      return <EssayAnswerInput {...props} isOpen={isOpen} addPhoto={addPhoto} />;
    default:
      return null;
  }
};

/** The input for the chosen question; a new one for each. */
export const AnswerInputSwitch = ({ isLoading, ...props }: Props) => (
  <View style={styles.box}>
    <Input key={props.question.stepId} {...props} />
    {isLoading && <DotLoader />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingHorizontal: 30,
    paddingVertical: 28,
  },
});
