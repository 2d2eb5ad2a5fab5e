/** Phones: how long a file may take, and which way it goes. */
import { Platform } from 'react-native';
import { putFile } from '.';

const mockUpload = jest.fn();
/** A file's name is its size. */
jest.mock('expo-file-system', () => ({
  Paths: {},
  File: class {
    size: number;
    constructor(name: string) {
      this.size = Number(name);
    }
    bytes = async () => new Uint8Array(this.size);
    upload = (_to: string, { signal }: { signal: AbortSignal }) => mockUpload(signal);
  },
}));

const silence = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) =>
    signal?.addEventListener('abort', () => reject(new Error('Given up'))),
  );

test.each([
  ['android', 120_000, 'fetch', 100],
  ['android', 3_600_000, 'fetch', 1_260],
  ['android', 60_000_000, 'package', 20_060],
  ['ios', 120_000, 'package', 100],
] as const)(
  '%s: %i bytes on a line that says nothing go by %s, and have %i seconds',
  async (system, size, way, seconds) => {
    jest.useFakeTimers();
    jest.replaceProperty(Platform, 'OS', system);
    const ways: string[] = [];
    mockUpload.mockImplementation(signal => {
      ways.push('package');
      return silence(signal);
    });
    jest.spyOn(globalThis, 'fetch').mockImplementation((_, options) => {
      ways.push('fetch');
      return silence(options?.signal);
    });
    const onEnd = jest.fn();
    const upload = { file: String(size), to: 'https://kho.test/put', headers: {}, timeout: 60_000 };
    putFile(upload).catch(onEnd);
    await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
    expect(onEnd).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(onEnd).toHaveBeenCalled();
    expect(ways).toEqual([way]);
    jest.useRealTimers();
  },
);

test('Android: however many files wait, answers to the same storage find a place', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  const sent: unknown[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, { body, signal } = {}) => {
    if (signal?.aborted) throw new Error('Given up');
    sent.push(Object(body).length);
    return silence(signal);
  });
  const ended: number[] = [];
  const put = (size: number) =>
    putFile({ file: String(size), to: 'https://kho.test/put', headers: {}, timeout: 60_000 }).catch(
      () => ended.push(size),
    );
  for (const size of [8_000_000, 8_000_001, 8_000_002, 90_000, 90_001, 90_002]) void put(size);
  await jest.advanceTimersByTimeAsync(0);
  // The app's sixth request to a host waits for one of the others.
  expect(sent).toEqual([8_000_000, 8_000_001, 90_000, 90_001]);
  await jest.advanceTimersByTimeAsync(91_000);
  expect(ended.sort()).toEqual([90_000, 90_001, 90_002]);
  void put(90_003);
  await jest.advanceTimersByTimeAsync(0);
  expect(sent.at(-1)).toBe(90_003);
  jest.useRealTimers();
});
