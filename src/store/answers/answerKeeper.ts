/**
 * The answers of one attempt, whatever becomes of the line, the app or the phone: in one file that
 * several devices write, and in a record on this device until the server has accepted them.
 */
import { recordError } from '@/platform/crash-reporting';
import { keyValueStore } from '@/platform/key-value-store';
import { DEVICE_KEYS } from '@/shared/storage/deviceStorage';
import { delay } from '@/shared/time';
import { trustedNow } from '@/shared/trustedNow';
import { toError } from '../request/worker';
import { readAnswerFile, writeAnswerFile } from './answerFile';
import { type AnswerDocument, isSame, mergeChanges, type StoredAnswer, stepOf } from './merge';

type Id = string | number;

interface Addresses {
  read: string;
  write: string;
}

interface KeeperFile<Answer> extends Addresses {
  /**
   * Gives new addresses of the same attempt once the old have run out. Calls the service itself: a
   * request action would empty the player's slice.
   */
  renew?: () => Promise<Addresses>;
  /** What stands in the file, where that isn't the plain list. */
  form?: (answers: Answer[]) => AnswerDocument<Answer>;
  /** Milliseconds for a read or write after an answer. Handing in takes the usual time. */
  timeout?: number;
  /** How often a write is tried without a connection, 3 seconds apart. */
  tries?: number;
}

export interface KeeperOptions<Answer extends StoredAnswer> {
  /** Whose answers they are: the claim of the token. */
  userId: Id;
  /** The attempt's log id. By the id of the homework, a second attempt would get the first's answers. */
  attempt: Id;
  /** Absent where answers wait on the device until they are handed in. */
  file?: KeeperFile<Answer>;
  /** Which answers carry `timeUpdate`: none, unless said otherwise. */
  times?: 'all' | 'changes';
  /** Puts all answers, and those given on this device, where others look for them. */
  record?: (answers: Answer[], own: Answer[]) => unknown;
}

/** An answer given on this device. */
interface Own<Answer> {
  answer: Answer;
  time: number;
  /**
   * Until it is stored: what may stand in its place, first what it was given upon. Anything else is
   * from another device.
   */
  over?: Answer[];
}

interface OnDevice<Answer> {
  own: Own<Answer>[];
  /** What lost against a newer answer from another device. */
  replaced: Answer[];
}

/** Milliseconds after which no list turns up any more: an answer like it was given anew. */
const LATEST = 120_000;
/** The same while a pupil waits to hand in: whatever the storage still has, it has stored by then. */
const SOON = 5_000;
/** A read before handing in, where nobody can do anything else meanwhile. */
const LONGEST_READ = 15_000;

const isDefined = <Value>(value: Value | undefined): value is Value => value !== undefined;

const byStep = <Answer extends StoredAnswer>(answers: readonly Answer[]) =>
  new Map(answers.map(answer => [stepOf(answer), answer]));

/** What the new answer doesn't speak of stays. */
const withChange = <Answer extends object>(stored: Answer | undefined, given: Answer): Answer => {
  const next = { ...stored, ...given };
  if (stored) for (const key in stored) if (next[key] === undefined) next[key] = stored[key];
  return next;
};

const build = <Answer extends StoredAnswer>(key: string, options: KeeperOptions<Answer>) => {
  let { file: outside, times, record } = options;
  /** What counts for each step, in the file's order. */
  let answers = new Map<string, Answer>();
  /** The file as last read or written. An answer that isn't this very object has to be written. */
  let file: Map<string, Answer> | undefined;
  const own = new Map<string, Own<Answer>>();
  const replaced: Answer[] = [];
  /**
   * Lists on their way, or sent without a word from the storage: they may yet take a newer one's
   * place, even after a restart.
   */
  let doubtful: { time: number; sent: Map<string, Answer> }[] = [];
  /** When the last try was given up. */
  let timeoutAt = 0;
  /** Given while the file was unknown, and newer than whatever is in it. */
  const given = new Set<string>();
  let isRestored = false;
  /** First answers that the pupil may still be at: until they are sent, a change is no change. */
  const begun = new Set<string>();
  let isHandingIn = false;
  /** Given since the attempt was last settled: not among what is handed in. */
  const late = new Set<string>();
  let isOver = false;

  const doubtfulOf = (step: string) => {
    doubtful = doubtful.filter(({ time }) => Date.now() - time < LATEST);
    return doubtful.map(({ sent }) => sent.get(step));
  };
  /** What may stand in the file in place of an answer that is given now. */
  const upon = (step: string): Answer[] | undefined => {
    if (!outside) return undefined;
    if (file) return [file.get(step), ...doubtfulOf(step)].filter(isDefined);
    const older = own.get(step);
    if (given.has(step)) return older?.over;
    return [...(older?.over ?? []), older?.answer].filter(isDefined);
  };

  const list = () => [...answers.values()];
  const isStored = () => [...answers].every(([step, answer]) => file?.get(step) === answer);

  const save = async () => {
    // A record that couldn't be read isn't empty.
    await restore();
    if (isOver) return;
    const content: OnDevice<Answer> = { own: [...own.values()], replaced };
    await keyValueStore.setItem(key, JSON.stringify(content));
  };
  const trySave = () => save().catch(error => recordError(error, 'Answers'));
  let isSaving = false;
  let isOutdated = false;
  /** Each letter of an essay comes here: while one version is being stored, only the newest waits. */
  const saveSoon = async () => {
    isOutdated = true;
    if (isSaving) return;
    isSaving = true;
    while (isOutdated) {
      isOutdated = false;
      await trySave();
    }
    isSaving = false;
  };

  const restore = async () => {
    if (isRestored) return;
    const text = await keyValueStore.getItem(key);
    if (isRestored) return;
    isRestored = true;
    const content: OnDevice<Answer> | undefined = text ? JSON.parse(text) : undefined;
    for (const one of content?.own ?? []) {
      const step = stepOf(one.answer);
      if (own.has(step)) continue;
      own.set(step, one);
      const theirs = answers.get(step);
      answers.set(step, theirs ? decide(step, one.answer, theirs) : one.answer);
    }
    replaced.push(...(content?.replaced ?? []));
  };
  let isReady = false;
  const restored = restore()
    .catch(error => recordError(error, 'Answers'))
    .then(() => {
      isReady = true;
    });

  const timed = (answer: Answer, time: number, isChange: boolean): Answer =>
    times === 'all' || (times === 'changes' && isChange) ? { ...answer, timeUpdate: time } : answer;

  /** Which answer counts when the file holds another one than we do. */
  const decide = (step: string, ours: Answer, theirs: Answer, modified = Infinity): Answer => {
    const mine = own.get(step);
    if (mine?.answer !== ours) return theirs;
    if (isSame(ours, theirs)) {
      own.set(step, { ...mine, answer: theirs });
      return theirs;
    }
    const keep = (answer: Answer) => {
      own.set(step, { ...mine, answer, over: [theirs] });
      return answer;
    };
    const past = [...(mine.over ?? []), ...doubtfulOf(step)];
    if (past.some(answer => answer && isSame(answer, theirs))) return keep(ours);
    if (!mine.over)
      return (ours.timeUpdate ?? 0) > (theirs.timeUpdate ?? Infinity) ? keep(ours) : theirs;

    const isNewer = given.has(step) || mine.time > (theirs.timeUpdate ?? modified);
    const merged = isNewer
      ? mergeChanges(timed(ours, mine.time, true), theirs, mine.over[0])
      : mergeChanges(theirs, ours, mine.over[0]);
    replaced.push(isNewer ? theirs : ours);
    if (!isSame(merged, theirs)) return keep(merged);
    own.set(step, { ...mine, answer: theirs });
    return theirs;
  };

  const load = async (timeout?: number) => {
    if (!outside) return;
    const found = await readAnswerFile<Answer>(outside.read, outside.write, timeout);
    if (found.state === 'failed') throw found.error;
    const modified = found.state === 'list' ? found.modified : undefined;
    const before = answers;
    file = byStep(found.answers);
    answers = new Map(file);
    for (const [step, ours] of before) {
      const theirs = file.get(step);
      answers.set(step, theirs ? decide(step, ours, theirs, modified) : ours);
    }
    given.clear();
    for (const [step, { answer, time }] of own) {
      if (answers.get(step) === file.get(step)) own.set(step, { answer, time });
    }
  };

  const write = async (document: AnswerDocument<Answer>, target: KeeperFile<Answer>) => {
    const limits = {
      timeout: isHandingIn ? undefined : target.timeout,
      tries: target.tries,
      onTimeout: () => {
        timeoutAt = Date.now();
      },
    };
    let { status } = await writeAnswerFile(target.write, document, limits);
    if (status === 403 && target.renew) {
      const { read, write: address } = await target.renew();
      if (!read || !address) throw new Error('No new address');
      outside = { ...(outside ?? target), read, write: address };
      ({ status } = await writeAnswerFile(address, document, limits));
    }
    if (status !== 200) throw new Error(`Error with status ${status}`);
  };

  /**
   * What goes into the file. Its form may dress answers, which then count as the file holds them,
   * but not leave out what was given here.
   */
  const documentFor = ({ form }: KeeperFile<Answer>): AnswerDocument<Answer> => {
    if (!form) return list();
    const document = form(list());
    const data = 'data' in document ? document.data : document;
    const formed = byStep(data);
    for (const [step, answer] of formed) {
      const mine = own.get(step);
      if (mine && mine.answer === answers.get(step)) own.set(step, { ...mine, answer });
      answers.set(step, answer);
    }
    const left = [...own.keys()].filter(step => !formed.has(step));
    if (left.length === 0) return document;
    const whole = [...data, ...left.map(step => answers.get(step)).filter(isDefined)];
    return 'data' in document ? { ...document, data: whole } : whole;
  };

  /** First reads: the file is written whole, and another device may have added to it. */
  const bring = async () => {
    if (isOver) throw new Error('Handed in');
    if (!outside) return;
    const known = replaced.length;
    await load(isHandingIn ? undefined : outside.timeout);
    if (isStored()) {
      await trySave();
      return;
    }
    // Once the file is rewritten, what lost in it is nowhere else.
    if (replaced.length > known) await trySave();
    const document = documentFor(outside);
    const sent = new Map(answers);
    const underWay = { time: Infinity, sent };
    doubtful.push(underWay);
    try {
      await write(document, outside);
      // An earlier try may still be about.
      underWay.time = timeoutAt;
    } catch (error) {
      underWay.time = Date.now();
      throw error;
    }
    file = sent;
    for (const [step, { answer, time, over }] of own) {
      const stored = sent.get(step);
      if (over)
        own.set(step, { answer, time, ...(stored !== answer && { over: stored ? [stored] : [] }) });
    }
    await trySave();
  };

  let last: Promise<unknown> = Promise.resolve();
  /** One read or write after another. */
  const inTurn = <Result>(work: () => Promise<Result>): Promise<Result> => {
    const turn = last.then(work);
    last = turn.catch(() => {});
    return turn;
  };
  /** No list that was given up may land in the place of one that has been handed in. */
  const quiet = () =>
    inTurn(async () => {
      const rest = Math.min(SOON, timeoutAt + SOON - Date.now());
      if (rest > 0) await delay(rest);
    });
  let next: Promise<void> | undefined;
  /** Whoever comes while a write is under way shares the one after it. */
  const sync = () => {
    next ??= inTurn(() => {
      next = undefined;
      return bring();
    });
    return next;
  };

  const look = async (timeout?: number) => {
    await restored;
    try {
      await inTurn(() => load(timeout));
      await trySave();
    } catch (reason) {
      return { state: 'failed' as const, error: toError(reason), answers: list() };
    }
    if (!isStored()) void sync().catch(() => {});
    return { state: 'list' as const, answers: list() };
  };

  const accept = (answer: Answer) => {
    const step = stepOf(answer);
    late.add(step);
    isOver = false;
    const stored = answers.get(step);
    // Clocks of two devices differ: what replaces an answer must be later than it.
    const time = Math.max(trustedNow(), (stored?.timeUpdate ?? 0) + 1);
    if (!stored) begun.add(step);
    const kept = timed(withChange(stored, answer), time, !begun.has(step));
    own.set(step, { answer: kept, time, over: upon(step) });
    if (!file) given.add(step);
    answers.set(step, kept);
  };

  const send = async (): Promise<Error | undefined> => {
    begun.clear();
    try {
      record?.(
        list(),
        [...own.values()].map(one => one.answer),
      );
    } catch (error) {
      recordError(error, 'Answers');
    }
    try {
      await (outside ? trySave() : save());
      await sync();
      return undefined;
    } catch (reason) {
      return toError(reason);
    }
  };

  const keeper = {
    /**
     * Reads the answers given so far. After a failure `answers` are those of this device alone: the
     * pupil may go on, and the others come in with the next answer.
     */
    open: () => look(),
    /** The same on return to the app: the pupil may have gone on with another device. */
    refresh: () => look(outside?.timeout),
    answers: list,
    of: (step: Id) => answers.get(String(step)),
    /**
     * Keeps an answer; fields that it lacks stay as they are. Resolves once it is stored, else with
     * the reason why not: it then goes along with every later write. Once the keeper was opened,
     * `of` and `answers` know it at once: the next gap may follow before anybody has waited.
     */
    async put(answer: Answer): Promise<Error | undefined> {
      if (!isReady) await restored;
      accept(answer);
      return send();
    },
    /** Keeps what the pupil is still at, on this device alone: it goes along with the next write. */
    async keep(answer: Answer): Promise<void> {
      if (!isReady) await restored;
      accept(answer);
      await saveSoon();
    },
    /** Stores everything that was kept. Resolves as `put` does. */
    async send(): Promise<Error | undefined> {
      await restored;
      return send();
    },
    /** What the file holds, as last read or written. */
    stored: () => [...(file?.values() ?? [])],
    /** Whether this question needs no more writing. */
    isStored: (step: Id) => answers.get(String(step)) === file?.get(String(step)),
    /** Before handing in. Rejects unless the file holds every answer: then nothing may be handed in. */
    async settle(): Promise<void> {
      await restored;
      isHandingIn = true;
      late.clear();
      try {
        do {
          await quiet();
          await sync();
        } while (outside && !isStored());
        late.clear();
      } finally {
        isHandingIn = false;
      }
    },
    /**
     * The same where the request itself carries the answers: a storage that takes none holds nobody
     * back. Rejects when the file can't be read, for it may hold older ones.
     */
    async gather(): Promise<Answer[]> {
      await restored;
      await inTurn(() => load(LONGEST_READ));
      await Promise.race([sync().catch(() => {}), delay(SOON)]);
      late.clear();
      return list();
    },
    /** The server has accepted the attempt. What was given since it was settled stays. */
    async forget(): Promise<void> {
      for (const step of own.keys()) if (!late.has(step)) own.delete(step);
      replaced.length = 0;
      if (late.size > 0) return save();
      isOver = true;
      await keyValueStore.removeItem(key);
    },
  };

  const adopt = (newer: KeeperOptions<Answer>) => {
    ({ file: outside, times, record } = newer);
    isOver = false;
  };
  return { keeper, adopt };
};

export type AnswerKeeper<Answer extends StoredAnswer> = ReturnType<typeof build<Answer>>['keeper'];

const keepers = new Map<string, unknown>();

/** The keeper of an attempt: the same one, however many players show it one after another. */
export const createAnswerKeeper = <Answer extends StoredAnswer>(
  options: KeeperOptions<Answer>,
): AnswerKeeper<Answer> => {
  const key = `${DEVICE_KEYS.answers}${options.userId}+${options.attempt}`;
  const known = keepers.get(key) as ReturnType<typeof build<Answer>> | undefined;
  known?.adopt(options);
  const current = known ?? build(key, options);
  keepers.set(key, current);
  return current.keeper;
};
