import { acceptList } from '../request/accept';
import { judgeStatus } from '../request/createSaga';
import { row, watchRequests } from '../request/worker';
import * as api from './api';
import { hashtags, testPage, testStart, testSummary } from './slice';

const rows = [
  row(testPage, {
    call: api.getExamsListApi,
    accept: judgeStatus({ emptyIsSuccess: true, isList: true }),
  }),
  row(hashtags, { call: api.getHashtagsListApi, accept: acceptList }),
  // Its `status` is the pupil's state of the test.
  row(testSummary, { call: api.getExamInfoApi, accept: judgeStatus({ checkStatus: false }) }),
  // Nothing in the reply: nothing was started.
  row(testStart, { call: api.startExamApi, accept: judgeStatus() }),
];

export const selfStudyExamsCategorySaga = watchRequests(
  rows.map(row => ({ ...row, mode: 'latest' })),
);
