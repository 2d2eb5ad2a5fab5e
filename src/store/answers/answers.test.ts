/*
 * Pins down the pure helpers behind a pupil's answers: building one, merging it into a list,
 * choosing between a device's list and the file's, and deriving a proof string, an exam limit and
 * an action log. Expected lists often hold the input objects themselves, so their index shows
 * which source won. Whether 7 and '7' are the same step depends on the helper: merging keeps them
 * apart, the proof does not.
 */
import { AnswerS3Type } from '@/shared/constants/playerEnums';
import { generateStringQrcode, generateStringQrcodeAssigment } from './qrString';
import { isLessThanTwoThirds, updateUserActionLog } from './records';
import {
  getOptionDataAnswer,
  type UserAnswerItem,
  updateOrAddUserAnswerS3,
  updateUserAnswersWithLatest,
} from './userAnswers';

/**
 * `rest` is spread last, so an explicit `timeUpdate: undefined` overrides the default 1 and gives
 * an answer without a time.
 */
const item = (stepId: number | string, rest: Partial<UserAnswerItem> = {}): UserAnswerItem => ({
  stepId,
  isSkip: false,
  studentDoRight: null,
  timeUpdate: 1,
  ...rest,
});

test('an answer carries only what was given; an empty list takes an answer back', () => {
  const answer = getOptionDataAnswer({ stepId: 1, dataOptionId: [], dataOptionText: null });
  expect(answer).toEqual({ ...item(1), timeUpdate: expect.any(Number), dataOptionId: [] });
  // `toEqual` treats an undefined property like a missing one, so only the keys prove that null
  // left no field behind.
  expect(Object.keys(answer)).not.toContain('dataOptionText');
});

describe('one answer merged into the list', () => {
  const stored = [
    item(5),
    item(7, { dataOptionId: [1], dataOptionText: ['x'], imageAnswer: ['A'], isSkip: true }),
    item(9),
  ];

  test('replaces what it supplies and keeps the rest, in its place', () => {
    const merged = updateOrAddUserAnswerS3(
      stored,
      item(7, { dataOptionText: ['y'], timeUpdate: 4 }),
      AnswerS3Type.update,
    );
    // `isSkip` turns from true to false because `item` always supplies it; the option ids and the
    // picture stay because the new answer lacks them.
    expect(merged).toEqual([
      stored[0],
      item(7, { dataOptionId: [1], dataOptionText: ['y'], imageAnswer: ['A'], timeUpdate: 4 }),
      stored[2],
    ]);
    // The merge must not write into the stored answer it was given.
    expect(stored[1]?.dataOptionText).toEqual(['x']);
  });

  test.each([
    ['add', ['A', 'B']],
    ['update', ['B']],
  ] as const)('in mode %s its pictures give %j', (mode, pictures) => {
    const answer = item(7, { imageAnswer: ['B'] });
    const merged = updateOrAddUserAnswerS3(stored, answer, AnswerS3Type[mode]);
    expect(merged[1]?.imageAnswer).toEqual(pictures);
  });

  test('a picture stored outside a list is not lost', () => {
    const odd = [item(7, { imageAnswer: 'A' as unknown as string[] })];
    const merged = updateOrAddUserAnswerS3(odd, item(7, { imageAnswer: ['B'] }), AnswerS3Type.add);
    expect(merged[0]?.imageAnswer).toEqual(['A', 'B']);
  });

  test('a step of another type is another step', () => {
    const merged = updateOrAddUserAnswerS3(stored, item('7'), AnswerS3Type.update);
    expect(merged.map(({ stepId }) => stepId)).toEqual([5, 7, 9, '7']);
  });
});

test('restoring takes the newer answer of each step, and the file on a tie', () => {
  const device = [
    item(1, { timeUpdate: 5, dataOptionText: ['device'] }),
    item(2, { timeUpdate: 5, dataOptionText: ['device'] }),
    item(3, { timeUpdate: undefined, dataOptionText: ['device'] }),
    item(4),
  ];
  const file = [
    item(6),
    item(1, { timeUpdate: 9 }),
    item(1, { timeUpdate: 4 }),
    item(2, { timeUpdate: 5 }),
    item(3),
  ];
  // For step 1 the file's last entry counts: 4 loses to the device's 5, though 9 would have won.
  // Step 2 ties at 5, and step 3 has no time on the device, so the file wins both. The device's
  // order leads; step 6, known only to the file, follows.
  expect(updateUserAnswersWithLatest(device, file)).toEqual([
    device[0],
    file[3],
    file[4],
    device[3],
    file[0],
  ]);
  expect(updateUserAnswersWithLatest(null, file)).toEqual(file);
});

test('the proof holds a token for each question, whatever type its step id has', () => {
  const questions = [1, 2, 3, 4].map(stepId => ({ stepId }));
  const answers = [
    item('1', { dataOptionId: [12, 13], dataOptionText: ['both'] }),
    item(3, { dataOptionText: ['', 'Paris'] }),
    item(4, { dataOptionText: [''] }),
  ];
  expect(generateStringQrcode(4711, questions, answers)).toBe('4711.12137P');
  // The same answers under other field names must give the same proof.
  expect(
    generateStringQrcodeAssigment(
      4711,
      questions,
      answers.map(({ stepId, dataOptionId, dataOptionText }) => ({
        id: stepId,
        optionId: dataOptionId,
        optionText: dataOptionText,
      })),
    ),
  ).toBe('4711.12137P');
  expect(generateStringQrcode(4711, null as never, answers)).toBe('');
});

test('an exam may be handed in from two thirds of its time on', () => {
  // The limits are in seconds, the clock in milliseconds: two thirds of 300 is 200, so the limit
  // falls at 1200 s. At 1199.9 s, rounding to the nearest second would already let the exam
  // through.
  jest.useFakeTimers({ now: 1_199_900 });
  expect(isLessThanTwoThirds(1000, 1300)).toBe(true);
  jest.setSystemTime(1_200_000);
  expect(isLessThanTwoThirds(1000, 1300)).toBe(false);
  jest.useRealTimers();
});

test('an action log replaces the one of its attempt', () => {
  const logs = [
    { logId: 1, moves: 1 },
    { logId: 2, moves: 1 },
  ];
  // `toBe` demands the same array: the entry is replaced in place, and callers see their own list
  // change.
  expect(updateUserActionLog(logs, { logId: 1, moves: 2 })).toBe(logs);
  expect(logs.map(({ moves }) => moves)).toEqual([2, 1]);
  expect(updateUserActionLog(undefined, { logId: 1 })).toEqual([]);
});
