import { recordError } from '@/platform/crash-reporting';
import { keyValueStore } from '@/platform/key-value-store';
import { DEVICE_KEYS } from '@/shared/storage/deviceStorage';
import type { TestAnswerBody } from '../test-playing/types';

/** What the server hasn't got of one attempt at a test. */
export interface UnsentAnswers {
  /** Of the attempt, in Unix seconds: a test that was begun anew ends at another time. */
  endTime: number;
  /** By step. */
  answers: Record<string, TestAnswerBody>;
}

type Tests = Record<string, UnsentAnswers>;

/** Seconds. Servers that work the end out for each reply may differ a little. */
const TOLERANCE = 60;
export const isSameEnd = (one: number, other: number) => Math.abs(one - other) < TOLERANCE;

const keyOf = (userId: string) => DEVICE_KEYS.unsentAnswers + userId;

const readTests = async (userId: string): Promise<Tests> => {
  const text = await keyValueStore.getItem(keyOf(userId));
  try {
    return JSON.parse(text ?? '{}') ?? {};
  } catch {
    return {};
  }
};

let last: Promise<unknown> = Promise.resolve();

/** One change after another: each reads the whole record. One that can't be read stays as it is. */
const change = (userId: string, edit: (tests: Tests) => void) => {
  last = last
    .then(async () => {
      const tests = await readTests(userId);
      edit(tests);
      if (Object.keys(tests).length === 0) await keyValueStore.removeItem(keyOf(userId));
      else await keyValueStore.setItem(keyOf(userId), JSON.stringify(tests));
    })
    .catch(error => recordError(error, 'Unsent answers'));
};

export type UnsentRecord = ReturnType<typeof unsentRecord>;

/** A pupil's unsent answers to one test, kept on the device: the phone may end the app at any time. */
export const unsentRecord = (userId: string, testId: string) => ({
  async read(): Promise<UnsentAnswers | undefined> {
    await last;
    return (await readTests(userId))[testId];
  },
  keep(body: TestAnswerBody, endTime: number): void {
    change(userId, tests => {
      const known = tests[testId];
      const answers = known && isSameEnd(known.endTime, endTime) ? known.answers : {};
      tests[testId] = { endTime, answers: { ...answers, [String(body.stepId)]: body } };
    });
  },
  /** It has arrived. */
  drop({ stepId }: TestAnswerBody): void {
    change(userId, tests => {
      delete tests[testId]?.answers[String(stepId)];
      if (Object.keys(tests[testId]?.answers ?? {}).length === 0) delete tests[testId];
    });
  },
  clear(): void {
    change(userId, tests => {
      delete tests[testId];
    });
  },
});

/** The tests to which this pupil's answers are still waiting here. */
export const testsWithUnsentAnswers = async (userId: string): Promise<string[]> => {
  await last;
  return Object.keys(await readTests(userId));
};
