// Draws every app icon from mark.svg: npm run node src/asserts/appIcon/render.mjs
import { readFile } from 'node:fs/promises';
import { launchBrowser } from '../../../tools/lib/browser.ts';

const onBlue = '.left path:first-child { fill: #fff } .left .vein { stroke: #2B4182 }';
const outline = 'path:first-child { fill: #fff } .vein { display: none }';

// `share` is how much of the width the mark takes. Android may cut all but the middle 61 %.
const pictures = [
  { name: 'icon', size: 1024, share: 0.7, background: '#2B4182', css: onBlue },
  { name: 'adaptive-foreground', size: 1024, share: 0.44, css: onBlue },
  { name: 'adaptive-monochrome', size: 1024, share: 0.44, css: outline },
  { name: 'notification', size: 192, share: 0.9, css: outline },
  { name: 'splash', size: 768, share: 0.6 },
  { name: 'favicon', size: 96, share: 0.96 },
];

const mark = await readFile(new URL('mark.svg', import.meta.url), 'utf8');
const browser = await launchBrowser();
for (const { name, size, share, background = 'transparent', css = '' } of pictures) {
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  await page.setContent(`<style>
    body { margin: 0; height: 100vh; display: grid; place-items: center; background: ${background} }
    svg { width: ${share * 100}% }
    ${css}
  </style>${mark}`);
  const path = new URL(`${name}.png`, import.meta.url).pathname;
  await page.screenshot({ path, omitBackground: background === 'transparent' });
  await page.close();
}
await browser.close();
