/*
 * Joins, drags, sorts and places things on question pages, and follows each step by the answers
 * that the page sends. `answers` takes the content out of the frames in order, and most checks
 * compare the whole list, so a message too many fails as well as one missing. What an entry means
 * depends on the page: a pair of cards, the zone of an item, or a word in its order. Saved answers
 * are given through the question, and right answers come later by `send`.
 */
import { expect, read, test } from './support.ts';
import { drag } from './touch.ts';

const answers = (frames: string[]) =>
  read(frames).map(([, value]) => (value as { dataOptionText: unknown }).dataOptionText);

test('cards are joined once each, and only their lines go at a reset', async ({ page, open }) => {
  const { frames } = await open('template8');
  const [left, right] = [page.locator('.left-pointer'), page.locator('.right-pointer')];
  // A drawing of the page's own, beside those of the lines. A reset that cleared away every `svg`
  // would take it too.
  await page.evaluate("$('h2').append('<svg id=own width=9 height=9></svg>')");
  await left.nth(1).tap();
  await right.nth(0).tap();
  // This card already has its line, so the tap picks nothing. The third right card is then picked
  // first and joined by the first left one, which gives "13": a pair may begin on either side.
  await left.nth(1).tap();
  await right.nth(2).tap();
  await left.nth(0).tap();
  await expect.poll(() => answers(frames)).toEqual([['21'], ['13', '21']]);
  await expect(page.locator('.jtk-connector')).toHaveCount(2);

  await page.tap('#reset');
  await expect(page.locator('.jtk-connector, .jtk-endpoint, .selected')).toHaveCount(0);
  await expect(page.locator('#own')).toBeVisible();
  await left.nth(1).tap();
  await right.nth(1).tap();
  // The reset itself sends an empty answer. The pair "22" after it shows that cards which had a
  // line are free again.
  await expect.poll(() => answers(frames).slice(2)).toEqual([[], ['22']]);
});

test('a line is taken off by either card, and the others keep their places', async ({
  page,
  pages,
  open,
}) => {
  const question = { ...pages.samples.template41?.question, userOptionText: ['33', '12'] };
  const { frames, send } = await open('template41', { question });
  const [left, right] = [page.locator('.group1 .cardx'), page.locator('.group2 .cardx')];
  await expect(page.locator('.jtk-connector')).toHaveCount(2);
  await left.nth(1).tap();
  await right.nth(0).tap();
  await expect.poll(() => answers(frames)).toEqual([['12', '21', '33']]);
  // A tap on a joined card takes its line off, here "12", and frees the left card at the other end
  // too.
  await right.nth(1).tap();
  await expect(page.locator('.jtk-connector')).toHaveCount(2);
  await expect(left.nth(0)).not.toHaveClass(/jtk-connected|selected/);
  await left.nth(0).tap();
  await right.nth(1).tap();
  // Entries stand by left card. Without its line the first leaves `null`, and "21" and "33" stay
  // second and third.
  await expect
    .poll(() => answers(frames).slice(1))
    .toEqual([
      [null, '21', '33'],
      ['12', '21', '33'],
    ]);

  await send('ShowAnswer', pages.samples.template41?.answer);
  // The pupil's three lines stay, and the shown answer brings three more.
  await expect(page.locator('.jtk-connector')).toHaveCount(6);
});

test('a result shows the pupil’s lines beside the right ones', async ({ page, pages, open }) => {
  const { question } = pages.samples.template41 ?? {};
  const card = (side: string, value: number) =>
    `<div class="cardx" id="${side}-${value}" value="${value}">${value}</div>`;
  // The right answer gets cards with ids of their own, so that its lines end on them and not on
  // the pupil's cards.
  const explain = `<div class="group3">${card('eleft', 1)}</div><div class="group4">${card('eright', 2)}</div>`;
  await open('template41', {
    isResult: true,
    question: {
      ...question,
      explainQuestion: explain,
      userOptionText: ['13'],
      answerFreeText: ['12'],
    },
  });
  await expect(page.locator('.jtk-connector')).toHaveCount(2);
  await expect(page.locator('#eleft-1')).toHaveClass(/jtk-connected/);
  await page.locator('.group1 .cardx').first().tap();
  // On an open question this tap would take the line off. A result must stay as it is.
  await expect(page.locator('.jtk-connector')).toHaveCount(2);
});

test('pictures are dragged onto zones and slide home from elsewhere', async ({ page, open }) => {
  const { frames } = await open('template6');
  const pictures = page.locator('.dragula img');
  const zones = page.locator('.box-dragula');
  // Measured before the first drag, as the place to which the picture has to return.
  const home = await pictures.nth(0).boundingBox();
  await drag(page, pictures.nth(0), zones.nth(1));
  // Entries stand by picture and name the zone: the first picture is in zone 2, the second still
  // in none.
  await expect.poll(() => answers(frames)).toEqual([['2', '']]);
  await drag(page, pictures.nth(0), page.locator('.header-container'));
  // Polled because the picture slides, so its box passes through other places on the way.
  await expect.poll(() => pictures.nth(0).boundingBox()).toEqual(home);
  await drag(page, pictures.nth(1), zones.nth(0));
  await expect.poll(() => answers(frames).slice(1)).toEqual([['2', '1']]);
});

test('items go into zones and back', async ({ page, pages, open }) => {
  // An empty entry leaves the first item in the source, and the second starts in zone B.
  const question = { ...pages.samples.template32?.question, userOptionText: ['', 'B'] };
  const { frames } = await open('template32', { question });
  const zones = page.locator('.zone-item');
  const source = page.locator('#scroll-box .drop-zone');
  await expect(zones.nth(1)).toContainText('Cá');
  await drag(page, source.getByText('Gà'), zones.nth(0));
  await drag(page, zones.nth(1).getByText('Cá'), zones.nth(0));
  await expect(zones.nth(0)).toContainText(/Gà\s*Cá/);
  // Back in the source, the item gives up its zone: its entry turns from "A" to an empty text, and
  // the entries behind it stay where they are.
  await drag(page, zones.nth(0).getByText('Gà'), source);
  await expect
    .poll(() => answers(frames))
    .toEqual([
      ['A', 'B', '', ''],
      ['A', 'A', '', ''],
      ['', 'A', '', ''],
    ]);
  await expect(source).toContainText('Gà');
});

test('nothing is dragged on a view-only page', async ({ page, open }) => {
  const { frames } = await open('template32', { mode: { typeMarking: 3 } });
  const item = page.locator('#scroll-box .item').first();
  await drag(page, item, page.locator('.zone-item').first());
  await expect(item).toHaveText('Gà');
  // The item may not even leave a message behind, so opening and dragging together send nothing.
  expect(frames).toEqual([]);
});

test('lists are sorted by finger, and then shown in the right order', async ({
  page,
  pages,
  open,
}) => {
  const { frames, send } = await open('template16');
  const items = page.locator('.dragula span');
  // 15 px to the right of the last item's middle, so that the first one lands behind it and not
  // before it.
  await drag(page, items.nth(0), items.nth(3), { x: 15, y: 0 });
  await expect.poll(() => answers(frames)).toEqual([['12', '30', '27', '45']]);
  await send('ShowAnswer', pages.samples.template16?.answer);
  const right = page.locator('.right-answer-container .dragula span');
  await expect(right).toHaveText(['12', '27', '30', '45']);
});

test('a saved order stands last, and a new one is sent whole', async ({ page, pages, open }) => {
  // Only two of the three tiles are saved. The unsaved one, number 3, stands first, and 2 and 1
  // follow in their saved order.
  const question = { ...pages.samples.template35?.question, userOptionText: ['2', '1'] };
  const { frames } = await open('template35', { question });
  const items = page.locator('.drop-zone .item');
  await expect(items).toHaveText(['học', 'Em', 'đi']);
  await drag(page, items.nth(0), items.nth(2), { x: 15, y: 0 });
  // With the first tile moved to the end the order is 2, 1, 3, now with every tile in it.
  await expect.poll(() => answers(frames)).toEqual([['2', '1', '3']]);
});

test('a word that stands twice in a sentence has a tile for each', async ({
  page,
  pages,
  open,
}) => {
  const { samples } = pages;
  const question = { ...samples.template65?.question, userOptionText: ['con', 'em'] };
  const { frames, send } = await open('template65', { question });
  const line = page.locator('#wrap-line .section-drag');
  const used = page.locator('#button-zone .button-drag-active');
  await expect(line).toHaveText(['con', 'em']);
  // Two tiles bear this word and one is in use already, so the selector has to leave out the
  // active one.
  await page.locator('#button-zone .section-drag:not(.button-drag-active):text-is("con")').tap();
  // Listed in the order of the tiles, not of the sentence.
  await expect(used).toHaveText(['em', 'con', 'con']);
  await line.nth(0).tap();
  // Taking the first word from the line frees one tile of the two; the other stays in use.
  await expect(used).toHaveText(['em', 'con']);
  await expect
    .poll(() => answers(frames))
    .toEqual([
      ['con', 'em', 'con'],
      ['em', 'con'],
    ]);

  await send('ShowAnswer', samples.template65?.answer);
  await expect(page.locator('.right-answer-container .section-drag')).toHaveCount(5);
});

test('tiles fill the first free slot, and a tap without one does nothing', async ({
  page,
  open,
}) => {
  const { frames } = await open('template66');
  const tile = (text: string) => page.locator(`#button-zone .section-drag:text-is("${text}")`);
  const slots = page.locator('.drop-zone-item');
  // There are three slots for four letters. The last tap finds none free, so it sends nothing and
  // the first three answers are the only ones so far.
  for (const text of ['m', 'n', 'o', 'è']) await tile(text).tap();
  await slots.nth(1).locator('.section-drag').tap();
  await expect(tile('n')).not.toHaveClass(/active/);
  await tile('è').tap();
  await expect(slots).toHaveText(['m', 'è', 'o']);
  // With the middle slot empty the answer closes up to "m","o" and marks no gap. The next tile
  // goes into that slot, not behind the last letter.
  expect(answers(frames).slice(2)).toEqual([
    ['m', 'n', 'o'],
    ['m', 'o'],
    ['m', 'è', 'o'],
  ]);
});

test('a double tap places a tile and leaves it there', async ({ page, open }) => {
  for (const name of ['template65', 'template66']) {
    const { frames } = await open(name);
    // Both clicks happen in one run inside the page, so the second hits whatever lies at the same
    // point right after the first.
    await page.evaluate(() => {
      const tile = document.querySelector('#button-zone .section-drag') as HTMLElement;
      const { left, top, width, height } = tile.getBoundingClientRect();
      tile.click();
      const under = document.elementFromPoint(left + width / 2, top + height / 2);
      (under as HTMLElement).click();
    });
    // One answer means that the second click neither took the tile back nor placed another.
    await expect.poll(() => answers(frames)).toHaveLength(1);
    // The only tile outside the button zone is the placed one. A later, separate tap still takes
    // it back.
    await page.locator('.section-drag:not(#button-zone *)').tap();
    await expect.poll(() => answers(frames).at(-1)).toEqual([]);
  }
});
