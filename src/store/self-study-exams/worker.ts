import { acceptList } from '../request/accept';
import { judgeStatus } from '../request/createSaga';
import { type RequestRow, watchRequests } from '../request/worker';
import * as api from './api';
import { hashtags, testPage, testStart, testSummary } from './slice';

const rows: RequestRow[] = [
  { ...testPage, call: api.getExamsListApi, accept: judgeStatus({ emptyIsSuccess: true }) },
  { ...hashtags, call: api.getHashtagsListApi, accept: acceptList },
  // Its `status` is the pupil's state of the test.
  { ...testSummary, call: api.getExamInfoApi, accept: judgeStatus({ checkStatus: false }) },
  // Nothing in the reply: nothing was started.
  { ...testStart, call: api.startExamApi, accept: judgeStatus() },
];

export const selfStudyExamsCategorySaga = watchRequests(
  rows.map(row => ({ ...row, mode: 'latest' })),
);
