/*
 * Runs mayUseCamera against a mocked device and checks both its answer and the title of the alert,
 * if one is shown. Each row sets the state of the permission and, where it matters, the reply to
 * the request.
 */
import { showAlert } from '@/platform/alert';
import { mayUseCamera } from './mayUseCamera';

/**
 * Jest hoists the mocks above this line and lets their factories use it only because its name
 * begins with "mock".
 */
const mockDevice = { platformName: 'android', isBrowser: false, found: '', answered: '' };
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/open-outside', () => ({ openAppSettings: jest.fn() }));
jest.mock('@/platform/device-info', () => ({
  // A getter, so each case sees the current value and not the one from import time.
  get platformName() {
    return mockDevice.platformName;
  },
  get isBrowser() {
    return mockDevice.isBrowser;
  },
}));
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => mockDevice.found,
  requestPermission: async () => mockDevice.answered,
}));

test.each([
  [{ found: 'granted' }, true, undefined],
  [{ found: 'denied', answered: 'granted' }, true, undefined],
  [{ found: 'denied', answered: 'denied' }, false, undefined],
  [{ found: 'unavailable' }, false, 'Permission Denied'],
  [{ found: 'blocked' }, false, 'Permission Blocked'],
  // Their tests can be taken without one.
  [{ found: 'blocked', platformName: 'ios' }, true, undefined],
  [{ found: 'unavailable', isBrowser: true }, true, undefined],
])('a device with %j opens tests: %s', async (device, opens, title) => {
  // The defaults come first so that an iOS or browser row doesn't leak into the next.
  Object.assign(mockDevice, { platformName: 'android', isBrowser: false, ...device });
  jest.mocked(showAlert).mockClear();
  expect(await mayUseCamera()).toBe(opens);
  // With no alert there is no last call, and the title is undefined.
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe(title);
});
