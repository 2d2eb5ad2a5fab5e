import { judgeStatus } from '@/store/request/createSaga';
import type { ApiResponse } from '@/store/request/types';

/** What a reply carries. An error record carries nothing, and must not read as an empty list. */
export const dataOf = <Data>(reply: ApiResponse<Data>): Data => {
  if (!reply.data) judgeStatus({ isList: true })(reply);
  return reply.data;
};
