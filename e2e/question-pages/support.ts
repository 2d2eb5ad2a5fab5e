import { test as base, expect, type Page } from '@playwright/test';
import { loadPages, type Pages, type Sample } from '../../tools/page/load.ts';
import { type OpenedPage, openSample } from '../../tools/page/open.ts';

type Open = (name: string, changes?: Partial<Sample>) => Promise<OpenedPage>;

const PHONE = { width: 390, height: 844 };

/**
 * `open` shows a sample question, whole or with changes, and returns its frames. Tests share one
 * browser page: each question is a document of its own. Whoever changes the browser itself says
 * `test.use({ ownPage: true })`. With `intoWaitingPage` the question is put into a page whose
 * libraries have started.
 */
export const test = base.extend<
  { open: Open; ownPage: boolean; intoWaitingPage: boolean },
  { pages: Pages; sharedPage: Page }
>({
  ownPage: [false, { option: true }],
  intoWaitingPage: [false, { option: true }],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from the pattern
  pages: [async ({}, use) => use(await loadPages()), { scope: 'worker' }],
  sharedPage: [
    async ({ browser }, use) => {
      const context = await browser.newContext({ viewport: PHONE, hasTouch: true });
      await use(await context.newPage());
      await context.close();
    },
    { scope: 'worker' },
  ],
  page: async ({ browser, ownPage, sharedPage }, use) => {
    if (!ownPage) {
      if (sharedPage.viewportSize()?.height !== PHONE.height)
        await sharedPage.setViewportSize(PHONE);
      return use(sharedPage);
    }
    const context = await browser.newContext({ viewport: PHONE, hasTouch: true });
    await use(await context.newPage());
    await context.close();
  },
  open: async ({ page, pages, intoWaitingPage }, use) => {
    const failures: string[] = [];
    const note = (error: Error) => failures.push(error.message);
    page.on('pageerror', note);
    await use((name, changes) => {
      const sample = pages.samples[name];
      if (!sample) throw new Error(`No sample question “${name}”.`);
      return openSample(page, pages, { ...sample, ...changes }, intoWaitingPage);
    });
    page.off('pageerror', note);
    // A page script that breaks off leaves undone what stands behind it.
    expect(failures).toEqual([]);
  },
});

export { expect };

/** As phones do that darken pages by themselves. Only for a page of its own. */
export const darken = async (page: Page): Promise<void> => {
  const browser = await page.context().newCDPSession(page);
  await page.emulateMedia({ colorScheme: 'dark' });
  await browser.send('Emulation.setAutoDarkModeOverride', { enabled: true });
  // The web view's own ground.
  const color = { r: 18, g: 18, b: 18, a: 1 };
  await browser.send('Emulation.setDefaultBackgroundColorOverride', { color });
};

/** The frames' keys and values. */
export const read = (frames: string[]): [string, unknown][] =>
  frames.map(frame => {
    const [key = '', value = 'undefined'] = frame.split(/---(.*)/s);
    return [key, value === 'undefined' ? undefined : JSON.parse(value)];
  });
