import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { become } from '@/platform/app-state/fake';
import type { PressedFrom, PushMessage } from '@/platform/push';
import * as push from '@/platform/push';
import type { WebViewHandle } from '@/platform/web-view';
import { provideRenewal } from '@/shared/account/renewal';
import { navigateWhenReady } from '@/shared/navigation/navigationRef';
import { isPlayerOpen } from '@/shared/navigation/players';
import { useFlush } from '@/shared/pages/useFlush';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { tokenWith } from '@/shared/testing/token';
import { logOut, signInSsoSuccess, updateTokenAction } from '@/store/auth/slice';
import { createStore } from '../store';
import { NotificationHandler } from './NotificationHandler';

jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
jest.mock('@/platform/push', () => ({
  __esModule: true,
  ...require('@/platform/push/index.web'),
}));
jest.mock('@/shared/navigation/navigationRef', () => ({ navigateWhenReady: jest.fn() }));
jest.mock('@/shared/navigation/players', () => ({ isPlayerOpen: jest.fn(() => false) }));

const { push: receive, pressNotification: press } = (
  globalThis as unknown as {
    __velmora: {
      push(message: PushMessage): void;
      pressNotification(data: PushMessage['data'], from?: PressedFrom): void;
    };
  }
).__velmora;

const mission = { view: 'Mission_Student', missionId: 'm1' };
const homework = { view: 'Assign_Class_Student', classId: 'c1', assignId: 'a1' };
const opened = () => jest.mocked(navigateWhenReady).mock.calls.map(([route]) => route);

let store: ReturnType<typeof createStore>['store'];
const start = () =>
  render(
    <Provider store={store}>
      <NotificationHandler />
    </Provider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  store = createStore().store;
  become('active');
  jest.mocked(navigateWhenReady).mockClear();
});
afterEach(() => jest.useRealTimers());

test.each<[PushMessage['data'], [string, object] | undefined]>([
  [
    mission,
    [
      'MissonDetail',
      {
        item: { _id: 'm1' },
        statusbar: 'light-content',
        subjectId: 'TOAN',
        listProbIdAndProbHierachy: {},
      },
    ],
  ],
  ...['Assign_Class_Student', 'Assign_Back_Student', 'Assign_Class_Student_Done'].map(
    (view): [PushMessage['data'], [string, object]] => [
      { ...homework, view },
      [
        'ListHomeWork',
        {
          idClass: 'c1',
          assignId: 'a1',
          name: '',
          subjectCode: '',
          teacherName: '',
          statusbar: 'light-content',
          goFrom: 'notification',
        },
      ],
    ],
  ),
  [{ view: 'News' }, undefined],
  [{ view: 'Mission_Student' }, undefined],
  [{ view: 'Assign_Class_Student' }, undefined],
  [undefined, undefined],
])('a press on %j opens its screen', async (data, target) => {
  await start();
  press(data);
  expect(jest.mocked(navigateWhenReady).mock.calls).toEqual(target ? [target] : []);
});

test('a press in the background waits until the app is back, one that starts it does not', async () => {
  await start();
  press(mission, 'closed');
  expect(opened()).toEqual(['MissonDetail']);
  press(homework, 'background');
  await jest.advanceTimersByTimeAsync(1_999);
  expect(opened()).toEqual(['MissonDetail']);
  await jest.advanceTimersByTimeAsync(1);
  expect(opened()).toEqual(['MissonDetail', 'ListHomeWork']);
});

test('a pressed message waits for the grade that a new pupil must choose, and for no other pupil', async () => {
  const signIn = (userId: string, GradeId?: string) =>
    store.dispatch(
      signInSsoSuccess({ accessToken: tokenWith({ userId, GradeId }), refreshToken: '' }),
    );
  signIn('an');
  await start();
  press(mission);
  expect(opened()).toEqual([]);
  const token = tokenWith({ userId: 'an', GradeId: 'C5' });
  await act(async () => void store.dispatch(updateTokenAction({ token })));
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(opened()).toEqual(['MissonDetail']);

  await act(async () => void signIn('hân'));
  press(mission);
  await act(async () => void store.dispatch(logOut()));
  await act(async () => void signIn('bình', 'C5'));
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(opened()).toEqual(['MissonDetail']);
});

describe('a message that came in the background', () => {
  beforeEach(async () => {
    await start();
    become('background');
    receive({ title: 'Nhiệm vụ mới', data: mission });
    expect(opened()).toEqual([]);
  });

  test('opens when the user comes back without pressing it, once', async () => {
    become('active');
    become('inactive');
    become('active');
    await jest.advanceTimersByTimeAsync(0);
    expect(opened()).toEqual(['MissonDetail']);
  });

  test('leaves a running test alone; its press does not', async () => {
    jest.mocked(isPlayerOpen).mockReturnValueOnce(true);
    become('active');
    expect(opened()).toEqual([]);
    press(mission, 'background');
    await jest.advanceTimersByTimeAsync(2_000);
    expect(opened()).toEqual(['MissonDetail']);
  });

  test.each([
    ['before', [() => press(mission, 'background'), () => become('active')]],
    ['after', [() => become('active'), () => press({ ...mission, from: '1' }, 'background')]],
  ])('opens once when its press is reported %s the return', async (_when, steps) => {
    for (const step of steps) step();
    await jest.advanceTimersByTimeAsync(5_000);
    expect(opened()).toEqual(['MissonDetail']);
  });
});

test.each([
  ['pressed', () => press(homework, 'background')],
  ['brought by Android', () => receive({ title: 'Bài tập mới', data: homework })],
])(
  'a message %s overnight waits for the new token, and leads out of no test begun since',
  async (...row) => {
    const [, come] = row;
    let renew = (_isUsable: boolean) => {};
    const stop = provideRenewal(() => new Promise(resolve => (renew = resolve)));
    await start();
    for (const [isUsable, isTesting] of [
      [true, true],
      [false, false],
      [true, false],
    ] as const) {
      become('background');
      come();
      become('active');
      await jest.advanceTimersByTimeAsync(3_000);
      expect(opened()).toEqual([]);
      jest.mocked(isPlayerOpen).mockReturnValue(isTesting);
      renew(isUsable);
      await jest.advanceTimersByTimeAsync(0);
      jest.mocked(isPlayerOpen).mockReturnValue(false);
    }
    expect(opened()).toEqual(['ListHomeWork']);
    stop();
  },
);

test('a pressed message opens though the renewal hangs, before the pupil is busy elsewhere', async () => {
  const stop = provideRenewal(() => new Promise(() => {}));
  await start();
  press(homework, 'background');
  await jest.advanceTimersByTimeAsync(7_000);
  expect(opened()).toEqual(['ListHomeWork']);
  stop();
});

test('what is being typed in a player is heard before a press leads out of it', async () => {
  const injectJavaScript = jest.fn();
  const view = { current: { injectJavaScript } as unknown as WebViewHandle };
  const isShown = { current: true };
  await start();
  const { result: page } = await renderHook(() => useFlush(view, isShown));
  jest.mocked(isPlayerOpen).mockReturnValueOnce(true);
  press(mission);
  await jest.advanceTimersByTimeAsync(4_000);
  expect(injectJavaScript).toHaveBeenCalledTimes(1);
  expect(opened()).toEqual([]);
  page.current.isAnswer('velmora-flushed');
  await jest.advanceTimersByTimeAsync(0);
  expect(opened()).toEqual(['MissonDetail']);
});

test('a message that comes while the app is open is shown, and a failure to show it is no matter', async () => {
  const show = jest.spyOn(push, 'showNotification').mockRejectedValueOnce(new Error('refused'));
  await start();
  const message = { title: 'Bài tập mới', body: 'Toán 9', data: homework };
  receive(message);
  expect(show.mock.calls).toEqual([[message]]);
  expect(opened()).toEqual([]);
});

test('the device token is kept for the registration; without permission there is none', async () => {
  const register = jest.spyOn(push, 'registerForPush').mockResolvedValueOnce(null);
  await start();
  await jest.advanceTimersByTimeAsync(0);
  expect(await deviceStorage.getFCMToken()).toBeNull();
  await screen.unmount();

  register.mockResolvedValueOnce('device-1');
  await start();
  await jest.advanceTimersByTimeAsync(0);
  expect(await deviceStorage.getFCMToken()).toBe('device-1');
});
