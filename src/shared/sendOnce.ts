import { trustedNow } from './trustedNow';

/** By how much the clocks of two services may differ, in milliseconds. */
const CLOCKS_APART = 60_000;

interface Words<Sent> {
  /** Tells what has been stored, or nothing. */
  send: () => Promise<Sent | undefined>;
  /** The same words of this pupil among what is there, if they came later than this (milliseconds). */
  find: (since: number) => Promise<Sent | undefined>;
}

/**
 * Sends what others read. Tells what is stored there, or nothing when it hasn't arrived. Its reply may
 * have got lost: nobody must read the same twice. `tried` remembers since when, also for the next try of
 * the same `key`.
 */
export const sendOnce = async <Sent>(
  key: string,
  tried: Map<string, string>,
  { send, find }: Words<Sent>,
): Promise<Sent | undefined> => {
  const before = tried.get(key);
  const since = Number(before ?? trustedNow() - CLOCKS_APART);
  const found = (before && (await find(since))) || (await send()) || (await find(since));
  if (found) tried.delete(key);
  else tried.set(key, String(since));
  return found;
};
