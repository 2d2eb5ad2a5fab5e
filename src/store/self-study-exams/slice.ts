import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type { ApiResponse } from '../request/types';
import type { TestConfigItem, TestInfo } from '../test/types';
import type { HashtagItem, TestPageRequest } from './types';

const actions = requestActions('', failureForms.error);

export const hashtags = actions<{ token?: string }, HashtagItem[]>(
  'GET_LIST_HASHTAGS_REQUEST',
  'GET_LIST_HASHTAGS_SUCCESS',
  'GET_LIST_HASHTAGS_FAIL',
);
export const testPage = actions<TestPageRequest, ApiResponse<TestConfigItem[]>>(
  'GET_EXAMS_REQUEST',
  'GET_EXAMS_SUCCESS',
  'GET_EXAMS_FAIL',
);
export const testSummary = actions<{ token?: string; testId: string }, TestInfo>(
  'GET_EXAMINFO_REQUEST',
  'GET_EXAMINFO_SUCCESS',
  'GET_EXAMINFO_FAIL',
);
export const testStart = actions<{ token?: string; testId: string }, { testId?: string | number }>(
  'START_EXAM_REQUEST',
  'START_EXAM_SUCCESS',
  'START_EXAM_FAIL',
);

export const { action: getHashtagsListRequest } = hashtags;
export const { action: getExamsListRequest } = testPage;
export const { action: getExamInfoRequest } = testSummary;
export const { action: startExamRequest } = testStart;

interface TestCategoryState {
  hashtagsList: HashtagItem[];
  // Nothing here reads these: they belong to the store's public shape.
  /** A page of tests is on its way. Pages go to the screen that asked. */
  isLoading: boolean;
  examInfo: Partial<TestInfo>;
}

const initialState: TestCategoryState = { isLoading: true, hashtagsList: [], examInfo: {} };

export const selfStudyExamsCategoryReducer = requestReducer(initialState, on => {
  on(testPage, { busy: 'isLoading' });
  on(hashtags, { success: reply => ({ hashtagsList: asList(reply) }) });
  on(testSummary, { request: { examInfo: {} }, success: reply => ({ examInfo: reply }) });
});
