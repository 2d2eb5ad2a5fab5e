import { describeEndpoints } from '../testing/endpoints';
import { describeRequests } from '../testing/requests';
import { withStandIn } from '../testing/standIn';
import * as examsApi from './api';
import { hashtags, testPage, testStart, testSummary } from './slice';

const world = withStandIn();
const test1 = { testId: 'KT-TOAN-C9-1' };
const page = {
  codeApp: 'VELMORA',
  pageIndex: 1,
  pageSize: 10,
  gradeId: 'C9',
  subjectId: 'TOAN',
};
const list = [{ id: 'a' }];

describeEndpoints('test lists', examsApi, world, {
  getHashtagsListApi: {
    sends: 'GET main/api/hashtag?codeApp=',
    reply: expect.arrayContaining([{ code: 'PROV_HANOI', name: 'Hà Nội' }]),
  },
  getExamsListApi: {
    sends:
      'GET main/api/tests/config/VELMORA/TOAN?pageIndex=1&pageSize=10&gradeCode=C9&hashtags=EXAM_15PHUT&hashtags=PROV_HANOI',
    given: ({ token }) => [{ token, ...page, hashtags: ['EXAM_15PHUT', 'PROV_HANOI'] }],
  },
  getExamInfoApi: {
    sends: 'GET main/api/tests/info/KT-TOAN-C9-1',
    given: ({ token }) => [{ token, ...test1 }],
  },
  startExamApi: {
    sends: 'GET main/api/tests/start/KT-TOAN-C9-1?time=now',
    given: ({ token }) => [{ token, ...test1 }],
    reply: test1,
  },
});

describeRequests('test lists', {
  filters: {
    action: hashtags.action,
    reply: list,
    keeps: state => state.selfStudyExamsCategoryReducer.hashtagsList,
    success: list,
    failure: [],
    latest: true,
  },
  'a page, which goes to its screen alone': {
    action: testPage.action,
    payload: { hashtags: [] },
    reply: { status: 1, data: list },
    keeps: state => state.selfStudyExamsCategoryReducer,
    success: { isLoading: false, hashtagsList: [], examInfo: {} },
    failure: { isLoading: false, hashtagsList: [], examInfo: {} },
    latest: true,
  },
  'a test whose own status is no failure': {
    action: testSummary.action,
    reply: { testId: 'a', status: 0 },
    keeps: state => state.selfStudyExamsCategoryReducer.examInfo,
    success: { testId: 'a', status: 0 },
    failure: {},
    latest: true,
  },
  'a start': { action: testStart.action, reply: { testId: 'a', status: 1 }, latest: true },
});
