import { createAction, createReducer } from '@reduxjs/toolkit';
import { outcomeAction } from '../request/outcome';
import type { RequestPayload } from '../request/types';
import type { BookmarkKnowledgeItem, BookmarkPage } from './types';

interface PageOfSubject {
  token?: string;
  subjectId: string;
  pageIndex: number;
}

export const getListBookmark = createAction<RequestPayload<PageOfSubject>>('GET_LIST_BOOKMARK');
export const getListBookmarkMore =
  createAction<RequestPayload<PageOfSubject>>('GET_LIST_BOOKMARK_MORE');
export const getListBookmarkSuccess = outcomeAction<
  BookmarkPage<BookmarkKnowledgeItem>,
  PageOfSubject
>('GET_LIST_BOOKMARK_SUCCESS');
export const getListBookmarkFaild = outcomeAction<Error, PageOfSubject>('GET_LIST_BOOKMARK_FAILD');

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

const isNext = (state: BookmarkState, asked: PageOfSubject) =>
  asked.subjectId === state.subjectId && asked.pageIndex === state.pageIndex;

export const bookmarkReducer = createReducer(initialState, builder => {
  builder
    .addCase(getListBookmark, (_state, { payload }) => ({
      ...initialState,
      subjectId: payload.subjectId,
    }))
    .addCase(getListBookmarkMore, state => {
      state.isEndLoadmore = true;
    })
    .addCase(getListBookmarkSuccess, (state, { payload, meta }) => {
      if (!isNext(state, meta)) return;
      const page = payload.datas ?? [];
      state.isLoading = false;
      state.isEndLoadmore = page.length === 0;
      if (page.length === 0) return;
      state.listProblemBookmark.push(...page);
      state.pageIndex += 1;
    })
    .addCase(getListBookmarkFaild, (state, { meta }) => {
      if (!isNext(state, meta)) return;
      state.listProblemBookmark = [];
      state.isLoading = false;
      state.isEndLoadmore = true;
    });
});
