import type { Own } from './deviceRecord';
import { isSame, mergeChanges, type StoredAnswer } from './merge';

/** Milliseconds by which the clocks of two devices may differ. */
const TOLERANCE = 120_000;

interface Conflict<Answer> {
  /** Given on this device. */
  mine: Own<Answer>;
  /** What the file holds for the same question. */
  theirs: Answer;
  /** Answers of lists that the storage may have taken late. */
  strays?: readonly Answer[];
  /** Given before the file could be read: newer than what is in it, unless that tells a later time. */
  isNewest?: boolean;
  /** When the file was last written, for an answer that doesn't tell its own time. */
  written?: number;
  /** The file tells when an answer was changed. */
  isTimed?: boolean;
}

interface Decision<Answer> {
  /** What counts from now on. */
  counts: Answer;
  /** What this device keeps of it. */
  mine: Own<Answer>;
  /** Has lost, and will be in no file any more. */
  lost?: Answer;
}

/** Which answer counts when the file holds another one than this device. */
export const decide = <Answer extends StoredAnswer>({
  mine,
  theirs,
  strays = [],
  isNewest = false,
  written = Infinity,
  isTimed = false,
}: Conflict<Answer>): Decision<Answer> => {
  const { answer: ours, time, over } = mine;
  /** It has to be written, in the place of theirs. */
  const keep = (answer: Answer) => ({ counts: answer, mine: { ...mine, answer, over: [theirs] } });
  const take = { counts: theirs, mine: { ...mine, answer: theirs } };

  if (isSame(ours, theirs)) return take;

  // No other device was here: the file still holds, or holds again, what ours replaced.
  if ([...(over ?? []), ...strays].some(answer => isSame(answer, theirs))) return keep(ours);

  // Ours had arrived, so theirs was given upon it, unless it came from a device that hadn't read it.
  // Where changes have a time, an answer without one is a first answer.
  if (!over) {
    const isOlder = (ours.timeUpdate ?? 0) > (theirs.timeUpdate ?? (isTimed ? 0 : Infinity));
    return isOlder ? keep(ours) : { counts: theirs, mine };
  }

  // Answered on both since. What only one of them changed stays; the newer one has the last word.
  const [base] = over;
  const isNewer = isNewest
    ? time + TOLERANCE >= (theirs.timeUpdate ?? 0)
    : time > (theirs.timeUpdate ?? written);
  const merged = isNewer
    ? mergeChanges(isTimed ? { ...ours, timeUpdate: time } : ours, theirs, base)
    : mergeChanges(theirs, ours, base);
  const lost = isNewer ? theirs : ours;
  return { ...(isSame(merged, theirs) ? take : keep(merged)), lost };
};
