/**
 * The part of `npm run bench` that practises: from a question's reply until it can be read and takes
 * a tap, for the first one and the next, beside the same text without any script. Words after it
 * name further builds, to be compared in the same run.
 */
import type { Page } from '@playwright/test';
import { loadPages } from '../page/load.ts';
import { median, SLOWDOWN, signedIn, startApp } from './app.ts';

const ROUNDS = 5;
const NEXT = 3;
const KINDS = { 'single choice': 'singleChoice', 'with formulas': 'singleChoiceFormula' };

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
  return {
    question: async (stepId: number) => (await painted(() => isAnswerable(stepId))) - replied,
    text: async (html: string) => {
      const frame = document.createElement('iframe');
      frame.style.cssText = 'position:fixed;top:0;left:0;width:390px;height:700px;background:#fff';
      const start = performance.now();
      frame.srcdoc = html;
      document.body.append(frame);
      const end = await painted(
        () =>
          frame.contentDocument?.readyState !== 'loading' &&
          !!frame.contentDocument?.querySelector('#container-fluid'),
      );
      frame.remove();
      return end - start;
    },
  };
};
declare const clock: ReturnType<typeof CLOCK>;

const pages = await loadPages();
const builds = [process.env.WEB_BUILD ?? 'dist', ...process.argv.slice(2)];
const apps = await Promise.all(builds.map(startApp));

type Times = { text: number[]; first: number[]; next: number[] };

async function practise(page: Page, text: string, times: Times): Promise<void> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  times.text.push(await page.evaluate(html => clock.text(html), text));
  const first = page.evaluate(() => clock.question(1));
  await page.evaluate(
    `__velmora.navigate('PracticeCorePlaying', { problemCode: 'p', typeApp: 'Velmora' })`,
  );
  times.first.push(await first);
  for (let stepId = 2; stepId < 2 + NEXT; stepId += 1) {
    await button('BỎ QUA').waitFor();
    // So long a pupil reads at least.
    await page.waitForTimeout(4000);
    const next = page.evaluate(step => clock.question(step), stepId);
    await button('BỎ QUA').click();
    times.next.push(await next);
  }
}

const rows: string[][] = [];
for (const [name, sample] of Object.entries(KINDS)) {
  const record = pages.samples[sample];
  if (!record) throw new Error(`No sample question “${sample}”.`);
  const text = pages.documentOf(record).replace(/<(script|style)\b.*?<\/\1>|<link\b.*?>/gs, '');
  let asked = 1;
  const replies = {
    '**/practice/info/**': { status: 1, stepIdNow: 1 },
    '**/practice/questions/detail/**': (address: string) => {
      asked = Number(address.split('/').at(-1));
      return { typeData: 0, dataStandard: { ...record.question, stepId: asked } };
    },
    '**/practice/questions/sendanswer': () => ({ status: 1, nextStepId: asked + 1 }),
  };
  const all = builds.map((): Times => ({ text: [], first: [], next: [] }));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [index, { browser }] of apps.entries()) {
      const page = await signedIn(browser, `window.clock = (${CLOCK})()`, replies);
      await practise(page, text, all[index] as Times);
      await page.close();
    }
  }
  const alone = median(all.flatMap(times => times.text));
  for (const [index, { first, next }] of all.entries()) {
    const cells = [first, next].map(
      values => `${median(values).toFixed(0)} ms, ${(median(values) / alone).toFixed(1)}`,
    );
    rows.push([name, `${alone.toFixed(0)} ms`, ...cells, builds[index] ?? '']);
  }
}
for (const { close } of apps) await close();

console.log(`\nin the player, processor ${SLOWDOWN} times slower; multiples of the text alone\n`);
for (const row of [['question', 'text alone', 'first', 'next', 'build'], ...rows]) {
  console.log(row.map(cell => cell.padEnd(16)).join(''));
}
