import { describeEndpoints, type Endpoints } from '../testing/endpoints';
import { type World, withStandIn } from '../testing/standIn';
import * as mockExam from './api';

const world = withStandIn();

const exam = { id: 'thi-thu-vao-10' };
const test = { id: 'thi-thu-vao-10-TOAN' };

/** An attempt that the server knows, and the answers to it. */
const handingIn = (data: unknown) => {
  const answers = { testId: test.id, logId: 'l1', idFile: 'de-1', data };
  const given =
    (extra: object = {}) =>
    ({ server }: World) => {
      const started = { logId: 'l1', idFile: 'de-1', startTime: 0 };
      server.db.examAttempts.set(`1209 ${test.id}`, started);
      return [{ ...extra, data: answers }] as const;
    };
  return { body: answers, given };
};
const open = handingIn([{ stepId: 's1', dataOptionId: ['a'], isSkip: false }]);
const encrypted = handingIn('…');

describeEndpoints('mock exams', mockExam, world, {
  getListMockExam: {
    sends: 'GET main/api/exam/VELMORA?typeContent=0',
    given: [{ indexPage: 0 }],
    reply: [{ id: 'thi-thu-vao-10', status: 2 }, { status: 0 }, { status: 6 }, { status: 2 }],
  },
  getDetailMockExam: {
    sends: 'GET main/api/exam/detail/thi-thu-vao-10',
    given: [{ examId: exam.id }],
    reply: { title: 'Thi thử vào lớp 10 lần 1', data: [test, {}, {}] },
  },
  getMockExamSuggest: { sends: 'GET main/api/exam/suggest' },
});

const examTable = (family: string, khaothi: boolean): Endpoints<typeof mockExam.examApi> => ({
  getExamList: {
    sends: `GET main/api/international-exam/${khaothi ? 'bebras' : 'list'}`,
    given: [{ khaothi, type: 'bebras' }],
  },
  getExamUI: {
    sends: `GET main/api/${family}/amc`,
    given: [{ khaothi, type: 'amc' }],
    reply: [{ title: 'AMC vòng sơ loại' }, {}],
  },
  getExamUIDetail: {
    sends: `GET main/api/${family}/detail/${exam.id}`,
    given: [{ khaothi, ...exam }],
  },
  startExam: {
    sends: 'POST main/api/ielts/start/starter-1',
    given: [{ ieltsId: 'starter-1' }],
  },
  getConfig: {
    sends: `GET main/api/${family}/test/${khaothi ? 'config' : 'info'}/${test.id}`,
    given: [{ khaothi, ...test }],
  },
  getInfo: { sends: `GET main/api/${family}/test/info/${test.id}`, given: [{ khaothi, ...test }] },
  startTestExam: {
    sends: `GET main/api/${family}/test/start/${test.id}`,
    given: [{ khaothi, ...test }],
    reply: { idFile: expect.any(String), logId: expect.any(String) },
  },
  receiveAnswer: {
    sends: `PUT main/api/${family}/test/receive/answer`,
    given: open.given({ khaothi }),
    body: open.body,
  },
  receiveAnswerEncrypt: {
    sends: `PUT main/api/${family}/test/receive/answer-encrypt`,
    given: encrypted.given({ khaothi }),
    body: encrypted.body,
  },
});

describeEndpoints('examApi', mockExam.examApi, world, examTable('exam', false));
describeEndpoints(
  'examApi for contests',
  mockExam.examApi,
  world,
  examTable('international-exam', true),
);
