import { row, watchRequests } from '../request/worker';
import { reportApi } from './api';
import { grades, laboratory, laboratorySearch, profile } from './slice';

export const watchReportAsync = watchRequests([
  row(grades, { call: reportApi.getStatistic, settle: 'none' }),
  row(laboratory, { call: reportApi.getLaboratory, settle: 'none' }),
  row(profile, { call: reportApi.getStatisticProfile, settle: 'none' }),
  row(laboratorySearch, {
    call: reportApi.getLaboratorySearch,
    mode: 'latest',
    settle: 'none',
  }),
]);
