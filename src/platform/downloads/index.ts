import { File, Paths } from 'expo-file-system';
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android is asked for these.
import { PermissionsAndroid, Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { shareFile } from '../share';
import type { Download, DownloadFile } from './types';

const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** The system's own manager: it goes on while the app is closed, and tells in a notification. */
const toDownloads = async ({ address, name, headers, onRefused }: Download) => {
  const version = Number(Platform.Version);
  if (version <= 29) {
    const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
    if (answer !== PermissionsAndroid.RESULTS.GRANTED) {
      onRefused?.();
      // From Android 10 on, its own files need no permission; before, the manager ends the app.
      if (version < 29) return 'failed';
    }
  }
  const { config, fs } = ReactNativeBlobUtil;
  const place =
    version < 29 ? { path: `${fs.dirs.LegacyDownloadDir}/${name}` } : { storeInDownloads: true };
  const download = config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      mediaScannable: true,
      title: name,
      ...place,
    },
  }).fetch('GET', address, headers);
  return download.then(
    () => 'saved' as const,
    () => 'failed' as const,
  );
};

/** iPhones have no such folder: the user says where the file goes. */
const toShareSheet = async ({ address, name, headers }: Download) => {
  const target = new File(Paths.document, name);
  try {
    const { uri } = await File.downloadFileAsync(address, target, { headers, idempotent: true });
    return (await shareFile(uri, 'Tải file')) === 'cancelled' ? 'cancelled' : 'saved';
  } catch {
    return 'failed';
  }
};

export const downloadFile: DownloadFile = ({ name, ...rest }) => {
  const what = { ...rest, name: name.replace(/[/\\]/g, '_') };
  return Platform.OS === 'android' ? toDownloads(what) : toShareSheet(what);
};
