/** The signed-in frame and the home tab, one road for each kind of account. */
import type { Page } from '@playwright/test';
import { expect, home, shot, signIn, signOut, test } from './support.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const testCards = (page: Page) =>
  page.getByRole('button', { name: /^Kiểm tra (15 phút|giữa|cuối)/ });
const dialog = (page: Page) => page.getByRole('alertdialog');

const tabs = (page: Page) =>
  page
    .getByRole('tablist')
    .getByRole('tab')
    .evaluateAll(all => all.map(one => one.getAttribute('aria-label')));

/** A screen that is yet to come says so, and leaves the pupil where they are. */
const expectNotice = async (page: Page) => {
  await expect(dialog(page)).toContainText('Tính năng đang phát triển');
  await button(page, 'OK').click();
};

const enterCode = async (page: Page, code: string) => {
  await button(page, 'Nhập mã bài học').click();
  await page.getByLabel('Mã bài học', { exact: true }).fill(code);
  await button(page, 'Vào học').click();
};

test('a pupil who learns alone', async ({ page, standIn }) => {
  test.slow();
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  expect(await tabs(page)).toEqual(['Trang chủ', 'Tự học', 'Velmora Plus', 'Học online']);
  await expect(button(page, 'Nhiều hơn')).toBeVisible();
  await expect(button(page, 'Kiểm tra 15 phút: Đường tròn')).toBeAttached();
  await shot(page, 'home');

  await test.step('all subjects', async () => {
    await button(page, 'Nhiều hơn').click();
    await expect(page.getByRole('heading', { name: 'Bạn muốn học gì hôm nay ?' })).toBeVisible();
    await shot(page, 'subjects');
    await button(page, 'Quay lại').click();
  });

  await test.step('the tests of another subject', async () => {
    await tab(page, 'Vật lí').click();
    await expect(button(page, 'Kiểm tra 15 phút: Đường tròn')).toBeHidden();
    await expect(testCards(page)).toHaveCount(5);
  });

  await test.step('a lesson code leads to a test', async () => {
    await enterCode(page, 'sai');
    await expect(dialog(page)).toContainText('Mã code không đúng');
    await button(page, 'OK').click();
    await shot(page, 'lesson-code');
    await button(page, 'Thoát').click();
    await enterCode(page, 'THI9');
    await expectNotice(page);
    await enterCode(page, 'kt9');
    await expect(page.getByRole('heading', { name: 'HƯỚNG DẪN LÀM BÀI KIỂM TRA' })).toBeVisible();
    await shot(page, 'test-guide');
    await button(page, 'Bắt đầu').click();
    await expect(home(page)).toBeHidden();
    expect(standIn.log.to('/main/api/tests/start/KT-TOAN-C9-1')).toHaveLength(1);
  });
});

test('a pupil of a school finds their own tabs and menu, and signs out without a network', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'truong9');
  await expect(page.getByText('Xin chào Bảo Ngọc!')).toBeVisible();
  expect(await tabs(page)).toEqual([
    'Trang chủ',
    'Lớp học số',
    'Tự học',
    'Velmora Plus',
    'Cuộc thi',
  ]);
  await tab(page, 'Tự học').click();
  await expect(button(page, 'Tự luyện')).toBeVisible();
  await shot(page, 'shelf');
  await tab(page, 'Trang chủ').click();

  await button(page, 'Mở menu').click();
  await expect(button(page, 'Lớp học trực tuyến')).toBeVisible();
  await expect(button(page, 'Đổi lớp học')).toBeHidden();
  await shot(page, 'menu');
  await button(page, 'Kiểm tra cập nhật').click();
  await expect(page.getByText('Bạn đã cập nhật')).toBeVisible();
  await button(page, 'Đóng').click();

  standIn.faults.add({ path: '/*', drop: 'request' });
  await signOut(page);
  await expect(page.getByRole('heading', { name: 'Nền tảng học tập' })).toBeVisible();
  await expect.poll(() => standIn.log.to('account/sign-out-byid').length).toBeGreaterThan(0);
});

test('a new pupil chooses a grade and gets its subjects', async ({ page }) => {
  await signIn(page, 'moi');
  await expect(page.getByText('Lớp học hiện tại')).toBeVisible();
  await expect(button(page, 'Quay lại')).toBeHidden();
  await expect(button(page, 'CẬP NHẬT')).toBeDisabled();
  await page.getByRole('radio', { name: 'Lớp 8' }).click();
  await shot(page, 'grades');
  await button(page, 'CẬP NHẬT').click();
  await expect(page.getByText('Xin chào Hải Đăng!')).toBeVisible();
  await expect(button(page, 'Toán').or(button(page, 'Nhiều hơn')).first()).toBeVisible();
  await expect(testCards(page)).toHaveCount(5);
});
