import {
  asList,
  failureForms,
  requestAction,
  requestActions,
  requestReducer,
} from '../request/slice';
import type { BookmarkKnowledgeItem, BookmarkPage } from './types';

interface PageOfSubject {
  token?: string;
  subjectId: string;
  pageIndex: number;
}

export const page = requestActions('GET_LIST_BOOKMARK', failureForms.error)<
  PageOfSubject,
  BookmarkPage<BookmarkKnowledgeItem>
>('', '_SUCCESS', '_FAILD');
export const { action: getListBookmark } = page;
/** Public, unused here: `getListBookmark` asks for each page. */
export const getListBookmarkMore = requestAction<
  PageOfSubject,
  BookmarkPage<BookmarkKnowledgeItem>
>('GET_LIST_BOOKMARK_MORE');

/** No screen reads this slice: it belongs to the store's public shape. */
interface BookmarkState {
  /** Whose items the list holds. */
  subjectId: string;
  listProblemBookmark: BookmarkKnowledgeItem[];
  /** Pages in the list, and so the index of the next one. */
  pageIndex: number;
  isEndLoadmore: boolean;
  isLoading: boolean;
}

const initialState: BookmarkState = {
  subjectId: '',
  listProblemBookmark: [],
  pageIndex: 0,
  isEndLoadmore: false,
  isLoading: true,
};

/** A late page of another subject, or one that the list already has, changes nothing. */
const unlessLate =
  <Payload>(change: (payload: Payload, state: BookmarkState) => Partial<BookmarkState>) =>
  (payload: Payload, state: BookmarkState, asked: Partial<PageOfSubject>) =>
    asked.subjectId === state.subjectId && asked.pageIndex === state.pageIndex
      ? { ...change(payload, state), isLoading: false }
      : {};

export const bookmarkReducer = requestReducer(initialState, (on, builder) => {
  on(page, {
    request: ({ subjectId }) => ({ ...initialState, subjectId }),
    success: unlessLate(({ datas }, { listProblemBookmark, pageIndex }) => {
      const items = asList(datas);
      return items.length === 0
        ? { isEndLoadmore: true }
        : {
            isEndLoadmore: false,
            listProblemBookmark: [...listProblemBookmark, ...items],
            pageIndex: pageIndex + 1,
          };
    }),
    failure: unlessLate(() => ({ listProblemBookmark: [], isEndLoadmore: true })),
  });
  builder.addCase(getListBookmarkMore, state => {
    state.isEndLoadmore = true;
  });
});
