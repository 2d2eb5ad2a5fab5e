import { persistReducer, REHYDRATE } from 'redux-persist';
import { runSaga } from 'redux-saga';
import { take } from 'redux-saga/effects';
import { setCrashSink } from '@/platform/crash-reporting';
import { keyValueStore } from '@/platform/key-value-store';
import { onWrittenElsewhere } from '@/platform/other-tabs';
import { secureStore } from '@/platform/secure-store';
import { settled } from '@/shared/testing/settled';
import { tokenWith } from '@/shared/testing/token';
import { darkPalette } from '@/shared/theme/colors';
import { saveUserCacheAssigemtAction } from '@/store/assigment-playing/slice';
import { toogleAudioStatusChange } from '@/store/audio/slice';
import {
  changeRememberMe,
  logOut,
  signInForm,
  signInSsoSuccess,
  signInSuccess,
} from '@/store/auth/slice';
import {
  saveUserCacheAnswerAction,
  updateUserAnswersWithLatestAction,
} from '@/store/exam-playing/slice';
import { categories } from '@/store/plus/slice';
import { toError } from '@/store/request/worker';
import { createStore, persistor } from '.';
import { persistConfig, sessionTransform } from './persistence';
import { rootRecord } from './rootRecord';
import { keepAlive } from './rootWorker';
import { restoreRememberedPassword } from './sessionOnDevice';

jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become } = require('@/platform/app-state/fake');
jest.mock('@/platform/other-tabs', () => ({ onWrittenElsewhere: jest.fn(), lockTab: jest.fn() }));

const credentials = { accessToken: 'a', refreshToken: 'r', userName: 'an', password: 'bí mật' };

// The app's own store writes to the same record, once.
beforeAll(async () => {
  await settled();
  await persistor.flush();
});

let reported: string[];
beforeEach(() => {
  reported = [];
  setCrashSink(({ error }) => reported.push(toError(error).message));
});

test('the next launch finds the session and the remembered credentials, at rest', async () => {
  const first = createStore();
  await settled();
  first.store.dispatch(changeRememberMe());
  first.store.dispatch(signInSuccess(credentials));
  let breakLine = (_: Error) => {};
  const silence = new Promise<never>((_, reject) => {
    breakLine = reject;
  });
  jest.spyOn(globalThis, 'fetch').mockReturnValue(silence);
  first.store.dispatch(signInForm({} as never));
  await settled();
  await first.persistor.flush();
  expect(await keyValueStore.getItem('root')).not.toContain('bí mật');

  const second = createStore();
  await settled();
  await restoreRememberedPassword(second.store.dispatch);
  expect(second.store.getState().auth).toEqual({
    loading: false,
    isSignIn: true,
    token: 'a',
    refreshToken: 'r',
    rememberMe: true,
    userName: 'an',
    password: 'bí mật',
  });
  // Else the request would wait on, and Jest with it; what follows from it is written here.
  breakLine(new Error('down'));
  await settled();
  await first.persistor.flush();
});

test('a record that cannot be read at once is tried again, not replaced by an empty one', async () => {
  await keyValueStore.setItem('root', JSON.stringify({ auth: '{"isSignIn":true,"token":"a"}' }));
  const getItem = jest.spyOn(keyValueStore, 'getItem');
  getItem.mockRejectedValueOnce(new Error('busy'));
  jest.useFakeTimers();
  const { store } = createStore();
  await jest.advanceTimersByTimeAsync(200);
  expect(store.getState().auth.token).toBe('a');
  jest.useRealTimers();
});

test('nothing is written over a record that can never be read', async () => {
  jest.useFakeTimers();
  jest.resetModules();
  const { keyValueStore: device } = require('@/platform/key-value-store');
  const { rootRecord } = require('./rootRecord') as typeof import('./rootRecord');
  const read = jest.spyOn(device, 'getItem').mockRejectedValue(new Error('busy'));
  const write = jest.spyOn(device, 'setItem');
  const failure = expect(rootRecord.getItem('root')).rejects.toThrow('busy');
  await jest.advanceTimersByTimeAsync(5_000);
  await failure;
  await rootRecord.setItem('root', { auth: {} });
  expect(write).not.toHaveBeenCalled();
  read.mockResolvedValue(null);
  await rootRecord.getItem('root');
  await rootRecord.setItem('root', { auth: {} });
  expect(write).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a start saves nothing over what another tab has written since', async () => {
  const record = (token: string) => JSON.stringify({ auth: JSON.stringify({ token }) });
  await keyValueStore.setItem('root', record('an'));
  await rootRecord.getItem('root');
  await keyValueStore.setItem('root', record('hân'));
  await rootRecord.setItem('root', { auth: { token: 'an' } });
  expect(await keyValueStore.getItem('root')).toBe(record('hân'));
  await rootRecord.setItem('root', { auth: { token: 'new' } });
  expect(await keyValueStore.getItem('root')).toBe(record('new'));
});

describe('once another tab has signed the pupil out', () => {
  const signOutElsewhere = async () => {
    jest.useFakeTimers();
    jest.resetModules();
    const { keyValueStore: device } = require('@/platform/key-value-store');
    const { send } = require('@/store/http/transports');
    const restart = jest.spyOn(require('@/platform/updates'), 'restartApp').mockResolvedValue(null);
    require('@/store/http/token').provideToken(() => tokenWith());
    await require('./rootRecord').rootRecord.getItem('root');
    await device.removeItem('root');
    const restartAfter = async (milliseconds: number) => {
      require('@/platform/other-tabs').onWrittenElsewhere.mock.lastCall[1]();
      await jest.advanceTimersByTimeAsync(milliseconds - 100);
      const before = restart.mock.calls.length;
      await jest.advanceTimersByTimeAsync(2_000);
      return [before, restart.mock.calls.length];
    };
    return { send, restartAfter };
  };
  afterEach(() => jest.useRealTimers());
  const replyAfter = (milliseconds: number) =>
    jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(
        () => new Promise(reply => setTimeout(() => reply(new Response('{}')), milliseconds)),
      );

  test.each([
    ['at once if there is nothing to wait for', 0, 0],
    ['after a hand-in that is under way', 5_000, 11_000],
    ['after half a minute at most', 50_000, 30_000],
  ])('this one starts anew %s', async (_case, time, moment) => {
    const { send, restartAfter } = await signOutElsewhere();
    replyAfter(time);
    // The answers, then, a second later, the work itself.
    if (time) send('/answers').then(() => setTimeout(() => send('/submit'), 1_000));
    expect(await restartAfter(moment || 100)).toEqual([moment ? 0 : 1, 1]);
    await jest.advanceTimersByTimeAsync(90_000);
  });
});

test.each([
  ['renewed', 7_200, true],
  ['not renewed yet', 60, false],
])('tokens that the other tab of a pupil has %s', async (_case, secondsLeft, counts) => {
  const { store } = createStore();
  await settled();
  const accessToken = tokenWith();
  store.dispatch(signInSsoSuccess({ accessToken, refreshToken: 'own' }));
  await settled();
  const token = tokenWith({}, secondsLeft);
  const auth = JSON.stringify({ isSignIn: true, token, refreshToken: 'theirs' });
  await keyValueStore.setItem('root', JSON.stringify({ auth }));
  jest.mocked(onWrittenElsewhere).mock.lastCall?.[1]();
  await settled();
  expect(store.getState().auth).toMatchObject(
    counts ? { token, refreshToken: 'theirs' } : { token: accessToken, refreshToken: 'own' },
  );
});

test('without the remember box nothing stays of an earlier password', async () => {
  const { store } = createStore();
  await settled();
  if (store.getState().auth.rememberMe) store.dispatch(changeRememberMe());
  await secureStore.set('velmora.password', 'cũ');
  store.dispatch(signInSuccess(credentials));
  await settled();
  expect(store.getState().auth).toMatchObject({ userName: '', password: '' });
  expect(await secureStore.get('velmora.password')).toBeFalsy();
});

test('a password that outlived its app shows to nobody', async () => {
  await keyValueStore.removeItem('root');
  await secureStore.set('velmora.password', 'bí mật');
  const { store } = createStore();
  await settled();
  await restoreRememberedPassword(store.dispatch);
  expect(store.getState().auth.password).toBe('');
});

test('players come back with their answers, but not busy nor with a key to the storage', () => {
  const answers = [{ logId: 'l1' }];
  const saved = (slice: Record<string, unknown>, key: string) =>
    sessionTransform.in(slice, key, {});
  const restored = (slice: object, key: string) => sessionTransform.out(slice as never, key, {});
  const exam = { answerCaches: answers, question: 'large' };
  expect(saved(exam, 'examPlaying')).toEqual({ answerCaches: answers });
  expect(restored({}, 'examPlaying')).toEqual({ answerCaches: [] });
  const atRest = {
    loadingSubmit: false,
    isLoading: false,
    isSending: false,
    preSignedUrlAnswer: '',
  };
  const busy = {
    loadingSubmit: true,
    isLoading: true,
    isSending: true,
    preSignedUrlAnswer: 'https://storage.vn/1?signature=s',
  };
  expect(saved(busy, 'assigmentPlaying')).toEqual(atRest);
  expect(restored(busy, 'assigmentPlaying')).toEqual({ ...atRest, answerAssigmentCaches: [] });
});

test('a start keeps the newest copies of answers, and whatever the server hasn’t accepted', async () => {
  const copy = (logId: string, time = 0, isDone?: boolean) => ({
    logId,
    userId: 'an',
    isDone,
    timeUpdate: time,
    lastTimeUpdate: time,
  });
  const year = (isDone?: boolean) =>
    Array.from({ length: 300 }, (_, day) => copy(`${day}`, day, isDone));
  const lists = {
    answerCaches: [
      copy('never handed in', 0, false),
      copy('handed in long ago', 0, true),
      copy('begun long ago, ended just now', 999, true),
      ...year(true),
      copy('newest, by a clock that is years behind', -1, true),
    ],
    answerAssigmentCaches: [copy('unsent'), copy('sent'), ...year()],
  };
  const text = JSON.stringify(lists);
  const root = { auth: '{"token":"an"}', examPlaying: text, assigmentPlaying: text };
  await keyValueStore.setItem('@answers+an+unsent', '{}');
  await keyValueStore.setItem('root', JSON.stringify(root));

  const restored = (await rootRecord.getItem('root')) ?? '';
  const { auth, examPlaying, assigmentPlaying } = JSON.parse(restored);
  const idsOf = (copies: { logId: string }[]) => copies.map(({ logId }) => logId);
  const newest = idsOf(year()).slice(-100);
  expect(idsOf(JSON.parse(examPlaying).answerCaches)).toEqual([
    'never handed in',
    'begun long ago, ended just now',
    ...newest.slice(1),
    'newest, by a clock that is years behind',
  ]);
  const homework = JSON.parse(assigmentPlaying).answerAssigmentCaches;
  expect(idsOf(homework)).toEqual(['unsent', ...newest]);
  expect(auth).toBe(root.auth);
  // A device that was full takes answers again.
  expect(await keyValueStore.getItem('root')).toBe(restored);
});

test('an exam answer is written once, and again only where the device didn’t take it', async () => {
  const { store, persistor: own } = createStore();
  await settled();
  const write = jest.spyOn(keyValueStore, 'setItem');
  const answer = (data: unknown[]) =>
    store.dispatch(saveUserCacheAnswerAction({ logId: 'l1', data } as never));
  const shown = async () => {
    await settled();
    store.dispatch(updateUserAnswersWithLatestAction({ userAnswerLocal: [], userAnswerS3: [] }));
    await settled();
    await own.flush();
  };
  answer([]);
  await shown();
  expect(write).toHaveBeenCalledTimes(1);
  write.mockRejectedValueOnce(new Error('Busy'));
  answer([1]);
  await shown();
  expect(write).toHaveBeenCalledTimes(2);
  become('background');
  await settled();
  become('active');
  expect(write).toHaveBeenCalledTimes(3);
  expect(await keyValueStore.getItem('root')).toContain('"data\\":[1]');
  write.mockRestore();
});

test('homework is saved in a quiet moment, or when the app is left, and all else at once', async () => {
  jest.useFakeTimers();
  const { store } = createStore();
  await jest.advanceTimersByTimeAsync(20);
  const answer = (logId: string) =>
    store.dispatch(saveUserCacheAssigemtAction({ logId, data: [] } as never));
  const saved = async () => {
    await jest.advanceTimersByTimeAsync(20);
    const root = JSON.parse((await keyValueStore.getItem('root')) ?? '{}');
    return JSON.parse(root.assigmentPlaying).answerAssigmentCaches.length;
  };
  const before = await saved();
  answer('l1');
  expect(await saved()).toBe(before);
  store.dispatch(changeRememberMe());
  expect(await saved()).toBe(before + 1);
  answer('l2');
  await jest.advanceTimersByTimeAsync(20);
  become('background');
  expect(await saved()).toBe(before + 2);
  become('active');
  answer('l3');
  await jest.advanceTimersByTimeAsync(1_000);
  expect(await saved()).toBe(before + 3);
  jest.useRealTimers();
});

test.each([
  ['has no room for the homework', (text: string) => text.includes('bài làm'), false],
  ['is busy for a moment', (_text: string, tries: number) => tries < 3, true],
])('a sign-out lasts on a device that %s', async (_case, fails, hasAll) => {
  jest.useFakeTimers();
  const { store } = createStore();
  await jest.advanceTimersByTimeAsync(20);
  store.dispatch(signInSuccess(credentials));
  store.dispatch(saveUserCacheAssigemtAction({ logId: 'bài làm', data: [] } as never));
  await jest.advanceTimersByTimeAsync(2_000);
  expect(await keyValueStore.getItem('root')).toMatch(/bài làm/);

  const { setItem } = keyValueStore;
  let tries = 0;
  const device = jest.spyOn(keyValueStore, 'setItem').mockImplementation(async (name, text) => {
    if (name === 'root' && fails(text, tries++)) throw new Error('Not written');
    await setItem(name, text);
  });
  store.dispatch(logOut());
  await jest.advanceTimersByTimeAsync(5_000);
  device.mockRestore();
  const record = (await keyValueStore.getItem('root')) ?? '';
  expect(JSON.parse(JSON.parse(record).auth)).toMatchObject({ isSignIn: false, token: '' });
  expect(record.includes('bài làm')).toBe(hasAll);
  jest.useRealTimers();
});

test('a restored palette keeps its colours and gets those that it lacks', () => {
  const saved = { theme: 'dark', colors: { background: '#123456' } };
  expect(sessionTransform.out(saved as never, 'colorModeReducer', {})).toEqual({
    theme: 'dark',
    colors: { ...darkPalette, background: '#123456' },
  });
});

test('a restored player keeps the fields that were not saved', () => {
  const initial = { examPlaying: { answerCaches: [], question: null } };
  const reducer = persistReducer<typeof initial>(persistConfig as never, (s = initial) => s);
  const started = reducer(undefined, { type: 'start' });
  const payload = { examPlaying: { answerCaches: [{ logId: 'l1' }] } };
  const state = reducer(started, { type: REHYDRATE, key: 'root', payload } as never);
  expect(state.examPlaying).toEqual({ answerCaches: [{ logId: 'l1' }], question: null });
});

test('a watcher that dies serves the next request at once', () => {
  const listeners = new Set<(action: { type: string }) => void>();
  const dispatch = (type: string) => {
    for (const listener of [...listeners]) listener({ type });
  };
  const served: string[] = [];
  const channel = {
    take: (taker: (action: { type: string }) => void) => {
      const once = (action: { type: string }) => {
        listeners.delete(once);
        taker(action);
      };
      listeners.add(once);
    },
  };
  runSaga({ channel: channel as never, dispatch: () => undefined }, keepAlive, function* watcher() {
    const { type } = yield take('*');
    served.push(type);
    throw new Error('escaped');
  });
  return settled().then(() => {
    dispatch('one');
    dispatch('two');
    expect(served).toEqual(['one', 'two']);
    expect(reported).toEqual(['escaped', 'escaped']);
  });
});

test('a watcher that cannot even start leaves the script thread free', async () => {
  let starts = 0;
  const task = runSaga({}, keepAlive, () => {
    starts += 1;
    throw new Error('broken');
  });
  await settled();
  expect(starts).toBeGreaterThan(1);
  expect(reported).toEqual(['broken']);
  task.cancel();
});

test('the sound switch flips whatever it is given', () => {
  const { store } = createStore();
  store.dispatch(toogleAudioStatusChange({ audioStatus: true }));
  expect(store.getState().audio.audioStatus).toBe(false);
  store.dispatch(toogleAudioStatusChange(undefined));
  expect(store.getState().audio.audioStatus).toBe(true);
});

test('the next pupil on the phone finds nothing of the last one', () => {
  const { store } = createStore();
  const signIn = (userId: string) =>
    store.dispatch(signInSsoSuccess({ accessToken: tokenWith({ userId }), refreshToken: '' }));
  signIn('an');
  const courses = { data: [{ id: 'c', categoryName: 'Ôn thi', data: [] }], status: 1 };
  store.dispatch(categories.success(courses));
  signIn('an');
  expect(store.getState().velmoraPlusReducer.dataCourseCategory).toHaveLength(1);
  store.dispatch(logOut());
  expect(store.getState().velmoraPlusReducer.dataCourseCategory).toEqual([]);
  // Asked for before the sign-out.
  store.dispatch(categories.success(courses));
  signIn('hân');
  expect(store.getState().velmoraPlusReducer.dataCourseCategory).toEqual([]);
  expect(store.getState().user.userJwt?.userId).toBe('hân');
});
