import { StyleSheet, View } from 'react-native';
import { Unsettled } from '../../shared/Unsettled';
import { PlaceContext } from '../../shared/useSettled';
import { DotLoader } from './DotLoader';
import { EssayAnswerInput } from './inputs/EssayAnswerInput';
import { MultipleChoiceAnswerInput } from './inputs/MultipleChoiceAnswerInput';
import { NumberAnswerInput } from './inputs/NumberAnswerInput';
import type { AnswerInputProps } from './inputs/parts';
import { TrueFalseAnswerInput } from './inputs/TrueFalseAnswerInput';
import { TypeAnswerPDF } from './sheet';
import type { WaitingPhotos } from './useSheetAnswers';

type Props = AnswerInputProps & { isOpen: boolean; isLoading: boolean; photos: WaitingPhotos };

const Input = ({ isOpen, photos, ...props }: Omit<Props, 'isLoading'>) => {
  switch (props.question.typeAnswer) {
    case TypeAnswerPDF.MULTIPLE_CHOICE:
      return <MultipleChoiceAnswerInput {...props} />;
    case TypeAnswerPDF.TRUE_FALSE:
      return <TrueFalseAnswerInput {...props} />;
    case TypeAnswerPDF.INPUT_NUMBER:
      return <NumberAnswerInput {...props} isOpen={isOpen} />;
    case TypeAnswerPDF.ESSAY:
      return <EssayAnswerInput {...props} isOpen={isOpen} photos={photos} />;
    default:
      return null;
  }
};

/** The input for the chosen question; a new one for each. */
export const AnswerInputSwitch = ({ isLoading, ...props }: Props) => (
  <PlaceContext value={props.question.stepId}>
    <View style={styles.box}>
      <Input key={props.question.stepId} {...props} />
      <Unsettled />
      {isLoading && <DotLoader />}
    </View>
  </PlaceContext>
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
