import type { KeptFile } from './unsentFiles';

const mockDevice = { records: new Map<string, string>(), isLocked: false };
jest.mock('@/platform/key-value-store', () => ({
  keyValueStore: {
    getItem: async (key: string) => {
      if (mockDevice.isLocked) throw new Error('Database is locked');
      return mockDevice.records.get(key) ?? null;
    },
    setItem: async (key: string, text: string) => void mockDevice.records.set(key, text),
    removeItem: async (key: string) => void mockDevice.records.delete(key),
  },
}));
jest.mock('@/platform/crash-reporting', () => ({ recordError: jest.fn() }));
jest.mock('@/store/exam-playing/api', () => ({
  examPlayingApi: {
    getSignedUrl: async () => ({ preSignedUrl: 'https://a.vn/put', urlFile: 'https://a.vn/got' }),
  },
}));
const mockLine = { isDead: true, delay: 0, sent: [] as string[] };
const mockCleared = new Set<string>();
jest.mock('@/platform/uploads', () => ({
  hasFile: async (address: string) => !mockCleared.has(address),
  putFile: async ({ file }: { file: string }) => {
    if (mockLine.isDead) throw new Error('Network request failed');
    await new Promise(resolve => setTimeout(resolve, mockLine.delay));
    mockLine.sent.push(file);
    return 200;
  },
}));

const photo = (step: number): KeptFile => ({
  asked: { stepId: step, stepIndex: step - 1 },
  address: `file:///${step}.jpg`,
  extension: 'jpg',
  type: 'image/jpeg',
});

/** Opens an attempt as a new run of the app does. */
const start = () => {
  const arrived: unknown[] = [];
  let app: typeof import('./unsentFiles') | undefined;
  jest.isolateModules(() => {
    app = require('./unsentFiles');
  });
  const add = async ({ stepId }: KeptFile['asked']) => void arrived.push(stepId);
  const files = app?.unsentFilesOf('1209/l1', { token: () => 't', add });
  if (!files) throw new Error('No app');
  return { files, arrived };
};

test('photos outlast the app, also while the device can’t be read', async () => {
  const first = start().files;
  await expect(first.deliver(photo(1))).rejects.toThrow('Upload image error');

  mockDevice.isLocked = true;
  const second = start().files;
  await second.resume();
  await expect(second.deliver(photo(2))).rejects.toThrow('Upload image error');
  mockDevice.isLocked = false;
  await expect(second.deliver(photo(3))).rejects.toThrow('Upload image error');

  // Nobody can ever send it: it mustn't hold the hand-in up.
  await expect(second.deliver(photo(4))).rejects.toThrow('Upload image error');
  mockCleared.add(photo(4).address);

  mockLine.isDead = false;
  const { files, arrived } = start();
  await files.resume();
  expect(arrived.sort()).toEqual([1, 2, 3]);
  expect(mockLine.sent.sort()).toEqual([1, 2, 3].map(step => photo(step).address));
  expect(await files.settle()).toBe(true);
  expect(mockDevice.records.size).toBe(0);
});

test('a long recording over a weak line doesn’t hold the hand-in up, nor answer after it', async () => {
  jest.useFakeTimers();
  Object.assign(mockLine, { isDead: false, delay: 90_000 });
  const { files, arrived } = start();
  const slow = files.deliver(photo(1));
  const all = files.settle();
  await jest.advanceTimersByTimeAsync(31_000);
  expect(await all).toBe(false);
  expect(arrived).toEqual([]);
  files.forget();
  await jest.advanceTimersByTimeAsync(60_000);
  await slow;
  expect(arrived).toEqual([]);
  jest.useRealTimers();
});
