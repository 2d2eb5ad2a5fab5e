import { EXAM_ANSWER_BUCKET, URLMOCKEXAM } from '@/shared/settings';
import { address } from '../http/address';
import { authed } from '../http/endpoints';
import { fetchTimeout, readJson } from '../http/transports';
import type { MockExamDoneFile } from './types';

type Id = string | number;

/** Files of contests, for support staff. */
export const contestFilesApi = {
  getDataQuestion: authed<{ testId: Id; idFile: Id }>({
    url: ({ testId, idFile }) => address`${URLMOCKEXAM}${testId}/config/${idFile}.json`,
  }),
  /** With the time, so that no cache answers; without the token, which object storage refuses. */
  getDataAnswer: authed<{ examId: Id; testId: Id; logId: Id }>(
    {
      url: ({ examId, testId, logId }) =>
        address`${EXAM_ANSWER_BUCKET}exam/answer/${examId}/${testId}/${logId}.json?time=${Date.now()}`,
    },
    { requiresAuth: false },
  ),
};

/** The graded result of an attempt, from object storage: no token goes there. */
export const getDoneFile = async (testId: string, logId: string): Promise<MockExamDoneFile> =>
  readJson(await fetchTimeout(address`${URLMOCKEXAM}${testId}/done/${logId}.json`));
