import { watchRequests } from '../request/worker';
import { getListproblemHierachies } from './api';
import { getListBookmarkMore, page } from './slice';

const row = { ...page, call: getListproblemHierachies, settle: 'none' } as const;

export const watchBookmarkSaga = watchRequests([row, { ...row, action: getListBookmarkMore }]);
