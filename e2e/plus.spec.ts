/** Plus courses with their lessons, contests with their rounds, and what a phone must have for one. */
import type { Page } from '@playwright/test';
import { command, expect, expectSeen, QUESTION, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * A plain name must match in full, while a pattern may match a part. The last match is taken so
 * that buttons of the same name earlier in the document do not make the press ambiguous.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();
const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).last();
const back = (page: Page) => button(page, 'Quay lại').click();
/**
 * The player lies two frames deep: inside the last question frame there is another one that holds
 * the video.
 */
const player = (page: Page) => page.frameLocator(QUESTION).last().frameLocator('iframe');
const dialog = (page: Page) => page.getByRole('alertdialog');

const openTab = async (page: Page) => {
  await page.getByRole('tab', { name: 'Velmora Plus' }).click();
  await expectSeen(heading(page, 'Kĩ năng học tập'));
};

test('from the Plus tab to a lesson, and on to the next one', { tag: '@tablet' }, async ({
  page,
}) => {
  await signIn(page, 'lop9');
  await openTab(page);
  await shot(page, 'plus-tab');
  await button(page, 'Ghi chép thông minh').click();
  await expectSeen(page.getByText('Cô Mai Phương'));
  await shot(page, 'plus-course');
  // The server sends them in another order.
  const chapters = page.getByRole('button', { expanded: false }).filter({ hasText: /^\d/ });
  // A list of patterns checks the number and the order of the chapters at once. Number and title
  // follow each other without a space in the text, hence "1Vì sao".
  await expect(chapters).toHaveText([/^1Vì sao/, /^2Sơ đồ/, /^3Thẻ/]);
  // Counting starts at 0, so this is chapter 2. The locator finds closed entries only, so a
  // chapter that has opened no longer counts in it.
  await chapters.nth(1).click();
  await expectSeen(button(page, 'Ôn lại: Sơ đồ tư duy'));
  await shot(page, 'plus-chapter');
  await button(page, 'Bài giảng: Sơ đồ tư duy').click();
  // The text inside the frame names the player and the video, which shows what the lesson passed
  // on. The three lessons cover Vimeo with and without a second part, and YouTube.
  await expectSeen(player(page).getByText('Vimeo: 100000001/a1b2c3'));
  await shot(page, 'plus-lesson');

  await page.getByRole('combobox').click();
  await expect(page.getByRole('menuitem')).toHaveText([/^Bài giảng/, /^Thực hành/, /^Ôn lại/]);
  await shot(page, 'plus-lesson-menu');
  await page.getByRole('menuitem', { name: /^Thực hành/ }).click();
  await expectSeen(player(page).getByText('YouTube: velmora-2'));
  await page.getByRole('combobox').click();
  await page.getByRole('menuitem', { name: /^Ôn lại/ }).click();
  await expectSeen(player(page).getByText('Vimeo: 3'));
});

test('contests: their rounds, and tests to practise', { tag: '@tablet' }, async ({ page }) => {
  await signIn(page, 'lop9');
  await command(page, 'navigate', 'International', { statusbar: 'dark-content' });
  await expectSeen(heading(page, 'Kỳ thi Quốc Tế'));
  await shot(page, 'contest-list');
  await button(page, /Toán học Hoa Kỳ/).click();
  await expectSeen(button(page, 'Thi thử AMC'));
  // Checked after the neighbouring button has been seen, so the screen is already drawn and the
  // missing button is really not offered.
  await expect(button(page, 'Tự luyện AMC')).toBeHidden();
  await shot(page, 'contest-amc');
  await button(page, 'Khoá học AMC').click();
  await expect(dialog(page)).toContainText('Tính năng đang phát triển');
  await dialog(page).getByRole('button').click();
  await button(page, 'Thi thử AMC').click();
  // The time left keeps changing, so the pattern asks only for two digits after the label.
  await expectSeen(page.getByText(/^Thời gian còn : \d\d/).first());
  await shot(page, 'contest-amc-rounds');
  await button(page, /AMC/).click();
  await expect(dialog(page)).toContainText('Tính năng không được hỗ trợ!');
  await dialog(page).getByRole('button').click();
  // One step each from the rounds, the contest and the list of contests, back to where the tabs
  // can be reached.
  await back(page);
  await back(page);
  await back(page);

  await openTab(page);
  await page.getByRole('button', { name: 'Thách thức tư duy Bebras' }).last().click();
  await expectSeen(button(page, 'Tự luyện Bebras'));
  await shot(page, 'contest-bebras');
  await button(page, 'Thi thử Bebras').click();
  await expectSeen(page.getByText(/^Thời gian còn : \d\d/).first());
  await shot(page, 'contest-bebras-rounds');
  await back(page);
  await button(page, 'Tự luyện Bebras').click();
  await shot(page, 'contest-practice');
  await button(page, 'Cấu trúc').click();
  // Either label will do: what matters is that the press led into the test.
  await expectSeen(button(page, /^(BẮT ĐẦU|BỎ QUA)$/));
});

test('on a dead line every list comes to its end', async ({ page, standIn }) => {
  await signIn(page, 'lop9');
  // Added after the sign-in, which has to succeed. No count is given, so the requests go on
  // failing until the faults are cleared.
  for (const path of ['/main/api/my-course/*', '/main/api/exam/*']) {
    standIn.faults.add({ path, drop: 'request' });
  }
  await page.getByRole('tab', { name: 'Velmora Plus' }).click();
  await expectSeen(page.getByText('Không có dữ liệu'));
  await shot(page, 'plus-tab-offline');
  // Opened by command, because the tab has no data and so no course to press.
  await command(page, 'navigate', 'ListMyLearns', { id: 'ghi-chep', title: 'Ghi chép' });
  await expectSeen(page.getByText('Không tải được dữ liệu'));
  await shot(page, 'plus-course-offline');
  for (const route of ['InternationalExamAMC', 'InternationalExamBebras']) {
    await command(page, 'navigate', route, {});
    await expectSeen(page.getByText('Hiện tại không có bài thi nào').last());
  }
  await shot(page, 'contest-rounds-offline');

  // The faults have to go before the press, or loading again would fail just like the first time.
  standIn.faults.clear();
  await button(page, 'Tải lại dữ liệu').click();
  await expectSeen(page.getByText(/^Thời gian còn : \d\d/).first());
  await back(page);
  await button(page, 'Tải lại dữ liệu').click();
  await expectSeen(heading(page, 'Kĩ năng học tập'));
});

test('a phone that is ready goes on to the contest; one that is not stays', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  // screenName is the screen that follows once the conditions are met, here the list of contests.
  const conditions = { screenName: 'International', statusbar: 'light-content' };
  await command(page, 'navigate', 'Conditions', conditions);
  await expect(button(page, 'Tiếp tục')).toBeEnabled();
  await shot(page, 'conditions');
  await button(page, 'Tiếp tục').click();
  await expectSeen(heading(page, 'Kỳ thi Quốc Tế'));
  await back(page);
  await back(page);

  // A store version far above the app's own calls for an update, and the failing speed test leaves
  // the speed at 0.00. Both conditions fail together, so the disabled button does not tell which
  // one of them holds the pupil back.
  standIn.db.storeVersion = '99.0';
  standIn.faults.add({ path: '/web/speed-test', status: 503 });
  await command(page, 'navigate', 'Conditions', conditions);
  await expectSeen(button(page, 'Cập nhật'));
  await expectSeen(page.getByText('Tốc độ kết nối Internet 0.00 MBps'));
  await expect(button(page, 'Tiếp tục')).toBeDisabled();
  await shot(page, 'conditions-failed');
  await back(page);

  // Now the store's version is lower than the app's and the speed test works again, which leaves
  // the offered download as the thing to wait for.
  standIn.db.storeVersion = '0.1';
  standIn.faults.clear();
  // Offered before the screen opens, so that the screen finds the update waiting and starts on it
  // without a press.
  await command(page, 'offerUpdate', 4_194_304);
  await command(page, 'navigate', 'Conditions', conditions);
  await expectSeen(page.getByText(/^Đang cập nhật/));
  // The share is shown as a whole percentage: 0.4 becomes 40%.
  await command(page, 'updateProgress', 0.4);
  await expectSeen(page.getByText('Đang cập nhật... 40%'));
  await shot(page, 'conditions-update');
  await command(page, 'endUpdate');
  await button(page, 'Tiếp tục').click();
  await expect(dialog(page)).toContainText('Kiểm tra build number thành công');
});
