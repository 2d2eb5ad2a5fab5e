/** The phones' own halves of what reaches the app from outside. */
import type { RemoteMessage } from '@react-native-firebase/messaging';
import type { NotificationResponse } from 'expo-notifications';
import { NativeModules, TurboModuleRegistry } from 'react-native';
import type { LinkListener } from './links/types';

jest.mock('./app-state', () => require('./app-state/fake'));

const mockNative = {
  message: (_message: Partial<RemoteMessage>) => {},
  press: (_response: NotificationResponse) => {},
  first: null as NotificationResponse | null,
  shows: async (_event: object): Promise<{ shouldShowBanner: boolean }> => {
    throw new Error('No handler');
  },
  granted: true,
  link: {} as Record<string, (event: object) => void>,
};
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => 'messaging',
  isDeviceRegisteredForRemoteMessages: () => true,
  getToken: async () => 'device-1',
  onMessage: (_: unknown, listener: typeof mockNative.message) => {
    mockNative.message = listener;
    return () => {};
  },
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: { HIGH: 6 },
  setNotificationHandler: ({ handleNotification }: { handleNotification: never }) => {
    mockNative.shows = handleNotification;
  },
  setNotificationChannelAsync: async () => null,
  requestPermissionsAsync: async () => ({ granted: mockNative.granted }),
  addNotificationResponseReceivedListener: (listener: typeof mockNative.press) => {
    mockNative.press = listener;
    return { remove: () => {} };
  },
  getLastNotificationResponse: () => mockNative.first,
  clearLastNotificationResponse: () => {
    mockNative.first = null;
  },
}));
jest.mock('react-native-branch', () => ({
  __esModule: true,
  default: {
    subscribe: (listeners: typeof mockNative.link) => {
      mockNative.link = listeners;
      return () => {};
    },
  },
}));

const pressed = (content: object, trigger: object | null = null) =>
  ({ notification: { request: { content, trigger } } }) as unknown as NotificationResponse;

const withFirebase = (isBuiltIn: boolean) =>
  jest
    .spyOn(TurboModuleRegistry, 'get')
    .mockImplementation(name =>
      isBuiltIn && name === 'NativeRNFBTurboMessaging' ? ({} as never) : null,
    );

beforeEach(() => {
  jest.resetModules();
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('push messages', () => {
  test('stay off, and ask for nothing, without the account files', async () => {
    withFirebase(false);
    const push = require('./push') as typeof import('./push');
    expect(await push.registerForPush('')).toBeNull();
    await expect(push.showNotification({ title: 'Chào' })).resolves.toBeUndefined();
  });

  test('give no device token to an app that may not notify', async () => {
    withFirebase(true);
    const push = require('./push') as typeof import('./push');
    expect(await push.registerForPush('')).toBe('device-1');
    mockNative.granted = false;
    expect(await push.registerForPush('')).toBeNull();
  });

  test('are shown once: what iOS would show by itself is left to the app', async () => {
    withFirebase(true);
    const push = require('./push') as typeof import('./push');
    const listener = jest.fn();
    push.onPushMessage(listener);
    mockNative.message({ notification: { title: 'Mới' }, data: { view: 'News' } });
    expect(listener).toHaveBeenCalledWith({ title: 'Mới', data: { view: 'News' } });
    const showsOf = async (trigger: object | null) =>
      (await mockNative.shows({ request: { trigger } })).shouldShowBanner;
    expect([await showsOf({ type: 'push' }), await showsOf(null)]).toEqual([false, true]);
  });

  test('tell where the app was when they were pressed', () => {
    withFirebase(true);
    const { become } = require('./app-state/fake') as typeof import('./app-state/fake');
    mockNative.first = pressed({ data: { view: 'first' } });
    const push = require('./push') as typeof import('./push');
    const listener = jest.fn();
    push.onNotificationPress(listener);
    const tell = (view: string) => mockNative.press(pressed({ data: { view } }));
    const pass = (time: number) => jest.advanceTimersByTime(time);

    tell('open');
    // Android covers an open app for a moment.
    become('background');
    pass(100);
    tell('covered');
    become('active');
    tell('uncovered');
    become('background');
    pass(60_000);
    tell('away');
    become('active');
    pass(200);
    tell('just back');
    pass(2_000);
    tell('long back');
    expect(listener.mock.calls.map(([data, from]) => [data.view, from])).toEqual([
      ['first', 'closed'],
      ['open', 'foreground'],
      ['covered', 'foreground'],
      ['uncovered', 'foreground'],
      ['away', 'background'],
      ['just back', 'background'],
      ['long back', 'foreground'],
    ]);
    expect(mockNative.first).toBeNull();
  });

  test('bring their data on iOS too, where it lies in the payload', () => {
    withFirebase(true);
    const push = require('./push') as typeof import('./push');
    const listener = jest.fn();
    push.onNotificationPress(listener);
    mockNative.press(pressed({ data: null }, { type: 'push', payload: { view: 'News' } }));
    expect(listener.mock.calls[0]?.[0]).toEqual({ view: 'News' });
  });
});

describe('links', () => {
  const listener = (): jest.Mocked<LinkListener> => ({
    onOpenStart: jest.fn(),
    onOpenComplete: jest.fn(),
  });

  test('stay off without a key', async () => {
    const links = require('./links') as typeof import('./links');
    expect(() => links.subscribeToLinks(listener())()).not.toThrow();
    expect(await links.getLatestReferringParams()).toEqual({});
    expect(() => links.logOutOfLinks()).not.toThrow();
  });

  test('say nothing after the subscription has ended, though the package still does', () => {
    NativeModules.RNBranch = {};
    const links = require('./links') as typeof import('./links');
    const told = listener();
    const stop = links.subscribeToLinks(told);
    mockNative.link.onOpenStart?.({ uri: 'https://a' });
    stop();
    mockNative.link.onOpenComplete?.({ uri: 'https://a', error: null });
    expect(told.onOpenStart.mock.calls).toEqual([['https://a']]);
    expect(told.onOpenComplete).not.toHaveBeenCalled();
    delete NativeModules.RNBranch;
  });
});
