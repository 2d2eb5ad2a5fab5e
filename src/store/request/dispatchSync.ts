import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import type { RequestPayload } from './types';

/**
 * Dispatches a request and hands back its outcome. A request that a newer one replaced never
 * settles: don't let a spinner wait for it in `finally`.
 */
export const dispatchSync = <Reply = unknown, Args extends object = object>(
  dispatch: Dispatch,
  // biome-ignore lint/suspicious/noExplicitAny: each creator types its own payload.
  action: (payload: any) => UnknownAction,
  payload?: Args,
): Promise<Reply> =>
  new Promise<Reply>((resolve, reject) => {
    const request: RequestPayload<object, Reply> = { ...payload, resolve, reject };
    dispatch(action(request));
  });

/** The players' name for it. */
export const call = dispatchSync;
