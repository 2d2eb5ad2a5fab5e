/**
 * Question pages to look at.
 *   npm run node tools/page/preview.ts
 *     a workbench in the browser: pages, frames, commands
 *   npm run node -- tools/page/preview.ts --shots [NAME]
 *     pictures at three widths, in screenshots/pages
 * NAME is a sample's name or the beginning of several.
 */
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { join } from 'node:path';
import type { Browser } from '@playwright/test';
import { launchBrowser } from '../lib/browser.ts';
import { freePort, root } from '../lib/command.ts';
import { loadPages, type Pages } from './load.ts';
import { openSample } from './open.ts';
import { serveAsset } from './serve.ts';

/**
 * Each key goes into the picture and sheet file names, and `phone` also picks the one pass in
 * which `shoot` prints the frames.
 */
const SIZES = {
  narrow: { width: 360, height: 740 },
  phone: { width: 390, height: 844 },
  tablet: { width: 820, height: 1180 },
};

const folder = join(root, 'screenshots/pages');

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/**
 * Opens the sample afresh at every size and takes up to three pictures of it: as it opens, after
 * its taps, and after its answer is shown. The states build on one another within one page, so
 * their order matters.
 */
async function shoot(browser: Browser, pages: Pages, name: string): Promise<void> {
  const sample = pages.samples[name];
  if (!sample) return;
  for (const [size, viewport] of Object.entries(SIZES)) {
    // `page.tap` works only in a context that has touch.
    const context = await browser.newContext({ viewport, hasTouch: true, locale: 'vi-VN' });
    const page = await context.newPage();
    page.on('pageerror', error => console.error(`${name}: ${error.message}`));
    const { frames, send } = await openSample(page, pages, sample);
    // `state` ends the file name, as in `NAME-phone-answered.png`; `putSheet` looks for the same
    // endings.
    const picture = async (state: string) => {
      // The editor comes after the page, as the next element of its place.
      await page.waitForFunction(
        "!document.querySelector('#container-fluid:not([result]) #editor:last-child')",
      );
      await page.screenshot({ path: join(folder, `${name}-${size}${state}.png`), fullPage: true });
    };
    await picture('');
    // One after another, since a tap may need what the one before it brought up. A selector that
    // can't be tapped within 3 seconds rejects, which ends this sample and is reported in `shots`.
    for (const selector of sample.taps ?? []) await page.tap(selector, { timeout: 3000 });
    if (sample.taps) {
      await pause(400);
      await picture('-answered');
    }
    if (sample.answer) {
      await send('LockAnswer', true);
      await send('ShowAnswer', sample.answer);
      await pause(900);
      await picture('-checked');
    }
    // `frames` is filled while the page runs, so it is printed last, when it holds what all the
    // states have sent. One size is enough to show them.
    if (size === 'phone') console.log([name, ...frames].join('\n    '));
    await context.close();
  }
}

/** All states of the samples side by side, one sample a row. */
async function putSheet(browser: Browser, names: string[], size: string): Promise<void> {
  const rows = names.map(name => {
    const files = ['', '-answered', '-checked'].map(state => `${name}-${size}${state}.png`);
    // Samples without taps or an answer lack those pictures, so missing files are left out. The
    // others are embedded as data, since a page made by `setContent` has no folder to load them
    // from.
    const pictures = files
      .map(file => join(folder, file))
      .filter(file => existsSync(file))
      .map(file => `<img src="data:image/png;base64,${readFileSync(file, 'base64')}">`);
    return `<section><h2>${name}</h2>${pictures.join('')}</section>`;
  });
  // Wide enough for one row of three: each picture takes 390 + 2 × 4 = 398 pixels, together 1194,
  // and the body's default margins add 16.
  const page = await browser.newPage({ viewport: { width: 1230, height: 600 } });
  await page.setContent(
    `<style>body{background:#ccc}img{width:390px;margin:4px;vertical-align:top}</style>${rows.join('')}`,
  );
  await page.screenshot({ path: join(folder, `sheet-${size}.png`), fullPage: true });
  await page.close();
}

async function shots(wanted: string[]): Promise<void> {
  mkdirSync(folder, { recursive: true });
  const pages = await loadPages();
  // Without names every sample is taken; otherwise those that begin with at least one of the given
  // words.
  const names = Object.keys(pages.samples).filter(
    name => wanted.length === 0 || wanted.some(start => name.startsWith(start)),
  );
  if (names.length === 0) console.error(`No such sample: ${wanted.join(', ')}`);
  const browser = await launchBrowser();
  // The three workers take from this one list. `shift` runs without a pause between looking and
  // removing, so no sample is drawn twice. It is a copy because `names` is still needed whole for
  // the sheets.
  const left = [...names];
  const work = async () => {
    for (let name = left.shift(); name; name = left.shift()) {
      // Caught for each sample, so that a worker goes on with the next one; the exit code still
      // tells of the failure.
      await shoot(browser, pages, name).catch(error => {
        console.error(`${name}: ${error.message}`);
        process.exitCode = 1;
      });
    }
  };
  await Promise.all([work(), work(), work()]);
  // Only after all workers are done, because the sheets read the pictures back from the disk.
  for (const size of Object.keys(SIZES)) await putSheet(browser, names, size);
  await browser.close();
  console.log('screenshots/pages: the sheets show all of them');
}

async function serve(): Promise<void> {
  const port = await freePort(4080);
  const server = createServer(async (request, response) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    // Assets come first: the many requests of one page for them must not each start a build.
    if (serveAsset(pathname, response)) return;
    // Built anew each time: save a file, reload, look.
    const pages = await loadPages().catch(() => undefined);
    const sample = pages?.samples[searchParams.get('sample') ?? ''];
    response.setHeader('content-type', 'text/html; charset=utf-8');
    if (!pages) return response.end('<p>The sources have a fault: see the terminal.</p>');
    if (pathname === '/page' && sample) {
      // The document is served from `/page`, so the base sends its relative links to `/web/`,
      // where `serveAsset` answers. The bridge hands frames to the surrounding workbench and
      // stands first in the head, before any script of the page can post one.
      const start =
        '<base href="/web/"><script>window.ReactNativeWebView={postMessage:frame=>parent.report(frame)}</script>';
      return response.end(pages.documentOf(sample).replace('<head>', () => `<head>${start}`));
    }
    const records = Object.entries(pages.samples).map(([name, { answer, commands = [] }]) => {
      const usual = [
        { key: 'LockAnswer', value: true },
        { key: 'LockAnswer', value: false },
        { key: 'ToggleExpain', value: true },
        { key: 'Dimiss', value: null },
      ];
      // The sample's own answer and commands come before the usual ones. They are encoded here
      // because the workbench gets plain data and can't call `encodeCommand`.
      const all = [
        ...(answer ? [{ key: 'ShowAnswer', value: answer }] : []),
        ...commands,
        ...usual,
      ];
      return [name, all.map(({ key, value }) => pages.encodeCommand(key, value))];
    });
    const data = JSON.stringify(Object.fromEntries(records)).replaceAll('<', '\\u003c');
    const workbench = readFileSync(join(import.meta.dirname, 'workbench.html'), 'utf8');
    // A function as replacement, since `replace` would treat a `$&` or `$'` in the data as a
    // pattern.
    response.end(workbench.replace('/*SAMPLES*/', () => `window.samples=${data}`));
  });
  server.listen(port, '127.0.0.1', () => console.log(`http://localhost:${port}`));
}

const [first, ...names] = process.argv.slice(2);
// Names count only after `--shots`; any other first argument, or none, starts the workbench.
await (first === '--shots' ? shots(names) : serve());
