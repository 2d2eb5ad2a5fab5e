/** What every pupil does, from the sign-in to the sign-out: one road for each kind of account. */
import type { Page } from '@playwright/test';
import { expect, expectSeen, QUESTION, shot, signIn, signOut, test } from './support.ts';

// Everything stands in its place at once, as for a pupil who asked for less movement.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * A string must match the whole name, so 'Đường tròn' doesn't also find 'Đường tròn: vận dụng'. A
 * regular expression takes no exact match and sets its own limits with ^ and $.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const dialog = (page: Page) => page.getByRole('alertdialog');
/**
 * The words after 'Kiểm tra' keep out the shelf's plain 'Kiểm tra' and the menu's 'Kiểm tra cập
 * nhật', which would upset the counts of five.
 */
const homeTests = (page: Page) => button(page, /^Kiểm tra (15 phút|giữa|cuối)/);
/** The screen on top: those below it stay in the page. */
const question = (page: Page) => page.frameLocator(QUESTION).last();

/**
 * The labels are compared as a whole list, so a tab too many, too few or out of order fails.
 * evaluateAll reads what is there at that moment and doesn't wait, hence the poll around it.
 */
const expectTabs = async (page: Page, names: string[]) =>
  expect
    .poll(() =>
      page
        .getByRole('tablist')
        // The home tab has others of its own.
        .last()
        .getByRole('tab')
        .evaluateAll(all => all.map(one => one.getAttribute('aria-label'))),
    )
    .toEqual(names);

/** From the chapters of a subject to the end of a practice. */
const practise = async (page: Page) => {
  await expectSeen(button(page, 'Đường tròn'));
  await shot(page, 'practice-chapters');
  // A name given as plain text to getByRole matches a part of the label. That finds the box here,
  // and the longer name below proves that the chosen book has reached the label.
  await page.getByRole('combobox', { name: 'Bộ sách' }).click();
  await shot(page, 'practice-books');
  await page.getByRole('menuitem', { name: 'Cánh diều' }).click();
  await expect(page.getByRole('combobox', { name: 'Bộ sách: Cánh diều' })).toBeVisible();

  await button(page, 'Đường tròn').click();
  await expect(heading(page, 'Đường tròn')).toBeVisible();
  await expectSeen(button(page, 'Đường tròn: vận dụng'));
  await shot(page, 'practice-problems');
  await button(page, 'Đường tròn: vận dụng').click();
  await expectSeen(page.getByText('Số câu đúng'));
  await shot(page, 'practice-info');
  // Any of the three labels will do, so the road is the same for an exercise that is new, done
  // before or left halfway.
  await button(page, /^(Bắt đầu|Làm lại|Tiếp tục)$/).click();

  await expect(button(page, 'BỎ QUA')).toBeVisible();
  // The number of questions isn't written down: the loop goes on until the button after an answer
  // is KẾT THÚC. Each round takes the second option, right or wrong, as only the end of the
  // practice matters here.
  for (;;) {
    await question(page).locator('.option').nth(1).click();
    await button(page, 'TRẢ LỜI').click();
    // isVisible answers at once, without waiting. One of the two buttons must therefore be there
    // before it is asked, or the last question could be taken for one with a successor, and the
    // click on CÂU TIẾP THEO would wait in vain.
    await expect(button(page, /^(CÂU TIẾP THEO|KẾT THÚC)$/)).toBeVisible();
    if (await button(page, 'KẾT THÚC').isVisible()) break;
    await button(page, 'CÂU TIẾP THEO').click();
    // The next round must not begin on the question just answered: BỎ QUA is back once the new one
    // can be answered.
    await expect(button(page, 'BỎ QUA')).toBeVisible();
  }
  await button(page, 'KẾT THÚC').click();
  await expectSeen(page.getByText('Bạn đã hoàn thành bài luyện'));
  await button(page, 'Thoát').click();
  // The list shows what was just done.
  await expect(button(page, 'Đường tròn: vận dụng')).toContainText('100%');
  // The screens below keep their own back buttons in the page, so the last one belongs to the
  // screen on top. The first tap leaves the exercises, the second the chapters, and the caller is
  // where it opened the subject.
  await button(page, 'Quay lại').last().click();
  await button(page, 'Quay lại').last().click();
};

/** From the list of a subject's tests to the result of one, and to its result when tapped again. */
const takeTest = async (page: Page) => {
  await expectSeen(heading(page, 'Đề thi Toán'));
  await button(page, 'Xem thêm').click();
  // Being in the page is enough for the sixth test, as it may lie below the visible part of the
  // list.
  await expect(button(page, 'Ôn tập tổng hợp môn Toán: đề số 6')).toBeAttached();
  await shot(page, 'test-list');
  await page.getByRole('combobox', { name: /^Nhóm đề/ }).click();
  await shot(page, 'test-filter');
  await page.getByRole('menuitem', { name: 'Ôn tập tổng hợp' }).click();
  await page.getByRole('combobox', { name: /^Tỉnh thành/ }).click();
  await page.getByRole('menuitem', { name: 'Hà Nội' }).click();
  // A locator is looked up anew at each use, so this one follows the list as it changes. The count
  // of three below waits until both filters, the group and the province, have done their work.
  const tests = button(page, /^Ôn tập tổng hợp/);
  await expect(tests).toHaveCount(3);
  await shot(page, 'test-filtered');
  const fresh = tests.filter({ has: page.getByRole('img', { name: 'Chưa làm' }) }).first();
  // The name has to be read before the test is taken. Afterwards the picture 'Chưa làm' is gone
  // from this test, and the locator above would point at another one.
  const name = (await fresh.getAttribute('aria-label')) ?? '';
  await fresh.click();
  await button(page, 'Bắt đầu').click();

  await expect(button(page, 'BỎ QUA')).toBeVisible();
  // Nothing is answered: the test is handed in as it opened. The first tap asks for it, and the
  // last button of the same name confirms.
  await page.getByText('Nộp bài').click();
  await button(page, 'Nộp bài').last().click();
  await expectSeen(heading(page, 'Kết quả bài tập'));
  await button(page, 'Quay lại').last().click();

  await expect(button(page, name).getByRole('img', { name: 'Đã làm' })).toBeVisible();
  // The same tap that offered 'Bắt đầu' for a fresh test now opens the summary of the finished
  // one.
  await button(page, name).click();
  await expectSeen(page.getByText('Số lần bỏ qua'));
  await shot(page, 'test-summary');
  await button(page, 'Đóng').last().click();
  await button(page, 'Quay lại').last().click();
};

/**
 * fill replaces what the field holds, so a second code can follow a refused one without clearing
 * it.
 */
const enterCode = async (page: Page, code: string) => {
  await page.getByLabel('Mã bài học', { exact: true }).fill(code);
  await button(page, 'Vào học').click();
};

/**
 * Three codes in a row: an unknown one, one of an exam and one of a test. The refused code leaves
 * the entry open, so the exam's code goes straight into it. After the exam is closed the entry has
 * to be opened again. Neither the exam nor the test is begun.
 */
const useLessonCodes = async (page: Page) => {
  await button(page, 'Nhập mã bài học').click();
  await enterCode(page, 'sai');
  await expect(dialog(page)).toContainText('Mã code không đúng');
  await button(page, 'OK').click();
  await shot(page, 'lesson-code');
  // A mock exam's test, from wherever the pupil is.
  await enterCode(page, 'THI9');
  await expectSeen(page.getByText('Bài thi môn Toán'));
  await expectSeen(button(page, 'Bắt đầu'));
  await button(page, 'Đóng').last().click();
  await button(page, 'Nhập mã bài học').click();
  await enterCode(page, 'kt9');
  await expectSeen(heading(page, 'HƯỚNG DẪN LÀM BÀI KIỂM TRA'));
  await shot(page, 'test-guide');
  await button(page, 'Đóng').last().click();
};

// The steps share one page and one account, so each has to end where the next begins. The sign-out
// comes last because its fault cuts off all paths and isn't taken back. test.slow gives the long
// road three times the usual time.
test('a pupil who learns alone', { tag: '@tablet' }, async ({ page, standIn }) => {
  test.slow();
  await signIn(page, 'lop9');
  await expectSeen(page.getByText('Xin chào Minh An!'));
  await expectSeen(homeTests(page).first());
  await expectTabs(page, ['Trang chủ', 'Tự học', 'Velmora Plus', 'Học online']);
  await expect(homeTests(page)).toHaveCount(5);
  await shot(page, 'home');

  await test.step('a subject of the home tab', async () => {
    await button(page, 'Nhiều hơn').click();
    await expect(heading(page, 'Bạn muốn học gì hôm nay ?')).toBeVisible();
    await shot(page, 'subjects');
    await button(page, 'Toán').last().click();
    await practise(page);
  });
  await test.step('all tests of a subject', async () => {
    await tab(page, 'Vật lí').click();
    // Both subjects have five tests, so the count alone would already pass on the list of the
    // subject before. A test of Toán must first be gone.
    await expect(button(page, 'Kiểm tra 15 phút: Đường tròn')).toBeHidden();
    await expect(homeTests(page)).toHaveCount(5);
    await tab(page, 'Toán').click();
    await button(page, 'Xem tất cả').first().click();
    await takeTest(page);
  });
  await test.step('a lesson code', () => useLessonCodes(page));
  await test.step('sign-out without a network', async () => {
    // With every request dropped, the sign-out can't wait for a reply: the pupil still has to get
    // back to the first screen.
    standIn.faults.add({ path: '/*', drop: 'request' });
    await signOut(page);
    await expectSeen(heading(page, 'Nền tảng học tập'));
  });
});

// The same practice and test as for a pupil who learns alone, but reached from the shelf. There a
// screen of subjects lies under them, so these steps need one more 'Quay lại' than those from the
// home tab.
test('a pupil of a school', { tag: '@tablet' }, async ({ page, standIn }) => {
  test.slow();
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await expectTabs(page, ['Trang chủ', 'Lớp học số', 'Tự học', 'Velmora Plus', 'Cuộc thi']);
  await tab(page, 'Tự học').click();
  await expectSeen(button(page, 'Tự luyện'));
  await shot(page, 'shelf');

  await test.step('a subject of the shelf', async () => {
    await button(page, 'Tự luyện').click();
    await expect(heading(page, 'Bạn muốn luyện tập gì hôm nay ?')).toBeVisible();
    await expectSeen(page.getByText('6 Học phần'));
    await shot(page, 'practice-subjects');
    await button(page, 'Toán').last().click();
    await practise(page);
    await button(page, 'Quay lại').last().click();
  });
  await test.step('a test of the shelf', async () => {
    // The exact name matters: a pattern would also find the tests on the home tab, whose names
    // begin with the same words.
    await button(page, 'Kiểm tra').click();
    await expect(heading(page, 'Làm bài kiểm tra')).toBeVisible();
    await expectSeen(button(page, 'Vật lí').last());
    await shot(page, 'test-subjects');
    await button(page, 'Toán').last().click();
    await takeTest(page);
    await button(page, 'Quay lại').last().click();
  });
  await test.step('a lesson code', () => useLessonCodes(page));
  await test.step('the menu of a school, and sign-out without a network', async () => {
    await button(page, 'Mở menu').click();
    await expect(button(page, 'Lớp học trực tuyến')).toBeVisible();
    // A pupil of a school isn't offered another class or grade, while the online class is in the
    // menu.
    await expect(button(page, 'Đổi lớp học')).toBeHidden();
    await shot(page, 'menu');
    await button(page, 'Kiểm tra cập nhật').click();
    await expect(page.getByText('Bạn đã cập nhật')).toBeVisible();
    await button(page, 'Đóng').click();
    standIn.faults.add({ path: '/*', drop: 'request' });
    await signOut(page);
    await expectSeen(heading(page, 'Nền tảng học tập'));
    // The request is dropped but still logged, which shows that the app tried to tell the server.
    // It may be noted after the screen has changed, hence the poll.
    await expect.poll(() => standIn.log.to('account/sign-out-byid').length).toBeGreaterThan(0);
  });
});

// Without a grade there is nothing to go back to: no back button is shown, and the update stays
// disabled until a grade is picked. Only then do the greeting, the subjects and the five tests
// come.
test('a new pupil chooses a grade and gets its subjects', { tag: '@tablet' }, async ({ page }) => {
  await signIn(page, 'moi');
  await expect(page.getByText('Lớp học hiện tại')).toBeVisible();
  await expect(button(page, 'Quay lại')).toBeHidden();
  await expect(button(page, 'CẬP NHẬT')).toBeDisabled();
  await page.getByRole('radio', { name: 'Lớp 8' }).click();
  await shot(page, 'grades');
  await button(page, 'CẬP NHẬT').click();
  await expectSeen(page.getByText('Xin chào Hải Đăng!'));
  await expect(button(page, 'Nhiều hơn')).toBeVisible();
  await expect(homeTests(page)).toHaveCount(5);
});
