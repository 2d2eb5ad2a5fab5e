import type { SagaIterator } from 'redux-saga';
import { call, delay, spawn } from 'redux-saga/effects';
import { rootWatchers, type Watcher } from '@/store/registry';

/**
 * Starts a watcher again whenever an error ends it, at once, so that no request is missed. Only one
 * that fails without ever having waited lets the script thread breathe first.
 */
export function* keepAlive(watcher: Watcher): SagaIterator<void> {
  for (;;) {
    let waited = false;
    const turn = setTimeout(() => {
      waited = true;
    });
    try {
      yield call(watcher);
      return;
    } catch {
      if (!waited) yield delay(0);
    } finally {
      clearTimeout(turn);
    }
  }
}

export function* rootWorker(watchers: readonly Watcher[] = rootWatchers): SagaIterator<void> {
  for (const watcher of watchers) yield spawn(keepAlive, watcher);
}
