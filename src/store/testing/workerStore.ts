import { configureStore, type Reducer, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import type { Watcher } from '../registry';

/** One slice with its worker, and the types of all actions that passed. */
export const createWorkerStore = <State>(reducer: Reducer<State>, watcher: Watcher) => {
  const workers = createSagaMiddleware();
  const types: string[] = [];
  const store = configureStore({
    reducer: (state: State | undefined, action: UnknownAction) => {
      types.push(action.type);
      return reducer(state, action);
    },
    middleware: () => new Tuple(workers),
  });
  workers.run(watcher);
  return { store, types };
};

/** What the server answers from now on; an outage without it. */
export const serverAnswers = (reply?: unknown) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (reply === undefined) throw new Error('offline');
    if (reply instanceof Response) return reply.clone();
    return new Response(JSON.stringify(reply));
  });
