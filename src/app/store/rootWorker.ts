import type { SagaIterator } from 'redux-saga';
import { call, delay, spawn } from 'redux-saga/effects';
import { recordError } from '@/platform/crash-reporting';
import { rootWatchers, type Watcher } from '@/store/registry';

/**
 * Starts a watcher again whenever an error ends it, at once, so that no request is missed, and puts
 * the error on record. One that fails without ever having waited lets the script thread breathe
 * first; of such failures in a row only the first is reported.
 */
export function* keepAlive(watcher: Watcher): SagaIterator<void> {
  let isReported = false;
  for (;;) {
    let waited = false;
    const turn = setTimeout(() => {
      waited = true;
    });
    try {
      yield call(watcher);
      return;
    } catch (error) {
      if (waited || !isReported) recordError(error, 'Watcher restarted');
      isReported = !waited;
      if (!waited) yield delay(0);
    } finally {
      clearTimeout(turn);
    }
  }
}

export function* rootWorker(watchers: readonly Watcher[] = rootWatchers): SagaIterator<void> {
  for (const watcher of watchers) yield spawn(keepAlive, watcher);
}
