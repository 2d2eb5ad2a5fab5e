/** Spoken English with marks. The browser's made-up microphone does the talking. */
import type { Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';
import { command, expect, expectSeen, shot, signIn, test } from './support.ts';

/**
 * Screens can lie on top of each other with buttons of the same name, and the last one in the page
 * is meant.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();
const card = (page: Page, name: string) => page.getByRole('group', { name }).last();
/**
 * The question's text and picture are in an iframe, so they can't be found from the page itself.
 */
const ask = (page: Page) =>
  page.getByTestId('speaking-question').last().frameLocator('iframe').locator('body');

/**
 * Two frames deep: the outer one is recognized by an "allow" attribute that begins with
 * "autoplay", and the film is in the frame within it.
 */
const film = (page: Page) => page.frameLocator('iframe[allow^=autoplay]').frameLocator('iframe');

const openPractice = (page: Page, idPracetice: string) =>
  command(page, 'navigate', 'IeltsRoutes', {
    screen: 'PraceticeIeltsSpeakingIeltParts',
    params: { idType: '6', idPracetice },
  });

/**
 * Leaves the recording running, so that a caller can look at this state. The wait lets some sound
 * gather before anyone stops it.
 */
const record = async (page: Page) => {
  await button(page, 'Record').click();
  await expectSeen(button(page, 'Stop recording'));
  await page.waitForTimeout(1_200);
};
/**
 * Stops at the point where the answer could be sent. Pressing "Submit" is left to the caller.
 */
const answer = async (page: Page) => {
  await record(page);
  await button(page, 'Stop recording').click();
  await expectSeen(button(page, 'Submit'));
};

/**
 * Reads the answers from the server's log in the order they came, so a question that was sent
 * twice shows up twice.
 */
const sent = (standIn: StandIn) =>
  standIn.log
    .to('submit-question/', 'POST')
    .map(({ body }) => body as { questionId: string; urlAudio: string });

// Granted for the whole file, so that no prompt holds up a recording. The group at the end takes
// it back.
test.use({ permissions: ['microphone'] });

test('from the skills through a whole part to its marks', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  await command(page, 'navigate', 'IeltsRoutes', { screen: 'ListPracticeIelts', params: {} });
  await button(page, 'Speaking AI Practice').click();
  await card(page, 'School life').getByRole('button', { name: 'Start' }).click();

  // A locator is looked up anew at each use, so this one still works after leaving the screen and
  // coming back to it.
  const part = card(page, 'Part 1: About you');
  await expectSeen(part);
  await shot(page, 'speaking-parts');
  await part.getByRole('button', { name: 'Start' }).click();
  await expectSeen(ask(page).getByText('What do you like about your school?'));
  await expectSeen(button(page, 'Record'));
  await shot(page, 'speaking-ready');
  await button(page, 'Model Answer').click();
  await expectSeen(page.getByText('I like the garden behind it', { exact: false }));
  await shot(page, 'speaking-model-answer');
  await record(page);
  await shot(page, 'speaking-recording');
  await button(page, 'Stop recording').click();
  await expectSeen(button(page, 'Submit'));
  await shot(page, 'speaking-recorded');
  await button(page, 'Play').click();
  await button(page, 'Submit').click();
  await expectSeen(page.getByRole('img', { name: 'Completed' }));
  await page.waitForTimeout(1_200);
  await shot(page, 'speaking-completed');

  // "Continue" knows what the cards don't: they keep the states of their opening.
  await button(page, 'Quay lại').click();
  // The card still says "Start" although one question is done, and yet the second question must
  // open.
  await part.getByRole('button', { name: 'Start' }).click();
  await expectSeen(ask(page).getByText('How do you get to school?'));
  // A ratio of 1 asks for the whole picture within the viewport, not just an edge of it.
  await expect(ask(page).getByRole('img')).toBeInViewport({ ratio: 1 });
  await shot(page, 'speaking-picture');
  await answer(page);
  await button(page, 'Submit').click();
  await expectSeen(page.getByRole('img', { name: 'Completed' }));
  // Compares the complete list, so it also fails if an answer was sent twice or out of order.
  expect(sent(standIn).map(({ questionId }) => questionId)).toEqual(['SP-1.1.1', 'SP-1.1.2']);
  // Two different addresses: the second recording must not be sent under the first one's.
  expect(new Set(sent(standIn).map(({ urlAudio }) => urlAudio)).size).toBe(2);

  // Once back to the parts and once more to the list of practices. Entering again from there loads
  // the cards anew, which is why they now say "Continue" and "Results".
  await button(page, 'Quay lại').click();
  await button(page, 'Quay lại').click();
  await card(page, 'School life').getByRole('button', { name: 'Continue' }).click();
  await part.getByRole('button', { name: 'Results' }).click();
  await expectSeen(page.getByText('Congratulations! You did an excellent job!'));
  await page.waitForTimeout(1_200);
  await shot(page, 'speaking-marks');
  await button(page, 'Question 2').click();
  await expectSeen(ask(page).getByText('How do you get to school?'));
  await shot(page, 'speaking-result-question');
});

test('finished practices lead to the marks of their parts', async ({ page, standIn }) => {
  // One entry for each question: two in part 1, one in part 2, two in part 3, with keys like "1009
  // SP-1.1.1". They are in place before the app loads the list, so the practice counts as finished
  // without a recording.
  for (const step of ['1.1', '1.2', '2.1', '3.1', '3.2']) {
    standIn.db.spokenAnswers.set(`1009 SP-1.${step}`, step);
  }
  await signIn(page, 'lop9');
  await command(page, 'navigate', 'IeltsRoutes', {
    screen: 'ListPracticeIeltsSkill',
    params: { id: '6' },
  });
  await card(page, 'School life').getByRole('button', { name: 'View result' }).click();
  await card(page, 'Part 2: Your turn').getByRole('button', { name: 'Results' }).click();
  await expectSeen(page.getByText('Congratulations! You did an excellent job!'));
});

test('an answer goes to its own part, however quickly two parts were tapped', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  await openPractice(page, 'SP-1');
  const start = (name: string) => card(page, name).getByRole('button', { name: 'Start' });
  // A handle holds on to this very element, whereas a locator would be looked up again after the
  // screen has changed. It has to be fetched before the first tap.
  const second = await start('Part 2: Your turn').elementHandle();
  await start('Part 1: About you').click();
  await expectSeen(button(page, 'Record'));
  // On a slow phone the cards still stand there while the next screen comes.
  await second?.evaluate(found => (found as HTMLElement).click());
  // Recorded after both taps, so a second tap that took effect would show up in the answer's ids.
  await answer(page);
  await button(page, 'Submit').click();
  await expectSeen(page.getByRole('img', { name: 'Completed' }));
  // The array must match in length too: one answer, for part 1, and none for the part tapped
  // second.
  expect(sent(standIn)).toMatchObject([{ questionId: 'SP-1.1.1', partIndex: 1 }]);
});

test('sounds and films of both services', { tag: '@tablet' }, async ({ page }) => {
  await signIn(page, 'lop9');
  await openPractice(page, 'SP-1');
  await card(page, 'Part 3: Discussion').getByRole('button', { name: 'Start' }).click();
  await expectSeen(page.getByText('Audio', { exact: true }));
  await shot(page, 'speaking-sound');
  await button(page, 'Question 2').click();
  // One part mixes its media: the first question has a sound, the second a film. Just the
  // beginning of the film's text is checked.
  await expectSeen(film(page).getByText(/^YouTube: M7lc/));
  await shot(page, 'speaking-youtube');
  await openPractice(page, 'SP-2');
  await shot(page, 'speaking-parts-begun');
  // "Continue" because this practice comes with some answers already given, unlike the one above.
  await card(page, 'Part 3: Discussion').getByRole('button', { name: 'Continue' }).click();
  await expectSeen(film(page).getByText(/^Vimeo: 76979/));
  await shot(page, 'speaking-vimeo');
});

test.describe('without a microphone', () => {
  // An empty list replaces the file's setting for this group, so the browser refuses the
  // microphone.
  test.use({ permissions: [] });

  test('a refusal is explained, and nothing seems to run', async ({ page }) => {
    await signIn(page, 'lop9');
    await openPractice(page, 'SP-1');
    await card(page, 'Part 1: About you').getByRole('button', { name: 'Start' }).click();
    await button(page, 'Record').click();
    await expectSeen(page.getByText('Yêu cầu cấp quyền truy cập micro!'));
    await shot(page, 'speaking-refused');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Đóng' }).click();
    // The button must be back at "Record". If it still said "Stop recording", the pupil would
    // believe that a recording was running.
    await expectSeen(button(page, 'Record'));
  });
});
