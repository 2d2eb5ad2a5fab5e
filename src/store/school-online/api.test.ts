import { keyValueStore } from '@/platform/key-value-store';
import { AssignmentContentType, AssignmentType } from '@/shared/constants/enums';
import { DEVICE_KEYS } from '@/shared/storage/deviceStorage';
import { presign } from '../../../stand-in/storage/routes.ts';
import { describeEndpoints } from '../testing/endpoints';
import { type World, withStandIn } from '../testing/standIn';
import * as schoolOnlineApi from './api';

const world = withStandIn();

const classId = 'TOAN-9A1';
const assignId = 'TOAN-9A1-on-tap-1';
const pictures = 'TOAN-9A1-duong-tron';
const testId = 'giua-ki-1.TOAN';
const mockTestId = 'thi-thu-vao-10-TOAN';
const logId = 'l1';

const school = 'main/api/school-online';
const assignment = `${school}/assignment`;
const exam = `${school}/exam`;
const shared = `${school}/assignment-file-share`;

/** The services refuse what belongs to an attempt that nobody started. */
beforeEach(async () => {
  await keyValueStore.setItem(DEVICE_KEYS.token, world.token);
  const { homework, schoolExams, examAttempts } = world.server.db;
  const attempt = { logId, startTime: 0 };
  homework.set(`1209 ${assignId}`, { ...attempt, photos: [] });
  homework.set(`1209 ${pictures}`, { ...attempt, photos: [] });
  schoolExams.set(`1209 ${testId}`, attempt);
  examAttempts.set(`1209 ${mockTestId}`, { ...attempt, idFile: 'de-1' });
});

const stored = (key: string, content: unknown) => {
  const bytes = Buffer.from(JSON.stringify(content));
  world.server.db.files.set(key, { bytes, type: 'application/json' });
  return `${world.server.url}/storage/${key}`;
};

const answer = { stepId: 's1', dataOptionId: [1], isSkip: false };
const examAnswers = { testId, logId, idFile: 'de-1', data: [answer] };
const mockAnswers = { testId: mockTestId, logId, idFile: 'de-1', data: [answer] };
const upload = { extensionFile: 'jpeg', fileType: 'image/jpeg' };
const written = [{ id: 's1', optionId: [1] }];

const done = {
  assignId,
  mobileAnswer: [],
  s3Answer: [],
  mobileQrcode: 'A1',
  assignName: 'Đề ôn tập số 1',
  platform: 'ios',
  version: '3.0.1',
  assignmentType: AssignmentType.practice,
  assignmentContentType: AssignmentContentType.pdf2025,
};
const remark = {
  assignId,
  assignName: 'Đề ôn tập số 1',
  qrcode: '',
  totalQuestion: 7,
  totalCorrect: 5,
  totalInCorrect: 2,
  score: '7.5',
};
const submission = {
  assignClassId: 'TOAN-9A1-do-cao',
  descriptionAnswer: 'Cây cao 6 m',
  listFileAnswer: [{ typeFile: 1, urlFile: 'https://example.com' }],
};
const outage = expect.objectContaining({ message: 'Network request failed' });

const classList = {
  sends: `GET ${school}/class/student`,
  reply: [{ classId, teacherName: 'Cô Thu Hà' }, {}, {}, {}],
};
const mockInfo = {
  given: [{ testId: mockTestId }] as [{ testId: string }],
  sends: `GET main/api/exam/test/info/${mockTestId}`,
  reply: { logId },
};
const writeTo =
  (key: string) =>
  ({ server }: World) =>
    presign(server.url, key);

describeEndpoints('schoolOnlineApi', schoolOnlineApi, world, {
  getListClassUser: classList,
  getListClassOfStudent: classList,
  getInfoClassOfStudent: {
    given: [{ classId }],
    sends: `GET ${school}/class/config/${classId}`,
    offline: outage,
  },
  getStudyPlanning: {
    given: [{ classId }],
    sends: `GET ${school}/class/config/study-planning/${classId}`,
    offline: undefined,
  },
  getListHomeWork: {
    given: [{ classId }],
    sends: `GET ${assignment}/assign/class/${classId}/null`,
    reply: { status: 1 },
  },
  getListAssignmentsOfClass: {
    given: [{ classId }],
    sends: `GET ${assignment}/assign/class/${classId}`,
    offline: undefined,
  },
  getInfoAssignment: {
    given: [{ assignId }],
    sends: `GET ${assignment}/info/${assignId}`,
    reply: { data: { logId, totalQuestion: 7 } },
  },
  getCreateAssignments: {
    given: [{ assignId }],
    sends: `POST ${assignment}/start/${assignId}`,
    body: { assignId },
    reply: { data: { assignId, status: 1 } },
  },
  getAssignmentDoing: {
    given: [{ assignId }],
    sends: `GET ${assignment}/doing/${assignId}`,
    reply: { status: 1, data: { logId } },
    offline: null,
  },
  getDoingPmg: {
    given: [{ assignId: pictures }],
    sends: `GET ${assignment}/doing/${pictures}`,
    reply: { status: 1, data: { listAnswer: [] } },
  },
  getListQuestionAssign: {
    given: [{ assignId }],
    sends: `GET ${assignment}/question/${assignId}`,
  },
  getContentQuestion: {
    given: [{ assignId, stepId: `${assignId}.1` }],
    sends: `GET ${assignment}/question/${assignId}/${assignId}.1`,
  },
  sendAnswer: {
    given: [{ id: 's1', optionId: [1], optionText: null, isSkip: false }],
    sends: `PUT ${assignment}/question/send-answer`,
    body: { id: 's1', optionId: [1], optionText: null, isSkip: false },
  },
  updateAnswerPmg: {
    given: [{ assignId: pictures, listAnswer: ['a', 'b'] }],
    sends: `PUT ${school}/assignment-pmg/update-answer`,
    body: { assignId: pictures, listAnswer: ['a', 'b'] },
    reply: { status: 1 },
  },
  submitAssignment: { given: [{ assignId }], sends: `PUT ${assignment}/submit/${assignId}` },
  submitV2Assignment: {
    given: [{ assignId }],
    sends: `PUT ${assignment}/submit/v2/${assignId}`,
    reply: { status: 1 },
  },
  retryCheckPointCompetition: {
    given: [{ assignId }],
    sends: `PUT ${assignment}/retry/check-point/${assignId}`,
    offline: outage,
  },
  getResultDetail: {
    given: [{ assignId: 'TOAN-9A1-he-phuong-trinh' }],
    sends: `GET ${assignment}/detail/TOAN-9A1-he-phuong-trinh`,
    reply: { status: 1, data: { totalQuestion: 5 } },
    offline: outage,
  },

  signedUrlAttachment: {
    given: [{ ...upload, assignId }],
    sends: `POST ${assignment}/s3/assign/signed-url-attachment`,
    body: { ...upload, assignId },
    offline: '',
  },
  sendSignedUrl: { given: [upload], sends: `POST ${exam}/signedUrl/answer`, body: upload },
  signedUrlAllAnswer: {
    given: [{ assignId, assignmentIdLog: logId }],
    sends: `POST ${assignment}/s3/assign/signed-url-all-answer`,
    body: { assignId, assignmentIdLog: logId },
  },
  getUrlForSendAnswerAssignmentAllQuestion: {
    given: [{ assignId, assignmentIdLog: logId }],
    sends: `POST ${assignment}/s3/assign/signed-url-all-answer`,
    body: { assignId, assignmentIdLog: logId },
    offline: null,
  },
  getDataAnswerAssignmentsJson: {
    given: () => [{ url: stored('answers/a.json', written) }],
    sends: 'GET storage/answers/a.json?time=now',
    bearer: false,
    reply: { status: true, data: written },
    offline: { status: false, error: 'Network request failed' },
  },
  submitDataAnswerToS3Api: {
    given: current => [{ preSignedUrl: writeTo('b.json')(current), dataAnswer: written }],
    sends: expect.stringMatching(/^PUT storage\/b\.json\?expires/),
    body: written,
    bearer: false,
  },
  submitAnswerToS3OfAssignmentAllQuestion: {
    given: current => [{ url: writeTo('c.json')(current), dataSendAnswer: written }],
    sends: expect.stringMatching(/^PUT storage\/c\.json\?expires/),
    body: written,
    bearer: false,
  },
  submitAnswerToQEL: { given: [done], sends: 'POST qel/school/assigment-done', body: done },
  remarkScoreToQEL: {
    given: [remark],
    sends: 'POST qel/school/assigment/re-mark-score',
    body: remark,
  },

  getDetailExcById: {
    given: [{ id: 'TOAN-9A1-do-cao' }],
    sends: `GET ${shared}/info/config/TOAN-9A1-do-cao`,
    reply: { listFile: [{ typeFile: 2 }, {}, {}, {}] },
  },
  getPresignedUrlSharedFile: {
    given: [{ extendsionFile: 'mp4' }],
    sends: `POST ${shared}/presign-upload`,
    body: { extensionFile: 'mp4' },
  },
  submitSharedFile: { given: [submission], sends: `PUT ${shared}/submit`, body: submission },
  getDetailSharedFile: {
    given: [{ id: 'TOAN-9A1-do-cao' }],
    sends: `GET ${shared}/detail/TOAN-9A1-do-cao`,
  },

  getExams: { sends: `GET ${exam}/list`, reply: { length: 12 } },
  getExamDetail: { given: [{ examId: 'giua-ki-1' }], sends: `GET ${exam}/detail/giua-ki-1` },
  getInfoStateExamCurrent: {
    given: [{ testId }],
    sends: `GET ${exam}/test/config/${testId}`,
    reply: { examId: 'giua-ki-1' },
  },
  getInfoExamCurrent: {
    given: [{ testId }],
    sends: `GET ${exam}/test/info/${testId}`,
    reply: { testId, logId },
  },
  getStartExamTest: { given: [{ testId }], sends: `GET ${exam}/test/start/${testId}` },
  sendAnswerCompetition: {
    given: [{ dataSendAnswer: mockAnswers }],
    sends: 'PUT main/api/exam/test/receive/answer',
    body: mockAnswers,
    reply: { status: 1 },
    offline: '',
  },
  sendAnswerCompetitionEncrypt: {
    given: [{ dataSendAnswer: examAnswers }],
    sends: `PUT ${exam}/test/receive/answer-encrypt`,
    body: examAnswers,
    reply: { status: 1 },
  },
  saveAnswerCompetition: {
    given: [{ dataSendAnswer: examAnswers }],
    sends: `PUT ${exam}/test/save/answer`,
    body: examAnswers,
  },
  getDataAnswerExamJson: {
    given: () => {
      stored(`exam/answer/giua-ki-1/${testId}/l1.json`, examAnswers);
      return [{ examId: 'giua-ki-1', testId, logId }];
    },
    sends: `GET storage/exam/answer/giua-ki-1/${testId}/l1.json?time=now`,
    bearer: false,
    reply: examAnswers,
    offline: null,
  },

  getInfoMockExamCurrent: mockInfo,
  getInfoStateMockExamCurrent: mockInfo,
  getCreateMockExam: {
    given: [{ testId: mockTestId }],
    sends: `GET main/api/exam/test/start/${mockTestId}`,
    reply: { idFile: 'de-1', logId },
  },
  sendAnswerMockExam: {
    given: [{ dataSendAnswer: mockAnswers }],
    sends: 'PUT main/api/exam/test/receive/answer',
    body: mockAnswers,
    reply: { status: 1 },
  },
  getTimeCurrentMockExam: {
    given: [{ format: 'seconds' }],
    sends: 'GET main/api/time/timestamp/seconds',
  },
});

test('a status that is no success is told in the words of each call', async () => {
  const { token, server } = world;
  server.faults.add({ path: '/*', status: 500 });
  await expect(schoolOnlineApi.getInfoAssignment({ token, assignId })).rejects.toThrow(
    'Error with status 500',
  );
  await expect(schoolOnlineApi.getExams({ token })).rejects.toThrow(
    'Faild to fetch with status 500',
  );
  // Not a refusal: the same may work in a minute.
  await expect(schoolOnlineApi.submitV2Assignment({ token, assignId })).rejects.toThrow();
  const url = `${server.url}/storage/a.json`;
  expect(await schoolOnlineApi.getDataAnswerAssignmentsJson({ url })).toEqual({
    status: false,
    error: '500',
  });
  expect(await schoolOnlineApi.getDataAnswerExamJson({ examId: 'e', testId, logId })).toEqual([]);
});
