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
jest.mock('@/shared/files', () => ({ getBlob: async () => new Blob(['ink']) }));
jest.mock('@/store/exam-playing/api', () => ({}));
const mockLine = { isDead: true };
jest.mock('@/store/answers/sendFile', () => ({
  sendFile: async () => {
    if (mockLine.isDead) throw new Error('Network request failed');
    return 'https://a.vn/stored.jpg';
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

  mockLine.isDead = false;
  const { files, arrived } = start();
  await files.resume();
  expect(arrived.sort()).toEqual([1, 2, 3]);
  expect(await files.settle()).toBe(true);
  expect(mockDevice.records.size).toBe(0);
});
