/**
 * Draws the shared widgets in a browser and keeps pictures of them, for eyes only:
 * npm run node tools/gallery/shots.ts [start of the sections' names] [folder, else /tmp/gallery]
 */
import { join } from 'node:path';
import { launchBrowser } from '../lib/browser.ts';
import { buildGallery, origin, serveGallery } from './page.ts';

const [only, folder = '/tmp/gallery'] = process.argv.slice(2);
const built = join(folder, 'page');
await buildGallery(built);

const browser = await launchBrowser(
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
);

const draw = async (width: number, height: number, mode: 'light' | 'dark') => {
  const page = await browser.newPage({
    viewport: { width, height },
    deviceScaleFactor: 1.5,
    hasTouch: true,
  });
  // Warnings count too; only the missing development server is no news.
  page.on('console', message => {
    const text = message.text();
    if (!/^(WebSocket|%cDownload)/.test(text)) console.log(`${width} ${mode}: ${text}`);
  });
  page.on('pageerror', error => console.error(error));
  await serveGallery(page, built);
  // Outside players can't be reached here: a sign stands in for them.
  await page.route(/^https:\/\/(www\.youtube|player\.vimeo)\.com\//, route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<body style="color:#fff;background:#334"><h1>▶ ${new URL(route.request().url()).pathname}`,
    }),
  );
  await page.goto(`${origin}/?${mode}`);
  const sections: string[] = await page.evaluate('window.sections');
  for (const section of sections.filter(name => !only || name.startsWith(only))) {
    // Players don't follow the colour mode.
    if (mode === 'dark' && section.startsWith('practice-')) continue;
    await page.evaluate(`window.show('${section}')`);
    await page.waitForTimeout(
      section.startsWith('shared-video') ? 6000 : section.startsWith('practice-') ? 3500 : 1500,
    );
    const path = join(folder, `${section}-${width}-${mode}.png`);
    await page.screenshot({ path, fullPage: true });
    if (section === 'headers') {
      for (const [index, control] of (await page.locator('[aria-expanded]').all()).entries()) {
        if (index > 2) break;
        await control.click();
        await page.waitForTimeout(300);
        await page.screenshot({ path: path.replace('headers', `menu${index}`) });
        await page.mouse.click(5, height - 5);
      }
    }
  }
  await page.close();
};

try {
  await Promise.all([
    draw(390, 844, 'light'),
    draw(360, 780, 'light'),
    draw(390, 844, 'dark'),
    draw(820, 1180, 'light'),
    draw(820, 1180, 'dark'),
  ]);
} finally {
  await browser.close();
}
