import { recordError } from '@/platform/crash-reporting';
import { keyValueStore } from '@/platform/key-value-store';
import { trustedNow } from '@/shared/trustedNow';
import { type StoredAnswer, stepOf } from './merge';
import type { Stray, strayLists } from './strayLists';

/** An answer given on this device. */
export interface Own<Answer> {
  answer: Answer;
  time: number;
  /**
   * Until it is stored: what may stand in its place, first what it was given upon, null for nothing.
   * Anything else is from another device.
   */
  over?: (Answer | null)[];
}

interface Content<Answer> {
  own: Own<Answer>[];
  /** What lost against a newer answer from another device. */
  replaced: Answer[];
  /** What may yet take the place of `own`. */
  strays?: Stray<Answer>[];
}

interface Options<Answer extends StoredAnswer> {
  strays: ReturnType<typeof strayLists<Answer>>;
  /** Whether an own answer counts still: another device may have replaced it. */
  counts: (answer: Answer) => boolean;
  /** Hears of each answer of an earlier run. */
  onFound: (step: string, answer: Answer) => void;
}

/**
 * What this device keeps of an attempt until the server has accepted it: the phone may end the app at
 * any time.
 */
export const openDeviceRecord = <Answer extends StoredAnswer>(
  key: string,
  { strays, counts, onFound }: Options<Answer>,
) => {
  const own = new Map<string, Own<Answer>>();
  const replaced: Answer[] = [];
  let isRead = false;
  let saving: Promise<void> | undefined;
  let isOutdated = false;

  const read = async () => {
    if (isRead) return;
    const text = await keyValueStore.getItem(key);
    if (isRead) return;
    isRead = true;
    const content: Content<Answer> | undefined = text ? JSON.parse(text) : undefined;
    const given = content?.own ?? [];
    const known = content?.strays ?? [];
    strays.restore(known);
    // The app may have ended while a list was under way: that one held these.
    if (known.length > 0 || given.some(({ over }) => over))
      strays.restore(given.map(({ answer }) => ({ time: trustedNow(), answer })));
    for (const one of given) {
      const step = stepOf(one.answer);
      // Where the first try failed, the pupil may have answered anew since.
      if (own.has(step)) continue;
      own.set(step, one);
      onFound(step, one.answer);
    }
    replaced.push(...(content?.replaced ?? []));
  };

  const save = async () => {
    // A record that couldn't be read isn't empty.
    await read();
    if (record.isOver) return;
    const given = [...own.values()];
    const content: Content<Answer> = {
      own: given,
      replaced,
      // Another device's newer answer isn't one that came late.
      strays: strays.insteadOf(given.map(({ answer }) => answer).filter(counts)),
    };
    await keyValueStore.setItem(key, JSON.stringify(content));
  };
  const trySave = () => save().catch(error => recordError(error, 'Answers'));
  const saveNewest = async () => {
    while (isOutdated) {
      isOutdated = false;
      await trySave();
    }
    saving = undefined;
  };

  const record = {
    own,
    replaced,
    /** The server has accepted the attempt: nothing may bring the record back. */
    isOver: false,
    /** The first try to read it is over. */
    isReady: false,
    ready: read()
      .catch(error => recordError(error, 'Answers'))
      .then(() => {
        record.isReady = true;
      }),
    save,
    trySave,
    /** Each letter of an essay comes here: while one version is being stored, only the newest waits. */
    saveSoon(): Promise<void> {
      isOutdated = true;
      saving ??= saveNewest();
      return saving;
    },
    /** Drops all answers but those to these steps. */
    async keepOnly(steps: ReadonlySet<string>) {
      for (const step of own.keys()) if (!steps.has(step)) own.delete(step);
      replaced.length = 0;
      if (steps.size > 0) return save();
      record.isOver = true;
      await keyValueStore.removeItem(key);
    },
  };
  return record;
};
