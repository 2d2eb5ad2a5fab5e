import type { TypeApp } from '@/shared/constants/playerEnums';
import { isSameId } from '@/shared/ids';
import { COLORS } from '@/shared/theme/colors';
import { getColorShema } from '@/shared/theme/editions';
import { useAppSelector } from '@/store/hooks';
import type { TestQuestionEntry } from '@/store/test-playing/types';
import { QuestionStrip, type StripCell } from '../shared/QuestionStrip';

const ANSWERED = 1;
/** As the star on the page reads them. */
const MARKED = [2, 4];

export const cellOf = (
  { stepId, status }: TestQuestionEntry,
  isCurrent: boolean,
  colorPrimary: string,
): StripCell => {
  const cell = { stepId, isCurrent, hasDot: MARKED.includes(status) };
  if (status === ANSWERED) {
    return {
      ...cell,
      color: COLORS.WHITE,
      backgroundColor: isCurrent ? COLORS.DEEP_ORANGE : colorPrimary,
    };
  }
  return isCurrent
    ? { ...cell, color: colorPrimary, backgroundColor: COLORS.WHITE, borderColor: colorPrimary }
    : { ...cell, color: COLORS.TEXT_OPEN, backgroundColor: COLORS.FILL_OPEN };
};

type Props = { typeApp: TypeApp; onPress: (stepId: StripCell['stepId']) => void };

export const TestQuestionStrip = ({ typeApp, onPress }: Props) => {
  const { listQuestion, currentQuestion } = useAppSelector(state => state.testPlaying);
  const { colorPrimary } = getColorShema(typeApp);
  const place = listQuestion.findIndex(({ stepId }) => isSameId(stepId, currentQuestion?.stepId));

  return (
    <QuestionStrip
      cells={listQuestion.map((entry, index) => cellOf(entry, index === place, colorPrimary))}
      onPress={onPress}
    />
  );
};
