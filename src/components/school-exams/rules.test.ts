/*
 * Checks the pure rules behind the exam screens: the phase of an exam, the countdown text and the
 * choice of the pupil's record. The clock is faked, so each case sets its own instant.
 */
import type { ExamAnswerCache } from '@/store/answers/records';
import { countDown, getExamStepInfo } from './examPhase';
import { ownAttempt } from './ownAttempt';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const exam = { timeStart: 1_000, timeEnd: 2_000 };
const GREEN = '#28a745';

// Both ends belong to the running phase: 1000 and 2000 are inside, 999 and 2001 outside. With a
// NaN end the start still decides beforehand, and from 1000 on no comparison holds, which gives
// -1.
test.each([
  [999, exam, 0, '#ffc107'],
  [1_000, exam, 1, GREEN],
  [2_000, exam, 1, GREEN],
  [2_001, exam, 2, '#a4a4a4'],
  [1_500, { ...exam, isDone: true }, 1, 'purple'],
  [1_500, { ...exam, status: 4 }, 1, 'purple'],
  [1_500, { ...exam, status: 2 }, 1, GREEN],
  [999, { timeStart: 1_000, timeEnd: Number.NaN }, 0, '#ffc107'],
  [1_000, { timeStart: 1_000, timeEnd: Number.NaN }, -1, undefined],
])('at %d an exam of %o is in phase %d', (now, times, status, textColor) => {
  jest.setSystemTime(now * 1_000);
  expect(getExamStepInfo(times)).toMatchObject({ status, ...(textColor && { textColor }) });
});

// The first case needs every unit: 90061 is 86400 + 3600 + 60 + 1. A remainder of 0.9 is floored
// to 0 and counts as over.
test.each([
  [90_061, '1 ngày 1 giờ 1 phút 1 giây'],
  [86_405, '1 ngày 5 giây'],
  [3_600, '1 giờ'],
  [120, '2 phút'],
  [0.9, '00:00'],
  [-5, '00:00'],
])('%d seconds ahead read "%s"', (ahead, text) => {
  jest.setSystemTime(5_000_000);
  expect(countDown(5_000 + ahead)).toBe(text);
});

const attempt = (logId: string, timeUpdate: number, rest: object = {}): ExamAnswerCache => ({
  logId,
  timeUpdate,
  testId: 7,
  userId: 'u1',
  data: [],
  isDone: true,
  ...rest,
});

test("a device finds the pupil's own attempt, not an earlier one or another pupil's", () => {
  const records = [
    attempt('first', 1),
    attempt('newest', 3),
    attempt('second', 2),
    attempt('other pupil', 9, { userId: 'u2' }),
    attempt('other test', 9, { testId: 8 }),
  ];
  // The id is text here and a number in the records; they must match all the same.
  const asked = { testId: '7', userId: 'u1' };
  expect(ownAttempt(records, asked)?.logId).toBe('newest');
  expect(ownAttempt(records, { ...asked, logId: 'first' })?.logId).toBe('first');
  // Begun on another phone: what was handed in here before says nothing of it.
  expect(ownAttempt(records, { ...asked, logId: 'elsewhere' })).toBeUndefined();
});
