import { enumError } from '@/shared/constants/enums';
import { isEmpty, judgeStatus, UNKNOWN_ERROR } from './createSaga';
import type { ApiResponse } from './types';

const failureOf = (reply: unknown): Error => {
  const { msg, message }: Partial<ApiResponse> = reply ?? {};
  return new Error(msg || message || UNKNOWN_ERROR);
};

/**
 * Many services answer a failure with a record where the list should be: that is no success. Null is
 * an empty list.
 */
export const acceptList = <Reply>(reply: Reply): Reply => {
  if (reply === null) return [] as Reply;
  if (!Array.isArray(reply)) throw failureOf(reply);
  return reply;
};

/** The same for a list in a field. A reply that is null or an empty list itself has none. */
export const acceptField = <Reply extends object, Field extends keyof Reply>(
  reply: Reply | null,
  field: Field,
): Reply[Field] => {
  const list = reply?.[field];
  return acceptList(list === undefined ? (reply as never) : list);
};

/** The same for a list under `data`, which may be missing: the status tells an error record. */
export const acceptData = <Data>(reply: Partial<ApiResponse<Data>> | null): Data => {
  const { status, data }: Partial<ApiResponse<Data>> = reply ?? {};
  if (status === undefined || (data !== undefined && data !== null)) {
    return acceptField(reply, 'data') as Data;
  }
  judgeStatus({ isList: true })(reply);
  return [] as Data;
};

/** A school that has none of something may say so by refusing it to its pupils: that is no outage. */
export const isWithheld = (reply: unknown): boolean =>
  (reply as Partial<ApiResponse> | null)?.status === enumError.NotAccessAssign;

export const notEmpty =
  (text = UNKNOWN_ERROR) =>
  (reply: unknown): void => {
    if (isEmpty(reply)) throw new Error(text);
  };
