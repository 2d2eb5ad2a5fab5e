import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { patienceFor } from './patience';
import { takePlaces } from './places';
import type { Uploads } from './types';

/** An iPhone's app lies in a folder that gets another name at each update; what is in it stays. */
const HOME = /^.*\/Application\/[^/]+\//;

/**
 * Bytes that fit into an old phone's memory. On Android the package gives up when no reply comes within a
 * minute of the last byte, and a socket takes small files whole, long before a slow line has sent them.
 */
const SMALL = 10_000_000;

/**
 * Android sends five requests to a host at once, and keeps the others: answers must not wait for photos, nor
 * photos for heavy papers. Each file is in memory only while it has its place.
 */
const places = { light: takePlaces(2), heavy: takePlaces(2) };
const HEAVY = 1_000_000;

type Options = { headers: Record<string, string>; signal: AbortSignal };

const fetchAway = (file: File, to: string, options: Options) => {
  const inPlace = places[file.size < HEAVY ? 'light' : 'heavy'];
  return Promise.race([
    inPlace(async () => fetch(to, { method: 'PUT', body: await file.bytes(), ...options })),
    // It may still be waiting for its place.
    new Promise<never>((_, reject) =>
      options.signal.addEventListener('abort', () => reject(new Error('Given up'))),
    ),
  ]);
};

let moved = 0;

export const { putFile, lastingAddress, findFile, lookOf, dropFile }: Uploads = {
  /** iPhones go on with it while the app is in the background. */
  putFile: async ({ file: address, to, headers, timeout }) => {
    const file = new File(address);
    if (!file.size) throw new Error('The file is empty');
    const handle = new AbortController();
    const { signal } = handle;
    const timer = setTimeout(() => handle.abort(), patienceFor(file.size, timeout));
    try {
      const { status } =
        Platform.OS === 'android' && file.size < SMALL
          ? await fetchAway(file, to, { headers, signal })
          : await file.upload(to, { httpMethod: 'PUT', headers, signal });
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
  lookOf: async address => {
    try {
      return `data:image/jpeg;base64,${await new File(address).base64()}`;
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
