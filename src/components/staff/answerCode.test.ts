import { encryptAnswers } from '@/store/answers/answerCipher';
import { getAnswerName, readAnswerCode, rebuildAnswers } from './answerCode';

test.each([
  ['u1.bt1.017x', ['0', '1', '7', 'x']],
  ['u1.bt1.bt1.017x', ['0', '1', '7', 'x']],
  ['u1.bt1.bt1.0.7', ['0', '.', '7']],
  ['u1.bt1', []],
  [encryptAnswers('u1.bt1.bt1.07'), ['0', '7']],
])('%s', (text, answers) => {
  expect(readAnswerCode(text)).toEqual({ pupil: 'u1', assignId: 'bt1', answers });
});

test('each question gets its answer, those of a material too', () => {
  const code = { pupil: 'u1', assignId: 'bt1', answers: ['2', '7'] };
  const question = (stepId: string) => ({ stepId }) as never;
  const groups = [
    { typeData: 0, dataStandard: question('a') },
    { typeData: 1, dataMaterial: { data: [question('b'), question('c')] } },
  ];
  expect(rebuildAnswers(code, groups).map(({ id, optionId }) => [id, optionId])).toEqual([
    ['a', ['2']],
    ['b', ['7']],
    ['c', [null]],
  ]);
  expect(['0', 6, 'x', ''].map(getAnswerName)).toEqual(['A', 'G', 'TL', 'TL']);
});
