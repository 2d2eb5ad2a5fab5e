/** The phones' own halves, where a wrong turn costs a file or a question to the user. */
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android is asked for these.
import { PermissionsAndroid, Platform, Share } from 'react-native';
import type { Download } from './downloads/types';
import { cacheName } from './pdf-view/cacheName';

const mockFetch = jest.fn(async () => ({}));
const mockDevice = {
  config: jest.fn((_: object) => ({ fetch: mockFetch })),
  download: jest.fn(async () => ({ uri: 'file:///documents/bai.pdf' })),
  ask: jest.fn(async (_writeOnly: boolean) => ({ granted: true, canAskAgain: true })),
};
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    config: (options: object) => mockDevice.config(options),
    fs: { dirs: { LegacyDownloadDir: '/sdcard/Download' } },
  },
}));
jest.mock('expo-file-system', () => ({
  File: class {
    uri = 'file:///documents/bai.pdf';
    static async downloadFileAsync() {
      return mockDevice.download();
    }
  },
  Paths: {},
}));
jest.mock('expo-media-library/legacy', () => ({
  requestPermissionsAsync: (writeOnly: boolean) => mockDevice.ask(writeOnly),
}));

const on = (os: 'android' | 'ios', version = 34) => {
  jest.resetModules();
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
};
const download = (more?: Partial<Download>) => {
  const { downloadFile } = require('./downloads') as typeof import('./downloads');
  return downloadFile({ address: 'https://files.example/1', name: 'bai.pdf', ...more });
};

const closed = (action: string) => ({ action, activityType: undefined });

afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

test.each([
  [34, { storeInDownloads: true }, 0],
  [29, { storeInDownloads: true }, 1],
  [28, { path: '/sdcard/Download/1_2 bai.pdf' }, 1],
])(
  'Android %i downloads to the shared folder, and only old ones ask',
  async (version, place, asked) => {
    on('android', version);
    const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
    const onRefused = jest.fn();
    expect(await download({ name: '1/2 bai.pdf', onRefused })).toBe('saved');
    expect(mockDevice.config.mock.calls[0]?.[0]).toMatchObject({ addAndroidDownloads: place });
    expect([request, onRefused].map(({ mock }) => mock.calls.length)).toEqual([asked, asked]);
    mockFetch.mockRejectedValueOnce(new Error('404'));
    expect(await download()).toBe('failed');
  },
);

test('an iPhone tells whether the file was saved, left or never came', async () => {
  on('ios');
  const sheet = jest.spyOn(Share, 'share').mockResolvedValue(closed('sharedAction'));
  expect(await download()).toBe('saved');
  sheet.mockResolvedValue(closed('dismissedAction'));
  expect(await download()).toBe('cancelled');
  mockDevice.download.mockRejectedValueOnce(new Error('403'));
  expect(await download()).toBe('failed');
});

test.each([
  ['android', [[false]]],
  ['ios', [[false], [true]]],
] as const)('%s asks about photos as often as it has permissions for them', async (os, asked) => {
  on(os);
  const { requestPermissions } = require('./permissions') as typeof import('./permissions');
  expect(await requestPermissions(['photos', 'photosAdd'])).toEqual({
    photos: 'granted',
    photosAdd: 'granted',
  });
  expect(mockDevice.ask.mock.calls).toEqual(asked);
});

test('a document is cached once, however its address is signed, and never as another', () => {
  const signed = (key: string) => `https://files.example/de.pdf?X-Amz-Signature=${key}`;
  expect(cacheName(signed('1'))).toBe(cacheName(signed('2')));
  const byId = (id: number) => `https://files.example/read?id=${id}`;
  expect(cacheName(byId(1))).not.toBe(cacheName(byId(2)));
});
