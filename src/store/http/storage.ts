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

export const getJson = (address: string): Promise<Response> =>
  fetchTimeout(fresh(address), { headers: { 'Content-Type': 'application/json' } });

/** Replaces the whole file. */
export const putJson = (address: string, data: unknown, timeout?: number): Promise<Response> =>
  fetchTimeout(
    address,
    { method: 'PUT', headers: JSON_HEADERS, body: JSON.stringify(data) },
    timeout,
  );

export const putBytes = (address: string, bytes: Blob, type: string): Promise<Response> =>
  send(address, {
    method: 'PUT',
    headers: { 'Content-Type': type },
    // Android reads local files without a type, and then sends none.
    body: bytes.type ? bytes : bytes.slice(0, bytes.size, type),
  });
