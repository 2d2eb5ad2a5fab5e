import type { ForumComment } from '@/store/digital-classroom/types';

export const PAGE_SIZE = 20;

/** The comments on a topic, as far as they have come. */
export interface Thread {
  /** In the server's order. */
  paged: readonly ForumComment[];
  /** The pupil's new ones. The server has them at the very end, where no page may have come yet. */
  written: readonly ForumComment[];
}

export const emptyThread: Thread = { paged: [], written: [] };

/** By how many there are: what the pupil deleted has moved the others up. */
export const nextPage = ({ paged }: Thread): number => Math.floor(paged.length / PAGE_SIZE);

export const addPage = ({ paged, written }: Thread, page: readonly ForumComment[]): Thread => {
  const known = new Map([...paged, ...page].map(comment => [comment.id, comment]));
  return { paged: [...known.values()], written: written.filter(({ id }) => !known.has(id)) };
};

const each = (
  { paged, written }: Thread,
  step: (comments: readonly ForumComment[]) => ForumComment[],
): Thread => ({ paged: step(paged), written: step(written) });

type Change = (comment: ForumComment) => ForumComment;

export const changeIn = (
  comments: readonly ForumComment[],
  id: string,
  change: Change,
): ForumComment[] => comments.map(comment => (comment.id === id ? change(comment) : comment));

export const changeComment = (thread: Thread, id: string, change: Change): Thread =>
  each(thread, comments => changeIn(comments, id, change));

export const dropComment = (thread: Thread, id: string): Thread =>
  each(thread, comments => comments.filter(comment => comment.id !== id));
