/*
 * Serves files from a directory as ready replies with type, cache rule and ETag. A request path is
 * resolved and checked against the root, then read through a cache that lasts as long as the
 * file's modification time stays the same. Paths without an extension fall back to the index page.
 */
import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { Reply } from './reply.ts';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

// Bundlers put a content hash into these names.
const HASHED = /[-.][0-9a-f]{20,}\./;

/** Read once, since every browser test loads the same large bundle. */
const cache = new Map<string, { changed: number; reply: Reply }>();

async function read(path: string): Promise<Reply | undefined> {
  // Directories and failed lookups both become undefined, so the root itself also leads to the
  // index.
  const changed = await stat(path).then(
    found => (found.isFile() ? found.mtimeMs : undefined),
    () => undefined,
  );
  if (changed === undefined) return undefined;
  const cached = cache.get(path);
  // Handing out the same reply keeps its Buffer the same, which the gzip cache in send.ts relies
  // on.
  if (cached?.changed === changed) return cached.reply;
  const bytes = await readFile(path);
  const reply = new Reply(200, bytes, {
    'Content-Type': types[extname(path)] ?? 'application/octet-stream',
    'Cache-Control': HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    ETag: `"${createHash('sha1').update(bytes).digest('base64url')}"`,
  });
  cache.set(path, { changed, reply });
  return reply;
}

/** The built web app; unknown pages get its index, as the app draws its own routes. */
export async function readStatic(directory: string, pathname: string): Promise<Reply | undefined> {
  const root = resolve(directory);
  const wanted = resolve(join(root, decodeURIComponent(pathname)));
  // The separator matters: without it "/srv/app-old" would pass for the root "/srv/app".
  if (wanted !== root && !wanted.startsWith(root + sep)) return undefined;
  const found = await read(wanted);
  // "/lesson/12" gets the index, while a missing "/logo.png" stays undefined instead of answering
  // with HTML.
  return found ?? (extname(pathname) ? undefined : read(join(root, 'index.html')));
}
