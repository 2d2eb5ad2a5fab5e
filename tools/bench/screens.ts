/**
 * The part of `npm run bench` that walks through the app: how soon a tab shows after a tap, and
 * how a long list scrolls.
 */
import type { Browser, CDPSession, Locator, Page } from '@playwright/test';
import { DOWN, median, SLOWDOWN, signedIn, startApp, traceScroll } from './app.ts';

const ROUNDS = 5;
const ROWS = 300;

/** Lives in the page, so that no way to the browser counts. */
const CLOCK = () => {
  // Called once the text is found in a frame callback, before that frame is drawn. The message
  // arrives as a task of its own, normally after the drawing, so the paint is part of the time.
  const painted = () =>
    new Promise<number>(done => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => done(performance.now());
      port2.postMessage('');
    });
  const nextFrame = () => new Promise(requestAnimationFrame);
  const isShown = (text: string) =>
    [...document.querySelectorAll('[dir=auto]')].some(
      node => node.textContent === text && node.checkVisibility({ visibilityProperty: true }),
    );
  return {
    /** Milliseconds from the next tap until `text` has been painted. */
    expectAfterTap(text: string) {
      // The stamp is set when the touch ends, on the same clock as `performance.now()`, so a delay
      // before the listener runs is counted. Capturing at the document hears the tap before the
      // app's own handlers deeper in the page.
      const tap = new Promise<number>(done => {
        const note = (event: Event) => done(event.timeStamp);
        document.addEventListener('touchend', note, { capture: true, once: true });
      });
      this.shown = tap.then(start => this.paintedSince(start, text));
    },
    /** Milliseconds from the next reply of this address until `text` has been painted. */
    expectAfterReply(address: string, text: string) {
      // Keeps the present `fetch` and puts a wrapper in its place, so it must run before the
      // request is sent. The time is noted before the app receives the answer. Later matching
      // replies change nothing, as a promise settles once; the wrapper stays for the life of the
      // page.
      const { fetch } = window;
      const reply = new Promise<number>(done => {
        window.fetch = async (...args) => {
          const answer = await fetch(...args);
          if (String(args[0]).includes(address)) done(performance.now());
          return answer;
        };
      });
      this.shown = reply.then(start => this.paintedSince(start, text));
    },
    // Looks once per frame, at the earliest in the next one, and has no time limit of its own: a
    // text that never appears keeps it waiting.
    async paintedSince(start: number, text: string) {
      do await nextFrame();
      while (!isShown(text));
      return (await painted()) - start;
    },
    shown: Promise.resolve(0),
    /** Frames in which the lower end of the list had no row to show yet. */
    blank: 0,
    // Runs until the page closes, so nobody may wait for its promise. `blank` is never set back,
    // and a second call on the same page would count each gap twice.
    async watchRows() {
      const rowAt = (y: number) => document.elementFromPoint(innerWidth / 2, y)?.closest('button');
      for (;;) {
        await nextFrame();
        // Two points, for one may lie between two rows.
        if (!rowAt(innerHeight - 60) && !rowAt(innerHeight - 90)) this.blank += 1;
      }
    },
  };
};
declare const clock: ReturnType<typeof CLOCK>;

/**
 * Finds the place first, then sets up the listener, then taps, so that neither the search nor the
 * way to the browser is in the result. The last call waits for the promise that `expectAfterTap`
 * left in `shown`.
 */
async function tapUntil(page: Page, target: Locator, text: string): Promise<number> {
  const box = await target.boundingBox();
  if (!box) throw new Error(`Nothing to tap on the way to “${text}”.`);
  await page.evaluate(wanted => clock.expectAfterTap(wanted), text);
  await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
  return page.evaluate(() => clock.shown);
}

/**
 * `frames` and `dropped` are read from the browser's trace, `blank` from the page's own count,
 * which begins a little before the trace.
 */
interface Scrolled {
  frames: number;
  dropped: number;
  blank: number;
}

/** From the newest day of the map of study days to the oldest, and a bit on. */
const BACK = { x: 195, y: 250, xDistance: 1000, speed: 800 };

async function scroll(
  browser: Browser,
  page: Page,
  devTools: CDPSession,
  way = DOWN,
): Promise<Scrolled> {
  // `void` hides the endless promise from `evaluate`, which would otherwise wait for it and never
  // come to the scrolling.
  await page.evaluate(() => void clock.watchRows());
  const frames = await traceScroll(browser, page, devTools, way);
  return {
    ...frames,
    blank: await page.evaluate(() => clock.blank),
  };
}

/**
 * Serves two lists at once, the tests and the practices, so each row carries the fields of both.
 * `percentComplete` runs from 0 to 100 and begins again.
 */
const rows = Array.from({ length: ROWS }, (_, index) => ({
  testId: `t${index}`,
  title: `Kiểm tra 15 phút: đề số ${index + 1}`,
  duration: 15,
  status: index % 3,
  problemCode: `p${index}`,
  name: `Bài luyện số ${index + 1}`,
  percentComplete: index % 101,
}));

/** Two thirds of them count down, to the second. */
const now = Math.floor(Date.now() / 1000);
/**
 * Each lasts 200,000 seconds. By the remainder of the index, 0 began 300,000 seconds ago and is
 * over, 1 began 100,000 seconds ago and is running, and 2 begins in 100,000 seconds.
 */
const exams = Array.from({ length: ROWS }, (_, index) => {
  const timeStart = now + ((index % 3) - 1) * 200_000 - 100_000;
  const title = `Kì thi số ${index + 1}`;
  return { id: `e${index}`, title, subjectCode: 'TOAN', timeStart, timeEnd: timeStart + 200_000 };
});
const chapters = Array.from({ length: 100 }, (_, index) => ({
  title: `Chương số ${index + 1}`,
  progress: index,
  lessons: [],
}));

const { browser, close } = await startApp();
const open = () =>
  signedIn(browser, `window.clock = (${CLOCK})()`, {
    '**/tests/config/**pageSize=10*': { status: 1, data: rows },
    '**/listProblem/*': { listProblem: rows },
    '**/exam/list': exams,
    '**/lesson-video/doing/*': { status: 1, data: { name: 'Toán 9', chapters } },
  });

/**
 * Both directions go into one list per rate, so five rounds give ten times, of which `median`
 * takes the sixth smallest.
 */
const taps = new Map([1, SLOWDOWN].map(slowdown => [slowdown, [] as number[]]));
for (let round = 0; round < ROUNDS; round += 1) {
  const page = await open();
  const devTools = await page.context().newCDPSession(page);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  // A map keeps its order, so on each new page the unslowed taps come first and the slowed ones
  // return to tabs that were already opened.
  for (const [rate, times] of taps) {
    await devTools.send('Emulation.setCPUThrottlingRate', { rate });
    times.push(await tapUntil(page, tab('Tự học'), 'Phòng thí nghiệm'));
    await page.waitForTimeout(500);
    times.push(await tapUntil(page, tab('Trang chủ'), 'Xin chào Minh An!'));
    await page.waitForTimeout(500);
  }
  await page.close();
}
console.log('\nfrom the tap on a tab to its content (goal: 100 ms on this processor)');
for (const [slowdown, times] of taps) {
  const processor = slowdown === 1 ? 'this processor' : `${slowdown} times slower`;
  console.log(`${processor.padEnd(18)}${median(times).toFixed(0).padStart(4)} ms`);
}

console.log(
  `\na list of ${ROWS} rows scrolled, processor ${SLOWDOWN} times slower (goal: no frame lost)`,
);
const subject = { gradeId: 'C9', subjectId: 'TOAN', subjectName: 'Toán' };
// `text` is what must be on the screen before scrolling: for the lists it is the second row, which
// proves that the reply has been drawn.
for (const [name, route, params, text] of [
  ['practices', 'PracticeProblem', { problemHiearchyId: 'x' }, 'Bài luyện số 2'],
  ['tests', 'TestCategory', subject, 'Kiểm tra 15 phút: đề số 2'],
  ['profile', 'AccountProfile', {}, 'Độ chính xác'],
  ['exams', 'ExamSchoolScreen', {}, 'Kì thi số 2'],
  ['100 chapters', 'LessonProblem', { subjectId: 'TOAN' }, 'Chương số 2'],
] as const) {
  // A fresh page for each screen also starts `blank` at 0.
  const page = await open();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.evaluate(`__velmora.navigate(${JSON.stringify(route)}, ${JSON.stringify(params)})`);
  await page.getByText(text, { exact: true }).waitFor();
  await page.waitForTimeout(1500);
  const { frames, dropped, blank } = await scroll(browser, page, devTools);
  // A profile has no rows that could be missing.
  const gaps = name === 'profile' ? '' : `, ${blank} with a gap at the end`;
  console.log(`${name.padEnd(18)}${dropped} of ${frames} frames dropped${gaps}`);
  await page.close();
}

const drawn: number[] = [];
for (let round = 0; round < ROUNDS; round += 1) {
  const page = await open();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  // Set up before the navigation, since that is what sends the request.
  await page.evaluate(() => clock.expectAfterReply('account/glance', 'Học nhiều'));
  await page.evaluate(`__velmora.navigate('StudyActivityScreen', {})`);
  drawn.push(await page.evaluate(() => clock.shown));
  // Once is enough for the frames, and it comes after this round's time was taken, so it can't
  // disturb it. `BACK` moves sideways, unlike the lists above.
  if (round === ROUNDS - 1) {
    await page.waitForTimeout(1500);
    const { frames, dropped } = await scroll(browser, page, devTools, BACK);
    console.log(`${'year of study'.padEnd(18)}${dropped} of ${frames} frames dropped`);
  }
  await page.close();
}
console.log(
  `\nfrom the reply to the drawn year of study, processor ${SLOWDOWN} times slower: ${median(drawn).toFixed(0)} ms (goal: 200 ms)`,
);

const scanned: number[] = [];
for (let round = 0; round < ROUNDS; round += 1) {
  const page = await open();
  // The short address gets a fixed answer, so no outside service is asked and its speed isn't
  // measured.
  await page.route('**/v1/url*', route =>
    route.fulfill({ json: { data: { $canonical_url: 'https://velmora.vn/tests/step/7' } } }),
  );
  await page.evaluate(`__velmora.navigate('QrCodeScreen', {})`);
  await page.getByRole('button', { name: 'Quét mã' }).waitFor();
  await page.waitForTimeout(1000);
  // Scan and clock run in one call within the page, so the way to the browser stays out. Counting
  // starts when `scanCode` has returned, and here the processor isn't slowed.
  scanned.push(
    await page.evaluate(() => {
      const { __velmora } = window as unknown as {
        __velmora: { scanCode: (text: string) => void };
      };
      __velmora.scanCode('https://go.velmora.vn/a');
      return clock.paintedSince(performance.now(), 'Kiểm tra');
    }),
  );
  await page.close();
}
console.log(`\nfrom a read code to its card: ${median(scanned).toFixed(0)} ms (goal: 100 ms)`);
await close();
