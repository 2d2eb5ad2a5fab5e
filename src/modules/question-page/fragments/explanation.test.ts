import { TypeApp } from '@/shared/constants/playerEnums';
import { type DataStandard, WebViewType } from '../contract/question';
import { HOMEWORK, PRACTICE, TEST } from '../samples/sample';
import { attributes, questionPage, resultPage, texts } from './readPage';

const HomeworkResult = { isPractice: false, webViewType: WebViewType.Assigment };
const { Velmora, Corvane, Tarv, Kids } = TypeApp;
const checked: DataStandard = { rightAnswer: false };

test.each([
  ['practice', () => [Velmora, Corvane, Tarv, Kids].map(app => questionPage({}, PRACTICE, app)), 4],
  ['test', () => [Velmora, Corvane, Tarv, Kids].map(app => questionPage({}, TEST, app)), 1],
  ['homework', () => [Velmora, Kids].map(app => questionPage({}, HOMEWORK, app)), 1],
  ['checked', () => [Velmora, Corvane, Tarv].map(app => resultPage(checked, {}, app)), 3],
  [
    'unchecked homework',
    () => [Velmora, Corvane].map(app => resultPage({}, HomeworkResult, app)),
    1,
  ],
])('%s pages with an explanation', (_, pages, count) => {
  expect(pages().filter(page => page.getElementById('explain'))).toHaveLength(count);
});

test('the explanation takes the place of an empty one', () => {
  const question = { explainQuestion: '', explain: '<b>Vì</b>' };
  expect(texts(questionPage(question, PRACTICE), '.content-explain b')).toEqual(['Vì']);
});

test.each<[DataStandard, TypeApp, string[]]>([
  [{ typeAnswer: 0 }, Velmora, ['explain-statistatic', 'button-explain-container']],
  [{ typeAnswer: 7 }, Velmora, ['button-explain-container']],
  [{ typeAnswer: 4 }, Velmora, []],
  [{ typeAnswer: 0 }, Corvane, []],
])('what stands below a question of %j in %s', (question, typeApp, ids) => {
  const page = questionPage(question, PRACTICE, typeApp);
  const selector = '#explain-statistatic, #button-explain-container';
  expect(attributes(page, selector, 'id')).toEqual(ids);
});
