import { acceptFilled, acceptNamed, acceptQuestions } from '../players/accept';
import { acceptQuestion } from '../players/question';
import { watchRequests } from '../request/worker';
import { testPlayingApi as api } from './api';
import * as test from './slice';
import type { TestQuestionDetail } from './types';

type Asked = { params: { stepId: string | number | undefined } };

/** What was asked for a test that is closed by now must not show in the next one. */
const untilClosed = { mode: 'latest', endedBy: test.resetTestPlayingAction } as const;

export const testPlayingSaga = watchRequests([
  { ...test.info, call: api.getTestInfo, accept: acceptNamed, mode: 'latest' },
  { ...test.start, call: api.getTestStart, accept: acceptNamed, mode: 'latest' },
  { ...test.listQuestion, call: api.getListQuestion, accept: acceptQuestions, ...untilClosed },
  {
    ...test.questionDetail,
    call: api.getTestQuestionDetail,
    accept: acceptQuestion('datas'),
    success: (reply: TestQuestionDetail, { params }: Asked) =>
      test.questionDetail.success({ ...reply, stepId: params.stepId }),
    ...untilClosed,
  },
  { ...test.answer, call: api.sendAnswer, accept: acceptFilled, mode: 'debounced' },
  { ...test.done, call: api.getTestDone, accept: acceptFilled, mode: 'debounced' },
  { ...test.reviewLate, call: api.reviewLate, accept: acceptFilled, mode: 'debounced' },
]);
