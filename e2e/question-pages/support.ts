import { test as base } from '@playwright/test';
import { loadPages, type Pages, type Sample } from '../../tools/page/load.ts';
import { type OpenedPage, openSample } from '../../tools/page/open.ts';

type Open = (name: string, changes?: Partial<Sample>) => Promise<OpenedPage>;

/** `open` shows a sample question, whole or with changes, and returns its frames. */
export const test = base.extend<{ open: Open }, { pages: Pages }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from the pattern
  pages: [async ({}, use) => use(await loadPages()), { scope: 'worker' }],
  open: ({ page, pages }, use) =>
    use((name, changes) => {
      const sample = pages.samples[name];
      if (!sample) throw new Error(`No sample question “${name}”.`);
      return openSample(page, pages, { ...sample, ...changes });
    }),
});

export { expect } from '@playwright/test';

/** The frames' keys and values. */
export const read = (frames: string[]): [string, unknown][] =>
  frames.map(frame => {
    const [key = '', value = 'undefined'] = frame.split(/---(.*)/s);
    return [key, value === 'undefined' ? undefined : JSON.parse(value)];
  });
