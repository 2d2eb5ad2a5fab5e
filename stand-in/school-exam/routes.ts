import { routes } from '../core/routes.ts';
import { handIn, infoOf, questionFile, startTest } from './attempts.ts';
import { examsOf, findExam, findTest } from './catalogue.ts';

const answers = {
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
      timeUpdate: 'number?',
    },
  ],
  encrypt: 'string?',
  encryptUser: 'string?',
  typeMarkingTest: 'number?',
  totalDuration: 'number?',
  totalCorrect: 'number?',
  totalIncorrect: 'number?',
  totalScore: 'number?',
  totalSkip: 'number?',
} as const;

export const schoolExamRoutes = routes('main', {
  'GET api/time/timestamp/:format': {
    handle: ({ now, params }) => (params.format === 'seconds' ? Math.floor(now() / 1000) : now()),
  },

  'GET api/school-online/exam/list': {
    handle: ({ account, now }) => examsOf(account, now()).map(({ tests: _, ...exam }) => exam),
  },
  'GET api/school-online/exam/detail/:examId': {
    handle: context => {
      const { account, now, params } = context;
      const { tests, title } = findExam(account, now(), params.examId);
      const data = tests.map(test => ({ ...test, status: infoOf(context, test.id).status }));
      return { title, data };
    },
  },
  'GET api/school-online/exam/test/config/:testId': {
    handle: ({ account, now, params }) => {
      const { examId, name } = findTest(account, now(), params.testId);
      return { examId, name };
    },
  },
  'GET api/school-online/exam/test/info/:testId': {
    handle: context => infoOf(context, context.params.testId),
  },
  'GET api/school-online/exam/test/questions/:testId': {
    handle: context => questionFile(context, context.params.testId),
  },
  'GET api/school-online/exam/test/start/:testId': {
    handle: context => startTest(context, context.params.testId),
  },
  'PUT api/school-online/exam/test/receive/answer': {
    body: answers,
    handle: context => {
      const { testId, logId, data } = context.body;
      return handIn(context, testId, logId, data);
    },
  },
  'PUT api/school-online/exam/test/receive/answer-encrypt': {
    body: answers,
    handle: context => {
      const { testId, logId, data } = context.body;
      return handIn(context, testId, logId, data);
    },
  },
  'PUT api/school-online/exam/test/save/answer': {
    body: answers,
    handle: () => ({ status: 1 }),
  },
});
