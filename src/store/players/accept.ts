import { isEmpty } from '../request/createSaga';

/** The players' workers take any reply that holds something. */
export const acceptFilled = (reply: unknown): void => {
  if (isEmpty(reply)) throw refusal(reply);
};

/** What a reply that is no success says of itself. */
export const refusal = (reply: unknown): Error =>
  new Error((reply as { message?: string } | null | undefined)?.message ?? '');
