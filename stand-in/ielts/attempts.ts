import { HttpError } from '../core/reply.ts';
import type { Context } from '../core/routes.ts';
import { presign } from '../storage/routes.ts';
import type { HandedIn, StepAnswer } from './material.ts';
import { sampleWork } from './states.ts';

/** One pupil's work on a practice or a section. */
export interface IeltsAttempt extends Partial<HandedIn> {
  /** Unix seconds. */
  startTime: number;
}

type Who = Pick<Context, 'db' | 'account' | 'now'>;

const keyOf = ({ account }: Who, id: string) => `${account.userId} ${id}`;

export function attemptOf(who: Who, id: string): IeltsAttempt | undefined {
  const key = keyOf(who, id);
  const work = sampleWork(id);
  if (work && !who.db.ieltsAttempts.has(key)) {
    who.db.ieltsAttempts.set(key, { startTime: Math.floor(who.now() / 1000) - 300, ...work });
  }
  return who.db.ieltsAttempts.get(key);
}

/** 0 new, 1 in progress, 2 or 3 completed, by the list that shows it. */
export const statusOf = (who: Who, id: string, completed: number) => {
  const attempt = attemptOf(who, id);
  if (!attempt) return 0;
  return attempt.answers ? completed : 1;
};

/** Goes on with work that isn't handed in; starts afresh after that. */
export function startAttempt(who: Who, id: string): void {
  const running = attemptOf(who, id);
  if (running && !running.answers) return;
  who.db.ieltsAttempts.set(keyOf(who, id), { startTime: Math.floor(who.now() / 1000) });
}

export function handIn(who: Who, id: string, answers: StepAnswer[]): void {
  const attempt = attemptOf(who, id);
  if (!attempt) throw new HttpError(400, 'Bài này chưa được bắt đầu');
  attempt.answers = answers;
}

export const workOf = (who: Who, id: string): HandedIn => {
  const { answers, isMarkedByTeacher } = attemptOf(who, id) ?? {};
  if (!answers) throw new HttpError(404, 'Bài này chưa được nộp');
  return { answers, isMarkedByTeacher };
};

/** Where the answers are kept until they are handed in. */
export const answerFile = (
  { account, origin }: Pick<Context, 'account' | 'origin'>,
  id: string,
) => {
  const key = `answers/ielts/${account.userId}/${id}.json`;
  return {
    fileAnswerUser: `${origin}/storage/${key}`,
    preSignedUrlAnswerUser: presign(origin, key),
  };
};

export const answerList = [
  {
    stepId: 'string',
    dataOptionText: 'list',
    isSkip: 'boolean?',
    studentDoRight: 'any?',
  },
] as const;
