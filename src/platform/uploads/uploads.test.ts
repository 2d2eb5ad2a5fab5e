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
