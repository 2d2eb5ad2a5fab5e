import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { all, fork } from 'redux-saga/effects';
import { tokenWith } from '@/shared/testing/token';
import { audioReducer } from '@/store/audio/slice';
import { practicePlayingReducer } from '@/store/practice-playing/slice';
import { practicePlayingSaga } from '@/store/practice-playing/worker';
import { testPlayingReducer } from '@/store/test-playing/slice';
import { testPlayingSaga } from '@/store/test-playing/worker';
import { createWorkerStore } from '@/store/testing/workerStore';

/** Another pupil, or the same with a new token. */
export const signIn = createAction<string>('signIn');

const reducer = combineReducers({
  auth: (state = { token: tokenWith() }, action: UnknownAction) =>
    signIn.match(action) ? { token: action.payload } : state,
  audio: audioReducer,
  practicePlaying: practicePlayingReducer,
  testPlaying: testPlayingReducer,
});

function* workers() {
  yield all([practicePlayingSaga, testPlayingSaga].map(worker => fork(worker)));
}

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const createPlayerStore = () => createWorkerStore(reducer, workers).store;

/**
 * Draws a widget of a practice or a test over the real store and workers: those of a new run of the
 * app, unless a store is given.
 */
export const renderInPlayer = async (element: ReactElement, store = createPlayerStore()) => {
  await render(element, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
      </Provider>
    ),
  });
  return store;
};
