/** Every road from the first screen to a session, and the text messages that help who has none. */
import type { Page } from '@playwright/test';
import {
  expect,
  expectSeen,
  fillSignIn,
  home,
  openSignIn,
  passwordField,
  shot,
  signOut,
  test,
} from './support.ts';

const LOGIN = '/oauth/api/account/login';

const dialog = (page: Page) => page.getByRole('alertdialog');
const framed = (page: Page, name: string) =>
  page.frameLocator('iframe').getByRole('link', { name });
const choose = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).click();

test('the intro is swiped through and leads to the form', { tag: '@tablet' }, async ({ page }) => {
  await page.goto('/');
  const last = page.getByRole('heading', { name: 'Học tập thích ứng' });
  await expect(last).not.toBeInViewport();
  await shot(page, 'intro');
  await last.evaluate(node => node.scrollIntoView());
  await expect(last).toBeInViewport();
  await openSignIn(page);
  await shot(page, 'sign-in');
});

test('the back button of a phone leaves the app only from the intro, and asks first', async ({
  page,
}) => {
  const pressBack = () =>
    page.evaluate(() =>
      (window as unknown as { __velmora: { pressBack(): void } }).__velmora.pressBack(),
    );
  await openSignIn(page);
  await pressBack();
  await expect(dialog(page)).toBeHidden();
  await expect(passwordField(page)).toBeHidden();
  await pressBack();
  await expect(dialog(page)).toContainText('Bạn có muốn thoát ứng dụng không ?');
});

test('empty fields say so and send nothing', async ({ page, standIn }) => {
  await openSignIn(page);
  await choose(page, 'Đăng nhập');
  const userName = page.getByText('Tên đăng nhập không được để trống');
  await expect(userName).toBeVisible();
  await expect(page.getByText('Mật khẩu không được để trống')).toBeVisible();
  await page.getByLabel('Tên đăng nhập').fill(' ');
  await expect(userName).toBeHidden();
  await choose(page, 'Đăng nhập');
  expect(standIn.log.to(LOGIN)).toEqual([]);
});

test('the form moves on by keyboard, and keeps what it was asked to remember', async ({
  page,
  standIn,
}) => {
  await openSignIn(page);
  await page.getByLabel('Tên đăng nhập').click();
  await page.keyboard.type(' lop9 ');
  await page.keyboard.press('Enter');
  await expect(passwordField(page)).toBeFocused();
  await page.keyboard.type('velmora');
  await page.getByRole('checkbox', { name: 'Ghi nhớ' }).click();
  await choose(page, 'Đăng nhập');
  await expectSeen(home(page));
  expect(standIn.log.to(LOGIN).map(({ body }) => body)).toEqual([
    {
      userName: ' lop9 ',
      loginType: 'Username',
      phoneNumber: ' lop9 ',
      password: 'velmora',
      rememberMe: true,
      openApp: 'VELMORA',
    },
  ]);
  await signOut(page);
  await choose(page, 'Đăng nhập');
  await expect(page.getByLabel('Tên đăng nhập')).toHaveValue(' lop9 ');
  await expect(passwordField(page)).toHaveValue('velmora');
});

for (const [provider, os, cancelled] of [
  ['Google', 'android', undefined],
  ['Apple', 'ios', 'The user canceled the authorization attempt'],
] as const) {
  test(`${provider}: turned back, refused, signed in`, async ({ page, standIn }) => {
    await openSignIn(page, `/?os=${os}`);
    await choose(page, `Đăng nhập bằng ${provider}`);
    await choose(page, 'Huỷ');
    if (cancelled) {
      await expect(dialog(page)).toContainText(cancelled);
      await choose(page, 'OK');
    }
    await expect(dialog(page)).toBeHidden();

    await choose(page, `Đăng nhập bằng ${provider}`);
    await choose(page, 'Mã bị từ chối');
    await expect(dialog(page)).toContainText('Mã đăng nhập không hợp lệ');
    await choose(page, 'OK');

    await choose(page, `Đăng nhập bằng ${provider}`);
    await choose(page, 'Minh An');
    await expectSeen(home(page));
    const states = standIn.log
      .to(`sso/${provider.toLowerCase()}/receive-code`)
      .map(({ query }) => new URLSearchParams(query).get('state') ?? '');
    expect(new Set(states).size).toBe(2);
    for (const state of states) {
      expect(atob(state)).toMatch(new RegExp(`^[A-Za-z0-9]{9}\\|${os}\\|VELMORA$`));
    }
  });
}

for (const [name, button] of [
  ['Microsoft', 'Đăng nhập bằng Microsoft'],
  ['the city', 'Đăng nhập bằng Sở GD TPHCM'],
] as const) {
  test(`the page of ${name}: a teacher is refused, a pupil signs in`, async ({ page }) => {
    await openSignIn(page);
    await choose(page, button);
    await framed(page, 'Cô Thu Hà').click();
    await expect(dialog(page)).toContainText('dành cho app giáo viên');
    await choose(page, 'OK');
    // Microsoft's page is closed by now, the city's is still there.
    if (name === 'Microsoft') await choose(page, button);
    await framed(page, 'Minh An').click();
    await expectSeen(home(page));
  });
}

test('a city page that cannot be had leaves the way back', async ({ page, standIn }) => {
  standIn.faults.add({ path: '/sign-on/city/*', status: 503 });
  await openSignIn(page);
  await choose(page, 'Đăng nhập bằng Sở GD TPHCM');
  await expect(page.getByText('Đăng nhập HCMEDU')).toBeVisible();
  await expect(page.getByLabel('Đang tải')).toBeHidden();
  await page.getByRole('button', { name: 'Quay lại' }).last().click();
  await fillSignIn(page, 'lop9');
  await expectSeen(home(page));
});

test('a phone number leads to the message that resets a password', { tag: '@tablet' }, async ({
  page,
}) => {
  await openSignIn(page);
  await page.getByText('Quên mật khẩu?').click();
  const phone = page.getByLabel('Số điện thoại');
  const search = page.getByRole('button', { name: 'Tìm kiếm tài khoản' });
  await expect(phone).toBeVisible();
  await expect(search).toBeHidden();
  await phone.fill('+84100000001');
  await search.click();
  await expect(page.getByText('Số điện thoại không hợp lệ')).toBeVisible();

  await phone.fill('0999999999');
  await search.click();
  await expect(page.getByText('Số điện thoại chưa đăng ký!')).toBeVisible();
  await expect(search).toBeHidden();

  await phone.fill('0100000001');
  await search.click();
  await choose(page, 'Gia Hân');
  await expect(page.getByText('VELMORA MK HAN3 gửi 0000')).toBeVisible();
  await expect(page.getByText('đăng ký của bạn 0100000001')).toBeVisible();
  await shot(page, 'reset-by-sms');

  await page.evaluate(() => {
    window.open = address => {
      window.name = String(address);
      return null;
    };
  });
  await choose(page, 'Gửi ngay');
  await expect(passwordField(page)).toBeVisible();
  expect(await page.evaluate(() => window.name)).toBe('sms:0000?body=VELMORA MK HAN3');
});

test('the sign-up guide goes back to the intro', async ({ page }) => {
  await openSignIn(page);
  await page.getByText('Chưa có tài khoản? Đăng ký').click();
  await expect(page.getByText('VELMORA DK gửi 0000')).toBeVisible();
  await page.getByRole('button', { name: 'Quay lại' }).last().click();
  await expectSeen(page.getByRole('heading', { name: 'Nền tảng học tập' }));
});
