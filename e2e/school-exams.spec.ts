/** School exams, from their tab to the door of the player. */
import type { Page } from '@playwright/test';
import { command, expect, expectSeen, question, shot, signIn, test } from './support.ts';

test.use({
  contextOptions: { reducedMotion: 'reduce' },
  permissions: ['camera', 'microphone'],
});

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const alert = (page: Page) => page.getByRole('alertdialog');
const EXAM = 'Khảo sát chất lượng giữa học kì I';

const openTab = async (page: Page) => {
  // The readiness check measures the line with a large file, which would cost the tests seconds.
  await page.route('**/speed-test*', route => route.fulfill({ body: 'x' }));
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await page.getByRole('tab', { name: 'Cuộc thi' }).click();
};

test('from the tab a pupil gets through check and rules into a test', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  await openTab(page);
  await expectSeen(button(page, EXAM));
  await shot(page, 'exams-tab');
  await page.getByText('Xem thêm').filter({ visible: true }).last().click();
  await expectSeen(page.getByRole('heading', { name: 'Cuộc Thi' }));
  await expectSeen(page.getByText('Kỳ thi đang diễn ra').first());
  await shot(page, 'exams-list');

  await button(page, EXAM).last().click();
  await expectSeen(button(page, 'Bài thi môn Ngữ văn'));
  await shot(page, 'exam-tests');

  await button(page, 'Bài thi môn Tiếng Anh').click();
  await expectSeen(alert(page).getByText(/truy cập trình duyệt Web/));
  await shot(page, 'exam-web');
  const web = page.waitForEvent('popup');
  await button(page, 'Đồng ý').click();
  expect((await web).url()).toMatch(
    /login\?access_token=.+&back=.+exam-school\/exam\/giua-ki-1\.TIENGANH$/,
  );

  await button(page, 'Bài thi môn Ngữ văn').click();
  await expectSeen(page.getByText('Điều kiện làm bài'));
  await expect(button(page, 'Tiếp tục')).toBeEnabled();
  await shot(page, 'exam-check');
  await button(page, 'Tiếp tục').click();
  await expectSeen(page.getByText(/Sau khi hết 2\/3 thời gian/));
  await shot(page, 'exam-rules');
  await button(page, 'Bắt đầu').dblclick();
  await expectSeen(button(page, 'Xác nhận vào thi'));
  await expect(page.getByText(/Sau khi hết 2\/3 thời gian/)).toBeHidden();
  expect(standIn.log.to('test/start')).toHaveLength(1);
  expect(standIn.db.schoolExams.has('1209 giua-ki-1.NGUVAN')).toBe(true);
});

test('each test that is behind the pupil says what came of it', async ({ page }) => {
  await openTab(page);
  await button(page, 'Thi thử hằng tháng').click();
  for (const [picture, name, words, hasDetail] of [
    ['answers', /^Đề số 1:/, 'Điểm số', true],
    ['wait', /^Đề số 2:/, 'Điểm số', false],
    ['hidden', /^Đề số 4:/, 'Tổng số câu', false],
    ['marking', /^Đề số 5:/, 'Bài làm đã được hoàn thành!', false],
    ['again', /^Đề số 8:/, /^Bài làm đang được yêu cầu chấm lại/, false],
  ] as const) {
    await button(page, name).click();
    await expectSeen(page.getByText(words));
    await expect(button(page, 'Chi tiết')).toHaveCount(hasDetail ? 1 : 0);
    await shot(page, `exam-outcome-${picture}`);
    await button(page, 'Quay lại').last().click();
    await expect(page.getByText(words)).toBeHidden();
  }
});

test('a dead line says so, and the lists come once it is back', async ({ page, standIn }) => {
  const lose = (path: string) =>
    standIn.faults.add({ path: `/main/api/school-online/exam/${path}`, status: 503, count: 1 });
  lose('list');
  await openTab(page);
  await expectSeen(page.getByText(/Error with status: 503/));
  await shot(page, 'exams-failed');
  await button(page, 'Tải lại').click();
  await expectSeen(button(page, EXAM));

  lose('detail/*');
  await button(page, EXAM).click();
  await expectSeen(page.getByText('Error with status: 503'));
  await shot(page, 'exam-tests-failed');
  await button(page, 'Tải lại').click();

  // The test can be tapped again: nothing stands in the way.
  lose('test/info/*');
  await button(page, 'Bài thi môn Toán').click();
  await expect.poll(() => standIn.log.to('test/info').length).toBe(1);
  await button(page, 'Bài thi môn Toán').click();
  await expect(button(page, 'Tiếp tục')).toBeEnabled();
  lose('test/start/*');
  await button(page, 'Tiếp tục').click();
  await button(page, 'Bắt đầu').click();
  await expectSeen(alert(page).getByText('Error with status: 503'));
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await expect(button(page, 'Bắt đầu')).toBeEnabled();
});

test('a mission leads from a message to its practices and tests', { tag: '@tablet' }, async ({
  page,
}) => {
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await command(page, 'navigate', 'MissonScreen', { statusbar: 'light-content' });
  await expectSeen(button(page, 'Chinh phục: Văn bản nghị luận'));
  await shot(page, 'missions');

  const message = { view: 'Mission_Student', missionId: 'TOAN-C9-1' };
  await command(page, 'pressNotification', message);
  await expect(page.getByRole('heading', { name: 'Nhiệm vụ được giao' }).first()).toBeVisible();
  await shot(page, 'mission-waiting');
  await expectSeen(button(page, 'Phương trình bậc hai một ẩn: nhận biết'));
  await shot(page, 'mission');

  await button(page, 'Phương trình bậc hai một ẩn: nhận biết').click();
  await expectSeen(page.getByText('Bài luyện chưa được hoàn thành !'));
  await button(page, 'Tiếp tục').click();
  await expectSeen(question(page).getByText('Câu', { exact: false }).first());
  await shot(page, 'mission-practice');

  await command(page, 'pressNotification', message);
  const midterm = button(page, 'Kiểm tra giữa học kì I môn Toán');
  await midterm.scrollIntoViewIfNeeded();
  await shot(page, 'mission-tests');
  await midterm.click();
  await expectSeen(page.getByText('HƯỚNG DẪN LÀM BÀI KIỂM TRA'));
  await button(page, 'Bắt đầu').click();
  await expectSeen(button(page, 'Nộp bài'));
});
