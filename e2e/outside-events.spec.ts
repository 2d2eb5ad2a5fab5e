/** What reaches the app from outside: notifications, shared links, updates, newer store versions. */
import type { Page } from '@playwright/test';
import {
  command,
  expect,
  expectSeen,
  fillSignIn,
  hide,
  home,
  openSignIn,
  passwordField,
  shot,
  signIn,
  test,
} from './support.ts';

const MINUTES = 60_000;

/**
 * The class code in the mission's id is a task of grade 9, which this test signs in for at line's
 * end with the user truong9.
 */
const mission = { view: 'Mission_Student', missionId: 'TOAN-C9-1' };
/**
 * A locator is looked up afresh at each expectation, so this one constant serves both the check
 * that the task is absent and the check that it has opened.
 */
const opened = (page: Page) => page.getByRole('heading', { name: 'Nhiệm vụ được giao' }).first();

test('a pressed notification leads on only for who is signed in', async ({ page }) => {
  await openSignIn(page);
  // Nobody is signed in at this moment. The press must be dropped, not kept for whoever signs in
  // next.
  await command(page, 'pressNotification', mission);
  await fillSignIn(page, 'truong9');
  // The password field going away marks the end of the sign-in. Without this wait the next check
  // would pass on the sign-in page itself, where the task is not shown anyway.
  await expect(passwordField(page)).toBeHidden();
  await expect(opened(page)).toBeHidden();
  // The same press with the same data now leads to the task, so the first one failed only for want
  // of a signed-in user.
  await command(page, 'pressNotification', mission);
  await expect(opened(page)).toBeVisible();
});

test('of two links opened while signed out, only the second shows after the sign-in', async ({
  page,
}) => {
  await openSignIn(page);
  // Both links arrive before the sign-in. The last argument is the title by which the test later
  // recognises each one.
  await command(page, 'openLink', 'https://velmora.example/practices/step/3', 'Ôn tập chương 1');
  await command(
    page,
    'openLink',
    'https://velmora.example/tests/step/KT-TOAN-C9-1',
    'Kiểm tra giữa kì',
  );
  await fillSignIn(page, 'lop9');
  await expectSeen(page.getByText('Kiểm tra giữa kì'));
  // Looked for only once the second title is on the page, so its absence is not just a matter of
  // being too early.
  await expect(page.getByText('Ôn tập chương 1')).toBeHidden();
  await page.waitForTimeout(800);
  await shot(page, 'link');
  await page.getByRole('button', { name: 'Đi tới' }).click();
  await expect(page.getByText('Kiểm tra giữa kì')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Nộp bài' })).toBeVisible();
});

test('a link waits until a new pupil has chosen a grade', async ({ page }) => {
  await openSignIn(page);
  await command(page, 'openLink', 'https://velmora.example/tests/step/7', 'Kiểm tra giữa kì');
  await fillSignIn(page, 'moi');
  await expectSeen(page.getByRole('radio', { name: 'Lớp 9' }));
  // An expectation that something is hidden passes the first moment it holds. The pause gives a
  // link that comes too early 1.5 seconds to show itself.
  await page.waitForTimeout(1_500);
  await expect(page.getByText('Kiểm tra giữa kì')).toBeHidden();
  await page.getByRole('radio', { name: 'Lớp 9' }).click();
  await page.getByRole('button', { name: 'CẬP NHẬT' }).click();
  await expectSeen(page.getByText('Kiểm tra giữa kì'));
});

test('an update is offered, downloaded, and run once the user says so', async ({ page }) => {
  // The clock has to be replaced before the app loads, so that the app's timers and dates obey the
  // jump made further down.
  await page.clock.install();
  await signIn(page, 'lop9');
  await command(page, 'offerUpdate', 4_194_304);
  // The offer comes up after an absence: the app is hidden, time passes, and the app is shown
  // again. The download starts only with the press on OK.
  await hide(page, true);
  // 5 × 60,000 + 1 = 300,001 ms, one millisecond past five minutes.
  await page.clock.fastForward(5 * MINUTES + 1);
  await hide(page, false);
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('0 Bytes/0 Bytes')).toBeVisible();
  // The offer named 4,194,304 bytes, which is 4 MiB. A share of 0.375 makes 1,572,864 bytes, shown
  // as 1.5 MiB. Before this first report both figures stand at 0.
  await command(page, 'updateProgress', 0.375);
  await expect(page.getByText('1.5 MiB/4 MiB')).toBeVisible();
  await page.clock.runFor(400);
  await shot(page, 'update');
  await command(page, 'endUpdate');
  await expectSeen(page.getByText('Ứng dụng đã được cập nhật'));
  await shot(page, 'updated');
  // The wait starts before the press, since a load event that fires before anyone listens is
  // missed. The same order is kept for popups, new tabs and dialogs below.
  const reloaded = page.waitForEvent('load');
  await page.getByRole('button', { name: 'OK' }).click();
  await reloaded;
  await expectSeen(page.getByText('Xin chào'));
});

test('a newer version in the store is told once, at the start', async ({ page, standIn }) => {
  // Set before the first visit, because the app compares versions as it starts.
  standIn.db.storeVersion = '1.10.0';
  await page.goto('/');
  const told = page.getByRole('alertdialog').filter({ hasText: 'Cập nhật ứng dụng' });
  await expect(told).toBeVisible();
  const store = page.waitForEvent('popup');
  await told.getByRole('button', { name: 'Cập nhật' }).click();
  expect((await store).url()).toContain('id=vn.velmora.app');
  await expect(told).toBeHidden();
});

const GUEST = 'https://guest.example/';
/**
 * Judges by host alone: it takes the guest's host and names ending in it, such as
 * x.pdf.guest.example, but not an address that merely mentions the guest in its path or query.
 */
const isGuest = ({ hostname }: URL) => hostname.endsWith('guest.example');
const LESSON = {
  idItem: 'BG-TRUC-QUAN-9A1',
  chapterId: 'TRUC-QUAN-1',
  item: {
    _id: 'TRUC-QUAN-1-8',
    lessonId: 'TRUC-QUAN-1-8',
    name: 'Trang của trường',
    typeLesson: 7,
    urlRef: GUEST,
  },
};
/**
 * The button fills its whole frame, so a click anywhere in the frame presses it and tries to send
 * the top window elsewhere. The browser throws when it forbids that, and the catch keeps the error
 * out of the page.
 */
const BAIT = `<button style="position: fixed; inset: 0; width: 100%"
  onclick="try { top.location = '${GUEST}sign-in' } catch {}">Xem tiếp</button>`;
const shown = (page: Page) => page.frameLocator('iframe').last();

// Each screen takes the address under a name of its own: link, url, or urlRef inside the lesson's
// item. The test is otherwise the same for all four.
for (const [screen, params] of [
  ['LessonDetailIframe', { link: GUEST }],
  ['GoogleDrive', { url: GUEST }],
  ['OnlineDocument', { url: GUEST }],
  ['DigitalDocument', { type: true, ...LESSON }],
] as const) {
  test(`${screen}: a page that refuses frames opens in a tab of its own`, async ({ page }) => {
    // Set on the context, not the page, so that the new tab gets the same answer. The header
    // forbids framing only, so the page still opens in a tab.
    await page.context().route(isGuest, route => {
      const headers = { 'X-Frame-Options': 'DENY' };
      return route.fulfill({ contentType: 'text/html', headers, body: BAIT });
    });
    await signIn(page, 'truong9');
    await command(page, 'navigate', screen, params);
    const wayOut = page.getByRole('link', { name: 'Mở trong tab mới' });
    await expectSeen(wayOut);
    await shot(page, `refused-${screen}`);
    const outside = page.context().waitForEvent('page');
    await wayOut.click();
    await expect(await outside).toHaveURL(GUEST);
  });
}

// None of these addresses names a PDF file, though three contain ".pdf": in a folder, in the host,
// and in the query of a viewer. They must be shown as ordinary pages in a frame.
for (const guest of [
  GUEST,
  `${GUEST}drive/a.pdf/b.html`,
  'https://x.pdf.guest.example/drive',
  `${GUEST}drive/viewer?url=a.pdf`,
]) {
  test(`a page of others can’t take the place of the app: ${guest}`, async ({ page }) => {
    await page.route(isGuest, route => route.fulfill({ contentType: 'text/html', body: BAIT }));
    await signIn(page, 'lop9');
    await command(page, 'navigate', 'GoogleDrive', { url: guest });
    await shown(page).getByRole('button').click();
    // A change of the top address would start after the click has returned, and page.url() is read
    // once without retrying. The pause gives such a change time to happen.
    await page.waitForTimeout(500);
    expect(page.url()).not.toContain('guest.example');
    // One of our pages that has the guest inside.
    await command(page, 'navigate', 'VideoCourse1', { lesson: { urlLesson: guest } });
    // Here the guest sits two frames deep, inside a frame that belongs to the app, so the press
    // has to go through both.
    await shown(page).frameLocator('iframe').getByRole('button').click();
    await page.waitForTimeout(500);
    expect(page.url()).not.toContain('guest.example');
  });
}

// The second folder puts the file name into the query: download?file= and a.pdf make an address
// whose path has no file ending at all.
for (const [screen, folder, paramsOf] of [
  ['GoogleDrive', 'drive/', (url: string) => ({ url })],
  ['VideoCourse1', 'download?file=', (urlLesson: string) => ({ lesson: { urlLesson } })],
] as const) {
  test(`${screen} takes what is named a PDF file for one, or offers it outside`, async ({
    page,
  }) => {
    await page.context().route(isGuest, (route, request) => {
      // This header decides whether the app's own code may read the answer. An address with "kept"
      // in it names another origin, so the browser withholds the content; the rest are open to
      // everyone.
      const readers = request.url().includes('kept') ? 'https://other.example' : '*';
      const headers = { 'Access-Control-Allow-Origin': readers };
      return route.fulfill({ contentType: 'text/html', headers, body: BAIT });
    });
    await signIn(page, 'lop9');
    await command(page, 'navigate', screen, paramsOf(`${GUEST}${folder}a.pdf`));
    // A blob address shows that the app fetched the bytes and frames its own copy, not the guest's
    // page.
    await expectSeen(page.locator('iframe[src^="blob:"]'));
    // The bytes served are really the HTML with the large button. If the frame ran them as a page,
    // this click would try to move the top window.
    await page.locator('iframe[src^="blob:"]').click();
    await page.waitForTimeout(500);
    expect(page.url()).not.toContain('guest.example');
    // As the browser's viewer does for a link in a real file.
    const asked = page.waitForEvent('dialog', { timeout: 15_000 });
    // The timer lets evaluate return before the navigation begins, and void keeps the timer's id
    // from being its result.
    await page.evaluate(`void setTimeout(() => location.assign('${GUEST}sign-in'))`);
    // Dismissing the dialog means staying, so the app is still loaded and can answer the back
    // press that follows.
    await (await asked).dismiss();
    await command(page, 'pressBack');
    await expectSeen(home(page));

    // The browser will not let the app read this file, so no copy can be framed and a button that
    // opens the address in a new tab takes its place.
    await command(page, 'navigate', screen, paramsOf(`${GUEST}drive/kept.pdf`));
    const outside = page.context().waitForEvent('page');
    await page.getByRole('button', { name: 'Mở tài liệu' }).click();
    await expect(await outside).toHaveURL(`${GUEST}drive/kept.pdf`);
  });
}
