/** A pupil of grade 3 answers by speaking. The browser's made-up microphone does the talking. */
import type { Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';
import { expect, QUESTION, question, shot, signIn, test } from './support.ts';

const PRACTICE = 'TOAN-C3-1-3';
const STEP = `${PRACTICE}.4`;
const ADDRESS = 'speaking/pre-signed-url';
const UPLOAD = '/storage/practice/*';

type Outside = { __velmora: { navigate(route: string, params: object): void } };

const micro = (page: Page) => question(page).getByAltText('Thu âm');
const replay = (page: Page) => question(page).locator('.recording-audio');
const answerButton = (page: Page) => page.getByRole('button', { name: 'TRẢ LỜI', exact: true });

const openSpoken = async (page: Page, { db }: StandIn) => {
  const before = [1, 2, 3].map(number => [`${PRACTICE}.${number}`, 'right'] as const);
  db.attempts.set(`1003 ${PRACTICE}`, { outcomes: Object.fromEntries(before), pauses: 0 });
  await signIn(page, 'lop3');
  await page.evaluate(
    ([problemCode]) =>
      (window as unknown as Outside).__velmora.navigate('PracticeCorePlaying', {
        problemCode,
        typeApp: 'Kids',
      }),
    [PRACTICE],
  );
  await expect(micro(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'BỎ QUA' })).toBeVisible();
};

/** Any second will do: a busy machine may not see the first. */
const RUNNING = /^0:(0[1-9]|1\d)$/;

const record = async (page: Page) => {
  await micro(page).click();
  await expect(question(page).getByText(RUNNING)).toBeVisible();
  await micro(page).click();
  await expect(replay(page)).toBeVisible();
  await expect(answerButton(page)).toBeVisible();
};

const answers = (standIn: StandIn) =>
  standIn.log.to('questions/sendanswer', 'POST').map(({ body }) => body as { urlAudio: string });

test.describe('with a microphone', () => {
  test.use({ permissions: ['microphone'] });

  test('records, listens, is scored and hears how a word should sound', async ({
    page,
    standIn,
  }) => {
    await page.addInitScript(() => {
      const spoken: string[] = [];
      Object.assign(window, { spoken });
      speechSynthesis.speak = ({ text, lang }) => void spoken.push(`${lang} ${text}`);
    });
    await openSpoken(page, standIn);
    await shot(page, 'spoken-idle');
    await micro(page).click();
    await expect(question(page).getByText(RUNNING)).toBeVisible();
    await shot(page, 'spoken-recording');
    await micro(page).click();
    await replay(page).click();
    await expect(replay(page)).toHaveAttribute('playing', 'true');
    await shot(page, 'spoken-listening');
    // Heard to its end, the button is free again.
    await expect(replay(page)).toHaveAttribute('playing', 'false');

    await answerButton(page).click();
    const words = question(page).locator('.textSpeakingAnswer [words]');
    await expect(words).toHaveCount(4);
    await page.waitForTimeout(500);
    await shot(page, 'spoken-scored');

    const [sent, ...others] = answers(standIn);
    expect(others).toEqual([]);
    expect(sent).toMatchObject({ stepId: STEP, isSkip: false, dataOptionId: [], textAnswer: '' });
    const key = decodeURIComponent(sent?.urlAudio.split('/storage/')[1] ?? '');
    const file = standIn.db.files.get(key);
    expect(file?.type).toBe('audio/mpeg');
    expect(file?.bytes.length).toBeGreaterThan(1000);

    await words.nth(3).locator('span').first().click();
    await expect(page.getByText('You said')).toBeVisible();
    await page.getByRole('button', { name: 'Nghe', exact: true }).click();
    await page.waitForTimeout(500);
    await shot(page, 'spoken-word');
    expect(await page.evaluate(() => (window as unknown as { spoken: string[] }).spoken)).toEqual([
      'en-IE cats',
    ]);
    await page.getByRole('dialog').getByRole('button', { name: 'Đóng' }).click();
    await expect(page.getByText('You said')).toBeHidden();
  });

  test('a recording waits for services that fail, and is sent once', async ({ page, standIn }) => {
    await openSpoken(page, standIn);
    standIn.faults.add({ path: `/main/api/practice/${ADDRESS}`, status: 500, count: 1 });
    await record(page);

    const uploads = () => standIn.log.requests.filter(({ method }) => method === 'PUT').length;
    for (const [done, status] of [201, 204, 403].entries()) {
      standIn.faults.add({ path: UPLOAD, method: 'PUT', count: 1, status });
      await answerButton(page).click();
      await expect.poll(uploads).toBe(done + 1);
      // Sooner, the next press would count as a double tap.
      await page.waitForTimeout(600);
    }
    expect(answers(standIn)).toEqual([]);

    await answerButton(page).click();
    await expect(question(page).locator('.textSpeakingAnswer')).toBeVisible();
    expect(answers(standIn)).toHaveLength(1);
  });
});

test('a refused microphone leaves the page at its start, then the player for the settings', async ({
  page,
  standIn,
}) => {
  await openSpoken(page, standIn);
  await micro(page).click();
  const told = page.getByText('Yêu cầu cấp quyền truy cập micro!');
  await expect(told).toBeVisible();
  await expect(question(page).getByText('Nhấn để thu âm câu trả lời')).toBeVisible();
  await shot(page, 'spoken-refused');
  await page.getByRole('button', { name: 'Huỷ' }).click();
  await page.waitForTimeout(3_500);
  await expect(micro(page)).toBeVisible();

  await micro(page).click();
  await expect(told).toBeVisible();
  await expect(page.locator(QUESTION)).toBeHidden();
});
