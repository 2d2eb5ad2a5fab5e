/**
 * The part of `npm run bench` that practises: from a question's reply until it can be read and takes
 * a tap, for the first one and the next, beside the same text without any script, which the player
 * opens as it would any page. Words after it name further builds, to be compared in the same run.
 */
import { readFileSync } from 'node:fs';
import type { Browser } from '@playwright/test';
import { loadPages } from '../page/load.ts';
import { median, SLOWDOWN, signedIn, startApp } from './app.ts';

const ROUNDS = Number(process.env.ROUNDS ?? 6);
/** In each practice. They take turns. */
const QUESTIONS = 6;
const KINDS = [
  { name: 'single choice', sample: 'singleChoice' },
  { name: 'with formulas', sample: 'singleChoiceFormula' },
];
const OPEN = `__velmora.navigate('PracticeCorePlaying', { problemCode: 'p', typeApp: 'Velmora' })`;

/** Lives in the app, so that no way to the browser counts. */
const CLOCK = () => {
  const fetchNow = window.fetch;
  let replied = 0;
  window.fetch = async (...args) => {
    const reply = await fetchNow(...args);
    if (String(args[0]).includes('questions/detail')) replied = performance.now();
    return reply;
  };
  const painted = async (holds: () => boolean) => {
    do await new Promise(requestAnimationFrame);
    while (!holds());
    const { port1, port2 } = new MessageChannel();
    port2.postMessage('');
    await new Promise(done => {
      port1.onmessage = done;
    });
    return performance.now();
  };
  const isAnswerable = (stepId: number) => {
    const frame = document.querySelector<HTMLIFrameElement>('iframe:not([inert])');
    const body = frame?.contentDocument?.body;
    return body?.style.opacity === '1' && !!body.querySelector(`[step-id="${stepId}"]`);
  };
  const isThere = (stepId: number) =>
    [...document.querySelectorAll('iframe')].some(
      ({ contentDocument: text }) =>
        text?.readyState !== 'loading' && !!text?.querySelector(`[step-id="${stepId}"]`),
    );
  return {
    question: async (stepId: number) => (await painted(() => isAnswerable(stepId))) - replied,
    text: async (stepId: number) => (await painted(() => isThere(stepId))) - replied,
    /** From here on the player opens pages that hold their text and nothing else. */
    withoutScripts: () => {
      // No page waits while the app isn't in front: without scripts it couldn't take a question.
      Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
      const set = Element.prototype.setAttribute;
      HTMLIFrameElement.prototype.setAttribute = function (name, value) {
        const isPage = name === 'srcdoc';
        const text = isPage ? value.replace(/<(script|style)\b.*?<\/\1>|<link\b.*?>/gs, '') : value;
        set.call(this, name, text);
      };
    },
  };
};
declare const clock: ReturnType<typeof CLOCK>;

const pages = await loadPages();
const builds = [process.env.WEB_BUILD ?? 'dist', ...process.argv.slice(2)];
const apps = await Promise.all(builds.map(startApp));

const kinds = KINDS.map(({ name, sample }) => {
  const record = pages.samples[sample];
  if (!record) throw new Error(`No sample question “${sample}”.`);
  const times = builds.map(() => ({ first: [] as number[], next: [] as number[] }));
  return { name, question: record.question, alone: [] as number[], times };
});
const memory = builds.map(() => [] as number[]);

/** What the largest page of the browser holds, in megabytes; Linux alone tells it fairly. */
async function memoryOf(browser: Browser): Promise<number> {
  const devTools = await browser.newBrowserCDPSession();
  const { processInfo } = await devTools.send('SystemInfo.getProcessInfo');
  const sizes = processInfo
    .filter(({ type }) => type === 'renderer')
    .map(({ id }) => {
      try {
        const file = readFileSync(`/proc/${id}/smaps_rollup`, 'utf8');
        return Number(/^Pss:\s+(\d+)/m.exec(file)?.[1]) / 1024;
      } catch {
        return 0;
      }
    });
  await devTools.detach();
  return Math.max(0, ...sizes);
}

for (let round = 0; round < ROUNDS; round += 1) {
  const kindOf = (stepId: number) => kinds[(stepId + round) % kinds.length];
  let asked = 1;
  const replies = {
    '**/practice/info/**': { status: 1, stepIdNow: 1 },
    '**/practice/questions/detail/**': (address: string) => {
      asked = Number(address.split('/').at(-1));
      return { typeData: 0, dataStandard: { ...kindOf(asked)?.question, stepId: asked } };
    },
    '**/practice/questions/sendanswer': () => ({ status: 1, nextStepId: asked + 1 }),
  };
  const practise = async (build: number, isText: boolean) => {
    const app = apps[build];
    if (!app) return;
    asked = 1;
    const page = await signedIn(app.browser, `window.clock = (${CLOCK})()`, replies);
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    if (isText) await page.evaluate(() => clock.withoutScripts());
    const skip = page.getByRole('button', { name: 'BỎ QUA', exact: true });
    for (let stepId = 1; stepId <= QUESTIONS; stepId += 1) {
      const shown = isText
        ? page.evaluate(step => clock.text(step), stepId)
        : page.evaluate(step => clock.question(step), stepId);
      if (stepId > 1) await skip.click();
      else await page.evaluate(OPEN);
      const time = await shown;
      const kind = kindOf(stepId);
      if (!isText) kind?.times[build]?.[stepId > 1 ? 'next' : 'first'].push(time);
      else if (stepId > 1) kind?.alone.push(time);
      await skip.waitFor();
      // So long a pupil reads at least.
      await page.waitForTimeout(4000);
    }
    if (!isText) {
      await devTools.send('HeapProfiler.collectGarbage');
      memory[build]?.push(await memoryOf(app.browser));
    }
    await page.close();
  };
  await practise(0, true);
  for (const build of builds.keys()) await practise(build, false);
}
for (const { close } of apps) await close();

const table = [['question', 'text alone', 'first', 'next', 'build']];
for (const { name, alone, times } of kinds) {
  const cell = (values: number[]) =>
    `${median(values).toFixed(0)} ms, ${(median(values) / median(alone)).toFixed(1)}`;
  for (const [build, { first, next }] of times.entries()) {
    const text = `${median(alone).toFixed(0)} ms`;
    table.push([name, text, cell(first), cell(next), builds[build] ?? '']);
  }
}
console.log(`\nin the player, processor ${SLOWDOWN} times slower; multiples of the text alone\n`);
for (const row of table) console.log(row.map(cell => cell.padEnd(16)).join(''));
for (const [build, sizes] of memory.entries()) {
  console.log(`the app with its pages holds ${median(sizes).toFixed(0)} MB (${builds[build]})`);
}
