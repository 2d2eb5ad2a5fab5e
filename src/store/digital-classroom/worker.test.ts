import type { RootState } from '../registry';
import { dispatchSync } from '../request/dispatchSync';
import { describeRequests } from '../testing/requests';
import { createWorkerStore, serverAnswers } from '../testing/workerStore';
import * as digital from './slice';
import type { LectureCourse, LectureCourseDetail } from './types';
import { watchDigitalClassroomAsync } from './worker';

type Field = keyof RootState['digitalReducer'];
const field = (key: Field) => (state: RootState) => state.digitalReducer[key];

/** Lists stay lists: an error record leaves an empty one, though its caller gets the record. */
const list = (
  actions: { action: { type: string } },
  key: Field,
): Parameters<typeof describeRequests>[1][string] => ({
  action: actions.action as never,
  reply: { status: 1, data: [{ id: '1', info: {} }] },
  keeps: field(key),
  success: [{ id: '1', info: {} }],
  failure: [],
});

/** One slot for many: the record says what it was asked for. */
const record = (
  actions: { action: { type: string } },
  key: Field,
  asked: object,
): Parameters<typeof describeRequests>[1][string] => ({
  action: actions.action as never,
  payload: { id: 'x1', body: { fileId: 'x1' } },
  reply: { data: { name: 'a' } },
  keeps: field(key),
  success: { name: 'a', ...asked },
  failure: [],
  // The two without an id are no views.
  ...(actions !== digital.quizAnswers && actions !== digital.courseJoin && { newest: true }),
});

describeRequests('digital classroom', {
  homework: {
    action: digital.homework.action,
    reply: { status: 1, data: [{ assignId: 'a1' }] },
    keeps: field('homeWork'),
    success: { status: 1, data: [{ assignId: 'a1' }] },
    failure: [],
    latest: true,
  },
  missions: {
    action: digital.missions.action,
    reply: [{ _id: 'm1' }],
    keeps: field('mission'),
    success: [{ _id: 'm1' }],
    failure: [],
  },
  IELTS: list(digital.ielts, 'ielts'),
  courses: list(digital.courses, 'classDigital'),
  subjects: list(digital.subjects, 'subject'),
  documents: list(digital.documents, 'document'),
  'courses of a subject': { ...list(digital.subjectCourses, 'courseById'), newest: true },
  'folders of materials': list(digital.folders, 'courseWare'),
  'download address': record(digital.download, 'documentDigital', { fileId: 'x1' }),
  'documents of a class': record(digital.classDocuments, 'documentCourseWare', { classId: 'x1' }),
  'a course': record(digital.course, 'infor', {}),
  quiz: record(digital.quiz, 'exam', { testId: 'x1' }),
  'result of a quiz': record(digital.quizResult, 'examDone', { testId: 'x1' }),
  'answers of a quiz': record(digital.quizAnswers, 'submitAnswer', {}),
  'joining a course': record(digital.courseJoin, 'courseJoin', {}),
  'start of a lesson': { action: digital.lessonStart.action, reply: { success: true } },
  timetable: {
    action: digital.timetable.action,
    reply: { dataTimetable: {} },
    keeps: field('timetable'),
    success: { dataTimetable: {} },
    failure: null,
    latest: true,
  },
  topics: {
    ...list(digital.topics, 'dataTopic'),
    rejected: { status: 404, message: 'Error: Network request failed' },
  },
});

test.each([
  [[], 'Unknow error'],
  [{}, 'Unknow error'],
  ['', 'Unknow error'],
  [0, '0'],
])('a reply without content fails: %j', async (reply, reason) => {
  const { store } = createWorkerStore(digital.digitalReducer, watchDigitalClassroomAsync);
  serverAnswers(reply);
  const outcome = dispatchSync(store.dispatch, digital.getMissionRequest, { token: '' });
  await expect(outcome).rejects.toBe(reason);
  expect(store.getState()).toMatchObject({ mission: [], isLoading: false });
});

test('a renewal that fails leaves lists, a course and its topics in sight, and nothing of another one', () => {
  const { store } = createWorkerStore(digital.digitalReducer, function* nobody() {});
  const lost = new Error('Network request failed');
  const held = { _id: 'a', courseId: 'a' } as LectureCourseDetail;
  store.dispatch(digital.course.success({ data: held }, { id: 'a' }));
  store.dispatch(digital.course.failure(lost, { id: 'a' }));
  const ofA = { configId: 'a', topicType: 1 };
  store.dispatch(digital.topics.success([{ id: 't', title: '' }], ofA));
  store.dispatch(digital.topics.failure(lost, ofA));
  store.dispatch(digital.courses.success({ data: [{ _id: 'a' } as LectureCourse] }, {}));
  store.dispatch(digital.courses.failure(lost, {}));
  store.dispatch(
    digital.homework.success({ status: 1, data: [{ assignId: 'a' } as never] }, { size: 5 }),
  );
  store.dispatch(digital.homework.failure(lost, { size: 5 }));
  store.dispatch(digital.missions.success([{ _id: 'a' } as never], {}));
  store.dispatch(digital.missions.failure(lost, {}));
  expect(store.getState()).toMatchObject({
    infor: held,
    dataTopic: [{ id: 't' }],
    classDigital: [{ _id: 'a' }],
    homeWork: { data: [{ assignId: 'a' }] },
    mission: [{ _id: 'a' }],
  });

  store.dispatch(digital.course.failure(lost, { id: 'b' }));
  store.dispatch(digital.topics.failure(lost, { ...ofA, configId: 'b' }));
  expect(store.getState()).toMatchObject({ infor: [], dataTopic: [], topicConfigId: 'b' });
});

const NEWEST = [
  ['homeWork', digital.getHomeWorkRequest],
  ['mission', digital.getMissionRequest],
  ['ielts', digital.getIELTSRequest],
  ['classDigital', digital.getClassDigitalRequest],
  ['document', digital.getDocumentRequest],
] as const;

test.each([
  ['an error record', { status: 0, message: 'Hệ thống bận' }, true],
  ['a page of the gateway', new Response('<html>'), true],
  ['a refusal', new Response('{"status":0}', { status: 403 }), true],
  ['a school that has none', { status: 14, message: 'Không được truy cập' }, false],
  ['a good status alone', { status: 1 }, false],
  ['HTTP 204', new Response(null, { status: 204 }), false],
])('home and tab take %s for an outage: %j, %s', async (_what, reply, isOutage) => {
  const { store } = createWorkerStore(digital.digitalReducer, watchDigitalClassroomAsync);
  serverAnswers(reply);
  for (const [name, ask] of NEWEST) {
    await dispatchSync(store.dispatch, ask as typeof digital.getMissionRequest, {}).catch(() => {});
    expect([name, digital.isUnanswered(store.getState()[name])]).toEqual([name, isOutage]);
  }
});
