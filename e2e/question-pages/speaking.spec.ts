import { expect, test } from './support.ts';

test('a spoken answer is recorded, replayed, repeated and scored', async ({
  page,
  pages,
  open,
}) => {
  const { frames, send } = await open('spoken');
  const micro = page.locator('#btn-micro').first();
  const caption = page.locator('#title-btn-wrapper').first();
  const replay = page.locator('.recording-audio');
  await micro.tap();
  await expect(caption).toHaveText('0:01');
  await micro.tap();
  await replay.tap();
  await expect(replay).toHaveAttribute('playing', 'true');
  await send('STOP-LISTEN-RECORD', null);
  await expect(replay).toHaveAttribute('playing', 'false');
  await expect
    .poll(() => frames)
    .toEqual([
      'RECORD-SPEAKING---""',
      'RECORD-SPEAKING-STOP---""',
      'SHOW-DONE-CONTAINER',
      'SAVE_RECORDING---null',
      'LISTEN-SPEAKING---""',
    ]);

  // While the answer is on its way.
  await send('LockAnswer', true);
  await page.tap('.btn-retry');
  await expect(replay).toBeVisible();
  await send('LockAnswer', false);
  await page.tap('.btn-retry');
  await expect(caption).toHaveText('Nhấn để thu âm câu trả lời');
  await micro.tap();
  await expect.poll(() => frames.at(-1)).toBe('RECORD-SPEAKING---""');

  await send('ShowAnswer', pages.samples.spoken?.answer);
  await expect(micro).toBeHidden();
  await page.locator('.textSpeakingAnswer [words="0-2"] span').last().tap();
  await expect.poll(() => frames.at(-1)).toBe('SHOW-IPA-MODAL---2');
});

test.describe(() => {
  test.use({ ownPage: true });

  test('a refused microphone leaves the pupil at the beginning', async ({ page, open }) => {
    await page.clock.install();
    const { frames, send } = await open('spoken');
    const micro = page.locator('#btn-micro').first();
    await micro.tap();
    await send('ERROR-RECORD', { error: 'denied' });
    await page.clock.runFor(20_000);
    await expect(page.locator('#title-btn-wrapper').first()).toHaveText(
      'Nhấn để thu âm câu trả lời',
    );
    expect(frames).toEqual(['RECORD-SPEAKING---""']);

    await micro.tap();
    await page.clock.runFor(14_000);
    expect(frames).toHaveLength(2);
    await page.clock.runFor(2_000);
    expect(frames.slice(2)).toEqual(['RECORD-SPEAKING-STOP---""', 'SHOW-DONE-CONTAINER']);
  });
});

test('the kids’ record button follows the recorder', async ({ page, open }) => {
  const { frames, send } = await open('template68');
  const micro = page.locator('#button-micro');
  await micro.tap();
  await page.tap('#button-ear');
  await expect.poll(() => frames).toEqual(['RECORD-SPEAKING---"668"', 'LISTEN-SPEAKING---"668"']);
  await send('START-RECORD', { uri: 'a' });
  await expect(micro).toHaveClass('micro running');
  await send('ERROR-RECORD', { error: 'busy' });
  await expect(micro).toHaveClass('micro');
  await send('AUDIO_PLAYING', { isPlaying: true });
  await expect(page.locator('#button-ear')).toHaveClass('ear ear-listening');
});
