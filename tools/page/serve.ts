/*
 * Answers requests for files of the web-asset folder, for the servers of the preview and of opened
 * pages. Each file is read from the disk at every request, so a rebuilt asset shows on the next
 * load.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { webAssets } from './assets.ts';

const TYPES: Record<string, string> = {
  js: 'text/javascript',
  css: 'text/css',
  svg: 'image/svg+xml',
  png: 'image/png',
  woff2: 'font/woff2',
};

/** Answers for a file below /web/; false for any other path. */
export function serveAsset(pathname: string, response: ServerResponse): boolean {
  // The response is untouched here, so the caller may still answer.
  if (!pathname.startsWith('/web/')) return false;
  const file = join(webAssets, decodeURIComponent(pathname.slice('/web/'.length)));
  const isFile = file.startsWith(webAssets) && existsSync(file) && statSync(file).isFile();
  // A missing file counts as answered too: after `true` the caller must not write to the response.
  if (!isFile) {
    response.writeHead(404).end();
    return true;
  }
  const type = TYPES[file.slice(file.lastIndexOf('.') + 1)] ?? 'application/octet-stream';
  response.writeHead(200, { 'content-type': type }).end(readFileSync(file));
  return true;
}
