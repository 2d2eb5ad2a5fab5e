/** A pupil's own corner: password, profile, settings, support, and what a scanned code opens. */
import type { Page } from '@playwright/test';
import { startExam, storedExamAnswers } from './homework.ts';
import {
  command,
  expect,
  expectSeen,
  fillSignIn,
  home,
  openSignIn,
  question,
  shot,
  signIn,
  signOut,
  test,
} from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

const EXAM = 'tren-may.tu-do';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page) => page.getByRole('alertdialog');
const open = (page: Page, route: string) =>
  command(page, 'navigate', route, { statusbar: 'light-content' });

test('a new password opens the account from now on', async ({ page }) => {
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  await open(page, 'ChangePassword');
  const change = async (current: string, next: string) => {
    await page.getByLabel('Mật khẩu hiện tại').fill(current);
    await page.getByLabel('Mật khẩu mới', { exact: true }).fill(next);
    await page.getByLabel('Nhập lại mật khẩu mới').fill(next);
    await button(page, 'Lưu thay đổi').click();
  };
  await change('velmora', 'năm5!');
  await expectSeen(page.getByText('Mật khẩu phải chứa ít nhất 6 kí tự').first());
  await change('sai', 'matkhau2026');
  await expectSeen(page.getByText('Mật khẩu cũ không đúng'));
  await shot(page, 'password-refused');
  await change('velmora', 'matkhau2026');
  await expectSeen(page.getByText('Đổi mật khẩu thành công'));
  await shot(page, 'password-changed');
  await expectSeen(home(page));

  await signOut(page);
  await button(page, 'Đăng nhập').click();
  await fillSignIn(page, 'lop9', 'matkhau2026');
  await expectSeen(home(page));
});

test('a changed profile is still there after a restart @tablet', async ({ page }) => {
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  await open(page, 'AccountProfile');
  await expectSeen(page.getByText('Độ chính xác'));
  await shot(page, 'profile');
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 1_000);
  await expectSeen(page.getByText('Minh An', { exact: true }).last());
  await shot(page, 'profile-scrolled');
  await button(page, 'Thông tin tài khoản').click();

  await page.getByLabel('Tên', { exact: true }).fill('An Nguyễn');
  await button(page, 'Ngày sinh: 2011-09-05').click();
  await page.getByLabel('Chọn ngày sinh').last().fill('2011-03-05');
  await button(page, 'Xác nhận').click();
  await expectSeen(button(page, 'Ngày sinh: 2011-03-05'));
  const choose = async (label: string, name: string) => {
    await page.getByRole('combobox', { name: new RegExp(`^${label}`) }).click();
    await page.getByRole('menuitem', { name, exact: true }).click();
  };
  await choose('Tỉnh/Thành Phố', 'Đà Nẵng');
  await expect(page.getByRole('combobox', { name: 'Quận/Huyện: Chọn Quận/Huyện' })).toBeVisible();
  await choose('Quận/Huyện', 'Sơn Trà');
  await shot(page, 'profile-edited');
  await button(page, 'Lưu thay đổi').click();
  await expectSeen(page.getByText('Cập nhật thông tin thành công'));

  const picture = page.waitForEvent('filechooser');
  await button(page, 'Đổi ảnh đại diện').click();
  await (await picture).setFiles('src/asserts/images/avatar_background.png');
  await expectSeen(dialog(page).getByText('Thay đổi ảnh đại diện thành công!'));
  await button(page, 'OK').click();
  await expect(dialog(page)).toBeHidden();
  await page.reload();
  await expectSeen(page.getByText('Xin chào An Nguyễn!'));
  await open(page, 'ChangeProfileDetail');
  await expectSeen(page.getByRole('combobox', { name: 'Quận/Huyện: Sơn Trà' }));
  await expect(page.locator('img[src*="/storage/avatar/"]').last()).toBeAttached();
  await shot(page, 'profile-restored');
});

test('an account is deleted only with its password', async ({ page, context }) => {
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  await open(page, 'SettingScreen');
  const sound = page.getByRole('switch', { name: 'Âm thanh' });
  await sound.click();
  await page.reload();
  await expect(home(page)).toBeVisible();
  await open(page, 'SettingScreen');
  await expect(sound).toBeChecked();

  await button(page, 'Xóa tài khoản').click();
  await button(page, 'Đồng ý').click();
  const password = page.getByLabel('Xác thực mật khẩu');
  await password.fill('sai');
  await button(page, 'Đồng ý').click();
  await expectSeen(page.getByText('Mật khẩu không đúng'));
  await shot(page, 'delete-refused');
  await context.setOffline(true);
  await password.fill('velmora');
  await button(page, 'Đồng ý').click();
  await expectSeen(page.getByText('Không có kết nối internet, xin vui lòng thử lại'));
  await context.setOffline(false);
  const held = Promise.withResolvers<void>();
  await page.route('**/api/account/delete', async route => {
    await held.promise;
    await route.continue();
  });
  await button(page, 'Đồng ý').click();
  // Too late to go back: it must not look so.
  await command(page, 'pressBack');
  await page.waitForTimeout(500);
  await expect(page.getByText('Xác thực mật khẩu')).toBeVisible();
  held.resolve();
  await expectSeen(dialog(page).getByText('Xóa tài khoản thành công!'));
  await button(page, 'OK').click();
  await page.reload();
  await openSignIn(page);
  await expect(page.getByLabel('Tên đăng nhập')).toHaveValue('');
});

test('an account that is gone lets nobody stay signed in', async ({ page, standIn }) => {
  await signIn(page, 'lop9');
  await open(page, 'SettingScreen');
  await button(page, 'Xóa tài khoản').click();
  await button(page, 'Đồng ý').click();
  await page.getByLabel('Xác thực mật khẩu').fill('velmora');
  standIn.faults.add({ path: '/oauth/api/account/delete', drop: 'reply' });
  await button(page, 'Đồng ý').click();
  await expectSeen(dialog(page).getByText('Xóa tài khoản thành công!'));
});

test('the support centre opens with the code of the day, and sends kept answers', async ({
  page,
  context,
  standIn,
}) => {
  await signIn(page, 'truong9');
  await startExam(page, EXAM);
  await command(page, 'navigate', 'SchoolCorePlaying', { testId: EXAM, typeApp: 'Velmora' });
  await question(page).locator('.option').nth(1).click();
  await expect.poll(() => Object.keys(storedExamAnswers(standIn, EXAM))).toEqual(['1']);
  await open(page, 'InstructionsSupport');
  const enter = async (code: string) => {
    await button(page, 'Hỗ trợ kỹ thuật').click();
    await page.getByLabel('Nhập mã code').fill(code);
    await button(page, 'Gửi đi').click();
  };
  await enter('AA');
  await expectSeen(dialog(page).getByText('Mã không chính xác'));
  await button(page, 'OK').click();
  // The pupil's day: it may have begun where this machine still has yesterday.
  const [month = 0, weekday = 0, day = 0] = await page.evaluate(() => {
    const now = new Date();
    return [now.getMonth(), now.getDay(), now.getDate()];
  });
  await enter(`${'abcdefghijkl'[month]}${'abcdefg'[weekday]}${String(day).padStart(2, '0')}`);
  await expectSeen(page.getByText('Hỗ trợ Cuộc thi'));
  const send = button(page, 'Gửi yêu cầu: Toán: không giám sát');
  await send.click();
  await expectSeen(dialog(page).getByText('Bạn đã gửi yêu cầu thành công'));
  const { body } = standIn.log.to('exam/appeals/add', 'POST').at(-1) ?? {};
  expect(body).toMatchObject({ testId: EXAM, isDone: false });
  expect(body).toHaveProperty('data', expect.stringContaining('"dataOptionId"'));
  await button(page, 'OK').click();
  await shot(page, 'support-centre');
  await context.setOffline(true);
  await send.click();
  await expectSeen(dialog(page).getByText('Network request failed'));
});

/** Opens the scanner and holds a code before it. */
const scan = async (page: Page, code: string) => {
  await command(page, 'navigate', 'QrCodeScreen', { statusbar: 'dark-content' });
  await expect(button(page, 'Quét mã')).toBeVisible();
  await command(page, 'scanCode', code);
};
const card = (page: Page) => page.getByRole('dialog');

const codes = [
  ['test', 'https://go.velmora.vn/kiem-tra', 'Kiểm tra căn bậc hai', 'Nộp bài'],
  ['practice', 'http://localhost:4010/deep-link/short/luyen-tap', 'Tự luyện', 'BỎ QUA'],
] as const;

for (const [kind, code, title, sign] of codes) {
  test(`a scanned ${kind} tells what it is, then opens`, async ({ page }) => {
    await signIn(page, 'lop9');
    await expect(home(page)).toBeVisible();
    await scan(page, code);
    await expectSeen(card(page).getByText(title));
    await shot(page, `scanned-${kind}`);
    await button(page, 'Đi tới').click();
    await expectSeen(button(page, sign));
  });
}

test('codes that lead nowhere say so, and the scanner goes on', async ({ page }) => {
  await signIn(page, 'lop9');
  await expect(home(page)).toBeVisible();
  await scan(page, 'https://go.velmora.vn/khong-ma');
  await button(page, 'Đi tới').click();
  await expectSeen(dialog(page).getByText('test link not found'));
  await button(page, 'OK').click();
  await button(page, 'Quét mã').click();
  await command(page, 'scanCode', 'javascript:alert(1)');
  await expectSeen(dialog(page).getByText(/^Error unshortening link: /));
  await button(page, 'OK').click();
  for (const code of [
    'http://localhost:4010/storage/school/12/logo.png',
    'https://truong-hoc.example/thong-bao',
  ]) {
    await command(page, 'scanCode', code);
    await expectSeen(card(page).getByText('Link trang web'));
    await expectSeen(card(page).getByRole('link', { name: code }));
    await shot(page, 'scanned-page');
    await button(page, 'Quay lại').last().click();
  }
});
