/*
 * Builds the pages of the IELTS skills with the app's own builders, shows them in a browser, and
 * checks what they restore, report, mark and how they fit. Samples pass through numbered, which
 * turns them into steps with ids and places; a builder makes HTML of these, and show opens it and
 * returns the frames that the page posts. The tables KINDS and MARKED each drive a loop, one for
 * answering and one for results. The builders are loaded once per worker, while show works per
 * test and fails it at the end if the page threw an error.
 */
import type { Page } from '@playwright/test';
import {
  choice,
  choices,
  gaps,
  matching,
  type SampleStep,
  several,
  table,
} from '../../stand-in/ielts/content/markup.ts';
import { loadBuilders } from '../../tools/page/load.ts';
import { openDocument, tell } from '../../tools/page/open.ts';
import { test as base, darken, expect } from './support.ts';

type Skill = 'reading' | 'listening' | 'vocabulary';
/**
 * A question as the page gets it, without the solution. Both indexes count from 0 and indexEnd is
 * included.
 */
type Step = Omit<SampleStep, 'right' | 'explain'> & {
  stepId: string;
  indexStart: number;
  indexEnd: number;
  dataOptionText?: string[];
};
type Builder<Data> = { htmlRenderContent(data: Data): string };
/**
 * Reading has two ways in: a passage together with its steps, or one step alone.
 */
type Builders = {
  writing: Builder<{ question: string }>;
  list: { listening: Builder<Step[]>; vocabulary: Builder<Step[]> };
  reading: Builder<{ contentHtml: string; data: Step[] }> & { htmlRenderQs(step: Step): string };
  results: { htmlRenderContentResult(material: { contentHtml?: string; data: Step[] }): string };
};

/**
 * Typing open as never keeps these tests from opening pages by sample name; they have HTML to show
 * instead.
 */
const test = base.extend<
  { open: never; show: (text: string) => Promise<string[]> },
  { builders: Builders }
>({
  builders: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from the pattern
    async ({}, use) => use(await loadBuilders('src/components/ielts/pages/samples.ts')),
    { scope: 'worker' },
  ],
  // The listener stays on for the whole test, across several calls of show, and the errors are
  // checked only after the test body. So an error that comes late, or from a page since replaced,
  // still fails the test.
  show: async ({ page }, use) => {
    const failures: string[] = [];
    const note = (error: Error) => failures.push(error.message);
    page.on('pageerror', note);
    await use(text => openDocument(page, text));
    page.off('pageerror', note);
    expect(failures).toEqual([]);
  },
});

const explain = '';

/** Steps on one page, numbered from 1. */
const numbered = (samples: SampleStep[], saved: string[][] = []): Step[] => {
  // Each step takes as many numbers as it has right answers. With 3 and then 2 answers the steps
  // get 0 to 2 and 3 to 4, which the pupil reads as 1 to 3 and 4 to 5.
  let next = 0;
  // Takes right and explain out, so that a page for answering can't show or use them.
  return samples.map(({ right, explain: _, ...step }, index) => {
    const indexStart = next;
    next += right.length;
    // Steps without saved answers get undefined, not an empty list.
    const dataOptionText = saved[index];
    return { ...step, stepId: `s${index}`, indexStart, indexEnd: next - 1, dataOptionText };
  });
};

/**
 * For reading only the first step is shown, without a passage. Whatever isn't vocabulary otherwise
 * takes the listening builder, also reading when there are no steps.
 */
const pageOf = ({ list, reading }: Builders, skill: Skill, steps: Step[]) =>
  skill === 'reading' && steps[0]
    ? reading.htmlRenderQs(steps[0])
    : list[skill === 'vocabulary' ? skill : 'listening'].htmlRenderContent(steps);

const answers = (frames: string[]) =>
  frames.map(frame => {
    // The fourth part is JSON and may itself contain the separator, as with a typed "a---b". What
    // was split too often is therefore joined again before parsing.
    const [kind, skill, mode, ...rest] = frame.split('---');
    return [kind, skill, mode, JSON.parse(rest.join('---'))];
  });

const options = ['red', 'green', 'blue', 'white'];
/**
 * A drop-down reports the number of an item, counted from 1, and not its words: "two" is sent as
 * "2".
 */
const bank = { title: 'Words', items: ['one', 'two', 'three', 'four', 'five'] };
const fill = (page: Page, text: string) => page.locator('input').first().fill(text);

/**
 * One entry for each kind of question, run for each skill it names, or for all three. A test opens
 * the page with saved, compares it with restored, does answer, and expects one frame with value.
 */
const KINDS: {
  name: string;
  step: SampleStep;
  saved: string[];
  /** What is chosen or typed when the page opens, as the pupil sees it. */
  restored: unknown[];
  answer: (page: Page) => Promise<unknown>;
  /**
   * What the frame must carry. A list here also changes the mode that is expected in the frame.
   */
  value: string | string[];
  /** Where a page wants it in another form. */
  sends?: Partial<Record<Skill, string[]>>;
  /**
   * The place within the step, from 0, whereas index is the number on the page, from 1. Left out,
   * they mean the first gap, 0 and 1.
   */
  slot?: number;
  index?: number;
  skills?: Skill[];
}[] = [
  {
    name: 'one choice',
    step: choice('Which?', options, 0, explain),
    saved: ['blue'],
    restored: [false, false, true, false],
    // The saved choice is blue, so this replaces an answer and doesn't add one.
    answer: page => page.getByText('green').tap(),
    value: 'green',
  },
  {
    name: 'drop-downs',
    step: matching('Match.', bank, '<p>a …</p><p>b …</p><p>c …</p>', {
      right: ['1', '2', '3'],
      explain,
    }),
    saved: ['2', '', '4'],
    restored: ['2', '', '4'],
    // Chosen by its words but reported as "1". It fills the gap that the saved answers leave empty
    // between two others.
    answer: page => page.locator('select').nth(1).selectOption('one'),
    value: '1',
    slot: 1,
    index: 2,
  },
  {
    name: 'some of many',
    step: several('Which two?', options, { right: ['A', 'B'], explain }),
    saved: ['', 'B'],
    restored: [false, true, false, false],
    // The saved tick on B stays and D joins it. Listening wants a place for each option up to the
    // last one ticked, with empty ones between.
    answer: page => page.getByText('white').tap(),
    value: ['B', 'D'],
    sends: { listening: ['', 'B', '', 'D'] },
  },
  {
    name: 'a table',
    step: table('Where?', ['Yes', 'No'], ['first', 'second'], { right: ['Yes', 'No'], explain }),
    saved: ['', 'No'],
    restored: [false, false, false, true],
    // The second row had "No" saved. The new tap replaces it within that row, so a single text is
    // reported and not the whole table.
    answer: page => page.getByLabel('Yes').nth(1).tap(),
    value: 'Yes',
    slot: 1,
    index: 2,
  },
  {
    name: 'typed gaps',
    step: gaps('<p>A … and a ….</p>', { right: ['a', 'b'], explain }),
    saved: ['<b>"x"', ''],
    restored: ['<b>"x"', ''],
    // A gap doesn't report while it is being typed in; here the app's message brings the answer
    // out. Blanks at the ends and the dashes must arrive unchanged.
    answer: async page => {
      await fill(page, ' a---b ');
      await tell(page, 'closeModal');
    },
    value: ' a---b ',
  },
  {
    name: 'a list of choices',
    step: choices('All that fit.', options, { right: ['red', 'blue'], explain }),
    saved: ['', 'blue', ''],
    restored: [false, false, true, false],
    // The list is in the order of ticking: blue was saved and comes before red, although red
    // stands first on the page.
    answer: page => page.getByText('red').tap(),
    value: ['blue', 'red'],
    slot: 0,
    skills: ['listening'],
  },
];

const SKILLS: Skill[] = ['listening', 'reading', 'vocabulary'];
/**
 * Lists the state of all fields in page order: ticked or not for radios and checkboxes, the value
 * for the rest. A table thus reads row by row, so its last "No" is the fourth entry.
 */
const held = (page: Page) =>
  page
    .locator('input, select')
    .evaluateAll(inputs =>
      (inputs as HTMLInputElement[]).map(({ type, checked, value }) =>
        /radio|checkbox/.test(type) ? checked : value,
      ),
    );

for (const kind of KINDS) {
  for (const skill of kind.skills ?? SKILLS) {
    test(`${skill}: ${kind.name}`, async ({ page, builders, show }) => {
      const steps = numbered([kind.step], [kind.saved]);
      const frames = await show(pageOf(builders, skill, steps));
      expect(await held(page)).toEqual(kind.restored);
      // Restoring saved answers must not count as answering.
      expect(frames).toEqual([]);
      await kind.answer(page);
      const value = kind.sends?.[skill] ?? kind.value;
      // Reading names the step's typeView as the mode, the others a fixed word. A list of answers
      // overrides both with 13.
      const slotMode = skill === 'reading' ? String(kind.step.typeView) : 'notneed';
      await expect
        .poll(() => answers(frames))
        .toEqual([
          [
            'answer',
            skill,
            Array.isArray(value) ? '13' : slotMode,
            { value, index: kind.index ?? 1, indexSelect: kind.slot ?? 0, stepId: 's0' },
          ],
        ]);
    });
  }
}

test.describe(() => {
  test.use({ ownPage: true });

  test('answers reach the app from web views of old phones too', async ({
    page,
    builders,
    show,
  }) => {
    // Runs before the page's own scripts, so the page has to do without replaceAll from its first
    // line.
    await page.addInitScript('delete String.prototype.replaceAll');
    // Five dashes contain the separator in more than one place, so replacing it just once, or only
    // where matches don't overlap, could leave one behind.
    const steps = numbered([choice('Which?', ['a-----b', 'c'], 0, explain)]);
    for (const skill of SKILLS) {
      const frames = await show(pageOf(builders, skill, steps));
      await page.getByText('a-----b').tap();
      await expect.poll(() => answers(frames)[0]?.[3].value).toBe('a-----b');
      // Exactly four parts: the dashes have to be escaped inside the JSON, since the frame can
      // only be split correctly if no separator is left in the answer. Parsing gives the plain
      // text back.
      expect(frames[0]?.split('---')).toHaveLength(4);
    }
  });
});

test('an option that another gap holds, or held when the page was built, is not offered', async ({
  page,
  builders,
  show,
}) => {
  // Takes the second entry by its position, so the drop-downs have to stay there in the table.
  const [, drops] = KINDS;
  if (!drops) return;
  await show(builders.list.listening.htmlRenderContent(numbered([drops.step], [drops.saved])));
  const offered = (slot: number) =>
    page.locator('select').nth(slot).locator('option').allTextContents();
  // The first text is the number of the gap itself. "two" and "four" are missing because the gaps
  // on both sides hold them.
  expect(await offered(1)).toEqual(['2', 'one', 'three', 'five']);
  await page.locator('select').nth(1).selectOption('one');
  // A gap goes on offering what it holds itself, here "two", and loses "one", which its neighbour
  // has just taken.
  expect(await offered(0)).toEqual(['1', 'two', 'three', 'five']);
  await page.locator('select').nth(0).selectOption('three');
  // "two" is free by now but isn't offered again, as it was held when the page was built. "three"
  // is gone because the first gap has taken it.
  expect(await offered(1)).toEqual(['2', 'one', 'five']);
  expect(await offered(2)).toEqual(['3', 'four', 'five']);
  await expect(page.getByText('Words')).toHaveCount(0);
});

test('no more boxes can be ticked than the question asks for', async ({ page, builders, show }) => {
  const steps = numbered([several('Two?', options, { right: ['A', 'B'], explain })], [['A', 'B']]);
  await show(builders.list.listening.htmlRenderContent(steps));
  const boxes = page.getByRole('checkbox');
  // Two right answers set the limit at two, and the saved ones reach it already. Taking one back
  // opens the other boxes again.
  await expect(boxes.nth(2)).toBeDisabled();
  await page.getByText('red').tap();
  await expect(boxes.nth(2)).toBeEnabled();
  // Nothing says how many: all may be.
  const question = steps[0]?.question.replace(/ chooseamount="\d"/, '');
  await show(
    builders.list.listening.htmlRenderContent(
      steps.map(step => ({ ...step, question: question ?? '' })),
    ),
  );
  // The page was built anew with A and B ticked, so these two taps make all four.
  for (const text of ['blue', 'white']) await page.getByText(text).tap();
  expect(await held(page)).toEqual([true, true, true, true]);
});

test('steps with the same ids and names keep their answers apart', async ({
  page,
  builders,
  show,
}) => {
  // Called anew for each use, these give steps with equal texts and equal names for their inputs.
  // Only the ids that numbered adds tell them apart.
  const rows = () => table('?', ['Yes', 'No'], ['row'], { right: ['Yes'], explain });
  const pick = () => choice('Which?', options, 0, explain);
  const frames = await show(
    builders.list.vocabulary.htmlRenderContent(numbered([pick(), pick(), rows(), rows()])),
  );
  for (const place of [0, 1]) {
    await page.getByText('red').nth(place).tap();
    await page.getByLabel('No').nth(place).tap();
  }
  // Radio buttons that share a name untick each other. If two steps fell into one group, fewer
  // than four would be left.
  expect(await page.locator('input:checked').count()).toBe(4);
  // The taps take turns between the choices and the tables, so the ids come as s0, s2, s1, s3,
  // each with its own number on the page.
  expect(answers(frames).map(([, , , { stepId, index }]) => [stepId, index])).toEqual([
    ['s0', 1],
    ['s2', 3],
    ['s1', 2],
    ['s3', 4],
  ]);

  const lists = numbered([0, 1].map(() => choices('All?', options, { right: ['red'], explain })));
  const listed = await show(builders.list.listening.htmlRenderContent(lists));
  // The last "red" belongs to the second list. Were the ids in the page mixed up, the first list
  // would answer in its place.
  await page.getByText('red').last().tap();
  expect(answers(listed).map(([, , , { stepId }]) => stepId)).toEqual(['s1']);
});

test('a gap reports when the pupil taps beside it, and the app scrolls to any question', async ({
  page,
  builders,
  show,
}) => {
  const long = gaps(Array.from({ length: 30 }, () => '<p>word …</p>').join(''), {
    right: Array(30).fill('x'),
    explain,
  });
  const frames = await show(builders.list.listening.htmlRenderContent(numbered([long])));
  await fill(page, 'five');
  // The heading isn't a field. Tapping it only takes the focus from the gap, and that has to be
  // enough to send the answer.
  await page.getByText('Question 1-30').tap();
  await expect.poll(() => frames.length).toBe(1);
  // The app counts from 0, so 15 means the gap that shows 16.
  await tell(page, 'scrollToIndex-15');
  await expect.poll(() => page.evaluate('scrollY')).toBeGreaterThan(300);
  const target = page.getByPlaceholder('16', { exact: true });
  await expect.poll(async () => Math.round((await target.boundingBox())?.y ?? -1)).toBeLessThan(30);
  // No question has this index. The page must neither throw, which show would notice at the end,
  // nor send anything.
  await tell(page, 'scrollToIndex-99');
  expect(frames).toHaveLength(1);
});

test('gaps of the first step may stand in the passage, those of others wait for the sheet', async ({
  page,
  builders,
  show,
}) => {
  const [step] = numbered([
    { ...matching('Choose headings.', bank, '', { right: ['1', '2'], explain }), template: 54 },
  ]);
  if (!step) return;
  // Two zones for the two right answers. They become the drop-downs of the step, in order.
  const contentHtml =
    '<p><span class="drop-zone"></span></p><p>Text</p><span class="drop-zone"></span>';
  const frames = await show(builders.reading.htmlRenderContent({ contentHtml, data: [step] }));
  await expect(page.getByText('Question 1-2')).toBeVisible();
  await page.locator('select').nth(1).selectOption('four');
  // "four" goes out as "4", and the second zone in the passage counts as slot 1 and question 2,
  // just as it would within a step.
  await expect
    .poll(() => answers(frames))
    .toEqual([['answer', 'reading', '12', { value: '4', index: 2, indexSelect: 1, stepId: 's0' }]]);
  // Now the step that belongs in the passage comes second. Its zones must stay empty and no
  // drop-down may appear at all.
  await show(
    builders.reading.htmlRenderContent({ contentHtml, data: [{ ...step, template: 0 }, step] }),
  );
  await expect(page.locator('select')).toHaveCount(0);
});

/** Each mark with what it stands at; "+" and "-" are answers in the place of gaps. */
const marks = (page: Page) =>
  page
    .locator('.border-fake-textinput, [class^="question-wrap"] [role=img]')
    .evaluateAll(elements =>
      elements.map(element => {
        const text = (node?: Element | null) => node?.textContent?.trim();
        if (element.matches('[role=button]')) {
          return `${element.matches('.correct-answer') ? '+' : '-'} ${text(element)}`;
        }
        // The nearest of the three is what the mark belongs to: an option, an answer or a row of a
        // table.
        const place = element.closest('label, .answer-item, .divTableRow');
        const cell = element.closest('.divTableCell');
        // The column counts the cells of the row, with the row's name as 0. "a 1" is thus row a
        // under "Yes", and "a 2" the same row under "No".
        const column = cell ? ` ${[...(place?.children ?? [])].indexOf(cell)}` : '';
        return `${element.getAttribute('aria-label')}: ${text(place)}${column}`;
      }),
    );

const inPassage = {
  ...matching('Choose.', bank, '', { right: ['1', '2'], explain }),
  template: 54,
};
const twoRows = (right: string[]) => table('?', ['Yes', 'No'], ['a', 'b'], { right, explain });

/**
 * The name, the question, what the pupil answered, and the marks in page order. "Right" is a right
 * option that was chosen, "Right answer" one that was missed. Someone who takes blue where red is
 * right sees both the miss and the mistake.
 */
const MARKED: [name: string, step: SampleStep, answer: string[], marks: string[]][] = [
  ['a right choice', choice('?', options, 0, explain), ['red'], ['Right: red']],
  ['a wrong one', choice('?', options, 0, explain), ['blue'], ['Right answer: red', 'Wrong: blue']],
  ['none', choice('?', options, 0, explain), [''], ['Right answer: red']],
  [
    'drop-downs',
    matching('?', bank, '<p>…</p><p>…</p><p>…</p>', { right: ['1', '2', '3'], explain }),
    ['1', '4', ''],
    ['+ one', '- four', '- unanswered'],
  ],
  ['gaps in the passage', inPassage, ['1', '3'], ['+ one', '- three']],
  [
    'some of many',
    several('?', options, { right: ['A', 'B'], explain }),
    ['B', 'C'],
    ['Right answer: A\u2002red', 'Right: B\u2002green', 'Wrong: C\u2002blue'],
  ],
  [
    'a table',
    twoRows(['Yes', 'No']),
    ['No', 'No'],
    ['Right answer: a 1', 'Wrong: a 2', 'Right: b 2'],
  ],
  ['an empty table', twoRows(['Yes', 'No']), [], ['Right answer: a 1', 'Right answer: b 2']],
  ['typed gaps', gaps('… …', { right: ['x', 'y'], explain }), ['x', '<b>'], ['+ x', '- <b>']],
];

for (const [name, sample, answer, expected] of MARKED) {
  test(`marked: ${name}`, async ({ page, builders, show }) => {
    // resultCheck compares place by place. For the answers B, C against A, B it is false twice,
    // and still B has to be marked as right: the order of ticking may not decide there.
    const data = numbered([sample]).map(step => ({
      ...step,
      userOptionText: answer,
      answerFreeText: sample.right,
      dataAnswer: sample.right.map((text, index) => ({
        index,
        resultCheck: text === answer[index],
      })),
      explain: '<p>Because</p>',
    }));
    // Every case gets a passage with two zones, but only the step made for the passage may put its
    // marks there.
    const contentHtml = '<p><i class="drop-zone"></i></p><i class="drop-zone"></i>';
    const frames = await show(builders.results.htmlRenderContentResult({ contentHtml, data }));
    expect(await marks(page)).toEqual(expected);
    await expect(page.getByText('Because')).toBeVisible();
    // A result can be looked at but not answered, so nothing is sent.
    expect(frames).toEqual([]);
  });
}

test('a tap on a marked gap tells the right answer until the next tap', async ({
  page,
  builders,
  show,
}) => {
  const data = numbered([gaps('<p>…</p><p>…</p>', { right: ['x', 'y'], explain })]).map(step => ({
    ...step,
    userOptionText: ['', ''],
    answerFreeText: ['x', 'y'],
  }));
  await show(builders.results.htmlRenderContentResult({ data }));
  const note = page.locator('.popover');
  await page.getByText('unanswered').first().tap();
  await expect(note).toHaveText('Answer: x');
  await page.getByText('unanswered').last().tap();
  // As a list this demands exactly one note, so the note of the first gap must be gone when the
  // second opens.
  await expect(note).toHaveText(['Answer: y']);
  await page.getByText('Question 1-2').tap();
  await expect(note).toHaveCount(0);
});

test('a picture of a fixed size that is too wide keeps its shape', async ({
  page,
  builders: { list, reading, results, writing },
  show,
}) => {
  // Single quotes inside, because the address stands in a src attribute with double quotes.
  const drawing =
    "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' width='1200' height='600'/>";
  // Width and height are both fixed in the style. Limiting only the width would leave the height
  // at 600 and squeeze the picture.
  const picture = `<img style="width:1200px;height:600px" src="${drawing.replaceAll('<', '%3C')}">`;
  const steps = numbered([gaps(picture, { right: ['x'], explain })]);
  for (const text of [
    list.listening.htmlRenderContent(steps),
    reading.htmlRenderContent({ contentHtml: picture, data: [] }),
    results.htmlRenderContentResult({ data: steps }),
    writing.htmlRenderContent({ question: picture }),
  ]) {
    await show(text);
    const box = await page.locator('img').boundingBox();
    // 1200 by 600 has the ratio 2, and the result may be off by less than 0.05.
    expect((box?.width ?? 0) / (box?.height ?? 1)).toBeCloseTo(2, 1);
  }
});

test('the letters of a map leave room for the names of its places', async ({
  page,
  builders,
  show,
}) => {
  await page.setViewportSize({ width: 320, height: 640 });
  // Eight columns of letters beside one long name, on a screen of 320 pixels.
  const map = table('Where?', [...'ABCDEFGH'], ['Science laboratory'], { right: ['A'], explain });
  for (const skill of ['listening', 'reading'] as const) {
    await show(pageOf(builders, skill, numbered([map])));
    const name = await page.locator('.divTableCell').first().boundingBox();
    const last = await page.locator('.divTableHead').last().boundingBox();
    // The name keeps more than 85 pixels, and the last letter still ends within the screen, so the
    // columns of letters have to give way.
    expect(name?.width).toBeGreaterThan(85);
    expect((last?.x ?? 0) + (last?.width ?? 0)).toBeLessThanOrEqual(320);
  }
});

test('neither a wide table nor a long word takes the page along', async ({
  page,
  builders: { list, reading, results, writing },
  show,
}) => {
  // Nine text fields in one row, and below a word of 80 letters without a place to break.
  const wide = `<table><tr>${'<td><input type="text"></td>'.repeat(9)}</tr></table>`;
  const word = 'long'.repeat(20);
  const steps = numbered([choice('?', [word], 0, explain), gaps(wide, { right: ['x'], explain })]);
  const explained = steps.map(step => ({ ...step, explain: wide }));
  for (const text of [
    list.listening.htmlRenderContent(steps),
    reading.htmlRenderContent({ contentHtml: wide, data: [] }),
    results.htmlRenderContentResult({ data: explained }),
    writing.htmlRenderContent({ question: `${word}${wide}` }),
  ]) {
    await show(text);
    // The page itself stays at 390, whatever its content does within its own box.
    expect(await page.evaluate('document.documentElement.scrollWidth')).toBe(390);
  }
  await show(
    list.listening.htmlRenderContent(
      numbered([gaps('<iframe width="560"></iframe>', { right: [], explain })]),
    ),
  );
  const film = page.locator('.question-container');
  expect(await film.evaluate(box => box.scrollWidth - box.clientWidth)).toBe(0);
  // On a tablet the questions' column is far narrower than the page.
  await page.setViewportSize({ width: 820, height: 1180 });
  // About 220 letters in a single item: a drop-down tends to grow as wide as its longest option.
  const items = ['many words '.repeat(20), 'b'];
  const drops = matching('?', { title: '', items }, '…', { right: ['1'], explain });
  // The same steps serve both pages below. The one for answering reads dataOptionText, the result
  // userOptionText, so the long item is selected in both.
  const answered = numbered([choice('?', [word], 0, explain), drops], [[], ['1']]).map(step => ({
    ...step,
    userOptionText: step.dataOptionText ?? [],
  }));
  for (const text of [
    list.listening.htmlRenderContent(answered),
    results.htmlRenderContentResult({ data: answered }),
  ]) {
    await show(text);
    const widths = await page
      .locator('.question-container')
      .evaluateAll(all => all.map(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth));
    // Two steps make two containers, and neither has anything to scroll.
    expect(widths).toEqual([0, 0]);
  }
});

test.describe('a phone that darkens pages by itself', () => {
  test.use({ ownPage: true });

  test('leaves charts and questions as they are', async ({
    page,
    builders: { list, reading, writing },
    show,
  }) => {
    const steps = numbered([choice('What is it?', options, 0, explain)]);
    const pages = [
      writing.htmlRenderContent({ question: '<p>The chart</p>' }),
      reading.htmlRenderContent({ contentHtml: '<p>The text</p>', data: steps }),
      list.listening.htmlRenderContent(steps),
    ];
    // Opens the pages one after another and keeps their pictures as text, which can be compared
    // with ===.
    const look = async () => {
      const shots: string[] = [];
      for (const text of pages) {
        await show(text);
        shots.push((await page.screenshot()).toString('base64'));
      }
      return shots;
    };
    // The usual look has to be taken before darken, as it is what the second round is compared
    // with.
    const usual = await look();
    await darken(page);
    // The pictures must be equal to the last byte. The places stand for writing, reading and
    // listening, so a failure tells which page changed.
    expect((await look()).map((shot, place) => shot === usual[place])).toEqual([true, true, true]);
  });
});
