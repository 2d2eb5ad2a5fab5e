/*
 * Serves the tests of the signed-in pupil: lists to choose from, the figures of one test, and an
 * attempt from its start through its questions and answers to its end. Tests come from the
 * catalogue by id, while what the pupil did is read and changed through the functions of
 * `attempts.ts`. Most handlers split the path or body off the context and hand the rest on as
 * `who`, which says whose attempt is meant. Starting and finishing reply with the same figures as
 * the plain info request, taken after the change.
 */
import { type Context, routes } from '../core/routes.ts';
import { figuresOf } from '../practice/attempts.ts';
import { subjectsOf } from '../practice/catalogue.ts';
import { tasksOf } from '../practice/tasks.ts';
import {
  answer,
  attemptOf,
  detailOf,
  finish,
  markOf,
  resultsOf,
  start,
  statusOf,
  taskOf,
} from './attempts.ts';
import { findTest, hashtags, type Test, testsOf, testsOfCategory } from './catalogue.ts';

type Who = Pick<Context, 'db' | 'account'>;

/**
 * `hashtags` is taken out here so that it stays out of the reply. `totalAgain` is 1 for status 2
 * and 0 for any other.
 */
const itemOf = (who: Who, { hashtags: _, ...test }: Test) => {
  const status = statusOf(who, test.testId);
  return { ...test, status, totalAgain: status === 2 ? 1 : 0 };
};

/**
 * `findTest` comes first, so an unknown id ends in its 404 before any figures are gathered.
 */
const infoOf = (who: Who, testId: string) => {
  const { title, duration, subjectId } = findTest(testId);
  const { right, wrong, skipped, accuracy } = figuresOf(who, testId);
  return {
    testId,
    testIdStudent: `${who.account.userId}-${testId}`,
    title,
    nameTest: title,
    subjectId,
    status: statusOf(who, testId),
    countQuestion: tasksOf(testId).length,
    countCorrects: right,
    countIncorrects: wrong,
    countSkip: skipped,
    accuracy,
    duration,
  };
};

/**
 * Pages count from 0: index 1 with size 10 gives items 10 to 19. A page past the end is empty, not
 * an error.
 */
const pageOf = <Item>(items: Item[], index: number, size: number) =>
  items.slice(index * size, (index + 1) * size);

const subjectList = (gradeId: string | undefined) =>
  subjectsOf(gradeId).map(({ id, name }) => ({ id, name }));

export const testRoutes = routes('main', {
  'GET api/test/subject': { handle: ({ account }) => subjectList(account.gradeId) },
  'GET api/test/subject/:gradeId': { handle: ({ params }) => subjectList(params.gradeId) },

  'GET api/hashtag': { query: ['codeApp'], handle: () => hashtags },
  'GET api/tests/config/:codeApp/:subjectId': {
    query: ['pageIndex', 'pageSize', 'gradeCode'],
    handle: ({ params, query, ...who }) => {
      const chosen = query.getAll('hashtags');
      // A test must carry all the chosen hashtags, and with none chosen each one passes. Two
      // different EXAM_ codes together find nothing, as a test has just one of them.
      const found = testsOf(params.subjectId, query.get('gradeCode') ?? '').filter(test =>
        chosen.every(hashtag => test.hashtags.includes(hashtag)),
      );
      const page = pageOf(found, Number(query.get('pageIndex')), Number(query.get('pageSize')));
      return { status: 1, data: page.map(test => itemOf(who, test)) };
    },
  },
  'GET api/tests/category/detail/:categoryId/:level/:pageIndex': {
    handle: ({ params, ...who }) => {
      // Ten to a page: the twelve tests of a category fill page 0 and leave two for page 1.
      const page = pageOf(testsOfCategory(params.categoryId), Number(params.pageIndex), 10);
      return { status: 1, data: page.map(test => itemOf(who, test)) };
    },
  },
  'GET api/tests/info/:testId': { handle: ({ params, ...who }) => infoOf(who, params.testId) },
  'GET api/tests/detail/:testId': {
    handle: ({ params, ...who }) => ({
      ...infoOf(who, params.testId),
      ...resultsOf(who, params.testId),
    }),
  },

  'GET api/tests/start/:testId': {
    query: ['time'],
    handle: ({ params, ...who }) => {
      // Must run before `infoOf`, which reads the status for the reply.
      start(who, params.testId);
      return infoOf(who, params.testId);
    },
  },
  'GET api/tests/questions/:testId': {
    handle: ({ params: { testId }, ...who }) => {
      const attempt = attemptOf(who, testId);
      return tasksOf(testId).map(({ stepId }, index) => ({
        stepId,
        index,
        status: markOf(attempt, stepId),
      }));
    },
  },
  'GET api/tests/questions/detail/:testId/:stepId': {
    handle: ({ params, ...who }) => detailOf(who, params.testId, params.stepId),
  },
  'POST api/tests/sendanswer': {
    body: { stepId: 'string', dataOptionId: 'list', dataOptionText: 'list', isSkip: 'boolean' },
    // The step's id is split off, so `given` holds just the answer fields.
    handle: ({ body: { stepId, ...given }, ...who }) => answer(who, stepId, given),
  },
  'GET api/tests/reviewlater/:stepId': {
    handle: ({ params: { stepId }, ...who }) => {
      const attempt = attemptOf(who, taskOf(stepId, who.origin).testId);
      // A switch: `delete` tells whether the step was marked, so the first request marks it and
      // the second takes the mark away.
      if (!attempt.marked.delete(stepId)) attempt.marked.add(stepId);
      return { stepId, statusStep: markOf(attempt, stepId) };
    },
  },
  'GET api/tests/done/:testId': {
    handle: ({ params: { testId }, ...who }) => {
      finish(who, testId);
      return infoOf(who, testId);
    },
  },
});
