import { delay } from '@/shared/time';

/** Milliseconds after which no list turns up any more: an answer like it was given anew. */
const LATEST = 120_000;
/** The same while a pupil waits to hand in: whatever the storage still has, it has stored by then. */
const SOON = 5_000;

/**
 * Lists on their way, or sent without a word from the storage: they may yet take a newer one's place,
 * even after a restart.
 */
export const strayLists = <Answer>() => {
  let lists: { time: number; list: ReadonlyMap<string, Answer> }[] = [];
  /** When the last try was given up. */
  let timeoutAt = 0;

  return {
    /** What they say of a question. */
    answersTo(step: string): Answer[] {
      lists = lists.filter(({ time }) => Date.now() - time < LATEST);
      return lists.flatMap(({ list }) => list.get(step) ?? []);
    },
    /** Watches over the writing of a list. */
    async watch(
      list: ReadonlyMap<string, Answer>,
      write: (onTimeout: () => void) => Promise<void>,
    ) {
      const underWay = { time: Infinity, list };
      lists.push(underWay);
      try {
        await write(() => {
          timeoutAt = Date.now();
        });
        // An earlier try may still be about.
        underWay.time = timeoutAt;
      } catch (error) {
        underWay.time = Date.now();
        throw error;
      }
    },
    /** Resolves once none that was given up can land in the place of one that is handed in. */
    async rest() {
      const rest = Math.min(SOON, timeoutAt + SOON - Date.now());
      if (rest > 0) await delay(rest);
    },
  };
};
