/**
 * The part of `npm run bench` for accounts of a school: how soon the classroom's tab shows once its
 * data is there, and what the school's work costs the home tab.
 */
import type { Browser, Page } from '@playwright/test';
import { median, SLOWDOWN, signedIn, startApp } from './app.ts';

const ROUNDS = Number(process.env.ROUNDS ?? 7);

/** Lives in the page: milliseconds from a tap, or from the page's start, until `text` is painted. */
const CLOCK = () => {
  // The message is posted from a frame callback, which runs before its frame is drawn, and is
  // handled as a task of its own, normally after the drawing, so the time read there includes it.
  const painted = () =>
    new Promise<number>(done => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => done(performance.now());
      port2.postMessage('');
    });
  const isShown = (text: string) =>
    [...document.querySelectorAll('[dir=auto]')].some(
      node => node.textContent === text && node.checkVisibility({ visibilityProperty: true }),
    );
  // `start` has to be on the clock of `performance.now()`: the time stamp of an event, or 0 for
  // the page's start.
  const shownSince = async (start: number, text: string) => {
    do await new Promise(requestAnimationFrame);
    while (!isShown(text));
    return (await painted()) - start;
  };
  return {
    shown: Promise.resolve(0),
    expectAfterTap(text: string) {
      // The stamp tells when the touch ended, so the time the event waits for a busy main thread
      // counts too.
      const tap = new Promise<number>(done =>
        document.addEventListener('touchend', event => done(event.timeStamp), {
          capture: true,
          once: true,
        }),
      );
      this.shown = tap.then(start => shownSince(start, text));
    },
    home: shownSince(0, 'Tự luyện'),
  };
};
declare const clock: ReturnType<typeof CLOCK>;

const open = async (browser: Browser, userName: string) => {
  // The function travels as its source text, so nothing in it may refer to this module. As an init
  // script it runs again after a reload, which starts `home` anew.
  const page = await signedIn(browser, `window.clock = (${CLOCK})()`, {}, userName);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page;
};

const tap = async (page: Page, tab: string, text: string) => {
  const box = await page.getByRole('tab', { name: tab, exact: true }).boundingBox();
  if (!box) throw new Error(`No tab “${tab}”`);
  // The listener has to be there before the finger is, or `shown` would still hold an earlier
  // promise.
  await page.evaluate(wanted => clock.expectAfterTap(wanted), text);
  await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
  const time = await page.evaluate(() => clock.shown);
  await page.waitForTimeout(1_500);
  return time;
};

const { browser, close } = await startApp();
const classroom: number[] = [];
const homes: Record<string, number[]> = { lop9: [], truong9: [] };
for (let round = 0; round < ROUNDS; round += 1) {
  // In turn, for the machine's load changes.
  for (const [userName, times] of Object.entries(homes)) {
    const page = await open(browser, userName);
    if (userName === 'truong9') {
      // The first visit isn't kept: it gets the data there, and the way home hides the tab again
      // for the visit that counts.
      await tap(page, 'Lớp học số', 'Thời khóa biểu');
      await tap(page, 'Trang chủ', 'Tự luyện');
      classroom.push(await tap(page, 'Lớp học số', 'Thời khóa biểu'));
    }
    await page.reload();
    times.push(await page.evaluate(() => clock.home));
    await page.close();
  }
}
console.log(
  `\nfrom the tap on “Lớp học số” to its content, processor ${SLOWDOWN} times slower: ${median(classroom).toFixed(0)} ms`,
);
/**
 * Values come in the order of the keys above, so `alone` is lop9 and `school` is truong9. Medians
 * of 500 and 600 ms print as 1.20.
 */
const [alone = 0, school = 0] = Object.values(homes).map(median);
console.log(
  `the home tab of a school account takes ${(school / alone).toFixed(2)} times as long as a private one's: ${school.toFixed(0)} ms (goal: 1.2)`,
);
await close();
