/** Homework on a PDF: from its card over the answer sheet to the marked result. */
import type { Locator, Page } from '@playwright/test';
import { command, expect, expectSeen, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * The last match is taken because a name can occur more than once in the page, and a click on
 * several matches would fail.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();
const NAME = 'Khảo sát giữa kì: 40 câu';

/**
 * Needs a page that is signed in, since it waits for the greeting first. The action is the label
 * on the homework's card: "Bắt đầu" on the first visit, "Tiếp tục" once an attempt exists.
 */
const openHomework = async (page: Page, action: string) => {
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  const list = { idClass: 'TOAN-9A1', name: 'Toán 9A1', subjectCode: 'TOAN', teacherName: '' };
  await command(page, 'navigate', 'ListHomeWork', list);
  await button(page, NAME).click();
  await button(page, action).click();
};
const openSheet = async (page: Page) => {
  await button(page, 'Phiếu trả lời').click();
  await expectSeen(page.getByText('Danh sách câu hỏi:'));
};

/** A second tap on the same spot, as soon as the next question is there. */
const tapAgainOnce = (letter: Locator, next: string) =>
  letter.evaluate((element, name) => {
    // The spot is measured before the first tap, because that tap may move or replace the button.
    // The evaluate call returns after the first look, while the polling goes on in the page frame
    // by frame.
    const { x, y } = element.getBoundingClientRect();
    const look = () => {
      const isThere = document.querySelector(`[aria-label="${name}"][aria-selected="true"]`);
      if (!isThere) return requestAnimationFrame(look);
      // Clicks whatever lies 9 pixels in from the old corner by then, not the button that was
      // measured.
      (document.elementFromPoint(x + 9, y + 9) as HTMLElement).click();
    };
    look();
  }, next);

test('a sheet of 40 questions, gone on with after a reload and in a second browser', {
  tag: '@tablet',
}, async ({ page, browser, baseURL }) => {
  test.setTimeout(240_000);
  await signIn(page, 'truong9');
  await openHomework(page, 'Bắt đầu');
  await openSheet(page);
  // Has to be armed before the real tap below, or the next question could be there before anyone
  // watches for it.
  await tapAgainOnce(button(page, 'A'), 'Câu 2');
  await button(page, 'A').click();
  await expectSeen(button(page, 'Câu 1.A'));
  await expect(button(page, 'Câu 2')).toHaveAttribute('aria-selected', 'true');
  // Gives the stray second tap time to do harm. An answered question is named like "Câu 1.A", so
  // the bare name "Câu 2" shows that it took no answer.
  await page.waitForTimeout(600);
  await expectSeen(button(page, 'Câu 2'));
  await shot(page, 'sheet-choice');
  await button(page, 'Câu 31').click();
  await page.getByPlaceholder('Nhập đáp án').fill('12');
  // Typed, not sent.
  await button(page, 'Câu 25').click();
  await button(page, 'A: Đúng').click();
  await shot(page, 'sheet-statements');
  await button(page, 'Trả lời').click();
  await expect(button(page, 'Câu 26')).toHaveAttribute('aria-selected', 'true');

  await page.reload();
  await openHomework(page, 'Tiếp tục');
  await openSheet(page);
  await expectSeen(button(page, 'Câu 1.A'));

  // A page from the browser gets a context of its own, so nothing stored by the first one is at
  // hand and the pupil has to sign in again.
  const other = await browser.newPage({ baseURL });
  await signIn(other, 'truong9');
  await openHomework(other, 'Tiếp tục');
  await openSheet(other);
  await button(other, 'Câu 2').click();
  await button(other, 'B').click();
  await expectSeen(button(other, 'Câu 2.B'));
  await other.close();

  await button(page, 'Câu 3').click();
  await button(page, 'D').click();
  // This page was not reloaded since the other browser answered question 2, so the B must have
  // come in while it answered question 3.
  await expectSeen(button(page, 'Câu 2.B'));
  await button(page, 'Đóng').click();
  await button(page, 'Tạm dừng').click();
  await button(page, 'Nộp bài').click();
  await expectSeen(page.getByText('Bài làm đã được nộp'));
  await shot(page, 'sheet-handed-in');
  await button(page, 'Kết thúc').click();

  await button(page, NAME).click();
  await button(page, 'Chi tiết').click();
  // Two letters and the number; one of the statements is no whole answer.
  await expectSeen(page.getByText('Số câu đúng'));
  await shot(page, 'sheet-result');
  await page.getByRole('tab', { name: 'Bài làm' }).click();
  await expectSeen(page.getByText('❖ Câu 1 (Điểm số:0.15/0.15)'));
  await shot(page, 'sheet-answers');
});
