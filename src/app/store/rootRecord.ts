import { shallowEqual } from 'react-redux';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { recordError } from '@/platform/crash-reporting';
import { keyValueStore } from '@/platform/key-value-store';
import { lockTab, onWrittenElsewhere } from '@/platform/other-tabs';
import { allowRestart, restartApp } from '@/platform/updates';
import { tryReadClaims } from '@/shared/account/claims';
import { flushPages } from '@/shared/pages/useFlush';
import { delay } from '@/shared/time';
import { currentToken } from '@/store/http/token';
import { requestsEnded } from '@/store/http/underWay';
import type { RootKey } from '@/store/registry';
import { withoutOldCopies } from './oldCopies';

type Staged = Record<string, unknown>;

/**
 * A hundred pieces of homework may take megabytes. Written at each of its changes, it would hold up every
 * answer, so it waits for a quiet moment: the answers themselves lie in a record of their own by then.
 */
const PATIENT: RootKey = 'assigmentPlaying';
const QUIET = 1_000;

/** Milliseconds that a sign-out in another tab waits for the requests of this one. */
const LONGEST_WAIT = 30_000;
/** Milliseconds between tries. A device that is busy now can mostly be reached a moment later. */
const PAUSES = [100, 400, 1_500];
/** What couldn't be read isn't empty: nothing may be written over it. */
let isRead = false;
/** Another tab has signed the pupil out, or somebody else in. */
let isOver = false;
/** What this start has read, until there is something new to write. */
let asRead: string | null = null;

let latest: Staged = {};
let written: Staged = {};
let writing = Promise.resolve();
let hasFailed = false;
let timer: ReturnType<typeof setTimeout> | undefined;
let stopListening = () => {};

const insist = async <Result>(work: () => Promise<Result>, tries = 0): Promise<Result> => {
  try {
    return await work();
  } catch (error) {
    const pause = PAUSES[tries];
    if (!pause) throw error;
    await delay(pause);
    return insist(work, tries + 1);
  }
};

const read = (name: string) =>
  insist(async () => {
    const text = await keyValueStore.getItem(name);
    isRead = true;
    return text;
  });

/** Unless another tab has written meanwhile. */
const replace = async (name: string, before: string, text: string) => {
  if ((await keyValueStore.getItem(name)) === before) await keyValueStore.setItem(name, text);
};

const put = async (name: string, staged: Staged) => {
  if (isOver) return;
  const texts = Object.entries(staged).map(([key, slice]) => [key, JSON.stringify(slice)]);
  const text = JSON.stringify(Object.fromEntries(texts));
  // Each start saves what it has just read, over whoever has signed in in another tab since.
  if (text === asRead) return;
  asRead = null;
  await keyValueStore.setItem(name, text);
};

const holdsSession = async (name: string, { auth }: Staged) =>
  JSON.parse((await read(name)) ?? '{}').auth === JSON.stringify(auth);

const write = async (name: string): Promise<void> => {
  clearTimeout(timer);
  stopListening();
  const staged = latest;
  written = staged;
  hasFailed = false;
  try {
    await put(name, staged);
  } catch (error) {
    hasFailed = true;
    if (await holdsSession(name, staged)) throw error;
    // The next start would undo a sign-out. Mostly it is the homework that finds no room.
    const { [PATIENT]: _copies, ...rest } = staged;
    const isNewest = () => written === staged;
    await insist(async () => {
      if (isNewest()) await put(name, rest);
    });
    if (isNewest()) await put(name, staged);
  }
};

let renew = (_tokens: { token: string; refreshToken: string }): void => {};
/** The store says how to take tokens that another tab of its pupil has got. */
export const provideRenewal = (newRenew: typeof renew): void => {
  renew = newRenew;
};

/** What this tab would write brings the last pupil back: it starts anew as whoever is signed in now. */
const followOtherTab = async (name: string): Promise<void> => {
  if (!isRead || isOver) return;
  const { auth = '{}' } = JSON.parse((await keyValueStore.getItem(name)) ?? '{}');
  const { token, refreshToken } = JSON.parse(auth);
  const [theirs, own] = [tryReadClaims(token), tryReadClaims(currentToken())];
  if (theirs?.userId === own?.userId) {
    // A refresh token counts once: with the old one this session would lapse, and end that of both tabs.
    if (theirs && own && theirs.exp > own.exp) renew({ token, refreshToken });
    return;
  }
  isOver = true;
  await flushPages();
  // The pupil may have handed in here just before. Whoever sits here now must not answer in their name.
  lockTab();
  await requestsEnded(LONGEST_WAIT);
  allowRestart();
  await restartApp();
};

/** Where the persisted state lies. It is given the state itself, not its text. */
export const rootRecord = {
  async getItem(name: string) {
    onWrittenElsewhere(name, () => {
      followOtherTab(name).catch(error => recordError(error, 'Persistence'));
    });
    const text = await read(name);
    asRead = text && (await withoutOldCopies(text));
    if (text && asRead && text !== asRead)
      await replace(name, text, asRead).catch(error => recordError(error, 'Persistence'));
    return asRead;
  },
  removeItem: keyValueStore.removeItem,
  async setItem(name: string, staged: Staged): Promise<void> {
    if (!isRead) return;
    latest = { ...staged };
    const news = Object.keys(latest).filter(key => !shallowEqual(latest[key], written[key]));
    // Players change much that isn't kept. Whoever flushes waits for what is under way.
    if (news.length === 0 && !hasFailed) return writing.catch(() => {});
    if (news.some(key => key !== PATIENT) || getAppState() !== 'active') {
      writing = write(name);
      return writing;
    }
    const writeLater = () => {
      write(name).catch(error => recordError(error, 'Persistence'));
    };
    clearTimeout(timer);
    stopListening();
    timer = setTimeout(writeLater, QUIET);
    // The phone may end an app that waits in the background.
    stopListening = onAppStateChange(writeLater);
  },
};
