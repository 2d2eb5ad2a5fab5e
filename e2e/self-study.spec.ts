/** The roads of the self-study area: to a finished practice, and to the result of a test. */
import type { Page } from '@playwright/test';
import { expect, home, shot, signIn, test } from './support.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/** The screen on top: those below it stay in the page. */
const question = (page: Page) => page.frameLocator('iframe').last();

const openShelf = async (page: Page, entry: string) => {
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  await page.getByRole('tab', { name: 'Tự học' }).click();
  await button(page, entry).click();
};

test('a subject, its textbook, a chapter, a practice to its end', async ({ page, standIn }) => {
  test.slow();
  await openShelf(page, 'Tự luyện');
  await expect(heading(page, 'Bạn muốn luyện tập gì hôm nay ?')).toBeVisible();
  await expect(page.getByText('6 Học phần')).toBeVisible();
  await page.waitForTimeout(2_000);
  await shot(page, 'practice-subjects');

  await button(page, 'Toán').last().click();
  await expect(button(page, 'Đường tròn')).toBeVisible();
  await page.waitForTimeout(1_500);
  await shot(page, 'practice-chapters');
  await page.getByRole('combobox', { name: 'Bộ sách' }).click();
  await shot(page, 'practice-books');
  await page.getByRole('menuitem', { name: 'Cánh diều' }).click();
  await expect(page.getByRole('combobox', { name: 'Bộ sách: Cánh diều' })).toBeVisible();
  await page.waitForTimeout(1_000);

  await button(page, 'Đường tròn').click();
  await expect(heading(page, 'Đường tròn')).toBeVisible();
  await page.waitForTimeout(1_500);
  await shot(page, 'practice-problems');
  await button(page, 'Đường tròn: vận dụng').click();
  await expect(page.getByText('Số câu đúng')).toBeVisible();
  await page.waitForTimeout(1_000);
  await shot(page, 'practice-info');
  await button(page, /^(Bắt đầu|Làm lại|Tiếp tục)$/).click();

  await expect(button(page, 'BỎ QUA')).toBeVisible();
  while (!(await button(page, 'KẾT THÚC').isVisible())) {
    await question(page).locator('.option').nth(1).click();
    await button(page, 'TRẢ LỜI').click();
    await expect(button(page, /^(CÂU TIẾP THEO|KẾT THÚC)$/)).toBeVisible();
    if (await button(page, 'KẾT THÚC').isVisible()) break;
    await button(page, 'CÂU TIẾP THEO').click();
    await expect(button(page, 'BỎ QUA')).toBeVisible();
  }
  await button(page, 'KẾT THÚC').click();
  await expect(page.getByText('Bạn đã hoàn thành bài luyện')).toBeVisible();
  await button(page, 'Thoát').click();

  // The list shows what was just done.
  await expect(button(page, 'Đường tròn: vận dụng')).toContainText('100%');
  expect(standIn.log.to('questions/sendanswer', 'POST').length).toBeGreaterThan(0);
});

test('a filtered list, the guide, a test, its result', async ({ page, standIn }) => {
  test.slow();
  await openShelf(page, 'Kiểm tra');
  await expect(heading(page, 'Làm bài kiểm tra')).toBeVisible();
  await expect(button(page, 'Vật lí').last()).toBeVisible();
  await page.waitForTimeout(2_000);
  await shot(page, 'test-subjects');

  await button(page, 'Toán').last().click();
  await expect(heading(page, 'Đề thi Toán')).toBeVisible();
  await button(page, 'Xem thêm').click();
  await expect(button(page, 'Ôn tập tổng hợp môn Toán: đề số 6')).toBeAttached();
  await shot(page, 'test-list');
  await page.getByRole('combobox', { name: /^Nhóm đề/ }).click();
  await shot(page, 'test-filter');
  await page.getByRole('menuitem', { name: 'Ôn tập tổng hợp' }).click();
  await expect(page.getByRole('button', { name: /^Kiểm tra 15 phút/ })).toHaveCount(0);
  await page.getByRole('combobox', { name: /^Tỉnh thành/ }).click();
  await page.getByRole('menuitem', { name: 'Hà Nội' }).click();
  await expect(page.getByRole('button', { name: /^Ôn tập tổng hợp/ })).toHaveCount(3);
  await page.waitForTimeout(500);
  await shot(page, 'test-filtered');
  const tests = page.getByRole('button', { name: /^Ôn tập tổng hợp/ });
  const fresh = tests.filter({ has: page.getByRole('img', { name: 'Chưa làm' }) }).first();
  const name = await fresh.getAttribute('aria-label');
  await fresh.click();
  await button(page, 'Bắt đầu').click();

  await expect(button(page, 'BỎ QUA')).toBeVisible();
  await page.getByText('Nộp bài').click();
  await button(page, 'Nộp bài').last().click();
  await expect(heading(page, 'Kết quả bài tập')).toBeVisible();
  await button(page, 'Quay lại').last().click();

  const done = button(page, name ?? '');
  await expect(done.getByRole('img', { name: 'Đã làm' })).toBeVisible();
  await done.click();
  await expect(page.getByText('Số lần bỏ qua')).toBeVisible();
  await page.waitForTimeout(1_200);
  await shot(page, 'test-summary');
  await button(page, 'Xem chi tiết').click();
  await expect(tests.first()).toBeHidden();
  expect(standIn.log.to('api/tests/start/')).toHaveLength(1);
});
