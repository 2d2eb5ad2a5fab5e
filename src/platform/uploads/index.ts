import { Directory, File, Paths } from 'expo-file-system';
import type { Uploads } from './types';

/** An iPhone's app lies in a folder that gets another name at each update; what is in it stays. */
const HOME = /^.*\/Application\/[^/]+\//;

let moved = 0;

export const { putFile, lastingAddress, findFile, dropFile }: Uploads = {
  /** iPhones go on with it while the app is in the background. */
  putFile: async ({ file: address, to, headers, timeout }) => {
    const file = new File(address);
    if (!file.size) throw new Error('The file is empty');
    const handle = new AbortController();
    const timer = setTimeout(() => handle.abort(), timeout);
    try {
      const { status } = await file.upload(to, {
        httpMethod: 'PUT',
        headers,
        signal: handle.signal,
      });
      return status;
    } finally {
      clearTimeout(timer);
    }
  },
  lastingAddress: async address => {
    try {
      const folder = new Directory(Paths.document, 'unsent');
      folder.create({ idempotent: true });
      const file = new File(address);
      moved += 1;
      // Moved, not copied: an old phone has no room for a second film.
      await file.move(new File(folder, `${Date.now()}-${moved}${file.extension}`));
      return file.uri;
    } catch {
      return address;
    }
  },
  findFile: async address => {
    const [home] = HOME.exec(Paths.document.uri) ?? [];
    const today = home ? address.replace(HOME, home) : address;
    try {
      return new File(today).size > 0 ? today : undefined;
    } catch {
      return undefined;
    }
  },
  dropFile: address => {
    try {
      new File(address).delete();
    } catch {
      // It is gone already.
    }
  },
};
