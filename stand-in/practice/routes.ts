import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { attemptOf, figuresOf, startAfresh } from './attempts.ts';
import {
  bookSeries,
  type Chapter,
  chaptersOf,
  findChapter,
  findProblem,
  problemsOf,
  subjectsOf,
} from './catalogue.ts';
import { stepsOf } from './questions.ts';

type Who = Pick<Context, 'db' | 'account'>;

const subjectList = (gradeId: string | undefined) =>
  subjectsOf(gradeId).map(subject => ({
    ...subject,
    countProblem: chaptersOf(subject.id, gradeId).length,
  }));

const progressOf = (who: Who, chapter: Chapter) => {
  const parts = problemsOf(chapter).map(({ code }) => figuresOf(who, code).percentComplete);
  return Math.round(parts.reduce((sum, part) => sum + part, 0) / parts.length);
};

const infoOf = (who: Who, code: string) => {
  const { name } = findProblem(code);
  const { right, wrong, skipped, answered, pauses, next, ...figures } = figuresOf(who, code);
  return {
    ...figures,
    problemId: code,
    title: name,
    stepIdNow: next?.stepId,
    correctAnswer: right,
    inCorrectAnswer: wrong,
    totalSkip: skipped,
    countQuestionComplete: answered,
    pauseCount: pauses,
    speed: answered ? 0.03 : 0,
  };
};

const stepOf = (stepId: string) => {
  const [code = ''] = stepId.split('.');
  findProblem(code);
  const step = stepsOf(code).find(one => one.stepId === stepId);
  if (!step) throw new HttpError(404, `Không có câu hỏi "${stepId}"`);
  return step;
};

const questionOf = (who: Who, code: string, stepId: string) => {
  const { content, options } = stepOf(stepId);
  const { right, wrong, skipped, percentComplete } = figuresOf(who, code);
  return {
    stepId,
    problemId: code,
    subjectId: findProblem(code).chapter.subjectId,
    typeAnswer: 0,
    typeView: 0,
    questionNumber: Number(stepId.split('.')[1]),
    question: `<p>${content}</p>`,
    options: options.map((name, index) => ({ idOption: `${stepId}-${index}`, name })),
    totalCorrects: right,
    totalIncorrects: wrong,
    totalSkip: skipped,
    percentComplete,
  };
};

const answerBody = {
  dataOptionId: 'list?',
  dataOptionText: 'list?',
  dataTextAnswer: 'any?',
  textAnswer: 'string?',
  problemId: 'string',
  stepId: 'string',
  isSkip: 'boolean?',
  studentDoRight: 'boolean?',
  testId: 'string?',
  urlAudio: 'string?',
} as const;

interface Answer {
  problemId: string;
  stepId: string;
  isSkip?: boolean | null;
  dataOptionId?: unknown[] | null;
  studentDoRight?: boolean | null;
}

function grade(who: Who, { problemId, stepId, isSkip, dataOptionId, studentDoRight }: Answer) {
  const { right, options, explain } = stepOf(stepId);
  const isAnswer = !isSkip && (studentDoRight ?? dataOptionId?.[0] === `${stepId}-${right}`);
  attemptOf(who, problemId).outcomes[stepId] = isSkip ? 'skipped' : isAnswer ? 'right' : 'wrong';
  const { status, percentComplete, next } = figuresOf(who, problemId);
  return {
    isAnswer,
    status,
    percentComplete,
    nextStepId: status === 2 ? '' : next?.stepId,
    options: options.map((name, index) => ({
      idOption: `${stepId}-${index}`,
      name,
      isAnswer: index === right,
    })),
    explain: `<p>${explain}</p>`,
    typeAnswer: 0,
  };
}

export const practiceRoutes = routes('main', {
  'GET api/grades': {
    handle: () => Array.from({ length: 12 }, (_, i) => ({ id: `C${i + 1}`, name: `Lớp ${i + 1}` })),
  },
  'GET api/practice/subject': { handle: ({ account }) => subjectList(account.gradeId) },
  'GET api/practice/subject/:gradeId': { handle: ({ params }) => subjectList(params.gradeId) },
  'GET api/package/textbook': {
    query: ['gradeId'],
    handle: ({ query }) => {
      const gradeCode = query.get('gradeId') ?? '';
      const data = subjectsOf(gradeCode).map(({ id, name }) => ({
        subjectCode: id,
        subjectName: name,
        gradeCode,
      }));
      return { status: 1, data };
    },
  },

  'GET api/practice/bookgroup/:subjectId': {
    handle: () => bookSeries.map(({ id, name }) => ({ id, name, title: name })),
  },
  'GET api/problemHierachy/:gradeId/:subjectId': {
    query: ['bookgroup'],
    handle: ({ params, ...who }) =>
      chaptersOf(params.subjectId, params.gradeId).map(chapter => ({
        ...chapter,
        percentComplete: progressOf(who, chapter),
      })),
  },
  'GET api/problemHierachy/listProblem/:chapterId': {
    handle: ({ params, ...who }) => ({
      listProblem: problemsOf(findChapter(params.chapterId)).map(({ code, name, chapter }) => ({
        problemCode: code,
        name,
        title: name,
        percentComplete: figuresOf(who, code).percentComplete,
        problemHierachyId: chapter.id,
      })),
    }),
  },
  'GET api/practice/recent/:subjectId': {
    handle: ({ params, ...who }) => {
      const recent = chaptersOf(params.subjectId, who.account.gradeId)
        .flatMap(problemsOf)
        .find(({ code }) => figuresOf(who, code).status === 1);
      if (!recent) return {};
      return {
        problemId: recent.code,
        problemName: recent.name,
        problemHiearchyName: recent.chapter.name,
        process: figuresOf(who, recent.code).percentComplete,
      };
    },
  },
  'GET api/practice/report/hierachy/:chapterId': {
    handle: ({ params, ...who }) => {
      const chapter = findChapter(params.chapterId);
      return { ...chapter, percentComplete: progressOf(who, chapter) };
    },
  },

  'GET api/practice/info/:code': { handle: ({ params, ...who }) => infoOf(who, params.code) },
  'GET api/practice/start/:code': {
    handle: ({ params, ...who }) => {
      findProblem(params.code);
      who.db.attempts.set(`${who.account.userId} ${params.code}`, startAfresh());
      return infoOf(who, params.code);
    },
  },
  'GET api/practice/pause/:code': {
    handle: ({ params, ...who }) => {
      attemptOf(who, params.code).pauses += 1;
      return infoOf(who, params.code);
    },
  },
  'GET api/practice/:code/:stepId': {
    handle: ({ params, ...who }) => questionOf(who, params.code, params.stepId),
  },
  'GET api/practice/questions/detail/:code/:stepId': {
    handle: ({ params, ...who }) => ({
      typeData: 0,
      dataStandard: questionOf(who, params.code, params.stepId),
    }),
  },
  'POST api/practice/questions/sendanswer': {
    body: answerBody,
    handle: ({ body, ...who }) => grade(who, body),
  },
  'POST api/practice/questions/studentCheckAnswer': {
    body: answerBody,
    handle: ({ body, ...who }) => ({ ...grade(who, body), status: 1 }),
  },
  'GET api/practice/questions/NoAnswer/detail/:stepId': {
    handle: ({ params }) => ({ status: 1, explain: `<p>${stepOf(params.stepId).explain}</p>` }),
  },
  'POST api/question/report': {
    body: {
      contentReport: 'string',
      error: 'any?',
      file: 'any?',
      gradeId: 'string?',
      numberQuestion: 'id?',
      subjectId: 'string?',
    },
    handle: () => ({ status: 200, msg: 'Cảm ơn bạn đã báo lỗi' }),
  },
  'GET api/leaderboard/2/:first/:second': {
    handle: ({ db }) =>
      db.accounts
        .filter(({ role }) => role === 'STUDENT')
        .map(({ displayName, avatar }, index) => ({
          rank: index + 1,
          displayName,
          avatar,
          score: 980 - index * 45,
        })),
  },
});
