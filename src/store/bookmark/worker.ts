import { row, watchRequests } from '../request/worker';
import { getListproblemHierachies } from './api';
import { getListBookmarkMore, page } from './slice';

const columns = { call: getListproblemHierachies, settle: 'none' } as const;

export const watchBookmarkSaga = watchRequests([
  row(page, columns),
  row({ ...page, action: getListBookmarkMore }, columns),
]);
