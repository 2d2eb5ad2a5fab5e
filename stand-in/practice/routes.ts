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
    handle: ({ params, query, ...who }) => {
      const chapters = chaptersOf(params.subjectId, params.gradeId);
      // Each series teaches them in an order of its own.
      const place = bookSeries.findIndex(({ id }) => id === query.get('bookgroup'));
      const first = Math.max(0, place);
      return [...chapters.slice(first), ...chapters.slice(0, first)].map(chapter => ({
        ...chapter,
        percentComplete: progressOf(who, chapter),
      }));
    },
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
      const info = infoOf(who, params.code);
      // Here alone it means the share of right answers.
      return { ...info, percentComplete: info.accuracy };
    },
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
