import { randomUUID } from 'node:crypto';
import { HttpError } from '../core/reply.ts';
import { type Context, type Route, routes } from '../core/routes.ts';
import { findExam, findExamTest, mockExams, roundsOf } from './catalogue.ts';

export interface ExamAttempt {
  logId: string;
  idFile: string;
  /** Unix seconds. */
  startTime: number;
  /** Once handed in. */
  answers?: unknown[];
  durationDoing?: number;
}

/** Handed in, without a score: nobody has marked it. */
const UNMARKED = 6;
const [TO_DO, DOING] = [0, 1];

type Who = Pick<Context, 'db' | 'account'>;
const keyOf = ({ account }: Who, testId: string) => `${account.userId} ${testId}`;

function info(context: Context, id: string) {
  const { name, duration } = findExamTest(id, context.now());
  const attempt = context.db.examAttempts.get(keyOf(context, id));
  const handedIn = attempt?.answers !== undefined;
  return {
    testId: id,
    logId: attempt?.logId ?? '',
    status: !attempt ? TO_DO : handedIn ? UNMARKED : DOING,
    title: `Bài thi môn ${name}`,
    totalQuestion: 40,
    duration,
    ...(handedIn && { durationDoing: attempt.durationDoing, htmlPopup: '' }),
  };
}

/** Goes on with an attempt that isn't handed in. */
function start(context: Context, id: string) {
  findExamTest(id, context.now());
  const key = keyOf(context, id);
  const running = context.db.examAttempts.get(key);
  const attempt =
    running && !running.answers
      ? running
      : { logId: randomUUID(), idFile: 'de-1', startTime: Math.floor(context.now() / 1000) };
  context.db.examAttempts.set(key, attempt);
  return { idFile: attempt.idFile, logId: attempt.logId, testId: id };
}

function receive(context: Context, testId: string, logId: string, answers: unknown[]) {
  const attempt = context.db.examAttempts.get(keyOf(context, testId));
  if (attempt?.logId !== logId) throw new HttpError(400, 'Lượt thi không tồn tại');
  attempt.answers = answers;
  attempt.durationDoing = Math.floor(context.now() / 1000) - attempt.startTime;
  return { status: 1, message: 'Đã nhận bài thi' };
}

const detail = ({ now }: Context, id: string) => {
  const { title, tests, timeStart, timeEnd, status } = findExam(id, now());
  return { title, data: tests.map(test => ({ ...test, timeStart, timeEnd, status })) };
};

const examFamily = routes('main', {
  'GET api/exam/:type': {
    handle: ({ params, now }) => roundsOf(params.type, now()),
  },
  'GET api/exam/detail/:id': { handle: context => detail(context, context.params.id) },
  'GET api/exam/test/info/:id': { handle: context => info(context, context.params.id) },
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
    handle: context => {
      const { testId, logId, data } = context.body;
      return receive(context, testId, logId, [data]);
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
    'GET :testId/config/:file': {
      handle: context => {
        const { name } = findExamTest(context.params.testId, context.now());
        return { name, idFile: context.params.file.replace('.json', ''), totalQuestion: 40 };
      },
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
      handle: ({ now }) => [...roundsOf('amc', now()), ...roundsOf('bebras', now())],
    },
    'GET api/international-exam/test/config/:id': {
      handle: context => info(context, context.params.id),
    },
  }),
];
