/**
 * The answers of an attempt, in one file that is always rewritten whole. Two things would lose a
 * pupil's work here: an old list written after a newer one, and a new list written over answers
 * that couldn't be read. So every read and every write of such a file goes through this module.
 */
import { getJson, putJson } from '../http/storage';
import { NETWORK_ERROR, TIMEOUT_ERROR } from '../http/transports';
import { toError } from '../request/worker';
import {
  type AnswerDocument,
  answersOf,
  mergeAnswers,
  type StoredAnswer,
  withAnswers,
} from './merge';

export type AnswerFile<Answer> =
  | {
      state: 'list';
      answers: Answer[];
      /** When the file was last written, in milliseconds, if the storage tells. */
      modified?: number;
    }
  | { state: 'missing'; answers: [] }
  | { state: 'failed'; error: Error };

const PAUSE = 3_000;

interface WriteOptions {
  /** Milliseconds for each try. */
  timeout?: number;
  /** How often to try while there is no connection, 3 seconds apart. */
  tries?: number;
  /** A try was given up. The storage may have it all the same, and store it after a newer list. */
  onTimeout?: () => void;
}

interface Write extends WriteOptions {
  address: string;
  document: AnswerDocument;
  /** Every caller whose list this one replaces. */
  waiting: { resolve: (response: Response) => void; reject: (error: Error) => void }[];
}

interface Attempt {
  next?: Write;
  /** The newest list, until no write is left. */
  underWay?: AnswerDocument;
  /** Ends the pause before a repeated write. */
  hurry?: () => void;
  /** Read address of a file that couldn't be read: it must be before anything is written. */
  unread?: string;
  /** Stored answers that whoever writes hasn't seen. */
  unseen: StoredAnswer[];
}

const attempts = new Map<string, Attempt>();

/** Each pre-signed address has a signature of its own, but the file behind it is the same. */
const attemptAt = (writeAddress: string): Attempt => {
  const file = writeAddress.split('?')[0] ?? '';
  const attempt = attempts.get(file) ?? { unseen: [] };
  attempts.set(file, attempt);
  return attempt;
};

const withUnseen = ({ unseen }: Attempt, document: AnswerDocument) =>
  mergeAnswers(answersOf(document) ?? [], unseen, { isJustGiven: true });

const read = async <Answer>(address: string, timeout?: number): Promise<AnswerFile<Answer>> => {
  try {
    const response = await getJson(address, timeout);
    if (response.status === 403 || response.status === 404)
      return { state: 'missing', answers: [] };
    if (response.status !== 200) throw new Error(`Error with status ${response.status}`);
    const text = await response.text().catch(() => {
      throw new Error(NETWORK_ERROR);
    });
    const answers = text ? answersOf(JSON.parse(text)) : [];
    const modified = Date.parse(response.headers?.get('Last-Modified') ?? '');
    return {
      state: 'list',
      answers: (answers ?? []) as Answer[],
      ...(modified && { modified }),
    };
  } catch (error) {
    return { state: 'failed', error: toError(error) };
  }
};

/**
 * Reads what the pupil answered so far. Give the write address too: a list that is still on its way
 * there is the newest one, and after a failed read the next write reads again and keeps the stored
 * answers.
 */
export const readAnswerFile = async <Answer extends StoredAnswer>(
  readAddress: string,
  writeAddress?: string,
  timeout?: number,
): Promise<AnswerFile<Answer>> => {
  const attempt = writeAddress ? attemptAt(writeAddress) : undefined;
  if (attempt?.underWay) {
    const { answers } = withUnseen(attempt, attempt.underWay);
    return { state: 'list', answers: answers as Answer[] };
  }
  // From the start: a write that comes before the answers must read them itself.
  if (attempt) attempt.unread = readAddress;
  const file = await read<Answer>(readAddress, timeout);
  if (attempt && file.state !== 'failed') {
    attempt.unread = undefined;
    attempt.unseen = [];
  }
  return file;
};

const store = async (attempt: Attempt, write: Write): Promise<Response> => {
  if (attempt.unread) {
    const file = await read<StoredAnswer>(attempt.unread);
    if (file.state === 'failed') throw file.error;
    attempt.unread = undefined;
    attempt.unseen = file.answers;
  }
  const { answers, kept } = withUnseen(attempt, write.document);
  attempt.unseen = kept;
  try {
    return await putJson(write.address, withAnswers(write.document, answers), write.timeout);
  } catch (error) {
    if (toError(error).message === TIMEOUT_ERROR) write.onTimeout?.();
    throw error;
  }
};

const pause = (attempt: Attempt) =>
  new Promise<void>(resolve => {
    const timer = setTimeout(resolve, PAUSE);
    attempt.hurry = () => {
      clearTimeout(timer);
      resolve();
    };
  });

/** Repeats a write that found no connection, unless a newer list is there to go in its place. */
const storeStubbornly = async (attempt: Attempt, write: Write) => {
  for (let count = 1; ; count += 1) {
    try {
      return await store(attempt, write);
    } catch (error) {
      if (count >= (write.tries ?? 1) || attempt.next) throw toError(error);
      await pause(attempt);
      if (attempt.next) throw toError(error);
    }
  }
};

const work = async (attempt: Attempt): Promise<void> => {
  while (attempt.next) {
    const write = attempt.next;
    attempt.next = undefined;
    try {
      const response = await storeStubbornly(attempt, write);
      for (const { resolve } of write.waiting) resolve(response);
    } catch (error) {
      // A newer list holds these answers too: its outcome counts for everyone.
      const newer = attempt.next as Write | undefined;
      if (newer) newer.waiting.push(...write.waiting);
      else for (const { reject } of write.waiting) reject(toError(error));
    }
  }
  attempt.underWay = undefined;
};

/**
 * Rewrites the file. Ends with the storage's reply, in which only status 200 means stored, or with
 * the error of the last try. One write runs at a time; of those that wait, only the newest goes on.
 */
export const writeAnswerFile = (
  address: string,
  document: AnswerDocument,
  options?: WriteOptions,
): Promise<Response> =>
  new Promise((resolve, reject) => {
    const attempt = attemptAt(address);
    const waiting = [...(attempt.next?.waiting ?? []), { resolve, reject }];
    attempt.next = { ...options, address, document, waiting };
    attempt.hurry?.();
    const isIdle = !attempt.underWay;
    attempt.underWay = document;
    if (isIdle) void work(attempt);
  });
