import { ERROR_TEXT } from '@/shared/alerts';
import { refusalOf } from '@/store/mock-exam/attempt';
import type { MockExamTestInfo } from '@/store/mock-exam/types';
import { getInfoMockExamCurrent } from '@/store/school-online/examCalls';
import { MockExamStatus } from './panel';

/** An error record has no panel. Some have the status of a test that is to be begun. */
export const isInfo = (reply: MockExamTestInfo | null | undefined): reply is MockExamTestInfo =>
  Object.values<unknown>(MockExamStatus).includes(reply?.status) && !refusalOf(reply);

export const isHandedIn = ({ status }: MockExamTestInfo): boolean =>
  status === MockExamStatus.done || status === MockExamStatus.doneWithoutScores;

/** How the pupil stands with a test. Rejects when the server doesn't tell. */
export const askMockExamInfo = async (
  asked: Parameters<typeof getInfoMockExamCurrent>[0],
): Promise<MockExamTestInfo> => {
  const reply = await getInfoMockExamCurrent(asked);
  if (!isInfo(reply)) throw new Error(refusalOf(reply) ?? ERROR_TEXT);
  return reply;
};
