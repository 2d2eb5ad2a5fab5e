/** IELTS from the home tab: practices of each skill, and a mock test in its order. */
import type { Locator, Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';
import { command, expect, expectSeen, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * A plain string matches part of a name: "Question 2" also finds "Question 20". Where that
 * matters, callers add first() or ask for the exact name themselves.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * The default is the frame of the practice itself; "ielts-question" is the one in the sheet that
 * opens over a reading.
 */
const frame = (page: Page, id = 'ielts-page') => page.getByTestId(id).frameLocator('iframe');
/**
 * A gap is found by its question number, which is its placeholder. The match is exact, or gap 1
 * would also find 10 and 31. Filling replaces what stood there, so "travel" takes the place of
 * "trav".
 */
const typeInto = async (page: Page, gap: number, text: string, id?: string) => {
  await frame(page, id).getByPlaceholder(String(gap), { exact: true }).fill(text);
};

/** With a finger: a mouse would mark the text. */
const swipeDown = async (page: Page, target: Locator) => {
  // The box is null while the target isn't visible; without the check below, the touch would have
  // no point to start from.
  const box = await target.boundingBox();
  if (!box) throw new Error('Nothing to swipe');
  // The touches go through Chromium's DevTools protocol, so this helper needs a Chromium browser.
  const browser = await page.context().newCDPSession(page);
  // The finger starts 20 pixels right of and 10 below the target's top left corner and moves
  // straight down by "way". A touchEnd carries an empty list, as no finger is left on the screen.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way?: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: way === undefined ? [] : [{ x: box.x + 20, y: box.y + 10 + way }],
    });
  await touch('touchStart', 0);
  // Twelve moves, from 10 to 120 pixels, make a drag of it rather than one jump.
  for (let way = 10; way <= 120; way += 10) await touch('touchMove', way);
  await touch('touchEnd');
};

const USER = '1009';
type Answers = { stepId: string; dataOptionText: unknown[] }[];
/**
 * Makes answers short enough to compare: a step is named by what follows the last dot of its id,
 * and one without any text is dropped. A step ending in ".4" with ['', '', '', 'trav'] becomes 4:
 * ['', '', '', 'trav']. Empty gaps within a kept step stay, because the place in the list tells
 * which gap was filled.
 */
const given = (answers: Answers = []) =>
  Object.fromEntries(
    answers
      .filter(({ dataOptionText }) => dataOptionText.some(Boolean))
      .map(({ stepId, dataOptionText }) => [stepId.split('.').slice(-1)[0], dataOptionText]),
  );
/**
 * Reads the draft: the attempt names a file, and the file's bytes are the answers as JSON. When no
 * file is found the result is {}, so a test can poll this before the first save.
 */
const stored = ({ db }: StandIn, id: string) => {
  const file = db.files.get(db.ieltsAttempts.get(`${USER} ${id}`)?.file ?? '');
  return given(file && JSON.parse(file.bytes.toString()));
};
/**
 * Reads the answers on the attempt itself, not the draft file. It gives undefined as long as there
 * are none, which keeps "not handed in" apart from {}, handed in without any text.
 */
const handedIn = ({ db }: StandIn, id: string) => {
  const answers = db.ieltsAttempts.get(`${USER} ${id}`)?.answers;
  return answers && given(answers as Answers);
};

const openSkill = async (page: Page, skill: string) => {
  await command(page, 'navigate', 'IeltsRoutes', {
    screen: 'ListPracticeIeltsSkill',
    params: { id: skill, statusbar: 'light-content' },
  });
  await expectSeen(page.getByText('List of skills'));
};
const row = (page: Page, name: string) => page.getByRole('group', { name, exact: true }).last();
/**
 * Returns once the Submit button is gone. Callers rely on that, as they read handedIn right
 * afterwards and without polling.
 */
const submit = async (page: Page) => {
  await button(page, 'Submit').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert.getByText('Submit Successfully')).toBeVisible();
  await alert.getByRole('button').last().click();
  await expect(button(page, 'Submit')).toBeHidden();
};

test('from the home tab to a listening practice: answered, left, continued, handed in', {
  tag: '@tablet',
}, async ({ page, standIn }) => {
  await signIn(page, 'lop9');
  const card = page.getByText(/IELTS/).first();
  await card.scrollIntoViewIfNeeded();
  await card.click();
  await expectSeen(button(page, 'PRACTICE'));
  await shot(page, 'ielts-home');
  await button(page, 'PRACTICE').click();
  await expectSeen(button(page, 'Speaking AI Practice'));
  await shot(page, 'ielts-skills');
  await button(page, 'Listening Practice').click();
  const first = row(page, 'Education 1');
  await expectSeen(first);
  await shot(page, 'ielts-list');
  await first.getByRole('button', { name: 'Start' }).click();

  await expectSeen(frame(page).getByText('Complete the notes.'));
  await typeInto(page, 1, 'five');
  await frame(page).getByLabel('At noon').check();
  await typeInto(page, 3, 'pho');
  await shot(page, 'ielts-listening');
  await page.getByRole('button', { name: 'Question 10', exact: true }).click();
  // Pressing a question's number must scroll its gap into sight; being somewhere in the document
  // isn't enough.
  await expect(frame(page).getByPlaceholder('10', { exact: true })).toBeInViewport();
  // Left in the middle of a word.
  await typeInto(page, 10, 'trav');
  await button(page, 'Back').last().click();
  await expectSeen(first.getByRole('button', { name: 'Continue' }));
  await expect
    .poll(() => stored(standIn, 'LT-1-1'))
    .toEqual({ 1: ['five', '', 'pho', ''], 2: ['At noon'], 4: ['', '', '', 'trav'] });

  await first.getByRole('button', { name: 'Continue' }).click();
  await expect(frame(page).getByPlaceholder('10', { exact: true })).toHaveValue('trav');
  await expect(frame(page).getByLabel('At noon')).toBeChecked();
  await typeInto(page, 10, 'travel');
  await submit(page);
  await expectSeen(first.getByRole('button', { name: 'Details' }));
  // toMatchObject looks at step 4 alone here: the word finished after coming back must have
  // replaced the half one.
  expect(handedIn(standIn, 'LT-1-1')).toMatchObject({ 4: ['', '', '', 'travel'] });
});

test('reading in a sheet, words, an essay and notes for speaking', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  await openSkill(page, '2');
  await row(page, 'Education 1').getByRole('button', { name: 'Start' }).click();
  await expectSeen(frame(page).getByText('Rice terraces of the north'));
  await shot(page, 'ielts-reading');
  await button(page, 'Question 2').click();
  await typeInto(page, 2, 'May', 'ielts-question');
  await shot(page, 'ielts-reading-sheet');
  // The sheet closes over a word that nobody has left.
  await button(page, 'Close').click();
  await expect(page.getByTestId('ielts-question')).toBeHidden();
  await submit(page);
  // toEqual allows no further step with text: the one word typed in the sheet is the whole
  // hand-in, with the second gap of step 2 still empty.
  expect(handedIn(standIn, 'LT-2-1')).toEqual({ 2: ['May', ''] });

  // The gaps of this one stand in the passage, which is drawn anew with each.
  await row(page, 'Environment 1').getByRole('button', { name: 'Continue' }).click();
  // The second gap of the passage, and the entry after the first in its list.
  await frame(page).locator('select').nth(1).selectOption({ index: 1 });
  await expect(frame(page).locator('select').nth(1)).not.toHaveValue('');
  // Waits until the choice is saved as the second place of step 1. The select is compared with the
  // saved value after that, so a redraw that lost the choice would be noticed.
  await expect.poll(() => stored(standIn, 'LT-2-2')[1]?.[1]).toBeTruthy();
  await expect(frame(page).locator('select').nth(1)).toHaveValue(
    String(stored(standIn, 'LT-2-2')[1]?.[1]),
  );
  await shot(page, 'ielts-reading-passage');
  await button(page, 'Back').last().click();

  await openSkill(page, '4');
  await row(page, 'Education 1').getByRole('button', { name: 'Start' }).click();
  await frame(page).getByRole('radio').first().check();
  await shot(page, 'ielts-vocabulary');
  await submit(page);
  // Compares the step alone, since the test ticks whichever option comes first and doesn't know
  // its text.
  expect(Object.keys(handedIn(standIn, 'LT-4-1') ?? {})).toEqual(['1']);

  await openSkill(page, '3');
  await row(page, 'Education 1').getByRole('button', { name: 'Start' }).click();
  // Looked up anew at each use, so the same constant serves for the essay, after the reload, and
  // for the speaking notes.
  const box = page.getByLabel('Your answer').last();
  await box.fill('The library lent more books.');
  await expectSeen(box);
  await shot(page, 'ielts-writing');
  // The app is killed before the text was reported.
  await page.reload();
  // The greeting shows that the app is up again and still signed in; a navigation sent earlier
  // could find nobody to take it.
  await expectSeen(page.getByText(/^Xin chào/).first());
  await openSkill(page, '3');
  await row(page, 'Education 1').getByRole('button', { name: 'Continue' }).click();
  await expect(box).toHaveValue('The library lent more books.');
  await submit(page);
  expect(handedIn(standIn, 'LT-3-1')).toEqual({ 1: ['The library lent more books.'] });

  await openSkill(page, '5');
  await row(page, 'Education 1').getByRole('button', { name: 'Start' }).click();
  await box.fill('First my family');
  await shot(page, 'ielts-speaking');
  await submit(page);
  // The notes for speaking stay out of the hand-in: the attempt has answers, but none with text.
  expect(handedIn(standIn, 'LT-5-1')).toEqual({});
});

test('a whole mock test in its order', { tag: '@tablet' }, async ({ page, standIn }) => {
  await signIn(page, 'lop9');
  await command(page, 'navigate', 'Ielts', { statusbar: 'dark-content' });
  await button(page, 'MOCK TEST').click();
  await expectSeen(button(page, 'IELTS Academic'));
  await shot(page, 'ielts-packages');
  await button(page, 'IELTS Academic').click();
  await expectSeen(button(page, 'Mock test 2'));
  await shot(page, 'ielts-tests');
  await button(page, 'Mock test 2').click();
  const starts = page.getByRole('button', { name: 'Start', exact: true });
  // Waiting for three buttons makes sure that last() below means the third section and not one
  // drawn earlier.
  await expect(starts).toHaveCount(3);
  await shot(page, 'ielts-sections');
  await starts.last().click();
  const alert = page.getByRole('alertdialog');
  await expect(
    alert.getByText('You need to complete the "Listening" section before accessing this one.'),
  ).toBeVisible();
  await alert.getByRole('button').last().click();

  // "place" counts the Start buttons still there, not the sections. A finished section shows "View
  // Result" instead, so begin(0) opens reading after listening, and writing after reading. The
  // second click is on the Start of the page that has opened, the last one in the document.
  const begin = async (place: number) => {
    await starts.nth(place).click();
    await expectSeen(page.getByRole('heading').last());
    await starts.last().click();
    await expectSeen(button(page, 'Finish section'));
  };
  const finish = async (name: string) => {
    await button(page, 'Finish section').click();
    await alert.getByRole('button', { name: 'Submit' }).click();
    // The section has to be closed and its result offered before the caller compares what was
    // handed in.
    await expect(button(page, 'Finish section')).toBeHidden();
    await expectSeen(button(page, 'View Result').last());
    await shot(page, `ielts-after-${name}`);
  };

  await starts.first().click();
  await expectSeen(page.getByText('Time: 30 minute(s)'));
  await shot(page, 'ielts-start');
  // Swiping the start page away must not begin the section: its Start is there to be pressed again
  // below.
  await swipeDown(page, page.getByText('Time: 30 minute(s)'));
  await expect(page.getByText('Time: 30 minute(s)')).toBeHidden();
  await starts.first().click();
  await starts.last().click();
  await expectSeen(frame(page).getByText('Complete the notes.'));
  await shot(page, 'ielts-section-listening');
  await typeInto(page, 2, 'two');
  await button(page, 'Question 31').click();
  await expectSeen(frame(page).getByPlaceholder('31', { exact: true }));
  await typeInto(page, 31, 'wheel');
  // first() is needed, as the name also fits questions 20 to 29.
  await button(page, 'Question 2').first().click();
  // The first part was left for question 31 and is shown again: its answer must have outlived the
  // change.
  await expect(frame(page).getByPlaceholder('2', { exact: true })).toHaveValue('two');
  await finish('listening');
  // Both parts go in one hand-in. Question 2 is the second place of step 1, question 31 the first
  // of step 13; the steps between them had no text and were dropped.
  expect(handedIn(standIn, 'academic-2.1')).toEqual({
    1: ['', 'two', '', ''],
    13: ['wheel', '', '', '', ''],
  });

  await begin(0);
  await button(page, 'Question 13').click();
  await typeInto(page, 13, 'sleep', 'ielts-question');
  await shot(page, 'ielts-section-reading');
  await button(page, 'Close').click();
  await finish('reading');
  // Question 13 is the first of the two places of step 7.
  expect(handedIn(standIn, 'academic-2.2')).toEqual({ 7: ['sleep', ''] });

  await begin(0);
  const box = page.getByLabel('Your answer').last();
  await box.fill('Task one');
  await button(page, 'Question 2').click();
  // Each task has a text of its own. Waiting for the empty box also keeps "Task two" from being
  // written over the first task.
  await expect(box).toHaveValue('');
  await box.fill('Task two');
  await shot(page, 'ielts-section-writing');
  await finish('writing');
  expect(handedIn(standIn, 'academic-2.3')).toEqual({ 1: ['Task one'], 2: ['Task two'] });
});

test('a recording that the browser doesn’t start by itself begins with the next tap', async ({
  page,
}) => {
  await signIn(page, 'lop9');
  const outcomes: string[] = [];
  // The outcomes are collected on the test's side, so the list isn't tied to the life of a page or
  // to one frame.
  await page.exposeFunction('tellOutcome', (outcome: string) => outcomes.push(outcome));
  // Whatever a test does counts as a tap for Chromium: the rule is played here.
  await page.addInitScript(() => {
    // The script runs in each frame. The flag is kept on the top window, so that a tap in one
    // frame counts for a recording played by another.
    type Shared = { wasTapped?: boolean; tellOutcome: (outcome: string) => void };
    const shared = window.top as unknown as Shared;
    // The browser's own method is kept before it is replaced, and is called with the element as
    // "this" once a tap has been noted.
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = async function start() {
      shared.tellOutcome(shared.wasTapped ? 'heard' : 'refused');
      // NotAllowedError is the name browsers give to a refused autoplay, so the app meets the same
      // error as in real use.
      if (!shared.wasTapped) throw new DOMException('Nobody tapped', 'NotAllowedError');
      await play.call(this);
    };
    const note = () => {
      shared.wasTapped = true;
    };
    // Listens in the capture phase: the tap is noted before handlers on the tapped element run, so
    // a play() they call already counts as allowed.
    document.addEventListener('pointerdown', note, true);
  });
  // An init script takes effect with the next load, and signing in had already loaded the page.
  await page.reload();
  await expectSeen(page.getByText(/^Xin chào/).first());
  const params = { ieltsId: 'starter-1', type: 1 };
  await command(page, 'navigate', 'IeltsRoutes', { screen: 'ExamIeltsPlaying', params });
  await expectSeen(frame(page).getByText('Complete the notes.'));
  await expect.poll(() => outcomes).toContain('refused');
  // Checked after a refusal was seen. Before the first attempt the list is empty, and this would
  // hold without proving anything.
  expect(outcomes).not.toContain('heard');
  // An ordinary answer is the tap: no separate play button is pressed.
  await frame(page).getByLabel('At noon').check();
  await expect.poll(() => outcomes).toContain('heard');
});

test('a recording that broke off is fetched again: nobody could start a section’s by hand', async ({
  page,
  standIn,
}) => {
  const path = '/storage/ielts/listening.wav';
  await signIn(page, 'lop9');
  // One request is answered with 503, and the count of 1 lets the next one through.
  standIn.faults.add({ path, status: 503, count: 1 });
  const params = { ieltsId: 'starter-1', type: 1 };
  await command(page, 'navigate', 'IeltsRoutes', { screen: 'ExamIeltsPlaying', params });
  const fetched = () => standIn.log.to('ielts/listening.wav').map(({ status }) => status);
  await expect.poll(() => fetched()[0]).toBe(503);
  // Nothing is pressed between the two checks, so the second fetch must come from the app itself,
  // within ten seconds.
  await expect.poll(fetched, { timeout: 10_000 }).toContain(200);
});
