import type { UnknownAction } from '@reduxjs/toolkit';
import { enumError } from '@/shared/constants/enums';
import { type ApiResponse, StatusApiT } from './types';
import { type Columns, type Request, runRequest } from './worker';

export const UNKNOWN_ERROR = 'Unknown Error';

interface Judge {
  /** Judge the envelope's `status`. On unless said otherwise. */
  checkStatus?: boolean;
  /** Is a reply with nothing in it a success? The callers differ. */
  emptyIsSuccess?: boolean;
  /** For lists: one without content is empty. Never where work is begun. */
  isList?: boolean;
}

/** Null, an empty text, list or record, a bare number or truth value. */
export const isEmpty = (reply: unknown) =>
  typeof reply === 'string'
    ? reply === ''
    : reply === null || typeof reply !== 'object' || Object.keys(reply).length === 0;

const SUCCESS: (number | undefined)[] = [StatusApiT.Success, StatusApiT.S200];
const LISTED = [...SUCCESS, enumError.NoContent];

export const judgeStatus =
  ({ checkStatus = true, emptyIsSuccess = false, isList = false }: Judge = {}) =>
  (reply: unknown): void => {
    const { status, msg, message }: Partial<ApiResponse> = reply ?? {};
    // HTTP 204.
    const isNothing = isList && Array.isArray(reply) && reply.length === 0;
    const isGood = !checkStatus || isNothing || (isList ? LISTED : SUCCESS).includes(status);
    const passes = emptyIsSuccess ? isEmpty(reply) || isGood : Boolean(reply) && isGood;
    if (!passes) throw new Error(msg || message || UNKNOWN_ERROR);
  };

interface SagaRecord<Payload extends object, Reply> extends Judge {
  api: (payload: Payload) => Promise<Reply>;
  actionSuccess: (reply: Reply) => UnknownAction;
  actionFailed: (error: Error) => UnknownAction;
}

/** A worker for one request action. Nothing here needs it beside the rows: it is public. */
export const createSaga =
  <Payload extends object, Reply>({
    api,
    actionSuccess,
    actionFailed,
    ...judge
  }: SagaRecord<Payload, Reply>) =>
  (action: Request) => {
    const columns: Columns<Payload, Reply> = {
      call: api,
      accept: judgeStatus(judge),
      success: actionSuccess,
      failure: actionFailed,
      rejectWith: error => error.message || UNKNOWN_ERROR,
    };
    return runRequest(columns, action);
  };
