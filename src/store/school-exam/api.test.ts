import { getBlob } from '@/shared/files';
import { presign } from '../../../stand-in/storage/routes.ts';
import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import * as schoolExamApi from './api';

jest.mock('@/shared/files', () => ({ getBlob: jest.fn() }));

const world = withStandIn();
const testId = 'giua-ki-1.TOAN';
const exam = 'main/api/school-online/exam';
const upload = { extensionFile: 'jpeg', fileType: 'image/jpeg' };
const answers = { testId, logId: 'l1', idFile: 'de-1', data: [] };

beforeEach(() => {
  world.server.db.schoolExams.set(`1209 ${testId}`, { logId: 'l1', startTime: 0 });
  const bytes = Buffer.from(JSON.stringify(answers));
  world.server.db.files.set('a.json', { bytes, type: 'application/json' });
  // Local files come without a type on Android.
  jest.mocked(getBlob).mockResolvedValue(new Blob(['ảnh']));
});

describeEndpoints('schoolExamApi', schoolExamApi, world, {
  getExamList: { sends: `GET ${exam}/list`, reply: { length: 12, 0: { id: 'giua-ki-1' } } },
  getExamDetail: {
    given: [{ examId: 'giua-ki-1' }],
    sends: `GET ${exam}/detail/giua-ki-1`,
    reply: { data: [{ id: testId, status: 1 }, {}, {}, {}] },
  },
  getExamTestConfig: { given: [{ testId }], sends: `GET ${exam}/test/config/${testId}` },
  getExamTestInfo: { given: [{ testId }], sends: `GET ${exam}/test/info/${testId}` },
  getExamTestStart: {
    given: [{ testId }],
    sends: `GET ${exam}/test/start/${testId}`,
    reply: { testId, logId: 'l1', idFile: 'de-1' },
  },
  getSignedUrlAnswer: {
    given: [{ body: upload }],
    sends: `POST ${exam}/signedUrl/answer`,
    body: upload,
  },
  putAnswerEncrypt: {
    given: [{ dataSendAnswer: answers }],
    sends: `PUT ${exam}/test/receive/answer-encrypt`,
    body: answers,
    reply: { status: 1 },
  },
  getDataQuestion: {
    given: ({ server }) => [{ urlDoing: `${server.url}/storage/a.json` }],
    sends: 'GET storage/a.json',
    bearer: false,
  },
  getFileAnswerUser: {
    given: ({ server }) => [{ fileAnswerUser: `${server.url}/storage/a.json` }],
    sends: 'GET storage/a.json?time=now',
    bearer: false,
    reply: answers,
  },
  putS3Answer: {
    given: ({ server }) => [presign(server.url, 'b.json'), answers],
    sends: expect.stringMatching(/^PUT storage\/b\.json\?/),
    body: answers,
    bearer: false,
  },
  putS3AnswerImage: {
    given: ({ server }) => [
      { path: 'file:///a.jpg', fileType: 'image/jpeg', preSignedUrl: presign(server.url, 'a.jpg') },
    ],
    sends: expect.stringMatching(/^PUT storage\/a\.jpg\?/),
    body: { bytes: 5, type: 'image/jpeg' },
    bearer: false,
  },
});
