import { keyValueStore } from '@/platform/key-value-store';
import { tokenWith } from '../testing/token';
import { deviceStorage, SAVED } from './deviceStorage';

afterEach(() => jest.restoreAllMocks());

test('answers of a mock exam belong to one user of the device', async () => {
  await deviceStorage.saveToken(tokenWith({ userId: 'u1' }));
  await expect(deviceStorage.setDataCompetition({ testId: 42, a: 1 })).resolves.toBe(SAVED);
  expect(await keyValueStore.getItem('@competition+42u1')).toBe('{"testId":42,"a":1}');
  await deviceStorage.saveToken(tokenWith({ userId: 'u2' }));
  await expect(deviceStorage.getDataCompetition(42)).resolves.toBe('');
  await deviceStorage.saveToken('');
  await expect(deviceStorage.setDataCompetition({ testId: 42 })).resolves.toBeInstanceOf(Error);
});

test('an empty device gives no values, but a token record and the default icon', async () => {
  await keyValueStore.removeItem('@token');
  await expect(deviceStorage.getToken()).resolves.toEqual({ token: '' });
  await expect(deviceStorage.getOnSound()).resolves.toBeNull();
  await expect(deviceStorage.getCurrentAppIcon()).resolves.toBe('appicon_default');
});

test('a failing device answers, never throws', async () => {
  const failure = new Error('disk');
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValue(failure);
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(failure);
  await expect(deviceStorage.getToken()).resolves.toEqual({ token: '' });
  await expect(deviceStorage.getFCMToken()).resolves.toBe('');
  await expect(deviceStorage.getCurrentAppIcon()).resolves.toBe(failure);
  await expect(deviceStorage.saveToken('x')).resolves.toBe(failure);
});
