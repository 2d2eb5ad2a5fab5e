import type { Page } from '@playwright/test';
import { startHomework, storedAnswers } from './homework.ts';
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

const LOGIN = '/oauth/api/account/login';
const REFRESH = '/oauth/api/account/refresh-token';
const MINUTES = 60;

const storedToken = (page: Page) => page.evaluate(() => localStorage.getItem('@token'));
const intro = (page: Page) => page.getByRole('heading', { name: 'Nền tảng học tập' });

test('a pupil signs in and is still signed in after a reload', async ({ page }) => {
  await openSignIn(page);
  await fillSignIn(page, 'lop9');
  await expectSeen(home(page));
  await page.reload();
  await expectSeen(home(page));
});

test('nothing on the device opens the account after a sign-out', async ({ page }) => {
  await signIn(page, 'truong9');
  const homework = 'TOAN-9A1-bac-hai';
  await startHomework(page, homework);
  await command(page, 'navigate', 'AssigmentCorePlaying', {
    assignId: homework,
    typeApp: 'Velmora',
  });
  await expect(page.getByRole('button', { name: 'BỎ QUA' })).toBeVisible({ timeout: 15_000 });
  await command(page, 'navigate', 'IeltsExamResult', { ieltsId: 'starter-1' });
  const token = await storedToken(page);
  const kept = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
  await expect.poll(() => page.evaluate(() => localStorage.getItem('token'))).toBe(token);
  await expect.poll(kept).toContain('assigmentPlaying');

  await page.goto('/');
  await expectSeen(page.getByRole('button', { name: 'Mở menu' }));
  await signOut(page);
  await expectSeen(intro(page));
  await expect.poll(kept).not.toContain(token);
  expect(await kept()).not.toMatch(/signature|eyJ/i);
});

test('a tab left open goes along with whoever signs in next in another one', async ({
  page,
  standIn,
}) => {
  test.setTimeout(120_000);
  const homework = 'TOAN-9A1-bac-hai';
  const answer = question(page).locator('textarea');
  const openHomework = async () => {
    await startHomework(page, homework);
    await command(page, 'navigate', 'AssigmentCorePlaying', {
      assignId: homework,
      typeApp: 'Velmora',
    });
    await page.getByRole('button', { name: 'Câu 6', exact: true }).click({ timeout: 15_000 });
    await expectSeen(answer);
  };
  await signIn(page, 'truong9');
  await openHomework();
  await answer.fill('2,5');

  const other = await page.context().newPage();
  await other.goto('/');
  await expectSeen(other.getByRole('button', { name: 'Mở menu' }));
  await expect(answer, 'the same pupil has both').toHaveValue('2,5');

  await signOut(other);
  await expectSeen(intro(page));
  await openSignIn(other);
  await fillSignIn(other, 'lop9');
  await expectSeen(home(page));
  await other.reload();
  await expectSeen(home(other));

  // What the last pupil was typing is still theirs.
  await signOut(page);
  await signIn(page, 'truong9');
  await openHomework();
  await expect(answer).toHaveValue('2,5');
  await expect.poll(() => storedAnswers(standIn, homework)[6]).toBe('2,5');
});

test('an open PDF, which asks before its tab is left, goes along too', async ({ page }) => {
  const pdf = 'https://guest.example/a.pdf';
  const headers = { 'Access-Control-Allow-Origin': '*' };
  await page.route(pdf, route => route.fulfill({ headers, body: '%PDF' }));
  await signIn(page, 'lop9');
  await command(page, 'navigate', 'GoogleDrive', { url: pdf });
  await page.locator('iframe[src^="blob:"]').click();
  const other = await page.context().newPage();
  await other.goto('/');
  await signOut(other);
  await expectSeen(intro(page));
});

test('a tab that still waits for a reply is of no use to whoever comes after its pupil', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  const other = await page.context().newPage();
  await other.goto('/');
  await expectSeen(other.getByRole('button', { name: 'Mở menu' }));
  await page.getByRole('tab', { name: 'Tự học' }).click();
  await page.getByRole('button', { name: 'Tự luyện' }).click();
  standIn.faults.add({ path: '/main/api/*', delay: 10_000 });
  await page.getByRole('button', { name: 'Toán' }).last().click();
  await signOut(other);
  await expectSeen(intro(other));
  const back = page.getByRole('button', { name: 'Quay lại' }).last();
  await expect(back.click({ timeout: 2_000 })).rejects.toThrow();
  // The replies bring more requests: the tab may wait for half a minute.
  await expectSeen(intro(page), 45_000);
});

test('a session that ran out while the app was closed shows no home first', async ({
  page,
  context,
  standIn,
}) => {
  await signIn(page, 'lop9');
  await expectSeen(home(page));
  await page.close();
  // A school's firewall may swallow what is asked of a public clock. Nor may a reply tell today's date.
  standIn.faults.add({ path: '/time/*', delay: 20_000 });
  standIn.faults.add({ path: '/oauth/*', drop: 'request' });
  const homeLoads = () => standIn.log.to('/main/api/practice/subject').length;
  const before = homeLoads();
  const later = await context.newPage();
  await later.clock.install({ time: Date.now() + 8 * 86_400_000 });
  await later.goto('/');
  await expectSeen(intro(later));
  expect(standIn.log.to('/time/')[0]?.status, 'still unanswered').toBe(0);
  expect(homeLoads()).toBe(before);
});

test.describe('a failed sign-in says why and leaves the form usable', () => {
  const texts: [what: string, fault: object, text: string][] = [
    ['dead server', { drop: 'request' }, 'Network request failed'],
    ['faulty server', { status: 500 }, 'Error with status 500'],
    ['slow server', { delay: 5000 }, 'Yêu cầu đã hết thời gian, vui lòng thử lại sau!'],
  ];
  for (const [what, fault, text] of texts) {
    test(what, async ({ page, standIn }) => {
      await page.clock.install();
      await openSignIn(page);
      standIn.faults.add({ path: LOGIN, ...fault });
      await fillSignIn(page, 'lop9');
      if ('delay' in fault) {
        await expect.poll(() => standIn.log.to(LOGIN).length).toBe(1);
        await page.clock.fastForward(121_000);
      }
      await expect(page.getByRole('alertdialog')).toContainText(text);
      await page.getByRole('button', { name: 'OK' }).click();
      standIn.faults.clear();
      await fillSignIn(page, 'lop9');
      await expectSeen(home(page));
    });
  }

  test('wrong password', async ({ page }) => {
    await openSignIn(page);
    await fillSignIn(page, 'lop9', 'sai');
    await expect(page.getByRole('alertdialog')).toContainText('không đúng');
    await shot(page, 'wrong-password');
    await page.getByRole('button', { name: 'OK' }).click();
    await fillSignIn(page, 'lop9');
    await expectSeen(home(page));
  });
});

test.describe('with an access token that soon lapses', () => {
  test.beforeEach(async ({ page, standIn }) => {
    await page.clock.install();
    standIn.faults.tokenLife = 29 * MINUTES;
    await signIn(page, 'lop9');
    await expectSeen(home(page));
  });

  test('the app renews it within a minute', async ({ page, standIn }) => {
    const first = await storedToken(page);
    await page.clock.runFor(60_000);
    await expect.poll(() => standIn.log.to(REFRESH).map(({ status }) => status)).toEqual([200]);
    await expect.poll(() => storedToken(page)).not.toBe(first);
    await expectSeen(home(page));
  });

  test('the pupil is signed out once it has lapsed', async ({ page, standIn }) => {
    standIn.faults.add({ path: REFRESH, drop: 'request' });
    // The public clock is asked first: a phone's alone ends no session.
    standIn.faults.add({ path: '/time/*', clockOffset: 30 * MINUTES * 1000 });
    await page.clock.fastForward(30 * MINUTES * 1000);
    await expectSeen(intro(page));
  });

  test('a renewal that lands after sign-out is dropped', async ({ page, standIn }) => {
    standIn.faults.add({ path: REFRESH, delay: 8000 });
    // Else the server itself refuses to renew what has been ended.
    standIn.faults.add({ path: '/oauth/api/account/sign-out-byid', drop: 'request' });
    await page.clock.runFor(60_000);
    await expect.poll(() => standIn.log.to(REFRESH).length).toBe(1);
    await signOut(page);
    await expectSeen(intro(page));
    expect(standIn.log.to(REFRESH)[0]?.status, 'still unanswered').toBe(0);
    await expect.poll(() => standIn.log.to(REFRESH)[0]?.status).toBe(200);
    // The reply is on its way to the page: give it the time to do harm.
    await page.waitForTimeout(300);
    expect(await storedToken(page)).toBe('');
    await expectSeen(intro(page));
  });
});
