/** `npm run measure`: sizes of the three builds, and how soon the browser build can be used. */
import { globSync, mkdtempSync, readFileSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';
import { startStandIn } from '../stand-in/server.ts';
import { launchBrowser } from './lib/browser.ts';
import { run } from './lib/command.ts';

/**
 * An odd number makes the median a time that was really measured.
 */
const RUNS = 5;
const SLOW_PHONE = 6;

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
/**
 * Sorts a copy, so the caller's order stays. Five values give index 2, the middle one; four also
 * give index 2, the upper of the middle two; an empty list gives 0.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;

/** Milliseconds from opening the address until something can be pressed, with nothing cached. */
async function coldStart(browser: Browser, address: string, slowdown: number): Promise<number> {
  // A new context starts with an empty cache, so no run profits from the one before.
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  // Must come before goto, or the page would start at full speed. A rate of 1 slows nothing.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const started = performance.now();
  // Returns as soon as the response arrives; the wait for a visible control below then ends the
  // measurement.
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator('#root [role=button], #root button, #root input').first().waitFor();
  const time = performance.now() - started;
  await context.close();
  return time;
}

const builds = mkdtempSync(join(tmpdir(), 'velmora-measure-'));
// Exit handlers can't wait for promises, hence the synchronous removal. It also runs after
// process.exit(1).
process.on('exit', () => rmSync(builds, { recursive: true, force: true }));
/**
 * Repeats the flag before each name: --platform web --platform android --platform ios.
 */
const platforms = ['web', 'android', 'ios'].flatMap(name => ['--platform', name]);
const exported = await run('expo', ['export', ...platforms, '--output-dir', builds]);
if (exported.code !== 0) {
  console.error(exported.output);
  process.exit(1);
}
for (const platform of ['web', 'android', 'ios']) {
  const files = globSync(`_expo/static/js/${platform}/**/*.{js,hbc}`, { cwd: builds }).map(file =>
    join(builds, file),
  );
  const size = files.reduce((sum, file) => sum + statSync(file).size, 0);
  // Each file is compressed by itself and the sizes are then added.
  const packed = files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0);
  console.log(`${platform.padEnd(8)} ${megabytes(size)} of code, ${megabytes(packed)} compressed`);
}

const standIn = await startStandIn({ staticDir: builds, quiet: true });
const browser = await launchBrowser();
for (const slowdown of [1, SLOW_PHONE]) {
  const times: number[] = [];
  // One run at a time, so that they don't compete for the processor.
  for (let i = 0; i < RUNS; i++) times.push(await coldStart(browser, standIn.url, slowdown));
  const processor = slowdown === 1 ? 'this machine' : `a processor ${slowdown} times slower`;
  const time = (median(times) / 1000).toFixed(2);
  console.log(`cold start in Chromium, ${processor}: ${time} s (median of ${RUNS})`);
}
await browser.close();
await standIn.close();
