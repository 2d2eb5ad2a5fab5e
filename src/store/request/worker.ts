import type { UnknownAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import {
  all,
  call,
  cancelled,
  debounce,
  delay,
  type ForkEffect,
  put,
  takeEvery,
  takeLatest,
} from 'redux-saga/effects';
import { recordError } from '@/platform/crash-reporting';
import { tryReadClaims } from '@/shared/account/claims';
import { currentToken } from '../http/token';
import type { Callbacks, Outcome, RequestAction } from './types';

/** An error of any origin, with the text that callers compare. */
export const toError = (thrown: unknown): Error =>
  thrown instanceof Error ? thrown : new Error(typeof thrown === 'string' ? thrown : '');

/** How a request is served, whatever it asks for. */
interface Manner {
  /**
   * "newest": everybody gets an answer, but the slice hears only of the newest request, so that no
   * late reply takes the place of what is open now. "latest": a new request cancels the one still
   * running. "debounced": a request waits a second, and a new one within it takes its place.
   * "debouncedLatest": both.
   */
  mode?: 'every' | 'newest' | 'latest' | 'debounced' | 'debouncedLatest';
  /** Drops what is under way, as a newer request does: for modes with "latest". */
  endedBy?: { type: string };
  /** Which callbacks of the payload hear of the outcome. */
  settle?: 'none' | 'resolve' | 'res';
  /** What `reject` is given; the error's text unless said otherwise. */
  rejectWith?: (error: Error) => unknown;
}

type Success<Args, Reply> = (reply: Reply, payload: Args) => UnknownAction | undefined;

export type Columns<Args extends object, Reply, Kept = Reply> = Manner & {
  call: (payload: Args) => Promise<Reply>;
  /** Throws when the reply doesn't count as a success. */
  accept?: (reply: Reply, payload: Args) => void;
  failure?: (error: Error, payload: Args) => UnknownAction;
  /** What `resolve` is given; the reply unless said otherwise. */
  resolveWith?: (reply: Reply) => Reply;
} & ([Reply] extends [Kept]
    ? {
        /** In place of the request's own action. Puts nothing when it gives nothing. */
        success?: Success<Args, Reply>;
      }
    : {
        /** The slice isn't told the reply itself: this makes of it what it is told. */
        success: Success<Args, Reply>;
      });

/**
 * One request of any kind, as the watchers serve it. Made by `row`, which holds the types together;
 * written as methods, these take rows of all requests into one list.
 */
export interface RequestRow extends Manner {
  action: { type: string };
  call(payload: object): Promise<unknown>;
  accept?(reply: unknown, payload: object): void;
  success?(reply: unknown, payload: object): UnknownAction | undefined;
  failure?(error: Error, payload: object): UnknownAction;
  resolveWith?(reply: unknown): unknown;
}

interface Asked<Args extends object, Reply, Kept> {
  action: RequestAction<Args, Reply>;
  success?: (kept: Kept, request: Args) => UnknownAction;
  failure?: (error: Error, request: Args) => UnknownAction;
}

/** Who serves a request: its actions, the call that takes and gives what they say, and how. */
export const row = <Args extends object, Reply, Kept = Reply>(
  { action, success, failure }: Asked<Args, Reply, Kept>,
  columns: Columns<NoInfer<Args>, NoInfer<Reply>, NoInfer<Kept>>,
): RequestRow => ({ action, success, failure, ...columns });

const tell = (listener: ((value: unknown) => void) | undefined, value: unknown) => {
  try {
    listener?.(value);
  } catch (error) {
    // A screen's mistake must not end the watcher that serves all the others.
    recordError(error, 'Request callback');
  }
};

/** Any request action on its way to its worker. */
export interface Request {
  type: string;
  payload?: Callbacks;
  meta?: {
    outcome?: Outcome;
    /** When a newer request for the same takes its place, it hears that one's reply. */
    joins?: boolean;
  };
}
type Asking = Omit<Request, 'type'>;

/** Who asked, and how they want to hear: some rows tell their callbacks nothing. */
const listenersOf = ({ settle = 'resolve' }: Manner, { payload = {}, meta }: Asking) => {
  const heard: Callbacks =
    settle === 'none'
      ? {}
      : settle === 'res'
        ? { resolve: payload.res, reject: payload.rej }
        : payload;
  return { ...heard, outcome: meta?.outcome };
};

/**
 * Serves one request: call, judge, put the outcome unless it came too late, tell whoever waits.
 * Lets no error escape.
 */
export function* runRequest(
  row: Omit<RequestRow, 'action'>,
  request: Asking,
  isLate = () => false,
  /** Earlier ones that asked for the same. */
  joined: readonly Asking[] = [],
): SagaIterator<void> {
  const { payload = {} } = request;
  const listeners = [...joined, request].map(one => listenersOf(row, one));
  let reply: unknown;
  try {
    reply = yield call(row.call, payload);
    row.accept?.(reply, payload);
    const success = row.success?.(reply, payload);
    if (success && !isLate()) yield put(success);
  } catch (thrown) {
    const error = toError(thrown);
    try {
      if (row.failure && !isLate()) yield put(row.failure(error, payload));
    } catch (fault) {
      recordError(fault, 'Request failure action');
    }
    for (const { reject, outcome } of listeners) {
      tell(reject, row.rejectWith ? row.rejectWith(error) : error.message);
      tell(outcome?.reject, error.message);
    }
    return;
  }
  for (const { resolve, outcome } of listeners) {
    tell(resolve, row.resolveWith ? row.resolveWith(reply) : reply);
    tell(outcome?.resolve, reply);
  }
}

const DEBOUNCE = 1_000;

type Serve = (action: Request) => SagaIterator<void>;

const take: Record<
  NonNullable<RequestRow['mode']>,
  (type: string[], serve: Serve) => ForkEffect
> = {
  every: (type, serve) => takeEvery(type, serve),
  newest: (type, serve) => takeEvery(type, serve),
  latest: (type, serve) => takeLatest(type, serve),
  debounced: (type, serve) => debounce(DEBOUNCE, type, serve),
  debouncedLatest: (type, serve) => takeLatest(type, serve),
};

/** Nobody while signed out: what comes then still ends its busy flags. */
const currentUser = () => tryReadClaims(currentToken())?.userId;

/** Callbacks fall out of the text by themselves; tokens are renewed. */
const textOf = ({ type, payload }: Request) =>
  JSON.stringify([type, payload], (key, value) => (key === 'token' ? undefined : value));

/**
 * A watcher that serves all rows for the life of the app. What an earlier user asked for never
 * enters the store of the next one.
 */
export const watchRequests = (rows: readonly RequestRow[]) =>
  function* watcher(): SagaIterator<void> {
    yield all(
      rows.map(row => {
        let newest: Request | undefined;
        /** Ended by the request that comes now, which may ask for the same. */
        let replaced: Request[] = [];
        return take[row.mode ?? 'every'](
          [row.action, row.endedBy].flatMap(action => action?.type ?? []),
          function* serve(action: Request) {
            newest = action;
            const joined = replaced.filter(
              one => one.meta?.joins && textOf(one) === textOf(action),
            );
            for (const one of replaced) {
              if (!joined.includes(one)) tell(one.meta?.outcome?.reject, 'replaced');
            }
            replaced = [];
            if (action.type === row.endedBy?.type) return;
            const user = currentUser();
            const isLate = () =>
              (currentUser() ?? user) !== user || (row.mode === 'newest' && newest !== action);
            try {
              if (row.mode === 'debouncedLatest') yield delay(DEBOUNCE);
              yield* runRequest(row, action, isLate, joined);
            } finally {
              if (yield cancelled()) replaced = [...joined, action];
            }
          },
        );
      }),
    );
  };
