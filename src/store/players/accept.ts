import { isEmpty } from '../request/createSaga';

const UNKNOWN = 'Unknow error';

/** The players' workers take any reply that holds something. */
export const acceptFilled = (reply: unknown): void => {
  if (isEmpty(reply)) throw refusal(reply);
};

/** For requests whose failure has a text even when the server gave none. */
export const acceptNamed = (reply: unknown): void => {
  if (isEmpty(reply)) throw refusal(reply, UNKNOWN);
};

export const acceptQuestions = (reply: unknown): void => {
  if (!Array.isArray(reply) || reply.length === 0) throw refusal(reply, UNKNOWN);
};

/** The information about a test: without its id nothing can be done with it. */
export const acceptTest = (info: { testId?: unknown } | null): void => {
  if (!info?.testId) throw refusal(info, UNKNOWN);
};

/** What a reply that is no success says of itself. */
export const refusal = (reply: unknown, otherwise = ''): Error => {
  const { message }: { message?: string } = reply ?? {};
  return new Error(message || otherwise);
};
