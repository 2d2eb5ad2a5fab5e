import type { OfAssigment } from '../assigment-playing/api';
import { address } from '../http/address';
import { timed } from '../http/endpoints';
import { BASE_URL_MODULE } from '../players/baseUrl';
import type { ApiResponse } from '../request/types';
import type { AssigmentDetail } from './types';

const ASSIGNMENT = `${BASE_URL_MODULE}api/school-online/assignment/`;

const detail = timed<OfAssigment, Partial<ApiResponse<AssigmentDetail>>>({
  url: ({ params }) => address`${ASSIGNMENT}detail/${params.assignId}`,
  only200: true,
});

export const assigmentResultApi = {
  getAssigmentDetail: detail,
  retryCheckPointAssigment: timed<{ assignId: string }, ApiResponse>({
    method: 'PUT',
    url: ({ assignId }) => address`${ASSIGNMENT}retry/check-point/${assignId}`,
    body: 'none',
    only200: true,
  }),
};
