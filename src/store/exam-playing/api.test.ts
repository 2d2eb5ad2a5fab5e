import { presign } from '../../../stand-in/storage/routes.ts';
import { dispatchSync } from '../request/dispatchSync';
import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import { createWorkerStore } from '../testing/workerStore';
import { examPlayingApi } from './api';
import {
  examPlayingReducer,
  getAnswerUrlPremadeRequest,
  getExamTestInfoRequest,
  getQuestionDoingRequest,
  getSignedUrlRequest,
  uploadImageAnswerRequest,
} from './slice';
import type { ExamSubmitBody } from './types';
import { examPlayingSaga } from './worker';

const world = withStandIn();
const testId = 'tren-may.tong-hop';
const exam = 'main/api/school-online/exam';
const body = { extensionFile: 'jpeg', fileType: 'image/jpeg' };
const answers = { data: [], idFile: 'de-1', logId: 'l1', testId };
const submission: ExamSubmitBody = {
  ...answers,
  encrypt: 'e',
  typeMarkingTest: 0,
  encryptUser: '',
  totalDuration: 1,
  totalCorrect: 0,
  totalIncorrect: 0,
  totalScore: 0,
  totalSkip: 0,
};
const upload = () => ({
  preSignedUrl: presign(world.server.url, 'a.mp3'),
  blob: new Blob(['âm']),
  fileType: 'audio/mpeg',
});

beforeEach(() => {
  const bytes = Buffer.from(JSON.stringify(answers));
  world.server.db.files.set('exam/a.json', { bytes, type: 'application/json' });
  world.server.db.schoolExams.set(`1209 ${testId}`, {
    logId: 'l1',
    startTime: Math.floor(Date.now() / 1000),
  });
});

describeEndpoints('examPlayingApi', examPlayingApi, world, {
  getExamTestInfo: { given: [{ testId }], sends: `GET ${exam}/test/info/${testId}` },
  startExamTest: { given: [{ testId }], sends: `GET ${exam}/test/start/${testId}` },
  getExamListQuestion: {
    given: ({ server }) => [{ urlDoing: `${server.url}/${exam}/test/questions/${testId}` }],
    sends: `GET ${exam}/test/questions/${testId}`,
  },
  getAnswerPremade: {
    given: ({ server }) => [{ url: `${server.url}/storage/exam/a.json` }],
    sends: 'GET storage/exam/a.json?time=now',
    bearer: false,
  },
  getSignedUrl: {
    given: [{ body }],
    sends: 'POST main/api/school-online/exam/signedUrl/answer',
    body,
    reply: { preSignedUrl: expect.any(String), urlFile: expect.any(String) },
  },
  uploadImageAnswer: {
    given: () => [upload()],
    sends: expect.stringMatching(/^PUT storage\/a\.mp3\?/),
    body: { bytes: 3, type: 'audio/mpeg' },
    bearer: false,
  },
  putSendAnswerS3: {
    given: ({ server }) => [{ url: presign(server.url, 'b.json'), body: answers }],
    sends: expect.stringMatching(/^PUT storage\/b\.json\?/),
    body: answers,
    bearer: false,
  },
  examTestDoneEncrypt: {
    given: [{ body: submission }],
    sends: `PUT ${exam}/test/receive/answer`,
    body: submission,
    reply: { status: 1 },
  },
});

test.each([201, 204, 403])('an upload answered %d is not stored', async status => {
  const { store } = createWorkerStore(examPlayingReducer, examPlayingSaga);
  const address = { token: world.token, body };
  await dispatchSync(store.dispatch, getSignedUrlRequest, address);
  expect(store.getState().isSending).toBe(true);
  world.server.faults.add({ path: '/storage/*', status });
  const outcome = dispatchSync(store.dispatch, uploadImageAnswerRequest, upload());
  await expect(outcome).rejects.toBe(`Error with status ${status}`);
  expect(store.getState().isSending).toBe(false);
});

test('an exam opens with its sections; what fails says so', async () => {
  const { store } = createWorkerStore(examPlayingReducer, examPlayingSaga);
  const { token } = world;
  const load = async () => {
    const info = await dispatchSync(store.dispatch, getExamTestInfoRequest, { token, testId });
    const { urlDoing } = info;
    await dispatchSync(store.dispatch, getQuestionDoingRequest, { token, urlDoing });
    return info;
  };
  const { fileAnswerUser } = await load();
  const { listQuestion } = store.getState();
  expect(new Set(listQuestion.map(({ indexSection }) => indexSection))).toEqual(
    new Set([undefined, 1, 2]),
  );
  expect(listQuestion.filter(({ dataMix }) => dataMix)).toHaveLength(3);

  const answerFile = { url: fileAnswerUser };
  await dispatchSync(store.dispatch, getAnswerUrlPremadeRequest, answerFile);
  world.server.faults.add({ path: '/storage/exam/answer/*', status: 500 });
  // Not the same as no answers.
  await expect(dispatchSync(store.dispatch, getAnswerUrlPremadeRequest, answerFile)).rejects.toBe(
    'Error with status 500',
  );

  world.server.faults.add({ path: '/main/*/test/questions/*', status: 500 });
  await expect(load()).rejects.toBe('Error with status 500');
  expect(store.getState()).toMatchObject({ listQuestion: [], error: 'Error with status 500' });
  world.server.faults.add({ path: '/main/*', status: 503 });
  await expect(load()).rejects.toBe('Error with status 503 from test/info');
  expect(store.getState().examTestInfo).toBeNull();
});
