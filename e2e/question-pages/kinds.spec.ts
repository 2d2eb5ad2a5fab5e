import { readdirSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, read, test } from './support.ts';
import { drag } from './touch.ts';

type Texts = (string | null)[];
type Case = {
  sample: string;
  /** In place of the sample's own HTML. */
  body?: string;
  saved: Texts;
  /** Selectors to tap, or what else a pupil does. */
  act: string[] | ((page: Page) => Promise<unknown>);
  sent: Texts[];
};

const nth = (selector: string, position: number) => `${selector} >> nth=${position}`;

/** What is sent also tells what the page made of the saved answer. */
const cases: Record<string, Case> = {
  'one statement of four': {
    sample: 'trueFalseExam',
    saved: ['true', 'false'],
    act: ['label[for="wrong-34"]'],
    sent: [['true', 'false', 'null', 'false']],
  },
  'typed words, one more than the page has boxes for': {
    sample: 'template23',
    saved: ['mưa', 'gió', 'nắng'],
    act: async page => {
      await page.locator('.line input').nth(0).fill('bão');
      await page.locator('.line input').nth(1).focus();
    },
    sent: [['bão', 'gió']],
  },
  'one choice': { sample: 'template24', saved: ['2'], act: [nth('label', 0)], sent: [['1']] },
  'several choices': {
    sample: 'template24Many',
    saved: ['1'],
    act: [nth('label', 2), nth('label', 0)],
    sent: [['1', '3'], ['3']],
  },
  'a painted picture': {
    sample: 'template29',
    saved: ['1', null, '2'],
    act: [nth('.numbrook-answer', 1), '.green', nth('.numbrook-answer', 1)],
    sent: [['1', '3', '2']],
  },
  'right or wrong': {
    sample: 'template7',
    saved: ['true', 'null'],
    act: [nth('.form-check-label', 3), nth('.form-check-label', 4), nth('.form-check-label', 1)],
    sent: [
      ['true', 'false', 'null'],
      ['true', 'false', 'true'],
      ['false', 'false', 'true'],
    ],
  },
  'words found in a text': {
    sample: 'template36',
    saved: ['4'],
    act: [nth('.flex-div label', 1)],
    sent: [['2', '4']],
  },
  'choices from a list, one with the separator in it': {
    sample: 'template67',
    saved: [null, '2_rất_to', '3_cao'],
    act: page => page.locator('select').nth(0).selectOption('nhỏ'),
    sent: [['1_nhỏ', '2_rất_to', '3_cao']],
  },
  'a gap in a program': {
    sample: 'code',
    saved: ['10'],
    act: async page => {
      await page.getByRole('textbox').press('End');
      await page.getByRole('textbox').pressSequentially('1');
      await page.getByRole('textbox').blur();
    },
    sent: [['101']],
  },
  'the number keypad': {
    sample: 'template69',
    saved: ['3', '1'],
    act: [
      '.symbol',
      '.numberkey:text-is("5")',
      '.numberkey:text-is("5")',
      nth('.small-line input', 1),
      '.backspace',
      '.backspace',
    ],
    sent: [
      ['3,', '1'],
      ['3,5', '1'],
      ['3,5', ''],
    ],
  },
  'lines between two columns': {
    sample: 'template8',
    saved: ['13'],
    act: [nth('.right-pointer', 2), nth('.left-pointer', 1), nth('.right-pointer', 0)],
    sent: [['13', '21']],
  },
  'pictures in their zones': {
    sample: 'template6',
    saved: ['2', ''],
    act: page => drag(page, page.getByAltText('🐟').first(), page.locator('.box-dragula').first()),
    sent: [['2', '1']],
  },
  'a sorted list': {
    sample: 'template16',
    saved: ['12', '27', '45', '30'],
    act: page => {
      const items = page.locator('.dragula').first().locator('span');
      return drag(page, items.nth(2), items.nth(3), { x: 15, y: 0 });
    },
    sent: [['12', '27', '30', '45']],
  },
  'tiles in slots': {
    sample: 'template66',
    saved: ['m', 'è'],
    act: [nth('.button-zone .section-drag', 0), nth('.drop-line .section-drag', 0)],
    sent: [
      ['m', 'è', 'o'],
      ['è', 'o'],
    ],
  },
  'a text area': {
    sample: 'template3',
    body: '<textarea type="text"></textarea><textarea type="text"></textarea>',
    saved: ['tám', 'con'],
    act: async page => {
      await page.locator('textarea').nth(1).fill('cá\n');
      await page.locator('textarea').nth(1).blur();
    },
    sent: [['tám', 'cá']],
  },
  'a number among other words': {
    sample: 'template13',
    saved: [],
    act: async page => {
      await page.getByRole('spinbutton').pressSequentially('-3 que kem');
      await page.getByRole('spinbutton').blur();
    },
    sent: [['-3']],
  },
  'a number that comes as one text': {
    sample: 'template13',
    saved: [],
    act: async page => {
      await page.getByRole('spinbutton').focus();
      await page.keyboard.insertText('âm −12 độ');
      await page.getByRole('spinbutton').blur();
    },
    sent: [['-12']],
  },
  'neither of two numbers that come as one text': {
    sample: 'template13',
    saved: [],
    act: async page => {
      await page.getByRole('spinbutton').focus();
      await page.keyboard.insertText('3/4');
      await page.keyboard.insertText('5');
      await page.getByRole('spinbutton').blur();
    },
    sent: [['5']],
  },
  'the key row': {
    sample: 'template72',
    saved: ['à'],
    act: ['.keyoption:text-is("a")', nth('.keyoption', 4), '.backspace'],
    sent: [['àa'], ['àa '], ['']],
  },
};

for (const [name, { sample, body: own, saved, act, sent }] of Object.entries(cases)) {
  test(`restores and sends ${name}`, async ({ page, pages, open }) => {
    const sampled: Record<string, unknown> = { ...pages.samples[sample]?.question };
    const question = { ...sampled, userOptionText: saved };
    // Content of the service that names all radio buttons alike must not make one group of them.
    const body = String(own ?? sampled.question).replaceAll(
      'type="radio"',
      'type="radio" name="x"',
    );
    const choices = body.replace('value="to"', 'value="rất_to"');
    // An explanation that repeats the question is no part of the answer.
    const { frames } = await open(sample, {
      question: { ...question, question: choices, explainQuestion: choices },
    });
    if (typeof act === 'function') await act(page);
    else for (const selector of act) await page.tap(selector);
    await expect
      .poll(() => read(frames))
      .toEqual(sent.map(dataOptionText => ['SendAnswer', { dataOptionText }]));
  });
}

test.describe(() => {
  test.use({ ownPage: true, locale: 'en-US' });

  test('a number’s comma counts where the browser speaks English', async ({ page, open }) => {
    const { frames } = await open('template13');
    const box = page.getByRole('spinbutton');
    await box.pressSequentially('0,5');
    await box.blur();
    await box.fill('');
    await page.keyboard.insertText('-1,25');
    await box.blur();
    await expect
      .poll(() => read(frames).map(([, value]) => value))
      .toEqual(['0.5', '-1.25'].map(number => ({ dataOptionText: [number] })));
  });
});

const sheets = new URL('../../src/modules/question-page/page/styles/kids/', import.meta.url);

for (const template of readdirSync(sheets).map(file => file.replace('.css', ''))) {
  test(`${template} shows again what was tapped, and what is right`, async ({
    page,
    pages,
    open,
  }) => {
    const { question, taps = [], answer } = pages.samples[template] ?? {};
    const look = async () =>
      (await page.locator('.question-container').screenshot()).toString('base64');
    const { frames, send } = await open(template);
    const untouched = taps.length > 0 && (await look());
    for (const selector of taps) await page.tap(selector);
    if (untouched) await expect.poll(() => frames.length).toBeGreaterThan(0);
    await send('ShowAnswer', answer);
    await expect(page.locator('.right-answer-container')).toHaveCount(1);

    const [key, value] = read(frames).at(-1) ?? [];
    if (key !== 'SendAnswer') return;
    const { dataOptionText } = value as { dataOptionText: Texts };
    await open(template, { question: { ...question, userOptionText: dataOptionText } });
    expect((await look()) === untouched, 'looks untouched').toBe(false);
  });
}

test('typed text is sent before the page is left, and an essay’s link never replaces the essay', async ({
  page,
  open,
}) => {
  const question = { stepId: 8, typeAnswer: 3, typeView: 0, userOptionText: ['<p>Bài làm</p>'] };
  const { frames, send } = await open('essayHomework', { question });
  await expect(page.locator('.ck-content')).toHaveText('Bài làm');
  await expect(page.locator('.input-link')).toHaveValue('');
  await page.locator('.input-link').fill('https://a.vn');
  await send('Dimiss', null);
  await expect
    .poll(() => read(frames))
    .toEqual([['SendAnswer', { dataOptionText: ['<p>Bài làm</p>'], linkAnswer: 'https://a.vn' }]]);
  await page.locator('.ck-content').press('!');
  await expect
    .poll(() => read(frames).at(-1))
    .toEqual([
      'SendAnswer',
      { dataOptionText: [expect.stringMatching(/!Bài làm|làm!/)], linkAnswer: 'https://a.vn' },
    ]);
});

test('a link pasted before the editor is there goes out with the saved essay', async ({
  page,
  open,
}) => {
  await page.route('**/ckeditor/**', route => route.abort());
  const question = { stepId: 8, typeAnswer: 3, typeView: 0, userOptionText: ['<p>Bài làm</p>'] };
  const { frames, send } = await open('essayHomework', { question });
  await page.locator('.input-link').fill('https://a.vn');
  await send('Dimiss', null);
  await expect
    .poll(() => read(frames))
    .toEqual([['SendAnswer', { dataOptionText: ['<p>Bài làm</p>'], linkAnswer: 'https://a.vn' }]]);
  await page.unrouteAll();
});

for (const [sample, answer, end] of [
  ['freeText', 'lười', '\n'],
  ['shortAnswer', '0,45', ''],
] as const) {
  test(`the ${sample} box sends its text once it is left, or the app goes to the background`, async ({
    page,
    open,
  }) => {
    const { frames } = await open(sample);
    await page.locator('#text-area').fill('');
    await page.locator('#text-area').pressSequentially(answer + end);
    expect(frames).toEqual([]);
    await page.evaluate(
      "Object.defineProperty(document, 'hidden', { value: true }); document.dispatchEvent(new Event('visibilitychange'))",
    );
    await expect
      .poll(() => read(frames))
      .toEqual([['SendAnswer', { dataOptionText: [answer], imageAnswer: [] }]]);
  });
}

for (const [sample, box, help] of [
  ['freeText', 'textarea', 'off'],
  ['template23', 'input', 'off'],
  ['longEssay', 'textarea', null],
] as const) {
  test(`the phone ${help ? 'doesn’t spell' : 'helps to spell'} in ${sample}`, async ({
    page,
    open,
  }) => {
    await open(sample);
    const field = page.locator(`.question-container ${box}`).first();
    const kept = ['autocapitalize', 'autocorrect'].map(name => field.getAttribute(name));
    expect(await Promise.all(kept)).toEqual([help, help]);
    await expect(field).toHaveJSProperty('spellcheck', !help);
  });
}

test('an option whose id is no number is sent as it is written', async ({ page, open }) => {
  const options = ['7b', '9007199254740993', 0].map(idOption => ({ idOption, name: 'Đáp án' }));
  const { frames } = await open('singleChoice', {
    question: { stepId: 1, typeAnswer: 0, options },
  });
  for (const row of await page.locator('.option').all()) await row.tap();
  await expect
    .poll(() => read(frames).map(([, value]) => value))
    .toEqual([['7b'], ['9007199254740993'], [0]].map(dataOptionId => ({ dataOptionId })));
});
