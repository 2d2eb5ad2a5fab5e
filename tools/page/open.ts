import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Page } from '@playwright/test';
import type { Pages, Sample } from './load.ts';
import { serveAsset } from './serve.ts';

export type OpenedPage = {
  /** Every frame that the page has sent, in order. */
  frames: string[];
  /** Sends a command as the app does. */
  send(key: string, value?: unknown): Promise<void>;
};

const documents = new Map<string, string>();

/** Frames of each document, for every browser page that has been prepared to report them. */
const reports = new WeakMap<Page, Map<string, string[]>>();

async function prepare(page: Page): Promise<Map<string, string[]>> {
  const known = reports.get(page);
  if (known) return known;
  const frames = new Map<string, string[]>();
  reports.set(page, frames);
  await page.exposeFunction('reportFrame', (path: string, frame: string) => {
    // Such words are for its web view alone.
    if (!frame.startsWith('velmora-')) frames.get(path)?.push(frame);
  });
  await page.addInitScript(
    'window.ReactNativeWebView = { postMessage: frame => window.reportFrame(location.pathname, frame) }',
  );
  return frames;
}

let origin: Promise<string> | undefined;

/** One server for all pages of this process; it doesn't keep the process alive. */
function start(): Promise<string> {
  return new Promise(resolve => {
    const server = createServer((request, response) => {
      const { pathname } = new URL(request.url ?? '/', 'http://localhost');
      const text = documents.get(pathname);
      if (text) response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(text);
      else if (!serveAsset(pathname, response)) response.writeHead(404).end();
    });
    server.unref();
    server.listen(0, '127.0.0.1', () =>
      resolve(`http://127.0.0.1:${(server.address() as AddressInfo).port}`),
    );
  });
}

const OPAQUE = "document.body.style.opacity === '1'";

/** Puts the question into a page that has waited for it, as players do with the next question. */
async function fill(page: Page, waiting: string, text: string): Promise<string[]> {
  const frames = await openDocument(page, waiting);
  await page.waitForFunction(OPAQUE);
  await page.evaluate(`takeDocument(${JSON.stringify(text)})`);
  return frames;
}

/** Opens a page as a web view would, and returns the frames that it sends. */
export async function openDocument(page: Page, text: string): Promise<string[]> {
  origin ??= start();
  const path = `/web/question-${documents.size}.html`;
  const frames: string[] = [];
  documents.set(path, text);
  (await prepare(page)).set(path, frames);
  await page.goto((await origin) + path);
  return frames;
}

/** As the app's words reach a page. */
export const tell = (page: Page, frame: string): Promise<void> =>
  page.evaluate(
    `window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(frame)} }))`,
  );

/** Opens a question page with frames both ways. It returns once it shows. */
export async function openSample(
  page: Page,
  pages: Pages,
  sample: Sample,
  intoWaitingPage = false,
): Promise<OpenedPage> {
  const text = pages.documentOf(sample);
  const wait = sample.isMockExam ? pages.renderMockExamWaitingPage : pages.renderWaitingPage;
  const frames = await (intoWaitingPage ? fill(page, wait(), text) : openDocument(page, text));
  await page.waitForFunction(OPAQUE);
  const encode = sample.isMockExam ? pages.encodeExamCommand : pages.encodeCommand;
  return { frames, send: (key, value) => tell(page, encode(key, value)) };
}
