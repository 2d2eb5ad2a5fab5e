/**
 * The answers of one attempt, whatever becomes of the line, the app or the phone: in one file that
 * several devices write, and in a record on this device until the server has accepted them.
 *
 * An answer is first kept on this device, then sent, then stored, then handed in. The file is always
 * written whole, so each write reads first and takes along what came from elsewhere. An example with
 * a phone and a tablet, where the file says "cat":
 *
 * 1. On the phone the pupil changes it to "dog". The write times out, and nobody knows whether it has
 *    arrived. The phone keeps "dog", given over "cat".
 * 2. With the next answer it reads the file. "cat" is what "dog" replaced: it sends "dog" again.
 *    "dog" has arrived: nothing is left to do.
 * 3. "cow" can only be from the tablet. The later of the two counts, here "dog"; the phone keeps "cow"
 *    among what was replaced. Of gaps and photos both devices' changes stay.
 * 4. "dog" is stored. Now the list that timed out may still arrive and bring an old answer back. The
 *    phone knows what it sent, and writes "dog" anew. So handing in first waits for such lists.
 *
 * `decide` has all cases, `strayLists` the lists that may still arrive.
 *
 *     const keeper = createAnswerKeeper({ userId, attempt: logId, file: { read, write } });
 *     await keeper.open();
 *     const trouble = await keeper.put(answer); // kept either way
 *     await keeper.settle(); // rejects while anything is missing: then hand nothing in
 *     await submit();
 *     await keeper.forget(); // only once the server has accepted
 */
import { recordError } from '@/platform/crash-reporting';
import { patienceFor } from '@/platform/uploads/patience';
import type { Id } from '@/shared/ids';
import { answersKey } from '@/shared/storage/deviceStorage';
import { takeTurns } from '@/shared/takeTurns';
import { delay } from '@/shared/time';
import { trustedNow } from '@/shared/trustedNow';
import { toError } from '../request/worker';
import { readAnswerFile, writeAnswerFile } from './answerFile';
import { decide } from './decide';
import { type Own, openDeviceRecord } from './deviceRecord';
import { type AnswerDocument, type StoredAnswer, stepOf } from './merge';
import { strayLists } from './strayLists';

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
  /** Essays have pictures in them: a read or write has the time on top that the file takes on a slow line. */
  hasPictures?: boolean;
  /** How often a write is tried without a connection, 3 seconds apart. */
  tries?: number;
}

export interface KeeperOptions<Answer extends StoredAnswer> {
  /** Whose answers they are: the claim of the token. */
  userId: Id;
  /**
   * The attempt's log id. By the id of the homework, a second attempt would get the first's answers.
   * Where the service names none, build one that differs for each attempt and kind of work.
   */
  attempt: Id;
  /** Absent where answers wait on the device until they are handed in. */
  file?: KeeperFile<Answer>;
  /** Which answers carry `timeUpdate`: none, unless said otherwise. */
  times?: 'all' | 'changes';
  /** Puts all answers, and those given on this device, where others look for them. */
  record?: (answers: Answer[], own: Answer[]) => unknown;
}

interface HandingIn {
  /** Another device may have answered since the last look at the file: only the pupil can say. */
  withoutLook?: boolean;
}

/** Handing in would do `withoutLook`. */
export class NoLookError extends Error {}

/** Milliseconds. A read before handing in, where nobody can do anything else meanwhile. */
const LONGEST_READ = 15_000;
/** A write that may fail, since the answers are handed in by themselves. */
const LONGEST_WRITE = 5_000;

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
  let { file: storage, times, record } = options;
  /** What counts for each step, in the file's order. */
  let answers = new Map<string, Answer>();
  /** The file as last read or written. An answer that isn't this very object has to be written. */
  let file: Map<string, Answer> | undefined;
  /** What was sent, and may yet turn up in the file. */
  const strays = strayLists<Answer>();

  /** Given before the file could be read: newer than whatever is in it. */
  const blind = new Set<string>();
  /** First answers that the pupil may still be at: until they are sent, a change is no change. */
  const begun = new Set<string>();
  /** Given since the attempt was last settled: not among what is handed in. */
  const late = new Set<string>();
  let isHandingIn = false;
  /** The file was read since the work was opened. */
  let isRead = false;

  const list = () => [...answers.values()];
  const isStored = () => [...answers].every(([step, answer]) => file?.get(step) === answer);

  /** The file holds another answer than we do. */
  const reconcile = (step: string, ours: Answer, theirs: Answer, written?: number): Answer => {
    const mine = device.own.get(step);
    // Ours came from the file too.
    if (mine?.answer !== ours) return theirs;
    const decision = decide({
      mine,
      theirs,
      strays: strays.answersTo(step, Math.min(written ?? Infinity, trustedNow())),
      isNewest: blind.has(step),
      written,
      isTimed: Boolean(times),
    });
    device.own.set(step, decision.mine);
    if (decision.lost) device.replaced.push(decision.lost);
    return decision.counts;
  };

  const device = openDeviceRecord<Answer>(key, {
    strays,
    counts: answer => answers.get(stepOf(answer)) === answer,
    onFound: (step, ours) => {
      const theirs = answers.get(step);
      answers.set(step, theirs ? reconcile(step, ours, theirs) : ours);
    },
  });

  const timeFor = (timeout?: number) =>
    timeout && storage?.hasPictures ? patienceFor(JSON.stringify(list()).length, timeout) : timeout;

  const load = async (timeout?: number) => {
    if (!storage) return;
    const asked = trustedNow();
    const found = await readAnswerFile<Answer>(storage.read, timeFor(timeout));
    if (found.state === 'failed') throw found.error;
    const written = found.state === 'list' ? found.modified : undefined;
    const before = answers;
    file = byStep(found.answers);
    answers = new Map(file);
    for (const [step, ours] of before) {
      const theirs = file.get(step);
      answers.set(step, theirs ? reconcile(step, ours, theirs, written) : ours);
    }
    strays.forgetBefore(asked);
    isRead = true;
    blind.clear();
    for (const [step, { answer, time }] of device.own) {
      if (answers.get(step) === file.get(step)) device.own.set(step, { answer, time });
    }
  };

  const write = async (
    document: AnswerDocument<Answer>,
    target: KeeperFile<Answer>,
    onTimeout: () => void,
  ) => {
    const timeout = isHandingIn ? undefined : timeFor(target.timeout);
    const limits = { timeout, tries: target.tries, onTimeout };
    let { status } = await writeAnswerFile(target.write, document, limits);
    if (status === 403 && target.renew) {
      const { read, write: address } = await target.renew();
      if (!read || !address) throw new Error('No new address');
      storage = { ...(storage ?? target), read, write: address };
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
      const mine = device.own.get(step);
      if (mine && mine.answer === answers.get(step)) device.own.set(step, { ...mine, answer });
      answers.set(step, answer);
    }
    const left = [...device.own.keys()].filter(step => !formed.has(step));
    if (left.length === 0) return document;
    const whole = [...data, ...left.map(step => answers.get(step)).filter(isDefined)];
    return 'data' in document ? { ...document, data: whole } : whole;
  };

  /** First reads: the file is written whole, and another device may have added to it. */
  const bring = async (timeout = isHandingIn ? undefined : storage?.timeout, onRead = () => {}) => {
    if (device.isOver) throw new Error('Handed in');
    if (!storage) return;
    const known = device.replaced.length;
    await load(timeout);
    onRead();
    if (isStored()) {
      await device.trySave();
      return;
    }
    // Once the file is rewritten, what lost in it is nowhere else.
    if (device.replaced.length > known) await device.trySave();
    const target = storage;
    const document = documentFor(target);
    const sent = new Map(answers);
    await strays.watch(sent, onTimeout => write(document, target, onTimeout));
    file = sent;
    for (const [step, { answer, time, over }] of device.own) {
      const stored = sent.get(step);
      // Changed while this list was under way.
      const rest = stored !== answer && { over: [stored ?? null] };
      if (over) device.own.set(step, { answer, time, ...rest });
    }
    await device.trySave();
  };

  const inTurn = takeTurns();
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
    await device.ready;
    try {
      await inTurn(() => load(timeout));
      await device.trySave();
    } catch (reason) {
      return { state: 'failed' as const, error: toError(reason), answers: list() };
    }
    if (!isStored()) void sync().catch(() => {});
    return { state: 'list' as const, answers: list() };
  };

  /** Some networks block the storage for good. */
  const doWithoutLook = (error: unknown, { withoutLook }: HandingIn) => {
    if (!withoutLook) throw new NoLookError(toError(error).message, { cause: error });
  };

  /** What may stand in the file in place of an answer that is given now. */
  const upon = (step: string): Own<Answer>['over'] => {
    if (!storage) return undefined;
    if (file) return [file.get(step) ?? null, ...strays.answersTo(step)];
    const older = device.own.get(step);
    if (!older) return [null];
    if (blind.has(step)) return older.over;
    return [...(older.over ?? []), older.answer];
  };

  const accept = (answer: Answer) => {
    const step = stepOf(answer);
    late.add(step);
    device.isOver = false;
    const stored = answers.get(step);
    if (!stored) begun.add(step);
    // Clocks of two devices differ: what replaces an answer must be later than it.
    const time = Math.max(trustedNow(), (stored?.timeUpdate ?? 0) + 1);
    const isTimed = times === 'all' || (times === 'changes' && !begun.has(step));
    const kept = { ...withChange(stored, answer), ...(isTimed && { timeUpdate: time }) };
    device.own.set(step, { answer: kept, time, over: upon(step) });
    if (!file) blind.add(step);
    answers.set(step, kept);
  };

  const send = async (): Promise<Error | undefined> => {
    begun.clear();
    try {
      record?.(
        list(),
        [...device.own.values()].map(one => one.answer),
      );
    } catch (error) {
      recordError(error, 'Answers');
    }
    try {
      await (storage ? device.trySave() : device.save());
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
    refresh: () => look(storage?.timeout),
    answers: list,
    of: (step: Id) => answers.get(String(step)),
    /**
     * Keeps an answer. Fields that it lacks stay as they are; an empty list or text takes one back, and
     * a photo is added by a longer list. Resolves once it is stored, else with the reason why not: it
     * then goes along with every later write. Once the keeper was opened, `of` and `answers` know it
     * at once: the next gap may follow before anybody has waited.
     */
    async put(answer: Answer): Promise<Error | undefined> {
      if (!device.isReady) await device.ready;
      accept(answer);
      return send();
    },
    /** Keeps what the pupil is still at, on this device alone: it goes along with the next write. */
    async keep(answer: Answer): Promise<void> {
      if (!device.isReady) await device.ready;
      accept(answer);
      await device.saveSoon();
    },
    /** Stores everything that was kept. Resolves as `put` does. */
    async send(): Promise<Error | undefined> {
      await device.ready;
      return send();
    },
    /** Whether the file was read since the work was opened: else it may hold older answers. */
    isRead: () => isRead,
    /** What the file holds, as last read or written. */
    stored: () => [...(file?.values() ?? [])],
    /** Whether this question needs no more writing. */
    isStored: (step: Id) => answers.get(String(step)) === file?.get(String(step)),
    /**
     * Before handing in. Rejects unless the file holds every answer: then nothing may be handed in. With
     * `NoLookError` it does, as far as this device knows.
     */
    async settle(how: HandingIn = {}): Promise<void> {
      await device.ready;
      isHandingIn = true;
      late.clear();
      try {
        do {
          // Another player may have handed it in: then it is settled.
          if (device.isOver) break;
          const work = inTurn(strays.waitOut).then(sync);
          const isOnlyLook = how.withoutLook && isRead && isStored();
          await Promise.race([work, isOnlyLook ? delay(LONGEST_READ) : work]).catch(error => {
            if (device.isOver) return;
            if (!isRead || !isStored()) throw error;
            doWithoutLook(error, how);
          });
        } while (storage && !isStored());
        late.clear();
      } finally {
        isHandingIn = false;
      }
    },
    /**
     * The same where the request itself carries the answers: a storage that takes none holds nobody
     * back. Rejects with `NoLookError` when the file can't be read, for it may hold older ones.
     */
    async gather(how: HandingIn = {}): Promise<Answer[]> {
      await device.ready;
      late.clear();
      let onRead = () => {};
      const hasRead = new Promise<void>(resolve => {
        onRead = resolve;
      });
      const work = inTurn(() => bring(LONGEST_READ, onRead));
      await Promise.race([hasRead, work]).catch(error => {
        // Another player may have handed it in: the server tells, not the pupil.
        if (!device.isOver) doWithoutLook(error, how);
      });
      await Promise.race([work.catch(() => {}), delay(LONGEST_WRITE)]);
      late.clear();
      return list();
    },
    /** The server has accepted the attempt. What was given since it was settled stays. */
    forget: () => device.keepOnly(late),
  };

  const adopt = (newer: KeeperOptions<Answer>) => {
    ({ file: storage, times, record } = newer);
    isRead = false;
    if (device.isOver) {
      // Work that is done anew may have the same name.
      answers = new Map();
      file = undefined;
    }
    device.isOver = false;
  };
  return { keeper, adopt };
};

export type AnswerKeeper<Answer extends StoredAnswer> = ReturnType<typeof build<Answer>>['keeper'];

const keepers = new Map<string, unknown>();

/** The keeper of an attempt: the same one, however many players show it one after another. */
export const createAnswerKeeper = <Answer extends StoredAnswer>(
  options: KeeperOptions<Answer>,
): AnswerKeeper<Answer> => {
  const key = answersKey(options.userId, options.attempt);
  const known = keepers.get(key) as ReturnType<typeof build<Answer>> | undefined;
  known?.adopt(options);
  const current = known ?? build(key, options);
  keepers.set(key, current);
  return current.keeper;
};
