/** A school's exam, from its first question until it is handed in. */
import type { Page } from '@playwright/test';
import type { Fault } from '../stand-in/core/faults.ts';
import { handedInExam, startExam, storedExamAnswers } from './homework.ts';
import { command, endApp, expect, expectSeen, question, shot, signIn, test } from './support.ts';

const ALL = 'tren-may.tong-hop';
const UNWATCHED = 'tren-may.tu-do';
const TO_READ = 'tren-may.xem-de';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const option = (page: Page, index: number) => question(page).locator('.option').nth(index);
const dialog = (page: Page) => page.getByRole('dialog');
const alert = (page: Page) => page.getByRole('alertdialog');

const show = (page: Page, testId: string, typeApp = 'Velmora') =>
  command(page, 'navigate', 'SchoolCorePlaying', { testId, typeApp });

const open = async (page: Page, testId: string, typeApp?: string) => {
  await startExam(page, testId);
  await show(page, testId, typeApp);
  await expect(button(page, 'Câu 1')).toBeVisible();
};

const goTo = async (page: Page, number: number) => {
  await button(page, `Câu ${number}`).click();
  await expect(question(page).getByText(`Câu ${number}`, { exact: true })).toBeVisible();
};

const handIn = async (page: Page) => {
  await button(page, 'Nộp bài').first().click();
  await dialog(page).getByText('Nộp bài', { exact: true }).click();
};

const leaveApp = async (page: Page, milliseconds: number) => {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
    if (state === 'hidden') await page.waitForTimeout(milliseconds);
  }
};

test.use({ permissions: ['microphone', 'camera'] });

test('a watched exam with every kind of question', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  test.setTimeout(180_000);
  await signIn(page, 'truong9');
  await open(page, ALL);
  await expectSeen(page.getByText('Bài thi đang được giám sát :'));
  await shot(page, 'exam-notice');
  await button(page, 'Xác nhận vào thi').click();
  await expect(page.getByRole('timer')).toHaveText(/^4[45]:\d\d$/);

  await option(page, 1).click();
  await expect(option(page, 1)).toContainText('Đáp án của bạn');
  await shot(page, 'exam-choice');
  await goTo(page, 2);
  for (const [row, choice] of ['Đúng', 'Đúng', 'Sai', 'Đúng'].entries()) {
    await option(page, row).getByText(choice, { exact: true }).click();
  }
  await goTo(page, 3);
  await expectSeen(question(page).getByText('Bác Năm rào một mảnh vườn'));
  await shot(page, 'exam-passage');
  await goTo(page, 6);
  await question(page).locator('textarea').fill('2,5');
  await goTo(page, 7);
  for (const [place, text] of ['2', '0', '8'].entries())
    await question(page).locator('td input').nth(place).fill(text);
  await shot(page, 'exam-gaps');
  await goTo(page, 8);
  await shot(page, 'exam-listening');

  await goTo(page, 9);
  await question(page).locator('textarea').fill('Vì Δ′ > 0 --- với mọi m.');
  const choosing = page.waitForEvent('filechooser');
  await question(page).getByText('Thêm ảnh').click();
  await (await choosing).setFiles('stand-in/homework/sheets/bai-lam.png');
  await expect(question(page).locator('.image-answer img')).toBeVisible();
  await shot(page, 'exam-photo');

  await goTo(page, 10);
  await question(page).locator('.choose-audio').click();
  await expect(question(page).locator('.record-timer')).toHaveText('00:02');
  await shot(page, 'exam-recording');
  await question(page).locator('.choose-audio').click();
  const recording = question(page).locator('.image-answer audio');
  await expect(recording).toBeVisible();
  await shot(page, 'exam-recorded');
  await recording.evaluate((sound: HTMLAudioElement) => sound.play());
  await expect
    .poll(() => recording.evaluate((sound: HTMLAudioElement) => sound.currentTime))
    .toBeGreaterThan(0.5);
  const [, stored] = [...standIn.db.files].find(([name]) => name.endsWith('.mp4')) ?? [];
  expect(stored?.bytes.toString('latin1', 4, 8)).toBe('ftyp');

  const given = {
    1: '2',
    2: 'true,true,false,true',
    6: '2,5',
    7: '2,0,8',
    9: expect.stringMatching(/^Vì Δ′ > 0 --- với mọi m\. \+ http\S+\.jpe?g$/),
    10: expect.stringMatching(/^http\S+\.mp4$/),
  };
  await expect.poll(() => storedExamAnswers(standIn, ALL)).toEqual(given);

  await button(page, 'Quay lại').click();
  await expectSeen(page.getByRole('heading', { name: 'Thoát bài Thi' }));
  await shot(page, 'exam-exit');
  await dialog(page).getByText('Thoát', { exact: true }).click();
  await expect(button(page, 'Câu 1')).toBeHidden();
  await show(page, ALL);
  await button(page, 'Xác nhận vào thi').click();
  await goTo(page, 9);
  await expect(question(page).locator('.image-answer img')).toBeVisible();
  await question(page).locator('.image-answer .icon-close').click();
  await handIn(page);
  await expectSeen(page.getByText('Đã hoàn thành bài thi'));
  await shot(page, 'exam-handed-in');
  expect(handedInExam(standIn, ALL)).toEqual({ ...given, 9: 'Vì Δ′ > 0 --- với mọi m.' });
});

const FAULTS: Record<string, Partial<Fault>> = {
  'a lost request': { drop: 'request' },
  'a lost reply': { drop: 'reply' },
  'status 500': { status: 500 },
  'status 403': { status: 403 },
  'a wrong body': { malformed: true },
};
const EXAM = '/main/api/school-online/exam';
const choosePhoto = async (page: Page) => {
  const choosing = page.waitForEvent('filechooser');
  await question(page).getByText('Thêm ảnh').click();
  await (await choosing).setFiles('stand-in/homework/sheets/bai-lam.png');
};
const recordSound = async (page: Page) => {
  const microphone = question(page).locator('.choose-audio');
  await microphone.click();
  await expect(question(page).locator('.record-timer')).toHaveText('00:01');
  await microphone.click();
};

test('whatever fails on the way costs no answer', async ({ page, standIn }) => {
  test.setTimeout(400_000);
  const { faults } = standIn;
  await signIn(page, 'truong9');
  await startExam(page, UNWATCHED);
  const all = Object.values(FAULTS);

  for (const [place, path] of ['info', 'questions'].entries()) {
    for (const [number, fault] of all.entries()) {
      faults.add({ ...fault, path: `${EXAM}/test/${path}/*` });
      if (place + number === 0) await show(page, UNWATCHED);
      else await button(page, 'Tải lại').click();
      await expect(page.getByText(':((')).toBeVisible();
      if (place + number === 0) await shot(page, 'exam-not-loaded');
      faults.clear();
    }
  }
  await button(page, 'Tải lại').click();
  await expect(button(page, 'Câu 1')).toBeVisible();

  const given: Record<number, unknown> = {};
  for (const [place, fault] of [...all, { delay: 7_000 }].entries()) {
    const number = [1, 3, 4, 5, 1, 3][place] ?? 1;
    const choice = place % 4;
    await goTo(page, number);
    faults.add({ ...fault, path: '/storage/exam/answer/*', method: 'PUT' });
    await option(page, choice).click({ clickCount: 2 });
    given[number] = String(choice + 1);
    await expect(option(page, choice)).toContainText('Đáp án của bạn', { timeout: 20_000 });
    faults.clear();
  }

  const roads = [`${EXAM}/signedUrl/answer`, '/storage/exam/pictures/*'];
  const kinds = { 9: choosePhoto, 10: recordSound };
  for (const [number, answer] of Object.entries(kinds)) {
    await goTo(page, Number(number));
    const files = question(page).locator('.image-answer > span');
    let count = 0;
    for (const path of roads) {
      for (const [name, fault] of Object.entries(FAULTS)) {
        // Storage answers without a body.
        if (path.startsWith('/storage') && name === 'a wrong body') continue;
        faults.add({ ...fault, path });
        await answer(page);
        await expect(alert(page)).toBeVisible({ timeout: 20_000 });
        if (count === 0) await shot(page, `exam-unsent-${number}`);
        await expect(files).toHaveCount(count);
        faults.clear();
        await alert(page).getByRole('button', { name: 'Gửi lại' }).click();
        count += 1;
        await expect(files).toHaveCount(count);
      }
    }
    given[Number(number)] = expect.stringMatching(new RegExp(`^(http\\S+?(,|$)){${count}}$`));
  }

  await handIn(page);
  await expectSeen(page.getByText('Đã hoàn thành bài thi'));
  expect(handedInExam(standIn, UNWATCHED)).toEqual(given);
  expect(storedExamAnswers(standIn, UNWATCHED)).toEqual(given);
});

test('a killed app, a second device and a wrong clock cost no answer; the end of the time does none', async ({
  page,
  browser,
  standIn,
}) => {
  test.setTimeout(180_000);
  // Nobody loses an exam by a phone whose clock is an hour off.
  await page.addInitScript(() => {
    const { now } = Date;
    Date.now = () => now() + 3_600_000;
  });
  await signIn(page, 'truong9');
  await open(page, UNWATCHED);
  await expect(page.getByRole('timer')).toHaveText(/^4[45]:\d\d$/);
  await goTo(page, 3);
  standIn.faults.add({ path: '/storage/exam/answer/*', method: 'PUT', drop: 'request' });
  await option(page, 2).click();
  await endApp(page, 3);
  standIn.faults.clear();
  expect(storedExamAnswers(standIn, UNWATCHED)).toEqual({});

  const other = await (await browser.newContext()).newPage();
  await other.addInitScript(() => {
    const { now } = Date;
    Date.now = () => now() - 3_600_000;
  });
  await signIn(other, 'truong9');
  await open(other, UNWATCHED);
  await expect(other.getByRole('timer')).toHaveText(/^4[34]:\d\d$/);
  await option(other, 1).click();
  await expect.poll(() => storedExamAnswers(standIn, UNWATCHED)).toEqual({ 1: '2' });
  await other.context().close();

  await page.goto('/');
  await expectSeen(page.getByText(/^Xin chào/).first());
  await open(page, UNWATCHED);
  await expect(option(page, 1)).toHaveClass(/option-container-select/);
  await expect.poll(() => storedExamAnswers(standIn, UNWATCHED)).toEqual({ 1: '2', 3: '3' });

  await goTo(page, 6);
  await question(page).locator('textarea').fill('2,5');
  // The world's clock jumps to the end.
  standIn.faults.add({ path: '/*', clockOffset: 45 * 60_000 });
  await leaveApp(page, 100);
  await expectSeen(alert(page).getByText('Chúng tôi phát hiện hành vi gian lận'));
  await alert(page).getByRole('button').click();
  await expect(page.getByText('Thời gian làm bài đã hết')).toBeVisible({ timeout: 20_000 });
  await expect(dialog(page).getByText('Ở lại')).toBeHidden();
  await shot(page, 'exam-time-out');
  const given = { 1: '2', 3: '3', 6: '2,5' };
  await expect.poll(() => storedExamAnswers(standIn, UNWATCHED)).toEqual(given);
});

test('who leaves a watched exam is warned, and one to read takes no answer', {
  tag: '@tablet',
}, async ({ page, standIn }) => {
  await signIn(page, 'truong9');
  await open(page, ALL, 'Kids');
  await button(page, 'Xác nhận vào thi').click();
  await shot(page, 'exam-kids');
  await expect(page.getByRole('timer')).toHaveText(/^4/);
  await leaveApp(page, 1_000);
  await page.waitForTimeout(500);
  await expect(alert(page)).toBeHidden();
  await leaveApp(page, 4_000);
  await expectSeen(alert(page).getByText('Bạn vừa rời khỏi màn hình khu vực thi'));
  await shot(page, 'exam-left');
  await alert(page).getByRole('button').click();
  await button(page, 'Quay lại').click();
  await dialog(page).getByText('Thoát', { exact: true }).click();

  await open(page, TO_READ);
  await button(page, 'Xác nhận vào thi').click();
  await expectSeen(page.getByText('đây là bài thi chỉ xem đề'));
  await option(page, 1).click({ force: true });
  await page.waitForTimeout(500);
  await shot(page, 'exam-to-read');
  expect(storedExamAnswers(standIn, TO_READ)).toEqual({});
});
