import { WORLD_TIME_BASE } from '@/shared/settings';
import { noteServerTime, trustedNow } from '@/shared/trustedNow';
import { fetchTimeout, readJson } from '../http/transports';

/** Milliseconds. A later answer would be too old to tell the time. */
const PATIENCE = 10_000;

/**
 * Asks a public clock for the time, in Unix seconds, and sets `trustedNow` by it. Nothing without
 * an answer: `trustedNow` then goes on by what it knows.
 */
export const askWorldTime = async (): Promise<number | undefined> => {
  try {
    const address = `${WORLD_TIME_BASE}api/timezone/Asia/Ho_Chi_Minh`;
    // A kept copy of the reply would set the clock back.
    const response = await fetchTimeout(address, { cache: 'no-store' }, PATIENCE);
    const { unixtime } = await readJson<{ unixtime?: unknown }>(response);
    if (response.status !== 200 || typeof unixtime !== 'number') return undefined;
    noteServerTime(unixtime);
    return unixtime;
  } catch {
    return undefined;
  }
};

/**
 * Whether the time (Unix seconds) has come by the public clock too: somebody may just have set the
 * phone's. Offline the phone's counts. On a dead line the answer takes ten seconds: whoever asks lets the
 * pupil go on meanwhile.
 */
export const hasReallyCome = async (time: number): Promise<boolean> => {
  const hasCome = () => trustedNow() >= time * 1000;
  if (hasCome()) await askWorldTime();
  return hasCome();
};
