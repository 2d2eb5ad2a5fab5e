/** Tests as pupils take them, from the first question to the result. */
import type { Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';
import { command, endApp, expect, expectSeen, question, shot, signIn, test } from './support.ts';

const GRADE_9 = 'KT-TOAN-C9-1';
const GRADE_3 = 'KT-TOAN-C3-1';
const SERVICE = '/main/api/tests';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const option = (page: Page, index: number) => question(page).locator('.option').nth(index);
/** The dialog's; the header has one of the same name. */
const handIn = (page: Page) => page.getByRole('dialog').getByText('Nộp bài', { exact: true });
const cell = (page: Page, number: number) => button(page, `Câu ${number}`);

const open = async (page: Page, testId = GRADE_9, typeApp = 'Velmora') => {
  await command(page, 'navigate', 'TestCorePlaying', { testId, typeApp });
  await expect(button(page, 'BỎ QUA')).toBeVisible();
};

const press = (page: Page, name: string | RegExp) => button(page, name).click();

const goTo = async (page: Page, number: number) => {
  await cell(page, number).click();
  await expect(question(page).getByText(`Câu ${number}`, { exact: true })).toBeVisible();
};

/** "step:answer" of everything that the server was sent. */
const sent = (standIn: StandIn) =>
  standIn.log.to('tests/sendanswer', 'POST').map(({ body }) => {
    const { stepId, dataOptionId, dataOptionText, isSkip } = body as {
      stepId: string;
      dataOptionId: string[];
      dataOptionText: (string | null)[];
      isSkip: boolean;
    };
    const step = stepId.split('.')[1];
    if (isSkip) return `${step}:skipped`;
    const choice = dataOptionId[0]?.split('-').at(-1);
    return `${step}:${choice ?? dataOptionText.join()}`;
  });

test('a whole test, to its result', { tag: '@tablet' }, async ({ page, standIn }) => {
  test.setTimeout(180_000);
  await signIn(page, 'lop9');
  await open(page);
  await option(page, 1).click();
  await shot(page, 'test-choice');
  await press(page, 'TRẢ LỜI');

  await expectSeen(question(page).getByText('Mỗi câu sau đúng hay sai?'));
  for (const [row, choice] of ['Đúng', 'Đúng', 'Sai', 'Đúng'].entries()) {
    await option(page, row).getByText(choice, { exact: true }).click();
  }
  await question(page).getByRole('button', { name: 'Xem lại sau' }).click();
  await press(page, 'TRẢ LỜI');

  // Three questions about one garden; the second is passed by.
  await expect(question(page).getByText('Cạnh còn lại của vườn')).toBeVisible();
  await option(page, 1).click();
  await press(page, 'TRẢ LỜI');
  await expect(question(page).getByText('Phương trình nào đúng?')).toBeVisible();
  await press(page, 'BỎ QUA');
  await expect(question(page).getByText('Khi đó hai cạnh')).toBeVisible();
  await option(page, 0).click();
  await press(page, 'TRẢ LỜI');

  // On phones a press leaves the cursor in its box: what stands there must not count as a skip.
  await expect(question(page).getByText('Tìm nghiệm dương')).toBeVisible();
  await question(page).locator('textarea').pressSequentially('2,5');
  await page.waitForTimeout(3_500);
  await button(page, 'BỎ QUA').evaluate(element => (element as HTMLElement).click());
  await expect(question(page).getByText('Two x squared')).toBeVisible();
  await press(page, 'BỎ QUA');
  await question(page).locator('textarea').fill('Δ′ > 0 --- với mọi m');
  await press(page, /BỎ QUA|TRẢ LỜI/);

  await expectSeen(page.getByText('Bạn chắc chắn muốn nộp bài kiểm tra chứ?'));
  await shot(page, 'test-submit');
  expect(sent(standIn)).toEqual([
    '1:1',
    '2:true,true,false,true',
    '3:1',
    '4:skipped',
    '5:0',
    '6:2,5',
    '7:skipped',
    '8:Δ′ > 0 --- với mọi m',
  ]);
  await handIn(page).click();
  await expectSeen(page.getByText('Đúng 4/8'));
  await cell(page, 5).click();
  await expect(question(page).getByText('Giải đáp')).toBeVisible();
  await shot(page, 'test-result');
});

test('a server that fails now and then costs no answer', async ({ page, standIn }) => {
  test.setTimeout(120_000);
  const fail = (path: string, count = 1) =>
    standIn.faults.add({ path: `${SERVICE}/${path}`, status: 503, count });
  await signIn(page, 'lop9');

  fail(`questions/${GRADE_9}`);
  await command(page, 'navigate', 'TestCorePlaying', { testId: GRADE_9, typeApp: 'Velmora' });
  await shot(page, 'test-not-loaded');
  await press(page, 'Tải lại');
  await expect(button(page, 'BỎ QUA')).toBeVisible();

  // The answer stays, and the same press sends it again; a second tap sends nothing twice.
  fail('sendanswer');
  await option(page, 2).click();
  await press(page, 'TRẢ LỜI');
  await expect.poll(() => sent(standIn)).toEqual(['1:2']);
  fail(`questions/${GRADE_9}`);
  fail('questions/detail/*');
  await page.waitForTimeout(500);
  await button(page, 'TRẢ LỜI').dblclick();
  await press(page, 'Tải lại');
  await expectSeen(question(page).getByText('Mỗi câu sau đúng hay sai?'));
  expect(sent(standIn)).toEqual(['1:2', '1:2']);
  // The list's new marks were lost with its reply, the list itself wasn't.
  await expect(cell(page, 8)).toBeVisible();

  fail('done/*');
  await press(page, 'Nộp bài');
  await handIn(page).click();
  await expect.poll(() => standIn.log.to('tests/done').length).toBe(1);
  await expect(page.getByText('Kết quả bài tập')).toBeHidden();
  await handIn(page).click();
  await expectSeen(page.getByText('Đúng 0/8'));
});

test('a test waits for its answers, tells which are missing, and ends at its result', async ({
  page,
  standIn,
}) => {
  test.setTimeout(120_000);
  await signIn(page, 'lop9');
  await open(page);
  // As at a lesson's end: answers are refused, but the test could be closed.
  standIn.faults.add({ path: `${SERVICE}/sendanswer`, status: 503 });
  await option(page, 1).click();
  await goTo(page, 3);
  await option(page, 1).click();
  await press(page, 'Nộp bài');
  await handIn(page).click();
  await expect(page.getByText('Đang gửi câu trả lời của bạn…')).toBeVisible();
  await shot(page, 'test-sending');
  await expect(page.getByText(/^Chưa gửi được câu 1, 3\./)).toBeVisible({ timeout: 30_000 });
  await shot(page, 'test-missing');
  expect(standIn.log.to('tests/done')).toEqual([]);

  standIn.faults.clear();
  standIn.faults.add({ path: `${SERVICE}/done/*`, malformed: true, count: 1 });
  await press(page, 'Thử lại');
  await expect(page.getByText('Đúng 2/8')).toBeVisible({ timeout: 15_000 });
  expect(standIn.log.to('tests/done')).toHaveLength(1);
});

test('answers given on a dead line outlive the app', async ({ page, standIn }) => {
  test.setTimeout(120_000);
  await signIn(page, 'lop9');
  await open(page);
  standIn.faults.add({ path: `${SERVICE}/sendanswer`, drop: 'request' });
  await option(page, 1).click();
  await goTo(page, 3);
  await option(page, 1).click();
  await goTo(page, 5);
  await option(page, 0).click();
  await endApp(page, 5);
  standIn.faults.clear();
  standIn.log.clear();
  // The next start brings them in, without the test being opened.
  await page.goto('/');
  await expect.poll(() => sent(standIn), { timeout: 15_000 }).toEqual(['1:1', '3:1', '5:0']);
  await open(page);
  await expect(option(page, 1)).toContainText('Đã trả lời');
});

test('an answer on its way disturbs nobody who went on', async ({ page, standIn }) => {
  test.setTimeout(120_000);
  await signIn(page, 'lop9');
  await open(page);
  await option(page, 1).click();
  standIn.faults.add({ path: `${SERVICE}/sendanswer`, delay: 4_000, count: 1 });
  await press(page, 'TRẢ LỜI');
  await goTo(page, 6);
  await question(page).locator('textarea').pressSequentially('5/');
  await expect.poll(() => sent(standIn), { timeout: 10_000 }).toEqual(['1:1']);
  // Its reply would lead to the second question.
  await page.waitForTimeout(1_000);
  await question(page).locator('textarea').pressSequentially('2');
  await expect(question(page).locator('textarea')).toHaveValue('5/2');

  // What was never sent by hand goes along: at a jump, at handing in, and when the pupil leaves.
  await goTo(page, 5);
  await option(page, 2).click();
  await goTo(page, 3);
  await option(page, 1).click();
  await press(page, 'Quay lại');
  await shot(page, 'test-exit');
  await page.getByRole('dialog').getByText('Thoát', { exact: true }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect.poll(() => sent(standIn)).toEqual(['1:1', '6:5/2', '5:2', '3:1']);

  // Back again, an answered question keeps its answer even when it is only passed by.
  await open(page);
  await expect(option(page, 1)).toContainText('Đã trả lời');
  await press(page, 'BỎ QUA');
  await expectSeen(question(page).getByText('Mỗi câu sau đúng hay sai?'));
  await option(page, 0).getByText('Đúng', { exact: true }).click();
  await press(page, 'Nộp bài');
  await handIn(page).click();
  await expectSeen(page.getByText('Đúng 4/8'));
  expect(sent(standIn).slice(4)).toEqual(['1:1', '2:true,null,null,null']);
});

test('a phone whose clock is wrong ends no test, and answers set out when the app is left', async ({
  page,
  standIn,
}) => {
  test.setTimeout(90_000);
  await page.addInitScript(() => {
    const { now } = Date;
    Date.now = () => now() + 20 * 60_000;
  });
  /** As when the pupil goes to another app, and comes back. */
  const become = (state: 'hidden' | 'visible') =>
    page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await signIn(page, 'lop9');
  await open(page);
  await option(page, 1).click();
  await become('hidden');
  await expect.poll(() => sent(standIn)).toEqual(['1:1']);
  await become('visible');
  // A quarter of an hour was given, twenty minutes ago by this phone.
  await page.waitForTimeout(2_500);
  await expect(page.getByRole('timer')).toHaveText(/^1\d:\d\d$/);
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('when the time is out, what is being typed still counts', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  test.setTimeout(90_000);
  await signIn(page, 'lop3');
  await open(page, GRADE_3, 'Kids');
  await shot(page, 'test-kids');
  const judge = (place: number) =>
    question(page).locator('.numbrook-question label').nth(place).click();
  await goTo(page, 5);
  await judge(0);
  await goTo(page, 4);
  await goTo(page, 5);
  await judge(3);
  await goTo(page, 4);
  const judged = ['5:true,null,null', '5:true,false,null'];
  await expect.poll(() => sent(standIn)).toEqual(judged);
  // The server's clock jumps to twenty seconds before the end.
  standIn.faults.add({ path: '/main/*', clockOffset: (15 * 60 - 20) * 1000 });
  await goTo(page, 6);
  await question(page).locator('input[type=text]').pressSequentially('14');
  await expect(page.getByText('Thời gian làm bài đã hết')).toBeVisible({ timeout: 40_000 });
  await shot(page, 'test-time-out');
  await expect(page.getByText('Ở lại')).toBeHidden();
  await command(page, 'pressBack');
  await expect.poll(() => sent(standIn)).toEqual([...judged, '6:14']);
  await handIn(page).click();
  await expectSeen(page.getByText('Đúng 1/6'));
  await shot(page, 'test-kids-result');
});
