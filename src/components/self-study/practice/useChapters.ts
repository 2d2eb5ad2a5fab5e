import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/shared/hooks/useLatest';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PracticeBookGroup } from '@/store/practice/types';
import { dispatchSync } from '@/store/request/dispatchSync';
import {
  getBookContentsRequest,
  getPracticeBooksRequest,
  getRecentPracticeRequest,
} from '@/store/self-study-practice/slice';

const pick = (books: readonly PracticeBookGroup[], id: string | undefined) =>
  books.find(book => book.id === id) ?? books[0];

/** The textbooks of a subject and the chapters of the chosen one. */
export const useChapters = ({ gradeId, subjectId }: { gradeId: string; subjectId: string }) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);
  const { books, bookContents, recentPractice, isLoading } = useAppSelector(
    state => state.selfStudyPracticeChapterReducer,
  );
  const ask = useLatest();
  const [bookId, setBookId] = useState<string>();
  /** Until the books have answered, the store may hold those of another subject. */
  const [openedFor, setOpenedFor] = useState<string>();
  const askedFor = useRef<string>(undefined);
  const isOpening = openedFor !== subjectId;

  const askChapters = (id: string | undefined, isReload: boolean) =>
    dispatch(getBookContentsRequest({ token, subjectId, gradeId, bookId: id, isReload }));
  const askRecent = (isReload: boolean) =>
    dispatch(getRecentPracticeRequest({ token, subjectId, isReload }));

  const open = async () => {
    const isNewest = ask();
    // A renewed token asks again, and must not take away what the pupil is looking at.
    const isReload = askedFor.current === subjectId;
    askedFor.current = subjectId;
    askRecent(isReload);
    const found = await dispatchSync(dispatch, getPracticeBooksRequest, {
      token,
      subjectId,
      isReload,
    }).catch(() => null);
    if (!isNewest()) return;
    if (found) askChapters(pick(found, bookId)?.id, isReload);
    setOpenedFor(subjectId);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: opens once for a subject and a token.
  useEffect(() => {
    void open();
  }, [token, subjectId]);

  const current = isOpening ? undefined : pick(books, bookId);
  const refresh = () => {
    if (books.length === 0) {
      void open();
      return;
    }
    askRecent(true);
    askChapters(current?.id, true);
  };
  useOnReturn(refresh);

  return {
    books: isOpening ? [] : books,
    current,
    chapters: isOpening ? [] : bookContents,
    recentPractice: isOpening ? {} : recentPractice,
    isLoading: isOpening || isLoading,
    refresh,
    chooseBook: (book: PracticeBookGroup) => {
      setBookId(book.id);
      askChapters(book.id, book.id === current?.id);
    },
  };
};
