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

/** The built web app; unknown pages get its index, as the app draws its own routes. */
export async function readStatic(directory: string, pathname: string): Promise<Reply | undefined> {
  const root = resolve(directory);
  const wanted = resolve(join(root, decodeURIComponent(pathname)));
  if (wanted !== root && !wanted.startsWith(root + sep)) return undefined;
  const exists = await stat(wanted).then(
    found => found.isFile(),
    () => false,
  );
  if (!exists && extname(wanted)) return undefined;
  const path = exists ? wanted : join(root, 'index.html');
  const bytes = await readFile(path).catch(() => undefined);
  if (!bytes) return undefined;
  return new Reply(200, bytes, {
    'Content-Type': types[extname(path)] ?? 'application/octet-stream',
    'Cache-Control': HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    ETag: `"${createHash('sha1').update(bytes).digest('base64url')}"`,
  });
}
