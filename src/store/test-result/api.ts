import { address } from '../http/address';
import { timed } from '../http/endpoints';
import { BASE_URL_MODULE } from '../players/baseUrl';
import type { TestDetailReply } from './types';

export const testResultApi = {
  getTestDetail: timed<{ params: { testId: string | number | undefined } }, TestDetailReply>({
    url: ({ params }) => address`${BASE_URL_MODULE}api/tests/detail/${params.testId}`,
  }),
};
