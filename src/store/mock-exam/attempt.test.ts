import * as attempt from './attempt';
import type { MockExamAnswerRecord, MockExamConfigFile, MockExamQuestion } from './types';

const question = (stepId: string | number) => ({ stepId, typeAnswer: 0 }) as MockExamQuestion;
const fileOf = (data: unknown) => ({ data }) as MockExamConfigFile;

test('a group gives one question after another, each with what they share', () => {
  const group = {
    contentHtml: '<p>Chung</p>',
    urlMedia: 'a.mp3',
    data: [question(2), question(3)],
  };
  const questions = attempt.questionsOf(
    fileOf([
      { dataStandard: question(1), contentHtml: 'riêng', dataMaterial: group },
      { dataStandard: null, dataMaterial: null },
      { dataStandard: question(4), dataMaterial: { data: null } },
      { dataStandard: {}, dataMaterial: { data: [question(5)] } },
    ]),
  );
  expect(
    questions.map(({ dataStandard, contentHtml, urlMedia }) => [
      dataStandard.stepId,
      contentHtml,
      urlMedia,
    ]),
  ).toEqual([
    [1, 'riêng', undefined],
    [2, '<p>Chung</p>', 'a.mp3'],
    [3, '<p>Chung</p>', 'a.mp3'],
    [4, undefined, undefined],
    [5, undefined, undefined],
  ]);
  expect(attempt.questionsOf(fileOf(undefined))).toEqual([]);
  expect(() => attempt.questionsOf(fileOf([{ dataStandard: { typeAnswer: 0 } }]))).toThrow();
});

test('a test lasts minutes up to 240, seconds above; a third of it must be over', () => {
  expect([45, 240, 241].map(attempt.secondsOf)).toEqual([2_700, 14_400, 241]);
  expect(() => attempt.secondsOf(null)).toThrow();
  // The last one after the device's clock was put back.
  const answers = [3_600, 2_400, 2_399, 90_000].map(left => attempt.isTooEarly(left, 3_600));
  expect(answers).toEqual([true, true, false, false]);
});

const empty: MockExamAnswerRecord = { testId: 't', logId: 'l', idFile: 'f', data: [] };
const blank = { dataOptionId: [], dataOptionText: [], imageAnswer: [], studentDoRight: true };

test('each question has one answer; what was taken back stays, photos are as they are now', () => {
  let record = attempt.withAnswer(empty, 7, {}, true);
  record = attempt.withAnswer(record, 8, { dataOptionId: ['a'] });
  record = attempt.withAnswer(record, '7', { dataOptionText: ['xong'], imageAnswer: ['1', '2'] });
  record = attempt.withAnswer(record, '8', { dataOptionId: [] });
  record = attempt.withAnswer(record, 7, { imageAnswer: ['2'] });
  expect(record.data).toEqual([
    { ...blank, stepId: 7, isSkip: true, dataOptionText: ['xong'], imageAnswer: ['2'] },
    { ...blank, stepId: 8, isSkip: false, dataOptionId: ['a'] },
  ]);
  expect(attempt.withAnswer(record, 7, { dataOptionText: [''] }).data[0]?.dataOptionText).toEqual([
    '',
  ]);
});

test.each([
  [{ dataOptionId: ['0'] }, true],
  [{ dataOptionText: ['  '] }, false],
  [{ dataOptionText: ['x'] }, true],
  [{ imageAnswer: ['a.jpg'] }, true],
  [{}, false],
])('%j counts as answered: %s', (given, isAnswered) => {
  expect(attempt.isAnswered(attempt.withAnswer(empty, 1, given).data[0])).toBe(isAnswered);
});
