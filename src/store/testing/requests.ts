import { combineReducers, configureStore, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { NETWORK_ERROR } from '../http/transports';
import { type RootState, rootReducers, rootWatchers } from '../registry';

/** One request action and what becomes of it. */
interface RequestCase {
  /** A method, since each request types its own payload. */
  action(payload: object): UnknownAction;
  payload?: object;
  /** What the server answers. */
  reply: unknown;
  /** The part of the state that the request is about. */
  keeps?: (state: RootState) => unknown;
  /** That part after the reply, and after an outage. */
  success?: unknown;
  failure?: unknown;
  /** After an error record in place of the reply; as after an outage unless said otherwise. */
  refused?: unknown;
  /** Who hears of the outcome: `resolve` and `reject` unless said otherwise. */
  tells?: 'nobody' | 'res';
  resolved?: unknown;
  rejected?: unknown;
  /** What they hear after an outage that counts as a reply. */
  offline?: unknown;
  /** A newer request silences the older one. */
  latest?: true;
  /** A newer request takes the place of the older one, whose caller is answered all the same. */
  newest?: true;
}

const settled = () => new Promise(resolve => setTimeout(resolve, 5));

/** The whole store with every worker, and a server that answers when it is told to. */
const start = () => {
  const open: { resolve: (response: Response) => void; reject: (error: Error) => void }[] = [];
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      () => new Promise((resolve, reject) => open.push({ resolve, reject })) as Promise<Response>,
    );
  const workers = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers(rootReducers),
    middleware: () => new Tuple(workers),
  });
  for (const watcher of rootWatchers) workers.run(watcher);

  const asked = async () => {
    for (let turn = 0; open.length === 0; turn++) {
      if (turn === 500) {
        throw new Error(
          'Nothing was asked: does the watcher stand in rootWatchers of registry.ts?',
        );
      }
      await settled();
    }
  };

  /** Answers whatever was asked since the last time: with a body, or with an outage. */
  const answer = async (body?: unknown, status = 200) => {
    await asked();
    for (const { resolve, reject } of open.splice(0)) {
      if (body === undefined) reject(new Error('offline'));
      else resolve(new Response(JSON.stringify(body), { status }));
    }
    await settled();
  };
  return { store, asked, answer, open };
};

const listeners = () => ({ resolve: jest.fn(), reject: jest.fn(), res: jest.fn(), rej: jest.fn() });

/** Which listeners heard what. */
const heard = (callbacks: ReturnType<typeof listeners>) =>
  Object.fromEntries(
    Object.entries(callbacks)
      .filter(([, callback]) => callback.mock.calls.length > 0)
      .map(([name, callback]) => [name, callback.mock.calls[0][0]]),
  );

/** Walks requests through the real store: a reply, an error record, an outage, a newer request. */
export const describeRequests = (name: string, table: Record<string, RequestCase>) =>
  describe(name, () => {
    const rows = Object.entries(table);
    const keeps = ({ keeps: select = () => undefined }: RequestCase, state: RootState) =>
      select(state);

    const ask = ({ action, payload }: RequestCase, world = start()) => {
      const callbacks = listeners();
      world.store.dispatch(action({ token: 'token-1', ...payload, ...callbacks }));
      return { ...world, callbacks };
    };

    test.each(rows)('%s', async (_name, row) => {
      const { store, answer, callbacks } = ask(row);
      await answer(row.reply);
      expect(keeps(row, store.getState())).toEqual(row.success);
      const resolved = 'resolved' in row ? row.resolved : row.reply;
      expect(heard(callbacks)).toEqual(
        row.tells === 'nobody' ? {} : { [row.tells ?? 'resolve']: resolved },
      );
    });

    test.each(rows)('%s, refused', async (_name, row) => {
      const { store, answer } = ask(row);
      await answer({ status: 0, message: 'Không' }, 500);
      expect(keeps(row, store.getState())).toEqual('refused' in row ? row.refused : row.failure);
    });

    test.each(rows)('%s, without a connection', async (_name, row) => {
      const { store, answer, callbacks } = ask(row);
      await answer();
      expect(keeps(row, store.getState())).toEqual(row.failure);
      const rejected = 'rejected' in row ? row.rejected : NETWORK_ERROR;
      const outcome =
        'offline' in row
          ? { resolve: row.offline }
          : { [row.tells === 'res' ? 'rej' : 'reject']: rejected };
      expect(heard(callbacks)).toEqual(row.tells === 'nobody' ? {} : outcome);
    });

    const replaced = rows.filter(([, row]) => row.latest || row.newest);
    if (replaced.length === 0) return;
    test.each(replaced)('%s, replaced by a newer one', async (_name, row) => {
      const older = ask(row);
      await older.asked();
      const waiting = older.open.splice(0);
      const newer = ask(row, older);
      await newer.answer(row.reply);
      older.open.push(...waiting);
      await older.answer();
      expect(keeps(row, newer.store.getState())).toEqual(row.success);
      expect(Object.keys(heard(older.callbacks))).toHaveLength(row.newest ? 1 : 0);
    });
  });
