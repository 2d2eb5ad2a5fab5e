import { watchRequests } from '../request/worker';
import { reportApi } from './api';
import { grades, laboratory, laboratorySearch, profile } from './slice';

export const watchReportAsync = watchRequests([
  { ...grades, call: reportApi.getStatistic, settle: 'none' },
  { ...laboratory, call: reportApi.getLaboratory, settle: 'none' },
  { ...profile, call: reportApi.getStatisticProfile, settle: 'none' },
  {
    ...laboratorySearch,
    call: reportApi.getLaboratorySearch,
    mode: 'latest',
    settle: 'none',
  },
]);
