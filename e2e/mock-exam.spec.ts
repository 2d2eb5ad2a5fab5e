/** A test of a mock exam, from a lesson code to the server's word that it has the answers. */
import type { Page } from '@playwright/test';
import { beginEarlier, handedInMock, type MOCK_TESTS, openCard } from './mockExams.ts';
import {
  command,
  expect,
  expectSeen,
  home,
  question,
  shot,
  signIn,
  signOut,
  test,
} from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * Resolved against this module, so the directory from which the tests are started does not matter.
 */
const PHOTO = new URL('../stand-in/homework/sheets/bai-lam.png', import.meta.url).pathname;

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const title = (page: Page, number: number) =>
  question(page).getByText(`Câu ${number}`, { exact: true });
/**
 * Places count from 0, and so do the answers handed in: option(page, 2) is the third option and
 * arrives as '2'.
 */
const option = (page: Page, place: number) => question(page).locator('.option').nth(place);

/**
 * The number does not steer anything; it names the question that must appear after the press.
 */
const next = async (page: Page, number: number) => {
  await button(page, 'CÂU TIẾP THEO').click();
  await expectSeen(title(page, number), 15_000);
};
const jump = async (page: Page, number: number) => {
  await button(page, 'Danh sách câu hỏi').click();
  await button(page, `Câu ${number}`).click();
  await expectSeen(title(page, number), 15_000);
};
/** The phone has ended the app, and the pupil comes back after a while. */
const comeBack = async (page: Page, code: keyof typeof MOCK_TESTS, minutes: number) => {
  // The start is moved in localStorage, which outlives the reload; the reload drops what the
  // player held in memory, so that continuing has to work from the stored start. With 40 minutes
  // the stored time falls by 2,400,000 ms; with 0 it stays, and this is a plain restart.
  await beginEarlier(page, code, minutes);
  await page.reload();
  await expectSeen(home(page), 15_000);
  await openCard(page, code);
  await button(page, 'Tiếp tục').click();
};

test('a whole test, ended by the phone behind its camera', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  test.setTimeout(240_000);
  await signIn(page, 'lop9');
  await openCard(page, 'THI9');
  await expectSeen(button(page, 'Bắt đầu'));
  await shot(page, 'mock-start');
  await button(page, 'Bắt đầu').click();

  await expectSeen(title(page, 1), 15_000);
  await option(page, 1).click();
  await next(page, 2);
  // The first statement is marked true and the second false. The other two stay open, which gives
  // 'true,false,null,null' below.
  await question(page).getByText('Đúng', { exact: true }).first().click();
  await question(page).getByText('Sai', { exact: true }).nth(1).click();
  await shot(page, 'mock-true-or-false');
  // Questions 3 to 5 are passed over on purpose: they must be missing from what is handed in.
  await jump(page, 6);
  await question(page).getByPlaceholder('Nhập câu trả lời').fill('2---5');
  await next(page, 7);
  await question(page).locator('.ck-editor__editable').fill('Ta có');
  const chooser = page.waitForEvent('filechooser');
  await question(page).getByText('Thêm ảnh').click();
  await expectSeen(button(page, 'Chụp ảnh'));
  await shot(page, 'mock-photo');
  await button(page, 'Chọn ảnh').click();
  await (await chooser).setFiles(PHOTO);
  await expect(question(page).locator('.image-answer img')).toHaveCount(1, { timeout: 15_000 });
  await shot(page, 'mock-essay');
  // This chooser is awaited but given no file. The restart comes while the app still waits for its
  // photo, and the one chosen before must survive.
  const camera = page.waitForEvent('filechooser');
  await question(page).getByText('Thêm ảnh').click();
  await button(page, 'Chụp ảnh').click();
  await camera;
  await comeBack(page, 'THI9', 40);

  // The player opens at question 1 again, although it was left at 7. The choice, the text and the
  // photo made before the restart are then looked for one by one.
  await expectSeen(title(page, 1), 15_000);
  await expect(option(page, 1)).toHaveClass(/option-container-select/);
  await jump(page, 7);
  await expect(question(page).locator('.image-answer img')).toHaveCount(1);
  await expect(question(page).locator('.ck-editor__editable')).toContainText('Ta có');
  await next(page, 8);
  await button(page, 'Nghe').click();
  await expect(page.getByText('00:00:01').first()).toBeVisible();
  await shot(page, 'mock-sound');
  await button(page, 'Danh sách câu hỏi').click();
  // The wait is for the picture; the click after it waits by itself until its button stands still.
  await page.waitForTimeout(800);
  await shot(page, 'mock-drawer');
  await button(page, 'Câu 11').click();
  await expectSeen(title(page, 11), 15_000);
  await button(page, 'CÂU TIẾP THEO').click();
  await button(page, 'NỘP BÀI').click();
  await expectSeen(page.getByText('Bạn có chắc chắn muốn nộp bài thi ?'));
  await page.waitForTimeout(800);
  await shot(page, 'mock-confirm');
  // Exact names are case-sensitive, which tells this button of the confirmation from the 'NỘP BÀI'
  // pressed before.
  await button(page, 'Nộp bài').click();
  await expectSeen(page.getByText('Chúc mừng Minh An'));
  await page.waitForTimeout(800);
  await shot(page, 'mock-success');
  // Untouched questions have no entry at all, not even an empty one. The essay joins its text and
  // its photo with ' + '.
  expect(handedInMock(standIn, 'THI9')).toEqual({
    1: '1',
    2: 'true,false,null,null',
    6: '2---5',
    7: '<p>Ta có</p> + photo',
  });

  await button(page, 'Xem kết quả').click();
  await expectSeen(page.getByText('Lời giải đáp án'), 15_000);
  await command(page, 'pressBack');
  await openCard(page, 'THI9');
  await expectSeen(page.getByText('Lời khuyên'));
  await page.waitForTimeout(1_500);
  await shot(page, 'mock-score');
  await button(page, 'Đóng').first().click();
  await expectSeen(button(page, 'Xem đáp án'));
  await shot(page, 'mock-figures');
});

test('the time is up while the pupil is away, and the line is dead', async ({ page, standIn }) => {
  test.setTimeout(180_000);
  await signIn(page, 'lop9');
  await openCard(page, 'THI9-2');
  await button(page, 'Bắt đầu').click();
  await expectSeen(title(page, 1), 15_000);
  await option(page, 2).click();
  // A fresh start of this test shows 01:2x on the timer, as the next test checks, so 100 minutes
  // lie beyond its end.
  await comeBack(page, 'THI9-2', 100);

  const over = page.getByText('Thời gian làm bài đã hết');
  await expectSeen(over, 15_000);
  await shot(page, 'mock-time-up');
  const receive = '/main/api/exam/test/receive/answer';
  // With a count of 1 the refusal is used up by the first press. The second press then fails for
  // another reason, the missing line.
  standIn.faults.add({ path: receive, status: 500, count: 1 });
  await button(page, 'Nộp bài').click();
  await expectSeen(page.getByText('Error with status: 500'));
  await shot(page, 'mock-refused');
  await button(page, 'OK').click();
  await page.context().setOffline(true);
  // A button takes one press in half a second.
  await page.waitForTimeout(600);
  await button(page, 'Nộp bài').click();
  await expectSeen(page.getByText('Network request failed'));
  await page.context().setOffline(false);
  // Neither failed attempt may leave answers on the server, and the pupil must be able to leave
  // and try again.
  expect(handedInMock(standIn, 'THI9-2')).toBeUndefined();
  await button(page, 'Rời khỏi').click();

  await openCard(page, 'THI9-2');
  await button(page, 'Tiếp tục').click();
  await expectSeen(over, 15_000);
  // Clearing the log lets the count at the end cover this double press alone. The delay of 400 ms
  // keeps the first request under way while the second press arrives; just one request may go out.
  standIn.log.clear();
  standIn.faults.add({ path: receive, delay: 400, count: 1 });
  await button(page, 'Nộp bài').dblclick();
  await expectSeen(page.getByText(/^Chúc mừng/));
  expect(handedInMock(standIn, 'THI9-2')).toEqual({ 1: '2' });
  expect(standIn.log.to('receive/answer')).toHaveLength(1);
});

test('two pupils on one phone have a test each', async ({ page, standIn }) => {
  test.setTimeout(180_000);
  await signIn(page, 'lop9');
  await openCard(page, 'THI9-2');
  await button(page, 'Bắt đầu').click();
  await expectSeen(title(page, 1), 15_000);
  await option(page, 0).click();
  await button(page, 'Tạm dừng').click();
  await button(page, 'Rời khỏi').click();
  await button(page, 'Thoát').click();
  // This moves every stored start of the test on the phone, whoever it belongs to, so it has to
  // run before the second pupil begins.
  await beginEarlier(page, 'THI9-2', 60);
  await signOut(page);

  await signIn(page, 'lop3');
  await openCard(page, 'THI9-2');
  await button(page, 'Bắt đầu').click();
  await expectSeen(title(page, 1), 15_000);
  // Had he taken over the first pupil's start, an hour earlier, the timer would show less than
  // half an hour or so instead of 01:2x.
  await expect(page.getByRole('timer')).toHaveText(/^01:2/);
  await expect(question(page).locator('.option-container-select')).toHaveCount(0);
  // A different option from the first pupil's 0, so that mixed-up answers would show in the last
  // check.
  await option(page, 3).click();
  await button(page, 'Tạm dừng').click();
  await button(page, 'Rời khỏi').click();
  await button(page, 'Thoát').click();
  await signOut(page);

  await signIn(page, 'lop9');
  await comeBack(page, 'THI9-2', 0);
  await expectSeen(title(page, 1), 15_000);
  // Of his own start, an hour ago.
  await expect(page.getByRole('timer')).toHaveText(/^[23]\d:/);
  await expect(option(page, 0)).toHaveClass(/option-container-select/);
  await button(page, 'Tạm dừng').click();
  await button(page, 'Nộp bài').click();
  await expectSeen(page.getByText(/^Chúc mừng/));
  // The second pupil left without handing in, so the one attempt with answers is the first
  // pupil's, with '0' and not '3'.
  expect(handedInMock(standIn, 'THI9-2')).toEqual({ 1: '0' });
});
