import { describeEndpoints } from '../testing/endpoints';
import { describeRequests } from '../testing/requests';
import { withStandIn } from '../testing/standIn';
import { lessonSelfStudyApi } from './api';
import { getBookRequest, getExamDetailRequest, postIdQrRequest } from './slice';

const world = withStandIn();
const maths = { subjectId: 'TOAN' };
const list = [{ id: 'a' }];
const envelope = { status: 1, data: list };

describeEndpoints('lessonSelfStudyApi', lessonSelfStudyApi, world, {
  getIdQrApi: {
    sends: 'GET main/api/qrcode/info/kt9 ',
    given: [{ id: 'kt9 ' }],
    reply: { status: 1, data: { type: 1, configId: 'KT-TOAN-C9-1' } },
  },
  getExamQrlApi: {
    sends: 'GET main/api/exam/test/info/thi-thu-vao-10-TOAN',
    given: [{ id: 'thi-thu-vao-10-TOAN' }],
  },
  getBookApi: {
    sends: 'GET main/api/book-group?subjectCode=TOAN&gradeCode=C9',
    given: [{ subjectCode: 'TOAN', gradeCode: 'C9' }],
    reply: { data: expect.arrayContaining([expect.objectContaining({ id: 'KNTT' })]) },
  },
  postBookApi: {
    sends: 'POST main/api/lesson-video/select/TOAN/CD',
    given: [{ ...maths, code: 'CD' }],
    reply: { success: true },
  },
});

describeRequests('lessons', {
  'a printed code': {
    action: postIdQrRequest,
    reply: { status: 0, message: 'Mã không tồn tại' },
  },
  'an exam test': { action: getExamDetailRequest, reply: { logId: 'a' } },
  'textbook series': {
    action: getBookRequest,
    reply: envelope,
    keeps: ({ lessonReducer: { books, loadingBook } }) => [books, loadingBook],
    success: [list, false],
    failure: [[], false],
  },
});
