/** A school pupil's homework, from the class list to the card of each assignment. */
import type { Page } from '@playwright/test';
import { command, expect, expectSeen, shot, signIn, test } from './support.ts';

// Asks the page for reduced motion in this file's tests, so that checks and pictures depend less
// on animations.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * A string must match the whole name, a pattern may match a part. No match is preferred here, so
 * where two buttons can share a name the caller has to choose, as with "Quay lại" below.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const alert = (page: Page) => page.getByRole('alertdialog');

/**
 * Ends on the class list with its entries loaded. Faults that are meant for a class's homework can
 * therefore be set after it without disturbing the way there.
 */
const openClasses = async (page: Page) => {
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await command(page, 'navigate', 'ListClassUser', { statusbar: 'light-content' });
  await expectSeen(button(page, /^Toán 9A1/));
};

const RESUME = 'Luyện tập: Hàm số bậc nhất';

/** Homework, what its card says, and the button that leads on from there. */
const cards = [
  ['to-do', 'Đề ôn tập số 1', /^Phải luôn luôn học tập/, 'Bắt đầu'],
  ['doing', RESUME, /^Bài tự luyện vẫn chưa được hoàn thành/, 'Tiếp tục'],
  ['done', 'Luyện tập: Hệ phương trình', 'Bài tự luyện đã được hoàn thành.', 'Chi tiết'],
  ['later', 'Kiểm tra 15 phút: Đồ thị hàm số', /^Bạn chỉ có thể xem lại sau khi hết hạn/, null],
] as const;

const notices = [
  ['Bài tập vở: Tứ giác nội tiếp', 'Bài làm đang được chấm điểm.'],
  ['Thi thử vào lớp 10, lần 1', 'Chưa đến giờ làm bài'],
  ['Đề ôn tập đầu năm', /^Bạn chưa nhấn nút nộp bài/],
  ['Luyện tập: Rút gọn căn thức', 'Bạn đã quá giờ hạn làm bài.'],
] as const;

test('each homework of a class says how the pupil stands with it', { tag: '@tablet' }, async ({
  page,
}) => {
  await openClasses(page);
  await shot(page, 'homework-classes');
  await button(page, /^Toán 9A1/).click();
  await expectSeen(button(page, 'Đề ôn tập số 1'));
  await shot(page, 'homework-list');

  for (const [picture, name, words, action] of cards) {
    await button(page, name).click();
    await expectSeen(page.getByText(words));
    if (action) await expectSeen(button(page, action));
    // The pattern covers the three labels that lead on, so a card with two of them fails, and so
    // does the "later" card if it shows one.
    await expect(button(page, /^(Bắt đầu|Tiếp tục|Chi tiết)$/)).toHaveCount(action ? 1 : 0);
    await shot(page, `homework-card-${picture}`);
    // The screen below may have a "Quay lại" too; the last one belongs to the card on top.
    await button(page, 'Quay lại').last().click();
    // The card must be gone before the next name is tapped, or the tap could meet the old card.
    await expect(page.getByText(words)).toBeHidden();
  }
  // These don't lead to a card with an action but to a message, which is left by "Đóng".
  for (const [name, words] of notices) {
    await button(page, name).click();
    await expectSeen(page.getByText(words));
    await button(page, 'Đóng').click();
    await expect(page.getByText(words)).toBeHidden();
  }

  // The handed-in homework that awaits its marks belongs under this tab, the one not yet begun
  // doesn't.
  await page.getByRole('tab', { name: 'Đã gửi bài' }).click();
  await expectSeen(button(page, 'Bài tập vở: Tứ giác nội tiếp'));
  await expect(button(page, 'Đề ôn tập số 1')).toBeHidden();
  await shot(page, 'homework-sent');
});

test('the way back is free while a list loads, below a phone’s status bar too', async ({
  page,
  standIn,
}) => {
  // The inset is set through a DevTools session, which Chromium alone offers. It comes before the
  // app opens, so the layout has the 40 pixels from the start.
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 40 } });
  await openClasses(page);
  // A minute is far longer than the checks below take, so the list is still loading when the way
  // back is looked for.
  standIn.faults.add({ path: '/main/api/school*/assignment*', delay: 60_000 });
  await button(page, /^Toán 9A1/).click();
  await expectSeen(page.getByRole('progressbar').last());
  // Three seconds at most: the button has to be there during the loading, not after it.
  await expectSeen(button(page, 'Quay lại').last(), 3_000);
});

test('a message opens the card of its homework, and the next one the next card', async ({
  page,
}) => {
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  // Builds both ids from the subject: 'TOAN' and 'on-tap-1' give class 'TOAN-9A1' and homework
  // 'TOAN-9A1-on-tap-1'.
  const press = (subject: string, slug: string) =>
    command(page, 'pressNotification', {
      view: 'Assign_Class_Student',
      classId: `${subject}-9A1`,
      assignId: `${subject}-9A1-${slug}`,
    });
  await press('TOAN', 'on-tap-1');
  await expectSeen(heading(page, 'Đề ôn tập số 1'));
  await expectSeen(button(page, 'Bắt đầu'));
  // Arrives while the first card is still open, and its card has to take that one's place rather
  // than leave both visible.
  await press('NGUVAN', 'nghi-luan');
  await expectSeen(heading(page, 'Đọc hiểu văn bản nghị luận'));
  await expect(heading(page, 'Đề ôn tập số 1')).toBeHidden();

  // The pupil does it, and finds the same card with the outcome.
  await button(page, 'Bắt đầu').click();
  // No question is answered before this. The first button opens the dialog, the second one hands
  // in.
  await button(page, 'Nộp bài').click();
  await page.getByRole('dialog').getByText('Nộp bài', { exact: true }).click();
  await expectSeen(button(page, 'Chi tiết'));
  await button(page, 'Đóng').click();
  // With the card closed, the list of that class appears, although the pupil came by a message and
  // not through the class list.
  await expectSeen(button(page, 'Đọc hiểu văn bản nghị luận'));
});

test('without a line every button says so and works again afterwards', async ({
  page,
  standIn,
}) => {
  await openClasses(page);
  // With a count of 1 the fault is used up by the first matching request, so the reload behind
  // "OK" gets a proper reply.
  standIn.faults.add({ path: '/main/*assign/class/*', status: 500, count: 1 });
  await button(page, /^Toán 9A1/).click();
  await expectSeen(page.getByText('Tải lại dữ liệu'));
  await shot(page, 'homework-reload');
  await button(page, 'OK').click();
  await expectSeen(button(page, 'Đề ôn tập số 1'));
  await expect(page.getByText('Tải lại dữ liệu')).toBeHidden();

  // This failure shows up in an alert over the list. Once it is dismissed, the same homework can
  // be tapped again.
  standIn.faults.add({ path: '/main/*assignment/info/*', status: 500, count: 1 });
  await button(page, RESUME).click();
  await expectSeen(alert(page).getByText('Error with status 500'));
  await alert(page).getByRole('button', { name: 'OK' }).click();

  // The card itself loads; what breaks is the reply to the start, after "Tiếp tục".
  standIn.faults.add({ path: '/main/*assignment/start/*', malformed: true, count: 1 });
  await button(page, RESUME).click();
  await button(page, 'Tiếp tục').click();
  await expectSeen(alert(page).getByText(/^Có lỗi xảy ra/));
  await alert(page).getByRole('button', { name: 'OK' }).click();
  // A start that failed must not be reported as one. The poll further down then waits for the
  // report of the second try.
  expect(standIn.log.to('school/assigment-start')).toEqual([]);
  await button(page, 'Tiếp tục').click();
  await expect.poll(() => standIn.log.to('school/assigment-start').length).toBe(1);
  // "Continue" and not a fresh start, because this attempt was already under way.
  expect(standIn.log.to('school/assigment-start')[0]?.body).toMatchObject({
    action: 'Continue',
    assignName: RESUME,
    isBeta: true,
  });
  await expect(button(page, 'Tiếp tục')).toBeHidden();
});
