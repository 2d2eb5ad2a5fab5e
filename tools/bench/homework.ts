/**
 * The part of `npm run bench` that answers homework: how long the next question takes after "TRẢ LỜI"
 * on a device without any record, and on one with a school year's answers.
 */
import type { Browser } from '@playwright/test';
import { startHomework } from '../../e2e/homework.ts';
import { median, SLOWDOWN, signedIn, startApp } from './app.ts';

const ROUNDS = Number(process.env.ROUNDS ?? 7);
const ATTEMPTS = 150;
const CHARACTERS = 3_000_000;
const ID = 'NGUVAN-9A1-nghi-luan';

/** Lives in the page: puts a year's attempts into the saved state. */
const fill = ([attempts, characters]: [number, number]) => {
  const root = JSON.parse(localStorage.getItem('root') ?? '{}');
  const homework = JSON.parse(root.assigmentPlaying);
  const text = 'Bài làm của em. '.repeat(characters / attempts / 16);
  homework.answerAssigmentCaches = Array.from({ length: attempts }, (_, index) => ({
    logId: `old-${index}`,
    data: [{ id: `${index}`, optionText: [text] }],
  }));
  localStorage.setItem(
    'root',
    JSON.stringify({ ...root, assigmentPlaying: JSON.stringify(homework) }),
  );
};

/** Lives in the page: milliseconds from the press until the frame shows the next question. */
const pressAndWait = async (next: string) => {
  const button = [...document.querySelectorAll('[role=button],button')].find(
    ({ textContent }) => textContent === 'TRẢ LỜI',
  );
  const start = performance.now();
  (button as HTMLElement).click();
  const isShown = () =>
    [...document.querySelectorAll('iframe')].some(frame => {
      const page = frame.inert ? null : frame.contentDocument;
      const title = page?.querySelector('.question-index')?.textContent;
      return title === next && page?.body.style.opacity !== '0';
    });
  while (!isShown()) await new Promise(requestAnimationFrame);
  return performance.now() - start;
};

const measure = async (browser: Browser, hasYear: boolean): Promise<number> => {
  const page = await signedIn(browser, '', {}, 'truong9');
  page.setDefaultTimeout(120_000);
  if (hasYear) {
    await page.evaluate(fill, [ATTEMPTS, CHARACTERS] as [number, number]);
    await page.reload();
    await page.getByRole('button', { name: 'Nhiều hơn' }).waitFor();
  }
  await startHomework(page, ID);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.evaluate(
    `__velmora.navigate('AssigmentCorePlaying', { assignId: '${ID}', typeApp: 'Velmora' })`,
  );
  const times: number[] = [];
  for (const number of [1, 2, 3, 4]) {
    const question = page.frameLocator('iframe:not([inert])');
    await question.getByText(`Câu ${number}`, { exact: true }).waitFor();
    await page.waitForTimeout(3_500);
    await question.locator('.option').first().click();
    await page.getByText('TRẢ LỜI').waitFor();
    await page.waitForTimeout(1_000);
    times.push(await page.evaluate(pressAndWait, `Câu ${number + 1}`));
  }
  await page.close();
  // The first one also warms the way up.
  return median(times.slice(1));
};

const { browser, close } = await startApp();
const times: [empty: number[], year: number[]] = [[], []];
for (let round = 0; round < ROUNDS; round += 1) {
  // In turn, for the machine's load changes.
  for (const hasYear of [false, true]) {
    times[Number(hasYear)]?.push(await measure(browser, hasYear));
  }
}
const [empty, year] = times.map(median) as [number, number];
console.log(
  `\nfrom “TRẢ LỜI” to the next question of a homework, processor ${SLOWDOWN} times slower`,
);
console.log(`no record yet     ${empty.toFixed(0).padStart(4)} ms`);
console.log(
  `a school year's   ${year.toFixed(0).padStart(4)} ms, ${(year / empty).toFixed(2)} times as long (goal: 1.1)`,
);
await close();
