/** Practices as pupils go through them, question by question. */
import type { Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';
import { command, expect, expectSeen, QUESTION, question, shot, signIn, test } from './support.ts';

/**
 * A practice code is also the start of its question ids: question 2 of this one is TOAN-C9-1-3.2.
 */
const GRADE_9 = 'TOAN-C9-1-3';
const GRADE_3 = 'TOAN-C3-1-3';
const ANSWERS = 'questions/sendanswer';

/**
 * Goes straight to the practice without the menus. The skip button marks the moment when a
 * question can be answered; the Kids value of typeApp is used for the youngest.
 */
const open = async (page: Page, problemCode: string, typeApp = 'Velmora') => {
  const params = { problemCode, typeApp, statusbar: 'light-content' };
  await command(page, 'navigate', 'PracticeCorePlaying', params);
  await expect(button(page, 'BỎ QUA')).toBeVisible();
};

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * The label says how to leave the question: the default after an answer, "BỎ QUA" to skip it.
 * Waiting for the new text and then for the skip button keeps the next press from falling on the
 * old question.
 */
const next = async (page: Page, text: string, label = 'CÂU TIẾP THEO') => {
  await button(page, label).click();
  await expectSeen(question(page).getByText(text));
  await expect(button(page, 'BỎ QUA')).toBeVisible();
};
/**
 * The explanation appears only after the answer has been accepted, so callers may go on at once.
 */
const answer = async (page: Page) => {
  await button(page, 'TRẢ LỜI').click();
  await expectSeen(question(page).getByText('Giải đáp'));
};
/**
 * Gives the bodies in the order they were sent, counting POST requests only. The type is a claim,
 * not a check, so the expectations have to test the fields themselves.
 */
const bodies = (standIn: StandIn, path = ANSWERS) =>
  standIn.log.to(path, 'POST').map(({ body }) => body as Record<string, unknown>);

test('every kind of question, from the first to the end', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  test.slow();
  await signIn(page, 'lop9');
  await open(page, GRADE_9);
  // Options count from 0, so the second one is sent as the question's id followed by -1.
  await question(page).locator('.option').nth(1).click();
  await answer(page);
  await shot(page, 'practice-choice');

  await next(page, 'Mỗi câu sau đúng hay sai?');
  // Row by row, true, true, false, false. They are sent as those words in dataOptionText, while a
  // single choice goes into dataOptionId.
  for (const [row, choice] of ['Đúng', 'Đúng', 'Sai', 'Sai'].entries()) {
    await question(page).locator('.option').nth(row).getByText(choice, { exact: true }).click();
  }
  await answer(page);
  await shot(page, 'practice-rows');

  await next(page, 'Cạnh còn lại của vườn');
  await shot(page, 'practice-group');
  // The three skips here leave questions 3, 4 and 5, and each is expected below as a body of its
  // own with empty answers.
  await next(page, 'Phương trình nào đúng?', 'BỎ QUA');
  await next(page, 'Khi đó hai cạnh', 'BỎ QUA');
  await next(page, 'Tìm nghiệm dương', 'BỎ QUA');

  // On phones a press leaves the cursor in its box: what stands there must not count as a skip.
  await question(page).locator('textarea').pressSequentially('2.5');
  await expect(button(page, 'BỎ QUA')).toBeEnabled();
  // A click made by script does not move the focus, so the box keeps the cursor and the button
  // still reads as a skip. The body for question 6 must nevertheless carry 2.5 and isSkip false.
  await button(page, 'BỎ QUA').evaluate(element => (element as HTMLElement).click());
  await expect(question(page).getByText('Giải đáp')).toBeVisible();
  await next(page, 'Two x squared');
  await next(page, 'luôn có hai nghiệm', 'BỎ QUA');

  await question(page).locator('textarea').fill('Δ′ > 0 --- với mọi m');
  // The label depends on whether the app has already taken note of the text, so both are accepted.
  await page.getByRole('button', { name: /BỎ QUA|TRẢ LỜI/ }).click();
  await expect(button(page, 'LÀM SAI')).toBeVisible();
  await shot(page, 'practice-self-marked');
  // The pupil marks this answer, so it goes to studentCheckAnswer. That is why the first list
  // below ends at question 7 and the eighth is looked up separately.
  await button(page, 'LÀM ĐÚNG').click();
  await button(page, 'KẾT THÚC').click();
  await expectSeen(page.getByText('Bạn đã hoàn thành bài luyện'));
  await page.waitForTimeout(700);
  await shot(page, 'practice-finished');

  const step = (number: number) => `${GRADE_9}.${number}`;
  expect(
    bodies(standIn).map(({ stepId, isSkip, dataOptionId, dataOptionText }) => [
      stepId,
      isSkip,
      dataOptionId,
      dataOptionText,
    ]),
  ).toEqual([
    [step(1), false, [`${step(1)}-1`], []],
    [step(2), false, [], ['true', 'true', 'false', 'false']],
    [step(3), true, [], []],
    [step(4), true, [], []],
    [step(5), true, [], []],
    [step(6), false, [], ['2.5']],
    [step(7), true, [], []],
  ]);
  // The dashes and the prime sign in the text must arrive unchanged and as one entry, not split
  // into several.
  expect(bodies(standIn, 'studentCheckAnswer')).toMatchObject([
    { stepId: step(8), studentDoRight: true, dataOptionText: ['Δ′ > 0 --- với mọi m'] },
  ]);
  await button(page, 'Thoát').click();
  await expectSeen(page.getByText('Xin chào'));
});

test('a server that fails costs no answer, and every press works again', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  await open(page, GRADE_9);
  // Only the first answer fails. The next one, sent after the pupil has changed their mind, is
  // accepted.
  standIn.faults.add({ path: `/main/api/practice/${ANSWERS}`, status: 500, count: 1 });
  await question(page).locator('.option').nth(0).click();
  // Two quick presses must send one request. The exact list further down would show a second one
  // as an extra entry.
  await button(page, 'TRẢ LỜI').dblclick();
  await expect.poll(() => bodies(standIn).length).toBe(1);
  // Still free to think again.
  await question(page).locator('.option').nth(1).click();
  await answer(page);
  expect(bodies(standIn).map(({ dataOptionId }) => dataOptionId)).toEqual([
    [`${GRADE_9}.1-0`],
    [`${GRADE_9}.1-1`],
  ]);

  await next(page, 'Mỗi câu sau đúng hay sai?');
  // Two failures: one for the load after the skip and one for the first press on "Tải lại". The
  // load after that succeeds.
  standIn.faults.add({ path: `/main/api/practice/questions/detail/*`, status: 500, count: 2 });
  await button(page, 'BỎ QUA').click();
  await expect(page.locator(QUESTION)).toBeHidden();
  await expect(page.getByRole('button', { name: 'Tải lại' })).toBeVisible();
  await shot(page, 'practice-not-loaded');
  await page.getByRole('button', { name: 'Tải lại' }).click();
  // The button goes away while loading and returns with the second failure. Checking both steps
  // proves that the press really tried again.
  await expect(page.getByRole('button', { name: 'Tải lại' })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Tải lại' })).toBeVisible();
  await next(page, 'Cạnh còn lại của vườn', 'BỎ QUA');
  // Two bodies for the first question and one for the skip. Loading again must not send the skip a
  // second time.
  expect(bodies(standIn)).toHaveLength(3);
});

test('a practice that was left goes on where it stopped', async ({ page, standIn }) => {
  await signIn(page, 'lop9');
  await open(page, GRADE_9);
  await next(page, 'Mỗi câu sau đúng hay sai?', 'BỎ QUA');
  await command(page, 'pressBack');
  await page.waitForTimeout(700);
  await shot(page, 'practice-paused');
  await button(page, 'Thoát').click();
  await expectSeen(page.getByText('Xin chào'));
  // Cleared between the two visits, so the check for a new start below concerns the second one
  // only.
  standIn.log.clear();
  await open(page, GRADE_9);
  await expect(question(page).getByText('Mỗi câu sau đúng hay sai?')).toBeVisible();
  expect(standIn.log.to('practice/start')).toEqual([]);
});

test('a pupil of grade 3 hears and answers', async ({ page, standIn }) => {
  // Runs before the page's own scripts, so every sound passes through the replacement. It writes
  // the volume into the title, where the test can read it, and then plays as usual.
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    // An ordinary function, because an arrow function would not get the media element as this.
    HTMLMediaElement.prototype.play = function listen() {
      document.title = `♪ ${this.volume}`;
      return play.call(this);
    };
  });
  await signIn(page, 'lop3');
  await open(page, GRADE_3);
  await question(page).getByText('🍎🍎🍎 🍎🍎🍎').click();
  await answer(page);
  await expect(page).toHaveTitle('♪ 0.3');
  await shot(page, 'practice-grade-3');
  await next(page, 'Hoàn thành bảng nhân 5');
  for (const [index, value] of ['10', '15', '20'].entries()) {
    await question(page).locator('input').nth(index).fill(value);
  }
  await page.getByRole('button', { name: /BỎ QUA|TRẢ LỜI/ }).click();
  await expect(question(page).getByText('Giải đáp')).toBeVisible();
  await shot(page, 'practice-grade-3-numbers');
  expect(bodies(standIn).map(({ dataOptionText }) => dataOptionText)).toEqual([
    ['2'],
    ['10', '15', '20'],
  ]);
});

test('the youngest end among stars and begin again', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  test.slow();
  const before = [1, 2, 3, 4, 5].map(number => [`${GRADE_3}.${number}`, 'right'] as const);
  // Five questions are already right, so the practice opens at the sixth, its last. The entry has
  // to be there before the practice is opened; its key joins the pupil's number and the practice
  // code with a space.
  standIn.db.attempts.set(`1003 ${GRADE_3}`, { outcomes: Object.fromEntries(before), pauses: 0 });
  await signIn(page, 'lop3');
  await open(page, GRADE_3, 'Kids');
  await question(page).locator('input').fill('13');
  await page.getByRole('button', { name: /BỎ QUA|TRẢ LỜI/ }).click();
  await expect(button(page, 'KẾT THÚC')).toBeVisible();
  await page.getByText('Xem hướng dẫn giải').click();
  await page.waitForTimeout(500);
  await shot(page, 'practice-kids-explained');
  await button(page, 'KẾT THÚC').click();
  await expectSeen(page.getByText('Đã được hoàn thành'));
  await page.waitForTimeout(2_800);
  await shot(page, 'practice-kids-stars');

  // Beginning again leads back to question 1 in spite of the stored outcomes, and the skip then
  // leads to question 2.
  await button(page, 'Làm lại').click();
  await expect(question(page).getByText('Hộp nào có đúng 3 × 2 quả?')).toBeVisible();
  await expect(button(page, 'BỎ QUA')).toBeVisible();
  await next(page, 'Hoàn thành bảng nhân 5', 'BỎ QUA');
  await page.getByRole('button', { name: 'Đóng' }).click();
  await page.waitForTimeout(700);
  await shot(page, 'practice-kids-pause');
  await button(page, 'Thoát').click();
  await expectSeen(page.getByText('Xin chào'));
});
