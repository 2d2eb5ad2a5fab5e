import { HttpError } from '../core/reply.ts';
import type { Context } from '../core/routes.ts';
import { figuresOf, attemptOf as scoresOf } from '../practice/attempts.ts';
import { type Given, groupOf, isRight, optionsOf, type Task, tasksOf } from '../practice/tasks.ts';
import { findTest } from './catalogue.ts';

/** Times in Unix seconds. */
export interface TestAttempt {
  endTime: number;
  /** What the pupil sent last, by step id. */
  answers: Record<string, Given & { isSkip?: boolean }>;
  /** Steps to look at again. */
  marked: Set<string>;
  isDone: boolean;
}

type Who = Pick<Context, 'db' | 'account' | 'now' | 'origin'>;

const DONE = 2;
/** For what was sent in the last second and came over a slow line. */
const GRACE = 60;

export const seconds = ({ now }: Pick<Who, 'now'>) => Math.floor(now() / 1000);
const keyOf = ({ account }: Pick<Who, 'account'>, testId: string) => `${account.userId} ${testId}`;

/** Tests that pupils took before they came here: only scores are known, so we make up the answers. */
function seededAnswer({ stepId, right }: Task, isCorrect: boolean): Given {
  if (!('option' in right)) return {};
  return { dataOptionId: [`${stepId}-${isCorrect ? right.option : (right.option + 1) % 4}`] };
}

const begin = (who: Who, testId: string): TestAttempt => ({
  endTime: seconds(who) + findTest(testId).duration * 60,
  answers: {},
  marked: new Set(),
  isDone: false,
});

export function attemptOf(who: Who, testId: string): TestAttempt {
  const key = keyOf(who, testId);
  const known = who.db.tests.get(key);
  if (known) return known;
  const { outcomes } = scoresOf(who, testId);
  const attempt = begin(who, testId);
  attempt.isDone = figuresOf(who, testId).status === DONE;
  for (const task of tasksOf(testId)) {
    const outcome = outcomes[task.stepId];
    if (outcome) attempt.answers[task.stepId] = seededAnswer(task, outcome === 'right');
  }
  who.db.tests.set(key, attempt);
  return attempt;
}

export function start(who: Who, testId: string) {
  findTest(testId);
  who.db.tests.set(keyOf(who, testId), begin(who, testId));
}

/** 0 not started, 1 in progress, 2 finished */
export const statusOf = (who: Pick<Who, 'db' | 'account'>, testId: string): number => {
  const attempt = who.db.tests.get(keyOf(who, testId));
  if (attempt) return attempt.isDone ? DONE : 1;
  return figuresOf(who, testId).status;
};

export const taskOf = (stepId: string, origin: string) => {
  const testId = stepId.replace(/\.\d+$/, '');
  const task = tasksOf(testId, origin).find(one => one.stepId === stepId);
  if (!task) throw new HttpError(404, `Không có câu hỏi "${stepId}"`);
  return { testId, task };
};

export const isAnswered = (attempt: TestAttempt, stepId: string): boolean => {
  const answer = attempt.answers[stepId];
  return Boolean(answer && !answer.isSkip);
};

export const markOf = (attempt: TestAttempt, stepId: string): number =>
  attempt.marked.has(stepId) ? 2 : Number(isAnswered(attempt, stepId));

/** Keeps an answer and tells the next step, if there is one. */
export function answer(who: Who, stepId: string, given: TestAttempt['answers'][string]) {
  const { testId } = taskOf(stepId, who.origin);
  const attempt = attemptOf(who, testId);
  if (attempt.isDone) throw new HttpError(400, 'Bài kiểm tra đã được nộp');
  if (seconds(who) > attempt.endTime + GRACE) throw new HttpError(400, 'Đã hết giờ làm bài');
  attempt.answers[stepId] = given;
  const steps = tasksOf(testId);
  const place = steps.findIndex(step => step.stepId === stepId);
  const next = steps[place + 1];
  return next ? { stepid: next.stepId } : {};
}

/** Nobody but a teacher can judge an essay or a voice. */
const isMarked = ({ right }: Task) => !('self' in right || 'spoken' in right);

const resultOf = (attempt: TestAttempt, task: Task) => {
  const given = attempt.answers[task.stepId] ?? {};
  return { given, rightAnswer: isMarked(task) ? isRight(task, given) : undefined };
};

export function finish(who: Who, testId: string) {
  const attempt = attemptOf(who, testId);
  attempt.isDone = true;
  const { outcomes } = scoresOf(who, testId);
  for (const task of tasksOf(testId)) {
    const isCorrect = resultOf(attempt, task).rightAnswer;
    const isSkipped = !isAnswered(attempt, task.stepId);
    outcomes[task.stepId] = isSkipped ? 'skipped' : isCorrect ? 'right' : 'wrong';
  }
}

const recordOf = (who: Who, testId: string, task: Task) => {
  const attempt = attemptOf(who, testId);
  const given = attempt.answers[task.stepId];
  return {
    ...task.question,
    stepId: task.stepId,
    stepIndex: task.number - 1,
    numberQuestion: 70_000 + task.number,
    subjectId: findTest(testId).subjectId,
    options: optionsOf(task),
    userOptionId: given?.dataOptionId ?? [],
    userOptionText: given?.dataOptionText ?? [],
    statusStep: markOf(attempt, task.stepId),
  };
};

/** A question as the player gets it: alone, or with the others about the same passage. */
export function detailOf(who: Who, testId: string, stepId: string) {
  const { task } = taskOf(stepId, who.origin);
  const timed = (one: Task) => ({
    ...recordOf(who, testId, one),
    endTimeByTest: attemptOf(who, testId).endTime,
    serverTime: seconds(who),
  });
  const group = groupOf(tasksOf(testId, who.origin), task);
  return group.length === 0
    ? { typeData: 0, dataStandard: timed(task) }
    : {
        typeData: 1,
        dataMaterial: { datas: group.map(timed), dataMix: { contentHtml: task.passage } },
      };
}

/** All questions with their marks; those about one passage together. */
export function resultsOf(who: Who, testId: string) {
  const attempt = attemptOf(who, testId);
  const tasks = tasksOf(testId, who.origin);
  const marked = (task: Task) => {
    const { right, explain } = task;
    const { given, rightAnswer } = resultOf(attempt, task);
    return {
      ...recordOf(who, testId, task),
      rightAnswer,
      explain,
      options: optionsOf(task)?.map(option => ({
        ...option,
        userSelected: given.dataOptionId?.[0] === option.idOption,
      })),
      answerOptionId: 'option' in right ? `${task.stepId}-${right.option}` : undefined,
      answerFreeText: 'texts' in right ? right.texts : 'oneOf' in right ? right.oneOf : undefined,
    };
  };
  return {
    totalCorrects: tasks.filter(task => resultOf(attempt, task).rightAnswer).length,
    totalQuestion: tasks.length,
    listQuestion: tasks.flatMap(task => {
      const group = groupOf(tasks, task);
      if (group.length === 0) return { typeData: 0, dataStandard: marked(task) };
      if (group[0] !== task) return [];
      const dataMix = { contentHtml: task.passage };
      return { typeData: 1, dataMaterial: { data: group.map(marked), dataMix } };
    }),
  };
}
