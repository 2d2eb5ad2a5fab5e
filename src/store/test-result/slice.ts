import { createAction } from '@reduxjs/toolkit';
import { flattenQuestions } from '../players/question';
import { type Choice, chooseQuestion } from '../players/resultQuestions';
import { failureForms, requestActions, requestReducer } from '../request/slice';
import type { ResultQuestion, TestDetailReply } from './types';

type Id = string | number;

export const testDetail = requestActions('', failureForms.text)<
  { token: string; params: { testId: Id | undefined } },
  TestDetailReply
>('MDL_TEST_DETAIL_REQUEST', 'MDL_TEST_DETAIL_SUCCESS', 'MDL_TEST_DETAIL_FAILURE');

export const { action: getTestDetailRequest } = testDetail;
/** Every result slice hears it and looks among its own questions. */
export const selectCurrentQuestion = createAction<Choice>('SELECT_CURRENT_QUESTION');

interface TestResultState {
  questions: ResultQuestion[];
  currentQuestion: ResultQuestion | null;
  // Nothing here reads these: they belong to the store's public shape.
  testDetailRes: TestDetailReply | null;
  loading: boolean;
}

const initialState: TestResultState = {
  testDetailRes: null,
  questions: [],
  currentQuestion: null,
  loading: true,
};

export const testResultReducer = requestReducer(initialState, (on, builder) => {
  on(testDetail, {
    busy: 'loading',
    request: { testDetailRes: null, questions: [], currentQuestion: null },
    success: reply => ({
      testDetailRes: reply,
      questions: flattenQuestions(reply.listQuestion).map(question => ({
        ...question,
        isActive: false,
      })),
    }),
    failure: { testDetailRes: null, questions: [] },
  });
  builder.addCase(selectCurrentQuestion, (state, { payload }) => {
    chooseQuestion(state, payload);
  });
});
