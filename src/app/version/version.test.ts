import { showAlert } from '@/platform/alert';
import { openAddress } from '@/platform/open-outside';
import { checkStoreVersion, isNewer } from '@/store/app-version/api';
import { withStandIn } from '@/store/testing/standIn';
import { updateVersionStore } from './updateVersionStore';

const mockDevice: Record<string, string> = { platformName: 'android', appVersionName: '1.9.0' };
jest.mock(
  '@/platform/device-info',
  () =>
    new Proxy(jest.requireActual('@/platform/device-info'), {
      get: (device, name: string) => mockDevice?.[name] ?? device[name],
    }),
);
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/open-outside', () => ({ openAddress: jest.fn(async () => {}) }));

const world = withStandIn();
const told = () => jest.mocked(showAlert).mock.calls;
beforeEach(() => jest.clearAllMocks());

test.each([
  ['1.10', '1.9', true],
  ['1.9.1', '1.9', true],
  ['2.0', '1.99.99', true],
  ['1.9.0', '1.9', false],
  ['1.8.9', '1.9.0', false],
])('%s is newer than %s: %s', (left, right, expected) => {
  expect(isNewer(left, right)).toBe(expected);
});

test.each(['android', 'ios'])('%s: a newer version leads to its page in the store', async name => {
  mockDevice.platformName = name;
  world.server.db.storeVersion = '1.10.0';
  await updateVersionStore();
  const [[title, , buttons] = []] = told();
  expect(title).toBe('Cập nhật ứng dụng');
  buttons?.[0]?.onPress?.();
  expect(jest.mocked(openAddress).mock.calls[0]?.[0]).toContain('id=vn.velmora.app');
});

test('nothing is said about the installed version, or when the store does not answer', async () => {
  world.server.db.storeVersion = '1.9.0';
  await updateVersionStore();
  world.server.db.storeVersion = '1.10.0';
  world.server.faults.add({ path: '/store/*', status: 503 });
  await updateVersionStore();
  expect(told()).toEqual([]);
});

test('who asks while the store answers shares its reply; the next one asks anew', async () => {
  mockDevice.platformName = 'android';
  world.server.db.storeVersion = '1.10.0';
  const asked = () => world.server.log.to('store/apps/details').length;
  world.server.faults.add({ path: '/store/*', delay: 100, count: 1 });
  const [, version] = await Promise.all([updateVersionStore(), checkStoreVersion()]);
  expect([version.latestVersion, told().length, asked()]).toEqual(['1.10.0', 1, 1]);

  world.server.faults.add({ path: '/store/*', status: 503, count: 1 });
  await expect(checkStoreVersion()).rejects.toThrow('503');
  await checkStoreVersion();
  expect(asked()).toBe(3);
});
