/** The part of `npm run bench` that speaks: what is said before the microphone runs is lost. */
import { median, SLOWDOWN, signedIn, startApp } from './app.ts';

/** Lives in the page. */
const CLOCK = () => {
  const { start } = MediaRecorder.prototype;
  const clock = {
    /** Milliseconds from the next tap to a running recording. */
    expectRecording() {
      let tap = 0;
      const note = (event: Event) => {
        tap = event.timeStamp;
      };
      document.addEventListener('touchend', note, { capture: true, once: true });
      this.running = new Promise(done => {
        MediaRecorder.prototype.start = function begin() {
          this.addEventListener('start', () => done(performance.now() - tap));
          start.call(this);
        };
      });
    },
    running: Promise.resolve(0),
  };
  return clock;
};
declare const clock: ReturnType<typeof CLOCK>;

const { browser, close } = await startApp();
const page = await signedIn(browser, `window.clock = (${CLOCK})()`, {});
await page.context().grantPermissions(['microphone']);
const params = {
  practiceId: 'SP-1',
  partIndex: 1,
  stepIndex: 0,
  questionData: [{ index: 0, indexTitle: 0, stepId: 'SP-1.1.1', status: 0 }],
};
await page.evaluate(
  `__velmora.navigate('IeltsRoutes', { screen: 'PraceticeIeltsSpeakingAIPlaying', params: ${JSON.stringify(params)} })`,
);

console.log('\nfrom the tap on the microphone to a running recording (goal: 300 ms)');
const devTools = await page.context().newCDPSession(page);
const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
for (const rate of [1, SLOWDOWN]) {
  await devTools.send('Emulation.setCPUThrottlingRate', { rate });
  const times: number[] = [];
  for (let round = 0; round < 5; round += 1) {
    await button('Record').waitFor();
    await page.waitForTimeout(1500);
    const box = await button('Record').boundingBox();
    if (!box) throw new Error('No microphone');
    await page.evaluate(() => clock.expectRecording());
    await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
    times.push(await page.evaluate(() => clock.running));
    await page.waitForTimeout(1000);
    await button('Stop recording').click();
    await button('Again').click();
  }
  const processor = rate === 1 ? 'this processor' : `${rate} times slower`;
  console.log(`${processor.padEnd(18)}${median(times).toFixed(0).padStart(4)} ms`);
}
await close();
