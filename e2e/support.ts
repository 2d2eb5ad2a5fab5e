import { test as base, expect, type Page } from '@playwright/test';
import { SAMPLE_PASSWORD } from '../stand-in/account/accounts.ts';
import { type StandIn, startStandIn } from '../stand-in/server.ts';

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
      const standIn = await startStandIn({ staticDir: 'dist', quiet: true });
      await use(standIn);
      await standIn.close();
    },
    { scope: 'worker' },
  ],

  // The build calls its services where every build does by default; only the browser knows that
  // they are elsewhere here. So a running `npm start` is neither disturbed nor met.
  launchOptions: [
    async ({ launchOptions, standIn }, use) => {
      const elsewhere = `--host-resolver-rules=MAP localhost:4010 127.0.0.1:${standIn.port}`;
      await use({ ...launchOptions, args: [...(launchOptions.args ?? []), elsewhere] });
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

export async function fillSignIn(page: Page, userName: string, password = SAMPLE_PASSWORD) {
  await page.getByLabel('Tên đăng nhập').fill(userName);
  await page.getByLabel('Mật khẩu').fill(password);
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
}

/** Opens the app and signs in one of the sample accounts. */
export async function signIn(page: Page, userName: string) {
  await page.goto('/');
  await fillSignIn(page, userName);
  await expect(page.getByLabel('Mật khẩu')).toBeHidden();
}

/** Saves a picture of the page as screenshots/NAME-phone.png or NAME-tablet.png. */
export async function shot(page: Page, name: string) {
  const path = `screenshots/${name}-${test.info().project.name}.png`;
  await page.screenshot({ path, animations: 'disabled' });
}
