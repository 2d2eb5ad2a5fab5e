import { recordError } from '@/platform/crash-reporting';
import { keyValueStore } from '@/platform/key-value-store';
import type { Id } from '@/shared/ids';
import { answersKey } from '@/shared/storage/deviceStorage';
import type { RootKey } from '@/store/registry';

/** Of each kind. A device may serve a whole class for years, and each answer writes all of them. */
const NEWEST = 100;

const LISTS = [
  ['examPlaying', 'answerCaches'],
  ['assigmentPlaying', 'answerAssigmentCaches'],
] as const satisfies [RootKey, string][];

interface Copy {
  userId?: Id;
  logId?: Id;
  /** Only exams tell. */
  isDone?: boolean;
  timeUpdate?: number;
  lastTimeUpdate?: number;
}

const timeOf = ({ timeUpdate, lastTimeUpdate }: Copy) => timeUpdate ?? lastTimeUpdate ?? 0;

const withoutOld = (copies: Copy[], records: ReadonlySet<string>): Copy[] => {
  const latest = new Set([...copies].sort((a, b) => timeOf(b) - timeOf(a)).slice(0, NEWEST));
  return copies.filter(
    (copy, place) =>
      latest.has(copy) ||
      // The clock may have been wrong, but they lie in the order in which they were begun.
      place >= copies.length - NEWEST ||
      copy.isDone === false ||
      records.has(answersKey(copy.userId ?? '', copy.logId ?? '')),
  );
};

/**
 * The persisted state without the copies of answers that nobody will ask for any more. Whatever the
 * server hasn't accepted stays, whoever's it is.
 */
export const withoutOldCopies = async (text: string): Promise<string> => {
  try {
    const state: Record<string, string> = JSON.parse(text);
    let records: Set<string> | undefined;
    for (const [key, list] of LISTS) {
      const slice = JSON.parse(state[key] ?? '{}');
      const copies: Copy[] = slice[list] ?? [];
      if (copies.length <= NEWEST) continue;
      records ??= new Set(await keyValueStore.keys());
      const kept = withoutOld(copies, records);
      if (kept.length < copies.length) state[key] = JSON.stringify({ ...slice, [list]: kept });
    }
    return records ? JSON.stringify(state) : text;
  } catch (error) {
    recordError(error, 'Persistence');
    return text;
  }
};
