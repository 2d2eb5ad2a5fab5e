/** The built app in a browser, signed in, for the benches. `WEB_BUILD` names another build than `dist`. */
import type { Browser, CDPSession, Page } from '@playwright/test';
import { SAMPLE_PASSWORD } from '../../stand-in/account/accounts.ts';
import { startStandIn } from '../../stand-in/server.ts';
import { launchBrowser, servicesAt } from '../lib/browser.ts';

export const SLOWDOWN = 4;

export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;

export async function startApp(staticDir = process.env.WEB_BUILD ?? 'dist') {
  const standIn = await startStandIn({ staticDir, quiet: true });
  const browser = await launchBrowser(
    '--use-fake-device-for-media-stream',
    servicesAt(standIn.port),
  );
  const close = async () => {
    await browser.close();
    await standIn.close();
  };
  return { browser, close };
}

/** `clock` lives in the page; `replies` are JSON bodies by a pattern of their address. */
export async function signedIn(
  browser: Browser,
  clock: string,
  replies: Record<string, object | ((address: string) => object)>,
  userName = 'lop9',
): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  for (const [path, reply] of Object.entries(replies)) {
    await page.route(path, route => {
      const json = typeof reply === 'function' ? reply(route.request().url()) : reply;
      return route.fulfill({ json });
    });
  }
  await page.addInitScript(clock);
  await page.goto('http://localhost:4010/');
  const signIn = page.getByRole('button', { name: 'Đăng nhập', exact: true });
  await signIn.click();
  await page.getByLabel('Tên đăng nhập').fill(userName);
  await page.getByLabel('Mật khẩu', { exact: true }).fill(SAMPLE_PASSWORD);
  await signIn.click();
  await page.getByRole('button', { name: 'Nhiều hơn' }).waitFor();
  await page.waitForTimeout(3000);
  return page;
}

const FRAMES = ['devtools.timeline.frame', 'disabled-by-default-devtools.timeline.frame'];

interface Way {
  x: number;
  y: number;
  xDistance?: number;
  yDistance?: number;
  speed: number;
}

export const DOWN: Way = { x: 195, y: 600, yDistance: -8000, speed: 2500 };

/** Moves a finger as `way` says, and counts the frames that were shown and lost meanwhile. */
export async function traceScroll(browser: Browser, page: Page, devTools: CDPSession, way = DOWN) {
  await browser.startTracing(page, { categories: FRAMES });
  await devTools.send('Input.synthesizeScrollGesture', { ...way, gestureSourceType: 'mouse' });
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as {
    traceEvents: { name: string; args?: { hasPartialUpdate?: boolean } }[];
  };
  const named = (name: string) => traceEvents.filter(event => event.name === name);
  return {
    frames: named('BeginFrame').length,
    // In a partial one the list did move; only what a script changed came a frame later.
    dropped: named('DroppedFrame').filter(({ args }) => !args?.hasPartialUpdate).length,
  };
}
