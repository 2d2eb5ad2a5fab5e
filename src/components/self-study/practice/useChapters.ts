import { useState } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PracticeBookGroup, RecentPractice } from '@/store/practice/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import {
  getBookContentsRequest,
  getPracticeBooksRequest,
  getRecentPracticeRequest,
} from '@/store/self-study-practice/slice';

/** The textbooks of a subject and the chapters of the chosen one. */
export const useChapters = ({ gradeId, subjectId }: { gradeId: string; subjectId: string }) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);
  const [bookId, setBookId] = useState<string>();

  const books = useLoaded(
    subjectId,
    (_key, isReload) =>
      awaitRequest(dispatch, getPracticeBooksRequest, {
        subjectId,
        isReload,
      }).then(asList),
    token,
  );
  const current = books.data?.find(({ id }) => id === bookId) ?? books.data?.[0];
  const chapters = useLoaded(
    books.data && `${subjectId}/${current?.id ?? ''}`,
    (_key, isReload) =>
      awaitRequest(dispatch, getBookContentsRequest, {
        subjectId,
        gradeId,
        bookId: current?.id,
        isReload,
      }).then(asList),
    books.data,
  );
  const recent = useLoaded(
    subjectId,
    (_key, isReload) =>
      awaitRequest(dispatch, getRecentPracticeRequest, {
        subjectId,
        isReload,
      }).catch((): RecentPractice => ({})),
    token,
  );

  const refresh = () => {
    recent.reload();
    if (books.data) chapters.reload();
    else books.reload();
  };
  useOnReturn(refresh);

  return {
    books: books.data ?? [],
    current,
    chapters: chapters.data ?? [],
    recentPractice: recent.data ?? {},
    /** The chapters are, or the books that come before them. */
    isLoading: books.isBusy || chapters.isBusy,
    refresh,
    chooseBook: ({ id }: PracticeBookGroup) =>
      id === current?.id ? chapters.reload() : setBookId(id),
  };
};
