import * as practice from '../practice/slice';
import { describeEndpoints } from '../testing/endpoints';
import { describeRequests } from '../testing/requests';
import { withStandIn } from '../testing/standIn';
import { testApi } from './api';
import * as test from './slice';

const world = withStandIn();
const tests = 'GET main/api/tests/config/VELMORA/TOAN?pageIndex=0&pageSize=5&gradeCode=C9';
const list = [{ id: 'a' }];
const offline = 'Network request failed';
const nobody = 'nobody';

describeEndpoints('testApi', testApi, world, {
  testInfo: {
    sends: 'GET main/api/tests/info/KT-TOAN-C9-1',
    given: ({ token }) => [token, 'KT-TOAN-C9-1'],
    reply: { nameTest: 'Kiểm tra 15 phút: Phương trình bậc hai một ẩn' },
  },
  getListExemByHashtag: {
    sends: `${tests}&hashtags=EXAM_15PHUT&hashtags=PROV_HANOI`,
    given: ({ token }) => [token, ['EXAM_15PHUT', 'PROV_HANOI'], 0, 5, 'C9', 'TOAN', 'VELMORA'],
    reply: { data: [{ duration: 15 }, {}, {}] },
  },
  getCategoryDetailByTestCategoryId: {
    sends: 'GET main/api/tests/category/detail/bebras/null/0',
    given: ({ token }) => [token, 'bebras', undefined, 0],
    offline: null,
  },
  getListSubject: { sends: 'GET main/api/test/subject' },
  getListSubjectMore: { sends: 'GET main/api/test/subject/C7', given: [{ gradeId: 'C7' }] },
  testDetail: {
    sends: 'GET main/api/tests/detail/KT-TOAN-C9-1',
    given: [{ testId: 'KT-TOAN-C9-1' }],
  },
});

describeRequests('tests', {
  subjects: {
    action: test.subjects.action,
    reply: list,
    keeps: state => state.test.listSubject,
    success: list,
    failure: [],
    tells: nobody,
  },
  'subjects of a grade': {
    action: test.subjectsOfGrade.action,
    reply: list,
    keeps: ({ test: { listSubject, listSubjectMore, isLoadingSubject } }) => [
      listSubject,
      listSubjectMore,
      isLoadingSubject,
    ],
    success: [practice.NOT_LOADED, list, false],
    failure: [practice.NOT_LOADED, [], false],
    tells: nobody,
    latest: true,
  },
  'a test with its questions': {
    action: test.testDetail.action,
    reply: { testId: 'a', message: '' },
    keeps: ({ test: { report, errors } }) => [report, errors],
    success: [{ testId: 'a', message: '' }, null],
    failure: [null, new Error(offline)],
    refused: [null, new Error('Error with status: 500')],
    tells: nobody,
  },
  'a test that the server explains away': {
    action: test.testDetail.action,
    reply: { message: 'Chưa có đề' },
    keeps: ({ test: { report, errors } }) => [report, errors],
    success: [null, new Error('Chưa có đề')],
    failure: [null, new Error(offline)],
    refused: [null, new Error('Error with status: 500')],
    tells: nobody,
  },
});
