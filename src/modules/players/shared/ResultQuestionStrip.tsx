import { COLORS } from '@/shared/theme/colors';
import { getRightAnswerStatus } from '@/store/players/rightAnswer';
import type { ResultQuestion } from '@/store/test-result/types';
import { QuestionStrip, type StripCell } from './QuestionStrip';

const RIGHT = COLORS.LIME;
const WRONG = COLORS.CRIMSON;
/** Skipped, or not marked at all. */
const OPEN = COLORS.FADE_BLUE;

export const resultCellOf = (question: ResultQuestion): StripCell => {
  const { stepId = '', rightAnswer, typeAnswer, userOptionText, isActive = false } = question;
  const isRight = getRightAnswerStatus(rightAnswer, typeAnswer, userOptionText);
  return {
    stepId,
    color: COLORS.WHITE,
    backgroundColor: isRight ? RIGHT : isRight === false ? WRONG : OPEN,
    isCurrent: isActive,
    bar: isActive ? 12 : undefined,
  };
};

type Props<Question extends ResultQuestion> = {
  questions: Question[];
  cellOf?: (question: Question) => StripCell;
  onSelect: (choice: { stepId: StripCell['stepId']; index: number }) => void;
};

/** A result's questions: right, wrong or open. */
export const ResultQuestionStrip = <Question extends ResultQuestion>({
  questions,
  cellOf = resultCellOf,
  onSelect,
}: Props<Question>) => (
  <QuestionStrip
    cells={questions.map(cellOf)}
    onPress={(stepId, index) => onSelect({ stepId, index })}
  />
);
