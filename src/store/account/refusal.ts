import { toError } from '../request/worker';

/** The account service's own no. All else, such as a gateway's error page, says nothing of a token. */
export const isRefusal = (error: unknown): boolean =>
  /^Error with status 40[01]$/.test(toError(error).message);
