import { type DataStandard, WebViewType } from '../contract/question';
import { attributes, questionPage, resultPage, texts } from './readPage';

const options = [{ idOption: 17 }, { idOption: 0 }, { id: 9 }, {}];
const values = (page: Document) => attributes(page, '.option', 'value');
const School = { webViewType: WebViewType.School };

test('options keep their ids, 0 included; the 2025 answer sheet counts places', () => {
  const question: DataStandard = { typeAnswer: 0, options };
  const sheet: DataStandard = { ...question, assigmentContenType: 11 };
  expect(values(questionPage({ ...question, questionNumber: 1 }))).toEqual(['17', '0', '9', '3']);
  for (const record of [sheet, { ...sheet, questionNumber: 1 }]) {
    expect(values(questionPage(record))).toEqual(['0', '1', '2', '3']);
  }
  expect(values(questionPage(sheet, School))).toEqual(['17', '0', '9', '3']);
  const nine = { ...question, options: Array(9).fill({}) };
  expect(texts(questionPage(nine), '.ans-text').slice(-2)).toEqual(['H', 'TL']);
});

const states = (page: Document) =>
  Array.from(page.querySelectorAll('.option'), row => {
    const [state = ''] = /(?<=option-container-)\w+/.exec(row.className) ?? [];
    return [state, row.querySelector('.hight-light-answer')?.textContent].join(' ').trim();
  });

const chosen: DataStandard = {
  typeAnswer: 0,
  answerOptionId: '1',
  options: [{ idOption: 1 }, { idOption: 2, userSelected: true }, { idOption: 3 }],
};
const WRONG = 'wrong Bạn đã trả lời sai';

test.each<[string, DataStandard, string[]]>([
  ['wrong', { rightAnswer: false }, ['correct Đáp án đúng', WRONG, '']],
  ['right', { rightAnswer: true }, ['correct Bạn đã trả lời đúng', WRONG, '']],
  ['right as text', { rightAnswer: 'true' }, ['correct Đáp án đúng', WRONG, '']],
  ['unmarked', { answerOptionId: undefined }, ['', 'select Đã trả lời', '']],
  ['null', { answerOptionId: null, rightAnswer: null } as never, ['', 'select Đã trả lời', '']],
  [
    'saved by id',
    { answerOptionId: undefined, userOptionId: [3] },
    ['', 'select Đã trả lời', 'select Đã trả lời'],
  ],
])('the options of an answer that is %s', (_, changes, expected) => {
  expect(states(resultPage({ ...chosen, ...changes }))).toEqual(expected);
});

test('a school exam shows the stored choice, and no mark before its result', () => {
  const question: DataStandard = { ...chosen, userOptionId: [3], rightAnswer: false };
  expect(states(questionPage(question, School))).toEqual(['', '', 'select Đáp án của bạn']);
  expect(states(resultPage(question, School))).toEqual(['correct Đáp án đúng', WRONG, '']);
});

test('statements show what was saved, and on a result whether it was right', () => {
  const question: DataStandard = {
    typeAnswer: 1,
    options: [{ idOption: 4 }, { idOption: 5 }, { idOption: 6 }],
    userOptionText: ['true', 'false'],
    answerFreeText: ['true', 'true'],
  };
  const marks = (page: Document) => [
    attributes(page, 'input[checked]', 'id'),
    attributes(page, '.option .fa', 'class'),
  ];
  const saved = ['correct-4', 'wrong-5'];
  const judged = ['fa fa-check', 'fa fa-times', 'fa fa-times'];
  for (const mode of [{}, School]) {
    expect(marks(questionPage(question, mode))).toEqual([saved, []]);
    expect(marks(resultPage(question, mode))).toEqual([saved, judged]);
  }
  expect(marks(resultPage({ ...question, questionNumber: 1 }))).toEqual([[], []]);
});
