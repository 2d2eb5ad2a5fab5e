import { isInstant } from '@/shared/time';
import type { ApiResponse } from '../request/types';
import { getHeaders } from './headers';
import { type RequestOptions, request } from './request';
import { currentToken } from './token';
import { fetchTimeout, readJson, send } from './transports';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/**
 * One server operation: where it goes and what of the caller's record it carries. The builders
 * below differ in time-out, token and failures; each gives a function from that record to the reply.
 */
export interface Endpoint<Args extends object> {
  method?: Method;
  url: (args: Args) => string;
  /** POST and PUT carry the whole record unless this makes something else of it; never its token. */
  body?: 'none' | ((args: Omit<Args, 'token'>) => unknown);
  /**
   * What HTTP 204 reads as where something is read: there is nothing. An empty list unless said
   * otherwise, which reads as an empty record, too.
   */
  nothing?: object;
}

type Refusals = readonly number[] | ((reply: Partial<ApiResponse> | null) => boolean);

interface OpenEndpoint<Args extends object> extends Endpoint<Args> {
  /** For services that aren't ours: no access token goes there. */
  token?: 'none';
  /**
   * Only HTTP 200 counts; any other fails with this text, or "Error with status ", and the status, or
   * with what is made of it.
   */
  only200?: boolean | string | ((status: number) => string);
  /**
   * For refusals that the caller reads: the reply comes back whatever its status. Say it only where
   * he tells them from a success by what stands in them. Codes let only those refusals through whose
   * own `status` is one of them, a function those that it knows; neither a failure of the server.
   */
  anyStatus?: boolean | Refusals;
  /** The status is all that the caller needs: a reply without a body is null. */
  mayBeEmpty?: true;
  /** A player's clock goes by the reply's times. Some databases' drivers send large numbers as texts. */
  hasClock?: true;
}

interface TimedEndpoint<Args extends object> extends OpenEndpoint<Args> {
  /** Milliseconds, where the usual time-out doesn't fit. */
  timeout?: number;
}

interface WithToken {
  token?: string | null;
}

/**
 * For calls that stay with the pupil who began them, whoever has signed in since: answers above all.
 * Their callers must hand the token over.
 */
export interface OfSender {
  token: string;
}

const whole = (args: object): unknown => args;

export const optionsOf = <Args extends object>(
  { method = 'GET', body = method === 'POST' || method === 'PUT' ? whole : 'none' }: Endpoint<Args>,
  { token, ...args }: Args & WithToken,
) => ({ method, ...(body !== 'none' && { body: JSON.stringify(body(args)) }) });

/** A reply to a writing call is never made up: it might pass for a receipt. */
export const nothingOf = <Args extends object>({
  method = 'GET',
  nothing = [],
}: Endpoint<Args>): object | undefined => (method === 'GET' ? nothing : undefined);

const STATUS = 'Error with status ';

/** The refusal, if the caller reads it; else it fails in the server's own words, where it has any. */
const refusalIn = async <Reply>(response: Response, read: Refusals = []): Promise<Reply> => {
  const reply = await readJson<Partial<ApiResponse> | null>(response).catch(() => null);
  const isRead =
    typeof read === 'function'
      ? read(reply)
      : read.some(code => String(code) === String(reply?.status));
  if (isRead && response.status < 500) return reply as Reply;
  throw new Error(reply?.msg || reply?.message || STATUS + response.status);
};

const CLOCK = ['startTime', 'endTime', 'serverTime', 'timeServer', 'duration'];

/** In the reply itself and in its `data`. */
const withNumbers = <Reply>(reply: Reply): Reply => {
  const { data } = (reply ?? {}) as { data?: unknown };
  for (const record of [reply, data] as (Record<string, unknown> | null | undefined)[]) {
    for (const name of CLOCK) {
      const time = record?.[name];
      if (record && typeof time === 'string' && isInstant(time)) record[name] = Number(time);
    }
  }
  return reply;
};

const caller =
  (transport: (address: string, options: RequestInit, timeout?: number) => Promise<Response>) =>
  <Args extends object, Reply = unknown>(endpoint: TimedEndpoint<Args & WithToken>) =>
  async (args: Args & WithToken): Promise<Reply> => {
    const token = endpoint.token === 'none' ? null : (args.token ?? currentToken());
    const options = { ...optionsOf(endpoint, args), headers: getHeaders(token) };
    const response = await transport(endpoint.url(args), options, endpoint.timeout);
    const { only200, anyStatus } = endpoint;
    if (only200 && response.status !== 200) {
      if (typeof only200 === 'function') throw new Error(only200(response.status));
      throw new Error((only200 === true ? STATUS : only200) + response.status);
    }
    const nothing = response.status === 204 && nothingOf(endpoint);
    if (nothing) return nothing as Reply;
    if (response.ok || anyStatus === true) {
      const reply = await readJson<Reply>(response, endpoint.mayBeEmpty);
      return endpoint.hasClock ? withNumbers(reply) : reply;
    }
    return refusalIn<Reply>(response, anyStatus || undefined);
  };

/** Token of the store unless the record has one, the usual time-out; every status but 2xx fails. */
export const timed = caller(fetchTimeout);

/** The same, where a dead line reads as an outage. */
export const plain: <Args extends object, Reply = unknown>(
  endpoint: OpenEndpoint<Args & WithToken>,
) => (args: Args & WithToken) => Promise<Reply> = caller((address, options) =>
  send(address, options),
);

/** Token of the store, failures as texts and on record. */
export const authed =
  <Args extends object = object, Reply = unknown>(
    endpoint: Endpoint<Args>,
    options?: Pick<RequestOptions, 'requiresAuth' | 'requiresTimeout' | 'refusesPages'>,
  ) =>
  (args: Args): Promise<Reply> =>
    request<Reply>(endpoint.url(args), {
      ...optionsOf(endpoint, args),
      nothing: nothingOf(endpoint),
      ...options,
    });

/** Some screens take a value where others get a failure: null, an empty text or the error itself. */
export const orElse =
  <Args, Reply, Value>(
    call: (args: Args) => Promise<Reply>,
    value: (error: unknown) => Value,
  ): ((args: Args) => Promise<Reply | Value>) =>
  args =>
    call(args).catch(value);
