import { keyValueStore } from './key-value-store/index.web';
import { secureStore } from './secure-store/index.web';

const full = () => {
  throw new Error('QuotaExceededError');
};

afterEach(() => {
  Reflect.deleteProperty(globalThis, 'localStorage');
});

const useStorage = (storage: object) =>
  Object.defineProperty(globalThis, 'localStorage', { configurable: true, ...storage });

test.each([
  ['full', { value: { setItem: full } }],
  ['forbidden', { get: full }],
])('a %s localStorage rejects instead of throwing', async (_, storage) => {
  useStorage(storage);
  const writing = keyValueStore.setItem('answers', '[]');
  await expect(writing).rejects.toThrow('QuotaExceededError');
});

test('secrets never reach localStorage, and an empty one is gone', async () => {
  useStorage({ get: full });
  await secureStore.set('password', 'bí mật');
  expect(await secureStore.get('password')).toBe('bí mật');
  await secureStore.set('password', '');
  expect(await secureStore.get('password')).toBeNull();
});
