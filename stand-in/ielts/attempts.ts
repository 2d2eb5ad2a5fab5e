import { HttpError } from '../core/reply.ts';
import type { Context } from '../core/routes.ts';
import { presign } from '../storage/routes.ts';
import type { HandedIn, StepAnswer } from './material.ts';
import { sampleWork } from './states.ts';

/** One pupil's work on a practice or a section. */
export interface IeltsAttempt extends Partial<HandedIn> {
  /** Unix seconds. */
  startTime: number;
  /** Key of its own answer file: "Redo" begins with nothing. */
  file: string;
}

type Who = Pick<Context, 'db' | 'now'> & { account: { userId: string } };

const keyOf = ({ account }: Who, id: string) => `${account.userId} ${id}`;

function begin(who: Who, id: string, startTime: number, work?: Partial<HandedIn>): void {
  const file = `answers/ielts/${who.account.userId}/${id}-${startTime}.json`;
  who.db.ieltsAttempts.set(keyOf(who, id), { startTime, file, ...work });
}

export function attemptOf(who: Who, id: string): IeltsAttempt | undefined {
  const key = keyOf(who, id);
  const work = sampleWork(id);
  if (work && !who.db.ieltsAttempts.has(key)) {
    begin(who, id, Math.floor(who.now() / 1000) - 300, work);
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
  // Two attempts never begin in one second: by it the app tells them apart.
  begin(who, id, Math.max(Math.floor(who.now() / 1000), (running?.startTime ?? 0) + 1));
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
export const answerFile = (who: Who & Pick<Context, 'origin'>, id: string) => {
  const { file } = attemptOf(who, id) ?? {};
  if (!file) throw new HttpError(400, 'Bài này chưa được bắt đầu');
  return {
    fileAnswerUser: `${who.origin}/storage/${file}`,
    preSignedUrlAnswerUser: presign(who.origin, file),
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
