/** PDF homework: the sheets that belong to the sample documents, and what pupils put on them. */
import type { Answer } from './attempts.ts';
import type { Question } from './questions.ts';

/**
 * A question before it has its place in an assignment; the step fields are left out here.
 */
type Asked = Omit<Question, 'stepId' | 'stepIndex'>;

export interface Sheet {
  /** Names of its files in `sheets/`. */
  task: string;
  /**
   * Both names go without an extension, and files.ts holds a PDF under each of them.
   */
  solution: string;
  questions: Asked[];
}

/**
 * The right option counts from 0 to 3, as earlierSheetAnswer wraps around at 4.
 */
const choice = (answerOptionId: number, maxScore: number): Asked => ({
  typeAnswer: 0,
  answerOptionId,
  maxScore,
});
/**
 * Four statements, each with its own right answer, in the order in which the pupil's optionText
 * lists them.
 */
const statements = (maxScore: number): Asked => ({
  typeAnswer: 1,
  answerFreeText: ['true', 'false', 'true', 'false'],
  maxScore,
});
const number = (text: string, maxScore: number): Asked => ({
  typeAnswer: 5,
  answerFreeText: [text],
  maxScore,
});
const essay = (maxScore: number): Asked => ({ typeAnswer: 3, maxScore });

/**
 * Seven questions worth 4 × 1 + 2 + 2 + 2 = 10 points.
 */
const short: Sheet = {
  task: 'de-toan-9',
  solution: 'dap-an-toan-9',
  questions: [
    ...[1, 0, 2, 0].map(letter => choice(letter, 1)),
    statements(2),
    number('60', 2),
    essay(2),
  ],
};
/**
 * Forty questions that also add up to 10 points: 24 × 0.15 = 3.6, 6 × 0.4 = 2.4, 7 × 0.25 = 1.75
 * and 3 × 0.75 = 2.25. Change one score and another has to make up for it.
 */
const long: Sheet = {
  task: 'khao-sat-toan-9',
  solution: 'dap-an-khao-sat-toan-9',
  questions: [
    ...Array.from({ length: 24 }, (_, index) => choice(index % 4, 0.15)),
    ...Array.from({ length: 6 }, () => statements(0.4)),
    ...['12', '15', '32', '180', '32', '170', '12'].map(text => number(text, 0.25)),
    ...[0.75, 0.75, 0.75].map(essay),
  ],
};

export const sheetOf = ({ isLong }: { isLong?: true }): Sheet => (isLong ? long : short);

/** What a pupil put there long ago. Nearly everybody leaves something open. */
export const earlierSheetAnswer = (question: Question, photo: string): Answer | undefined => {
  const { stepId: id, stepIndex, typeAnswer, answerOptionId = 0, answerFreeText = [] } = question;
  // Leaves 3, 11, 19 and so on open. This goes before the wrong answers, so 27, which fits both
  // rules, is open.
  if (stepIndex % 8 === 3) return undefined;
  const isWrong = stepIndex % 5 === 2;
  switch (typeAnswer) {
    case 0:
      // The next option is the wrong one, and 3 wraps around to 0.
      return { id, optionId: [isWrong ? (answerOptionId + 1) % 4 : answerOptionId] };
    case 1:
      // Against the key true, false, true, false this is right, wrong, left empty and right.
      return { id, optionText: ['true', 'true', '', answerFreeText[3] ?? ''] };
    case 5:
      return { id, optionText: [isWrong ? '1' : (answerFreeText[0] ?? '')] };
    default:
      return {
        id,
        optionText: ['<p>MA = MB và OA = OB, nên MO là đường trung trực của AB.</p>'],
        imageAnswer: [photo, `${photo}?trang=2`],
      };
  }
};

/** The teacher's mark for an essay, in quarters of a point. */
export const essayMark = (maxScore: number) => ({
  score: Math.floor(maxScore * 3) / 4,
  scoreTeacher: Math.floor(maxScore * 3) / 4,
  percentRight: 75,
  contentNoteTeacher: '<p>Bài làm rõ ràng. Em nhớ nêu <b>lí do của từng bước</b> nhé!</p>',
});
