/** What every request action may carry beside the arguments of its server call. */
export interface Callbacks<Reply = unknown> {
  resolve?: (reply: Reply) => void;
  reject?: (reason: unknown) => void;
  /** Older requests name them so. */
  res?: (reply: Reply) => void;
  rej?: (reason: unknown) => void;
}

export type RequestPayload<Args extends object = object, Reply = unknown> = Args & Callbacks<Reply>;

/** The reply envelope of the main services. */
export interface ApiResponse<Data = unknown> {
  status: number;
  data: Data;
  message?: string;
  msg?: string;
}

export const StatusApiT = { Success: 1, S200: 200 } as const;
