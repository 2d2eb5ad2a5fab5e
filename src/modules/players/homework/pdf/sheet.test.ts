import { questionsOf, recordOf, titlesOf } from './sheet';

const question = (stepId: string, typeAnswer = 0) => ({ stepId, stepIndex: 0, typeAnswer });

test('a title stands before the first question of its kind only', () => {
  const kinds = [0, 0, 3, 0].map((kind, place) => question(String(place), kind));
  expect(titlesOf(kinds)).toEqual(['Trắc nghiệm', undefined, 'Tự luận', undefined]);
});

test('questions of a passage carry it, and keep what they have of their own', () => {
  const own = { ...question('2'), urlMedia: 'own.mp3' };
  const dataMaterial = {
    materialId: 'm',
    payload: '<p>Bài đọc</p>',
    urlMedia: 'all.mp3',
    data: [own],
  };
  expect(questionsOf([{ dataStandard: question('1') }, { dataMaterial }])).toEqual([
    question('1'),
    { ...own, materialId: 'm', contentHtml: '<p>Bài đọc</p>', codeYoutube: undefined },
  ]);
});

test.each([
  ['a number', 5, '60\n', '60'],
  ['a number', 5, '6\n0\r\n\n', '6\n0'],
  ['a number', 5, '\n', ''],
  ['an essay', 3, 'Bài\n', 'Bài\n'],
])('of %s (%d) typed as %j the answer is %j', (_what, kind, typed, text) => {
  const options = { assignId: 'a1', keepsEmpty: false };
  expect(recordOf(question('1', kind), { optionText: [typed] }, options).optionText).toEqual([
    text,
  ]);
});

test.each([
  [false, ['id', 'optionId']],
  [true, ['id', 'optionId', 'optionText']],
])('fields that the server gave empty are kept on older sheets: %s', (keepsEmpty, fields) => {
  const asked = { ...question('1'), ...JSON.parse('{"optionText":null}') };
  const record = recordOf(asked, { optionId: [0] }, { assignId: 'a1', keepsEmpty });
  const always = ['isSkip', 'studentDoRight', 'configId', 'stepIndex', 'status'];
  expect(Object.keys(JSON.parse(JSON.stringify(record)))).toEqual([...fields, ...always]);
});
