import { type DataStandard, WebViewType } from '../contract/question';
import { HOMEWORK, PRACTICE, SCHOOL_EXAM, TEST } from '../samples/sample';
import { attributes, questionPage, resultPage, texts } from './readPage';

test.each([
  ['practice', PRACTICE, ['spanIdNumber', 'warningStart', 'bookmark']],
  ['test', TEST, ['spanIdNumber', 'warningStart', 'review-late']],
  ['homework', HOMEWORK, ['spanIdNumber', 'warningStart']],
  ['school exam', SCHOOL_EXAM, []],
])('the header of a %s page', (_, mode, items) => {
  const page = questionPage({}, mode);
  expect(attributes(page, '.header-container > [id]', 'id')).toEqual(items);
  expect(page.querySelectorAll('.fa-correct, .fa-wrong')).toHaveLength(mode.isPractice ? 2 : 0);
});

test.each([
  [{ index: 3, stepIndex: 8 }, 'Câu 3'],
  [{ index: 0, stepIndex: 4 }, 'Câu 5'],
  [{}, 'Câu'],
])('%j is headed “%s”', (question, place) => {
  expect(texts(questionPage(question), '.question-index')).toEqual([place]);
});

const School = { webViewType: WebViewType.School };

test.each<[DataStandard, object, string]>([
  [{ score: 0.5, maxScore: 1 }, {}, '(0.5 / 1) đ'],
  [{ score: 0, maxScore: 1 }, {}, ''],
  [{ score: 5 }, {}, ''],
  [{ typeAnswer: 3, scoreTeacher: 7, score: 0, maxScore: 10 }, {}, '(7 / 10) đ'],
  [{ score: 1, maxScore: 1 }, School, ''],
  [{ maxScore: 1, scoreOption: { score: 0, maxScore: 2 } }, School, '(0 / 2) đ'],
  [{ typeAnswer: 3, scoreTeacher: 1.5, maxScore: 2 }, School, '(1.5 / 2) đ'],
])('the points of %j', (question, mode, points) => {
  const header = texts(resultPage(question, mode), '.header-container')[0] ?? '';
  expect(header.match(/\(.*đ/)?.[0] ?? '').toBe(points);
});

test.each<[DataStandard, string]>([
  [{ rightAnswer: 'true' }, 'fa-check-circle'],
  [{ rightAnswer: false }, 'fa-times-circle'],
  [{ rightAnswer: 'false', typeAnswer: 1, userOptionText: ['', ''] }, 'fa-question-circle'],
  [{}, 'fa-question-circle'],
])('a result of %j shows %s', (question, icon) => {
  const classNames = attributes(resultPage(question), '.header-container > .fa', 'class');
  expect(classNames).toEqual([expect.stringContaining(icon)]);
});
