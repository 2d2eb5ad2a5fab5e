/*
 * Opens question pages in a real browser and measures what is drawn: computed styles, boxes,
 * scroll positions and screenshots. A table of samples becomes one test per row, which sets the
 * screen, opens the sample, makes its taps and then reads its styles. The tests after the table
 * open a sample with content of their own, chosen to strain one part of the layout. Whatever is
 * measured comes after an awaited `open`.
 */
import { darken, expect, test } from './support.ts';
import { drag } from './touch.ts';

/**
 * Written as the browser computes it, since the comparison with a computed style is one of text
 * and the name "orange" would not match.
 */
const orange = 'rgb(255, 165, 0)';

/**
 * Taps are made in their order before any value is read. Without `height` a row gets 844 px; the
 * width is 390 px for each row.
 */
type Look = {
  sample: string;
  taps?: string[];
  height?: number;
  /** Selector and property of each value. */
  looks: [string, string, string][];
};

/**
 * template40 stands here twice because its card follows the screen: 160 px high at 1000 px, 70 px
 * at 560 px. The height in the test's title keeps the two names apart, as Playwright refuses equal
 * titles in a file.
 */
const cases: Look[] = [
  {
    sample: 'template2',
    looks: [
      ['.template-2 .table', 'background-color', 'rgb(255, 0, 0)'],
      ['.template-2 h2', 'font-size', '18px'],
    ],
  },
  {
    sample: 'template17',
    taps: ['.form-check-label >> nth=0'],
    looks: [
      ['.form-check-label.selected', 'background-color', orange],
      ['.form-check-label:not(.selected)', 'background-color', 'rgb(174, 174, 174)'],
    ],
  },
  { sample: 'template23', looks: [['.input-size-3', 'width', '96px']] },
  {
    sample: 'template36',
    taps: ['.flex-div label >> nth=1'],
    looks: [
      ['input:checked + label', 'color', 'rgb(255, 132, 162)'],
      ['input', 'display', 'none'],
    ],
  },
  { sample: 'template40', height: 1000, looks: [['.cardx', 'height', '160px']] },
  { sample: 'template40', height: 560, looks: [['.cardx', 'height', '70px']] },
  {
    sample: 'template41',
    taps: ['.group1 .cardx >> nth=0', '.group2 .cardx >> nth=1'],
    looks: [
      ['.jtk-connected', 'background-color', orange],
      ['.div-reset', 'display', 'none'],
    ],
  },
  {
    sample: 'template69',
    looks: [
      ['.input-size-2', 'width', '64px'],
      ['.caculator .message', 'display', 'block'],
    ],
  },
  {
    sample: 'singleChoicePassage',
    looks: [
      ['div.content-html-long', 'height', '0px'],
      ['.option-content', 'user-select', 'none'],
    ],
  },
];

for (const { sample, taps = [], height = 844, looks } of cases) {
  test(`${sample} at ${height} px looks as its sheet says`, async ({ page, open }) => {
    // Set before opening, so that a page which measures the screen while it loads already finds
    // the row's size.
    await page.setViewportSize({ width: 390, height });
    await open(sample);
    for (const selector of taps) await page.click(selector);
    for (const [selector, property, value] of looks) {
      // The check retries until the style arrives, so nothing has to be waited for after a tap.
      // `first()` is needed because a locator with several matches would be an error here.
      await expect(page.locator(selector).first()).toHaveCSS(property, value);
    }
  });
}

test('a long passage unfolds whole, however long it is', async ({ page, open }) => {
  // About 16,800 characters. With a fixed greatest height the end would be cut off, and
  // `scrollHeight` would stay above `clientHeight`.
  const contentHtml = 'Trời xanh mây trắng. '.repeat(800);
  await open('singleChoicePassage', { question: { dataMix: { contentHtml }, typeAnswer: 0 } });
  await page.click('text=Xem thêm');
  const text = page.locator('div.content-html-long');
  await expect(text).toBeVisible();
  // It unfolds by an animation.
  await expect.poll(() => text.evaluate(block => block.scrollHeight - block.clientHeight)).toBe(0);
  await page.click('text=Rút gọn');
  // Folded, the block has a height of 0, and Playwright counts an element without area as hidden.
  await expect(text).toBeHidden();
});

test('tiles stand below the slots that they go to', async ({ page, open }) => {
  await open('template66');
  const slots = await page.locator('.drop-line').boundingBox();
  const tiles = await page.locator('.button-zone').boundingBox();
  // The gap is exact: slots at y 300 with a height of 50 put the tiles at 370.
  expect(tiles?.y).toBe((slots?.y ?? 0) + (slots?.height ?? 0) + 20);
});

test('a swipe over a formula scrolls the page', async ({ page, open }) => {
  const matrix = '$\\begin{pmatrix}1\\\\2\\\\3\\end{pmatrix}$';
  // Twelve tall options make the page longer than the screen. On a page that fits, `scrollY` would
  // stay 0 whatever the finger did.
  const options = Array.from({ length: 12 }, () => ({ name: matrix }));
  await open('singleChoicePassage', { question: { typeAnswer: 0, question: matrix, options } });
  for (const name of ['.question-scroll', '.option-content']) {
    const start = page.locator(name).first();
    // Back to the top for each round, or the second would pass by the scrolling of the first.
    await page.evaluate('scrollTo(0, 0)');
    await drag(page, start, start, { x: 0, y: -60 });
    await expect.poll(() => page.evaluate('scrollY')).toBeGreaterThan(20);
  }
});

test('every slot of a long word is in sight', async ({ page, open }) => {
  // JSON quotes with double quotes, so it fits into the single-quoted attribute below. An
  // apostrophe in a question would end that attribute early.
  const config = JSON.stringify({ value: { questions: [...'elephant'], cells: 8 } });
  const question = { template: 66, typeView: 24, typeAnswer: 5 };
  await open('template66', {
    question: { ...question, question: `<div id="config" config='${config}'></div>` },
  });
  for (const slot of await page.locator('.drop-zone-item').all()) {
    // A ratio of 1 asks for the whole slot; one that is cut at the edge fails.
    await expect(slot).toBeInViewport({ ratio: 1 });
  }
});

test('pictures with the sizes of a wide page keep their shape on a phone', async ({
  page,
  open,
}) => {
  // The single quotes inside let the drawing stand in the double-quoted `src`.
  const drawing =
    "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' width='900' height='900'/>";
  const picture = `<img width="900" height="900" src="${drawing.replaceAll('<', '%3C')}">`;
  for (const template of [6, 13, 26, 66, 68]) {
    const question = `<div class="content"><div class="content-img">${picture}</div></div>`;
    await open(`template${template}`, { question: { template, typeAnswer: 5, question } });
    const box = await page.locator('.content-img img').boundingBox();
    expect(box?.width).toBeLessThanOrEqual(390);
    // Allows a difference below 0.05. A picture narrowed to 390 px that kept its height of 900
    // would give 0.43.
    expect((box?.width ?? 0) / (box?.height ?? 1)).toBeCloseTo(1, 1);
  }
});

test('a picture beside a long text in a table keeps its size', async ({ page, open }) => {
  const picture = '<img width="100" height="100" src="mark-right.svg">';
  // A long neighbour takes width from a cell whose picture may shrink, so a short text would prove
  // nothing.
  const text = 'Con mèo nằm ngủ dưới gốc cây. '.repeat(9);
  const question = `<table><tr><td>${picture}</td><td>${text}</td></tr></table>`;
  await open('template5', { question: { template: 5, typeAnswer: 5, question } });
  expect((await page.locator('td img').boundingBox())?.width).toBe(100);
});

test('a tile to sort is as wide as its word', async ({ page, open }) => {
  const question = '<div class="dragula"><span class="btn">nghiêng</span></div>';
  await open('template16', { question: { template: 16, typeView: 1, typeAnswer: 5, question } });
  // `scrollWidth` is never below `clientWidth`, so the result is 0 or negative: a word that sticks
  // out by 12 px gives -12.
  const room = await page.locator('.btn').evaluate(tile => tile.clientWidth - tile.scrollWidth);
  expect(room).toBe(0);
});

test('the right answer is shown without the sounds of its question', async ({
  page,
  open,
  pages,
}) => {
  const { send } = await open('template65');
  await send('ShowAnswer', pages.samples.template65?.answer);
  // Both checks stay inside the copy, so the question's own words and sounds can't answer for it.
  const copy = page.locator('.right-answer-container');
  await expect(copy.getByText('mèo')).toBeVisible();
  await expect(copy.locator('.content-audio')).toBeHidden();
});

test.describe('a phone that darkens pages by itself', () => {
  test.use({ ownPage: true });

  // Dark ink on nothing would vanish.
  const figure = `<img src="data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200"><circle cx="100" cy="100" r="80" fill="none" stroke="#111"/></svg>',
  )}">`;
  for (const [sample, question] of [
    ['singleChoicePassage', { question: figure, typeAnswer: 0 }],
    ['lesson', { content: figure }],
  ] as const) {
    test(`leaves ${sample} as it is`, async ({ page, open }) => {
      await open(sample, { question });
      const usual = await page.screenshot();
      await darken(page);
      // The page is its own measure: both pictures are compared byte by byte, so one changed pixel
      // is enough to fail.
      expect((await page.screenshot()).equals(usual)).toBe(true);
    });
  }
});
