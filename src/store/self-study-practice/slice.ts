import type { PracticeBookGroup, PracticeChapter, RecentPractice } from '../practice/types';
import { asList, failureForms, requestActions, requestReducer } from '../request/slice';

/** A reload leaves what it will replace in sight; any other request empties it. */
export interface Reload {
  isReload?: boolean;
}

const actions = requestActions('', failureForms.error);

export const recentPractice = actions<
  { token?: string; subjectId: string } & Reload,
  RecentPractice
>('GET_RECENT_PRACTICE_REQUEST', 'GET_RECENT_PRACTICE_SUCCESS', 'GET_RECENT_PRACTICE_FAIL');
export const bookGroups = actions<
  { token?: string; subjectId: string } & Reload,
  PracticeBookGroup[]
>(
  'GET_PRACTICE_BOOKGROUP_REQUEST',
  'GET_PRACTICE_BOOKGROUP_SUCCESS',
  'GET_PRACTICE_BOOKGROUP_FAIL',
);
export const bookContents = actions<
  { token?: string; subjectId: string; gradeId: string; bookId?: string } & Reload,
  PracticeChapter[]
>('GET_BOOKCONTENTS_REQUEST', 'GET_BOOKCONTENTS_SUCCESS', 'GET_BOOKCONTENTS_FAIL');

export const { action: getRecentPracticeRequest } = recentPractice;
export const { action: getPracticeBooksRequest } = bookGroups;
export const { action: getBookContentsRequest } = bookContents;

/** No screen reads this slice: it belongs to the store's public shape. */
interface PracticeChapterState {
  /** Chapters are on their way. */
  isLoading: boolean;
  recentPractice: RecentPractice;
  books: PracticeBookGroup[];
  bookContents: PracticeChapter[];
}

const initialState: PracticeChapterState = {
  isLoading: false,
  recentPractice: {},
  books: [],
  bookContents: [],
};

export const selfStudyPracticeChapterReducer = requestReducer(initialState, on => {
  on(recentPractice, {
    request: ({ isReload }) => (isReload ? {} : { recentPractice: {} }),
    keeps: 'recentPractice',
  });
  on(bookGroups, {
    // It ends a running request for chapters: they would be those of the subject before.
    request: ({ isReload }) => ({
      isLoading: false,
      ...(isReload ? {} : { books: [], bookContents: [] }),
    }),
    success: reply => ({ books: asList(reply) }),
    failure: (_error, _state, { isReload }) => (isReload ? {} : { books: [] }),
  });
  on(bookContents, {
    busy: 'isLoading',
    request: ({ isReload }) => (isReload ? {} : { bookContents: [] }),
    success: reply => ({ bookContents: asList(reply) }),
  });
});
