import { type Context, routes } from '../core/routes.ts';
import { type Progress, steady } from './seed.ts';
import { topicsOf } from './topics.ts';

const PAGE = 8;

const progressOf = ({ db, account }: Pick<Context, 'db' | 'account'>): Progress =>
  db.progress.get(account.userId) ?? { days: [], activities: [] };

/** Questions, seconds, and the share of right answers over all days. */
function totals({ days }: Progress) {
  const sum = (key: 'totalQuestion' | 'totalDurationDoing' | 'totalCorrects') =>
    days.reduce((total, day) => total + day[key], 0);
  const totalQuestion = sum('totalQuestion');
  return {
    totalQuestion,
    seconds: sum('totalDurationDoing'),
    accuracy: totalQuestion ? Math.round((sum('totalCorrects') / totalQuestion) * 100) : 0,
  };
}

export const progressRoutes = routes('main', {
  'GET api/account/statistic': {
    handle: context => {
      const { totalQuestion, seconds, accuracy } = totals(progressOf(context));
      // Questions a second here, questions a minute in the subject's chart.
      const speed = seconds ? totalQuestion / seconds : 0;
      return { totalQuestion, timePractice: seconds, accuracy, speed };
    },
  },

  // Time 0 asks for the first page, the last row's `timeLine` for the next one.
  'GET api/account/activity/:before': {
    handle: context => {
      const before = Number(context.params.before) || Number.POSITIVE_INFINITY;
      return progressOf(context)
        .activities.filter(({ timeLine }) => timeLine < before)
        .slice(0, PAGE);
    },
  },

  'GET api/account/chart/subject/:subjectId/:gradeId': {
    handle: context => {
      const { subjectId, gradeId } = context.params;
      const { totalQuestion, seconds, accuracy } = totals(progressOf(context));
      const topics = totalQuestion ? topicsOf(subjectId, gradeId) : [];
      // Every subject has its own part of the pupil's work.
      const share = topics.length ? 0.1 + steady(subjectId) * 0.3 : 0;
      return {
        data: topics.map(name => ({
          name,
          percentComplete: Math.round(steady(`${context.account.userId} ${name}`) * 1000) / 10,
        })),
        totalQuestion: Math.round(totalQuestion * share),
        accuracy: share ? accuracy : 0,
        speed: share ? (totalQuestion / seconds) * 60 : 0,
      };
    },
  },

  'GET api/account/glance': {
    handle: context => ({ scoreLogs: progressOf(context).days }),
  },

  'GET api/ml/mastery/:subjectId/:gradeId': {
    handle: context => {
      const { subjectId, gradeId } = context.params;
      const started = progressOf(context).days.length > 0;
      return {
        data: topicsOf(subjectId, gradeId).map(title => ({
          title,
          masteryScore: started
            ? Math.round(steady(`${context.account.userId} knows ${title}`) * 1000) / 10
            : 0,
        })),
      };
    },
  },
});
