import { fetchTimeout, send } from './transports';

/**
 * Object storage: addresses come from the services and carry their own right, so the pupil's token
 * never goes there. The reply comes back as it is: only HTTP 200 means stored or found.
 */
const JSON_HEADERS = {
  Accept: 'application/json, text/plain, */*',
  'Content-Type': 'application/json',
};

/** The file as it is now, never a cached copy. */
export const fresh = (address: string): string => `${address}?time=${Date.now()}`;

export const getJson = (address: string, timeout?: number): Promise<Response> =>
  fetchTimeout(fresh(address), { headers: { 'Content-Type': 'application/json' } }, timeout);

/** Replaces the whole file. */
export const putJson = (address: string, data: unknown, timeout?: number): Promise<Response> =>
  fetchTimeout(
    address,
    { method: 'PUT', headers: JSON_HEADERS, body: JSON.stringify(data) },
    timeout,
  );

interface ByteOptions {
  /** Beside the type, where the address was signed with more. */
  headers?: Record<string, string>;
  /** Milliseconds; without it the transport decides. */
  timeout?: number;
}

export const putBytes = (
  address: string,
  bytes: Blob,
  type: string,
  { headers, timeout }: ByteOptions = {},
): Promise<Response> => {
  const options = {
    method: 'PUT',
    headers: { 'Content-Type': type, ...headers },
    // Android reads local files without a type, and then sends none.
    body: bytes.type ? bytes : bytes.slice(0, bytes.size, type),
  };
  return timeout ? fetchTimeout(address, options, timeout) : send(address, options);
};
