/** What a pupil reads about their own learning, the interactive textbook, and the tools of support staff. */
import type { Page } from '@playwright/test';
import { issueTokens } from '../stand-in/account/tokens.ts';
import { command, expect, expectSeen, home, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const back = (page: Page) => button(page, 'Quay lại').last().click();
const open = (page: Page, route: string) =>
  command(page, 'navigate', route, { statusbar: 'light-content' });

// Playwright also reads a tag from the title, so this test counts as a tablet test just as those
// with a tag option do.
test('a pupil reads their figures, results, diary and chart @tablet', async ({ page }) => {
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  await open(page, 'MainProcess');
  await expectSeen(button(page, 'Biểu đồ học tâp'));
  await shot(page, 'progress');

  await button(page, 'Tiến độ học tập').click();
  await expectSeen(page.getByText('Số câu đúng').first());
  await shot(page, 'progress-history');
  const more = page.getByRole('link', { name: 'Xem thêm' });
  await more.scrollIntoViewIfNeeded();
  await more.click();
  await back(page);

  await button(page, 'Kết quả học tập').click();
  await expectSeen(page.getByText('Thống kê', { exact: true }));
  await expectSeen(page.getByText('Hệ hai phương trình bậc nhất').last());
  await shot(page, 'progress-mastery');
  await button(page, 'Xem tên đầy đủ').click();
  await shot(page, 'progress-names');
  await back(page);

  await button(page, 'Nhật ký học tập').click();
  const year = page.getByLabel('Các ngày học trong năm');
  const box = await year.boundingBox();
  // The box is null when the element is not visible, and the click below needs its width.
  if (!box) throw new Error('No map');
  // The position counts from the map's upper left corner: 60 pixels short of the right edge and
  // 100 down. Measuring from the width keeps the click near the end of the year at any window
  // size.
  await year.click({ position: { x: box.width - 60, y: 100 } });
  await expectSeen(page.getByText(/^Ngày: /));
  await shot(page, 'progress-diary');
  await back(page);

  await button(page, 'Biểu đồ học tâp').click();
  await expectSeen(page.getByRole('img', { name: /%/ }));
  await shot(page, 'progress-chart');
});

test('a chart that comes late or not at all leaves the chosen one alone', async ({
  page,
  standIn,
}) => {
  const path = '/main/api/account/chart/subject/*';
  // A subject's name can stand in several places, some of them hidden, so the last visible one is
  // pressed.
  const choose = async (subject: string) => {
    await button(page, 'Mở danh sách').last().click();
    await page.getByText(subject, { exact: true }).filter({ visible: true }).last().click();
  };
  const shown = (subject: string) =>
    expectSeen(page.getByText(subject, { exact: true }).filter({ visible: true }).last());
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  // Added after the home screen has loaded and before the chart is opened, so the very first load
  // of the chart fails and the button to load again appears.
  standIn.faults.add({ path, drop: 'request' });
  await open(page, 'LearningChart');
  const again = button(page, 'Tải lại dữ liệu');
  await expectSeen(again);
  standIn.faults.clear();
  await again.click();
  const chart = page.getByRole('img', { name: /%/ });
  await expect(chart).toHaveAccessibleName(/Phương trình/);

  // Only the next request is slow, the one for "Vật lí". Its answer arrives after those for the
  // two subjects chosen later.
  standIn.faults.add({ path, delay: 2_000, count: 1 });
  await choose('Vật lí');
  await choose('Hóa học');
  await choose('Ngữ văn');
  await shown('Ngữ văn');
  // Longer than the delay of 2 seconds, so the late answer has come by now and would have replaced
  // the chart if the app had let it.
  await page.waitForTimeout(2_500);
  await expect(chart).toHaveAccessibleName(/Truyện thơ Nôm/);

  // This time the load fails for good. Both the name of the subject and its chart must stay with
  // the last one that loaded, "Ngữ văn".
  standIn.faults.add({ path, drop: 'request' });
  await choose('Hóa học');
  await page.waitForTimeout(1_000);
  await shown('Ngữ văn');
  await expect(chart).toHaveAccessibleName(/Truyện thơ Nôm/);
});

test('the interactive textbook opens at the chosen subject', async ({ page }) => {
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  await open(page, 'TextBook');
  await shot(page, 'textbook');
  await button(page, 'Toán').last().click();
  // The textbook is a site in a frame, so its links are looked for inside the frame and not on the
  // page.
  const site = page.frameLocator('iframe').last();
  await site.getByRole('link', { name: /Khám phá/ }).click();
  await expect(site.getByText('Bài 2: Khám phá', { exact: true }).last()).toBeVisible();
  await shot(page, 'textbook-subject');
});

test('support staff find answers and see the app as a pupil does', async ({ page, standIn }) => {
  await signIn(page, 'hotro');
  await button(page, 'Mở menu').click();
  await button(page, 'Dash Board').click();
  await expectSeen(button(page, 'Switch User'));
  await shot(page, 'staff');

  await button(page, 'Competion Data S3').click();
  // Pressed with nothing filled in, to see that the first missing field is named and nothing is
  // looked up.
  await button(page, 'Kiểm tra').click();
  await expectSeen(page.getByText('examId không được để trống'));
  // The keys are also the labels on the form: examId is found as "examId: *".
  const ids = {
    examId: 'thi-thu-vao-10',
    idFile: 'de-1',
    logId: 'luot-1',
    testId: 'thi-thu-vao-10-TOAN',
  };
  for (const [name, id] of Object.entries(ids)) await page.getByLabel(`${name}: *`).fill(id);
  await button(page, 'Kiểm tra').click();
  // The view of an attempt is nobody's yet.
  await expectSeen(page.getByRole('alertdialog').getByText('Tính năng đang phát triển'));
  await button(page, 'OK').click();
  await back(page);

  await button(page, 'Kiểm tra đáp án bài tập').click();
  await expect(page.getByText('Hướng khung camera vào mã QR để quét')).toBeVisible();
  // Hands the app a code as if the camera had read it, since the test has no camera picture to
  // offer.
  await command(page, 'scanCode', '1209.TOAN-9A1-bac-hai-1.TOAN-9A1-bac-hai-1.0170x');
  await expectSeen(page.getByText('Câu 03:  __'));
  await shot(page, 'staff-answers');
  await button(page, 'Đóng').click();
  await back(page);

  const pupil = standIn.db.accounts.find(({ userName }) => userName === 'truong9');
  if (!pupil) throw new Error('No such pupil');
  const { access_token } = issueTokens(standIn.db.sessions, pupil, 3_600);
  await button(page, 'Switch User').click();
  // The field takes the token with the word Bearer in front, as it stands in a request header.
  await page.getByLabel('Token', { exact: true }).fill(`Bearer ${access_token}`);
  await button(page, 'Save').click();
  await button(page, 'OK').click();
  // The greeting and the class tab are the pupil's, which shows that the app has changed over to
  // that account.
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await expectSeen(page.getByRole('tab', { name: 'Lớp học số' }));
});
