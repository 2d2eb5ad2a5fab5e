import { readAnswer, writeAnswer } from './answerMessage';

const change = { value: 'a---b', index: 3, indexSelect: 2, stepId: '7' };

test('an answer comes back as it was given, separators included', () => {
  expect(readAnswer(writeAnswer('reading', 15, change))).toEqual(change);
  const list = { ...change, value: ['A', ''] };
  expect(readAnswer(writeAnswer('listening', 13, list))).toEqual(list);
});

const json = JSON.stringify(change);
test.each([
  ['another kind of message', `scroll---listening---notneed---${json}`],
  ['broken JSON', 'answer---listening---notneed---{"value"'],
  ['no record', 'answer---listening---notneed---null'],
  ['a text for a whole list', `answer---listening---13---${json}`],
  ['a list for one slot', `answer---reading---15---${JSON.stringify({ ...change, value: [] })}`],
  ['no step', `answer---reading---15---${JSON.stringify({ ...change, stepId: undefined })}`],
  [
    'a slot before the first',
    `answer---reading---15---${JSON.stringify({ ...change, indexSelect: -1 })}`,
  ],
])('%s changes nothing', (_name, frame) => {
  expect(readAnswer(frame)).toBeUndefined();
});
