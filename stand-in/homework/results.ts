import { essayMark, sheetOf } from './answerSheets.ts';
import {
  type Answer,
  answersOf,
  attemptOf,
  type HomeworkAttempt,
  isMarked,
  type Who,
} from './attempts.ts';
import { type Assignment, Content, isPhotographed } from './catalogue.ts';
import { inGroups } from './questionPages.ts';
import { hasSheet, type Question, questionsOf } from './questions.ts';

const MARKED = 4;
const PHOTOS_SCORE = 8;

/** Share of a question that was answered right, 0 to 1. */
function shareOf(question: Question, answer: Answer | undefined): number {
  const { answerOptionId, answerFreeText } = question;
  if (!answer) return 0;
  if (answerFreeText && question.hasOneText) {
    return Number(answerFreeText.includes(answer.optionText?.[0]?.trim() ?? ''));
  }
  if (answerFreeText) {
    const right = answerFreeText.filter(
      (text, place) => answer.optionText?.[place]?.trim() === text,
    );
    return right.length / answerFreeText.length;
  }
  return answerOptionId !== undefined && String(answer.optionId?.[0]) === String(answerOptionId)
    ? 1
    : 0;
}

const gradeQuestion = (question: Question, answers: Answer[]) => {
  const answer = answers.find(({ id }) => id === question.stepId);
  const share = shareOf(question, answer);
  const isEssay = question.typeAnswer === 3;
  return {
    dataStandard: {
      ...question,
      userOptionId: answer?.optionId ?? [],
      userOptionText: answer?.optionText ?? [],
      userImageAnswer: answer?.imageAnswer ?? [],
      linkAnswer: answer?.linkAnswer,
      numberQuestion: question.stepIndex + 1,
      // Nobody says right or wrong of an essay.
      rightAnswer: question.typeAnswer === 3 ? undefined : share === 1,
      percentRight: Math.round(share * 100),
      score: question.maxScore * share,
      ...(isEssay && answer && essayMark(question.maxScore)),
      status: answer ? 1 : 0,
      options: question.options?.map(option => ({
        ...option,
        userSelected: String(answer?.optionId?.[0]) === String(option.idOption),
      })),
    },
  };
};

export const figuresOf = (who: Who, assignment: Assignment, attempt: HomeworkAttempt) => {
  const answers = answersOf(who, attempt);
  const data = questionsOf(assignment).map(question => gradeQuestion(question, answers));
  const totalCorrect = data.filter(({ dataStandard }) => dataStandard.rightAnswer).length;
  const duration = (attempt.submitTime ?? attempt.startTime) - attempt.startTime;
  const hasTeachersMark = isPhotographed(assignment) && isMarked(assignment, attempt);
  return {
    data: inGroups(data.map(({ dataStandard }) => dataStandard)),
    totalQuestion: data.length,
    totalCorrect,
    totalIncorrect: data.length - totalCorrect,
    totalScore: hasTeachersMark
      ? PHOTOS_SCORE
      : data.reduce((sum, { dataStandard }) => sum + dataStandard.score, 0),
    accuracy: data.length ? Math.round((totalCorrect / data.length) * 100) : 0,
    speed: duration ? data.length / duration : 0,
    duration,
  };
};

type Mark = [top: number, left: string | number, correct: 1 | 2];

/** Ticks and crosses. The height is in hundredths of the page; a bare number from the left is pixels. */
const MARKS: Record<string, Mark[]> = {
  'bai-lam': [
    [22, '68%', 1],
    [40, '80%', 1],
    [54, '78%', 2],
  ],
  'unit-2-trang-1': [
    [13, 8, 1],
    [22, 8, 1],
    [31, 8, 2],
    [40, 8, 1],
  ],
  'unit-2-trang-2': [
    [13, 8, 1],
    [31, 8, 2],
  ],
};

const NOTES: Record<number, string> = {
  [Content.camera]: 'Em trình bày rõ ràng. Bài 3 nhớ bình phương bán kính nhé!',
  [Content.image]: 'Well done! Em xem lại thì của động từ ở câu 3 và câu cuối nhé.',
};

const pageOf = (imgSrc: string) => ({
  imgSrc,
  points: (MARKS[imgSrc.replace(/.*\/|\.png$/g, '')] ?? []).map(([top, left, correct]) => ({
    top: `${top}%`,
    left,
    correct,
  })),
});

export function resultOf(who: Who, assignment: Assignment) {
  const attempt = attemptOf(who, assignment);
  if (!attempt?.submitTime) return undefined;
  const file = (name: string) => `${who.origin}/storage/homework/${name}`;
  const { task, solution } = sheetOf(assignment);
  const marked = isPhotographed(assignment) && isMarked(assignment, attempt);
  return {
    name: assignment.name,
    assignmentType: assignment.exam ? 1 : 0,
    ...figuresOf(who, assignment, attempt),
    listFile: hasSheet(assignment) || isPhotographed(assignment) ? [file(`${task}.pdf`)] : [],
    answerFile: hasSheet(assignment) ? file(`${solution}.pdf`) : '',
    ...(marked && {
      status: MARKED,
      noteTeacher: NOTES[assignment.content],
    }),
    jsonData: JSON.stringify(
      attempt.photos.map(imgSrc => (marked ? pageOf(imgSrc) : { imgSrc, points: [] })),
    ),
  };
}
