import { useMemo, useRef, useState } from 'react';
import {
  BOOKMARKS_A_PAGE,
  type QuestionListHandle,
  renderBookmarks,
  renderListBookmark,
} from '@/modules';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { usePause } from '@/shared/hooks/usePause';
import { getListDoubts } from '@/store/bookmark/api';
import type { BookmarkPage, BookmarkQuestion } from '@/store/bookmark/types';
import { useAppSelector } from '@/store/hooks';
import { asList } from '@/store/request/slice';

/** The screen has slid in by then. */
const WAIT = 400;

const pagesOf = ({ totalQuestion = 0 }: BookmarkPage<BookmarkQuestion>) =>
  Math.ceil(totalQuestion / BOOKMARKS_A_PAGE);

/**
 * The marked questions of a knowledge item. The first page becomes a document; later ones are added
 * to it, so that the pupil keeps the place.
 */
export const useBookmarks = (knowledgeId: string) => {
  const token = useAppSelector(state => state.auth.token);
  const list = useRef<QuestionListHandle>(null);
  const pause = usePause();
  const { state, data, reload } = useLoaded(knowledgeId, async id => {
    await pause(WAIT);
    return getListDoubts(token, id, 0);
  });
  const questions = useMemo(() => asList(data?.datas), [data]);
  const html = useMemo(
    () => (questions.length > 0 && data ? renderListBookmark(questions, pagesOf(data)) : undefined),
    [questions, data],
  );

  /** What came after the first page. */
  const added = useRef<BookmarkQuestion[][]>([]);
  const isAsking = useRef(false);
  const [isBusy, setBusy] = useState(false);

  const loadMore = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    setBusy(true);
    const pages = added.current;
    const page = pages.length + 1;
    try {
      const reply = await getListDoubts(token, knowledgeId, page);
      const more = asList(reply.datas);
      // The phone may have ended the page meanwhile: it begins again with the first ten.
      if (more.length === 0 || pages !== added.current) return;
      pages.push(more);
      const isLast = page >= pagesOf(reply) - 1;
      list.current?.tell(isLast ? 'updateAjaxEnd' : 'updateAjax', renderBookmarks(more, page));
    } catch {
      // "Xem thêm" stays, and asks for the same page again.
    } finally {
      isAsking.current = false;
      setBusy(false);
    }
  };

  return {
    state,
    html,
    list,
    reload,
    loadMore,
    isLoadingMore: isBusy,
    restart: () => {
      added.current = [];
    },
    findLecture: (flashcardVideo: string) =>
      [questions, ...added.current].flat().find(one => one.flashcardVideo === flashcardVideo),
  };
};
