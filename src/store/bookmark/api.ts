import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { authed } from '../http/endpoints';
import { request } from '../http/request';
import type { BookmarkKnowledgeItem, BookmarkPage, BookmarkQuestion } from './types';

/** The store's token is sent, not the one that callers hand over first. */
type Token = string | null | undefined;
export const getListproblemHierachies = authed<
  { subjectId: string; pageIndex: number },
  BookmarkPage<BookmarkKnowledgeItem>
>({
  url: ({ subjectId, pageIndex }) =>
    address`${API_BASE}api/bookmark/subject/${subjectId}/${pageIndex}`,
});
export const getListDoubts = (_token: Token, knowledgeId: string, page: number) =>
  request<BookmarkPage<BookmarkQuestion>>(
    address`${API_BASE}api/bookmark/knowledge/${knowledgeId}/${page}`,
  );

// Nothing here calls these: they belong to the module's public interface.
export const getListSbBmark = (_token?: Token) => request(`${API_BASE}api/bookmark/subject`);
export const getListproblemHierachiesSub = authed({
  url: () => `${API_BASE}api/bookmark/problemHierachy/listProblem/problemHierachyId`,
});
export const bookMarkQuestion = (
  _token: Token,
  isBookmark: boolean,
  numberQuestion: number | string,
  problemId: string,
  subjectId: string,
  subjectName: string,
  testId = '',
) =>
  request(`${API_BASE}api/bookmark/question`, {
    method: 'POST',
    body: { isBookmark, numberQuestion, problemId, subjectId, subjectName, testId },
  });
