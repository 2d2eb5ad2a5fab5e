import { row, watchRequests } from '../request/worker';
import { testApi } from './api';
import { subjects, subjectsOfGrade, testDetail } from './slice';
import type { TestDetail } from './types';

/** The server tells in a `message` why there is no test to show. */
const withoutMessage = ({ message }: TestDetail) => {
  if (message) throw new Error(message);
};

export const watchTestAsync = watchRequests([
  row(subjects, { call: testApi.getListSubject, settle: 'none' }),
  row(subjectsOfGrade, { call: testApi.getListSubjectMore, settle: 'none', mode: 'latest' }),
  row(testDetail, { call: testApi.testDetail, accept: withoutMessage, settle: 'none' }),
]);
