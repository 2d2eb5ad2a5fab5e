/** Homework of questions, from the first one to the marked result. */
import type { Page } from '@playwright/test';
import type { Fault } from '../stand-in/core/faults.ts';
import type { StandIn } from '../stand-in/server.ts';
import { startHomework, storedAnswers } from './homework.ts';
import { command, endApp, expect, expectSeen, shot, signIn, test } from './support.ts';

const MIXED = 'TOAN-9A1-bac-hai';
const MARKED = 'TOAN-9A1-bac-hai-1';
const EXAM = 'VATLY-9A1-thau-kinh';
const DOCUMENT = 'NGUVAN-9A1-nghi-luan';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
/**
 * Questions are drawn inside an iframe, so whatever belongs to a question is looked up here and
 * not in the page. The last frame is the one that counts if there are several.
 */
const question = (page: Page) => page.frameLocator('[data-testid=question-page] iframe').last();
const option = (page: Page, index: number) => question(page).locator('.option').nth(index);
/**
 * The exact name matters: a loose "Câu 1" would also match "Câu 10".
 */
const cell = (page: Page, number: number) => button(page, `Câu ${number}`);
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const dialog = (page: Page) => page.getByRole('dialog');
/**
 * Looked up within the dialog, because the player has a button with the same words that merely
 * opens this dialog.
 */
const handIn = (page: Page) => dialog(page).getByText('Nộp bài', { exact: true });

/**
 * Going straight to the player skips the card that would start the attempt, so the start is
 * requested first. The player is ready once its button is there, whichever label it bears: "BỎ
 * QUA" without an answer, "TRẢ LỜI" with one.
 */
const open = async (page: Page, assignId: string, typeApp = 'Velmora') => {
  await startHomework(page, assignId);
  await command(page, 'navigate', 'AssigmentCorePlaying', { assignId, typeApp });
  await expect(button(page, /BỎ QUA|TRẢ LỜI/)).toBeVisible({ timeout: 15_000 });
};

/**
 * Waits for the number inside the frame and then for the button, so that the next tap can't land
 * on the question before.
 */
const goTo = async (page: Page, number: number) => {
  await cell(page, number).click();
  await expect(question(page).getByText(`Câu ${number}`, { exact: true })).toBeVisible();
  await expect(button(page, /BỎ QUA|TRẢ LỜI/)).toBeVisible();
};

/**
 * The blank before the id and the match at the end keep similar ids apart: "TOAN-9A1-bac-hai"
 * doesn't match a key that ends in "TOAN-9A1-bac-hai-1".
 */
const isHandedIn = ({ db }: StandIn, assignId: string) =>
  [...db.homework].some(([key, { submitTime }]) => key.endsWith(` ${assignId}`) && submitTime);

test('a homework with every kind of question, to its result', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  test.setTimeout(180_000);
  await signIn(page, 'truong9');
  await open(page, MIXED);
  // Options are counted from 0 here but stored from 1 in this homework, so index 1 is found as '2'
  // below.
  await option(page, 1).click();
  await shot(page, 'homework-choice');
  await press(page, 'TRẢ LỜI');

  await expectSeen(question(page).getByText('Mỗi câu sau đúng hay sai?'));
  // Each row is one statement with its own pair of choices. The four choices are stored in row
  // order as 'true,true,false,true'.
  for (const [row, choice] of ['Đúng', 'Đúng', 'Sai', 'Đúng'].entries()) {
    await option(page, row).getByText(choice, { exact: true }).click();
  }
  await press(page, 'TRẢ LỜI');

  // Three questions about one garden.
  await expectSeen(question(page).getByText('Bác Năm rào một mảnh vườn'));
  await shot(page, 'homework-passage');
  await press(page, 'BỎ QUA');
  await expect(question(page).getByText('Phương trình nào đúng?')).toBeVisible();
  // Chosen, but never sent by hand: it goes along.
  await option(page, 0).click();
  await goTo(page, 6);
  await question(page).locator('textarea').fill('2,5');
  // Takes either label, so the step doesn't depend on how soon the typed text turns "BỎ QUA" into
  // "TRẢ LỜI".
  await press(page, /BỎ QUA|TRẢ LỜI/);

  await expectSeen(question(page).getByText('Chứng minh rằng'));
  await question(page).locator('.input-link').fill('https://example.com/bai-cua-em');
  await question(page).locator('.ck-editor__editable').click();
  await page.keyboard.type('Vì Δ′ > 0 với mọi m --- nên có hai nghiệm.');
  // The wait has to begin before the click that opens the chooser, or the event could pass
  // unnoticed. It is awaited only after that click.
  const choosing = page.waitForEvent('filechooser');
  await question(page).getByText('Thêm ảnh').click();
  await (await choosing).setFiles('stand-in/homework/sheets/bai-lam.png');
  // The picture must be in the editor before the answer is sent, or the essay would go without it.
  // A PNG is picked, yet the stored essay holds JPEG data, so it is converted on the way.
  await expect(question(page).locator('.ck-editor__editable img')).toBeVisible();
  await shot(page, 'homework-essay');
  await press(page, 'TRẢ LỜI');

  // Answering the last question brings up this dialog without a press on "Nộp bài".
  await expectSeen(page.getByText('Bạn chắc chắn muốn nộp bài kiểm tra chứ?'));
  await shot(page, 'homework-submit');
  // The answers are on the server before anything is handed in. A partial match suffices, so it
  // says nothing about questions 3 and 5.
  expect(storedAnswers(standIn, MIXED)).toMatchObject({
    1: '2',
    2: 'true,true,false,true',
    4: '1',
    6: '2,5',
    7: expect.stringContaining('data:image/jpeg;base64,'),
  });
  await handIn(page).click();
  await expect(dialog(page)).toBeHidden();
  expect(isHandedIn(standIn, MIXED)).toBeTruthy();
  // The event may arrive after the dialog has closed, hence the poll.
  await expect.poll(() => standIn.log.to('school/assigment-done').length).toBe(1);

  await command(page, 'navigate', 'AssigmentCoreResult', { assignId: MIXED, typeApp: 'Velmora' });
  await expectSeen(question(page).getByText('Bạn đã trả lời đúng'));
  await shot(page, 'homework-result');
  await cell(page, 7).click();
  // A given essay sits in an iframe of its own inside the question's iframe, so two frames have to
  // be crossed.
  await expectSeen(question(page).frameLocator('iframe').getByText('nên có hai nghiệm.'));
  await shot(page, 'homework-result-essay');
});

/**
 * The order counts: the tests below walk through these by position, and the hand-in picks some of
 * them by name.
 */
const FAULTS: Record<string, Partial<Fault>> = {
  'a lost request': { drop: 'request' },
  'a lost reply': { drop: 'reply' },
  'status 500': { status: 500 },
  'status 403': { status: 403 },
  'a wrong body': { malformed: true },
};
const typeApp = 'Velmora';
const HOMEWORK = '/main/api/school-online/assignment';

test('whatever fails on the way costs no answer, and nothing counts as handed in that was not', async ({
  page,
  standIn,
}) => {
  test.setTimeout(240_000);
  const { faults } = standIn;
  await signIn(page, 'truong9');
  await startHomework(page, MIXED);
  const all = Object.values(FAULTS);

  // Round 0 opens the player on a broken line. The later rounds press the "Tải lại" that the
  // failure before them left on the screen.
  for (const [place, fault] of all.entries()) {
    faults.add({ ...fault, path: `${HOMEWORK}/doing/*` });
    if (place === 0)
      await command(page, 'navigate', 'AssigmentCorePlaying', { assignId: MIXED, typeApp });
    else await press(page, 'Tải lại');
    // After round 2, for example, at least three requests must be logged. Without this, the "Tải
    // lại" still standing from the round before could pass for the new failure.
    await expect.poll(() => standIn.log.to('assignment/doing').length).toBeGreaterThan(place);
    await expect(button(page, 'Tải lại')).toBeVisible();
    faults.clear();
  }
  await press(page, 'Tải lại');
  await expect(button(page, 'BỎ QUA')).toBeVisible();

  // A slow reply rather than a lost one. It stays well below the 20 seconds allowed for the saving
  // further down.
  const late = { delay: 7_000 };
  const given: Record<number, string> = {};
  // Six rounds: questions 1, 3, 4, 5, 1, 3 get options 0, 1, 2, 3, 0, 1. That leaves '1', '2', '3'
  // and '4' for questions 1, 3, 4 and 5; the last two rounds send the same choices again over
  // another fault.
  for (const [place, fault] of [...all, late].entries()) {
    // Choices all, but for those two that have no options.
    const number = [1, 3, 4, 5, 1, 3][place] ?? 1;
    const choice = place % 4;
    // The question is opened before the fault is set, and the fault is limited to PUT, so what
    // fails is the saving of the answer and not the way to it.
    await goTo(page, number);
    await option(page, choice).click();
    given[number] = String(choice + 1);
    faults.add({ ...fault, path: '/storage/answers/*', method: 'PUT' });
    await press(page, 'TRẢ LỜI');
    // The fault must hold until the page is no longer busy. Cleared sooner, it could miss the
    // request it is meant for.
    await expect(page.locator('[aria-busy=true]')).toHaveCount(0, { timeout: 20_000 });
    faults.clear();
  }
  // Typed but not sent with "TRẢ LỜI"; it must still be among the stored answers at the end.
  await goTo(page, 6);
  await question(page).locator('textarea').fill('5/2');
  given[6] = '5/2';

  await press(page, 'Nộp bài');
  // A lost reply comes last, for it does hand in.
  const path = `${HOMEWORK}/submit/v2/*`;
  // After each failure the dialog has to offer the hand-in again, and the attempt must have no
  // submit time on the server.
  for (const name of ['a lost request', 'status 500', 'status 403']) {
    faults.add({ ...FAULTS[name], path });
    await handIn(page).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    faults.clear();
    await expect(handIn(page)).toBeVisible();
    expect(isHandedIn(standIn, MIXED)).toBeFalsy();
  }
  // The server takes the homework, but the page doesn't hear of it. The dialog must close all the
  // same instead of leaving the pupil with a failure.
  faults.add({ drop: 'reply', path });
  await handIn(page).click();
  await expect(dialog(page)).toBeHidden({ timeout: 20_000 });
  expect(isHandedIn(standIn, MIXED)).toBeTruthy();
  // A full comparison, unlike a partial one: an answer too many, say for the untouched questions 2
  // and 7, would fail as well.
  expect(storedAnswers(standIn, MIXED)).toEqual(given);
});

test('an exam too young to be handed in goes on, and its end leads out', {
  tag: '@tablet',
}, async ({ page, standIn }) => {
  test.setTimeout(120_000);
  // Nobody loses an exam by a phone whose clock is an hour off.
  await page.addInitScript(() => {
    // The original function is kept first; calling Date.now inside its replacement would recurse
    // without end.
    const { now } = Date;
    Date.now = () => now() + 3_600_000;
  });
  await signIn(page, 'truong9');
  await open(page, EXAM);
  // The device runs 60 minutes ahead. If the time left were reckoned from its clock alone, 15
  // minutes would be over at once.
  await expect(page.getByRole('timer')).toHaveText(/^1[45]:\d\d$/);
  await option(page, 2).click();
  await press(page, 'Nộp bài');
  await handIn(page).click();
  const alert = page.getByRole('alertdialog');
  await expectSeen(alert.getByText('Cần làm tối thiểu 3 phút mới có thể nộp bài'));
  await shot(page, 'homework-too-early');
  await alert.getByRole('button', { name: 'OK' }).click();
  // The refusal leaves the hand-in dialog open, and "Ở lại" leads back to the question.
  await press(page, 'Ở lại');
  // "TRẢ LỜI" was never pressed: the choice was saved on the way to the refused hand-in. Index 2
  // is stored as '3'.
  expect(storedAnswers(standIn, EXAM)).toEqual({ 1: '3' });
  await expect(button(page, 'TRẢ LỜI')).toBeVisible();

  // The world's clock jumps to the end.
  standIn.faults.add({ path: '/*', clockOffset: 15 * 60_000 });
  // The offset above is 900,000 ms, a quarter of an hour. This event makes the page act as if it
  // had just come back to the front, where it notices the new time.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('Thời gian làm bài đã hết')).toBeVisible({ timeout: 20_000 });
  // Before the end this button led back to the questions; now handing in is what remains.
  await expect(page.getByText('Ở lại')).toBeHidden();
  await shot(page, 'homework-time-out');
  await handIn(page).click();
  await expect(dialog(page)).toBeHidden({ timeout: 20_000 });
  expect(isHandedIn(standIn, EXAM)).toBeTruthy();
});

test('a pupil goes on with another device, and then with the first', async ({
  page,
  browser,
  standIn,
}) => {
  test.setTimeout(120_000);
  await signIn(page, 'truong9');
  await open(page, DOCUMENT);
  // The first option counts as 0 here.
  await option(page, 0).click();
  await press(page, 'TRẢ LỜI');
  await expect(question(page).getByText('Câu 2', { exact: true })).toBeVisible();
  await option(page, 1).click();
  // Question 2 was chosen but not sent, so the server knows just question 1 when the app ends. The
  // choice has to survive on this device.
  await endApp(page, 2);
  expect(storedAnswers(standIn, DOCUMENT)).toEqual({ 1: '0' });

  // A new context shares no storage with the first, so it stands for a second device that can know
  // the first answer from the server alone.
  const other = await (await browser.newContext()).newPage();
  await signIn(other, 'truong9');
  await open(other, DOCUMENT);
  await expect(option(other, 0)).toContainText('Đã trả lời');
  await option(other, 3).click();
  await press(other, 'TRẢ LỜI');
  await expect(question(other).getByText('Câu 2', { exact: true })).toBeVisible();
  await press(other, 'BỎ QUA');
  await option(other, 2).click();
  // Question 3 was chosen without "TRẢ LỜI"; leaving by "Thoát" saves it. Question 2 is missing
  // from the stored answers because it was skipped here.
  await press(other, 'Quay lại');
  await dialog(other).getByText('Thoát', { exact: true }).click();
  await expect.poll(() => storedAnswers(standIn, DOCUMENT)).toEqual({ 1: '3', 3: '2' });
  await other.context().close();

  await page.goto('/');
  await expectSeen(page.getByText(/^Xin chào/).first());
  await open(page, DOCUMENT);
  await expect(option(page, 3)).toContainText('Đã trả lời');
  // Both sides are merged. Question 1 keeps the other device's later '3' over this one's '0',
  // question 2 gains the '1' that waited here, and question 3 stays '2'.
  await expect.poll(() => storedAnswers(standIn, DOCUMENT)).toEqual({ 1: '3', 2: '1', 3: '2' });
});

test('the youngest do homework too', { tag: '@tablet' }, async ({ page }) => {
  await signIn(page, 'truong9');
  // The same homework and route as above; the last argument alone selects this look.
  await open(page, MIXED, 'Kids');
  await goTo(page, 2);
  await shot(page, 'homework-kids');
  await press(page, 'Quay lại');
  await expectSeen(page.getByRole('heading', { name: 'Thoát bài Kiểm tra' }));
  await shot(page, 'homework-kids-exit');
  await dialog(page).getByText('Thoát', { exact: true }).click();
  // This homework has a result without being done here, so its explanations and marked essay can
  // be looked at directly.
  await command(page, 'navigate', 'AssigmentCoreResult', { assignId: MARKED, typeApp: 'Kids' });
  await expectSeen(question(page).getByText('Hướng dẫn giải'));
  await shot(page, 'homework-kids-result');
  await cell(page, 7).click();
  await expectSeen(question(page).frameLocator('iframe').getByText('hai nghiệm phân biệt'));
  await shot(page, 'homework-marked-essay');
});
