/**
 * The part of `npm run bench` about lecture courses: a quiz of ten questions, as a multiple of the same
 * text without any script, and a long discussion scrolled.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { stepsOf } from '../../stand-in/practice/questions.ts';
import { loadBuilders } from '../page/load.ts';
import { serveAsset } from '../page/serve.ts';
import { median, SLOWDOWN, signedIn, startApp, traceScroll } from './app.ts';

/**
 * Those that count; one more runs before them. With nine values the median is the fifth smallest.
 */
const ROUNDS = 9;
const COMMENTS = 300;

/** Tells when the page can be read and answered, painted. */
const CLOCK = `
  const frame = () => new Promise(requestAnimationFrame);
  window.ReactNativeWebView = { postMessage() {} };
  window.opened = (async () => {
    do await frame(); while (document.readyState === 'loading' || getComputedStyle(document.body).opacity !== '1');
    const { port1, port2 } = new MessageChannel();
    port2.postMessage('');
    await new Promise(done => { port1.onmessage = done; });
    return performance.now();
  })();`;

const { LectureQuizTemplate } = await loadBuilders<{
  LectureQuizTemplate(detail: object): string;
}>('src/components/lectures/quiz/templates.ts');
/**
 * Puts the steps of several tests into one quiz. Each option becomes an object with its place,
 * counted from 0 within its own step.
 */
const quizOf = (...tests: string[]) =>
  LectureQuizTemplate({
    status: 1,
    dataQuestion: tests.flatMap(test =>
      stepsOf(test).map(({ options, ...step }) => ({
        dataStandard: { ...step, options: options.map((content, index) => ({ index, content })) },
      })),
    ),
  });
/**
 * `goal` is a multiple of the time the bare text takes, not a time.
 */
const KINDS = [
  { name: 'plain', page: quizOf('LICHSU-C9-1', 'LICHSU-C9-2'), goal: 2 },
  { name: 'with formulas', page: quizOf('TOAN-C9-1', 'TOAN-C9-2'), goal: 4 },
];

const documents = new Map<string, string>();
for (const { name, page } of KINDS) {
  documents.set(`/web/${name}`, page);
  // The back reference ends a match at the closing tag of the same name, and the `s` flag lets it
  // run over line breaks. Scripts and styles go with their contents, links as single tags; the
  // remaining markup stays.
  const text = page.replace(/<(script|style)\b.*?<\/\1>|<link\b.*?>/gs, '');
  documents.set(`/web/${name} text`, text);
}
const server = createServer((request, response) => {
  // Names with spaces arrive encoded: `/web/with%20formulas%20text` has to become `/web/with
  // formulas text` again to be found in `documents`.
  const path = decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname);
  const text = documents.get(path);
  if (text) response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(text);
  else if (!serveAsset(path, response)) response.writeHead(404).end();
});
// Port 0 lets the system choose a free one, which `address()` can tell only once the server
// listens.
await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
const { port } = server.address() as AddressInfo;

const { browser, close } = await startApp();
/**
 * Each call opens a page in a browser context of its own, so no opening finds what an earlier one
 * left in the cache. The slowdown and the clock must both be set before the address is opened.
 */
const openingTime = async (path: string) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(CLOCK);
  await page.goto(`http://127.0.0.1:${port}/web/${path}`, { waitUntil: 'commit' });
  // `opened` is a promise in the page, and its number counts from the start of the navigation.
  // `goto` came back at the commit, so the waiting happens here.
  const time = await page.evaluate<number>('opened');
  await page.close();
  return time;
};

console.log(`\na quiz of ten questions to its first answer, processor ${SLOWDOWN} times slower`);
for (const { name, goal } of KINDS) {
  // Text and whole page take turns within a round, so a change in the machine's load meets both.
  // Medians of 60 and 150 ms give 2.5 times.
  const [texts, pages]: [number[], number[]] = [[], []];
  // The first round warms up.
  for (let round = 0; round <= ROUNDS; round += 1) {
    const text = await openingTime(`${name} text`);
    const whole = await openingTime(name);
    if (round === 0) continue;
    texts.push(text);
    pages.push(whole);
  }
  const times = (median(pages) / median(texts)).toFixed(1);
  console.log(
    `${name.padEnd(18)}${median(pages).toFixed(0)} ms, ${times} times its text (goal: ${goal.toFixed(1)})`,
  );
}
server.close();

/**
 * The sentence is repeated 0 to 3 times, so neighbouring comments differ in length, and the count
 * of replies goes through 0, 1 and 2.
 */
const comments = Array.from({ length: COMMENTS }, (_, index) => ({
  id: `c${index}`,
  content: `Bình luận số ${index + 1}. ${'Mình thấy cách này dễ hiểu hơn. '.repeat(index % 4)}`,
  owner: `${index % 3}`,
  displayName: 'Gia Bảo',
  avatarUrl: '',
  childCount: index % 3,
  hasEdit: false,
  created: 1_700_000_000 + index,
}));
const page = await signedIn(
  browser,
  '',
  { '**/comments/list*': { status: 1, data: comments, totalRecords: COMMENTS } },
  'truong9',
);
await page.evaluate(`__velmora.navigate('DigitalLesson', {})`);
await page.getByRole('button', { name: 'Chi tiết: Toán: bài giảng học kì I' }).click();
await page.getByRole('tab', { name: 'Thảo luận' }).click();
await page.getByRole('button', { name: /Câu đố của lớp/ }).click();
await page.getByText(/^Bình luận số 2\./).waitFor();
/**
 * Slowed only now, so that signing in and the way to the discussion run at full speed; the pause
 * after it lets the page settle before frames are counted.
 */
const devTools = await page.context().newCDPSession(page);
await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
await page.waitForTimeout(1500);
const { frames, dropped } = await traceScroll(browser, page, devTools);
console.log(`\n${COMMENTS} comments scrolled: ${dropped} of ${frames} frames dropped (goal: 0)`);
await close();
