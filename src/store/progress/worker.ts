import { studyActivities } from '../account/actions';
import { accountApi } from '../account/api';
import { acceptList } from '../request/accept';
import { watchRequests } from '../request/worker';
import { classesRow } from '../user/worker';
import { chart, history, mastery, overview } from './slice';

const rejectWith = (error: Error) => error;

export const watchProcessAsync = watchRequests([
  {
    ...history,
    call: accountApi.fetchListProcessActivity,
    accept: acceptList,
    mode: 'latest',
    settle: 'none',
  },
  { ...overview, call: accountApi.getAccountStatistic, settle: 'none' },
  { ...mastery, call: accountApi.getMateryBySubjectId, mode: 'latest', settle: 'none' },
  { ...chart, call: accountApi.getChartSubjectRequest, mode: 'newest', rejectWith },
  { ...studyActivities, call: accountApi.getChartContribution, rejectWith },
  classesRow,
]);
