/**
 * The answers of an attempt, in one file that is always rewritten whole. Whoever writes has read before,
 * and a read that failed is no empty file: else a new list takes the place of answers that nobody saw.
 */
import { delay } from '@/shared/time';
import { getJson, putJson } from '../http/storage';
import { NETWORK_ERROR, TIMEOUT_ERROR } from '../http/transports';
import { toError } from '../request/worker';
import { type AnswerDocument, answersOf } from './merge';

export type AnswerFile<Answer> =
  | {
      state: 'list';
      answers: Answer[];
      /** When the file was last written, in milliseconds, if the storage tells. */
      modified?: number;
    }
  | { state: 'missing'; answers: [] }
  | { state: 'failed'; error: Error };

/** What the pupil answered so far. */
export const readAnswerFile = async <Answer>(
  address: string,
  timeout?: number,
): Promise<AnswerFile<Answer>> => {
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

/** Between two tries. Tells whether there is to be another. */
const pause = () => delay(3_000).then(() => true);

interface WriteOptions {
  /** Milliseconds for each try. */
  timeout?: number;
  /** How often to try while there is no connection, 3 seconds apart. */
  tries?: number;
  /** A try was given up. The storage may have it all the same, and store it after a newer list. */
  onTimeout?: () => void;
  mayRepeat?: () => Promise<boolean>;
}

/**
 * Rewrites the file. Ends with the storage's reply, in which only status 200 means stored, or with
 * the error of the last try.
 */
export const writeAnswerFile = async (
  address: string,
  document: AnswerDocument,
  { timeout, tries = 1, onTimeout, mayRepeat = pause }: WriteOptions = {},
): Promise<Response> => {
  for (let count = 1; ; count += 1) {
    try {
      return await putJson(address, document, timeout);
    } catch (reason) {
      const error = toError(reason);
      if (error.message === TIMEOUT_ERROR) onTimeout?.();
      if (count >= tries || !(await mayRepeat())) throw error;
    }
  }
};

interface Write {
  address: string;
  document: AnswerDocument;
  options?: WriteOptions;
  /** Every caller whose list this one replaces. */
  waiting: { resolve: (response: Response) => void; reject: (error: Error) => void }[];
}

/** Of one file: one write runs at a time, and of those that wait, only the newest goes on. */
interface Queue {
  isBusy?: boolean;
  next?: Write;
  /** The write under way is repeated no more. */
  outdate?: () => void;
}

const queues = new Map<string, Queue>();

/** Each pre-signed address has a signature of its own, but the file behind it is the same. */
const queueOf = (address: string): Queue => {
  const file = address.split('?')[0] ?? '';
  const queue = queues.get(file) ?? {};
  queues.set(file, queue);
  return queue;
};

const work = async (queue: Queue): Promise<void> => {
  queue.isBusy = true;
  while (queue.next) {
    const { address, document, options, waiting } = queue.next;
    queue.next = undefined;
    const outdated = new Promise<false>(resolve => {
      queue.outdate = () => resolve(false);
    });
    const mayRepeat = () => Promise.race([outdated, pause()]);
    try {
      const response = await writeAnswerFile(address, document, { ...options, mayRepeat });
      for (const { resolve } of waiting) resolve(response);
    } catch (error) {
      // A newer list holds these answers too: its outcome counts for everyone.
      const newer = queue.next as Write | undefined;
      if (newer) newer.waiting.push(...waiting);
      else for (const { reject } of waiting) reject(toError(error));
    }
  }
  queue.isBusy = false;
};

/**
 * `writeAnswerFile` for the store's actions, which may be dispatched before the last one has ended: an
 * old list must not arrive after a newer one.
 */
export const writeInTurn = (
  address: string,
  document: AnswerDocument,
  options?: WriteOptions,
): Promise<Response> =>
  new Promise((resolve, reject) => {
    const queue = queueOf(address);
    const waiting = [...(queue.next?.waiting ?? []), { resolve, reject }];
    queue.next = { address, document, options, waiting };
    queue.outdate?.();
    if (!queue.isBusy) void work(queue);
  });
