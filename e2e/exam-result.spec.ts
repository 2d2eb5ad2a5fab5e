/** How a school exam ends: handed in with its proof, being marked, marked. */
import { handedInExam, startExam } from './homework.ts';
import { command, expect, expectSeen, question, shot, signIn, test } from './support.ts';

const MARKED = 'thi-thu-thang.de-1';
const MARKING = 'thi-thu-thang.de-5';
const UNWATCHED = 'giua-ki-1.VATLY';

test('without a line the exam is called unsent, until it is sent', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await signIn(page, 'truong9');
  await startExam(page, UNWATCHED);
  await command(page, 'navigate', 'SchoolCorePlaying', { testId: UNWATCHED, typeApp: 'Velmora' });
  await expectSeen(question(page).getByText('Câu 1', { exact: true }));
  await question(page).locator('.option').first().click();
  await button('Nộp bài').click();
  await expectSeen(page.getByText('Bạn chắc chắn muốn nộp bài thi chứ?'));
  await shot(page, 'exam-hand-in');

  standIn.faults.add({ path: '/*', drop: 'request' });
  await page.getByRole('dialog').getByRole('button', { name: 'Nộp bài' }).click();
  // Another device may have answered something since.
  await expectSeen(page.getByText(/^Chưa xem được bạn có làm thêm trên máy khác không/));
  await shot(page, 'exam-not-looked');
  await button('Nộp luôn').click();
  await expectSeen(page.getByText('Bài thi chưa được nộp'));
  await expect(button('Trở về màn hình chính')).toHaveAttribute('aria-busy', 'false');
  await shot(page, 'exam-unsent');
  expect(handedInExam(standIn, UNWATCHED)).toBeUndefined();

  standIn.faults.clear();
  await button('Nộp lại').click();
  await expectSeen(page.getByText('Chúc mừng'));
  await shot(page, 'exam-sent');
  expect(handedInExam(standIn, UNWATCHED)).toEqual({ 1: '1' });
  await button('Trở về màn hình chính').click();
  await expect(page.getByText('Chúc mừng')).toBeHidden();
});

test('marks, sections and the pupil’s own pictures', { tag: '@tablet' }, async ({ page }) => {
  const cells = page.getByRole('button', { name: /^Câu \d+$/ });
  await signIn(page, 'truong9');
  await command(page, 'navigate', 'SchoolCoreResult', { testId: MARKED, typeApp: 'Velmora' });
  await expectSeen(page.getByText(/^Điểm số: \d/));
  await expectSeen(question(page).getByText('Bạn đã trả lời đúng'));
  await shot(page, 'exam-result');

  await cells.last().click();
  await expectSeen(question(page).getByText('Ảnh của học sinh tải lên'));
  await shot(page, 'exam-result-essay');
  await question(page).locator('img[data-images]').nth(1).click();
  await expectSeen(page.getByRole('button', { name: 'Đóng' }));
  await shot(page, 'exam-result-picture');
  await page.getByRole('button', { name: 'Đóng' }).click();

  await command(page, 'navigate', 'SchoolCoreResult', { testId: MARKED, typeApp: 'Kids' });
  await expectSeen(page.getByText(/^[\d.]+ điểm$/));
  await shot(page, 'exam-result-kids');
});

test('a test that is still being marked says so', { tag: '@tablet' }, async ({ page }) => {
  await signIn(page, 'truong9');
  await command(page, 'navigate', 'SchoolCoreResult', { testId: MARKING, typeApp: 'Velmora' });
  await expectSeen(page.getByText('Hệ thống đang chấm bài ...'));
  await expectSeen(page.getByText(/^1\d\ds$/));
  await shot(page, 'exam-marking');
});
