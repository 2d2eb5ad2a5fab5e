import type { Dispatch } from '@reduxjs/toolkit';
import type { RequestAction } from './types';

/**
 * Dispatches a request and hands back its outcome. A request that a newer one replaced never
 * settles: don't let a spinner wait for it in `finally`.
 */
export const dispatchSync = <Args extends object, Reply>(
  dispatch: Dispatch,
  action: RequestAction<Args, Reply>,
  payload: NoInfer<Args>,
): Promise<Reply> =>
  new Promise((resolve, reject) => {
    dispatch(action({ ...payload, resolve, reject }));
  });

/** The players' public name for it; nothing here uses it. */
export const call = dispatchSync;
