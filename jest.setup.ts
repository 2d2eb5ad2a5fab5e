// A busy machine is no fault of the code: see `testTimeout` too.
require('@testing-library/react-native/dist/config').configure({ asyncUtilTimeout: 15_000 });

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
require('react-native-gesture-handler/jestSetup');

// The phones' own storage, as far as our stores use it. Each test file starts with it empty.
jest.mock('expo-sqlite/kv-store', () => {
  const records = new Map<string, string>();
  return {
    __esModule: true,
    default: {
      getItem: async (key: string) => records.get(key) ?? null,
      setItem: async (key: string, value: string) => void records.set(key, value),
      removeItem: async (key: string) => void records.delete(key),
      getAllKeys: async () => [...records.keys()],
    },
  };
});
jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => secrets.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void secrets.set(key, value),
    deleteItemAsync: async (key: string) => void secrets.delete(key),
  };
});

// These fail as soon as they are loaded without their native half.
jest.mock('react-native-blob-util', () => ({ __esModule: true, default: { fs: { dirs: {} } } }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('react-native-pdf', () => ({ __esModule: true, default: () => null }));

// Phones always answer; the package's own stand-in says nothing, which breaks whoever asks.
jest.mock('expo-image-picker', () => {
  const ask = async () => ({ granted: false, canAskAgain: true });
  return {
    ...jest.requireActual('expo-image-picker'),
    getCameraPermissionsAsync: ask,
    requestCameraPermissionsAsync: ask,
  };
});

// Packages that phones treat otherwise than their types tell: each fake lies beside its facility.
jest.mock('expo-audio', () => require('@/platform/sounds/fakeAudio'));
jest.mock('expo-file-system', () => require('@/platform/uploads/fakeDevice'));

// Nothing is laid out or presented here: menus would wait for their place and for their end.
jest.mock('@/shared/widgets/anchor', () => ({
  measureAnchor: (_: unknown, tell: (frame: object) => void) =>
    tell({ x: 0, y: 0, width: 100, height: 40 }),
  leavesSlowly: false,
}));

// Tests press as soon as something is there, faster than any pupil.
jest.mock('@/modules/players/shared/useSettled', () => ({
  ...jest.requireActual('@/modules/players/shared/useSettled'),
  useSettled: () => true,
}));
