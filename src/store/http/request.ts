import { recordError } from '@/platform/crash-reporting';
import { getHeaders } from './headers';
import { currentToken } from './token';
import { fetchTimeout, NETWORK_ERROR, readJson, send } from './transports';

export interface RequestOptions extends Omit<RequestInit, 'body' | 'headers'> {
  body?: object | string;
  /** Send the bearer token when there is one. On unless said otherwise. */
  requiresAuth?: boolean;
  /** Tell a dead line as "timeout", not as an outage. Off unless said otherwise. */
  requiresTimeout?: boolean;
  /** Tell a page in place of the reply as an outage: a gateway sent it. Off unless said otherwise. */
  refusesPages?: boolean;
  /** What HTTP 204 reads as: an empty record unless said otherwise. */
  nothing?: object;
}

/** The server may never have heard of the request. White space includes a byte-order mark. */
const withoutPage = (response: Response): Response => {
  const read = response.text.bind(response);
  response.text = async () => {
    const text = await read();
    if (/^\s*</.test(text)) throw new Error(NETWORK_ERROR);
    return text;
  };
  return response;
};

const bodyOrNothing = async (response: Response): Promise<{ message?: unknown }> => {
  try {
    // Null is an empty list to some services: that reads as an empty record, too.
    return (await readJson<object | null>(response)) ?? [];
  } catch (error) {
    // A broken line isn't an empty reply: lists would look empty where they aren't.
    if (response.ok && error instanceof Error && error.message === NETWORK_ERROR) throw error;
    return {};
  }
};

const failureText = async (response: Response): Promise<string> => {
  const { status } = response;
  if (status >= 500) return `Error with status: ${status}`;
  if (status < 400) return `Unexpected error with status ${status}`;
  const { message } = await bodyOrNothing(response);
  return message ? `${status} : ${message}` : `Error with status code: ${status}`;
};

/** The authenticated JSON request: every failure is recorded, then passed on unchanged. */
export const request = async <Reply = unknown>(
  address: string,
  {
    body,
    requiresAuth = true,
    requiresTimeout = false,
    refusesPages = false,
    nothing = {},
    ...options
  }: RequestOptions = {},
): Promise<Reply> => {
  try {
    const sent: RequestInit = {
      ...options,
      headers: getHeaders(requiresAuth ? currentToken() : null),
      ...(body === undefined
        ? undefined
        : { body: typeof body === 'string' ? body : JSON.stringify(body) }),
    };
    const response = await (requiresTimeout ? fetchTimeout(address, sent) : send(address, sent));
    if (response.status < 200 || response.status > 299) {
      throw new Error(await failureText(response));
    }
    if (response.status === 204) return nothing as Reply;
    return (await bodyOrNothing(refusesPages ? withoutPage(response) : response)) as Reply;
  } catch (error) {
    recordError(error, 'API Request Error');
    throw error;
  }
};
