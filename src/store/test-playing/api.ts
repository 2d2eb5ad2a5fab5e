import { address } from '../http/address';
import { type OfSender, timed } from '../http/endpoints';
import { BASE_URL_MODULE } from '../players/baseUrl';
import type { TestInfo } from '../test/types';
import type {
  TestAnswerBody,
  TestAnswerReply,
  TestQuestionDetail,
  TestQuestionEntry,
  TestReviewLaterReply,
} from './types';

type Id = string | number;
type Of<Names extends string> = { params: { [Name in Names]: Id | undefined } };

// All calls have the usual time-out: on a line that has died, a button would wait for ever.
const tests = `${BASE_URL_MODULE}api/tests/`;

const question = {
  url: ({ params }: Of<'testId' | 'stepId'>) =>
    address`${tests}questions/detail/${params.testId}/${params.stepId}`,
};

export const testPlayingApi = {
  getTestInfo: timed<Of<'testId'>, TestInfo>({
    url: ({ params }) => address`${tests}info/${params.testId}`,
    only200: true,
  }),
  /** The time keeps each start from being answered out of a cache. */
  getTestStart: timed<Of<'testId'>, { testId?: Id }>({
    url: ({ params }) => address`${tests}start/${params.testId}?time=${Date.now()}`,
    only200: true,
  }),
  getListQuestion: timed<Of<'testId'>, TestQuestionEntry[]>({
    url: ({ params }) => address`${tests}questions/${params.testId}`,
  }),
  getTestQuestionDetail: timed<Of<'testId' | 'stepId'>, TestQuestionDetail>(question),
  /** The same where a refusal must not read like a server in trouble: it fails with the status. */
  getOpenQuestion: timed<OfSender & Of<'testId' | 'stepId'>, TestQuestionDetail>({
    ...question,
    only200: true,
  }),
  // An error record is no receipt: without the status, an answer or a test would count as sent.
  sendAnswer: timed<OfSender & { body: TestAnswerBody }, TestAnswerReply>({
    method: 'POST',
    url: () => `${tests}sendanswer`,
    body: ({ body }) => body,
    only200: true,
    mayBeEmpty: true,
  }),
  reviewLate: timed<Of<'stepId'>, TestReviewLaterReply>({
    url: ({ params }) => address`${tests}reviewlater/${params.stepId}`,
    only200: true,
  }),
  getTestDone: timed<OfSender & Of<'testId'>>({
    url: ({ params }) => address`${tests}done/${params.testId}`,
    only200: true,
  }),
};
