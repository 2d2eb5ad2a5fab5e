/*
 * Drives exam pages, and question templates opened with `isMockExam`, by taps, typing and
 * dragging. Here the page speaks to the app in plain strings, a name and its values parted by
 * three dashes, so `frames` is compared as it stands. Lists in them keep a place for what is
 * unanswered by `null`. Saved answers go in through the question when a page is opened, and `send`
 * lets the app change a page that is already open.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support.ts';
import { drag } from './touch.ts';

/**
 * Reads the marked options at once, without waiting, so the page has to mark a choice within the
 * tap itself.
 */
const chosen = (page: Page) => page.locator('.option-container-select').allInnerTexts();

test('a choice is taken back by a second tap, and the app has the last word', async ({
  page,
  open,
}) => {
  const { frames, send } = await open('examChoice');
  const rows = page.locator('.option');
  await rows.nth(1).tap();
  await rows.nth(2).tap();
  expect(await chosen(page)).toEqual([expect.stringContaining('Đáp án của bạn')]);
  await rows.nth(2).tap();
  expect(await chosen(page)).toEqual([]);
  // The last two are equal: a frame names the option that was tapped and doesn't say whether it is
  // now chosen or taken back.
  expect(frames).toEqual(['12', '13', '13'].map(id => `chonseEventTest---${id}`));

  // What the app sends replaces the choice whole, so an empty list clears it.
  await send('displayAnswer', ['14']);
  expect(await chosen(page)).toEqual([expect.stringContaining('3 đô la')]);
  await send('displayAnswer', []);
  expect(await chosen(page)).toEqual([]);
  // A dollar behind a backslash is money.
  await expect(page.locator('.question-scroll')).toContainText('12$ được giảm');
});

test('a saved choice is there when the page shows', async ({ page, pages, open }) => {
  const question = { ...pages.samples.examChoice?.question, userOptionId: ['13'] };
  await open('examChoice', { question });
  expect(await chosen(page)).toEqual([expect.stringContaining('+1')]);
});

test('a picture with a plain address comes by the secure one, and only without that as written', async ({
  page,
  pages,
  open,
}) => {
  // Only the secure address of the second picture fails, which forces the page back to the written
  // one.
  const isMissing = (url: string) => /^https:.*old/.test(url);
  await page.route('**/*.svg?picture', route => {
    const url = route.request().url();
    // The drawing is 9 px wide, so a `naturalWidth` of 9 proves that a picture has loaded; a
    // broken one would give 0.
    const body = '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>';
    return isMissing(url) ? route.abort() : route.fulfill({ contentType: 'image/svg+xml', body });
  });
  const picture = (name: string) => `<img src="http://anh.example/${name}.svg?picture">`;
  const question = {
    ...pages.samples.examChoice?.question,
    question: picture('new') + picture('old'),
  };
  await open('examChoice', { question });
  const sizes = () =>
    page
      .locator('img[src*="anh.example"]')
      .evaluateAll(all => all.map(each => (each as HTMLImageElement).naturalWidth));
  await expect.poll(sizes).toEqual([9, 9]);
  expect(
    await page
      .locator('img[src*="anh.example"]')
      .evaluateAll(all => all.map(each => (each as HTMLImageElement).src)),
  ).toEqual(['https://anh.example/new.svg?picture', 'http://anh.example/old.svg?picture']);
});

test('a typed text is reported as it is, and every picture by its place', async ({
  page,
  open,
}) => {
  const { frames, send } = await open('examText');
  const box = page.locator('textarea');
  await expect(box).toHaveValue('Một giàn mướp, có hoa "vàng"\nvà nhiều ong---bướm');
  // The text contains the very dashes that part a frame, and they must go out unchanged.
  await box.fill('3,5---4');
  await box.blur();
  // The next picture moves up under a second tap.
  await page.locator('.icon-close').nth(1).tap();
  // Comes right behind the first removal and must be passed over: the frames below hold
  // `closeImage---1` and no second removal.
  await page.locator('.icon-close').first().tap();
  await page.locator('.choose-image').tap();
  expect(frames).toEqual(['changeText9---3,5---4', 'closeImage---1', 'myfileImage---']);

  // None of these files has to exist, because a picture that fails to load still takes up one of
  // the 18 places.
  const addresses = Array.from({ length: 18 }, (_, place) => `missing-${place}.png`);
  await send('putImage', addresses);
  await expect(page.locator('.image-answer img')).toHaveCount(18);
  page.once('dialog', dialog => dialog.accept());
  await page.locator('.choose-image').tap();
  // Parts the next removal from the taps before it, as one that follows another too closely is
  // passed over.
  await page.waitForTimeout(500);
  await page.locator('.icon-close').first().tap();
  await page.locator('.choose-image').tap();
  // The full box sent nothing but a dialog. Once a picture is gone there is room, and the same
  // button asks the app again.
  expect(frames.slice(3)).toEqual(['closeImage---0', 'myfileImage---']);
});

test('a pupil’s photos with plain addresses are known by them when one is taken away', async ({
  page,
  pages,
  open,
}) => {
  const body = '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>';
  await page.route('**/anh.example/*', route =>
    route.fulfill({ contentType: 'image/svg+xml', body }),
  );
  // A page may load a picture by another address than the one given, but what it reports must
  // still match what the app knows.
  const imageAnswer = ['http://anh.example/1.png', 'http://anh.example/2.png'];
  // The first sample reports the place of the removed photo, the second the addresses that remain.
  // The latter is only part of a longer message, hence `toContain`.
  for (const [sample, frame] of [
    ['examText', 'closeImage---1'],
    ['essayExam', `"imageAnswer":["${imageAnswer[0]}"]`],
  ] as const) {
    const question = { ...pages.samples[sample]?.question, imageAnswer };
    const { frames } = await open(sample, { question });
    await page.locator('.icon-close').nth(1).tap();
    await expect.poll(() => frames.at(-1)).toContain(frame);
  }
});

test('an essay is written in an editor', async ({ page, open }) => {
  const { frames } = await open('examEssay');
  const editor = page.locator('.ck-content');
  await expect(editor).toHaveText('Em nhớ nhất giàn mướp của bà.');
  await editor.pressSequentially('!');
  // Wherever the browser has put the cursor.
  await expect.poll(() => frames.at(-1)).toMatch(/^changeText9---<p>.*!.*<\/p>$/);
});

test('an exam to read takes no answer', async ({ page, open }) => {
  const { frames } = await open('examToRead');
  await expect(page.locator('.view-only')).toBeVisible();
  await page.locator('.option').first().tap();
  expect(await chosen(page)).toEqual([]);
  // Nothing at all may be sent, neither by opening the page nor by the tap.
  expect(frames).toEqual([]);
});

/** What is tapped, and what the page says at last. */
const taps: Record<string, [selectors: string[], frame: string]> = {
  examStatements: [
    ['.option-bool label >> nth=0', '.option-bool label >> nth=5'],
    'selectMulti---4---["true",null,"false"]',
  ],
  // Closed on its first dot; the locked dot isn't joined to itself.
  examDots: [
    [2, 5, 4, 1, 1].map(dot => `#numbrook-answer-${dot}`),
    'canvasPoint---["1","2","5","4","1"]',
  ],
  // Each row is judged by itself.
  template7Named: [
    ['label >> nth=0', 'label >> nth=5', 'label >> nth=1'],
    'selectMulti---3---["false",null,"false"]',
  ],
  template0: [['label >> nth=1'], 'selectOne---["2"]'],
  template7: [['.form-check-label >> nth=3'], 'selectMulti---3---[null,"false"]'],
  template8: [['.left-pointer >> nth=1', '.right-pointer >> nth=2'], 'dataJsplumb---["23"]'],
  template29: [['.yellow', '.numbrook-answer >> nth=1'], 'canvasColor---[null,"1",null]'],
  template36: [['.flex-div label >> nth=3', '.flex-div label >> nth=1'], 'findWords---["2","4"]'],
};

// Selectors are tapped in their order and only the last frame counts. In examStatements each
// statement has two labels, so labels 0 and 5 are "true" for the first and "false" for the third,
// with `null` between them. In template7Named label 1 replaces label 0 in the same row. In
// template36 the fourth word is tapped before the second, yet the report is in order of place:
// "2","4".
for (const [name, [selectors, frame]] of Object.entries(taps)) {
  test(`${name} reports what was tapped`, async ({ page, open }) => {
    const { frames } = await open(name, { isMockExam: true });
    for (const selector of selectors) await page.locator(selector).tap();
    await expect.poll(() => frames.at(-1)).toBe(frame);
  });
}

test('what a question begins with is put in, and a box is reported by its place', async ({
  page,
  pages,
  open,
}) => {
  const question = { ...pages.samples.template2?.question, userOptionText: ['18'] };
  const { frames } = await open('template2', { question, isMockExam: true });
  const boxes = page.locator('.question-scroll input');
  await expect(boxes.first()).toHaveValue('18');
  // An emptied box is reported as `null`, not as an empty text, so that 39 keeps its second place.
  await boxes.first().fill('');
  await boxes.nth(1).fill('39');
  await boxes.nth(1).blur();
  expect(frames.at(-1)).toBe('changeText---3---[null,"39"]');
});

test('saved lines are drawn again, and count', async ({ page, pages, open }) => {
  const question = { ...pages.samples.template8?.question, userOptionText: ['21', '34', '13'] };
  const { frames } = await open('template8', { question, isMockExam: true });
  // Sent on opening, without a tap. Of the three saved pairs 34 is dropped, and the other two are
  // put in order of the left card.
  expect(frames.at(-1)).toBe('dataJsplumb---["13","21"]');
  expect(await page.evaluate('jsPlumb.getConnections().length')).toBe(2);
});

test('words are dragged into numbered zones', async ({ page, open }) => {
  const { frames } = await open('examDrag');
  const zones = page.locator('.box-dragula');
  await expect(zones.first()).toHaveText('mèo');
  await drag(page, page.locator('li', { hasText: 'gà' }), zones.nth(2));
  // The gap stays as `null`, so the 3 isn't moved up.
  expect(frames).toEqual(['dragular---3---[1,null,3]']);
});

test('cards are moved between zones without names, and sorted', async ({ page, pages, open }) => {
  const question = { ...pages.samples.template32?.question, userOptionText: ['1'] };
  const zones = await open('template32', { question, isMockExam: true });
  await expect(page.locator('.zone-item').first()).toContainText('Gà');
  await drag(page, page.locator('.item', { hasText: 'Vịt' }), page.locator('.zone-item').nth(1));
  // Each entry belongs to a card and tells its zone: the first card is in zone 1, the second is in
  // none, and the third has just come into zone 2. The fourth, still unplaced at the end, is left
  // off.
  expect(zones.frames).toEqual(['dragular---4---[1,null,2]']);

  const words = await open('template35', { isMockExam: true });
  const items = page.locator('.drop-zone .item');
  // The 20 px to the left let the tile land before the first one rather than behind it.
  await drag(page, items.nth(1), items.nth(0), { x: -20, y: 0 });
  expect(words.frames).toEqual(['dagularOrder---["2","1","3"]']);
});

test('cards without names are joined by their place', async ({ page, open }) => {
  const { frames } = await open('examConnect');
  // Waits for the frame of each join, because a tap that comes sooner could still change the pair
  // before it. Cards count from 0 here but from 1 in the frame: `join(1, 2)` gives "23".
  const join = async (left: number, right: number, frame: string) => {
    await page.locator('.group1 .cardx').nth(left).tap();
    await page.locator('.group2 .cardx').nth(right).tap();
    // A pick may still be changed for a moment.
    await expect.poll(() => frames.at(-1)).toBe(frame);
  };
  await join(1, 2, 'dataJsplumb---["23"]');
  // The later line comes first in the report, as pairs are ordered by their left card.
  await join(0, 1, 'dataJsplumb---["12","23"]');
});
