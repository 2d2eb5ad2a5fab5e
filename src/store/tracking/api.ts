import { API_BRANH } from '@/shared/settings';
import type { ExamAnswerCache } from '../answers/records';
import { authed } from '../http/endpoints';
import { getHeaders } from '../http/headers';
import { readJson, send } from '../http/transports';
import type { AssignmentDoneRecord, AssignmentRequestRecord, AssignmentStartRecord } from './types';

/** Reports to the service that settles disputes over school work. Callers go on without it. */
const report = <Body extends object>(path: string) =>
  authed<{ body: Body }>({
    method: 'POST',
    url: () => API_BRANH + path,
    body: ({ body }) => body,
  });

export const trackAssigmentStart = report<AssignmentStartRecord>('school/assigment-start');
export const trackAssigmentDone = report<AssignmentDoneRecord>('school/assigment-done');
export const trackAssigmentRequest = report<AssignmentRequestRecord>('school/assigment-request');

export const trackExamApl = authed<ExamAnswerCache>({
  method: 'POST',
  url: () => `${API_BRANH}exam/appeals/add`,
  body: record => ({ ...record, data: JSON.stringify(record.data) }),
});

/**
 * The stored answers for such a report, or none. Don't restore a pupil's work from it: an empty
 * list may be a failure here. `readAnswerFile` tells them apart.
 */
export const getUserAnswerPremadeS3 = async <Answer = unknown>(
  address: string,
): Promise<Answer[]> => {
  try {
    const response = await send(address, { headers: getHeaders() });
    return response.status === 200 ? await readJson<Answer[]>(response) : [];
  } catch {
    return [];
  }
};
