/** Live classes: lessons to join, what is left of the past ones, and the way in for newcomers. */
import type { Page } from '@playwright/test';
import { command, expect, expectSeen, QUESTION, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * A string has to match the whole name, while a RegExp sets its own bounds. Several matches do not
 * fail here, because last() takes the one latest in the document.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();
const back = (page: Page) => button(page, 'Quay lại').click();
/**
 * The colon closes the number, so lesson 1 does not match "Buổi 10:" to "Buổi 15:".
 */
const lesson = (page: Page, number: number) =>
  page.getByRole('group', { name: new RegExp(`^Buổi ${number}:`) }).last();
const dialog = (page: Page) => page.getByRole('alertdialog');

test('a class: its lessons, how to join one, and what is left of the others', {
  tag: '@tablet',
}, async ({ page }) => {
  test.slow();
  await signIn(page, 'lop9');
  await page.getByRole('tab', { name: 'Học online' }).click();
  await expectSeen(page.getByText('Khoá học của tôi'));
  await shot(page, 'class-list');
  await button(page, 'Thầy Phạm Quân').click();
  await shot(page, 'class-teacher');
  // A click lands in the middle of its target by default. The offset presses 5 pixels from the top
  // left corner instead, clear of whatever lies over the middle.
  await page
    .getByLabel('Đóng')
    .last()
    .click({ position: { x: 5, y: 5 } });
  await button(page, /^Toán/).click();
  await expectSeen(lesson(page, 1));
  await shot(page, 'class-room');

  // Further pages come by themselves.
  await lesson(page, 10).scrollIntoViewIfNeeded();
  // Scrolling waits until the lesson is in the document, so this step lasts until the page that
  // holds lesson 13 has come.
  await lesson(page, 13).scrollIntoViewIfNeeded();
  // Three lessons show three states of the same button: 14 answers with a notice that it is too
  // early, 15 has it disabled, and 13 opens the guide.
  await lesson(page, 14).getByRole('button', { name: 'Vào lớp' }).click();
  await expect(dialog(page)).toContainText('Hiện tại chưa tới giờ học');
  await dialog(page).getByRole('button').click();
  await expect(lesson(page, 15).getByRole('button', { name: 'Vào lớp' })).toBeDisabled();
  await shot(page, 'class-room-lessons');
  await lesson(page, 13).getByRole('button', { name: 'Vào lớp' }).click();
  await expectSeen(page.getByText('Hướng dẫn vào lớp'));
  // Reading the clipboard from within the page needs this permission, so it is granted before the
  // first copy is checked.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  // Each value is read back straight after its own copy, since the second copy overwrites the
  // first.
  for (const [name, value] of [
    ['Sao chép ID phòng học:', '9100000012'],
    ['Sao chép Mật khẩu:', '123456'],
  ] as const) {
    await button(page, name).click();
    await expectSeen(page.getByText('Copy thành công'));
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(value);
  }
  await shot(page, 'class-guide');
  // Listening starts before the click, and the promise is awaited after it; a popup that opens at
  // once would otherwise be missed.
  const meeting = page.waitForEvent('popup');
  await button(page, 'OK').click();
  await (await meeting).close();
  await expect(page.getByText('Hướng dẫn vào lớp')).toBeHidden();

  await lesson(page, 12).getByRole('button', { name: 'Xem lại' }).click();
  // Frame locators are resolved anew at each use, so this one also finds the film of lesson 3
  // after the switch from lesson 12.
  const film = page.frameLocator(QUESTION).last().frameLocator('iframe');
  await expectSeen(film.getByText('YouTube: velmora-12'));
  await button(page, /^Buổi 3/).click();
  await expectSeen(film.getByText('YouTube: velmora-3'));
  await shot(page, 'class-replay');
  await back(page);
  await lesson(page, 12).getByRole('button', { name: 'Tài liệu' }).click();
  await expect(page.locator('iframe[title=PDF]')).toBeVisible();
  await shot(page, 'class-pdf');
  await back(page);
  // The material of lesson 11 opens in the question frame, unlike that of lesson 12, which has a
  // PDF frame.
  await lesson(page, 11).getByRole('button', { name: 'Tài liệu' }).click();
  await expectSeen(page.frameLocator(QUESTION).last().getByText('/tai-lieu/buoi-11'));
  await back(page);
  await lesson(page, 12).getByRole('button', { name: 'Đề xuất kiểm tra' }).click();
  await expectSeen(button(page, 'Bắt đầu'));
  await back(page);

  await button(page, 'Lịch sử tham gia').click();
  await expectSeen(lesson(page, 2));
  await shot(page, 'class-history');
});

test('who has no class reads what they are', { tag: '@tablet' }, async ({ page }) => {
  await signIn(page, 'lop3');
  await page.getByRole('tab', { name: 'Học online' }).click();
  await expectSeen(page.getByText('Giới thiệu lớp học trực tuyến'));
  await shot(page, 'class-intro');
  const form = page.waitForEvent('popup');
  await button(page, 'Đăng ký ngay').click();
  await (await form).close();
});

test('on a dead line every list comes to its end, and coming back asks anew', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  // Added after signing in, so that the sign-in is not touched. It holds until faults.clear()
  // below.
  standIn.faults.add({ path: '/main/api/classroom/*', drop: 'request' });
  await page.getByRole('tab', { name: 'Học online' }).click();
  await expectSeen(page.getByText('Có lỗi xảy ra'));
  await shot(page, 'class-list-offline');
  const item = { classId: 'TOAN-C9', subjectName: 'Toán', className: 'Toán nâng cao 9' };
  // The list has failed and offers no class to press, so the room is opened directly with an item
  // made by hand.
  await command(page, 'navigate', 'OnlineClassRoom', { item });
  await expectSeen(page.getByText('Hiện tại không có lớp học.'));
  await shot(page, 'class-room-offline');
  await button(page, 'Lịch sử tham gia').click();
  await expectSeen(page.getByText('Không tìm thấy lịch sử!'));
  standIn.faults.clear();
  // Only the history is reloaded by hand. The room and the class list behind it must fill again
  // merely by being returned to.
  await button(page, 'Tải lại dữ liệu').click();
  await expectSeen(lesson(page, 2));
  await back(page);
  await expectSeen(lesson(page, 1));
  await back(page);
  await expectSeen(button(page, /^Toán/));
});
