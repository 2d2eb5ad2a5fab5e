import type { Page } from '@playwright/test';
import { command, expect, expectSeen, question, shot, signIn, test } from './support.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const openByCode = async (page: Page) => {
  await button(page, 'Nhập mã bài học').first().click();
  await page.getByLabel('Mã bài học', { exact: true }).fill('THI9');
  await button(page, 'Vào học').click();
};

test('a look', { tag: '@tablet' }, async ({ page }) => {
  test.setTimeout(200_000);
  await signIn(page, 'lop9');
  await openByCode(page);
  await expectSeen(button(page, 'Bắt đầu'));
  await page.waitForTimeout(1000);
  await shot(page, 'mock-start');
  await button(page, 'Bắt đầu').click();
  await page.waitForTimeout(700);
  await shot(page, 'mock-skeleton');
  for (let place = 1; place <= 11; place += 1) {
    await expect(question(page).getByText(`Câu ${place}`, { exact: true })).toBeVisible({ timeout: 15000 });
    await page.waitForTimeout(1500);
    await shot(page, `mock-q${String(place).padStart(2, '0')}`);
    await button(page, 'CÂU TIẾP THEO').click();
  }
  await page.waitForTimeout(1000);
  await shot(page, 'mock-last');
  await button(page, 'Danh sách câu hỏi').click();
  await page.waitForTimeout(1500);
  await shot(page, 'mock-drawer');
  await button(page, 'Câu 1').click();
  await button(page, 'Tạm dừng').click();
  await page.waitForTimeout(1500);
  await shot(page, 'mock-pause');
});
