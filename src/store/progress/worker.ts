import { studyActivities } from '../account/actions';
import { accountApi } from '../account/api';
import { acceptList } from '../request/accept';
import { row, watchRequests } from '../request/worker';
import { classesRow } from '../user/worker';
import { chart, history, mastery, overview } from './slice';

const rejectWith = (error: Error) => error;

export const watchProcessAsync = watchRequests([
  row(history, {
    call: accountApi.fetchListProcessActivity,
    accept: acceptList,
    mode: 'latest',
    settle: 'none',
  }),
  row(overview, { call: accountApi.getAccountStatistic, settle: 'none' }),
  row(mastery, { call: accountApi.getMateryBySubjectId, mode: 'latest', settle: 'none' }),
  row(chart, { call: accountApi.getChartSubjectRequest, mode: 'newest', rejectWith }),
  row(studyActivities, { call: accountApi.getChartContribution, rejectWith }),
  classesRow,
]);
