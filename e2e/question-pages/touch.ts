import type { Locator, Page } from '@playwright/test';

const centre = async (element: Locator) => {
  await element.scrollIntoViewIfNeeded();
  const box = await element.boundingBox();
  if (!box) throw new Error('It has no place on the page.');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
};

/**
 * A finger takes the first element to the middle of the second, or as far as `by` says. `meanwhile`
 * happens before it lets go.
 */
export async function drag(
  page: Page,
  from: Locator,
  to: Locator,
  by = { x: 0, y: 0 },
  meanwhile?: () => Promise<unknown>,
): Promise<void> {
  const start = await centre(from);
  const middle = await centre(to);
  const end = { x: middle.x + by.x, y: middle.y + by.y };
  const browser = await page.context().newCDPSession(page);
  const touch = (type: string, ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type: type as 'touchStart', touchPoints });
  await touch('touchStart', start);
  for (let step = 1; step <= 8; step += 1) {
    const part = step / 8;
    await touch('touchMove', {
      x: start.x + (end.x - start.x) * part,
      y: start.y + (end.y - start.y) * part,
    });
  }
  await meanwhile?.();
  await touch('touchEnd');
  await browser.detach();
}
