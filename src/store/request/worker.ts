import type { UnknownAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import {
  all,
  call,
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
import type { Callbacks } from './types';

/** An error of any origin, with the text that callers compare. */
export const toError = (thrown: unknown): Error =>
  thrown instanceof Error ? thrown : new Error(typeof thrown === 'string' ? thrown : '');

// biome-ignore lint/suspicious/noExplicitAny: rows of different requests share one list.
export interface RequestRow<Payload extends object = any, Reply = any> {
  /** The request action, by its creator. */
  action: { type: string };
  call: (payload: Payload) => Promise<Reply>;
  /** Throws when the reply doesn't count as a success. */
  accept?: (reply: Reply, payload: Payload) => void;
  /** Puts nothing when it gives nothing. */
  success?: (reply: Reply, payload: Payload) => UnknownAction | undefined;
  failure?: (error: Error, payload: Payload) => UnknownAction;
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
  /** What they are given; the reply and the error's text unless said otherwise. */
  resolveWith?: (reply: Reply) => unknown;
  rejectWith?: (error: Error) => unknown;
}

const tell = (listener: ((value: never) => void) | undefined, value: unknown) => {
  try {
    (listener as ((value: unknown) => void) | undefined)?.(value);
  } catch (error) {
    // A screen's mistake must not end the watcher that serves all the others.
    recordError(error, 'Request callback');
  }
};

/**
 * Serves one request: call, judge, put the outcome unless it came too late, tell whoever waits.
 * Lets no error escape.
 */
export function* runRequest(
  row: RequestRow,
  action: { payload?: Callbacks & object },
  isLate = () => false,
): SagaIterator<void> {
  const payload = action.payload ?? {};
  const { settle = 'resolve' } = row;
  const listeners: Callbacks = settle === 'none' ? {} : payload;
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
    tell(
      settle === 'res' ? listeners.rej : listeners.reject,
      row.rejectWith ? row.rejectWith(error) : error.message,
    );
    return;
  }
  tell(
    settle === 'res' ? listeners.res : listeners.resolve,
    row.resolveWith ? row.resolveWith(reply) : reply,
  );
}

const DEBOUNCE = 1_000;

type Serve = (action: UnknownAction) => SagaIterator<void>;

const take: Record<
  NonNullable<RequestRow['mode']>,
  (type: string[], serve: Serve) => ForkEffect
> = {
  every: (type, serve) => takeEvery(type, serve),
  newest: (type, serve) => takeEvery(type, serve),
  latest: (type, serve) => takeLatest(type, serve),
  debounced: (type, serve) => debounce(DEBOUNCE, type, serve),
  debouncedLatest: (type, serve) =>
    takeLatest(type, function* wait(action: UnknownAction) {
      yield delay(DEBOUNCE);
      yield* serve(action);
    }),
};

/** Nobody while signed out: what comes then still ends its busy flags. */
const currentUser = () => tryReadClaims(currentToken())?.userId;

/**
 * A watcher that serves all rows for the life of the app. What an earlier user asked for never
 * enters the store of the next one.
 */
export const watchRequests = (rows: readonly RequestRow[]) =>
  function* watcher(): SagaIterator<void> {
    yield all(
      rows.map(row => {
        let newest: UnknownAction | undefined;
        return take[row.mode ?? 'every'](
          [row.action, row.endedBy].flatMap(action => action?.type ?? []),
          function* serve(action: UnknownAction) {
            newest = action;
            if (action.type === row.endedBy?.type) return;
            const user = currentUser();
            const isLate = () =>
              (currentUser() ?? user) !== user || (row.mode === 'newest' && newest !== action);
            yield* runRequest(row, action as { payload?: Callbacks & object }, isLate);
          },
        );
      }),
    );
  };
