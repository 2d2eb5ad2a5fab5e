import type { Context } from '../core/routes.ts';
import { steady } from '../progress/seed.ts';
import { mixed } from './mixed.ts';
import { type Task, tasksOf } from './tasks.ts';

type Outcome = 'right' | 'wrong' | 'skipped';

export interface Attempt {
  /** By step id. */
  outcomes: Record<string, Outcome>;
  pauses: number;
}

/** How far pupils are before they answer anything here: always the same for the same pupil. */
function seededAttempt(userId: string, code: string): Attempt {
  const steps = tasksOf(code);
  const zeal = steady(`${userId} practises ${code}`);
  // Of their tests pupils have most still before them.
  const isUntouched = code.startsWith('KT-') && zeal < 0.6;
  const answered = isUntouched ? 0 : Math.floor(zeal * (steps.length + 1));
  const outcomeOf = ({ stepId }: Task): Outcome =>
    steady(`${userId} answers ${stepId}`) < 0.75 ? 'right' : 'wrong';
  return {
    outcomes: Object.fromEntries(
      steps.slice(0, answered).map(step => [step.stepId, outcomeOf(step)]),
    ),
    pauses: Math.floor(steady(`${userId} pauses ${code}`) * 3),
  };
}

type Who = Pick<Context, 'db' | 'account'>;

export function attemptOf({ db, account }: Who, code: string): Attempt {
  const key = `${account.userId} ${code}`;
  const isNew = Boolean(mixed[code]) || !db.progress.get(account.userId);
  const found =
    db.attempts.get(key) ?? (isNew ? startAfresh() : seededAttempt(account.userId, code));
  db.attempts.set(key, found);
  return found;
}

export const startAfresh = (): Attempt => ({ outcomes: {}, pauses: 0 });

export function figuresOf(who: Who, code: string) {
  const { outcomes, pauses } = attemptOf(who, code);
  const steps = tasksOf(code);
  const count = (outcome: Outcome) =>
    Object.values(outcomes).filter(value => value === outcome).length;
  const answered = Object.keys(outcomes).length;
  return {
    right: count('right'),
    wrong: count('wrong'),
    skipped: count('skipped'),
    answered,
    pauses,
    /** 0 to do, 1 doing, 2 done */
    status: answered === 0 ? 0 : answered < steps.length ? 1 : 2,
    percentComplete: Math.round((answered / steps.length) * 100),
    accuracy: answered ? Math.round((count('right') / answered) * 100) : 0,
    /** The step to go on with, or the first one of a finished practice. */
    next: steps.find(({ stepId }) => !outcomes[stepId]) ?? steps[0],
  };
}
