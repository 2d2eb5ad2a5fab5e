import { configureStore, createAction, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';
import { tokenWith } from '@/shared/testing/token';
import { provideToken } from '../http/token';
import { awaitRequest } from './awaitRequest';
import { createSaga, judgeStatus } from './createSaga';
import { dispatchSync } from './dispatchSync';
import { requestAction } from './slice';
import { type RequestRow, watchRequests } from './worker';

const ask = requestAction<object, unknown>('ask');
const got = createAction<unknown>('got');
const lost = createAction<unknown>('lost');

const start = (watcher: Parameters<ReturnType<typeof createSagaMiddleware>['run']>[0]) => {
  const seen: UnknownAction[] = [];
  const workers = createSagaMiddleware();
  const store = configureStore({
    reducer: (state: object = {}, action) => {
      seen.push(action);
      return state;
    },
    middleware: () => new Tuple(workers),
  });
  workers.run(watcher);
  return { store, put: () => seen.filter(({ type }) => type === 'got' || type === 'lost') };
};

const row = (extra: Partial<RequestRow>): RequestRow => ({
  action: ask,
  call: async () => 'reply',
  success: got,
  failure: lost,
  ...extra,
});

test('the outcome stands in the store before the caller resumes', async () => {
  const { store, put } = start(watchRequests([row({})]));
  await expect(dispatchSync(store.dispatch, ask, { id: 1 })).resolves.toBe('reply');
  expect(put()).toEqual([got('reply')]);
});

test('a failure reaches the store and the caller', async () => {
  const error = new Error('timeout');
  const { store, put } = start(watchRequests([row({ call: () => Promise.reject(error) })]));
  await expect(dispatchSync(store.dispatch, ask, {})).rejects.toBe('timeout');
  expect(put()).toEqual([lost(error)]);
});

test('of two requests of a kind only the latest is heard, where the row says so', async () => {
  const answers: ((reply: unknown) => void)[] = [];
  const call = () =>
    new Promise(resolve => {
      answers.push(resolve);
    });
  const { store, put } = start(watchRequests([row({ call, mode: 'latest' })]));
  const old = jest.fn();
  dispatchSync(store.dispatch, ask, { id: 1 }).then(old, old);
  const latest = dispatchSync(store.dispatch, ask, { id: 2 });
  answers[0]?.('old');
  answers[1]?.('new');
  await expect(latest).resolves.toBe('new');
  expect(old).not.toHaveBeenCalled();
  expect(put()).toEqual([got('new')]);
});

test('whoever asks for the same again leaves nobody waiting', async () => {
  const answers: ((reply: unknown) => void)[] = [];
  const call = () => new Promise(resolve => answers.push(resolve));
  const { store, put } = start(watchRequests([row({ call, mode: 'latest' })]));
  const all = ['old', 'renewed', 'newest'].map(token =>
    awaitRequest(store.dispatch, ask, { token, params: { id: 1 } }),
  );
  answers[0]?.('old');
  answers[2]?.('new');
  await expect(Promise.all(all)).resolves.toEqual(['new', 'new', 'new']);
  expect(put()).toEqual([got('new')]);
});

test('a screen that loads always hears the end, even where the row tells nobody', async () => {
  const answers: ((reply: unknown) => void)[] = [];
  const call = () => new Promise(resolve => answers.push(resolve));
  const { store } = start(watchRequests([row({ call, mode: 'latest', settle: 'none' })]));
  const replaced = expect(awaitRequest(store.dispatch, ask, { id: 1 })).rejects.toBe('replaced');
  const newest = awaitRequest(store.dispatch, ask, { id: 2 });
  await replaced;
  answers[1]?.('new');
  await expect(newest).resolves.toBe('new');
});

test('what one user asked for does not reach the next one', async () => {
  let token = tokenWith({ userId: 'an' });
  provideToken(() => token);
  const { store, put } = start(
    watchRequests([row({ call: () => new Promise(resolve => setTimeout(resolve, 20, 'late')) })]),
  );
  const reply = dispatchSync(store.dispatch, ask, {});
  token = tokenWith({ userId: 'hân' });
  await expect(reply).resolves.toBe('late');
  expect(put()).toEqual([]);
  provideToken(() => '');
});

test('a callback that throws harms nobody else', async () => {
  const { store } = start(watchRequests([row({})]));
  store.dispatch(
    ask({
      resolve: () => {
        throw new Error('screen');
      },
    }),
  );
  await expect(dispatchSync(store.dispatch, ask, {})).resolves.toBe('reply');
});

test.each([
  // reply, checkStatus, success when empty counts, success when empty fails
  [{ status: 1 }, true, true, true],
  [{ status: 200 }, true, true, true],
  [{ status: 0 }, true, false, false],
  [{ status: 0 }, false, true, true],
  [{}, true, true, false],
  [null, true, true, false],
  [null, false, true, false],
  [[], true, true, false],
  ['', true, true, false],
  [5, true, true, false],
])('judges %j (status checked: %s)', (reply, checkStatus, emptyCounts, emptyFails) => {
  const passes = (emptyIsSuccess: boolean) => {
    try {
      judgeStatus({ checkStatus, emptyIsSuccess })(reply);
      return true;
    } catch {
      return false;
    }
  };
  expect([passes(true), passes(false)]).toEqual([emptyCounts, emptyFails]);
});

test.each([
  [{ status: 0, msg: 'a', message: 'b' }, 'a'],
  [{ status: 0, message: 'b' }, 'b'],
  [{ status: 0 }, 'Unknown Error'],
])('refuses %j with "%s"', async (reply, text) => {
  const worker = createSaga({ api: async () => reply, actionSuccess: got, actionFailed: lost });
  const { store } = start(function* watcher() {
    yield takeEvery(ask, worker);
  });
  await expect(dispatchSync(store.dispatch, ask, {})).rejects.toBe(text);
});
