import type { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { type ColorScheme, getColorShema } from '@/shared/theme/editions';
import type { UserAnswerItem } from '@/store/answers/userAnswers';
import type { SchoolQuestion } from '@/store/exam-playing/types';
import { useAppSelector } from '@/store/hooks';
import { QuestionStrip, type StripCell, sectionBar } from '../shared/QuestionStrip';

/** An answer that was taken back leaves an entry without anything in it. */
const isAnswer = ({ dataOptionId, dataOptionText, imageAnswer, isSkip }: UserAnswerItem) =>
  Boolean(isSkip || dataOptionId?.length || dataOptionText?.some(Boolean) || imageAnswer?.length);

const DONE = 1;

const cellOf = (
  { stepId, status, indexSection }: SchoolQuestion,
  answer: UserAnswerItem | undefined,
  isCurrent: boolean,
  { colorPrimary, colorDanger }: ColorScheme,
): StripCell => {
  const cell = { stepId, isCurrent, hasDot: isCurrent, bar: sectionBar(indexSection) };
  if (answer && isAnswer(answer)) {
    const backgroundColor = answer.isSkip ? colorDanger : colorPrimary;
    return { ...cell, color: COLORS.WHITE, backgroundColor };
  }
  const open = { ...cell, barColor: COLORS.TEXT_OFF };
  if (isCurrent) {
    const look = { backgroundColor: COLORS.WHITE, borderColor: colorPrimary };
    return { ...open, ...look, color: colorPrimary };
  }
  const color = status === DONE ? COLORS.WHITE : COLORS.TEXT_OPEN;
  return { ...open, color, backgroundColor: COLORS.FILL_OPEN };
};

type Props = { typeApp: TypeApp; onPress: (stepId: StripCell['stepId']) => void };

export const ExamQuestionStrip = ({ typeApp, onPress }: Props) => {
  const { listQuestion, currentQuestion, userAnswer } = useAppSelector(state => state.examPlaying);
  const colors = getColorShema(typeApp);
  const answers = new Map(userAnswer.map(answer => [String(answer.stepId), answer]));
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
