import { showAlert } from '@/platform/alert';
import type { PermissionStatus } from '@/platform/permissions';
import { checkPermissionCamera } from './prompts';

const mockDevice = { platformName: 'ios', checked: 'denied', answered: 'granted', asked: 0 };
const mockOpenSettings = jest.fn(async () => {});

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/open-outside', () => ({ openAppSettings: () => mockOpenSettings() }));
jest.mock('@/platform/device-info', () => ({
  get platformName() {
    return mockDevice.platformName;
  },
}));
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => mockDevice.checked,
  requestPermission: async () => {
    mockDevice.asked += 1;
    return mockDevice.answered;
  },
}));

const { requestPermisionCamera } = require('./requests') as typeof import('./requests');

const shown = () => jest.mocked(showAlert).mock.calls;
const device = (state: Partial<typeof mockDevice>) => Object.assign(mockDevice, state);

beforeEach(() => {
  jest.clearAllMocks();
  device({ platformName: 'ios', asked: 0 });
});

test.each<[PermissionStatus, PermissionStatus, goesOn: number, alerts: number]>([
  ['granted', 'granted', 1, 0],
  ['denied', 'granted', 1, 0],
  ['denied', 'denied', 0, 0],
  ['unavailable', 'granted', 0, 1],
  ['blocked', 'granted', 0, 1],
  ['limited', 'granted', 0, 0],
])('camera %s, then %s: goes on %d times', async (checked, answered, goesOn, alerts) => {
  device({ checked, answered });
  const next = jest.fn();
  await checkPermissionCamera(next);
  expect([next.mock.calls.length, shown().length]).toEqual([goesOn, alerts]);
});

test('a blocked camera leads to the settings, and says so when they stay shut', async () => {
  device({ checked: 'blocked' });
  await checkPermissionCamera(null);
  const [title, text, buttons] = shown()[0] ?? [];
  expect(title).toBe('Quyền truy cập');
  expect(text).toContain('"Máy ảnh"!\nVui lòng');
  mockOpenSettings.mockRejectedValueOnce(new Error('shut'));
  buttons?.find(button => button.text === 'Mở cài đặt')?.onPress?.();
  await new Promise(process.nextTick);
  expect(shown()[1]?.[0]).toBe('Unable to open settings');
});

test('Android never asks by itself: each tap shows the way to the settings', async () => {
  device({ platformName: 'android', checked: 'denied', answered: 'granted' });
  expect(await requestPermisionCamera()).toBe(false);
  expect(mockDevice.asked).toBe(0);
  expect(shown()[0]?.[0]).toBe('Quyền truy cập máy ảnh vô hiệu hoá');
});

test('iOS asks, and explains a refusal', async () => {
  device({ answered: 'granted' });
  expect(await requestPermisionCamera()).toBe(true);
  device({ answered: 'blocked' });
  expect(await requestPermisionCamera()).toBe(false);
  expect(shown()).toHaveLength(1);
  expect(shown()[0]?.[2]?.map(({ text }) => text)).toEqual(['Vào cài đặt', 'Huỷ bỏ']);
});
