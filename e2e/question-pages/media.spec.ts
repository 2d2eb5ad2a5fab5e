/*
 * Plays the app's part around the essay pages: `send` tells the page something, `frames` gathers
 * what the page tells the app, and `read` turns that into pairs of name and value. Pictures and
 * recordings are asked for by the page but appear only when the app answers. Where the page
 * reports by time, a fake clock is installed before `open` and then moved by hand. The last tests
 * put pictures into the rich text editor.
 */
import { expect, read, test } from './support.ts';

test('pictures and recordings are asked for, added and removed', async ({ page, open }) => {
  const { frames, send } = await open('essayExam', {
    question: { stepId: 9, typeAnswer: 2, imageAnswer: ['/a.png', '/b.m4a'] },
  });
  const box = page.locator('.image-answer');
  // Looks at the newest message alone and waits for it, so earlier ones don't disturb the check.
  const last = async (event: unknown) => expect.poll(() => read(frames).at(-1)).toEqual(event);
  await page.locator('#text-area').fill('Một');
  await page.tap('.choose-camera');
  await last(['ChooseCamera', { stepId: '9', dataOptionText: ['Một'] }]);
  // The tap on the camera first brings out the typed text, so the answer is message 0 and the
  // request comes after it.
  expect(read(frames)[0]).toEqual([
    'SendAnswer',
    { dataOptionText: ['Một'], imageAnswer: ['/a.png', '/b.m4a'] },
  ]);

  // Step 10 is not the open question, so its picture must be left out. Only /c.png joins.
  await send('ShowImageAnswer', { stepId: 10, urlFile: '/other.png' });
  await send('ShowImageAnswer', { stepId: 9, urlFile: '/c.png' });
  // Three files but two pictures, /a.png and /c.png: the recording has no `img`.
  await expect(box.locator('img')).toHaveCount(2);
  await box.locator('.icon-close').first().tap();
  await last(['RemoveImageAnswer', { dataOptionText: ['Một'], imageAnswer: ['/b.m4a', '/c.png'] }]);
  await box.locator('.icon-close').last().tap();
  await last(['RemoveImageAnswer', { dataOptionText: ['Một'], imageAnswer: ['/b.m4a'] }]);
});

test.describe(() => {
  test.use({ ownPage: true });

  test('an essay is heard of while it is still being written', async ({ page, open }) => {
    // Must come before `open`, so that the page makes its timers on the clock that `runFor` moves.
    await page.clock.install();
    const { frames, send } = await open('essayExam', { question: { stepId: 9, typeAnswer: 2 } });
    const texts = () =>
      read(frames).map(([, value]) => (value as { dataOptionText: string[] }).dataOptionText[0]);
    const box = page.locator('#text-area');
    await box.pressSequentially('Mùa hè');
    await page.clock.runFor(9_000);
    expect(texts()).toEqual([]);
    await box.pressSequentially(' đến');
    // About 11 seconds after the first letters but only 2 after the last, and the text is sent. So
    // further typing does not start the wait afresh.
    await page.clock.runFor(2_000);
    await expect.poll(texts).toEqual(['Mùa hè đến']);
    await expect(box).toBeFocused();
    // A minute without a change must not repeat the same text.
    await page.clock.runFor(60_000);
    expect(texts()).toEqual(['Mùa hè đến']);

    // An answer that is on its way is the pupil's last word until the page is free again.
    await box.pressSequentially(' rồi');
    await send('LockAnswer', true);
    await page.clock.runFor(10_000);
    expect(texts()).toEqual(['Mùa hè đến']);
    // The lock holds back only the timed report. Leaving the box still sends the text.
    await box.blur();
    await expect.poll(texts).toEqual(['Mùa hè đến', 'Mùa hè đến rồi']);
  });

  test('what was told meanwhile and then taken back is taken back', async ({ page, open }) => {
    await page.clock.install();
    const question = { stepId: 9, typeAnswer: 2, userOptionText: ['Mùa hè'] };
    const { frames } = await open('essayExam', { question });
    const texts = () =>
      read(frames).map(([, value]) => (value as { dataOptionText: string[] }).dataOptionText[0]);
    const box = page.locator('#text-area');
    // Puts the cursor behind the saved text, so that the sign is added at its end.
    await box.press('End');
    await box.pressSequentially('!');
    await page.clock.runFor(10_000);
    await expect.poll(texts).toEqual(['Mùa hè!']);
    await box.press('Backspace');
    await box.blur();
    // The text is again as it was at the start, yet the app has been told otherwise. So the page
    // must compare with what it last sent. The short limit shows that leaving the box sends it,
    // not a timer.
    await expect.poll(texts, { timeout: 2_000 }).toEqual(['Mùa hè!', 'Mùa hè']);
    await page.clock.runFor(20_000);
    expect(texts()).toHaveLength(2);
  });

  test('a recording counts, and stops even when the box has filled up', async ({ page, open }) => {
    const pictures = Array.from({ length: 17 }, (_, index) => `/${index}.png`);
    const question = { stepId: 9, typeAnswer: 2, imageAnswer: pictures };
    await page.clock.install();
    const { frames, send } = await open('essayExam', { question });
    const alerts: string[] = [];
    // Once there is a listener, Playwright no longer closes dialogs itself, and the page would
    // stand still until one is accepted.
    page.on('dialog', dialog => {
      alerts.push(dialog.message());
      dialog.accept();
    });
    const keys = () => read(frames).map(([key]) => key);

    await page.tap('.choose-audio');
    await expect.poll(keys).toEqual(['StartAudio']);
    // The tap only asks; the timer runs from the app's reply.
    await send('StartAudio', {});
    await page.clock.runFor(2000);
    await expect(page.locator('.record-timer')).toHaveText('00:02');
    // The 18th file fills the box while the recording runs. After it a picture is refused with an
    // alert and no message, but the recording can still be stopped.
    await send('ShowImageAnswer', { stepId: 9, urlFile: '/17.png' });
    await page.tap('.choose-image');
    await expect.poll(() => alerts).toEqual(['Số lượng ảnh không được vượt quá 18 file']);
    await page.tap('.choose-audio');
    await expect.poll(keys).toEqual(['StartAudio', 'StopAudio']);
    await send('StopAudio', {});
    await expect(page.locator('.record-timer')).toHaveText('Ghi âm');
  });
});

test.describe(() => {
  test.use({ ownPage: true });

  test('a picture from the app joins the rich text, on old phones too', async ({ page, open }) => {
    // Runs before the page's own scripts, so they meet a browser that lacks these built-ins and
    // must do without them or bring their own.
    await page.addInitScript(`
      for (const [owner, names] of [
        [window, ['ResizeObserver']],
        [Object, ['fromEntries']],
        [Array.prototype, ['flat', 'flatMap']],
        [String.prototype, ['matchAll', 'replaceAll']],
      ]) for (const name of names) delete owner[name];
    `);
    const { frames, send } = await open('essayHomework');
    await expect(page.locator('.ck-content')).toBeVisible();
    await send('showImage', { image: 'R0lGODlhAQABAAAAACw=' });
    await expect(page.locator('.ck-content img')).toHaveCount(1);
    // The fallback turns a missing message into a failed comparison instead of a type error.
    const [, answer] = read(frames).at(-1) ?? [];
    expect(answer).toMatchObject({
      dataOptionText: [expect.stringMatching(/^<p>Mỗi ngày.*;base64,R0l/)],
    });
  });
});

test('a picture that comes before the editor waits for it', async ({ page, open }) => {
  const { send } = await open('essayHomework');
  const pictures = page.locator('.ck-content img');
  await expect(page.locator('.ck-content')).toBeVisible();
  // Waiting for the editor first matters: taken away any earlier, `window.editor` could be set
  // again by the page itself.
  await page.evaluate('window.late = window.editor; delete window.editor');
  await send('showImage', { image: 'R0lGODlhAQABAAAAACw=' });
  await expect(pictures).toHaveCount(0);
  await page.evaluate('window.editor = window.late');
  await expect(pictures).toHaveCount(1);
});
