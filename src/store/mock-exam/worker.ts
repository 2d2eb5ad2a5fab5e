import { row, watchRequests } from '../request/worker';
import { examApi } from './api';
import { contestDetail, contestRounds } from './slice';

const latest = { mode: 'latest', settle: 'none' } as const;

export const watchExamAsync = watchRequests([
  row(contestRounds, { ...latest, call: examApi.getExamUI }),
  row(contestDetail, { ...latest, call: examApi.getExamUIDetail }),
]);
