import { mapQuestionToDataStand } from './examQuestions';
import { getRightAnswerStatus } from './rightAnswer';

test('an exam file becomes one list of questions', () => {
  type Question = { stepId: number };
  const questions = mapQuestionToDataStand<Question>(
    [
      { typeData: 0, dataStandard: { stepId: 1 }, indexSection: 0 },
      {
        typeData: 1,
        indexSection: 1,
        dataMaterial: {
          data: [{ stepId: 2 }, { stepId: 3 }],
          contentHtml: 'p',
          codeVideo: 'v',
          codeYoutube: 'y',
        },
      },
    ],
    ['Nghe', 'Đọc'],
  );
  const group = {
    dataMix: { codeYoutube: 'v', contentHtml: 'p', codeVideo: 'y' },
    indexSection: 1,
    sectionName: 'Đọc',
  };
  expect(questions).toEqual([{ stepId: 1 }, { stepId: 2, ...group }, { stepId: 3, ...group }]);
  expect(mapQuestionToDataStand([{ typeData: 1 }])).toEqual([]);
  expect(mapQuestionToDataStand(null as never)).toEqual([]);
});

test.each([
  ['true', 1, [], true],
  [false, 1, ['', ''], null],
  ['false', 1, ['a', ''], false],
  [false, 1, undefined, false],
  [false, 0, [], false],
  [undefined, 1, [], undefined],
])('flag %j of kind %j with %j is %j', (flag, kind, texts, status) => {
  expect(getRightAnswerStatus(flag, kind, texts)).toBe(status);
});
