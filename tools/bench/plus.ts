/**
 * The part of `npm run bench` about the Plus tab and live classes: how soon the tab shows its courses
 * once they are there, and how the lessons of a class scroll.
 */
import { median, SLOWDOWN, signedIn, startApp, traceScroll } from './app.ts';

const ROUNDS = 5;
const LESSONS = 300;

/** Lives in the page: milliseconds from the next tap until the text is painted. */
const CLOCK = `window.shownAfterTap = text => {
  const frame = () => new Promise(requestAnimationFrame);
  const isShown = () => [...document.querySelectorAll('[dir=auto]')].some(
    node => node.textContent === text && node.checkVisibility({ visibilityProperty: true }));
  window.shown = new Promise(done => {
    document.addEventListener('touchend', async ({ timeStamp }) => {
      do await frame(); while (!isShown());
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => done(performance.now() - timeStamp);
      port2.postMessage('');
    }, { capture: true, once: true });
  });
};`;

/**
 * The remainders by 2, 3 and 4 mix the fields in a pattern that repeats every 12 lessons. Lesson 0
 * has no video code, homework or link; lesson 1 has all three. Starts lie one day apart, in
 * seconds.
 */
const lessons = Array.from({ length: LESSONS }, (_, index) => ({
  scheduleName: `Buổi ${index + 1}: Phương trình bậc hai`,
  scheduleStatus: index % 3,
  start_time: 1_700_000_000 + index * 86_400,
  liveStreamCode: `${8_200_000 + index}`,
  passwordZoom: '123456',
  youTubeCode: index % 2 ? 'a' : '',
  homework: index % 3 ? 'b' : '',
  homeworkLink: index % 4 ? 'c' : '',
}));

const { browser, close } = await startApp();
const page = await signedIn(browser, CLOCK, {
  '**/schedule/classschedule/**': { count: LESSONS, listSchedule: lessons },
});
const devTools = await page.context().newCDPSession(page);
const tab = (name: string) => page.getByRole('tab', { name, exact: true });
const course = page.getByRole('button', { name: 'Ghi chép thông minh' });
// This visit isn't timed. It waits for the courses, so the rounds below measure showing them and
// not their first loading.
await tab('Velmora Plus').click();
await course.waitFor();
await page.waitForTimeout(2000);

console.log('\nfrom the tap on "Velmora Plus" to its courses (goal: 100 ms on this processor)');
// The slowed rate comes last and stays set after the loop, so the scrolling at the end is measured
// slowed as well. Another order would change that result.
for (const rate of [1, SLOWDOWN]) {
  await devTools.send('Emulation.setCPUThrottlingRate', { rate });
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    // The courses must be out of sight before a round starts, or their text would be found in the
    // first frame.
    await tab('Trang chủ').tap();
    await page.waitForTimeout(1000);
    // Set up between the two taps: the listener takes the next `touchend` and then is gone, so set
    // up any earlier it would time the tap on the home tab.
    await page.evaluate("shownAfterTap('Ghi chép thông minh')");
    await tab('Velmora Plus').tap();
    times.push(await page.evaluate<number>('shown'));
    await page.waitForTimeout(500);
  }
  const processor = rate === 1 ? 'this processor' : `${rate} times slower`;
  console.log(`${processor.padEnd(18)}${median(times).toFixed(0).padStart(4)} ms`);
}

const item = { classId: 'TOAN-C9', subjectName: 'Toán', className: 'Toán nâng cao 9' };
await page.evaluate(`__velmora.navigate('OnlineClassRoom', ${JSON.stringify({ item })})`);
// The second lesson on the screen shows that the list has been filled; scrolling before that would
// measure an empty one.
await page.getByText(/^Buổi 2:/).waitFor();
await page.waitForTimeout(1500);
const { frames, dropped } = await traceScroll(browser, page, devTools);
console.log(
  `\n${LESSONS} lessons of a class scrolled: ${dropped} of ${frames} frames dropped (goal: 0)`,
);
await close();
