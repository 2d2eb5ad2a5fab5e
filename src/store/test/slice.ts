import { NOT_LOADED } from '../practice/slice';
import type { Placeholder } from '../practice/types';
import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type { TestDetail, TestSubject } from './types';

const actions = requestActions('testSlice/', failureForms.error);

export const subjects = actions<{ token?: string; GradeId?: string }, TestSubject[]>(
  'getSubjectTestAction',
  'getSubjectTestSuccess',
  'getSubjectTestFaild',
);
export const subjectsOfGrade = actions<{ token?: string; gradeId: string }, TestSubject[]>(
  'getSubjectMoreTestAction',
  'getSubjectMoreTestSuccess',
  'getSubjectMoreTestFailed',
);
export const testDetail = actions<{ testId: string }, TestDetail>(
  'getTestDetailAction',
  'getTestDetailSuccessAction',
  'getTestDetailFailedAction',
);

export const { action: getSubjectMoreTestAction } = subjectsOfGrade;

interface TestState {
  /** Whose subjects `listSubjectMore` holds. */
  gradeId: string;
  listSubjectMore: TestSubject[];
  // Nothing here reads these: they belong to the store's public shape.
  listSubject: (TestSubject | Placeholder)[];
  isLoadingSubject: boolean;
  isLoadingDetail: boolean;
  report: TestDetail | null;
  errors: unknown;
}

const initialState: TestState = {
  gradeId: '',
  listSubject: NOT_LOADED,
  listSubjectMore: [],
  isLoadingSubject: true,
  isLoadingDetail: true,
  report: null,
  errors: null,
};

export const testReducer = requestReducer(initialState, on => {
  on(subjects, {
    busy: 'isLoadingSubject',
    success: reply => ({ listSubject: asList(reply), listSubjectMore: asList(reply) }),
    failure: { listSubject: [] },
  });
  on(subjectsOfGrade, {
    busy: 'isLoadingSubject',
    request: ({ gradeId }, state) =>
      gradeId === state.gradeId ? {} : { gradeId, listSubjectMore: [] },
    keeps: 'listSubjectMore',
  });
  on(testDetail, {
    busy: 'isLoadingDetail',
    request: { errors: null },
    success: reply => ({ report: reply }),
    failure: error => ({ report: null, errors: error }),
  });
});
