/** Pages of several questions to read again: what their scripts put back, and what they tell. */
import { devices, type Page } from '@playwright/test';
import { loadBuilders } from '../../tools/page/load.ts';
import { openDocument, tell } from '../../tools/page/open.ts';
import { test as base, expect } from './support.ts';

type Builders = {
  renderHtmlExamOnlineResult(items: unknown): string;
  renderListBookmark(questions: unknown[], pages: number): string;
  renderBookmarks(questions: unknown[], page: number): string;
};

const test = base.extend<{ open: never }, { builders: Builders }>({
  builders: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from the pattern
    async ({}, use) => use(await loadBuilders('src/modules/question-page/samples/lists.ts')),
    { scope: 'worker' },
  ],
});

const ORANGE = 'rgb(255, 165, 0)';

/** Elements with the ids that answers are known by. */
const inputs = (count: number) =>
  Array.from({ length: count }, (_, at) => `<input id="numbrook-answer-${at + 1}">`).join('');
const picks = [1, 2, 3]
  .map(at => `<input type="radio" id="numbrook-answer-${at}"><label>${at}</label>`)
  .join('');
const pair = '<input type="radio" class="form-check-input"><label>Đ</label>';
const rows = (count: number, box = 'div') =>
  `<div class="content-question">${`<div class="numbrook-question"><${box} class="numbrook-answer">${pair}</${box}><${box} class="numbrook-answer">${pair}</${box}></div>`.repeat(count)}</div>`;
const selection = `<div class="list-selection">${['1', '2'].map(value => `<input type="radio" value="${value}"><label>${value}</label>`).join('')}</div>`;
const named = (tag: string, kind: string, values: string[]) =>
  values.map(value => `<${tag} class="${kind}" value="${value}">${value}</${tag}>`).join('');
const cards = (names: string[]) =>
  names.map(name => `<div id="${name}" style="height:30px">${name}</div>`).join('');

const values = (selector: string) =>
  `[...root.querySelectorAll('${selector}')].map(each => each.value)`;
const painted = (selector: string) =>
  `[...root.querySelectorAll('${selector}')].map(each => each.style.backgroundColor)`;
const lines = `jsPlumb.getConnections().map(line => [line.source, line.target].map(end => end.textContent).join(' '))`;

type Case = {
  template: number;
  content: string;
  explain?: string;
  given: (string | null)[] | null;
  right: string[];
  /** Read in the page, of the question's `root`. */
  look: string;
  shows: unknown;
};

const filled = { content: inputs(2), explain: inputs(2), look: values('input') };
const words = `<div class="flex-div">${['1', '2', '10'].map(value => `<div class="form-check"><input type="checkbox" class="form-check-input" value="${value}"><label>${value}</label></div>`).join('')}</div>`;
const joined = {
  content: cards(['one-left', 'wto-left', 'three-left', 'one-right', 'two-right', 'three-right']),
  explain: cards(['four-left', 'five-left', 'six-left', 'four-right', 'five-right', 'six-right']),
  look: lines,
};

const unnamed = '<input type="text">'.repeat(2);
/** Cards of two groups, known by their place. */
const grouped = (sign: string, groups = ['group1', 'group2']) =>
  groups
    .map(
      group =>
        `<div class="${group}">${[1, 2, 3, 4].map(at => `<div class="cardx">${sign}${at}</div>`).join('')}</div>`,
    )
    .join('');
const pointers = (sign: string) =>
  ['left', 'right']
    .map(side => `<p class="${side}-pointer">${sign}1</p><p class="${side}-pointer">${sign}2</p>`)
    .join('');

const cases: Case[] = [
  // A comma belongs to the number.
  { template: 1, ...filled, given: ['3', '2,5'], right: ['3', '4'], shows: ['3', '2,5', '3', '4'] },
  { template: 1, ...filled, given: null, right: ['3', '4'], shows: ['', '', '', ''] },
  { template: 12, ...filled, given: ['3', '5'], right: ['3', '4'], shows: ['3', '5', '3', '4'] },
  {
    template: 24,
    content: selection,
    explain: selection,
    given: ['2'],
    right: ['1'],
    look: painted('label'),
    shows: ['', ORANGE, ORANGE, ''],
  },
  {
    template: 6,
    content: `<div class="list-drag">${named('b', '', ['a', 'b', 'c'])}</div><p class="box-dragula"></p><p class="box-dragula"></p>`,
    given: ['2', '9', '1'],
    right: [],
    look: `[...root.querySelectorAll('.list-drag, .box-dragula')].map(each => each.textContent)`,
    shows: ['b', 'c', 'a'],
  },
  {
    template: 7,
    content: rows(5),
    given: ['1', '0', '', 'false', null],
    right: [],
    look: `[...root.querySelectorAll('.numbrook-question')].map(row => [...row.querySelectorAll('label')].findIndex(each => each.style.backgroundColor === '${ORANGE}'))`,
    shows: [0, 1, 1, 1, -1],
  },
  ...(
    [
      [['answer2'], ['answer2'], ['', 'rgb(30, 159, 152)', '']],
      [['answer1'], ['answer3'], ['rgb(30, 159, 152)', '', 'rgb(255, 115, 0)']],
      [null, ['answer3'], ['', '', 'rgb(255, 115, 0)']],
    ] as const
  ).map(([given, right, shows]) => ({
    ...{ template: 17, content: picks, given: given && [...given], right: [...right] },
    ...{ look: painted('label'), shows },
  })),
  {
    template: 26,
    content: rows(2),
    explain: rows(2),
    given: ['1', '0'],
    right: ['0', '1'],
    look: `[...root.querySelectorAll('.numbrook-question')].map(row => [...row.querySelectorAll('label')].findIndex(each => each.style.backgroundColor === '${ORANGE}'))`,
    shows: [0, 1, 1, 0],
  },
  {
    template: 29,
    content: `<p><i id="numbrook-answer-1"></i></p><div class="list-numbrook-select"><b class="numbrook-select" value="7" color="ff0000"></b></div>`,
    given: ['7'],
    right: [],
    look: painted('p'),
    shows: ['rgb(255, 0, 0)'],
  },
  {
    template: 35,
    content: `<div class="drop-zone">${named('b', 'item', ['a', 'b', 'a', 'd'])}</div>`,
    given: ['b', 'a', 'a'],
    right: [],
    look: `[...root.querySelectorAll('.item')].map(each => each.style.order)`,
    shows: ['1', '0', '2', '-1'],
  },
  {
    template: 36,
    content: words,
    explain: words,
    given: ['2', '10'],
    right: [],
    look: `[...root.querySelectorAll(':checked')].map(each => each.value)`,
    shows: ['2', '10'],
  },
  {
    template: 40,
    ...joined,
    // Its fourth card isn't there: no line may stand for it.
    given: ['21', '41'],
    right: ['12'],
    shows: ['four-left five-right', 'wto-left one-right'],
  },
  {
    template: 8,
    ...{ content: pointers('q'), explain: pointers('e'), look: lines },
    ...{ given: ['12'], right: ['21'], shows: ['e2 e1', 'q1 q2'] },
  },
  {
    template: 41,
    ...{ content: grouped('q'), explain: grouped('e', ['group3', 'group4']), look: lines },
    ...{ given: ['42', '13'], right: ['11'], shows: ['e1 e1', 'q4 q2', 'q1 q3'] },
  },
  {
    template: 43,
    ...{ content: grouped('q'), look: lines, given: ['12'], right: [], shows: ['q1 q2'] },
  },
  {
    template: 2,
    ...{ content: unnamed, explain: unnamed, look: values('input') },
    ...{ given: ['3', '5'], right: ['3', '4'], shows: ['3', '5', '3', '4'] },
  },
  {
    template: 32,
    content: `<div class="drop-zone">${named('b', 'item', ['a', 'b', 'c'])}</div><div class="zone-item"><p class="drop-zone"></p></div><div class="zone-item"><p class="drop-zone"></p></div>`,
    given: ['2', null, '1'],
    right: [],
    look: `[...root.querySelectorAll('.drop-zone')].map(each => each.textContent)`,
    shows: ['b', 'c', 'a'],
  },
];

const entry = ({ template, content, explain, given, right }: Case, stepIndex = 0) => ({
  dataStandard: {
    ...{ typeAnswer: 4, template, content, explain, stepIndex, stepId: stepIndex },
    ...{ numberQuestion: 70 + stepIndex, userOptionText: given, answerFreeText: right },
  },
});

const ready = (page: Page) =>
  page.waitForFunction("document.body.style.opacity === '1' && !document.querySelector('.unset')");

for (const [place, one] of cases.entries()) {
  test(`template ${one.template} shows ${JSON.stringify(one.given)} (${place})`, async ({
    page,
    builders,
  }) => {
    // A second one of its kind has the same ids.
    const other = { ...one, given: null, right: [] };
    await openDocument(page, builders.renderHtmlExamOnlineResult([entry(one), entry(other, 1)]));
    await ready(page);
    const look = `(root => ${one.look})(document.querySelector('.question-block'))`;
    expect(await page.evaluate(look)).toEqual(one.shows);
  });
}

const formula = (text: string) => ({
  question: `<p>${text} $\\frac{1}{2}$</p><img data-src="late.png">`,
  options: [{ name: 'a', isAnswer: true }],
  ...{ questionNumber: text, explain: '', flashcardId: '7"--\'', flashcardVideo: '' },
});

test('a list grows by a page that holds the separator, and never shows a formula’s source', async ({
  page,
  builders,
}) => {
  const frames = await openDocument(page, builders.renderListBookmark([formula('1')], 2));
  await ready(page);
  await tell(page, `updateAjaxEnd---${builders.renderBookmarks([formula('x---y')], 1)}`);
  const seen = `[...document.querySelectorAll('.question-text')].map(each => getComputedStyle(each).visibility === 'hidden' || !each.innerText.includes('$'))`;
  expect(await page.evaluate(seen)).toEqual([true, true]);
  await ready(page);
  const added = page.locator('.question-block').last();
  await expect(added).toContainText('Câu 11');
  await expect(added).toContainText('x---y');
  await expect(added.locator('.MathJax')).toHaveCount(1);
  await expect(added.locator('img').first()).toHaveAttribute('src', 'late.png');
  await expect(page.locator('#loadMore')).toBeHidden();

  await added.getByText('Xem lại khái niệm').click();
  await added.getByText('Báo lỗi').click();
  expect(frames).toEqual(['rv---7"--\'', 'warningWeb---x---y']);
});

test('fingers enlarge a list, and photos stand there whole', async ({ browser, builders }) => {
  const context = await browser.newContext({ ...devices['Pixel 7'] });
  const page = await context.newPage();
  const drawn = '<svg xmlns="http://www.w3.org/2000/svg" width="600" height="900"/>';
  const photo = `data:image/svg+xml,${encodeURIComponent(drawn)}`;
  const question = { stepIndex: 0, content: '<p>Câu hỏi</p>', imageAnswer: [photo] };
  await openDocument(page, builders.renderHtmlExamOnlineResult([{ dataStandard: question }]));
  await ready(page);
  const { width = 0, height = 0 } = (await page.getByAltText('Ảnh bài làm').boundingBox()) ?? {};
  expect(width).toBeGreaterThan(300);
  expect(height / width).toBeCloseTo(1.5, 1);
  const fingers = await context.newCDPSession(page);
  await fingers.send('Input.synthesizePinchGesture', { x: 200, y: 300, scaleFactor: 2 });
  expect(await page.evaluate('visualViewport.scale')).toBeGreaterThan(1.5);
  await context.close();
});

test('a question is found by exactly its number', async ({ page, builders }) => {
  const items = Array.from({ length: 40 }, (_, stepIndex) => ({
    dataStandard: { stepIndex, numberQuestion: 400 - stepIndex * 10, content: '<p>$x^2$ 40</p>' },
  }));
  await openDocument(page, builders.renderHtmlExamOnlineResult(items));
  await page.waitForFunction("document.body.style.opacity === '1'");
  await tell(page, 'scrollTo---40');
  const target = page.locator('[data-number="40"]');
  await expect(target).toBeInViewport();
  // What is set above it meanwhile moves nothing.
  await ready(page);
  await expect(target.locator('.head')).toBeInViewport();
});
