import * as mockFiles from '@/platform/uploads/fakeDevice';
import type { KeptFile } from './unsentFiles';

const { capture, filesOfApp, updateApp } = mockFiles;
// One device for all runs of the app.
jest.mock('expo-file-system', () => mockFiles);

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
const line = { isDead: true, delay: 0, sent: [] as string[] };
jest.spyOn(mockFiles.File.prototype, 'upload').mockImplementation(async function (
  this: mockFiles.File,
) {
  if (line.isDead) throw new Error('Network request failed');
  await new Promise(resolve => setTimeout(resolve, line.delay));
  line.sent.push(await this.text());
  return { status: 200 };
});

const recordOf = (step: number, address: string): KeptFile => ({
  asked: { stepId: step, stepIndex: step - 1 },
  address,
  extension: 'jpg',
  type: 'image/jpeg',
});
const photo = async (step: number) => {
  const { lastingAddress } = require('@/platform/uploads') as typeof import('@/platform/uploads');
  return recordOf(step, await lastingAddress(capture(`${step}.jpg`)));
};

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
  await expect(first.deliver(await photo(1))).rejects.toThrow('Upload image error');

  mockDevice.isLocked = true;
  const second = start().files;
  await second.resume();
  await expect(second.deliver(await photo(2))).rejects.toThrow('Upload image error');
  mockDevice.isLocked = false;
  await expect(second.deliver(await photo(3))).rejects.toThrow('Upload image error');

  // Records of earlier versions name the cache. Once it is emptied, nobody can ever send them.
  const old = recordOf(4, capture('4.jpg'));
  await expect(second.deliver(old)).rejects.toThrow('Upload image error');
  updateApp();

  // Whoever hands in at once is told of them as well.
  const third = start().files;
  void third.resume();
  expect(await third.settle()).toBe(false);

  line.isDead = false;
  const { files, arrived } = start();
  await files.resume();
  expect(arrived.sort()).toEqual([1, 2, 3]);
  expect(line.sent.sort()).toEqual(['1.jpg', '2.jpg', '3.jpg']);
  expect(await files.settle()).toBe(true);
  expect([mockDevice.records.size, filesOfApp()]).toEqual([0, []]);
});

test('a long recording over a weak line doesn’t hold the hand-in up, nor answer after it', async () => {
  jest.useFakeTimers();
  Object.assign(line, { isDead: false, delay: 90_000 });
  const { files, arrived } = start();
  const slow = files.deliver(recordOf(1, capture('1.jpg')));
  const all = files.settle();
  await jest.advanceTimersByTimeAsync(31_000);
  expect(await all).toBe(false);
  const again = files.settle();
  await jest.advanceTimersByTimeAsync(6_000);
  expect(await again).toBe(false);
  expect(arrived).toEqual([]);
  files.forget();
  await jest.advanceTimersByTimeAsync(60_000);
  await slow;
  expect([arrived, filesOfApp()]).toEqual([[], []]);
  jest.useRealTimers();
});
