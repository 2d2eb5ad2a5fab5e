/*
 * Opens question pages from named samples, acts on them as a finger would, and checks what a page
 * posts to the app and how it is laid out. A test calls open with a sample and the fields to
 * change, and gets back frames, which collects the messages the page posts, and send, which passes
 * a message the other way. Frames are decoded with read and are polled where a message may come
 * later than the tap that causes it. The layout tests compare boxes measured in the browser, some
 * after the viewport has changed.
 */
import { expect, read, test } from './support.ts';
import { drag } from './touch.ts';

/**
 * Ids count from 1 while Playwright's nth counts from 0, so the row at nth(2) has id 3.
 */
const options = (...names: string[]) => names.map((name, index) => ({ idOption: index + 1, name }));

test('an option with broken HTML answers for itself alone, and is marked', async ({
  page,
  open,
}) => {
  // Joined into the page as they are, the stray closing tags would end their containers early and
  // the open div of the first option would take in the options after it. The "<" of the formula
  // could also pass for the start of a tag.
  const { frames, send } = await open('singleChoice', {
    question: {
      typeAnswer: 0,
      question: '<p>Cho $a<b$. Chọn:</p></div></div>',
      options: options('<div>một', '$a<b$', '<div class="option" value="9">ba</div>', 'bốn</div>'),
    },
  });
  await expect(page.locator('.question-scroll')).toHaveText(/Chọn:/);
  // The child combinator matters: the third option brings an element of class "option" in its own
  // text, which must not count as a row.
  const rows = page.locator('.options > .option');
  for (const row of await rows.all()) await row.tap();
  // The tap lands on the element inside the third option. It has to report 3, the id of its row,
  // and not the 9 that it carries itself, hence the second 3 at the end of the expected list.
  await page.tap('.option .option');
  await expect
    .poll(() => read(frames).map(([, value]) => value))
    .toEqual([1, 2, 3, 4, 3].map(id => ({ dataOptionId: [id] })));
  // The entries go by position: the second option was chosen and is not the answer, the fourth is
  // the answer. So nth(1) turns wrong and nth(3) correct.
  await send('ShowAnswer', {
    options: [{}, { userSelect: true }, {}, { isAnswer: true }],
    explain: 'Vì $a<b$ nên chọn D.',
  });
  await expect(rows.nth(1)).toHaveClass(/option-container-wrong/);
  await expect(rows.nth(3)).toHaveClass(/option-container-correct/);
  await expect(page.locator('.content-explain')).toHaveText(/nên chọn D/);
});

test('a statement with broken HTML leaves the others unanswered', async ({ page, open }) => {
  // Two statements leave a tag open, which must not draw the third one into them. The answer has a
  // place for each statement, and an untouched one goes out as the text "null", so tapping only
  // the third gives null, null, false.
  const { frames } = await open('trueFalse', {
    question: { typeAnswer: 1, options: options('<div>một', '<b>hai', 'ba') },
  });
  await page.tap('label[for="wrong-3"]');
  await expect
    .poll(() => read(frames))
    .toEqual([['SendAnswer', { dataOptionText: ['null', 'null', 'false'] }]]);
});

test('a form in the content keeps the page, and what was typed', async ({ page, open }) => {
  // A button without a type submits its form. By default Enter and the first button would load the
  // page anew, and the reset button would empty the box.
  const question =
    '<form>Số liền sau của 99 là <input type="text"> <button>Gửi</button><button type="reset">Xoá</button></form>';
  const { frames } = await open('template5', {
    question: { typeAnswer: 5, typeView: 0, question },
  });
  // The mark lives only as long as the document. If anything below loaded the page again, it would
  // be undefined at the end.
  await page.evaluate('window.isSame = true');
  const box = page.locator('.question-scroll input');
  await box.fill('100');
  await box.press('Enter');
  await page.tap('text=Gửi');
  await page.tap('text=Xoá');
  await expect(box).toHaveValue('100');
  expect(await page.evaluate('window.isSame')).toBe(true);
  // Exactly one answer: neither the submit button nor the reset button may add another.
  expect(read(frames)).toEqual([['SendAnswer', { dataOptionText: ['100'] }]]);
});

/**
 * Pairs of a formula and the text of its rendering. Raised and lowered parts run into the line as
 * plain text, so 3e8 is expected as 3⋅108, the 8 being an exponent. A pattern stands where the
 * rendered text can't be given as one plain string.
 */
const FORMULAS = [
  [
    String.raw`\left\{\begin{align}&x=1\\&y=2\\\end{align}\right.\Leftrightarrow\left[\begin{align}&a\\&b\\\end{align}\right.`,
    '{x=1y=2⇔[ab',
  ],
  [String.raw`\heva{&x<1\\&y>0}\hoac{&a\\&b}`, '{x<1y>0[ab'],
  [String.raw`\wideparen{AB}+\vv{a}+\tg x\in\R`, /^AB.+a→\+tgx∈R$/],
  [String.raw`\num{1234,5}+\num{3e8}+\ang{30;15}`, '1234,5+3⋅108+30∘15′'],
  [String.raw`\SI{5}{m/s}+\SI{7,5}{\kilo\metre\per\hour}`, '5m/s+7,5km/h'],
  [
    String.raw`\SI{70}{\kilogram}+\SI{9}{\N\per\cubic\centi\metre}+\SI{20}{\km/\h}`,
    '70kg+9N/cm3+20km/h',
  ],
  [String.raw`\cee{CO}+\cf{O}`, 'CO+O'],
  [String.raw`\pu{25 °C}`, /^25\s∘C$/],
  [String.raw`25%+5\%+\text{tăng 5\%}`, '25%+5%+tăng 5%'],
  ['% MathType!MTEF!2!1!+-\n% feaagCart1ev2aaatCvAUfeBSj\nx+1', 'x+1'],
  ['x+5\\%% MathType!MTEF!2!1!+-\n% feaagCart1ev2aaatCvAUfeBSj\n', 'x+5%'],
] as const;

for (const [place, sample, changes] of [
  ['question', 'singleChoice', {}],
  ['mock exam', 'singleChoice', { isMockExam: true }],
  ['lesson', 'lesson', {}],
] as const) {
  test(`formulas in the words of MathType and of teachers are set in a ${place}`, async ({
    page,
    open,
  }) => {
    // One paragraph for each formula, in the order of the table, so that the results below can be
    // compared by position.
    const content = FORMULAS.map(([formula]) => `<p>\\(${formula}\\)</p>`).join('');
    // The same text goes into both fields, so one loop can serve the question samples and the
    // lesson.
    await open(sample, { ...changes, question: { typeAnswer: 0, question: content, content } });
    const seen = page.locator('p .MathJax .math');
    // Given a list, toHaveText wants as many elements as entries, in the same order. A formula
    // that isn't set, or is set twice, fails too.
    await expect(seen).toHaveText(FORMULAS.map(([, text]) => text));
  });
}

test('the lines of a system begin at the left, also without "&"', async ({ page, open }) => {
  // Without "&" nothing marks where the lines align. Two cells with the same left edge show that
  // they were not centred or set flush right, which would move the shorter line.
  const content = String.raw`\(\hoac{x=1\\2x-y=3}\)`;
  await open('lesson', { question: { typeAnswer: 0, question: content, content } });
  const lines = await page
    .locator('.mtd')
    .evaluateAll(all => all.map(line => line.getBoundingClientRect().x));
  expect(lines).toHaveLength(2);
  expect(lines[0]).toBe(lines[1]);
});

test('a statement has its choices below where it lacks room beside them, and is whole', async ({
  page,
  open,
}) => {
  // The picture is moved down by 16 points from its place. A relative shift adds no height to the
  // parent, so the picture could hang out of the statement unless the page makes room for it.
  const formula = `<span style="position:relative;top:16.0pt"><img src="mark-right.svg" width="100" height="40"></span>`;
  // A long text that can wrap, a formula that is too wide to share its line with the choices, and
  // the shifted picture.
  const names = ['Đúng với mọi số thực dương, '.repeat(5), '$a+b+c+d=a+b+c$', formula];
  for (const typeApp of ['Velmora', 'Corvane'] as const) {
    await page.setViewportSize({ width: 360, height: 740 });
    await open('trueFalse', { typeApp, question: { typeAnswer: 1, options: options(...names) } });
    const seen = await page.locator('.options > .option').evaluateAll(rows =>
      rows.map(row => {
        const content = row.querySelector('.option-content');
        // The statement comes first in the list and gives its bottom edge; the choices after it
        // give their top edges. Thus end is where the statement stops and tops is where the
        // choices start.
        const [end, ...tops] = [content, ...row.querySelectorAll('.option-bool')].map((one, at) => {
          const { top, bottom } = one?.getBoundingClientRect() ?? new DOMRect();
          return Math.round(at ? top : bottom);
        });
        const picture = content?.querySelector('img')?.getBoundingClientRect().bottom ?? 0;
        // In order: the choices stand on one line, they stand below the statement (4 pixels of
        // overlap allowed), the statement needs scrolling sideways, the picture reaches past its
        // end.
        return [
          tops[0] === tops[1],
          Number(tops[0]) >= Number(end) - 4,
          Number(content?.scrollWidth) > Number(content?.clientWidth),
          picture > Number(end),
        ];
      }),
    );
    // Only the formula sends its choices below. The long text wraps beside them instead, and no
    // row scrolls or lets its picture out.
    expect(seen).toEqual([
      [true, false, false, false],
      [true, true, false, false],
      [true, false, false, false],
    ]);
  }
});

test('a dropped picture stays in its zone when the phone is turned', async ({ page, open }) => {
  await open('template6');
  const picture = page.locator('.dragula img').first();
  const zone = page.locator('.box-dragula').nth(1);
  await drag(page, picture, zone, { x: 10, y: 5 });
  // The centre of the picture decides, so a picture may jut out over the edge of the zone. Without
  // a box the answer is false, which lets the poll below try again.
  const isInside = async () => {
    const [own, held] = [await picture.boundingBox(), await zone.boundingBox()];
    if (!own || !held) return false;
    const [x, y] = [own.x + own.width / 2 - held.x, own.y + own.height / 2 - held.y];
    return x > 0 && x < held.width && y > 0 && y < held.height;
  };
  expect(await isInside()).toBe(true);
  for (const size of [
    { width: 844, height: 390 },
    { width: 390, height: 844 },
  ]) {
    await page.setViewportSize(size);
    // Moving the picture after a turn may take a moment, hence the poll. The second size turns the
    // phone back, so an error that adds up over turns shows as well.
    await expect.poll(isInside).toBe(true);
  }
});

for (const [sample, state] of [
  ['longOptions', 'checked'],
  ['resultLong', 'on a result'],
] as const) {
  test(`the tag of an option ${state} covers none of its words`, async ({ page, pages, open }) => {
    await page.setViewportSize({ width: 360, height: 740 });
    const { send } = await open(sample);
    // Only the first sample needs the app's answer to show its tags; the result sample has them
    // from the start.
    if (state === 'checked') await send('ShowAnswer', pages.samples[sample]?.answer);
    for (const row of await page.locator('.option:has(.hight-light-answer:visible)').all()) {
      const tag = await row.locator('.hight-light-answer').boundingBox();
      const text = await row.locator('.option-content').boundingBox();
      // The bottom of the tag may not be lower than the top of the words. If a box is missing, the
      // 999 or the 0 makes the comparison fail instead of passing by accident.
      expect((tag?.y ?? 0) + (tag?.height ?? 999)).toBeLessThanOrEqual(text?.y ?? 0);
    }
    await expect(page.locator('.hight-light-answer:visible')).toHaveCount(2);
    // It has no explanation.
    await expect(page.locator('#explain')).toBeHidden();
  });
}

test('what is wider than the page fades at the side where it goes on', async ({ page, open }) => {
  await open('wide');
  const table = page.locator('.question-scroll');
  await expect(table).toHaveClass(/more-right/);
  // An option that fits gets no fade on either side.
  await expect(page.locator('.option').nth(1).locator('.option-content')).not.toHaveClass(/more/);
  // The browser cuts this down to the furthest position there is, so the box ends up at its right
  // end.
  await table.evaluate(box => {
    box.scrollLeft = box.scrollWidth;
  });
  await expect(table).toHaveClass(/more-left/);
  await expect(table).not.toHaveClass(/more-right/);
  // There the whole page scrolls.
  await page.setViewportSize({ width: 360, height: 740 });
  await open('template7');
  await expect(page.locator('.question-scroll')).toHaveCSS('-webkit-mask-image', 'none');
});

const WORDS = 'Trong không gian với hệ toạ độ Oxyz, cho hai điểm A và B nằm về cùng một phía';
/**
 * Encoded, because the quotes and angle brackets of the drawing would otherwise end the src
 * attribute. As a data address it also needs no server.
 */
const DRAWING = encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="213" height="160"/>',
);
const PICTURE = `<img width="213" height="160" src="data:image/svg+xml,${DRAWING}">`;
/**
 * Two such cells make the 643 pixels of the tables below, far more than the 360 of the phone.
 */
const cell = (content: string) => `<td width="321">${content}</td>`;
/**
 * Each key becomes the title of its text on the page, and so the name by which a failure tells
 * which text can't be read.
 */
const PAPER = {
  'hard blanks': WORDS.replace(/ /g, '&nbsp;'),
  'a wide table': `<table width="643"><tr>${cell(WORDS).repeat(2)}</tr><tr>${cell('1').repeat(2)}</tr></table>`,
  'a picture beside a text': `<table width="643"><tr>${cell(WORDS.repeat(2))}${cell(PICTURE)}</tr></table>`,
  'a picture beside a table': `<table width="643"><tr>${cell('<table width="300"><tr><td>1</td></tr></table>')}${cell(PICTURE)}</tr></table>`,
  'pictures in rows': `<table width="643"><tr>${cell(WORDS.repeat(2))}${cell(PICTURE)}</tr><tr>${cell(WORDS)}${cell('1')}</tr></table>`,
  'columns of a fixed width': `<table style="table-layout:fixed;width:468pt"><tr><td width="12" style="overflow-wrap:break-word">${WORDS}</td>${cell('1')}</tr></table>`,
  'a table in a figure': `<figure style="width:600px"><table><tr>${cell(WORDS).repeat(2)}</tr></table></figure>`,
  'an indent to the left': `<p style="text-indent:-18.0pt">a) ${WORDS}</p>`,
  'a margin to the left': `<p style="margin-left:-.5in">${WORDS}</p><p style="margin: 0px 0px 8pt -0.5in">${WORDS}</p>`,
  'a floating picture': `<p><span style="position:absolute;z-index:251659264;margin-left:100px;width:213px;height:160px">${PICTURE}</span>${WORDS}</p>`,
};

for (const typeAnswer of [0, 5]) {
  test(`a phone shows texts that were written for paper, answers of kind ${typeAnswer}`, async ({
    page,
    open,
  }) => {
    await page.setViewportSize({ width: 360, height: 740 });
    const question = Object.entries(PAPER).map(
      ([name, text]) => `<div title="${name}">${text}</div>`,
    );
    await open('singleChoice', {
      question: {
        typeAnswer,
        question: question.join(''),
        dataMix: { contentHtml: '<p><i>Chợ&nbsp;nổi</i></p>' },
      },
    });
    // This also waits for the page to be filled, which evaluateAll below does not do.
    await expect(page.locator('.mix-container i')).toHaveText('Chợ nổi');
    // Keeps the titles of the texts that fail, so the expected result is an empty list.
    const unread = await page.locator('.question-scroll > div').evaluateAll(texts =>
      texts
        .filter(text => {
          const box = text.getBoundingClientRect();
          const range = document.createRange();
          range.selectNodeContents(text);
          // The range gives a box for each line of text and each element, so a single line that
          // sticks out is found even if its container fits. One pixel is left for rounding.
          const isOutside = Array.from(range.getClientRects()).some(
            ({ left, right }) => left < box.left - 1 || right > box.right + 1,
          );
          // What floats adds no height.
          const picture = text.querySelector('img');
          // The picture is 213 wide and may shrink, but not below 140. A text lower than its
          // picture means that the picture runs over what follows.
          const isSmall = picture && (picture.width < 140 || box.height < picture.height);
          // Letters beneath each other are no words.
          return isOutside || isSmall || box.height > innerHeight;
        })
        .map(text => text.getAttribute('title')),
    );
    expect(unread).toEqual([]);
  });
}

for (const typeApp of ['Velmora', 'Corvane', 'Kids'] as const) {
  test(`nothing wide makes the page wider, nor a title stand over nothing: ${typeApp}`, async ({
    page,
    pages,
    open,
  }) => {
    for (const sample of ['sizedPictures', 'wide']) {
      const { send } = await open(sample, { typeApp });
      await send('ShowAnswer', pages.samples[sample]?.answer);
      // The marks change the layout, so the width is measured only once they can be seen.
      await expect(page.locator('.hight-light-correct')).toBeVisible();
      expect(await page.evaluate('document.documentElement.scrollWidth')).toBe(390);
      await expect(page.locator('.answer-label')).toHaveCount(0);
    }
  });
}

test('a film is no wider than the page, also beside a text', async ({ page, open }) => {
  const film = '<iframe width="560" height="315" src="about:blank"></iframe>';
  const question = `${film}<table><tr><td>${'Xem phim rồi trả lời. '.repeat(20)}</td><td>${film}</td></tr></table>`;
  await open('singleChoice', { question: { stepId: 1, typeAnswer: 0, question } });
  const widths = await page
    .locator('.question-scroll')
    .evaluate(box => [box.scrollWidth - box.clientWidth, box.querySelectorAll('iframe').length]);
  // Nothing is left to scroll, and both films are still there: a film that had been dropped would
  // make the first number 0 as well.
  expect(widths).toEqual([0, 2]);
  const beside = await page.locator('td iframe').boundingBox();
  // Sharing a row with a long text must not squeeze the film to a strip.
  expect(beside?.width).toBeGreaterThan(150);
});

test('a frame that can’t scroll is whole, and the question scrolls', async ({ page, open }) => {
  // Shrinking this frame would hide part of its content for good, as it has no scrolling of its
  // own. It keeps its 800 pixels.
  const question = '<iframe scrolling="no" width="800" height="600"></iframe>';
  await open('singleChoice', { question: { stepId: 1, typeAnswer: 0, question } });
  expect((await page.locator('iframe').boundingBox())?.width).toBeGreaterThanOrEqual(800);
});

for (const sample of ['longEssay', 'resultEssayLong']) {
  test(`${sample} opens as high as its text`, async ({ page, open }) => {
    await open(sample);
    // The part of the text that the box hides; 0 means that no scrolling is needed inside it.
    const hidden = () =>
      page.locator('#text-area').evaluate(box => box.scrollHeight - box.clientHeight);
    await expect.poll(hidden).toBe(0);
    // Narrower lines wrap more often, so the box has to grow again after it was opened.
    await page.setViewportSize({ width: 320, height: 700 });
    await expect.poll(hidden).toBe(0);
  });
}

test('pictures keep their proportions, and a lost one says so', async ({ page, open }) => {
  await open('sizedPictures');
  const picture = page.locator('.question-scroll img');
  const box = await picture.first().boundingBox();
  // With one digit the ratio may be off by less than 0.05. A missing box gives 0 and fails.
  expect((box?.width ?? 0) / (box?.height ?? 1)).toBeCloseTo(2, 1);
  await expect(picture.last()).toHaveAttribute('alt', 'Ảnh không tải được');
});

test('a finger finds the bookmark', async ({ page, open }) => {
  const { frames } = await open('singleChoice');
  const box = await page.locator('#bookmark i').boundingBox();
  if (!box) throw new Error('There is no bookmark.');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  for (const [right, down] of [
    [-20, -20],
    [20, 20],
  ] as const) {
    // Taps a point on the screen and not an element, 20 pixels from the centre each way, so it
    // counts only if the area that reacts is larger than the icon.
    await page.touchscreen.tap(x + right, y + down);
  }
  await expect.poll(() => frames.length).toBe(2);
});

test('tiles and slots hold whole words', async ({ page, open }) => {
  await open('template66Words');
  await page.tap('.section-drag:text-is("đang nướng")');
  const placed = page.locator('.drop-zone-item .section-drag');
  const slot = page.locator('.drop-zone-item').first();
  // A placed tile must not be scaled down or shifted to fit, so the widths below are its real
  // ones.
  await expect(placed).toHaveCSS('transform', 'none');
  const [inner, outer] = [await placed.boundingBox(), await slot.boundingBox()];
  expect(inner?.width).toBeLessThan(outer?.width ?? 0);
  // The tile is narrower than its slot and yet cuts off none of its words.
  expect(await placed.evaluate(tile => tile.scrollWidth - tile.clientWidth)).toBe(0);
});
