import { test as base, expect, type Page } from '@playwright/test';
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

/** Saves a picture of the page as screenshots/NAME-phone.png or NAME-tablet.png. */
export async function shot(page: Page, name: string) {
  const path = `screenshots/${name}-${test.info().project.name}.png`;
  await page.screenshot({ path, animations: 'disabled' });
}
