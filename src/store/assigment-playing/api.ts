import { SUBMIT_TIME_OUT } from '@/shared/constants/const';
import { readAnswerFile, writeInTurn } from '../answers/answerFile';
import { address } from '../http/address';
import { type OfSender, timed } from '../http/endpoints';
import { BASE_URL_MODULE } from '../players/baseUrl';
import type { ApiResponse } from '../request/types';
import type { AssignmentInfo, StartedAssignment } from '../school-online/types';
import type { AssigmentDoing, AssigmentUserAnswer } from './types';

export type OfAssigment = { params: { assignId: string } };

const ASSIGNMENT = `${BASE_URL_MODULE}api/school-online/assignment/`;
/** Milliseconds for a write of the answer file. */
const ANSWER_TIMEOUT = 5_000;
const RETRY_AFTER = 1_000;
const INFO_TIMEOUT = 15_000;

const submit = timed<OfSender & OfAssigment, ApiResponse>({
  method: 'PUT',
  url: ({ params }) => address`${ASSIGNMENT}submit/v2/${params.assignId}`,
  body: 'none',
  timeout: SUBMIT_TIME_OUT,
  only200: true,
});

const start = timed<OfSender & OfAssigment, ApiResponse<StartedAssignment>>({
  method: 'POST',
  url: ({ params }) => address`${ASSIGNMENT}start/${params.assignId}`,
  body: 'none',
  only200: true,
});

// All calls have a time-out: on a line that has died, a button would wait for ever.
export const assigmentPlayingApi = {
  getQuestionAssigments: timed<OfAssigment, ApiResponse<AssigmentDoing>>({
    url: ({ params }) => address`${ASSIGNMENT}doing/${params.assignId}`,
    hasClock: true,
  }),
  getAnswerPremade: async ({ url }: { url: string }): Promise<AssigmentUserAnswer[]> => {
    const file = await readAnswerFile<AssigmentUserAnswer>(url);
    if (file.state === 'failed') throw file.error;
    return file.answers;
  },
  /** Gives the list back once it is stored. */
  puSendAnswerS3: async ({ url, body }: { url: string; body: AssigmentUserAnswer[] }) => {
    const { status } = await writeInTurn(url, body, { timeout: ANSWER_TIMEOUT });
    if (status !== 200) throw new Error(`Error with status ${status}`);
    return body;
  },
  /**
   * Tries twice. Only `status` 1 of the reply means handed in. After `onLost` the server may have it already
   * and refuse the second try.
   */
  putSubmitAssimentDone: async ({
    onLost,
    ...asked
  }: OfSender & OfAssigment & { onLost?: () => void }): Promise<ApiResponse> => {
    try {
      return await submit(asked);
    } catch {
      onLost?.();
      await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
      return submit(asked);
    }
  },
  getAssigmentInfo: timed<OfAssigment, ApiResponse<AssignmentInfo>>({
    url: ({ params }) => address`${ASSIGNMENT}info/${params.assignId}?time=${Date.now()}`,
    timeout: INFO_TIMEOUT,
  }),
  startAssigment: async (asked: OfSender & OfAssigment): Promise<StartedAssignment> =>
    (await start(asked)).data,
};
