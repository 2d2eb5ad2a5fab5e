import { refusal } from '../players/accept';
import { row, watchRequests } from '../request/worker';
import { testResultApi } from './api';
import { testDetail } from './slice';
import type { TestDetailReply } from './types';

/** An error record has no questions: taken for a result, it would show a score of nothing. */
const acceptResult = (reply: TestDetailReply | null): void => {
  if (!Array.isArray(reply?.listQuestion)) throw refusal(reply, 'Unknow error');
};

export const testResultSaga = watchRequests([
  row(testDetail, { call: testResultApi.getTestDetail, accept: acceptResult, mode: 'latest' }),
]);
