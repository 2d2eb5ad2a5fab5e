import { createAction } from '@reduxjs/toolkit';
import { isSameId } from '@/shared/ids';
import { questionOf } from '../players/question';
import { failureForms, requestActions, requestReducer } from '../request/slice';
import type { TestInfo } from '../test/types';
import type {
  TestAnswerBody,
  TestAnswerReply,
  TestQuestion,
  TestQuestionDetail,
  TestQuestionEntry,
  TestReviewLaterReply,
} from './types';

type Id = string | number;
type Of<Names extends string> = { token: string; params: { [Name in Names]: Id | undefined } };

const actions = requestActions('', failureForms.text);

export const info = actions<Of<'testId'>, TestInfo>(
  'MDL_TEST_INFO_REQUEST',
  'MDL_TEST_INFO_SUCCESS',
  'MDL_TEST_INFO_FAILURE',
);
export const start = actions<Of<'testId'>, { testId?: Id }>(
  'TEST_START_REQUEST',
  'TEST_START_SUCCESS',
  'TEST_START_FAILURE',
);
export const listQuestion = actions<Of<'testId'>, TestQuestionEntry[]>(
  'GET_LIST_QUESTION_REQUEST',
  'GET_LIST_QUESTION_SUCCESS',
  'GET_LIST_QUESTION_FAILUE',
);
export const questionDetail = actions<Of<'testId' | 'stepId'>, TestQuestionDetail>(
  'GET_TEST_QUESTION_DETAIL_REQUEST',
  'GET_TEST_QUESTION_DETAIL_SUCCESS',
  'GET_TEST_QUESTION_DETAIL_FAILUE',
);
export const answer = actions<{ token: string; body: TestAnswerBody }, TestAnswerReply>(
  'POST_SEND_ANSWER_TEST_REQUEST',
  'POST_SEND_ANSWER_TEST_SUCCESS',
  'POST_SEND_ANSWER_TEST_FAILURE',
);
export const reviewLate = actions<Of<'stepId'>, TestReviewLaterReply>(
  'REVIEW_LATE_REQUEST',
  'REVIEW_LATE_SUCCESS',
  'REVIEW_LATE_FAILURE',
);
export const done = actions<Of<'testId'>>(
  'SUBMIT_TEST_DONE_REQUEST',
  'SUBMIT_TEST_DONE_SUCCESS',
  'SUBMIT_TEST_DONE_FAILURE',
);

export const { action: getTestInfoRequest } = info;
export const { action: getTestStartRequest } = start;
export const { action: getListQuestionRequest } = listQuestion;
export const { action: getTestQuesionDetailRequest } = questionDetail;
export const { action: postSendAnswerTestRequest } = answer;
export const { action: reviewLateRequest } = reviewLate;
export const { action: submitTestDoneRequest } = done;
export const resetTestPlayingAction = createAction<unknown>('MDL_RESET_TEST_PLAYING_ACTION');

interface TestPlayingState {
  listQuestion: TestQuestionEntry[];
  /** A new identity draws the page anew and wipes what is typed on it: only opening gives one. */
  currentQuestion: TestQuestion | null;
  loadingSubmit: boolean;
  // Nothing here reads these: they belong to the store's public shape.
  starting: boolean;
  isLoading: boolean;
  isSending: boolean;
  testPlayingDetail: TestQuestionDetail | null;
  sendAnswerData: TestAnswerReply | null;
  /** Of the answer on its way. */
  isSkip: boolean | null;
}

const initialState: TestPlayingState = {
  listQuestion: [],
  currentQuestion: null,
  starting: false,
  isLoading: false,
  isSending: false,
  testPlayingDetail: null,
  sendAnswerData: null,
  isSkip: null,
  loadingSubmit: false,
};

/** What still runs for a test that was left must not lock the buttons of the next one. */
const AT_REST = { isSending: false, isSkip: null, loadingSubmit: false };
const NO_QUESTION = { testPlayingDetail: null, currentQuestion: null };

export const testPlayingReducer = requestReducer(initialState, (on, builder) => {
  on(start, { busy: 'starting' });
  on(listQuestion, {
    success: reply => ({ listQuestion: reply }),
    // Later lists only bring new marks: without them the test goes on.
    failure: (_, state) =>
      state.listQuestion.length > 0 ? {} : { listQuestion: [], currentQuestion: null },
  });
  on(reviewLate, {
    success: ({ stepId, statusStep }, state) => ({
      listQuestion: state.listQuestion.map(entry =>
        statusStep !== undefined && isSameId(entry.stepId, stepId)
          ? { ...entry, status: statusStep }
          : entry,
      ),
    }),
  });
  on(questionDetail, {
    request: { testPlayingDetail: null },
    success: reply => ({
      testPlayingDetail: reply,
      currentQuestion: questionOf<'datas', TestQuestion>(reply, 'datas', reply.stepId),
    }),
    failure: NO_QUESTION,
  });
  on(answer, {
    busy: 'isSending',
    request: ({ body }) => ({ sendAnswerData: null, isSkip: body.isSkip }),
    success: reply => ({ sendAnswerData: reply, isSkip: null }),
    failure: { sendAnswerData: null, isSkip: null },
  });
  on(done, { busy: 'loadingSubmit' });
  builder.addCase(resetTestPlayingAction, state => {
    Object.assign(state, NO_QUESTION, { listQuestion: [] }, AT_REST);
  });
});
