import { test as base, expect, type Locator, type Page, type Response } from '@playwright/test';
import { SAMPLE_PASSWORD } from '../stand-in/account/accounts.ts';
import { type StandIn, startStandIn } from '../stand-in/server.ts';
import { servicesAt } from '../tools/lib/browser.ts';

export { expect };

type ForWorker = { standIn: StandIn };
type ForTest = { watched: undefined };

/**
 * `standIn` is the test's own server: fresh sample data each time, `standIn.faults.add(…)` breaks
 * something, `standIn.log.to('account/login')` tells what the app sent. A test fails when the app
 * throws or sends something that no server would take.
 */
export const test = base.extend<ForTest, ForWorker>({
  page: async ({ page }, use) => {
    // Nobody is as fast as a test: the tab's history follows the app in a moment, and a step that is
    // still under way would meet this one.
    for (const name of ['goto', 'goBack', 'reload'] as const) {
      const go = page[name].bind(page) as (...given: unknown[]) => Promise<Response | null>;
      page[name] = async (...given: unknown[]) => {
        await page.waitForFunction('window.__velmora?.historyFollows?.() ?? true');
        return go(...given);
      };
    }
    await use(page);
  },

  standIn: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names out of the pattern.
    async ({}, use) => {
      const standIn = await startStandIn({
        staticDir: process.env.WEB_BUILD ?? 'dist',
        quiet: true,
      });
      await use(standIn);
      await standIn.close();
    },
    { scope: 'worker' },
  ],

  launchOptions: [
    async ({ launchOptions, standIn }, use) => {
      const args = [...(launchOptions.args ?? []), servicesAt(standIn.port)];
      await use({ ...launchOptions, args });
    },
    { scope: 'worker' },
  ],

  watched: [
    async ({ page, standIn }, use) => {
      standIn.reset();
      const thrown: string[] = [];
      page.on('pageerror', error => thrown.push(error.stack ?? error.message));
      await use(undefined);
      expect(thrown, 'errors that nobody caught').toEqual([]);
      const refused = standIn.log.requests
        .filter(({ status, problem }) => problem && (status === 400 || status === 404))
        .map(({ method, path, problem }) => `${method} ${path}: ${problem}`);
      expect(refused, 'requests that the services refused').toEqual([]);
    },
    { auto: true },
  ],
});

/**
 * Why nobody could see the middle of this element, or "". Lives in the page. Frames of our own
 * origin are looked at from outside too. A veil that lets taps through goes unnoticed.
 */
const whyUnseen = (target: Element): string => {
  const name = (node: Element) => {
    const text = (node.getAttribute('aria-label') ?? node.textContent ?? '').trim().slice(0, 40);
    return `<${node.tagName.toLowerCase()}> “${text}”`;
  };
  for (let node: Element | null = target; node; ) {
    const home: Document = node.ownerDocument;
    const view: Window | null = home.defaultView;
    if (!view) return 'left the page';
    const box = node.getBoundingClientRect();
    let [left, top, right, bottom] = [box.left, box.top, box.right, box.bottom];
    let opacity = 1;
    for (let near: Element | null = node; near; near = near.parentElement) {
      const style = view.getComputedStyle(near);
      if (near === node && style.visibility !== 'visible') return `${name(near)} is hidden`;
      opacity *= Number(style.opacity);
      if (opacity < 0.3) return `${name(near)} is transparent`;
      if (near === node || style.overflow === 'visible' || near === home.documentElement) continue;
      const clip = near.getBoundingClientRect();
      left = Math.max(left, clip.left);
      top = Math.max(top, clip.top);
      right = Math.min(right, clip.right);
      bottom = Math.min(bottom, clip.bottom);
    }
    left = Math.max(left, 0);
    top = Math.max(top, 0);
    right = Math.min(right, view.innerWidth);
    bottom = Math.min(bottom, view.innerHeight);
    if (right - left < 1 || bottom - top < 1) return `${name(node)} has no size or is off screen`;
    const hit = home.elementFromPoint((left + right) / 2, (top + bottom) / 2);
    if (!hit?.contains(node) && !node.contains(hit)) {
      return `${name(node)} is covered by ${hit ? name(hit) : 'nothing known'}`;
    }
    node = view.frameElement;
  }
  return '';
};

/**
 * For what a pupil must really see. `toBeVisible` is content with an element that is transparent,
 * off screen or under another one.
 */
export const expectSeen = (element: Locator, timeout?: number) =>
  expect
    .poll(() => element.evaluate(whyUnseen, undefined, { timeout: 5_000 }).catch(String), {
      timeout,
    })
    .toBe('');

/** The form's button, and the one of the intro that leads to it. */
const signInButton = (page: Page) => page.getByRole('button', { name: 'Đăng nhập', exact: true });
export const passwordField = (page: Page) => page.getByLabel('Mật khẩu', { exact: true });

/** Opens the app and goes on to the sign-in form. */
export async function openSignIn(page: Page, address = '/') {
  await page.goto(address);
  await signInButton(page).click();
  await expect(passwordField(page)).toBeVisible();
}

export async function fillSignIn(page: Page, userName: string, password = SAMPLE_PASSWORD) {
  await page.getByLabel('Tên đăng nhập').fill(userName);
  await passwordField(page).fill(password);
  await signInButton(page).click();
}

/** Opens the app and signs in one of the sample accounts. */
export async function signIn(page: Page, userName: string) {
  await openSignIn(page);
  await fillSignIn(page, userName);
  await expect(passwordField(page)).toBeHidden();
}

/** The first tab, as the usual sample pupil sees it. */
export const home = (page: Page) => page.getByText('Xin chào Minh An!');

/** From the home tab, by the menu. */
export async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Mở menu' }).click();
  await page.getByRole('button', { name: 'Đăng xuất' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Có', exact: true }).click();
}

/** Ends the app without a word, as phones do, once the device has the answer to this question. */
export async function endApp(page: Page, number: number) {
  const onDevice = () =>
    page.evaluate(() =>
      Object.entries(localStorage)
        .filter(([key]) => /^@(answers|unsentAnswers)\+/.test(key))
        .map(([, text]) => text)
        .join(),
    );
  await expect.poll(onDevice).toContain(`.${number}"`);
  await page.goto('about:blank');
}

/** The question that the pupil sees. The next one's page may wait under it. */
export const question = (page: Page) => page.frameLocator(QUESTION);
export const QUESTION = 'iframe:not([inert])';

/** Does what no browser offers by itself: see src/platform/browser-commands.ts. */
export const command = (page: Page, name: string, ...values: unknown[]) =>
  page.evaluate(
    ([key, given]) => {
      const commands = (
        window as unknown as { __velmora: Record<string, (...v: unknown[]) => void> }
      ).__velmora;
      commands[key as string]?.(...(given as unknown[]));
    },
    [name, values] as const,
  );

/** As when the pupil goes to another app, and comes back. */
export const hide = (page: Page, hidden: boolean) =>
  page.evaluate(isHidden => {
    Object.defineProperty(document, 'visibilityState', {
      configurable: true,
      value: isHidden ? 'hidden' : 'visible',
    });
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);

/** Saves a picture of the page as screenshots/NAME-phone.png or NAME-tablet.png. */
export async function shot(page: Page, name: string) {
  const path = `screenshots/${name}-${test.info().project.name}.png`;
  await page.screenshot({ path, animations: 'disabled' });
}
