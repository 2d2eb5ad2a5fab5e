import type { ForumComment } from '@/store/digital-classroom/types';

export const PAGE_SIZE = 20;

/** The comments on a topic, as far as they have come. */
export interface Thread {
  comments: readonly ForumComment[];
  /** Ids of the pupil's new ones. The server has them at its end, and no page has brought them yet. */
  written: readonly string[];
}

export const emptyThread: Thread = { comments: [], written: [] };

/** By how many the server has given: what the pupil deleted has moved the others up. */
export const nextPage = ({ comments, written }: Thread): number =>
  Math.floor((comments.length - written.length) / PAGE_SIZE);

/** A comment stays where it stands, also when a page brings it again. */
export const addPage = ({ comments, written }: Thread, page: readonly ForumComment[]): Thread => {
  const brought = new Map(page.map(comment => [comment.id, comment]));
  const known = new Map([...comments, ...page].map(comment => [comment.id, comment]));
  return { comments: [...known.values()], written: written.filter(id => !brought.has(id)) };
};

export const addWritten = (thread: Thread, comment: ForumComment): Thread => {
  const { comments, written } = thread;
  // A page that was on its way may have been faster.
  if (comments.some(({ id }) => id === comment.id)) return thread;
  return { comments: [...comments, comment], written: [...written, comment.id] };
};

export const changeComment = (
  comments: readonly ForumComment[],
  id: string,
  change: (comment: ForumComment) => ForumComment,
): ForumComment[] => comments.map(comment => (comment.id === id ? change(comment) : comment));

export const dropComment = ({ comments, written }: Thread, id: string): Thread => ({
  comments: comments.filter(comment => comment.id !== id),
  written: written.filter(one => one !== id),
});
