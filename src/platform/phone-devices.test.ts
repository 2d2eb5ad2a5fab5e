/** The phones' own halves, where a wrong turn costs a file or a question to the user. */
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android is asked for these.
import { Alert, PermissionsAndroid, Platform, Share } from 'react-native';
import { become } from './app-state/fake';
import type { Download } from './downloads/types';
import { cacheName } from './pdf-view/cacheName';

const mockAppState = require('./app-state/fake');
const mockFetch = jest.fn(async () => ({}));
const mockDevice = {
  config: jest.fn((_: object) => ({ fetch: mockFetch })),
  download: jest.fn(async () => ({ uri: 'file:///documents/bai.pdf' })),
  ask: jest.fn(async (_writeOnly: boolean) => ({ granted: true, canAskAgain: true })),
  /** Whether it may be used, and the questions: Android puts the app aside for each. */
  microphone: { granted: false, asked: [] as string[][] },
  /** Nobody records during a call. */
  isCalling: false,
  /** The recorder that has the microphone. */
  holder: undefined as unknown,
  /** An iPhone's mode for all sounds. */
  isInRecordingMode: false,
  /** When earlier downloads came, by their names. */
  left: new Map<string, number>(),
};
jest.mock('./app-state', () => mockAppState);
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    config: (options: object) => mockDevice.config(options),
    fs: { dirs: { LegacyDownloadDir: '/sdcard/Download' } },
  },
}));
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...places: string[]) {
      this.uri = places.at(-1) ?? '';
    }
    get lastModified() {
      return mockDevice.left.get(this.uri);
    }
    delete = () => mockDevice.left.delete(this.uri);
    static downloadFileAsync = () => mockDevice.download();
  }
  class Directory {
    create() {}
    list = () => [...mockDevice.left.keys()].map(name => new File(name));
  }
  return { File, Directory, Paths: {} };
});
jest.mock('expo-audio', () => ({
  ...jest.requireActual('./sounds/fakeAudio'),
  AudioModule: {
    AudioRecorder: class {
      uri = 'file:///1.m4a';
      options: { bitRate: number; numberOfChannels: number };
      constructor(options: { bitRate: number; numberOfChannels: number }) {
        this.options = options;
      }
      prepareToRecordAsync = async () => {
        // An iPhone's encoder takes no fewer bits for each channel.
        if (this.options.bitRate < 32_000 * this.options.numberOfChannels)
          throw new Error('Failed to prepare the recorder');
        if (mockDevice.holder) throw new Error('The microphone is taken');
        mockDevice.holder = this;
      };
      record = () => {
        if (mockDevice.isCalling) throw new Error('A call goes first');
      };
      release = () => {
        mockDevice.holder = undefined;
      };
    },
  },
  setAudioModeAsync: async ({ allowsRecording }: { allowsRecording: boolean }) => {
    mockDevice.isInRecordingMode = allowsRecording;
  },
  getRecordingPermissionsAsync: async () => mockDevice.microphone,
  // Asks the system whatever it knows.
  requestRecordingPermissionsAsync: async () => {
    mockDevice.microphone.asked.push(['RECORD_AUDIO']);
    return mockDevice.microphone;
  },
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
  mockDevice.holder = undefined;
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

test.each([
  [34, { storeInDownloads: true }, 0, 'saved'],
  [29, { storeInDownloads: true }, 1, 'saved'],
  [28, { path: '/sdcard/Download/1_2 bai.pdf' }, 1, 'failed'],
])(
  'Android %i downloads to the shared folder, and only old ones ask',
  async (version, place, asked, refused) => {
    on('android', version);
    const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
    const onRefused = jest.fn();
    expect(await download({ onRefused })).toBe(refused);
    expect([request, onRefused].map(({ mock }) => mock.calls.length)).toEqual([asked, asked]);
    // The download manager would end the app.
    expect(mockFetch).toHaveBeenCalledTimes(refused === 'saved' ? 1 : 0);
    request.mockResolvedValue('granted');
    const type = 'application/pdf';
    expect(await download({ name: '1/2 bai.pdf', type })).toBe('saved');
    expect(mockDevice.config).toHaveBeenLastCalledWith({
      addAndroidDownloads: expect.objectContaining({ mime: type, ...place }),
    });
    mockFetch.mockRejectedValueOnce(new Error('404'));
    expect(await download()).toBe('failed');
  },
);

test("Android's second dialog takes the place of the first, which comes back after it", () => {
  on('android');
  const { showAlert } = require('./alert') as typeof import('./alert');
  const screen: Parameters<typeof Alert.alert>[] = [];
  let isAway = false;
  // As the system's module does it: one dialog, and none for an app that is away.
  jest.spyOn(Alert, 'alert').mockImplementation((...next) => {
    if (isAway) return;
    const [last] = screen.splice(0, 1, next);
    last?.[3]?.onDismiss?.();
  });
  const seen = () => screen.map(([title]) => title);
  const press = () => {
    const [last] = screen.splice(0);
    last?.[2]?.at(-1)?.onPress?.();
  };
  const done: string[] = [];
  const raise = (title: string) =>
    showAlert(title, '', [{ text: 'Vâng', onPress: () => done.push(title) }], {
      cancelable: title === 'Cập nhật',
      onDismiss: () => done.push(`${title} bỏ`),
    });
  const dismiss = () => screen.splice(0)[0]?.[3]?.onDismiss?.();

  raise('Cập nhật');
  raise('Hết giờ');
  expect(seen()).toEqual(['Hết giờ']);
  press();
  expect(seen()).toEqual(['Cập nhật']);
  isAway = true;
  raise('Mất mạng');
  isAway = false;
  become('active');
  expect(seen()).toEqual(['Mất mạng']);
  // The system has ended what the dialog lay over: nobody has answered it.
  dismiss();
  become('active');
  expect(seen()).toEqual(['Mất mạng']);
  press();
  dismiss();
  expect([seen(), done]).toEqual([[], ['Hết giờ', 'Mất mạng', 'Cập nhật bỏ']]);
});

test('an iPhone tells whether the file was saved, left or never came', async () => {
  on('ios');
  const sheet = jest.spyOn(Share, 'share').mockResolvedValue(closed('sharedAction'));
  expect(await download()).toBe('saved');
  sheet.mockResolvedValue(closed('dismissedAction'));
  expect(await download()).toBe('cancelled');
  mockDevice.download.mockRejectedValueOnce(new Error('403'));
  expect(await download()).toBe('failed');
});

test('an iPhone drops earlier downloads, but none that an app may still be reading', async () => {
  on('ios');
  jest.spyOn(Share, 'share').mockResolvedValue(closed('sharedAction'));
  const minutes = (count: number) => Date.now() - count * 60_000;
  mockDevice.left = new Map([
    ['hôm qua.pdf', minutes(1_440)],
    ['vừa gửi.pdf', minutes(5)],
  ]);
  await download();
  expect([...mockDevice.left.keys()]).toEqual(['vừa gửi.pdf']);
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

test.each([
  [34, true, []],
  [34, false, [['RECORD_AUDIO']]],
  [29, true, []],
  [29, false, [['WRITE_EXTERNAL_STORAGE', 'READ_EXTERNAL_STORAGE', 'RECORD_AUDIO']]],
])(
  'Android %i, microphone granted: %s; a recording begins after %j',
  async (version, granted, questions) => {
    on('android', version);
    const microphone = Object.assign(mockDevice.microphone, { granted, asked: [] });
    jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(granted);
    jest.spyOn(PermissionsAndroid, 'requestMultiple').mockImplementation(async permissions => {
      microphone.asked.push(permissions.map(name => name.replace('android.permission.', '')));
      microphone.granted = true;
      return { 'android.permission.RECORD_AUDIO': 'granted' } as never;
    });
    const { requestMicrophoneAndStorage } =
      require('./permissions') as typeof import('./permissions');
    const { createRecorder } = require('./recorder') as typeof import('./recorder');
    expect(await requestMicrophoneAndStorage()).toBe(true);
    await createRecorder().start('1.m4a');
    expect(microphone.asked).toEqual(questions);
  },
);

test.each(['android', 'ios'] as const)(
  '%s gives the microphone back that a call has kept from it, and records after the call',
  async system => {
    on(system);
    mockDevice.microphone.granted = true;
    const { createRecorder, NO_MICROPHONE } = require('./recorder') as typeof import('./recorder');
    const recorder = createRecorder();
    mockDevice.isCalling = true;
    await expect(recorder.start('1.m4a')).rejects.toThrow(NO_MICROPHONE);
    // Else all that is played now comes out of the earpiece.
    expect(mockDevice.isInRecordingMode).toBe(false);
    mockDevice.isCalling = false;
    expect(await recorder.start('2.m4a')).toBe('file:///1.m4a');
    expect(mockDevice.isInRecordingMode).toBe(true);
  },
);

test('a document is cached once, however its address is signed, and never as another', () => {
  const signed = (key: string) => `https://files.example/de.pdf?X-Amz-Signature=${key}`;
  expect(cacheName(signed('1'))).toBe(cacheName(signed('2')));
  const byId = (id: number) => `https://files.example/read?id=${id}`;
  expect(cacheName(byId(1))).not.toBe(cacheName(byId(2)));
});
