/** Mock tests in packages, what schools assign, and the TOEFL lists. */
import { HttpError } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { homeClassOf } from '../homework/catalogue.ts';
import {
  answerFile,
  answerList,
  attemptOf,
  handIn,
  startAttempt,
  statusOf,
  workOf,
} from './attempts.ts';
import { practiceOf, questionsOf, sectionOf } from './material.ts';
import { recordingOf } from './recording.ts';

/**
 * In seconds, like the start and end times it is added to.
 */
const DAY = 86_400;
/**
 * What statusOf is given for finished work, and what testStatus and the search for the next
 * section compare with.
 */
const COMPLETED = 2;

/**
 * The total is shown to pupils and also decides how many tests testsOf makes. The assignments
 * below name starter-1 and starter-2, so that group needs at least two.
 */
const groups = [
  { id: 'starter', name: 'IELTS Starter', totalIELTS: 3 },
  { id: 'academic', name: 'IELTS Academic', totalIELTS: 4 },
];

/**
 * The type doubles as the skill number by which material.ts finds its content. The order matters
 * too: it decides which section is offered next.
 */
const sections = [
  { key: 'sectionListening', type: 1, duration: 30 },
  { key: 'sectionReading', type: 2, duration: 60 },
  { key: 'sectionWriting', type: 3, duration: 60 },
] as const;

/**
 * Tests are derived from the group: starter gives starter-1 to starter-3. An unknown group gives
 * an empty list, not an error.
 */
const testsOf = (groupId: string) =>
  Array.from({ length: groups.find(({ id }) => id === groupId)?.totalIELTS ?? 0 }, (_, index) => ({
    ieltsId: `${groupId}-${index + 1}`,
    name: `Mock test ${index + 1}`,
  }));

/**
 * Turns an unknown id into a 404, which is why handlers call it even where they need only the id.
 */
const findTest = (ieltsId: string) => {
  const found = groups.flatMap(({ id }) => testsOf(id)).find(test => test.ieltsId === ieltsId);
  if (!found) throw new HttpError(404, `No mock test "${ieltsId}"`);
  return found;
};

/**
 * The key under which an attempt at one section is kept, such as "starter-1.2" for reading.
 * Starting, handing in and marking must all form it the same way, or the answers won't be found
 * again.
 */
const sectionId = (ieltsId: string, type: number | string) => `${ieltsId}.${type}`;

const bySection = <Value>(make: (section: (typeof sections)[number]) => Value) =>
  Object.fromEntries(sections.map(section => [section.key, make(section)]));

/**
 * Spreading findTest first means that an unknown test throws before any section is looked at.
 */
const config = (context: Context, ieltsId: string) => ({
  ...findTest(ieltsId),
  ...bySection(({ type, duration }) => ({
    ieltsId,
    type,
    duration,
    status: statusOf(context, sectionId(ieltsId, type), COMPLETED),
    totalOptionQuestion: questionsOf(sectionOf(type, ieltsId)).length,
  })),
});

/**
 * Sums up the sections: finished only when every one is, 1 as soon as one has been begun,
 * otherwise 0. Listening finished and the rest untouched gives 1.
 */
const testStatus = (context: Context, ieltsId: string) => {
  const parts = sections.map(({ type }) => statusOf(context, sectionId(ieltsId, type), COMPLETED));
  if (parts.every(status => status === COMPLETED)) return COMPLETED;
  return parts.some(status => status > 0) ? 1 : 0;
};

/**
 * Rebuilds a section with the pupil's work and counts the marks. The id has to be the one used
 * when the section was served, because saved answers are matched by step ids that begin with it.
 * The score scales the share of right answers to 18 half bands: 15 of 22 is 12.27, rounded to 12,
 * which is band 6.
 */
function resultOf(context: Context, ieltsId: string, type: number) {
  const id = sectionId(ieltsId, type);
  const work = workOf(context, id);
  const parts = sectionOf(type, id, work);
  const questions = questionsOf(parts);
  // Written tasks have no resultCheck, so the property is tested for before it is read.
  const totalCorrect = questions.filter(
    question => 'resultCheck' in question && question.resultCheck,
  ).length;
  return {
    typeSection: type,
    // Bands go in halves. Writing waits for a teacher.
    ...(type !== 3
      ? { totalScore: Math.round((totalCorrect / questions.length) * 18) / 2 }
      : work.isMarkedByTeacher && { scoreSection: 5.5 }),
    totalCorrect,
    totalIncorrect: questions.length - totalCorrect,
    questions,
    data: parts.map(part => ({ data: [part] })),
  };
}

/** What the sample school gave: days from now, each state once, some after their end. */
const assigned = [
  { _id: 'bt-1', configId: 'LT-2-1', name: 'Reading: Rice terraces', opens: -3, closes: 5 },
  { _id: 'bt-2', configId: 'starter-1', name: 'Mock test 1', opens: -2, closes: 5 },
  { _id: 'bt-3', configId: 'LT-1-2', name: 'Listening: At the station', opens: -5, closes: 2 },
  { _id: 'bt-4', configId: 'LT-3-3', name: 'Writing: A chart of readers', opens: -6, closes: 3 },
  { _id: 'bt-5', configId: 'starter-2', name: 'Mock test 2', opens: -12, closes: -5 },
  { _id: 'bt-6', configId: 'LT-2-2', name: 'Reading: Old maps', opens: -9, closes: -2 },
  { _id: 'bt-7', configId: 'LT-1-1', name: 'Listening: A new school', opens: 2, closes: 9 },
];

/**
 * Describes one assignment in one of two shapes, told apart by typeMission: 0 for a mock test with
 * figures for each section, 1 for a single practice.
 */
function assignmentOf(context: Context, { _id, configId, name, opens, closes }: Assigned) {
  const today = Math.floor(context.now() / 1000);
  // "LT-2-1" gives 2. An id without that beginning, such as "starter-1", gives 0 and is treated as
  // a mock test.
  const skill = Number(/^LT-(\d)/.exec(configId)?.[1] ?? 0);
  // The days are relative to now, so the samples keep their states whenever the server runs: opens
  // -3 lies 259,200 seconds back.
  const given = { _id, startTime: today + opens * DAY, endTime: today + closes * DAY };
  if (!skill) {
    const status = testStatus(context, configId);
    // Right answers are counted only once the whole test is finished; until then each section
    // reports 0, even one already handed in.
    const figures = sections.map(({ type }) => ({
      totalCorrect: status === COMPLETED ? resultOf(context, configId, type).totalCorrect : 0,
      totalQuestion: questionsOf(sectionOf(type, '')).length,
    }));
    const info = { configId, groupId: configId.split('-')[0], name, status, sections: figures };
    return { ...given, typeMission: 0, info };
  }
  const info = {
    configId,
    groupId: 'practice',
    name,
    typePractice: skill,
    status: statusOf(context, configId, COMPLETED),
    totalCorrect: 0,
    totalQuestion: questionsOf(practiceOf(configId)).length,
  };
  return { ...given, typeMission: 1, info };
}
type Assigned = (typeof assigned)[number];

/**
 * An account without a home class gets an empty list. The start route searches this same list, so
 * there such an account meets a 404.
 */
const assignments = (context: Context) =>
  homeClassOf(context.account) ? assigned.map(one => assignmentOf(context, one)) : [];

const bare = { headers: false } as const;

/**
 * A mock test is worked through section by section: section/detail opens one and starts its
 * attempt, section/answer hands it in, and detail/done shows what has been handed in so far. The
 * assignment routes lead to the same attempts, as they use the same ids.
 */
export const ieltsRoutes = routes('main', {
  'GET api/ielts/groups/IELTS': { handle: () => ({ status: 1, data: groups }) },
  'GET api/ielts/data/:groupId': {
    handle: context => ({
      status: 1,
      data: {
        data: testsOf(context.params.groupId).map(test => ({
          ...test,
          totalQuestion: sections.reduce(
            (sum, { type }) => sum + questionsOf(sectionOf(type, '')).length,
            0,
          ),
          duration: sections.reduce((sum, { duration }) => sum + duration, 0),
          status: testStatus(context, test.ieltsId),
        })),
      },
    }),
  },
  'GET api/ielts/config/:ieltsId': {
    handle: context => ({ status: 1, data: config(context, context.params.ieltsId) }),
  },
  'POST api/ielts/start/:ieltsId': {
    // Only confirms that the test exists. No attempt begins here; that happens for each section
    // when it is opened.
    handle: ({ params }) => ({ status: 1, data: findTest(params.ieltsId) }),
  },

  'GET api/ielts/section/detail/:ieltsId/:type': {
    ...bare,
    handle: context => {
      const { ieltsId, type } = context.params;
      // The type comes from the path as a string, hence the conversion before comparing.
      const section = sections.find(one => one.type === Number(type));
      if (!section) throw new HttpError(404, `No section "${type}"`);
      const id = sectionId(findTest(ieltsId).ieltsId, type);
      // Has to run before attemptOf and answerFile below, so that the first request already finds
      // an attempt to report.
      startAttempt(context, id);
      const parts = sectionOf(section.type, id);
      return {
        status: 1,
        data: {
          typeSection: section.type,
          duration: section.duration,
          timeServer: Math.floor(context.now() / 1000),
          startTimeSection: attemptOf(context, id)?.startTime,
          ...answerFile(context, id),
          ...(section.type === 1 && { urlMedia: recordingOf(context.origin) }),
          parts: parts.map(part => ({ questions: [part] })),
          questions: questionsOf(parts),
        },
      };
    },
  },
  'PUT api/ielts/section/answer': {
    ...bare,
    body: { ieltsId: 'string', typeSection: 'id', data: answerList },
    handle: context => {
      const { ieltsId, typeSection, data } = context.body;
      handIn(context, sectionId(ieltsId, typeSection), data);
      return { status: 1 };
    },
  },
  'GET api/ielts/detail/done/:ieltsId': {
    ...bare,
    handle: context => {
      const { ieltsId } = context.params;
      // A section that was opened but has no answers yet is left out of the result. An empty list
      // of answers is truthy and would still count.
      const done = sections.filter(
        ({ type }) => attemptOf(context, sectionId(ieltsId, type))?.answers,
      );
      if (done.length === 0) throw new HttpError(404, 'Nothing has been handed in');
      return {
        status: 1,
        data: {
          name: findTest(ieltsId).name,
          ...Object.fromEntries(
            done.map(({ key, type }) => [key, resultOf(context, ieltsId, type)]),
          ),
        },
      };
    },
  },

  'GET api/ielts/assignment/student/list-assign': {
    handle: context => ({ status: 1, data: assignments(context) }),
  },
  'GET api/ielts/assignment/student/start/:id': {
    handle: context => {
      const found = assignments(context).find(({ _id }) => _id === context.params.id);
      if (!found) throw new HttpError(404, `No assignment "${context.params.id}"`);
      // Only a practice starts here, since its configId is itself the key of the attempt. A mock
      // test has one key per section and waits until a section is opened.
      if (found.typeMission === 1) startAttempt(context, found.info.configId);
      return { status: 1 };
    },
  },
  'GET api/ielts/assignment/config/:configId/:ieltsId': {
    handle: context => {
      const { configId } = context.params;
      // The first unfinished section in the order of the list: with listening done, reading (2)
      // comes next. When all are finished, the answer falls back to 1.
      const next = sections.find(
        ({ type }) => statusOf(context, sectionId(configId, type), COMPLETED) !== COMPLETED,
      );
      return { status: 1, data: { typeSectionNow: next?.type ?? 1 } };
    },
  },

  'GET api/toefl/problemHierachy': {
    // The TOEFL lists are sent as bare arrays, without the status and data around them that the
    // IELTS routes use. Ids count from 1.
    handle: () =>
      ['Listening', 'Reading', 'Writing'].map((name, index) => ({ id: index + 1, name })),
  },
  'GET api/toefl/category': {
    handle: () => ['TOEFL Primary', 'TOEFL Junior'].map((name, index) => ({ id: index + 1, name })),
  },
});
