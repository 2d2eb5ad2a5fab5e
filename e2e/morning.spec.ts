/**
 * Phones keep the app in memory overnight, where its token lapses and what it shows grows old. Whoever
 * comes back in the morning sees what a fresh start shows.
 */
import type { Locator, Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';
import { command, expect, expectSeen, hide, signIn, test } from './support.ts';

const HOUR = 3_600_000;
const REFRESH = '/oauth/api/account/refresh-token';

/** The services stamp their replies with the real time, whatever this page's clock says. */
const ownClock = async (page: Page, time = Date.now()) => {
  // Has to run before the page is first opened: the clock and the init script must be in place
  // when the app's own scripts start. Inside the page, new Date() reads the installed clock, so
  // the Date header of a reply agrees with what the app takes for now.
  await page.clock.install({ time });
  await page.addInitScript(() => {
    const { get } = Headers.prototype;
    Headers.prototype.get = function (name) {
      return name === 'Date' ? new Date().toUTCString() : get.call(this, name);
    };
  });
};

/** Half past seven in Hà Nội, at least ten hours from now. */
const nextMorning = () => {
  const day = 24 * HOUR;
  // Rounds up to a midnight in UTC and adds half an hour: 00:30 UTC is 07:30 in Hà Nội. From 12:00
  // UTC, 9.5 hours lead to 21:30, so the result is 12.5 hours away; from 15:00 they pass midnight,
  // and it is 33.5 hours away.
  return Math.ceil((Date.now() + 9.5 * HOUR) / day) * day + HOUR / 2;
};

/** The page sleeps: its timers stand still. */
const sleep = async (page: Page, standIn: StandIn) => {
  const morning = nextMorning();
  await hide(page, true);
  // In seconds. The two hours set before each test run out well before the morning; a week keeps
  // tokens given out from now on from lapsing as well.
  standIn.faults.tokenLife = 7 * 24 * 3_600;
  standIn.faults.add({ path: '/*', clockOffset: morning - Date.now() });
  standIn.faults.add({ path: REFRESH, delay: 3_000 });
  // Changes what the page reads as the time without firing the timers that would have come due.
  await page.clock.setSystemTime(morning);
  return morning;
};

test.beforeEach(async ({ page, standIn }) => {
  await ownClock(page);
  standIn.faults.tokenLife = 2 * 3_600;
});

/**
 * The opening step runs twice, in the sleeping page and in a fresh one, each time straight after
 * signing in.
 */
type Screen = [
  name: string,
  open: (page: Page) => Promise<unknown>,
  content: (page: Page) => Locator,
];

/** Content is what is there only once the screen has loaded, and differs from day to day. */
const screens: Screen[] = [
  [
    'home',
    async () => {},
    page => page.getByRole('button', { name: /Đọc hiểu văn bản nghị luận/ }).first(),
  ],
  [
    'the timetable',
    page => page.getByRole('tab', { name: 'Lớp học số' }).click(),
    page => page.getByText(/^(Thứ \d|Chủ nhật) \| /),
  ],
  [
    'the homework of a class',
    page =>
      command(page, 'navigate', 'ListHomeWork', { idClass: 'TOAN-9A1', name: '', subjectCode: '' }),
    page => page.getByRole('button', { name: /Đề ôn tập số 1/ }).first(),
  ],
  [
    'a mock exam',
    page => command(page, 'navigate', 'ExamOnlineProblem', { mockExam: { id: 'thi-thu-cuoi-ki' } }),
    page => page.getByRole('button', { name: 'Môn Vật lí' }).getByText(/ đến /),
  ],
  [
    'a live class',
    page => {
      const item = { classId: 'TOAN-C9', subjectName: 'Toán', className: 'Toán nâng cao 9' };
      return command(page, 'navigate', 'OnlineClassRoom', { item });
    },
    page => page.getByRole('group', { name: /^Buổi 1:/ }),
  ],
];

for (const [name, open, content] of screens) {
  test(`${name} is that of the morning`, async ({ page, standIn, browser }) => {
    await signIn(page, 'truong9');
    await open(page);
    const evening = await content(page).textContent();
    const morning = await sleep(page, standIn);

    // A page with a context of its own, so it shares no storage with the sleeping one and shows
    // what a real first start brings.
    const fresh = await browser.newPage();
    await ownClock(fresh, morning);
    await signIn(fresh, 'truong9');
    await open(fresh);
    const today = (await content(fresh).textContent()) ?? '';
    await fresh.close();
    // If both days looked alike, the check below would pass on old content.
    expect(today).not.toBe(evening);

    await hide(page, false);
    await expect(content(page)).toHaveText(today);
    await expectSeen(content(page));
  });
}

test('whoever comes back a moment before their line does sees the morning, too', async ({
  page,
  context,
  standIn,
}) => {
  await signIn(page, 'truong9');
  const lesson = page.getByRole('button', { name: /Đọc hiểu văn bản nghị luận/ }).first();
  const evening = await lesson.textContent();
  await sleep(page, standIn);
  // The line goes before the page is shown, so the first attempts to renew it find no network.
  await context.setOffline(true);
  await hide(page, false);
  await page.waitForTimeout(500);
  await context.setOffline(false);
  await expect(lesson).not.toHaveText(evening ?? '');
  await expectSeen(lesson);
});

test('a message that is pressed opens its list', async ({ page, standIn }) => {
  await signIn(page, 'truong9');
  await sleep(page, standIn);
  const message = { view: 'Assign_Class_Student', classId: 'TOAN-9A1' };
  // The press reaches the app while it is still hidden, before anything has been renewed.
  await command(page, 'pressNotification', message, 'background');
  await hide(page, false);
  await expectSeen(page.getByText('Đề ôn tập số 1'));
  await expect(page.getByText('Tải lại dữ liệu')).toHaveCount(0);
});
