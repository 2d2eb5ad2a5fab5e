/** From the shelf through a textbook to its lessons, and media lessons by their codes. */
import type { Page } from '@playwright/test';
import { expect, expectSeen, shot, signIn, test } from './support.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const back = (page: Page) => button(page, 'Quay lại').last().click();
const leave = (page: Page) =>
  page.getByText('Thoát', { exact: true }).filter({ visible: true }).last().click();
/** The player of an outside service, in the page that we build around it. */
const player = (page: Page) => page.frameLocator('iframe').frameLocator('iframe');

test('from the shelf to a chapter, its video, practice and test, and to another series', {
  tag: '@tablet',
}, async ({ page, standIn }) => {
  test.slow();
  await signIn(page, 'lop9');
  await page.getByRole('tab', { name: 'Tự học' }).click();
  await button(page, 'Bài giảng').click();
  await button(page, 'Toán').last().click();
  await expectSeen(button(page, 'Cánh diều'));
  await shot(page, 'textbook-series');
  await button(page, 'Cánh diều').click();
  await button(page, 'Xác nhận').click();
  await button(page, /Căn bậc hai/).click();
  await expectSeen(page.getByText(/^Bài 1\. Căn/));
  await page.waitForTimeout(500);
  await shot(page, 'textbook-chapter');

  // All else can be opened while a practice is asked about. Of two equal requests browsers hold the second.
  standIn.faults.add({ path: '/main/api/practice/info/*', delay: 5_000, count: 1 });
  await button(page, /^Bài luyện: Căn/)
    .first()
    .click();
  await button(page, /^Bài giảng: Căn/)
    .first()
    .click();
  await expectSeen(page.getByRole('heading', { name: /^Bài giảng: Căn/ }));
  await back(page);
  await button(page, /^Bài luyện: Căn/)
    .first()
    .click();
  await expectSeen(button(page, 'BỎ QUA'));
  await button(page, 'Tạm dừng').click();
  await leave(page);
  await button(page, /^Bài luyện: Kiểm tra/).click();
  await expectSeen(button(page, 'Nộp bài'));
  await back(page);
  await leave(page);
  await expectSeen(page.getByText(/^Bài 1\. Căn/));

  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, -2000);
  const series = button(page, /^Đổi bộ sách/);
  await series.click();
  await page.getByRole('radio', { name: 'Bộ sách sắp ra mắt' }).click();
  await button(page, 'Xác nhận').click();
  // Nobody can have it yet: the choice goes on.
  await expect(button(page, 'Xác nhận')).toBeEnabled();
  await page.getByRole('radio', { name: 'Kết nối tri thức' }).click();
  await button(page, 'Xác nhận').click();
  await expectSeen(button(page, /^1 Phương trình bậc hai/));
  await expect(series).toHaveAccessibleName('Đổi bộ sách: Kết nối tri thức');
});

test('lesson codes lead to media of every kind', async ({ page, standIn }) => {
  test.slow();
  await signIn(page, 'lop9');
  const frame = page.frameLocator('iframe');
  const kinds = {
    youtube: player(page).getByText('YouTube: aB3_-678901'),
    vimeo: player(page).getByText('Vimeo: 100000001/a1b2c3'),
    film: frame.locator('video'),
    sound: frame.locator('audio'),
    activity: frame.getByRole('heading', { name: 'Em hãy chọn ý đúng' }),
    paper: frame.getByText('bai-lam.png'),
    nowhere: frame.locator('.video-container'),
    unknown: frame.locator('.video-container'),
  };
  for (const [kind, shown] of Object.entries(kinds)) {
    await button(page, 'Nhập mã bài học').click();
    await page.getByLabel('Mã bài học', { exact: true }).fill(`video-${kind}`);
    await button(page, 'Vào học').click();
    await expectSeen(shown);
    // The phone's signs must be light here, whatever bar the screen before had.
    await expect(page.locator('meta[name=theme-color]')).toHaveAttribute('content', '#100D3A');
    await back(page);
  }
  // A signed address keeps its query on the way through the viewer.
  expect(standIn.log.to('bai-lam.png').at(-1)?.query).toContain('X-Signature=a%2Bb&X-Expires=900');
});

test('a lesson that can’t be had is offered again', async ({ page, standIn }) => {
  await signIn(page, 'lop9');
  standIn.faults.add({ path: '/main/api/content-media/*', status: 503, count: 1 });
  await button(page, 'Nhập mã bài học').click();
  await page.getByLabel('Mã bài học', { exact: true }).fill('VIDEO9');
  await button(page, 'Vào học').click();
  await button(page, 'Tải lại dữ liệu').click();
  await expectSeen(page.getByRole('heading', { name: /^Bài giảng: Phương trình/ }));
});
