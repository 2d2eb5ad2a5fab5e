import { watchRequests } from '../request/worker';
import { getListproblemHierachies } from './api';
import * as bookmark from './slice';

export const watchBookmarkSaga = watchRequests(
  [bookmark.getListBookmark, bookmark.getListBookmarkMore].map(action => ({
    action,
    call: getListproblemHierachies,
    success: bookmark.getListBookmarkSuccess,
    failure: bookmark.getListBookmarkFaild,
    settle: 'none' as const,
  })),
);
