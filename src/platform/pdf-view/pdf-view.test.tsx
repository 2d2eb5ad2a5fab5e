/** The packages' own scripts run here, over a device with files and one slow line. */
import { act, render } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

type Done = (failure: string | null, ...found: unknown[]) => void;
type Download = { address: string; file: { size: number }; end(): void };

const files = new Map<string, { size: number }>();
const downloads = new Map<string, Download>();
const SIZE = 100;

const later = (work: () => void) => void setTimeout(work);
const find = (path: string, done: Done, use: (file: { size: number }) => void) => {
  const file = files.get(path);
  later(() => (file ? use(file) : done('no such file')));
};
NativeModules.ReactNativeBlobUtil = {
  getConstants: () => ({ CacheDir: '/cache' }),
  fetchBlobForm: () => {},
  addListener: () => {},
  removeListeners: () => {},
  enableProgressReport: () => {},
  stat: (path: string, done: Done) => find(path, done, ({ size }) => done(null, { size })),
  unlink: (path: string, done: Done) => {
    const isGone = files.delete(path);
    later(() => done(isGone ? null : 'no such file'));
  },
  cp: (from: string, to: string, done: Done) =>
    find(from, done, ({ size }) => done(null, files.set(to, { size }))),
  cancelRequest: (id: string) => downloads.delete(id),
  fetchBlob: (
    { path }: { path: string },
    id: string,
    _: string,
    address: string,
    ...rest: Done[]
  ) => {
    // Whoever writes a file goes on doing so after its name has been given to another.
    const file = { size: 0 };
    files.set(path, file);
    const info = { status: 200, headers: { 'Content-Length': `${SIZE}` } };
    downloads.set(id, { address, file, end: () => rest.at(-1)?.(null, 'path', path, info) });
  },
};
jest.mock('react-native-blob-util', () => jest.requireActual('react-native-blob-util'));
jest.mock('react-native-pdf', () => jest.requireActual('react-native-pdf'));
const { PdfView } = require('.') as typeof import('.');

const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 50)));
/** A whole document takes ten seconds, if it has the line for itself. */
const pass = async (seconds: number) => {
  for (let second = 0; second < seconds; second += 1) {
    const share = SIZE / 10 / downloads.size;
    for (const [id, { file, end }] of downloads) {
      file.size += share;
      if (file.size < SIZE) continue;
      downloads.delete(id);
      end();
      await settle();
    }
  }
};

test('a document comes that is opened again while it still loads', async () => {
  const onError = jest.fn();
  const open = async () => {
    const view = await render(
      <PdfView address="https://files.example/Đề%201 50%.pdf?key=%252F" onError={onError} />,
    );
    await settle();
    return view;
  };
  const first = await open();
  await pass(5);
  await first.unmount();
  const { toJSON } = await open();
  const [{ address } = {}] = downloads.values();
  // Old iPhones take no other letters.
  expect(address).toBe('https://files.example/%C4%90%E1%BB%81%201%2050%25.pdf?key=%252F');
  await pass(10);
  expect(onError).not.toHaveBeenCalled();
  expect(JSON.stringify(toJSON())).toMatch(/"path":"\/cache\/\w+\.pdf"/);
});
