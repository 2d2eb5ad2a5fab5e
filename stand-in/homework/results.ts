import {
  type Answer,
  answersOf,
  attemptOf,
  type HomeworkAttempt,
  isMarked,
  type Who,
} from './attempts.ts';
import { type Assignment, Content } from './catalogue.ts';
import { hasSheet, type Question, questionsOf } from './questions.ts';

const MARKED = 4;

/** Share of a question that was answered right, 0 to 1. */
function shareOf(question: Question, answer: Answer | undefined): number {
  const { answerOptionId, answerFreeText } = question;
  if (!answer) return 0;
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
  return {
    dataStandard: {
      ...question,
      userOptionId: answer?.optionId ?? [],
      userOptionText: answer?.optionText ?? [],
      userImageAnswer: answer?.imageAnswer ?? [],
      rightAnswer: share === 1,
      percentRight: Math.round(share * 100),
      score: question.maxScore * share,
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
  return {
    data,
    totalQuestion: data.length,
    totalCorrect,
    totalIncorrect: data.length - totalCorrect,
    totalScore: data.reduce((sum, { dataStandard }) => sum + dataStandard.score, 0),
    accuracy: data.length ? Math.round((totalCorrect / data.length) * 100) : 0,
    speed: duration ? data.length / duration : 0,
    duration,
  };
};

/** A tick behind each right step, a cross behind the forgotten square. */
const marks = [
  { top: '220px', left: '250px', correct: 1 },
  { top: '328px', left: '350px', correct: 1 },
  { top: '436px', left: '330px', correct: 2 },
];

export function resultOf(who: Who, assignment: Assignment) {
  const attempt = attemptOf(who, assignment);
  if (!attempt?.submitTime) return undefined;
  const file = (name: string) => `${who.origin}/storage/homework/${name}`;
  const isPhotographed = assignment.content === Content.camera;
  const marked = isPhotographed && isMarked(assignment);
  return {
    name: assignment.name,
    assignmentType: assignment.exam ? 1 : 0,
    ...figuresOf(who, assignment, attempt),
    listFile: hasSheet(assignment) || isPhotographed ? [file('de-toan-9.pdf')] : [],
    answerFile: hasSheet(assignment) ? file('dap-an-toan-9.pdf') : '',
    ...(marked && {
      status: MARKED,
      totalScore: 8,
      noteTeacher: 'Em trình bày rõ ràng. Bài 3 nhớ bình phương bán kính nhé!',
    }),
    jsonData: JSON.stringify(
      attempt.photos.map(imgSrc => ({ imgSrc, points: marked ? marks : [] })),
    ),
  };
}
