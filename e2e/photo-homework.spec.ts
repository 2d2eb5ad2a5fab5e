/** Homework on paper, from the task to the teacher's marks. */
import type { Page } from '@playwright/test';
import { command, expect, expectSeen, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * The paths are worked out from this module's own place, so the folder the tests are started in
 * does not matter. The position in the list is the index that choose takes.
 */
const PAGES = ['unit-2-trang-1', 'unit-2-trang-2', 'bai-lam'].map(
  name => new URL(`../stand-in/homework/sheets/${name}.png`, import.meta.url).pathname,
);

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
/**
 * The exact match matters here: a loose one ignores case and accepts parts, so "Ảnh 1" would also
 * find "Xóa ảnh 1".
 */
const photo = (page: Page, number: number) => button(page, `Ảnh ${number}`);

/** From the message about the homework, by its card. */
const open = async (page: Page, action: string) => {
  // The greeting shows that the pupil is signed in, also after a reload. A notification pressed
  // before that would lead nowhere.
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await command(page, 'pressNotification', {
    view: 'Assign_Class_Student',
    classId: 'TOAN-9A1',
    assignId: 'TOAN-9A1-duong-tron',
  });
  // The label depends on the state of the homework: "Bắt đầu" the first time, "Tiếp tục" when it
  // was begun earlier.
  await button(page, action).click();
  await button(page, 'Phiếu trả lời').click();
};

const choose = async (page: Page, name: string, index: number) => {
  // The chooser opens during the press, so the wait for it has to be in place first.
  const chooser = page.waitForEvent('filechooser');
  await button(page, name).click();
  await (await chooser).setFiles(PAGES[index] ?? '');
};

test('photos in, marks out', { tag: '@tablet' }, async ({ page, standIn }) => {
  test.setTimeout(240_000);
  await signIn(page, 'truong9');
  await open(page, 'Bắt đầu');
  await shot(page, 'photo-sheet-empty');
  await choose(page, 'Chọn ảnh', 0);
  await expect(photo(page, 1)).toBeVisible();
  // The line breaks under the second page, and again at the next opening: it stays, and a tap sends it.
  standIn.faults.add({ path: '/storage/*', method: 'PUT', status: 503, count: 2 });
  await choose(page, 'Chụp ảnh', 1);
  await expectSeen(page.getByText('Tải ảnh lên không thành công'));
  await button(page, 'OK').click();
  await shot(page, 'photo-unsent');
  // The reload empties the page's memory, so the unsent photo can only come back from what the app
  // has stored.
  await page.reload();
  await open(page, 'Tiếp tục');
  // Two uploads were set to fail: the first attempt and the one at reopening. Both are used up, so
  // this third one gets through.
  await button(page, 'Gửi lại ảnh 2').click();
  await expect(photo(page, 2)).toBeVisible();
  await choose(page, 'Chọn ảnh', 2);
  await expect(photo(page, 3)).toBeVisible();
  await shot(page, 'photo-sheet');
  await photo(page, 2).click();
  await expectSeen(button(page, 'Đóng').last());
  await page.waitForTimeout(1_000);
  await shot(page, 'photo-zoom');
  await button(page, 'Đóng').last().click();
  // The remaining photos move up: 2 becomes 1 and 3 becomes 2, which is why number 3 disappears
  // though photo 1 was removed.
  await button(page, 'Xóa ảnh 1').click();
  await expect(photo(page, 3)).toBeHidden();
  await button(page, 'Đóng').click();
  await page.waitForTimeout(1500);
  await shot(page, 'photo-task');

  await button(page, 'Tạm dừng').click();
  await page.waitForTimeout(500);
  await shot(page, 'photo-pause');
  // Pressed twice in quick succession on purpose. The log below must still hold a single
  // submission.
  await button(page, 'Nộp bài').dblclick();
  await expectSeen(page.getByText('Bài làm đang được chấm điểm'));
  await shot(page, 'photo-waiting');
  // Every save is logged, so only the last one tells what was handed in: three photos less the
  // removed one leaves two answers.
  const [saved] = standIn.log.to('update-answer').slice(-1);
  expect(saved?.body).toMatchObject({ listAnswer: [expect.any(String), expect.any(String)] });
  expect(standIn.log.to('submit/v2')).toHaveLength(1);

  await command(page, 'navigate', 'SchoolResultPmg', { assignId: 'TIENGANH-9A1-unit-2' });
  const marks = page.frameLocator('iframe').getByAltText(/^(Đúng|Sai)$/);
  await expect(marks).toHaveCount(6);
  // A bare number is a length too.
  await expect(marks.first()).toHaveCSS('left', '8px');
  await page.waitForTimeout(700);
  await shot(page, 'photo-marked');
});

test.describe('at a computer', () => {
  // These settings hold for this group only. Without touch the photo has to be moved by mouse, and
  // the width of 1366 puts the middle at x = 683, the point used below.
  test.use({ viewport: { width: 1366, height: 648 }, hasTouch: false });

  test('a mouse moves an enlarged photo, and a sheet can be read', async ({ page }) => {
    await signIn(page, 'truong9');
    await open(page, 'Bắt đầu');
    await choose(page, 'Chọn ảnh', 0);
    await photo(page, 1).click();
    await expectSeen(button(page, 'Đóng').last());
    // Some time after the window has opened: its first clicks count for none.
    await page.waitForTimeout(1_000);
    const [x, y] = [683, 300];
    const picture = page.locator('img[src^="data:image/jpeg"]').last();
    // With no box to measure the result is NaN, which fails every comparison, so a poll simply
    // goes on until the picture is there.
    const top = async () => (await picture.boundingBox())?.y ?? Number.NaN;
    await page.mouse.dblclick(x, y);
    // The double click enlarges the photo so far that its upper edge lies more than 500 pixels
    // above the window.
    await expect.poll(top).toBeLessThan(-500);
    // The poll ends at the first reading under -500, perhaps while the photo is still growing. The
    // pause lets the size settle before the starting point of the drag is measured.
    await page.waitForTimeout(500);
    const before = await top();
    await page.mouse.move(x, y);
    await page.mouse.down();
    // Ten moves of 25 pixels each, as a hand would make them. Of the 250 pixels the photo has to
    // follow by more than 100.
    await page.mouse.move(x, y + 250, { steps: 10 });
    await page.mouse.up();
    await expect.poll(top).toBeGreaterThan(before + 100);
    await button(page, 'Đóng').last().click();

    const sheet = { classId: 'TOAN-9A1', assignId: 'TOAN-9A1-khao-sat' };
    await command(page, 'pressNotification', { view: 'Assign_Class_Student', ...sheet });
    await button(page, 'Bắt đầu').last().click();
    await expect(page.locator('iframe[title=PDF]')).toHaveAttribute('src', /view=FitH/);
  });
});
