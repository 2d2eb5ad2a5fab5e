/** The frame of the app on odd devices, odd replies and odd moments. */
import type { Page } from '@playwright/test';
import {
  command,
  expect,
  expectSeen,
  fillSignIn,
  home,
  openSignIn,
  passwordField,
  shot,
  signIn,
  test,
} from './support.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const openRules = (page: Page) =>
  button(page, /^Kiểm tra (15 phút|giữa|cuối)/)
    .first()
    .click();
const rules = (page: Page) => page.getByRole('heading', { name: 'HƯỚNG DẪN LÀM BÀI KIỂM TRA' });

for (const days of [10, -10]) {
  test(`a phone whose clock is ${days} days off keeps its session`, async ({ page }) => {
    await page.clock.install({ time: Date.now() + days * 86_400_000 });
    await signIn(page, 'lop9');
    await expect(home(page)).toBeVisible();
    await page.reload();
    await expect(home(page)).toBeVisible();
  });
}

test("the browser's own button goes one screen back and asks where the player asks", async ({
  page,
}) => {
  await signIn(page, 'lop9');
  await openRules(page);
  await expect(rules(page)).toBeVisible();
  // It takes no press while it comes.
  await page.waitForTimeout(500);
  await page.goBack();
  await expect(rules(page)).toBeHidden();
  await expectSeen(home(page));

  await button(page, 'Nhiều hơn').click();
  // The home tab may show the same subject.
  await expectSeen(page.getByRole('heading', { name: 'Bạn muốn học gì hôm nay ?' }));
  await button(page, 'Toán').last().click();
  await button(page, 'Đường tròn').click();
  await button(page, 'Đường tròn: vận dụng').click();
  await expect(page.getByText('Số câu đúng')).toBeVisible();
  await button(page, /^(Bắt đầu|Làm lại|Tiếp tục)$/).click();
  await expect(button(page, 'BỎ QUA')).toBeVisible();

  await page.goBack();
  await expect(page.getByText('Tạm dừng')).toBeVisible();
  // This page can only be left by its own buttons.
  await page.goBack();
  await page.waitForTimeout(500);
  await expect(page.getByText('Tạm dừng')).toBeVisible();
  await button(page, 'Thoát').click();
  await expect(button(page, 'Đường tròn: vận dụng')).toBeVisible();

  // The chosen subject took the place of the list of subjects. The first tab stays where it was scrolled.
  const firstTab = page.getByRole('tab', { name: 'Trang chủ', selected: true });
  for (const below of [button(page, 'Đường tròn'), firstTab]) {
    await page.goBack();
    await expectSeen(below);
  }
});

test('the button asks in a player also where the browser forgets which entry it shows', async ({
  page,
}) => {
  // As Firefox does, once the address was opened again.
  await page.addInitScript(() =>
    Object.defineProperty(Object.getPrototypeOf(Object(window).navigation), 'currentEntry', {
      get: () => null,
    }),
  );
  await signIn(page, 'lop9');
  await expectSeen(home(page));
  const practice = { problemCode: 'TOAN-C9-1-3', typeApp: 'Velmora' };
  await command(page, 'navigate', 'PracticeCorePlaying', practice);
  await expectSeen(button(page, 'BỎ QUA'));
  for (const _ of [1, 2, 3]) {
    await page.goBack();
    await page.waitForTimeout(500);
    await expectSeen(page.getByText('Tạm dừng'));
  }
});

test("the app's own step back never leads out of it, even while another one is under way", async ({
  page,
}) => {
  await signIn(page, 'lop9');
  await page.goto('/?again');
  await openRules(page);
  await expect(rules(page)).toBeVisible();
  await page.waitForTimeout(500);
  // A reload turns a step that had begun before it into such a slow one.
  await page.route(/\/$/, async route => {
    await new Promise(resolve => setTimeout(resolve, 3_000));
    await route.continue();
  });
  await page.evaluate(() => {
    const { pressBack } = (window as unknown as { __velmora: { pressBack: () => void } }).__velmora;
    setTimeout(() => history.go(-2));
    setTimeout(pressBack, 500);
  });
  await page.waitForTimeout(4_000);
  await expectSeen(home(page));
});

test('a link opened over the rules of a test can be followed', async ({ page }) => {
  await signIn(page, 'lop9');
  await openRules(page);
  await expect(rules(page)).toBeVisible();
  await command(page, 'openLink', 'https://velmora.example/tests/step/KT-TOAN-C9-1', 'Ôn tập');
  await page.waitForTimeout(600);
  await shot(page, 'link-over-rules');
  await button(page, 'Đi tới').click();
  await expect(rules(page)).toBeHidden();
  await expect(button(page, 'Nộp bài')).toBeVisible();
});

test('odd records in a reply harm no screen', async ({ page, standIn }) => {
  await page.route('**/api/my-course/category/*', async route => {
    const url = route.request().url().replace(':4010', `:${standIn.port}`);
    const reply = await (await route.fetch({ url })).json();
    const data = reply.data.map((category: { data: object[] }) => ({
      ...category,
      data: category.data.map(course => ({ ...course, hashtags: null })),
    }));
    await route.fulfill({ json: { ...reply, data: [null, ...data] } });
  });
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  const course = button(page, /./).filter({ hasText: 'bài học' }).first();
  await course.scrollIntoViewIfNeeded();
  await course.click();
  await expectSeen(page.getByRole('heading', { name: 'Toán AMC' }));
});

test('a pupil without a grade chooses one, whatever key is pressed', async ({ page }) => {
  await openSignIn(page);
  await fillSignIn(page, 'moi');
  await expect(passwordField(page)).toBeHidden();
  await expect(button(page, 'CẬP NHẬT')).toBeVisible();
  await command(page, 'pressBack');
  await page.waitForTimeout(500);
  await expect(button(page, 'CẬP NHẬT')).toBeVisible();
});
