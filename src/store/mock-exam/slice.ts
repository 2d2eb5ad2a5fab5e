import { failureRecord } from '../practice/slice';
import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type { ApiResponse } from '../request/types';
import type { ContestExamRound, MockExamDetail, MockExamSummary, MockExamTest } from './types';

const listActions = requestActions('mockExamSlice/', failureRecord);
export const exams = listActions<{ token?: string; indexPage: number }, MockExamSummary[]>(
  'getListMockExamAction',
  'getListMockExamSuccess',
  'getListMockExamFailed',
);
export const suggestions = listActions<{ token?: string }, ApiResponse<MockExamSummary[]>>(
  'getSuggestAction',
  'getSuggestSuccessAction',
  'getSuggestFaildsAction',
);

const detailActions = requestActions('detailMockExamSlice/', failureRecord);
export const examDetail = detailActions<{ token?: string; examId: string }, MockExamDetail>(
  'getDetailMockExamAction',
  'getDetailMockExamSuccessAction',
  'getDetailMockExamFaildAction',
);

const contestActions = requestActions('examUISlice/', failureForms.error);
export const contestRounds = contestActions<
  { token?: string; type: string; khaothi?: boolean },
  ContestExamRound[]
>(
  'getExamUiFromCourseidAction',
  'getExamUiFromCourseidSuccessAction',
  'getExamUiFromCourseidFailedAction',
);
export const contestDetail = contestActions<
  { token?: string; id: string; khaothi?: boolean },
  MockExamDetail
>(
  'getExamUiDetailFromCourseidAction',
  'getExamUiDetailFromCourseidSuccessAction',
  'getExamUiDetailFromCourseidFailedAction',
);

export const { action: getListMockExamAction } = exams;
export const { action: getDetailMockExamAction } = examDetail;
export const { action: getExamUiFromCourseidAction } = contestRounds;

/** No screen reads this slice: it belongs to the store's public shape. */
interface MockExamState {
  loading: boolean;
  listMockExam: MockExamSummary[];
  listMockExamSugg: MockExamSummary[];
  error: string | null;
}

export const mockExamReducer = requestReducer<MockExamState>(
  { loading: true, listMockExam: [], listMockExamSugg: [], error: null },
  on => {
    on(exams, {
      busy: 'loading',
      success: reply => ({ listMockExam: asList(reply), error: null }),
      failure: ({ error }) => ({ listMockExam: [], error }),
    });
    on(suggestions, {
      busy: 'loading',
      success: ({ data }) => ({ listMockExamSugg: asList(data) }),
      failure: { listMockExamSugg: [] },
    });
  },
);

/** No screen reads this slice: it belongs to the store's public shape. */
interface MockExamDetailState {
  loading: boolean;
  /** Says which exam it is of: the one before stays until the reply arrives. */
  detailMockExam: (MockExamDetail & { examId?: string }) | null;
  error: string | null;
}

export const detailMockExamReducer = requestReducer<MockExamDetailState>(
  { loading: true, detailMockExam: null, error: null },
  on => {
    on(examDetail, {
      busy: 'loading',
      success: (reply, _, { examId }) => ({
        detailMockExam: { ...reply, examId },
        error: null,
      }),
      failure: ({ error }) => ({ detailMockExam: null, error }),
    });
  },
);

/** No screen reads this slice: it belongs to the store's public shape. */
interface ContestState {
  isLoadingExamUI: boolean;
  data: ContestExamRound[];
  isLoadingExamDetail: boolean;
  listExam: MockExamDetail | MockExamTest[];
  error: Error | null;
}

export const examUIReducer = requestReducer<ContestState>(
  { isLoadingExamUI: true, data: [], isLoadingExamDetail: true, listExam: [], error: null },
  on => {
    on(contestRounds, {
      busy: 'isLoadingExamUI',
      success: reply => ({ data: asList(reply) }),
      failure: error => ({ data: [], error }),
    });
    on(contestDetail, {
      busy: 'isLoadingExamDetail',
      success: reply => ({
        listExam: { ...reply, data: [...asList(reply.data)].sort((a, b) => a.status - b.status) },
      }),
      failure: error => ({ listExam: [], error }),
    });
  },
);
