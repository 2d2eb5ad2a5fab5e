import { HttpError } from '../core/reply.ts';
import type { Context } from '../core/routes.ts';
import { presign } from '../storage/routes.ts';
import type { StepAnswer } from './material.ts';

/** One pupil's work on a practice or a section. */
export interface IeltsAttempt {
  /** Unix seconds. */
  startTime: number;
  /** Once handed in. */
  answers?: StepAnswer[];
}

type Who = Pick<Context, 'db' | 'account' | 'now'>;

const keyOf = ({ account }: Who, id: string) => `${account.userId} ${id}`;

export const attemptOf = (who: Who, id: string) => who.db.ieltsAttempts.get(keyOf(who, id));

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

export const answersOf = (who: Who, id: string): StepAnswer[] => {
  const answers = attemptOf(who, id)?.answers;
  if (!answers) throw new HttpError(404, 'Bài này chưa được nộp');
  return answers;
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
