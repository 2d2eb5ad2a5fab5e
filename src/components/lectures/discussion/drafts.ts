import { useSyncExternalStore } from 'react';

const all = new Map<string, Map<string, string>>();

/**
 * What a pupil has begun to write, by its place. It outlives the screen: a comment may turn out not to
 * have arrived when the pupil has long gone on.
 */
export const draftsOf = (userId = ''): Map<string, string> => {
  const drafts = all.get(userId) ?? new Map<string, string>();
  all.set(userId, drafts);
  return drafts;
};

const watchers = new Set<() => void>();
const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

/**
 * The text of one field. The field may have been closed and opened again by the time that a comment
 * comes back to it.
 */
export const useDraft = (drafts: Map<string, string>, place: string) => {
  const text = useSyncExternalStore(watch, () => drafts.get(place) ?? '');
  const write = (next: string) => {
    drafts.set(place, next);
    for (const tell of watchers) tell();
  };
  /** Puts a text back, before what has been begun since. */
  const giveBack = (lost: string) => write([lost, drafts.get(place)].filter(Boolean).join('\n'));
  return { text, write, giveBack };
};
