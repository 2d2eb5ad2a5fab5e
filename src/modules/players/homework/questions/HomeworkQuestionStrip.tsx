import type { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { type ColorScheme, getColorShema } from '@/shared/theme/editions';
import type { AssigmentQuestion, AssigmentUserAnswer } from '@/store/assigment-playing/types';
import { useAppSelector } from '@/store/hooks';
import { QuestionStrip, type StripCell } from '../../shared/QuestionStrip';

/** An answer that was taken back leaves an entry without anything in it. */
const isAnswer = ({ optionId, optionText, linkAnswer }: AssigmentUserAnswer) =>
  Boolean(optionId?.length || optionText?.some(Boolean) || linkAnswer);

const DONE = 1;

export const cellOf = (
  { stepId, status }: AssigmentQuestion,
  answer: AssigmentUserAnswer | undefined,
  isCurrent: boolean,
  { colorPrimary, colorDanger }: ColorScheme,
): StripCell => {
  const cell = { stepId, isCurrent, hasDot: isCurrent };
  if (answer && isAnswer(answer)) {
    const backgroundColor = answer.isSkip ? colorDanger : colorPrimary;
    return { ...cell, color: COLORS.WHITE, backgroundColor };
  }
  if (isCurrent) {
    const look = { backgroundColor: COLORS.WHITE, borderColor: colorPrimary };
    return { ...cell, ...look, color: colorPrimary };
  }
  const color = status === DONE ? COLORS.WHITE : COLORS.TEXT_OPEN;
  return { ...cell, color, backgroundColor: COLORS.FILL_OPEN };
};

type Props = { typeApp: TypeApp; onPress: (stepId: StripCell['stepId']) => void };

export const HomeworkQuestionStrip = ({ typeApp, onPress }: Props) => {
  const { listQuestion, currentQuestion, userAnswerS3s } = useAppSelector(
    state => state.assigmentPlaying,
  );
  const colors = getColorShema(typeApp);
  const answers = new Map(userAnswerS3s.map(answer => [String(answer.id), answer]));
  const place = listQuestion.findIndex(
    ({ stepId }) => String(stepId) === String(currentQuestion?.stepId),
  );

  return (
    <QuestionStrip
      cells={listQuestion.map((question, index) =>
        cellOf(question, answers.get(String(question.stepId)), index === place, colors),
      )}
      onPress={onPress}
    />
  );
};
