import { watchRequests } from '../request/worker';
import { examApi } from './api';
import { contestDetail, contestRounds } from './slice';

export const watchExamAsync = watchRequests([
  { ...contestRounds, call: examApi.getExamUI, settle: 'none' },
  { ...contestDetail, call: examApi.getExamUIDetail, settle: 'none' },
]);
