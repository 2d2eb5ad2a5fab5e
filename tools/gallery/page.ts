import { existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { root, run } from '../lib/command.ts';

/** Nothing listens there. Only pages of "localhost" may use the camera without encryption. */
export const origin = 'http://localhost:4009';

export async function buildGallery(folder: string): Promise<void> {
  mkdirSync(folder, { recursive: true });
  const { code, output } = await run(
    'expo',
    ['export:embed', '--platform', 'web', '--dev', 'true'].concat(
      ['--entry-file', join(root, 'tools/gallery/gallery.tsx')],
      ['--bundle-output', join(folder, 'gallery.js'), '--assets-dest', folder],
    ),
  );
  if (code !== 0) throw new Error(output);
}

const body =
  '<!doctype html><meta charset=utf-8><body style="margin:0"><div id=root></div><script src=/gallery.js></script>';

/** What the page asks for by an address of its own. */
const FOLDERS: Record<string, string> = {
  // What question pages name by bare file name.
  web: join(root, 'public/web'),
  scanner: join(root, 'public/scanner'),
  pdf: join(root, 'public/pdf'),
  files: join(root, 'stand-in/homework/sheets'),
};

/** Gives the page what `buildGallery` has built. */
export const serveGallery = (page: Page, built: string) =>
  page.route(`${origin}/**`, route => {
    const { pathname } = new URL(route.request().url());
    if (pathname === '/') return route.fulfill({ contentType: 'text/html', body });
    const [, first = '', ...rest] = decodeURIComponent(pathname).split('/');
    const folder = FOLDERS[first];
    const path = folder ? join(folder, ...rest) : join(built, first, ...rest);
    return existsSync(path) ? route.fulfill({ path }) : route.fulfill({ status: 404 });
  });
