import { platformName } from '@/platform/device-info';
import { SPEED_TEST_FILE } from '@/shared/settings';

/**
 * The bytes behind a local or remote address, whatever its status. Only this kind of request reads
 * local files on phones, and keeps the bytes out of the script.
 */
export const getBlob = (address: string): Promise<Blob> =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.onload = () => resolve(request.response);
    request.onerror = () => reject(new Error('uriToBlob failed'));
    request.responseType = 'blob';
    request.open('GET', address);
    request.send();
  });

const TYPES: Record<string, string> = {
  MP4: 'video/mp4',
  M4A: 'audio/x-m4a',
  MP3: 'audio/mpeg',
  OGG: 'audio/ogg',
  WAV: 'audio/wav',
};

export const getFileType = (extension: string): string =>
  TYPES[extension.toUpperCase()] ?? 'application/octet-stream';

export type PickedFile = { uri: string; type?: string; path?: string };
export type FileProperties = { extensionFile: string; fileType: string; blob: Blob };

const extensionOf = (address: string) => address.slice(address.lastIndexOf('.') + 1).toLowerCase();

export const getFileProperties = async (file: string | PickedFile): Promise<FileProperties> => {
  if (typeof file === 'string') {
    const extensionFile = extensionOf(file);
    return { extensionFile, fileType: getFileType(extensionFile), blob: await getBlob(file) };
  }
  const { uri, type = '', path = uri } = file;
  return {
    extensionFile: extensionOf(uri),
    fileType: type,
    blob: await getBlob(platformName === 'ios' ? path : uri),
  };
};

const TEST_BYTES = 12_000_000;
/** Milliseconds. On a slow line the whole file would take minutes, and a pupil waits for it. */
const TEST_TIME = 10_000;

/**
 * Megabytes a second, by what has arrived when the time is over. An error page is small and would
 * pass for a fast line, so it fails.
 */
export const measureConnectionSpeed = (
  address: string = SPEED_TEST_FILE,
): Promise<{ metric: string; speed: number }> =>
  new Promise((resolve, reject) => {
    const start = Date.now();
    const request = new XMLHttpRequest();
    let arrived = 0;
    const end = (bytes: number) => {
      clearTimeout(timer);
      const { status } = request;
      if (!bytes) reject(new Error('Network request failed'));
      else if (status < 200 || status > 299) reject(new Error(`Error with status ${status}`));
      else {
        const seconds = (Date.now() - start) / 1000;
        resolve({ metric: 'MBps', speed: bytes / (1_048_576 * seconds) });
      }
    };
    const timer = setTimeout(() => {
      end(arrived);
      request.abort();
    }, TEST_TIME);
    request.onprogress = ({ loaded }) => {
      arrived = loaded;
    };
    request.onload = () => end(TEST_BYTES);
    request.onerror = () => end(0);
    request.responseType = 'blob';
    // A new address each time: a copy kept by the system would tell nothing.
    request.open('GET', `${address}${address.includes('?') ? '&' : '?'}t=${start}`);
    request.send();
  });
