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

/** The same for a list under `data`, where an error record may hold null, too. */
export const acceptData = <Data>(reply: Partial<ApiResponse<Data>>): Data => {
  const { status, data } = reply;
  if (data === null && status !== undefined) judgeStatus({ isList: true })(reply);
  return acceptList(data === undefined ? (reply as Data) : data);
};

export const notEmpty =
  (text = UNKNOWN_ERROR) =>
  (reply: unknown): void => {
    if (isEmpty(reply)) throw new Error(text);
  };
