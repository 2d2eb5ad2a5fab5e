/*
 * Plays the app's side of the conversation with a question page: commands go in through `send`,
 * and what the page reports is gathered in `frames`. The tests cover choices, checked answers,
 * bookmarks and restored input, then who may give commands and what remains when the formula
 * library or its fonts don't load. Where silence is expected, the tests often go on to show that
 * the same thing works when the app asks for it.
 */
import { expect, read, test } from './support.ts';

test('a choice reaches the app, and the checked answer shows what was right', async ({
  page,
  open,
}) => {
  const { frames, send } = await open('singleChoice');
  // Each choice is sent at once and on its own. The second replaces the first instead of joining
  // it, so the messages hold 13 and then 12, never both.
  await page.tap('.option[value="13"]');
  await page.tap('.option[value="12"]');
  await expect
    .poll(() => read(frames))
    .toEqual([
      ['SendAnswer', { dataOptionId: [13] }],
      ['SendAnswer', { dataOptionId: [12] }],
    ]);
  await expect(page.locator('.option-container-select')).toHaveAttribute('value', '12');

  // The options of the reply are matched by place: the first is the right one, which is value 11,
  // and the second is the pupil's, value 12. The mark of a mere choice then has to go.
  await send('ShowAnswer', {
    isAnswer: false,
    options: [{ isAnswer: true }, { userSelect: true }, {}, {}],
    explain: 'Vì $\\frac{1}{2}$ <img data-src="icon_brain.png">',
  });
  await expect(page.locator('.option-container-correct')).toHaveAttribute('value', '11');
  await expect(page.locator('.option-container-wrong')).toHaveAttribute('value', '12');
  await expect(page.locator('.option-container-select')).toHaveCount(0);
  await expect(page.locator('.header-container .fa-wrong')).toBeVisible();
  // The page had no formula before: the library comes with the first one.
  await expect(page.locator('#explain .MathJax')).toBeVisible();
  // The picture arrives with data-src, which no browser loads: the page itself has to turn it into
  // src.
  await expect(page.locator('#explain img')).toHaveAttribute('src', 'icon_brain.png');
});

test('a view-only page sends no answer, even after the app unlocks it', async ({ page, open }) => {
  const { frames, send } = await open('singleChoice', { mode: { typeMarking: 3 } });
  // The unlock lifts a lock but not the mode, so the tap after it must neither mark an option nor
  // send anything.
  await send('LockAnswer', false);
  await page.tap('.option[value="12"]');
  await expect(page.locator('.option-container-select')).toHaveCount(0);
  expect(frames).toEqual([]);
});

test('a saved answer comes back as it was typed', async ({ page, open }) => {
  // Quotes, entities and a closing tag would each end or change an HTML attribute if they were put
  // in raw. The entities must come back as typed, not decoded, and the empty second text must keep
  // its place.
  const typed = ['it\'s &quot;5&#39;"</div><b>', ''];
  const question = { stepId: 1, typeAnswer: 2, userOptionText: typed };
  await open('singleChoice', { question });
  const read = 'getAttributeData(document.querySelector("#container-fluid")).userOptionText';
  expect(await page.evaluate(read)).toEqual(typed);
});

test('only the app is obeyed, not a page inside the page', async ({ page, open }) => {
  const { send } = await open('singleChoice');
  // Two false speakers: a frame inside the page, and a message without a source, which carries an
  // object instead of text. Neither may open the explanation.
  await page.evaluate(`
    const frame = document.body.appendChild(document.createElement('iframe'));
    const { window: inner } = frame.contentWindow;
    window.dispatchEvent(new MessageEvent('message', { data: 'ToggleExpain---true---undefined', source: inner }));
    window.dispatchEvent(new MessageEvent('message', { data: { key: 'ToggleExpain' } }));
  `);
  // By the time its word arrives the speaker has gone, and is named no more.
  const guest = 'https://guest.example/';
  // The guest is answered by the route, so no network is needed. Its inner frame speaks to the top
  // window and is removed at once, which leaves the message without a source by the time it is
  // read.
  await page.route(guest, route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<script>
        const frame = document.documentElement.appendChild(document.createElement('iframe'));
        frame.contentWindow.eval("top.postMessage('ToggleExpain---true---undefined', '*')");
        frame.remove();
        top.postMessage('gone', '*');
      </script>`,
    }),
  );
  // 'gone' is posted after the forged command, so once it is here that command has been delivered
  // too, and the check that nothing opened isn't made too early.
  await page.evaluate(async src => {
    const isGone = new Promise<void>(resolve => {
      window.addEventListener('message', ({ data }) => data === 'gone' && resolve());
    });
    document.body.append(Object.assign(document.createElement('iframe'), { src }));
    await isGone;
  }, guest);
  await page.unroute(guest);
  await expect(page.locator('#explain')).toBeHidden();
  // The same command from the app does work, so the others were turned down for their sender and
  // not for their wording.
  await send('ToggleExpain', true);
  await expect(page.locator('#explain')).toBeVisible();
});

test('the exam’s stored choice is found by its id, not by its place', async ({ page, open }) => {
  const { send } = await open('singleChoiceExam', {
    question: {
      stepId: 1,
      typeAnswer: 0,
      userOptionId: [2],
      options: [2, 0, 1].map(idOption => ({ idOption, name: 'Đáp án' })),
    },
  });
  const marked = page.locator('.option:has(.hight-light-select)');
  await expect(marked).toHaveAttribute('value', '2');
  // An empty list changes nothing and the mark stays. The id 0 is a real choice, although it
  // counts as false in JavaScript, and moves the mark to the second option.
  await send('ShowAnswerSchool', { dataOptionId: [] });
  await expect(marked).toHaveAttribute('value', '2');
  await send('ShowAnswerSchool', { dataOptionId: [0] });
  await expect(marked).toHaveAttribute('value', '0');
  await expect(marked).toHaveCount(1);
});

test('the statements of a checked answer are ticked or crossed', async ({ page, pages, open }) => {
  const { send } = await open('trueFalse');
  await send('LockAnswer', true);
  await send('ShowAnswer', pages.samples.trueFalse?.answer);
  const rows = page.locator('.option');
  // Three statements are ticked and the second is crossed. The inputs stay disabled after the
  // check.
  await expect(rows.locator('.fa-check')).toHaveCount(3);
  await expect(rows.nth(1).locator('.fa-times')).toBeVisible();
  await expect(rows.first().locator('input').first()).toBeDisabled();
});

test('the bookmark changes when the app says so', async ({ page, open }) => {
  const { frames, send } = await open('singleChoice');
  const bookmark = page.locator('#bookmark');
  // A tap only tells the app what is wanted. The orange colour is checked after the app's reply,
  // and the next tap asks for the opposite, which shows that the page took over the new state.
  await bookmark.tap();
  await expect
    .poll(() => read(frames))
    .toEqual([['BookMark', { numberQuestion: '20418', isBookmark: true }]]);
  await send('BookMark', { bookMarkStatus: true });
  await expect(bookmark.locator('i')).toHaveCSS('color', 'rgb(255, 165, 0)');
  await bookmark.tap();
  await expect.poll(() => read(frames).at(-1)?.[1]).toMatchObject({ isBookmark: false });
});

test('a question without its formula library can be read and answered', async ({ page, open }) => {
  await page.route('**/mathjax/mathjax.js', route => route.abort());
  const { frames } = await open('singleChoiceFormula');
  await expect(page.locator('.question-scroll')).toBeVisible();
  await page.tap('.option >> nth=1');
  // The raw message is compared here: the command, three dashes and the value as JSON. The second
  // option was tapped, and its id is 1.
  await expect.poll(() => frames).toEqual(['SendAnswer---{"dataOptionId":[1]}']);
  await page.unrouteAll();
});

test('a rarer font that does not come leaves the formulas in sight', async ({
  page,
  open,
  pages,
}) => {
  await page.route(/AMS\/Regular\/Main|fontdata-extra/, route => route.abort());
  // Nobody hears of this one.
  await page.route('**/MathJax_Caligraphic*', () => {});
  const { question } = pages.samples.singleChoiceFormula ?? {};
  const text = '<p>$x \\in \\mathbb{R}$, $\\overparen{AB}$, $\\mathcal{C}$, $\\dfrac{13}{2}$</p>';
  await open('singleChoiceFormula', { question: { ...question, question: text } });
  const formulas = page.locator('.question-scroll .math');
  // The patterns name only the signs that must be readable, in their order, and leave room for
  // whatever the library puts between them.
  await expect(formulas).toHaveText([/x.*∈.*R/, /AB/, /C/, /13.*2/]);
  await page.unrouteAll();
});
