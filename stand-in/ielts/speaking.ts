/*
 * Serves the speaking practices: a paged list, the questions of one practice, an upload address,
 * the hand-in of a recording and the scores of a part. Step ids such as "SP-1.2.1" tie the routes
 * together: they are built from positions in `spokenPractices` and taken apart again to find a
 * question. Recordings are shared through `db.spokenAnswers`, so a hand-in changes what the list
 * and the detail show. The order counts: the audio must be in `db.files` before a hand-in is
 * accepted, and a part has scores only when none of its questions lacks a recording.
 */
import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { steady } from '../progress/seed.ts';
import { presign } from '../storage/routes.ts';
import { spokenPractices } from './content/spoken.ts';

const [TO_DO, DONE] = [0, 5];

/** Two short questions, one long turn, a discussion. Practices differ in what they talk about. */
const titles = ['Part 1: About you', 'Part 2: Your turn', 'Part 3: Discussion'];

/**
 * Ids follow the position, from 1. Putting a practice in the middle of the list would move stored
 * answers to other content.
 */
const practices = spokenPractices.map(({ title }, index) => ({
  practiceId: `SP-${index + 1}`,
  title,
}));

/**
 * "SP-2" and part 1 read `[1].parts[0]`. An unknown practice or part gives an empty list, not an
 * error.
 */
const questionsOf = (practiceId: string, partIndex: number) =>
  spokenPractices[Number(practiceId.split('-')[1]) - 1]?.parts[partIndex - 1] ?? [];

/** "SP-1.2.1": practice, part, question. */
function findQuestion(stepId: string) {
  // Missing pieces become NaN, which finds nothing and so ends in the 404 below.
  const [practiceId = '', part, question] = stepId.split('.');
  const content = questionsOf(practiceId, Number(part))[Number(question) - 1];
  if (!content) throw new HttpError(404, `No question "${stepId}"`);
  return content;
}

const stepsOf = (practiceId: string, partIndex: number) =>
  questionsOf(practiceId, partIndex).map((_, index) => `${practiceId}.${partIndex}.${index + 1}`);

/** All pupils have finished the first part of the second practice, and begun its third. */
const isAnsweredBefore = (stepId: string) => /^SP-2\.(1|3\.1$)/.test(stepId);

type Who = Pick<Context, 'db' | 'account'>;
const keyOf = ({ account }: Who, stepId: string) => `${account.userId} ${stepId}`;
/**
 * The pupil's own recording goes first. A question answered beforehand has no file, so its step id
 * stands in for one; undefined means "not answered".
 */
const recordingOf = (who: Who, stepId: string) =>
  who.db.spokenAnswers.get(keyOf(who, stepId)) ?? (isAnsweredBefore(stepId) ? stepId : undefined);
const statusOf = (who: Who, stepId: string) =>
  recordingOf(who, stepId) === undefined ? TO_DO : DONE;

const headers = false;

export const speakingRoutes = routes('main', {
  'POST api/english/practice-speaking/code-app': {
    headers,
    body: { codeApp: 'string', pageIndex: 'number', pageSize: 'number' },
    handle: ({ body, ...who }) => {
      // Pages count from 1: page 2 of size 10 starts at 10. Past the end the slice is empty, which
      // gives status 16.
      const from = (body.pageIndex - 1) * body.pageSize;
      const data = practices.slice(from, from + body.pageSize).map(({ practiceId, title }) => {
        const steps = titles.flatMap((_, index) => stepsOf(practiceId, index + 1));
        const done = steps.filter(stepId => statusOf(who, stepId) === DONE).length;
        // For the whole practice: 0 untouched, 1 begun, 3 complete. This is another scale than the
        // 0 and 5 of a single question.
        const status = done === 0 ? 0 : done < steps.length ? 1 : 3;
        return { practiceId, title, status, totalQuestion: steps.length };
      });
      return { status: data.length ? 1 : 16, data, totalRecords: practices.length };
    },
  },
  'GET api/english/practice-speaking/start/:id': { headers, handle: () => ({ status: 1 }) },
  'GET api/english/practice-speaking/detail/:id': {
    headers,
    handle: ({ params, ...who }) => ({
      status: 1,
      data: Object.fromEntries(
        titles.map((partTitle, place) => [
          `part${place + 1}`,
          {
            partIndex: place + 1,
            partTitle,
            questionData: stepsOf(params.id, place + 1).map((stepId, index) => ({
              index,
              indexTitle: index,
              stepId,
              status: statusOf(who, stepId),
            })),
          },
        ]),
      ),
    }),
  },
  'GET api/english/practice-speaking/detail/question/:stepId': {
    headers,
    handle: ({ params: { stepId }, origin, ...who }) => {
      const { ask, seconds = 45, media, answer } = findQuestion(stepId);
      return {
        status: 1,
        data: {
          logQuestionId: `log-${stepId}`,
          questionId: stepId,
          status: statusOf(who, stepId),
          timeAnswerLimit: seconds,
          content: ask.replaceAll('{storage}', `${origin}/storage`),
          modelAnswer: answer,
          ...(media && {
            typeContentMedia: media.type,
            urlMedia: media.code.replace('{storage}', `${origin}/storage`),
          }),
        },
      };
    },
  },
  'POST api/english/practice-speaking/pre-signed-url': {
    headers,
    body: {
      logQuestionId: 'string',
      partIndex: 'number',
      practiceId: 'string',
      extensionFile: 'string',
    },
    handle: ({ body, account, origin, now }) => {
      // The time in the name keeps a second try from overwriting the first upload.
      const key = `speaking/${account.userId}/${body.logQuestionId}-${now()}.${body.extensionFile}`;
      const data = { preSignedUrl: presign(origin, key), urlFile: `${origin}/storage/${key}` };
      return { status: 1, data };
    },
  },
  'POST api/english/practice-speaking/submit-question/': {
    headers,
    body: {
      questionId: 'string',
      partIndex: 'number',
      practiceId: 'string',
      urlAudio: 'string',
      relevanceContext: 'string',
    },
    handle: ({ body, origin, ...who }) => {
      // Called only for its 404, so that no answer is stored under an unknown question.
      findQuestion(body.questionId);
      // Turns the `urlFile` of the route above back into its storage key, "speaking/…".
      const key = decodeURIComponent(body.urlAudio.replace(`${origin}/storage/`, ''));
      if (!who.db.files.has(key)) return { status: 0, message: 'The recording was not uploaded' };
      // A later hand-in replaces the earlier one, and with it the text that the scores come from.
      who.db.spokenAnswers.set(keyOf(who, body.questionId), body.urlAudio);
      return { status: 1 };
    },
  },
  // Nobody listens here: the scores only stay the same for the same recordings.
  'GET api/english/practice-speaking/part-result/:id/:partIndex': {
    headers,
    handle: ({ params, ...who }) => {
      const recordings = stepsOf(params.id, Number(params.partIndex)).map(stepId =>
        recordingOf(who, stepId),
      );
      if (recordings.includes(undefined))
        return { status: 0, message: 'Not every question is done' };
      // The skill is part of the seed, so the four scores can differ, and one new recording
      // changes the seed of each. A 0.5 from `steady` gives 75.
      const score = (skill: string) => 55 + Math.round(steady(`${skill} ${recordings}`) * 40);
      return {
        status: 1,
        data: {
          scoreIelts: {
            pronunciation: score('pronunciation'),
            fluency: score('fluency'),
            vocab: score('vocab'),
            grammar: score('grammar'),
          },
        },
      };
    },
  },
});
