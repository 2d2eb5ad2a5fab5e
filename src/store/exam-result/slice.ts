import { createAction } from '@reduxjs/toolkit';
import { testInfo } from '../exam-playing/slice';
import { type Choice, chooseQuestion } from '../players/resultQuestions';
import { failureForms, requestActions, requestReducer } from '../request/slice';
import type { ExamTestInfo } from '../school-exam/types';
import { resultQuestions } from './questions';
import type { ExamResultFile, ExamResultQuestion } from './types';

export const examDetailDone = requestActions('', failureForms.text)<
  { token: string; urlDone?: string },
  ExamResultFile
>('GET_EX_DETAIL_DONE_REQUEST', 'GET_EX_DETAIL_DONE_SUCCESS', 'GET_EX_DETAIL_DONE_FAILURE');

export const { action: getExamDetailDoneRequest } = examDetailDone;
export const resetExamTestAction = createAction('RESET_EX_RESULT_ACTION');
export const selectCurrentQuestion = createAction<Choice>('SELECT_CURRENT_EX_SCHOOL_QUESTION');

interface ExamResultState {
  examTestInfo: ExamTestInfo | null;
  currentQuestion: ExamResultQuestion | null;
  questions: ExamResultQuestion[];
  /** Why there is no marked test. */
  message: string;
  // Nothing here reads these: they belong to the store's public shape.
  /** The test's information is asked for. */
  loading: boolean;
  /** The marked test is asked for, or will be. */
  loadingDetail: boolean;
  listSectionName: string[];
}

const CLOSED = { questions: [], loadingDetail: true, listSectionName: [], message: '' };

const initialState: ExamResultState = {
  ...CLOSED,
  examTestInfo: null,
  currentQuestion: null,
  loading: true,
};

export const examResultReducer = requestReducer(initialState, (on, builder) => {
  on(testInfo, {
    busy: 'loading',
    request: { examTestInfo: null, currentQuestion: null, questions: [] },
    success: info => ({ examTestInfo: info }),
    failure: { examTestInfo: null, questions: [] },
  });
  on(examDetailDone, {
    busy: 'loadingDetail',
    request: { questions: [], message: '' },
    success: file => ({
      questions: resultQuestions(file).map(question => ({ ...question, isActive: false })),
      listSectionName: file.listSectionName ?? [],
      message: '',
    }),
    failure: message => ({ questions: [], message, listSectionName: [] }),
  });
  builder
    .addCase(selectCurrentQuestion, (state, { payload }) => {
      chooseQuestion(state, payload);
    })
    .addCase(resetExamTestAction, state => {
      Object.assign(state, CLOSED);
    });
});
