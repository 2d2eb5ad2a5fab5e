/** The part of `npm run bench` that answers a PDF homework: from the tap on a letter to its colour. */
import { median, SLOWDOWN, signedIn, startApp } from './app.ts';

/** Lives in the page. */
const CLOCK = () => ({
  /** Milliseconds from the next tap until this letter has been painted as the chosen one. */
  expectChosen(letter: string) {
    const tap = new Promise<number>(done => {
      const note = (event: Event) => done(event.timeStamp);
      document.addEventListener('touchend', note, { capture: true, once: true });
    });
    const isChosen = () =>
      [...document.querySelectorAll('[aria-selected=true]')].some(
        node => node.textContent === letter,
      );
    this.chosen = tap.then(async start => {
      do await new Promise(requestAnimationFrame);
      while (!isChosen());
      const { port1, port2 } = new MessageChannel();
      const painted = new Promise<number>(done => {
        port1.onmessage = () => done(performance.now());
      });
      port2.postMessage('');
      return (await painted) - start;
    });
  },
  chosen: Promise.resolve(0),
});
declare const clock: ReturnType<typeof CLOCK>;

const { browser, close } = await startApp();
const page = await signedIn(browser, `window.clock = (${CLOCK})()`, {}, 'truong9');
const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
await page.evaluate(`__velmora.navigate('ListHomeWork', { idClass: 'TOAN-9A1', name: '' })`);
await button('Khảo sát giữa kì: 40 câu').click();
await button('Bắt đầu').click();
await button('Phiếu trả lời').click();
await page.waitForTimeout(2000);

console.log('\nfrom the tap on a letter of the sheet to its colour (goal: 100 ms)');
const devTools = await page.context().newCDPSession(page);
for (const rate of [1, SLOWDOWN]) {
  await devTools.send('Emulation.setCPUThrottlingRate', { rate });
  const times: number[] = [];
  for (const letter of ['A', 'B', 'C', 'D', 'A']) {
    const box = await button(letter).boundingBox();
    if (!box) throw new Error(`No letter ${letter}`);
    await page.evaluate(wanted => clock.expectChosen(wanted), letter);
    await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
    times.push(await page.evaluate(() => clock.chosen));
    await page.waitForTimeout(1500);
  }
  const processor = rate === 1 ? 'this processor' : `${rate} times slower`;
  console.log(`${processor.padEnd(18)}${median(times).toFixed(0).padStart(4)} ms`);
}
await close();
