import type { PayloadAction } from '@reduxjs/toolkit';

/** What every request action may carry beside the arguments of its server call. */
export interface Callbacks<Reply = unknown> {
  resolve?: (reply: Reply) => void;
  reject?: (reason: unknown) => void;
  /** Older requests name them so. */
  res?: (reply: Reply) => void;
  rej?: (reason: unknown) => void;
}

/** Who waits with `awaitRequest`: in the action's `meta`, told whatever the row says of callbacks. */
export interface Outcome<Reply = unknown> {
  resolve: (reply: Reply) => void;
  reject: (reason: unknown) => void;
}

export type RequestPayload<Args extends object = object, Reply = unknown> = Args & Callbacks<Reply>;

/** A request by its creator, which knows what the request takes and what whoever waits hears. */
export interface RequestAction<Args extends object, Reply> {
  (payload: RequestPayload<Args, Reply>): PayloadAction<RequestPayload<Args, Reply>>;
  type: string;
}

/** The reply envelope of the main services. */
export interface ApiResponse<Data = unknown> {
  status: number;
  data: Data;
  message?: string;
  msg?: string;
}

export const StatusApiT = { Success: 1, S200: 200 } as const;
