/*
 * Checks how question pages behave once an answer is given, locked, checked or restored. Each test
 * opens a sample with `open`, plays the app's part through `send`, and looks at the page and at
 * `frames`, the messages it sent back, which `read` turns into pairs of a command and its value.
 * Tables drive the tests that are the same for many kinds of question. The later tests are about
 * fingers and cards that are interrupted, and about the essay editor, where photos, saved markup
 * and half-composed words must survive. An empty `frames` means that the app was told nothing.
 */
import type { Page } from '@playwright/test';
import { expect, read, test } from './support.ts';
import { drag } from './touch.ts';

/**
 * The right answer is shown in a copy of the question, while the pupil's own stays in the page.
 * Selectors have to start from here, or they would find both.
 */
const COPY = '.right-answer-container';

/** What each kind's copy of the question shows once an answer is checked. */
const right: Record<string, [selector: string, shown: string[] | number]> = {
  template0: [':checked + label', ['Con chim']],
  template2: ['input', ['18', '39', '75']],
  template6: ['.box-dragula img', ['🐟', '🐝']],
  template7: [':checked + label', ['Đ', 'S', 'Đ']],
  template7Named: [':checked + label', ['Đ', 'S', 'Đ']],
  template16: ['.dragula span', ['12', '27', '30', '45']],
  template17: ['label.selected', ['Hình 1']],
  template24Many: [':checked + label', ['12', '18']],
  template26: [':checked + label', ['Đúng', 'Sai', 'Đúng']],
  template32: ['.zone-item .item', ['Gà', 'Vịt', 'Cá', 'Tôm']],
  template35: ['.item', ['Em', 'đi', 'học']],
  template36: [':checked + label', ['chạy', 'hát']],
  template65: ['.section-drag', ['nhà', 'em', 'có', 'con', 'mèo']],
  template66: ['.section-drag', ['m', 'è', 'o']],
  template67: ['select', ['to', 'nhỏ', 'cao']],
  template69: ['input', ['3,5', '15']],
  template72: ['input', ['à']],
};

/**
 * Reads the copy in page order, whatever its elements are: a field or a list gives its value, a
 * picture its alt text, the rest their trimmed text. It doesn't wait, so the answer must have been
 * sent and awaited before.
 */
const textsIn = (page: Page, selector: string) =>
  page.locator(`${COPY} ${selector}`).evaluateAll(elements =>
    elements.map(element => {
      const { value, alt, textContent } = element as HTMLInputElement;
      // The test is for a string and not for truth: an empty field gives its '' and isn't passed
      // over, while a number, such as the value of a list item, isn't taken for text.
      return typeof value === 'string' ? value : alt || textContent?.trim();
    }),
  );

// Each row of the table becomes a test of its own. The texts are compared in order, so the right
// words in the wrong places fail too.
for (const [sample, [selector, shown]] of Object.entries(right)) {
  test(`${sample} shows the right answer`, async ({ page, pages, open }) => {
    const { send } = await open(sample);
    await send('ShowAnswer', pages.samples[sample]?.answer);
    expect(await textsIn(page, selector)).toEqual(shown);
  });
}

test('rows that were judged earlier are marked, and stay when another one is', async ({
  page,
  pages,
  open,
}) => {
  // null stands for a row not judged yet: two labels are checked at first. A tap on the last
  // label, the 'S' of the third row, fills it, and the answer sent holds all three rows, not just
  // the new one.
  const userOptionText = ['true', 'false', null];
  const question = { ...pages.samples.template7Named?.question, userOptionText };
  const { frames } = await open('template7Named', { question });
  await expect(page.locator(':checked + label')).toHaveText(['Đ', 'S']);
  await page.locator('label').last().tap();
  await expect
    .poll(() => read(frames))
    .toEqual([['SendAnswer', { dataOptionText: ['true', 'false', 'false'] }]]);
});

test('a restored choice looks chosen, and cards of the right answer keep their texts', async ({
  page,
  pages,
  open,
}) => {
  const { samples } = pages;
  await open('template17', {
    question: { ...samples.template17?.question, userOptionText: ['1'] },
  });
  await expect(page.locator('.form-check-label.selected')).toHaveText(['Hình 1']);
  const { send } = await open('template40');
  await send('ShowAnswer', samples.template40?.answer);
  await expect(page.locator(`${COPY} .text-big`).getByText('Con mèo')).toBeVisible();
});

test('the right colours are painted, and the right lines drawn', async ({ page, pages, open }) => {
  const { samples } = pages;
  const painted = await open('template29');
  await painted.send('ShowAnswer', samples.template29?.answer);
  // Computed colours are compared, so it doesn't matter whether they come from a class or a style.
  // The copy must have as many fields as the question has chosen ones, in the same order.
  const colors = (selector: string) =>
    page
      .locator(selector)
      .evaluateAll(elements => elements.map(each => getComputedStyle(each).backgroundColor));
  expect(await colors(`${COPY} .numbrook-answer`)).toEqual(
    await colors('.question-scroll .numbrook-select'),
  );

  const joined = await open('template8');
  await joined.send('ShowAnswer', samples.template8?.answer);
  // A drawn line doesn't tell in the page's HTML which cards it joins, so jsPlumb is asked. The
  // code is passed as a string because jsPlumb is a global of the page, unknown to TypeScript. A
  // line from '4 + 5' to '9' reads '4 + 5 = 9'.
  const ends = await page.evaluate(
    'jsPlumb.getConnections().map(line => line.source.textContent + " = " + line.target.textContent)',
  );
  expect(ends).toEqual(['4 + 5 = 9', '9 − 3 = 6', '2 × 4 = 8']);
});

// The second entry of each reply names something that isn't in the question. Half an answer would
// mislead, so neither the copy nor a line may be shown, not even for the first entry, which could
// be found.
for (const [name, sample, answerFreeText] of [
  ['names a word that the question lacks', 'template35', ['2', '9']],
  ['names a card that the question lacks', 'template41', ['12', '29']],
] as const) {
  test(`nothing is shown as right when the reply ${name}`, async ({ page, pages, open }) => {
    const { send } = await open(sample);
    await send('ShowAnswer', { ...pages.samples[sample]?.answer, answerFreeText });
    // The verdict still comes. Waiting for it first gives the count of zero below its meaning: the
    // reply has been dealt with by then.
    await expect(page.locator('.header-container .fa-correct')).toBeVisible();
    await expect(page.locator(`${COPY}, .jtk-connector`)).toHaveCount(0);
  });
}

test('without a list of answers the server’s own HTML is shown', async ({ page, pages, open }) => {
  const { send } = await open('template7');
  const content = '<p class="told">Đúng: 12</p>';
  // The empty list is what makes the page turn to `content`; the rest of the reply stays as in the
  // sample.
  await send('ShowAnswer', { ...pages.samples.template7?.answer, content, answerFreeText: [] });
  await expect(page.locator(`${COPY} .told`)).toHaveText('Đúng: 12');
});

for (const sample of [
  'singleChoice',
  'template0',
  'template7',
  'template8',
  'template29',
  'template36',
  'template41',
  'template65',
  'template66',
  'template69',
  'template72',
]) {
  // Two ways to be closed to changes: a lock sent by the app, which can be lifted, and a mode
  // given when the page is opened. Each kind of question goes through both.
  for (const [state, mode] of [
    ['while its answer is on the way', undefined],
    ['on a view-only page', { typeMarking: 3 }],
  ] as const) {
    test(`${sample} can’t be changed ${state}`, async ({ page, pages, open }) => {
      const { frames, send } = await open(sample, mode && { mode });
      // The whole HTML of the question is compared, so any trace of a tap counts: a class, a moved
      // card or a changed attribute.
      const look = () => page.locator('.question-container').innerHTML();
      if (!mode) await send('LockAnswer', true);
      const before = await look();
      const taps = pages.samples[sample]?.taps ?? [];
      // Without force, Playwright would wait for a disabled or covered element to become ready,
      // and the test would run out of time instead of trying the tap.
      for (const selector of taps) await page.locator(selector).tap({ force: true });
      expect(await look()).toBe(before);
      expect(frames).toEqual([]);
      if (mode) return;

      // The same taps must work once the lock is lifted. This also shows that they failed before
      // because of the lock, and not because they hit nothing.
      await send('LockAnswer', false);
      for (const selector of taps) await page.tap(selector);
      await expect.poll(() => read(frames).at(-1)?.[0]).toBe('SendAnswer');
    });
  }
}

test('what a finger still holds goes home when the answer is on its way', async ({
  page,
  open,
}) => {
  const zoned = await open('template32');
  const source = page.locator('#scroll-box .item');
  // Gives back a function instead of sending at once, so that drag can send the lock while the
  // item is still held. Each opened page has its own send, which is why it is passed in.
  const lock = (send: typeof zoned.send) => () => send('LockAnswer', true);
  await drag(page, source.first(), page.locator('.zone-item').first(), undefined, lock(zoned.send));
  // The item is back in its old place among the four, and since nothing was dropped the app hears
  // of no answer.
  await expect(source).toHaveText(['Gà', 'Cá', 'Vịt', 'Tôm']);
  expect(zoned.frames).toEqual([]);

  const listed = await open('template16');
  const items = page.locator('.dragula span');
  await drag(page, items.nth(0), items.nth(3), { x: 15, y: 0 }, lock(listed.send));
  await expect(items).toHaveText(['45', '12', '30', '27']);
  expect(listed.frames).toEqual([]);
});

test('a sound in a card plays on, and leaves the checked answer alone', async ({ page, open }) => {
  const { frames, send } = await open('template42');
  const sound = page.locator('.group2 .play-audio').nth(1);
  await page.locator('.group1 .cardx').first().tap();
  await sound.tap();
  await expect.poll(() => frames.length).toBe(1);
  // With the sources taken away, the check of `src` below can only pass if the tap after the lock
  // sets the sound again. The line count and the single message show that the same tap joined no
  // other cards.
  await page.evaluate("audio.removeAttribute('src'); audioSource.removeAttribute('src')");
  await send('LockAnswer', true);
  await sound.tap();
  await expect(page.locator('#audio')).toHaveAttribute('src', /^data:audio/);
  await expect(page.locator('.jtk-connector')).toHaveCount(1);
  expect(frames).toHaveLength(1);
});

test('a drag that the phone broke off doesn’t move its item with the next one', async ({
  page,
  open,
}) => {
  const { frames } = await open('template32');
  const item = page.locator('#scroll-box .item');
  const place = await item.first().boundingBox();
  // Playwright's own taps always end, so a broken-off touch has to be sent through the browser's
  // protocol, which exists in Chromium only. The finger goes down 9 pixels inside the item's
  // corner, and the cancel lists no points as no finger is left.
  const browser = await page.context().newCDPSession(page);
  const touchPoints = [{ x: (place?.x ?? 0) + 9, y: (place?.y ?? 0) + 9 }];
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await browser.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });
  await drag(page, item.nth(1), page.locator('.zone-item').nth(1));
  // Only the second zone is filled. If the first item were still held after the cancel, it would
  // travel along and appear in the answer too.
  await expect
    .poll(() => read(frames))
    .toEqual([['SendAnswer', { dataOptionText: ['', 'B', '', ''] }]]);
});

test('an essay takes no letters while it is on the way', async ({ page, open }) => {
  const { frames, send } = await open('essayHomework');
  const text = page.locator('.ck-content');
  // The six buttons show that the editor is built. Read sooner, the text could be that of an
  // unfinished page.
  await expect(page.locator('.ck-toolbar button')).toHaveCount(6);
  const before = await text.innerText();
  // The focus comes before the lock, as for a pupil in the middle of a word: the keys really go to
  // the essay and are refused there.
  await text.focus();
  await send('LockAnswer', true);
  await page.keyboard.type('muộn');
  expect(await text.innerText()).toBe(before);
  expect(frames).toEqual([]);
  await send('LockAnswer', false);
  await text.press('!');
  await expect.poll(() => frames.length).toBe(1);
});

test('an essay keeps all that was written into it elsewhere', async ({ page, open }) => {
  // Heading, quote, link, nested list, table, captioned picture and video: CKEditor drops markup
  // that none of its plugins knows. Anything lost while loading would be gone from the next answer
  // too, so the data must come back letter for letter.
  const saved = [
    '<h2>Đề bài</h2>',
    '<blockquote><p>Trích</p></blockquote>',
    '<p><a href="https://a.vn">nguồn</a> <strong>đậm</strong> <i>nghiêng</i></p>',
    '<ol><li>một<ul><li>hai</li></ul></li></ol>',
    '<figure class="table"><table><tbody><tr><td>ô</td></tr></tbody></table></figure>',
    '<figure class="image image-style-side"><img src="icon_brain.png" alt="k"><figcaption>Hình</figcaption></figure>',
    '<figure class="media"><oembed url="https://youtu.be/abcdefghijk"></oembed></figure>',
  ].join('');
  const question = { stepId: 8, typeAnswer: 3, userOptionText: [saved] };
  await open('essayHomework', { question });
  await expect(page.locator('.ck-content h2')).toHaveText('Đề bài');
  expect(await page.evaluate('editor.getData()')).toBe(saved);
});

test('a letter after a tap on an essay’s photo leaves the photo', async ({ page, open }) => {
  // The drawing holds its own size of 300 by 300, so there is something to tap without asking the
  // network.
  const drawing =
    "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='300' height='300'/%3E";
  const photo = `<img src="${drawing}">`;
  // A photo can be saved inside a paragraph or as a figure of its own. After the letter the first
  // gives `<img …>a</p>`, the second `<img …></figure><p>a</p>`; the optional group in the pattern
  // allows for both.
  for (const saved of [`<p>${photo}</p>`, `<figure class="image">${photo}</figure>`]) {
    const question = { stepId: 8, typeAnswer: 3, userOptionText: [saved] };
    await open('essayHomework', { question });
    const photos = page.locator('.ck-content img');
    // A tap chooses the photo, and a letter typed over something chosen would normally replace it.
    await photos.tap();
    await page.keyboard.type('a');
    await expect
      .poll(() => page.evaluate('editor.getData()'))
      .toMatch(/<img [^>]*>(<\/figure><p>)?a<\/p>$/);
    // Backspace can still delete the photo, but not by surprise: the first takes the letter, the
    // second leaves the photo in place, and the third removes it.
    for (const left of [1, 1, 0]) {
      await page.keyboard.press('Backspace');
      await expect(photos).toHaveCount(left);
    }
  }
});

test('a letter after a tap below an essay’s photo leaves the photo', async ({ page, open }) => {
  const saved =
    '<p>a</p><figure class="image"><img src="data:," width="200" height="100"></figure>';
  await open('essayHomework', { question: { stepId: 8, typeAnswer: 3, userOptionText: [saved] } });
  const box = page.locator('.ck-content');
  await expect(box.locator('img')).toHaveCount(1);
  const { width = 0, height = 0 } = (await box.boundingBox()) ?? {};
  // Four pixels above the lower edge of the box is below the photo, where no paragraph exists yet.
  // The letter has to open one there instead of replacing the figure.
  await box.tap({ position: { x: width / 2, y: height - 4 } });
  await page.keyboard.type('b');
  expect(await page.evaluate('editor.getData()')).toMatch(/<img [^>]*><\/figure><p>b<\/p>$/);
});

test('a tap beside an essay’s chosen photo adds nothing', async ({ page, open }) => {
  const photo = '<figure class="image"><img src="data:,"></figure>';
  const saved = `${photo}${photo}<p>sau</p>`;
  // The first photo is chosen from the start.
  await open('essayHomework', { question: { stepId: 8, typeAnswer: 3, userOptionText: [saved] } });
  // As on an iPhone: the cursor isn't there yet.
  await page.locator('.ck-content p').evaluate((line: HTMLElement) => line.click());
  expect(await page.evaluate('editor.getData()')).toBe(saved);
});

// Input methods for Vietnamese compose a word through events, and the updates carry the whole word
// so far: 'cườ', then 'cười'. Only the last one may remain, and it must be kept although the focus
// goes before any end is told.
test('a word that a script interrupts is in the essay, once', async ({ page, open }) => {
  const question = { stepId: 8, typeAnswer: 3, userOptionText: [] };
  const { frames } = await open('essayHomework', { question });
  await page.locator('.ck-content').tap();
  // As WebKit does: no end is told.
  await page.evaluate(`
    for (const [step, data] of [['start', ''], ['update', 'cườ'], ['update', 'cười']])
      document.activeElement.dispatchEvent(
        new CompositionEvent('composition' + step, { data, bubbles: true }));
    document.activeElement.blur();
  `);
  const written = (text: string) => expect.objectContaining({ dataOptionText: [`<p>${text}</p>`] });
  const answers = () => read(frames).map(([, value]) => value);
  await expect.poll(answers).toEqual([written('cười')]);
  await page.locator('.ck-content').tap();
  await page.keyboard.press('End');
  // Nor the next word's beginning.
  await page.evaluate(`
    document.activeElement.dispatchEvent(
      new CompositionEvent('compositionupdate', { data: 'lên', bubbles: true }));
    document.activeElement.blur();
  `);
  // The second word came with an update alone and joins the first, as the cursor was at its end.
  // The list is compared whole, so an answer sent twice would fail.
  await expect.poll(answers).toEqual([written('cười'), written('cườilên')]);
});

// `end` is source text that is pasted into the script below, and it relies on the names box and
// composition there. The word must be in the essay once, whether an end follows the blur or not.
for (const [who, end] of [
  ['the browser', `box.dispatchEvent(composition('end'));`],
  ['nobody else', ''],
]) {
  test(`a word that is left with the window is in the essay once, where ${who} ends it`, async ({
    page,
    open,
  }) => {
    await open('essayHomework', { question: { stepId: 8, typeAnswer: 3, userOptionText: [] } });
    await page.locator('.ck-content').tap();
    await page.evaluate(`(async () => {
      const box = document.activeElement;
      const composition = step =>
        new CompositionEvent('composition' + step, { data: 'lên', bubbles: true });
      box.dispatchEvent(composition('start'));
      box.dispatchEvent(composition('update'));
      // The window has lost the focus, and the box is still its active element.
      box.dispatchEvent(new FocusEvent('blur'));
      ${end}
      await new Promise(resolve => setTimeout(resolve, 50));
    })()`);
    expect(await page.evaluate('editor.getData()')).toBe('<p>lên</p>');
  });
}
