/** Questions in a long row: each page is its own, however fast the next one comes. */
import type { Page } from '@playwright/test';
import { loadPages } from '../tools/page/load.ts';
import { startHomework, storedAnswers } from './homework.ts';
import { command, expect, QUESTION, question, signIn, test } from './support.ts';

const COUNT = 30;
/** Pupils judge these themselves, on a road of their own. */
const SELF_MARKED = 3;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * The step-id ties the match to one question, so the page of a neighbouring question cannot pass
 * for it.
 */
const root = (page: Page, stepId: number) =>
  question(page).locator(`#container-fluid[step-id="${stepId}"]`);

/** The next question's page. */
const waiting = (page: Page) => page.frameLocator('iframe[inert]').locator('body');

/** What the browser holds once all that is over has been thrown away. */
const held = async (page: Page) => {
  // Garbage is collected before the metrics are read, so that objects merely awaiting collection
  // do not count. The session speaks the DevTools protocol, which needs a Chromium browser.
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable');
  await devTools.send('HeapProfiler.collectGarbage');
  const { metrics } = await devTools.send('Performance.getMetrics');
  await devTools.detach();
  const of = (name: string) => metrics.find(metric => metric.name === name)?.value ?? 0;
  return { documents: of('Documents'), megabytes: of('JSHeapUsedSize') / 2 ** 20 };
};

test('thirty questions of every kind keep their answers apart and leave nothing behind', async ({
  page,
}) => {
  test.setTimeout(600_000);
  const { samples } = await loadPages();
  const asked = Object.values(samples)
    .filter(
      ({ isResult, mode, question }) => !isResult && !mode && question.typeAnswer !== SELF_MARKED,
    )
    .slice(0, COUNT);
  // Step n is served from asked[n - 1], so a shorter list would leave the last steps without a
  // question.
  expect(asked).toHaveLength(COUNT);

  // The app's own pauses, four times shorter: nobody waits so for thirty questions.
  await page.addInitScript(() => {
    // Init scripts run in frames, too; the question pages keep their own timing.
    if (window !== window.top) return;
    // The original is kept, since the replacement has to call it. A delay of 400 becomes 100 and
    // one of 1000 becomes 250, while 399 stays as it is.
    const later = window.setTimeout;
    Object.assign(window, {
      setTimeout: (task: () => void, delay = 0, ...args: unknown[]) =>
        later(task, delay >= 400 ? delay / 4 : delay, ...args),
    });
  });
  await page.route('**/practice/info/**', route =>
    route.fulfill({ json: { status: 1, stepIdNow: 1 } }),
  );
  await page.route('**/practice/questions/detail/**', route => {
    // The step is the last part of the address. It is written over the sample's own stepId, so the
    // samples line up as 1 to 30.
    const stepId = Number(route.request().url().split('/').at(-1));
    const dataStandard = { ...asked[stepId - 1]?.question, stepId };
    return route.fulfill({ json: { typeData: 0, dataStandard } });
  });
  const sent: unknown[] = [];
  await page.route('**/practice/questions/sendanswer', route => {
    const { stepId, dataOptionText } = route.request().postDataJSON();
    sent.push([stepId, dataOptionText]);
    // The reply carries the sample's own answer and names the following step as the next one.
    const answer = asked[stepId - 1]?.answer;
    return route.fulfill({ json: { ...answer, status: 1, nextStepId: stepId + 1 } });
  });

  await signIn(page, 'lop9');
  await command(page, 'navigate', 'PracticeCorePlaying', { problemCode: 'p', typeApp: 'Velmora' });
  let before = { documents: 0, megabytes: 0 };
  let taken = 0;
  for (let stepId = 1; stepId <= COUNT; stepId += 1) {
    await expect(root(page, stepId)).toBeVisible();
    // It goes on saying so for as long as it lives.
    taken += await root(page, stepId).evaluate((_, text) => {
      const own = window as unknown as {
        postMessage(key: string, value: object): void;
        takeDocument?: unknown;
      };
      // Every 20 ms the page claims its own answer, even after the pupil has moved on. If page 3
      // still reached the app during question 4, 'Câu 3' would be sent for step 4.
      setInterval(() => own.postMessage('SendAnswer', { dataOptionText: [text] }), 20);
      return own.takeDocument ? 1 : 0;
    }, `Câu ${stepId}`);
    await button(page, 'TRẢ LỜI').click();
    await expect(button(page, 'CÂU TIẾP THEO')).toBeVisible();
    // Some go on before the next page is ready.
    if (stepId % 5) {
      // Steps 5, 10, 15, 20, 25 and 30 skip this wait; the other 24 go on with a page that stands
      // ready.
      await expect(waiting(page)).toHaveAttribute('style', /opacity: 1/);
    }
    // The measure is taken after ten questions, so that what the app loads once and keeps is
    // already part of it.
    if (stepId === 10) before = await held(page);
    if (stepId < COUNT) await button(page, 'CÂU TIẾP THEO').click();
  }
  expect(sent).toEqual(asked.map((_, index) => [index + 1, [`Câu ${index + 1}`]]));
  expect(taken).toBeGreaterThan(COUNT / 2);
  await expect(page.locator(QUESTION)).toHaveCount(1);

  const after = await held(page);
  // Twenty questions later. A few are only on their way out.
  expect(after.documents).toBeLessThan(before.documents + 15);
  // From 40 MB at step 10, the heap has to stay below 50 MB at step 30.
  expect(after.megabytes).toBeLessThan(before.megabytes * 1.2 + 2);
});

test('a line that fails while the next page gets ready costs no answer', async ({
  page,
  standIn,
}) => {
  test.setTimeout(240_000);
  const assignId = 'TOAN-9A1-bac-hai';
  const isReady = () => expect(waiting(page)).toHaveAttribute('style', /opacity: 1/);
  const goTo = async (number: number) => {
    await button(page, `Câu ${number}`).click();
    await expect(question(page).getByText(`Câu ${number}`, { exact: true })).toBeVisible();
  };
  const choose = (index: number) => question(page).locator('.option').nth(index).click();

  await signIn(page, 'truong9');
  await startHomework(page, assignId);
  // The first page of all: nothing has been loaded yet that could stand in.
  standIn.faults.add({ path: '/main/api/school-online/assignment/doing/*', delay: 3_000 });
  // The reply with the assignment is held back for three seconds, and the scripts are refused
  // meanwhile. The waiting page must still become ready, so the refusal is lifted only after that.
  await page.route('**/web/*.js', route => route.abort());
  await command(page, 'navigate', 'AssigmentCorePlaying', { assignId, typeApp: 'Velmora' });
  await isReady();
  await page.unroute('**/web/*.js');
  // Navigation within a frame can add to the history of the whole tab. The same length at the end
  // shows that changing questions has left no extra steps for going back.
  const steps = await page.evaluate(() => history.length);
  await expect(question(page).getByText('Câu 1', { exact: true })).toBeVisible();
  // Places count from 0 but are stored from 1: choose(1) is kept as '2', choose(3) as '4'.
  await choose(1);
  await button(page, 'TRẢ LỜI').click();
  await expect(question(page).getByText('Câu 2', { exact: true })).toBeVisible();
  await isReady();

  await page.context().setOffline(true);
  // These answers are chosen without a line and without pressing 'TRẢ LỜI'; moving on must be
  // enough to keep them.
  for (const number of [3, 4]) {
    await goTo(number);
    await choose(2);
    await isReady();
  }
  // Too soon for a page to wait for it.
  await goTo(1);
  await goTo(5);
  await choose(3);
  await isReady();

  await page.context().setOffline(false);
  await goTo(6);
  await question(page).locator('textarea').fill('2,5');
  await button(page, 'TRẢ LỜI').click();
  // The answers arrive in their own time, so the store is asked repeatedly. After the one press at
  // question 6 it must also hold 3, 4 and 5 from the time without a line, and nothing for question
  // 2.
  await expect
    .poll(() => storedAnswers(standIn, assignId))
    .toEqual({ 1: '2', 3: '3', 4: '3', 5: '4', 6: '2,5' });
  expect(await page.evaluate(() => history.length)).toBe(steps);
});
