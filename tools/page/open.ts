import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { webAssets } from './assets.ts';
import type { Pages, Sample } from './load.ts';

const ORIGIN = 'http://pages.test';
const TYPES: Record<string, string> = {
  js: 'text/javascript',
  css: 'text/css',
  svg: 'image/svg+xml',
  png: 'image/png',
  woff2: 'font/woff2',
};

export type OpenedPage = {
  /** Every frame that the page has sent, in order. */
  frames: string[];
  /** Sends a command as the app does. */
  send(key: string, value?: unknown): Promise<void>;
};

/** Opens a question page as a web view would: own libraries, frames both ways, no network. */
export async function openSample(page: Page, pages: Pages, sample: Sample): Promise<OpenedPage> {
  const frames: string[] = [];
  await page.exposeFunction('reportFrame', (frame: string) => frames.push(frame));
  await page.addInitScript(
    'window.ReactNativeWebView = { postMessage: frame => window.reportFrame(frame) }',
  );
  await page.route('**/*', route => {
    const { origin, pathname } = new URL(route.request().url());
    if (origin !== ORIGIN) return route.abort();
    if (pathname === '/web/question.html') {
      return route.fulfill({ contentType: 'text/html', body: pages.documentOf(sample) });
    }
    const file = join(webAssets, decodeURIComponent(pathname.replace(/^\/web\//, '')));
    if (!existsSync(file)) return route.fulfill({ status: 404, body: '' });
    const contentType = TYPES[file.slice(file.lastIndexOf('.') + 1)] ?? 'application/octet-stream';
    return route.fulfill({ contentType, body: readFileSync(file) });
  });
  await page.goto(`${ORIGIN}/web/question.html`);
  await page.waitForFunction("document.body.style.opacity === '1'");
  return {
    frames,
    send: async (key, value) => {
      const frame = JSON.stringify(pages.encodeCommand(key, value));
      await page.evaluate(`window.dispatchEvent(new MessageEvent('message', { data: ${frame} }))`);
    },
  };
}
