import { asList, requestActions, requestReducer } from '../request/slice';
import type { ApiResponse } from '../request/types';
import { loadedSubjects } from './loadedSubjects';
import type {
  Placeholder,
  PracticeAnswer,
  PracticeBookGroup,
  PracticeChapter,
  PracticeProblem,
  PracticeSubject,
  RecentPractice,
  TextbookSubject,
} from './types';

export const failureText = ({ message }: Error) => message || 'Có lỗi xảy ra!';
export const failureRecord = (error: Error) => ({ error: failureText(error) });

const actions = requestActions('practices/', failureRecord);

export const subjects = actions<{ GradeId?: string; token?: string }, PracticeSubject[]>(
  'getListSubjectStartAction',
  'getListSubjectStartSuccess',
  'getListSubjectStartFailed',
);
export const subjectsOfGrade = actions<{ gradeId: string; token?: string }, PracticeSubject[]>(
  'getListSubjectMoreAction',
  'getListSubjectMoreSuccess',
  'getListSubjectMoreFailed',
);
export const recent = actions<{ subjectId: string }, RecentPractice>(
  'getRecentStartAction',
  'getRecentSuccessAction',
  'getRecentFailedAction',
);
export const chapters = actions<
  { GradeId: string; subjectId: string; id?: string },
  PracticeChapter[]
>('getListChapterStartAction', 'getListChapterSuccessAction', 'getListChapterFailedAction');
export const problems = actions<
  { problemHiearchyId: string; token?: string; isReload?: boolean },
  { listProblem?: PracticeProblem[] }
>('getListExeciseStartAction', 'getListExeciseSuccessAction', 'getListExeciseFailedAction');
export const report = actions<{ problemHiearchyId: string }>(
  'getReportStartAction',
  'getReportSuccessAction',
  'getReportFailedAction',
);
export const textbooks = actions<
  { gradeId: string; token?: string },
  ApiResponse<TextbookSubject[]>
>('fetchTextBookAction', 'fetchTextBookSuccessAction', 'fetchTextBookFaildMoreAction');
export const bookgroups = actions<{ subjectId: string }, PracticeBookGroup[]>(
  'getPracticeBookgroupRequest',
  'getPracticeBookgroupSuccess',
  'getPracticeBookgroupFailed',
);

export const { action: getListSubjectStartAction } = subjects;
export const { action: getListSubjectMoreAction } = subjectsOfGrade;
export const { action: getListExeciseStartAction } = problems;
export const { action: fetchTextBookAction } = textbooks;

/** The older practice player: no slice keeps its replies. */
const learnActions = requestActions('learnSlice/', failureRecord);
export const question = learnActions<{ problemCode: string; stepIdNow: string }>(
  'fetchDataPracticeAction',
  'fetchDataPracticeSuccess',
  'fetchDataPracticeFailed',
);
export const answer = learnActions<PracticeAnswer>(
  'fetchAnswerQuestionAction',
  'fetchAnswerQuestionSuccess',
  'fetchAnswerQuestionFailed',
);

export const NOT_LOADED: Placeholder[] = [1, 2, 3, 4, 5, 6, 7, 8];

interface PracticeState {
  listSubject: (PracticeSubject | Placeholder)[];
  /** Whose subjects `listSubjectMore` holds: a subject may name another grade than it is listed for. */
  gradeOfMore: string;
  listSubjectMore: PracticeSubject[];
  isLoadingSubject: boolean;
  // Nothing here reads these: they belong to the store's public shape.
  subjectId: string;
  gradeId: string;
  problemHiearchyId: string;
  listChapter: PracticeChapter[];
  isLoadingChapter: boolean;
  listProblem: PracticeProblem[];
  isLoadingProblem: boolean;
  recent: RecentPractice;
  errorRecent: string | null;
  report: unknown;
  bookgroups: PracticeBookGroup[] | null;
  textBook: TextbookSubject[];
  isTextBook: boolean;
}

const initialState: PracticeState = {
  subjectId: '',
  gradeId: '',
  problemHiearchyId: '',
  listSubject: NOT_LOADED,
  gradeOfMore: '',
  listSubjectMore: [],
  isLoadingSubject: true,
  listChapter: [],
  isLoadingChapter: true,
  listProblem: [],
  isLoadingProblem: true,
  recent: {},
  errorRecent: null,
  report: {},
  bookgroups: null,
  textBook: [],
  isTextBook: true,
};

export const practiceReducer = requestReducer(initialState, on => {
  on(subjects, {
    busy: 'isLoadingSubject',
    request: ({ GradeId = '' }, state) =>
      GradeId === state.gradeOfMore
        ? {}
        : { gradeOfMore: GradeId, listSubject: NOT_LOADED, listSubjectMore: [] },
    success: (reply, _state, { GradeId = '' }) => ({
      listSubject: asList(reply),
      listSubjectMore: asList(reply),
      gradeOfMore: GradeId,
    }),
    // What is in sight stays: a request for another grade has emptied it.
    failure: (_error, { listSubject }) =>
      loadedSubjects(listSubject).length > 0 ? {} : { listSubject: [] },
  });
  on(subjectsOfGrade, {
    busy: 'isLoadingSubject',
    request: ({ gradeId }, state) =>
      gradeId === state.gradeOfMore ? {} : { gradeOfMore: gradeId, listSubjectMore: [] },
    success: reply => ({ listSubjectMore: asList(reply) }),
  });
  on(recent, {
    success: reply => ({ recent: reply, errorRecent: null }),
    failure: ({ error }) => ({ recent: {}, errorRecent: error }),
  });
  on(chapters, {
    busy: 'isLoadingChapter',
    request: ({ subjectId, GradeId }) => ({ subjectId, gradeId: GradeId, listChapter: [] }),
    success: reply => ({ listChapter: asList(reply) }),
  });
  on(problems, {
    busy: 'isLoadingProblem',
    request: ({ problemHiearchyId, isReload }) => ({
      problemHiearchyId,
      ...(isReload ? {} : { listProblem: [] }),
    }),
    success: ({ listProblem }) => ({ listProblem: asList(listProblem) }),
  });
  on(report, { keeps: 'report' });
  on(textbooks, {
    busy: 'isTextBook',
    success: ({ data }) => ({ textBook: asList(data) }),
    failure: { textBook: [] },
  });
  on(bookgroups, {
    success: reply => ({ bookgroups: asList(reply) }),
    failure: { bookgroups: null },
  });
});
