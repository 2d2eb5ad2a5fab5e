/*
 * Serves the lists and details of mock exams and contest rounds, and passes whatever concerns a
 * single test to the functions of attempts. The handlers hold no state: they take ids, body and
 * clock from the context and hand them on. One family of routes is written for exams and copied
 * under the contests' path, so a change to its handlers or body shapes affects both. Routes found
 * in only one of the two, and the files of questions and results, are added after them.
 */
import { type Route, routes } from '../core/routes.ts';
import { doneFile, infoOf, questionFile, receive, start } from './attempts.ts';
import { findExam, mockExams, roundsOf } from './catalogue.ts';

/**
 * Only an ending is cut: "abc.json" becomes "abc", and a name without it stays as it is.
 */
const withoutEnding = (file: string) => file.replace(/\.json$/, '');

const examFamily = routes('main', {
  'GET api/exam/:type': {
    handle: ({ params, now }) => roundsOf(params.type, now()),
  },
  'GET api/exam/detail/:id': {
    handle: ({ params, now, db }) => {
      const { title, tests } = findExam(params.id, now(), db.startedAt);
      return { title, data: tests };
    },
  },
  'GET api/exam/test/info/:id': { handle: context => infoOf(context, context.params.id) },
  'GET api/exam/test/start/:id': { handle: context => start(context, context.params.id) },
  'PUT api/exam/test/receive/answer': {
    body: {
      testId: 'string',
      logId: 'string',
      idFile: 'string',
      data: [
        {
          stepId: 'id',
          dataOptionId: 'list?',
          dataOptionText: 'list?',
          imageAnswer: 'list?',
          isSkip: 'boolean?',
          studentDoRight: 'boolean?',
        },
      ],
    },
    handle: context => {
      const { testId, logId, data } = context.body;
      return receive(context, testId, logId, data);
    },
  },
  'PUT api/exam/test/receive/answer-encrypt': {
    body: { testId: 'string', logId: 'string', idFile: 'string', data: 'string' },
    // The encrypted answers are one string that isn't split by question here, so it travels as the
    // text of a single answer, in the list shape receive also gets above.
    handle: context => {
      const { testId, logId, data } = context.body;
      return receive(context, testId, logId, [{ stepId: '', dataOptionText: [data] }]);
    },
  },
});

/** Contests have the same addresses under a name of their own. */
const contestFamily: Route[] = examFamily.map(route => ({
  ...route,
  path: route.path.replace('api/exam/', 'api/international-exam/'),
}));

export const mockExamRoutes = [
  ...examFamily,
  ...contestFamily,
  ...routes('mockExam', {
    // The player reads it as a plain file, support staff as themselves.
    'GET :testId/config/:file': {
      auth: 'optional',
      headers: false,
      handle: context =>
        questionFile(context, context.params.testId, withoutEnding(context.params.file)),
    },
    'GET :testId/done/:file': {
      auth: false,
      headers: false,
      handle: context =>
        doneFile(context, context.params.testId, withoutEnding(context.params.file)),
    },
  }),
  ...routes('main', {
    'GET api/exam/VELMORA': {
      query: ['typeContent'],
      handle: ({ now }) => mockExams(now()).map(({ tests: _, ...exam }) => exam),
    },
    'GET api/exam/suggest': {
      handle: ({ now }) => ({
        status: 1,
        data: mockExams(now())
          .slice(0, 1)
          .map(({ tests: _, ...exam }) => exam),
      }),
    },
    'GET api/international-exam/list': {
      // Four rounds, two of each contest. In each pair the first began two days ago and is open,
      // and the second begins in 20 days.
      handle: ({ now }) => [...roundsOf('amc', now()), ...roundsOf('bebras', now())],
    },
    'GET api/international-exam/test/config/:id': {
      handle: context => infoOf(context, context.params.id),
    },
  }),
];
