import type { OfAssigment } from '../assigment-playing/api';
import { refusal } from '../players/accept';
import { row, watchRequests } from '../request/worker';
import { assigmentResultApi } from './api';
import { detail } from './slice';
import type { AssigmentDetail } from './types';

/** A homework that isn't marked yet has a reply too, but no questions in it. */
const getDetail = async (asked: OfAssigment): Promise<AssigmentDetail> => {
  const reply = await assigmentResultApi.getAssigmentDetail(asked);
  if (!Array.isArray(reply?.data?.data)) throw refusal(reply, 'Unknow error');
  return reply.data;
};

export const assigmentResultSaga = watchRequests([
  row(detail, { call: getDetail, mode: 'newest' }),
]);
