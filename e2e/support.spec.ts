import { expect } from '@playwright/test';
import { expectSeen, test } from './support.ts';

const box = 'position: absolute; width: 200px; height: 40px; top: 100px;';
const word = (style = '') => `<p id="word" style="${box} ${style}">Xin chào</p>`;

test('what no eye could see fails, whatever the browser calls visible', async ({ page }) => {
  const pages: [html: string, why: string][] = [
    [word(), ''],
    [`<button style="${box}"><span id="word">Xin chào</span></button>`, ''],
    [`<div style="opacity: 0"><div>${word()}</div></div>`, 'transparent'],
    [word('top: 2000px'), 'off screen'],
    [`<div style="${box} overflow: hidden">${word('top: 60px')}</div>`, 'off screen'],
    [`${word()}<div style="${box} height: 400px; background: white"></div>`, 'covered'],
    [`<div style="opacity: 0"><iframe srcdoc='${word()}'></iframe></div>`, 'transparent'],
  ];
  for (const [html, why] of pages) {
    await page.setContent(html);
    const inFrame = html.includes('iframe');
    const element = (inFrame ? page.frameLocator('iframe') : page).locator('#word');
    await expect(element).toBeVisible();
    const failure = await expectSeen(element, why ? 500 : undefined).then(() => '', String);
    expect(failure, html).toContain(why);
    expect(failure === '', html).toBe(why === '');
  }
});
