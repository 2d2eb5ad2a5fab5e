import type { Dispatch } from '@reduxjs/toolkit';
import type { Outcome, RequestAction } from './types';

/**
 * `dispatchSync` for `useLoaded`: it always ends, also where the worker row tells nobody, and it
 * fails when a newer request for something else took its place.
 */
export const awaitRequest = <Args extends object, Reply>(
  dispatch: Dispatch,
  action: RequestAction<Args, Reply>,
  payload: NoInfer<Args>,
): Promise<Reply> =>
  new Promise((resolve, reject) => {
    const outcome: Outcome<Reply> = { resolve, reject };
    dispatch({ ...action(payload), meta: { outcome, joins: true } });
  });
