import type { TypeApp } from '@/shared/constants/playerEnums';
import { isSameId } from '@/shared/ids';
import { COLORS } from '@/shared/theme/colors';
import { getColorShema } from '@/shared/theme/editions';
import { type StoredAnswer, stepOf } from '@/store/answers/merge';
import { QuestionStrip, type StripCell, sectionBar } from './QuestionStrip';

const DONE = 1;

interface Question {
  stepId: StripCell['stepId'];
  status?: number;
  indexSection?: number;
}

type Props<Answer> = {
  typeApp: TypeApp;
  questions: readonly Question[];
  current: Question;
  answers: readonly Answer[];
  /** An answer that was taken back leaves an entry without anything in it. */
  isGiven: (answer: Answer) => boolean;
  hasSections?: boolean;
  onPress: (stepId: StripCell['stepId']) => void;
};

/** The questions of a homework or an exam: which are answered, and which one is on screen. */
export const AnswerStrip = <Answer extends StoredAnswer & { isSkip?: boolean }>({
  typeApp,
  questions,
  current,
  answers,
  isGiven,
  hasSections = false,
  onPress,
}: Props<Answer>) => {
  const { colorPrimary, colorDanger } = getColorShema(typeApp);
  const given = new Map(answers.filter(isGiven).map(answer => [stepOf(answer), answer]));

  const cellOf = ({ stepId, status, indexSection }: Question): StripCell => {
    const isCurrent = isSameId(stepId, current.stepId);
    const cell = {
      stepId,
      isCurrent,
      hasDot: isCurrent,
      bar: hasSections ? sectionBar(indexSection) : undefined,
    };
    const answer = given.get(String(stepId));
    if (answer) {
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

  return <QuestionStrip cells={questions.map(cellOf)} onPress={onPress} />;
};
