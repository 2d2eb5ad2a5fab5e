import { acceptFilled, acceptNamed, acceptQuestions } from '../players/accept';
import { acceptQuestion } from '../players/question';
import { row, watchRequests } from '../request/worker';
import { testPlayingApi as api } from './api';
import * as test from './slice';

/** What was asked for a test that is closed by now must not show in the next one. */
const untilClosed = { mode: 'latest', endedBy: test.resetTestPlayingAction } as const;

export const testPlayingSaga = watchRequests([
  row(test.info, { call: api.getTestInfo, accept: acceptNamed, mode: 'latest' }),
  row(test.start, { call: api.getTestStart, accept: acceptNamed, mode: 'latest' }),
  row(test.listQuestion, { call: api.getListQuestion, accept: acceptQuestions, ...untilClosed }),
  row(test.questionDetail, {
    call: api.getTestQuestionDetail,
    accept: acceptQuestion('datas'),
    success: (reply, { params }) =>
      test.questionDetail.success({ ...reply, stepId: params.stepId }),
    ...untilClosed,
  }),
  // Its status is the receipt: after the last question there is nothing to tell.
  row(test.answer, { call: api.sendAnswer, mode: 'debounced' }),
  row(test.done, { call: api.getTestDone, accept: acceptFilled, mode: 'debounced' }),
  row(test.reviewLate, { call: api.reviewLate, accept: acceptFilled, mode: 'debounced' }),
]);
