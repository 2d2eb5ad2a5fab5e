import { type Context, routes } from '../core/routes.ts';
import { figuresOf } from '../practice/attempts.ts';
import { subjectsOf } from '../practice/catalogue.ts';
import { stepsOf } from '../practice/questions.ts';
import { findTest, type Test, testsOf, testsOfCategory } from './catalogue.ts';

type Who = Pick<Context, 'db' | 'account'>;

const itemOf = (who: Who, { hashtags: _, ...test }: Test) => {
  const { status } = figuresOf(who, test.testId);
  return { ...test, status, totalAgain: status === 2 ? 1 : 0 };
};

const infoOf = (who: Who, testId: string) => {
  const { title, duration, subjectId } = findTest(testId);
  const { status, right, wrong, skipped, accuracy } = figuresOf(who, testId);
  return {
    testId,
    testIdStudent: `${who.account.userId}-${testId}`,
    title,
    nameTest: title,
    subjectId,
    status,
    countQuestion: stepsOf(testId).length,
    countCorrects: right,
    countIncorrects: wrong,
    countSkip: skipped,
    accuracy,
    duration,
  };
};

const pageOf = <Item>(items: Item[], index: number, size: number) =>
  items.slice(index * size, (index + 1) * size);

const subjectList = (gradeId: string | undefined) =>
  subjectsOf(gradeId).map(({ id, name }) => ({ id, name }));

export const testRoutes = routes('main', {
  'GET api/test/subject': { handle: ({ account }) => subjectList(account.gradeId) },
  'GET api/test/subject/:gradeId': { handle: ({ params }) => subjectList(params.gradeId) },

  'GET api/tests/config/:codeApp/:subjectId': {
    query: ['pageIndex', 'pageSize', 'gradeCode'],
    handle: ({ params, query, ...who }) => {
      const hashtags = query.getAll('hashtags');
      const found = testsOf(params.subjectId, query.get('gradeCode') ?? '').filter(test =>
        hashtags.every(hashtag => test.hashtags.includes(hashtag)),
      );
      const page = pageOf(found, Number(query.get('pageIndex')), Number(query.get('pageSize')));
      return { status: 1, data: page.map(test => itemOf(who, test)) };
    },
  },
  'GET api/tests/category/detail/:categoryId/:level/:pageIndex': {
    handle: ({ params, ...who }) => {
      const page = pageOf(testsOfCategory(params.categoryId), Number(params.pageIndex), 10);
      return { status: 1, data: page.map(test => itemOf(who, test)) };
    },
  },
  'GET api/tests/info/:testId': { handle: ({ params, ...who }) => infoOf(who, params.testId) },
  'GET api/tests/detail/:testId': {
    handle: ({ params, ...who }) => ({
      ...infoOf(who, params.testId),
      listQuestion: stepsOf(params.testId).map(({ stepId, content, options, right, explain }) => ({
        typeData: 0,
        dataStandard: {
          stepId,
          typeAnswer: 0,
          question: `<p>${content}</p>`,
          options: options.map((name, index) => ({
            idOption: `${stepId}-${index}`,
            name,
            isAnswer: index === right,
          })),
          explain: `<p>${explain}</p>`,
        },
      })),
    }),
  },
});
