import { delay } from '@/shared/time';
import { trustedNow } from '@/shared/trustedNow';
import { isSame, type StoredAnswer, stepOf } from './merge';

/** Milliseconds after which no list turns up any more: an answer like it was given anew. */
const LATEST = 120_000;
/** The same while a pupil waits to hand in: whatever the storage still has, it has stored by then. */
const SOON = 5_000;

/** An answer of such a list, as the device keeps it. */
export interface Stray<Answer> {
  time: number;
  answer: Answer;
}

/**
 * Lists on their way, or sent without a word from the storage: they may yet take a newer one's place,
 * even after a restart.
 */
export const strayLists = <Answer extends StoredAnswer>() => {
  let lists: { time: number; list: ReadonlyMap<string, Answer> }[] = [];
  /** When the last try was given up. */
  let timeoutAt = 0;

  return {
    /**
     * What they say of a question. One that took the file's place did so when the file was last
     * written, however much later it is read.
     */
    answersTo(step: string, written = 0): Answer[] {
      const possible = lists.filter(({ time }) => written - time < LATEST);
      return possible.flatMap(({ list }) => list.get(step) ?? []);
    },
    /** The file was read at that time: whatever could turn up before has been seen. */
    forgetBefore(time: number) {
      lists = lists.filter(list => time - list.time < LATEST);
    },
    /** What they hold in place of these answers, each text once: essays have pictures in them. */
    insteadOf(answers: readonly Answer[]): Stray<Answer>[] {
      return answers.flatMap(newer => {
        const times = new Map<Answer, number>();
        for (const { time, list } of lists) {
          const answer = list.get(stepOf(newer));
          if (answer) times.set(answer, Math.min(time, trustedNow()));
        }
        return [...times]
          .filter(([answer]) => !isSame(answer, newer))
          .map(([answer, time]) => ({ time, answer }));
      });
    },
    /** Known from an earlier run. */
    restore(strays: readonly Stray<Answer>[]) {
      for (const { time, answer } of strays)
        lists.push({ time, list: new Map([[stepOf(answer), answer]]) });
    },
    /** Watches over the writing of a list. */
    async watch(
      list: ReadonlyMap<string, Answer>,
      write: (onTimeout: () => void) => Promise<void>,
    ) {
      // Lists mostly repeat each other: what is the same is one object in all of them.
      const known = (step: string, answer: Answer) =>
        this.answersTo(step).find(one => isSame(one, answer)) ?? answer;
      const shared = [...list].map(([step, answer]) => [step, known(step, answer)] as const);
      const underWay = { time: Infinity, list: new Map(shared) };
      lists.push(underWay);
      const before = timeoutAt;
      try {
        await write(() => {
          timeoutAt = trustedNow();
        });
        // An earlier try may still be about.
        if (timeoutAt > before) underWay.time = timeoutAt;
        else lists = lists.filter(one => one !== underWay);
      } catch (error) {
        underWay.time = trustedNow();
        throw error;
      }
    },
    /** Resolves once none that was given up can land in the place of one that is handed in. */
    async waitOut() {
      const rest = Math.min(SOON, timeoutAt + SOON - trustedNow());
      if (rest > 0) await delay(rest);
    },
  };
};
