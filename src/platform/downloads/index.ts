import { Directory, File, Paths } from 'expo-file-system';
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android is asked for these.
import { PermissionsAndroid, Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { shareFile } from '../share';
import { dropFile } from '../uploads';
import type { Download, DownloadFile } from './types';

const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** The system's own manager: it goes on while the app is closed, and tells in a notification. */
const toDownloads = async ({ address, name, type, headers, onRefused }: Download) => {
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
      ...(type && { mime: type }),
      ...place,
    },
  }).fetch('GET', address, headers);
  return download.then(
    () => 'saved' as const,
    () => 'failed' as const,
  );
};

/** Milliseconds. Who took a file from the share sheet may still read it once the sheet is closed. */
const LONGEST_READ = 60 * 60_000;

/** iPhones have no such folder: the user says where the file goes, and can't reach what stays here. */
const toShareSheet = async ({ address, name, headers }: Download) => {
  try {
    const folder = new Directory(Paths.cache, 'downloads');
    folder.create({ idempotent: true });
    for (const old of folder.list()) {
      const time = old instanceof File && old.lastModified;
      if (time && time < Date.now() - LONGEST_READ) dropFile(old.uri);
    }
    const target = new File(folder, name);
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
