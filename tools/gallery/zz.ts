/*
 * Builds the gallery once and photographs it in dark mode at two viewport sizes, with a fresh page
 * for each. On that page it opens chapter 3 and then chapter 5 of the course list, so the second
 * picture follows from both taps, and it ends with the drawings. Fixed waits let each change
 * settle before the picture.
 */
import { chromium } from '@playwright/test';
import { browserFlags, findBrowser } from '../lib/browser.ts';
import { buildGallery, origin, serveGallery } from './page.ts';

await buildGallery('/tmp/g13/p2');
const browser = await chromium.launch({ executablePath: findBrowser(), args: browserFlags });
for (const [w, h] of [
  [390, 844],
  [360, 640],
] as const) {
  const page = await browser.newPage({ viewport: { width: w, height: h }, hasTouch: true });
  page.on('pageerror', e => console.log(e));
  page.on('console', m => console.log(m.text().slice(0, 200)));
  await serveGallery(page, '/tmp/g13/p2');
  await page.goto(`${origin}/?dark`);
  await page.evaluate(`window.show('shared-course')`);
  await page.waitForTimeout(1500);
  // A string matches part of a text, and click fails if several elements match, so the full stop
  // belongs to the search.
  await page.getByText('Chương 3.').click();
  await page.waitForTimeout(2500);
  await page.screenshot({ path: `/tmp/g13/course1-${w}.png` });
  await page.getByText('Chương 5.').click();
  await page.waitForTimeout(2500);
  await page.screenshot({ path: `/tmp/g13/course2-${w}.png` });
  await page.evaluate(`window.show('shared-drawings')`);
  await page.waitForTimeout(1500);
  await page.screenshot({ path: `/tmp/g13/draw-${w}.png` });
}
await browser.close();
