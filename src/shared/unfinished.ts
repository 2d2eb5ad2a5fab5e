import { whenChosen } from '@/platform/pictures';
import { delay } from './time';

/** Milliseconds. A system that never answers must not hold anybody for good. */
const PATIENCE = 10_000;

/**
 * What the pupil has given and the phone isn't done with: a photo being made smaller, a recording being
 * closed. It counts already, so the next question, handing in and leaving wait for it:
 *
 *     const [unfinished] = useState(createUnfinished);
 *     void unfinished.add(takePhoto(source).then(putAmongAnswers));
 *     const hasAll = await unfinished.settle(); // else say so before anything is handed in
 *
 * The work ends when its result is where handing in looks for it: with `false`, or by a failure, where
 * what was given came to nothing.
 */
export const createUnfinished = () => {
  const works = new Set<Promise<unknown>>();
  /** Waited for in vain: nobody waits for these again, and they are still missing. */
  const hanging = new WeakSet<Promise<unknown>>();
  /** Something came to nothing since `settle` was last called: no waiting brings it. */
  let isLost = false;

  const add = <Result>(work: Promise<Result>): Promise<Result> => {
    works.add(work);
    const end = (result: unknown) => {
      works.delete(work);
      isLost ||= result === false;
    };
    work.then(end, () => end(false));
    return work;
  };

  return {
    add,
    /** Work that begins with the choice of a picture. Where a cancelled one may never end, it counts from the choice on. */
    addChoice<Result>(work: Promise<Result>): Promise<Result> {
      if (!whenChosen) return add(work);
      void whenChosen().then(() => void add(work));
      return work;
    },
    /** Waits, at most ten seconds. Tells whether everything is finished, and nothing was lost meanwhile. */
    async settle(): Promise<boolean> {
      isLost = false;
      const awaited = () => [...works].filter(work => !hanging.has(work));
      if (awaited().length === 0) return works.size === 0;
      const late = delay(PATIENCE).then(() => true);
      // What ends may begin the next piece.
      for (let isLate = false; !isLate && awaited().length > 0; )
        isLate = await Promise.race([Promise.allSettled(awaited()).then(() => false), late]);
      for (const work of works) hanging.add(work);
      return works.size === 0 && !isLost;
    },
    /** The same for as long as it takes, also of what was lost since. */
    async finish(): Promise<boolean> {
      while (works.size > 0) await Promise.allSettled(works);
      return !isLost;
    },
  };
};

/** What a choice of a picture ends with that fails: the pupil may have cancelled it, and then misses nothing. */
export const failedChoice = (error: unknown): false | undefined =>
  error instanceof Error && 'code' in error && error.code === 'CANCELLED' ? undefined : false;

export type Unfinished = ReturnType<typeof createUnfinished>;
