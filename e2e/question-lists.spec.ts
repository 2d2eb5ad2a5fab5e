/** Questions to read again: marked ones, and those of a graded mock exam. */
import type { Page } from '@playwright/test';
import { command, expect, expectSeen, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
/**
 * Frame locators are lazy: this can be made before the screen is open, and each use waits for the
 * frame to be there.
 */
const frameOf = (page: Page, name: string) => page.getByTestId(name).frameLocator('iframe');
const question = (page: Page) => frameOf(page, 'question-list');
/** In the page of questions. */
const inPage = (page: Page, name: string | RegExp) => question(page).getByRole('button', { name });
const questions = (page: Page) => question(page).locator('.question-block');

/**
 * The first load and each 'Xem thêm' ask this path, so a fault set on it hits whichever of them
 * comes next.
 */
const PAGES = '/main/api/bookmark/knowledge/*';

test('from the shelf to the last marked question, its theory, a report and a lecture', {
  tag: '@tablet',
}, async ({ page, standIn }) => {
  await signIn(page, 'lop9');
  await page.getByRole('tab', { name: 'Tự học', exact: true }).click();
  await button(page, /^Câu hỏi đã đánh dấu/).click();
  await expectSeen(button(page, 'Vật lí').last());
  await shot(page, 'bookmark-subjects');
  await button(page, 'Toán').last().click();
  await expectSeen(page.getByText('24', { exact: true }));
  await shot(page, 'bookmark-items');
  await page.getByText('24', { exact: true }).click();

  await expectSeen(questions(page).first());
  // The 24 questions come ten at a time: 10, then 20, then the last 4. Each count is awaited
  // before the next tap, and with the 24th in place there is nothing more to ask for, so the
  // button goes.
  await expect(questions(page)).toHaveCount(10);
  await shot(page, 'bookmark-questions');
  await inPage(page, 'Xem thêm').click();
  await expect(questions(page)).toHaveCount(20);
  await inPage(page, 'Xem thêm').click();
  await expect(questions(page)).toHaveCount(24);
  await expect(questions(page).last()).toContainText('Câu 24');
  await expect(inPage(page, 'Xem thêm')).toBeHidden();
  await expect(question(page).locator('.unset')).toHaveCount(0);

  await inPage(page, 'Xem lại khái niệm').first().click();
  await expectSeen(page.getByRole('heading', { name: 'Lý thuyết' }));
  const theory = frameOf(page, 'theory-page');
  await expectSeen(theory.getByText('Nêu điều đã biết'));
  await shot(page, 'bookmark-theory');
  await button(page, 'Đóng').click();
  // The second question is reported, so that a report which takes the first one by mistake would
  // show in the number below.
  await inPage(page, 'Báo lỗi').nth(1).click();
  await page.getByLabel('Vui lòng mô tả lỗi gặp phải').fill('Đáp án B cũng đúng');
  await shot(page, 'bookmark-report');
  await button(page, 'GỬI NGAY').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('heading', { name: 'Báo lỗi câu hỏi' })).toBeHidden();
  // The log is read once, without a poll. The heading above has to be hidden first, since the form
  // closes after the report. With no report at all, at(-1) gives undefined and the match fails.
  expect(standIn.log.to('question/report', 'POST').at(-1)?.body).toMatchObject({
    numberQuestion: '21307',
    error: 0,
    subjectId: 'TOAN',
    gradeId: 'C9',
  });

  await inPage(page, 'Xem bài giảng').first().click();
  await expectSeen(page.getByRole('heading', { name: /^Hệ hai phương trình/ }).first());
});

test('on a bad line nothing is shown twice, left out or taken for something else', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  await command(page, 'navigate', 'BookmarkProblem', { subjectId: 'TOAN', name: 'toán' });
  await expectSeen(page.getByText('24', { exact: true }));
  // A fault with a count of 1 is used up by one request. The first load fails, and the reload that
  // the pupil asks for gets through: two requests so far.
  standIn.faults.add({ path: PAGES, status: 500, count: 1 });
  await page.getByText('24', { exact: true }).click();
  await button(page, 'Tải lại dữ liệu').click();
  await expect(questions(page)).toHaveCount(10);

  standIn.faults.add({ path: PAGES, status: 503, count: 1 });
  await inPage(page, 'Xem thêm').click();
  // The failed 'Xem thêm' is the third request. Waiting for it here keeps it from using up the
  // delay that is set next.
  await expect.poll(() => standIn.log.to('bookmark/knowledge').length).toBe(3);
  standIn.faults.add({ path: PAGES, delay: 500, count: 1 });
  // The delay holds the reply back while the second tap lands, and that tap must not ask again.
  // Two requests would make the log 5 and could add a page twice or skip one. It stays at 4, with
  // 20 questions, and the eleventh is Câu 11.
  await inPage(page, 'Xem thêm').dblclick();
  await expect(questions(page)).toHaveCount(20);
  await expect(questions(page).nth(10)).toContainText('Câu 11');
  expect(standIn.log.to('bookmark/knowledge')).toHaveLength(4);

  // A failed theory must show as an error that can be tried again, and not as a question without
  // theory.
  standIn.faults.add({ path: '/main/api/flashcard/*', status: 500, count: 1 });
  await inPage(page, 'Xem lại khái niệm').first().click();
  await expectSeen(page.getByText('Không tải được dữ liệu'));
  await button(page, 'Tải lại dữ liệu').click();
  await expectSeen(frameOf(page, 'theory-page').getByText('Nêu điều'));
});

test('a graded test shows every kind of question, and finds the one that is tapped', {
  tag: '@tablet',
}, async ({ page, standIn }) => {
  const testId = 'thi-thu-vao-10-TOAN';
  // Builds one stored answer, tied to its question by the place in the test. Only places 1, 2, 6
  // and 7 get one, so the other seven of the eleven questions are shown unanswered.
  const answer = (place: number, given: object) => ({ stepId: `${testId}.${place}`, ...given });
  standIn.db.examAttempts.set(`1209 ${testId}`, {
    ...{ logId: 'l1', idFile: 'de-1', startTime: 0, durationDoing: 3725 },
    answers: [
      answer(1, { dataOptionId: ['0'] }),
      answer(2, { dataOptionText: ['true', 'false', 'false', 'false'] }),
      answer(6, { dataOptionText: ['2,5'] }),
      answer(7, { dataOptionText: ['<p>Vì <strong>delta</strong> dương</p>'] }),
    ],
  });
  await signIn(page, 'lop9');
  await command(page, 'navigate', 'ExamOnlineResult', { payload: { testId, logId: 'l1' } });
  await expectSeen(questions(page).first());
  await expect(questions(page)).toHaveCount(11);
  await shot(page, 'exam-result');
  // Index 6 is question 7, whose answer was written as HTML: the tag has to work as markup and not
  // be shown as text.
  await expect(questions(page).nth(6).locator('strong')).toHaveText('delta');

  await button(page, 'Đáp án').click();
  // The stored duration of 3725 seconds is 3600 + 120 + 5, thus one hour, two minutes and five
  // seconds.
  await expectSeen(page.getByText('01:02:05'));
  await shot(page, 'exam-result-drawer');
  await button(page, /^Câu 10:/).click();
  // Places count from 0, so Câu 10 is at index 9. Being visible isn't enough, as Playwright counts
  // what is scrolled away as visible: the question must be within the window.
  await expect(questions(page).nth(9).getByText('Câu 10')).toBeInViewport();
  // The click goes near the left edge, since the middle, where Playwright would click by itself,
  // may be covered by the drawer.
  await button(page, 'Đóng đáp án').click({ position: { x: 20, y: 400 } });
  await expect(button(page, /^Câu 10:/)).toBeHidden();
  await shot(page, 'exam-result-end');
});
