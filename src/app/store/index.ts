import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { persistReducer, persistStore } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';
import { provideFlush } from '@/shared/updates';
import { updateTokenAction } from '@/store/auth/slice';
import { provideToken } from '@/store/http/token';
import { rootReducers } from '@/store/registry';
import { emptyForNextPupil } from './nextPupil';
import { persistConfig } from './persistence';
import { provideRenewal } from './rootRecord';
import { rootWorker } from './rootWorker';
import { sessionOnDevice } from './sessionOnDevice';

export const appReducer = emptyForNextPupil(combineReducers(rootReducers));

/** Builds the store, starts its workers and begins to restore what was saved. */
export const createStore = () => {
  const workers = createSagaMiddleware();
  const store = configureStore({
    reducer: persistReducer(persistConfig, appReducer),
    // Payloads carry callbacks, and states are large: the checks for both would only cost time.
    middleware: defaults =>
      defaults({ thunk: false, immutableCheck: false, serializableCheck: false }).concat(
        sessionOnDevice,
        workers,
      ),
  });
  provideToken(() => store.getState().auth.token);
  provideRenewal(tokens => store.dispatch(updateTokenAction(tokens)));
  workers.run(rootWorker);
  const persistor = persistStore(store);
  // A new token ends the old one, and Android runs no timers for an app in the background.
  let written = '';
  store.subscribe(() => {
    const { token } = store.getState().auth;
    if (token === written) return;
    written = token;
    void persistor.flush();
  });
  return { store, persistor };
};

export type AppStore = ReturnType<typeof createStore>['store'];

export const { store, persistor } = createStore();
provideFlush(() => persistor.flush());
