import { REQUEST_TIME_OUT } from '@/shared/constants/const';
import { noteServerTime } from '@/shared/trustedNow';
import { getHeaders } from './headers';
import { noteRequest } from './underWay';

export const NETWORK_ERROR = 'Network request failed';
export const TIMEOUT_ERROR = 'timeout';
/** The server hasn't said no: the same may work in a minute. */
export const isOutage = (reason: unknown): boolean =>
  [NETWORK_ERROR, TIMEOUT_ERROR].includes(
    String(reason instanceof Error ? reason.message : reason),
  );
export const TIMEOUT_MESSAGE = 'Yêu cầu đã hết thời gian, vui lòng thử lại sau!';

/** Milliseconds. A reply that slept longer with the phone would set the clock back. */
const TELLS_THE_TIME = 120_000;

/**
 * The only place that calls `fetch`. Phones and browsers each word an outage differently, and
 * callers tell it from other failures by its exact text.
 */
const call = async (address: string, options?: RequestInit): Promise<Response> => {
  const begun = Date.now();
  try {
    const response = await noteRequest(fetch(address, options));
    // Only replies that no cache can have kept tell the time.
    if (options?.method === 'POST' && Date.now() - begun < TELLS_THE_TIME)
      noteServerTime(Date.parse(response.headers?.get('Date') ?? '') / 1000);
    return response;
  } catch (error) {
    if (options?.signal?.aborted) throw error;
    throw new Error(NETWORK_ERROR, { cause: error });
  }
};

const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Leaves the gaps out of lists of records, however deep: a single null would end each screen that
 * draws the list, home at every start. In lists of texts and numbers a null is an answer.
 */
const closeGaps = (value: unknown): void => {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value) && value.includes(null) && value.some(isRecord)) {
    for (let gap = value.indexOf(null); gap >= 0; gap = value.indexOf(null, gap)) {
      value.splice(gap, 1);
    }
  }
  for (const inner of Object.values(value)) closeGaps(inner);
};

/**
 * The parsed body. A line that breaks halfway is an outage; a body that isn't JSON is not. None at all
 * reads as null where it `mayBeEmpty`.
 */
export const readJson = async <Reply = unknown>(
  response: Response,
  mayBeEmpty = false,
): Promise<Reply> => {
  let text: string;
  try {
    text = await response.text();
  } catch (error) {
    throw new Error(NETWORK_ERROR, { cause: error });
  }
  const reply = JSON.parse(mayBeEmpty && !text ? 'null' : text);
  closeGaps(reply);
  return reply;
};

type JsonCall = { method: string; headers: Record<string, string>; body: unknown };

const sendWithin = async (
  address: string,
  options: RequestInit | undefined,
  time: number,
  message: string,
): Promise<Response> => {
  const handle = new AbortController();
  const within = async <Result>(work: () => Promise<Result>): Promise<Result> => {
    let late = false;
    const timer = setTimeout(() => {
      late = true;
      handle.abort();
    }, time);
    try {
      return await work();
    } catch (error) {
      throw late ? new Error(message) : error;
    } finally {
      clearTimeout(timer);
    }
  };
  const response = await within(() => call(address, { ...options, signal: handle.signal }));
  // The body has as long again: the line may die after the first word of the reply.
  const text = response.text.bind(response);
  response.text = () => noteRequest(within(text));
  return response;
};

/**
 * Android never gives up on a line that died without a word, where iPhones call it an outage: the
 * pupil would wait for the next question for ever. Files may take as long as they need.
 */
export const send = (address: string, options?: RequestInit): Promise<Response> =>
  typeof options?.body === 'object' && options.body
    ? call(address, options)
    : sendWithin(address, options, REQUEST_TIME_OUT, NETWORK_ERROR);

export const fetchTimeout = (
  address: string,
  options?: RequestInit,
  time: number = REQUEST_TIME_OUT,
): Promise<Response> => sendWithin(address, options, time, TIMEOUT_ERROR);

export const fetchWithMessage = (
  address: string,
  options?: RequestInit,
  time = 120_000,
): Promise<Response> => sendWithin(address, options, time, TIMEOUT_MESSAGE);

// Nothing here calls these: they belong to the module's public interface.
/** For answer files, whose callers check the status and compare this text. */
export const fetchWithTimeout = (
  address: string,
  time: number,
  { method = 'GET', headers = {}, body }: Partial<JsonCall> = {},
): Promise<Response> =>
  sendWithin(address, { method, headers, body: JSON.stringify(body) }, time, 'Timeout');

const bearer =
  (method: string) =>
  async <Reply = unknown>(address: string, token?: string | null, body?: unknown): Promise<Reply> =>
    readJson<Reply>(
      await send(address, {
        method,
        headers: getHeaders(token),
        ...(body === undefined ? undefined : { body: JSON.stringify(body) }),
      }),
    );

export const getRequestBearer = bearer('GET');
export const postRequestBearer = bearer('POST');
export const putRequestBearer = bearer('PUT');
export const deleteRequestBearer = bearer('DELETE');
