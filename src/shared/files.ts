import { platformName } from '@/platform/device-info';
import { SPEED_TEST_FILE } from '@/shared/settings';

/** Only this kind of request reads local files on phones, and keeps the bytes out of the script. */
const readBytes = (address: string, failure: string) =>
  new Promise<{ status: number; blob: Blob }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.onload = () => resolve({ status: request.status, blob: request.response });
    request.onerror = () => reject(new Error(failure));
    request.responseType = 'blob';
    request.open('GET', address);
    request.send();
  });

/** The bytes behind a local or remote address, whatever its status. */
export const getBlob = async (address: string): Promise<Blob> =>
  (await readBytes(address, 'uriToBlob failed')).blob;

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

/** Megabytes a second. An error page is small and would pass for a fast line, so it fails. */
export const measureConnectionSpeed = async (
  address: string = SPEED_TEST_FILE,
): Promise<{ metric: string; speed: number }> => {
  const start = Date.now();
  // A new address each time: a copy kept by the system would tell nothing.
  const fresh = `${address}${address.includes('?') ? '&' : '?'}t=${start}`;
  const { status } = await readBytes(fresh, 'Network request failed');
  if (status < 200 || status > 299) throw new Error(`Error with status ${status}`);
  const seconds = (Date.now() - start) / 1000;
  return { metric: 'MBps', speed: TEST_BYTES / (1_048_576 * seconds) };
};
