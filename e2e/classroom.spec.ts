/** What a school has set: the classroom's tab, the week, and the part of it on the home tab. */
import type { Page } from '@playwright/test';
import { command, expect, expectSeen, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const alert = (page: Page) => page.getByRole('alertdialog');

const openClassroom = async (page: Page, userName = 'truong9') => {
  await signIn(page, userName);
  await tab(page, 'Lớp học số').click();
  await expectSeen(page.getByRole('heading', { name: 'Thời khóa biểu' }));
};

const HOMEWORK = 'Đọc hiểu văn bản nghị luận';

test('a homework begun from the home tab is begun in the classroom too', {
  tag: '@tablet',
}, async ({ page }) => {
  await signIn(page, 'truong9');
  const row = button(page, new RegExp(HOMEWORK)).first();
  await expect(row).toContainText('Chưa làm');
  await shot(page, 'home-school');
  await row.click();
  await button(page, 'Bắt đầu').click();
  await expectSeen(page.getByText('BỎ QUA'));
  await button(page, 'Quay lại').click();
  await page.getByText('Thoát', { exact: true }).click();
  await expect(row).toContainText('Đang làm');

  await tab(page, 'Lớp học số').click();
  const same = button(page, new RegExp(`Bài tự luyện ${HOMEWORK}`));
  await expect(same).toContainText('Đang làm');
  await shot(page, 'classroom');
  await same.click();
  await expectSeen(button(page, 'Tiếp tục'));
});

test('a homework handed in from the classroom makes way for the next one', async ({ page }) => {
  await openClassroom(page);
  const row = button(page, new RegExp(`Bài tự luyện ${HOMEWORK}`));
  await expect(row).toContainText('Chưa làm');
  await row.click();
  await button(page, 'Bắt đầu').click();
  await button(page, 'Nộp bài').click();
  await page.getByRole('dialog').getByText('Nộp bài', { exact: true }).click();
  await expectSeen(button(page, /Bài kiểm tra Writing: My best friend/));
  await expect(row).toBeHidden();
});

test('a paper is read and kept, an IELTS mission begun and another looked at', async ({ page }) => {
  await openClassroom(page);
  await button(page, 'Xem Đề cương').click();
  await expectSeen(page.frameLocator('iframe').last().getByText('de-toan-9.pdf'));
  await button(page, 'Quay lại').last().click();
  const download = page.waitForEvent('download');
  await button(page, 'Tải về Đề cương').click();
  expect((await download).suggestedFilename()).toMatch(/^file-Đề cương.*\.pdf$/);
  await expect(alert(page)).toContainText('Tải xuống thành công');
  await alert(page).getByRole('button', { name: 'Xác nhận' }).click();

  const webApp = page.getByTestId('web-app').frameLocator('iframe');
  // Impatient: the server is asked first, and one screen opens.
  await button(page, 'Làm bài Reading').dblclick();
  await expectSeen(webApp.getByText('Rice terraces of the north').first());
  await button(page, 'Quay lại').last().click();
  await alert(page).getByRole('button', { name: 'Có' }).click();
  await expect(page.getByText('Inprogress')).toHaveCount(2);
  await button(page, 'Xem kết quả Writing').click();
  await expectSeen(webApp.getByText('Your work is in'));
});

/** Days of every week; the last class hasn't been opened by its teacher. */
const classes = [
  ['Thứ 3', 'Toán', 'zoomus'],
  ['Thứ 5', 'Ngữ văn', undefined],
] as const;

test('the week leads into its virtual classes', { tag: '@tablet' }, async ({ page }) => {
  await openClassroom(page);
  const today = page.getByRole('tab', { selected: true }).first();
  const name = (await today.getAttribute('aria-label')) ?? '';
  await button(page, 'Tuần sau').click();
  await expect(tab(page, 'Thứ 2')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Hôm nay').click();
  await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

  for (const [day, subject, app] of classes) {
    await tab(page, day).click();
    await button(page, /Tiết .*Lớp học tương tác/).click();
    await shot(page, `classroom-period-${subject}`);
    await button(page, `${subject}: Chữa bài tập`).click();
    await expectSeen(page.getByText('Hướng dẫn vào lớp'));
    if (app) {
      await button(page, 'Tham gia').click();
      await expect(alert(page)).toContainText('Bạn chưa cài ứng dụng Zoom');
      await alert(page).getByRole('button', { name: 'Đóng' }).click();
      await command(page, 'installApp', app);
      await shot(page, 'classroom-join');
      await button(page, 'Tham gia').click();
      await expect(alert(page)).toBeHidden();
    } else {
      const meeting = page.context().waitForEvent('page');
      await button(page, 'Tham gia').click();
      expect((await meeting).url()).toContain('/j/9100000012?pwd=123456');
    }
    await page.getByLabel('Đóng').click({ position: { x: 5, y: 5 } });
    await expect(page.getByText('Hướng dẫn vào lớp')).toBeHidden();
  }

  await tab(page, 'Thứ 6').click();
  await button(page, /Tiết .*Lớp học tương tác/).click();
  await button(page, 'Tiếng Anh: Chữa bài tập').click();
  await expect(alert(page)).toContainText('Lớp học chưa bắt đầu');
});

test('on a bad line the classroom shows what it has, and asks again for the rest', async ({
  page,
  standIn,
}) => {
  standIn.faults.add({ path: '/main/*/mission/listmission', drop: 'request' });
  standIn.faults.add({ path: '/school/api/timetable', status: 500 });
  await openClassroom(page);
  await expectSeen(button(page, new RegExp(HOMEWORK)).last());
  await expect(button(page, 'Tải lại dữ liệu')).toHaveCount(2);
  await shot(page, 'classroom-outage');
  standIn.faults.clear();
  standIn.faults.add({ path: '/school/api/timetable/*', drop: 'reply' });
  await button(page, 'Tải lại dữ liệu').first().click();
  await tab(page, 'Thứ 4').click();
  await button(page, /Tiết 1/).click();
  await expect(alert(page)).toContainText('Có lỗi xảy ra');
  await alert(page).getByRole('button', { name: 'OK' }).click();
  standIn.faults.clear();
  // Impatient: one answer, one popover.
  await button(page, /Tiết 1/).dblclick();
  await expectSeen(page.getByText('Thời khóa biểu: '));
  await expect(page.getByRole('dialog')).toHaveCount(1);
});

test('a pupil without a class is told so', async ({ page }) => {
  await openClassroom(page, 'truong8');
  await expectSeen(page.getByText('Bạn chưa có lịch học').first());
  await expect(page.getByText('Bạn chưa có lịch học')).toHaveCount(3);
  await expect(page.getByText('Bạn chưa có bài tập về nhà')).toHaveCount(1);
  await expect(page.getByText('Bạn chưa có nhiệm vụ nào')).toHaveCount(2);
  await shot(page, 'classroom-empty');
});

test('the agenda of virtual classes goes by weeks', async ({ page }) => {
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await command(page, 'navigate', 'VirtualScreen', { statusbar: 'light-content' });
  await button(page, 'Tuần sau').click();
  await button(page, 'Mở cả tháng').click();
  await shot(page, 'agenda');
  await button(page, /Tiết 1 .*Tiếng Anh/).click();
  await button(page, 'Tham gia').click();
  await expect(alert(page)).toContainText('Lớp học chưa bắt đầu');
});

test('a class opens by a tap of its own where browsers take no tab after a reply', async ({
  page,
}) => {
  // As Safari does.
  await page.addInitScript(() => {
    const { open } = window;
    window.open = (...given) => (window.event?.type === 'click' ? open(...given) : null);
  });
  await signIn(page, 'truong9');
  await expectSeen(page.getByText('Xin chào Bảo Ngọc!'));
  await command(page, 'navigate', 'VirtualScreen', { statusbar: 'light-content' });
  await button(page, 'Tuần sau').click();
  await button(page, /Tiết 2 /)
    .first()
    .click();
  await button(page, 'Tham gia').click();
  await expectSeen(alert(page));
  await shot(page, 'agenda-tab-blocked');
  const meeting = page.waitForEvent('popup');
  await alert(page).getByRole('button', { name: 'Mở' }).click();
  expect(await (await meeting).evaluate(() => [location.pathname, window.opener])).toEqual([
    '/web/j/9100000012',
    null,
  ]);
  await expect(alert(page)).toBeHidden();
});
