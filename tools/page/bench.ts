/**
 * `npm run bench`: what a pupil waits for, on a processor four times slower than this one. A
 * question is opened, or put into a page that has waited for it; both are told as multiples of the
 * same text on a page without any script. So are a page of theory, one with all questions of an IELTS
 * recording and a graded test.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Browser, Page } from '@playwright/test';
import { practiceOf } from '../../stand-in/ielts/material.ts';
import { findChapter } from '../../stand-in/practice/catalogue.ts';
import { theoryOf } from '../../stand-in/video/theory.ts';
import { launchBrowser } from '../lib/browser.ts';
import { loadBuilders, loadPages } from './load.ts';
import { serveAsset } from './serve.ts';

const ROUNDS = Number(process.argv[2] ?? 15);
const SLOWDOWN = 4;

const KINDS = [
  { name: 'single choice', sample: 'singleChoice', goals: [2, 0.8] },
  { name: 'with formulas', sample: 'singleChoiceFormula', goals: [4, 1.5] },
  { name: 'school exam', sample: 'singleChoiceExam', goals: [2, 0.8] },
  { name: 'homework essay', sample: 'essayHomework', goals: [4, 2] },
  // Always opened: its formulas are written otherwise than in the page that waits.
  { name: 'mock exam', sample: 'mockExam', goals: [2, 0.8] },
  { name: 'its formulas', sample: 'mockExamFormula', goals: [4, 1.5] },
  { name: 'page of theory', sample: 'theory', goals: [4] },
  { name: 'IELTS listening', sample: 'listening', goals: [2] },
  // Its first screen: the rest is set while the pupil reads.
  { name: 'graded test', sample: 'graded', goals: [4] },
];
/** Milliseconds from the app's word until an IELTS page moves. */
const SCROLL_GOAL = 100;

/** Times in the page itself, so that no way to the browser counts. */
const CLOCK = `
  const frame = () => new Promise(requestAnimationFrame);
  /** Once it holds and is painted. */
  const when = async holds => {
    do await frame(); while (!holds());
    const { port1, port2 } = new MessageChannel();
    port2.postMessage('');
    await new Promise(done => { port1.onmessage = done; });
    return performance.now();
  };
  const isShown = () => document.readyState !== 'loading' && getComputedStyle(document.body).opacity === '1';
  const isAnswerable = () => isShown() &&
    (!window.ReactNativeWebView || !document.getElementById('editor') || window.editor?.getData);
  window.opened = new Promise(done => document.addEventListener('DOMContentLoaded', () => done(when(isAnswerable))));
  window.taken = async text => {
    // It has come to rest by then, as while a pupil reads.
    await new Promise(done => setTimeout(done, 1000));
    const start = performance.now();
    takeDocument(text);
    return await when(isAnswerable) - start;
  };
  window.scrolled = async frame => {
    await new Promise(done => setTimeout(done, 1000));
    const start = performance.now();
    window.dispatchEvent(new MessageEvent('message', { data: frame }));
    return await when(() => scrollY > 0) - start;
  };
  window.answered = async frame => {
    // Nobody answers at once: the icons have come by then.
    await new Promise(done => setTimeout(done, 1000));
    await document.fonts.ready;
    const start = performance.now();
    window.dispatchEvent(new MessageEvent('message', { data: frame }));
    return await when(() => document.querySelector('.option-container-correct') &&
      (!/\\$|\\\\\\(/.test(document.querySelector('#explain').innerText) || document.querySelector('#explain .MathJax'))) - start;
  };`;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;

async function open<T>(browser: Browser, address: string, measure: (page: Page) => Promise<T>) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(CLOCK);
  await page.goto(address, { waitUntil: 'commit' });
  const result = await measure(page);
  await page.close();
  return result;
}

const pages = await loadPages();
pages.samples.theory = {
  question: { content: theoryOf(findChapter('TOAN-C9-1')) },
  isLesson: true,
};
// The same questions, as a mock exam asks them: nothing is checked there.
const inMockExam = (sample: string) => ({
  question: pages.samples[sample]?.question ?? {},
  isMockExam: true,
});
pages.samples.mockExam = inMockExam('singleChoice');
pages.samples.mockExamFormula = inMockExam('singleChoiceFormula');
const { list } = await loadBuilders<{
  list: { listening: { htmlRenderContent(steps: unknown): string } };
}>('src/components/ielts/pages/samples.ts');
const { renderHtmlExamOnlineResult } = await loadBuilders<{
  renderHtmlExamOnlineResult(entries: unknown[]): string;
}>('src/modules/question-page/samples/lists.ts');
/** 50 questions with 300 formulas. */
const graded = Array.from({ length: 50 }, (_, place) => ({
  dataStandard: {
    ...{ stepIndex: place, numberQuestion: 900 + place, typeAnswer: 0, rightAnswer: true },
    content: `<p>Nghiệm của $x^2 - ${place}x + \\frac{${place}}{2} = 0$ là:</p>`,
    options: ['1', '2', '3', '5'].map(root => ({ content: `$\\sqrt{${root}${place}}$` })),
    explain: `<p>Ta có $\\Delta = ${place}^2 - 4$.</p>`,
  },
}));
const lists: Record<string, string> = {
  listening: list.listening.htmlRenderContent(practiceOf('LT-1-1')[0]?.dataMaterial?.data),
  graded: renderHtmlExamOnlineResult(graded),
};
const documents = new Map<string, string>();
const channel = '<script>window.ReactNativeWebView={postMessage(){}}</script>';
const withChannel = (text: string) => text.replace('<head>', `<head>${channel}`);
for (const { sample } of KINDS) {
  const question = pages.samples[sample];
  const whole = question ? pages.documentOf(question) : (lists[sample] ?? '');
  const text = whole.replace(/<(script|style)\b.*?<\/\1>|<link\b.*?>/gs, '');
  documents.set(`/web/${sample}`, withChannel(whole));
  const wait = question?.isMockExam ? pages.renderMockExamWaitingPage : pages.renderWaitingPage;
  const isEssay = whole.includes('id="editor"');
  documents.set(`/web/${sample}-waiting`, withChannel(wait(isEssay)));
  documents.set(`/web/${sample}/text`, text);
}
const server = createServer((request, response) => {
  const path = new URL(request.url ?? '/', 'http://localhost').pathname;
  const text = documents.get(path);
  if (text) response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(text);
  else if (!serveAsset(path, response)) response.writeHead(404).end();
});
await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}/web`;

const browser = await launchBrowser();
const times = KINDS.map(() => ({
  text: [] as number[],
  page: [] as number[],
  next: [] as number[],
  answer: [] as number[],
}));
const scrolls: number[] = [];
// One warm-up round: the browser's own start is nobody's question.
for (let round = -1; round < ROUNDS; round += 1) {
  for (const [index, { sample, goals }] of KINDS.entries()) {
    const opened = (page: Page) => page.evaluate<number>('opened');
    const text = await open(browser, `${origin}/${sample}/text`, opened);
    const question = pages.samples[sample];
    const answer = question?.answer;
    const [whole, shown] = await open(browser, `${origin}/${sample}`, async page => {
      const time = await opened(page);
      if (sample === 'listening' && round >= 0)
        scrolls.push(await page.evaluate("scrolled('scrollToIndex-9')"));
      if (!answer) return [time];
      const frame = JSON.stringify(pages.encodeCommand('ShowAnswer', answer));
      return [time, await page.evaluate<number>(`answered(${frame})`)];
    });
    if (goals.length > 1) {
      const next = await open(browser, `${origin}/${sample}-waiting`, async page => {
        await page.waitForFunction("document.body?.style.opacity === '1'");
        return page.evaluate<number>(`taken(${JSON.stringify(documents.get(`/web/${sample}`))})`);
      });
      if (round >= 0) times[index]?.next.push(next);
    }
    if (round < 0) continue;
    times[index]?.text.push(text);
    times[index]?.page.push(whole ?? 0);
    if (shown !== undefined) times[index]?.answer.push(shown);
  }
}
await browser.close();
server.close();

console.log(`medians of ${ROUNDS} rounds, processor ${SLOWDOWN} times slower\n`);
console.log('question          text alone   opened             next               answer drawn');
for (const [index, { name, goals }] of KINDS.entries()) {
  const { text = [], page = [], next = [], answer = [] } = times[index] ?? {};
  const milliseconds = (values: number[]) =>
    values.length ? `${median(values).toFixed(0)} ms` : '';
  const multiple = (values: number[], goal?: number) =>
    goal
      ? `${milliseconds(values)}, ${(median(values) / median(text)).toFixed(1)} (${goal.toFixed(1)})`
      : '';
  const cells = [
    milliseconds(text).padEnd(10),
    multiple(page, goals[0]).padEnd(16),
    multiple(next, goals[1]).padEnd(16),
    milliseconds(answer),
  ];
  console.log(name.padEnd(18) + cells.join('   '));
}
console.log(
  `\nIELTS page begins to scroll after ${median(scrolls).toFixed(0)} ms (${SCROLL_GOAL})`,
);
console.log('\nin brackets: the goal');
