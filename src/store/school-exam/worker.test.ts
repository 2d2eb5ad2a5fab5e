import { dispatchSync } from '../request/dispatchSync';
import { describeRequests } from '../testing/requests';
import { createWorkerStore, serverAnswers } from '../testing/workerStore';
import { examDetail, examSchoolReducer, exams, testConfig, testInfo, testStart } from './slice';
import type { ExamTestInfo } from './types';
import { watchSchoolOnline } from './worker';

const OUTAGE = 'Network request failed';
const REFUSED = 'Error with status: 500';
const started = { idFile: 'f', logId: 'l', testId: 't' };

const none = { loading: false, response: null };

describeRequests('school exams', {
  exams: {
    action: exams.action,
    reply: [{ id: 'e1' }],
    keeps: ({ examSchool }) => examSchool.exam,
    success: { loading: false, data: [{ id: 'e1' }], message: '' },
    failure: { loading: false, data: [], message: OUTAGE },
    refused: { loading: false, data: [], message: REFUSED },
    tells: 'nobody',
    latest: true,
  },
  'tests of an exam': {
    action: examDetail.action,
    payload: { examId: 'e1' },
    reply: { data: [] },
    keeps: ({ examSchool }) => examSchool.test,
    success: { loading: false, response: { data: [], examId: 'e1' }, message: '' },
    failure: { loading: false, response: null, message: OUTAGE },
    refused: { loading: false, response: null, message: REFUSED },
    tells: 'nobody',
    latest: true,
  },
  configuration: {
    action: testConfig.action,
    reply: { examId: 'e1' },
    keeps: ({ examSchool }) => examSchool.config,
    success: { loading: false, response: { examId: 'e1' } },
    failure: none,
    latest: true,
  },
  information: {
    action: testInfo.action,
    reply: { testId: 't' },
    keeps: ({ examSchool }) => examSchool.info,
    success: { loading: false, response: { testId: 't' } },
    failure: none,
    latest: true,
  },
  start: {
    action: testStart.action,
    reply: started,
    keeps: ({ examSchool }) => examSchool.start,
    success: { loading: false },
    failure: { loading: false },
    rejected: expect.objectContaining({ message: OUTAGE }),
    latest: true,
  },
});

test('a reply that lacks what comes next is none', async () => {
  const { store } = createWorkerStore(examSchoolReducer, watchSchoolOnline);
  const test = { testId: 't' };
  serverAnswers({ examId: null });
  await expect(dispatchSync(store.dispatch, testConfig.action, test)).rejects.toBe(
    'Exam config examId not exits',
  );
  serverAnswers({ ...started, logId: '' });
  await expect(dispatchSync(store.dispatch, testStart.action, test)).rejects.toEqual(
    new Error('Test start woops'),
  );
  serverAnswers({});
  await expect(dispatchSync(store.dispatch, testInfo.action, test)).rejects.toBe('Unknow error');
  expect(store.getState()).toMatchObject({ config: none, start: { loading: false } });
});

test('the information of a test ends with the list that led to it', () => {
  const open = { ...examSchoolReducer(undefined, { type: '' }) };
  const held = examSchoolReducer(open, testInfo.success({ testId: 't' } as ExamTestInfo));
  expect(held.info.response).not.toBeNull();
  expect(examSchoolReducer(held, exams.action({})).info.response).toBeNull();
  expect(examSchoolReducer(held, examDetail.action({ examId: 'e1' })).info.response).toBeNull();
});
