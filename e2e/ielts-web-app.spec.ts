/** IELTS pages of the web app: what the school gave, and the pages of a mock test. */
import type { Page } from '@playwright/test';
import {
  command,
  expect,
  expectSeen,
  fillSignIn,
  openSignIn,
  passwordField,
  shot,
  signIn,
  test,
} from './support.ts';

/**
 * Takes the last match in document order, since Playwright refuses to click a locator that finds
 * two elements, and two groups may carry one name.
 */
const card = (page: Page, name: string) => page.getByRole('group', { name }).last();
/**
 * What the web app draws lies in an iframe, which locators on the page itself don't reach. The
 * frame is looked up at each use, so this also works after the page was closed and opened again.
 */
const frame = (page: Page) => page.getByTestId('web-app').frameLocator('iframe');
const back = (page: Page) => page.getByRole('button', { name: 'Quay lại' }).last();
const dialog = (page: Page) => page.getByRole('alertdialog');
const READING = 'Reading: Rice terraces';

test('an assignment begun, left with a warning, handed in and left without one', {
  tag: '@tablet',
}, async ({ page, standIn }) => {
  await signIn(page, 'truong9');
  await command(page, 'navigate', 'IeltsMission');
  // A locator is resolved at each use: this one constant serves while the card's button goes from
  // "Start" to "Continue" and "View result".
  const reading = card(page, READING);
  await expectSeen(reading);
  await shot(page, 'ielts-assignments');
  await reading.getByRole('button', { name: 'Start' }).click();
  await shot(page, 'ielts-assignment-cover');
  await expectSeen(frame(page).getByText('Rice terraces of the north').first());
  await expect(frame(page).getByText('Velmora trên web')).toBeHidden();
  await shot(page, 'ielts-assignment');
  expect(standIn.log.to('student/start/bt-1')).toHaveLength(1);

  // The phone's own button does nothing here.
  await command(page, 'pressBack');
  await back(page).click();
  await expectSeen(dialog(page).getByText(/^Bạn vẫn chưa nộp bài/));
  await shot(page, 'ielts-assignment-warning');
  // "Không" keeps the pupil on the page, which the next line checks; "Có" below leaves it with the
  // work still open.
  await dialog(page).getByRole('button', { name: 'Không' }).click();
  await expectSeen(frame(page).getByText('Rice terraces of the north').first());
  await back(page).click();
  await dialog(page).getByRole('button', { name: 'Có' }).click();

  await reading.getByRole('button', { name: 'Continue' }).click();
  await frame(page).getByRole('button', { name: 'Submit' }).click();
  await expectSeen(frame(page).getByText('Your work is in'));
  await page.waitForTimeout(1_000);
  await shot(page, 'ielts-assignment-result');
  // No warning is answered here, unlike before the work was handed in: one press must lead
  // straight to the card.
  await back(page).click();
  await reading.getByRole('button', { name: 'View result' }).click();
  await expectSeen(frame(page).getByText('Your work is in'));
  await back(page).click();
  await expectSeen(reading.getByText('Completed'));

  await card(page, 'Mock test 1').getByRole('button', { name: 'Start' }).click();
  await expectSeen(frame(page).getByText('You can borrow five books', { exact: false }));
});

test('the pages of a mock test, which nothing opens yet', { tag: '@tablet' }, async ({ page }) => {
  await signIn(page, 'lop9');
  await command(page, 'navigate', 'IeltsPlaying', { ieltsId: 'starter-1', type: 2 });
  await expectSeen(frame(page).getByText('Rice terraces of the north').first());
  await shot(page, 'ielts-web-test');
  // Here the phone's button asks before leaving, while in an assignment it does nothing.
  await command(page, 'pressBack');
  await expectSeen(dialog(page).getByText('Bạn có chắc chắn muốn rời khỏi phòng thi?'));
  await dialog(page).getByRole('button', { name: 'Có' }).click();
  // A count of zero asks for more than being hidden: the frame must be gone from the document.
  await expect(page.getByTestId('web-app')).toHaveCount(0);
  await command(page, 'navigate', 'IeltsExamResult', { ieltsId: 'starter-1' });
  await expectSeen(frame(page).getByText('Your work is in'));
  await shot(page, 'ielts-web-result');
});

test('a page that never comes can be left', async ({ page, standIn }) => {
  standIn.faults.add({ path: '/web/school/*', drop: 'request' });
  await signIn(page, 'truong9');
  await command(page, 'navigate', 'IeltsMission');
  await card(page, READING).getByRole('button', { name: 'Start' }).click();
  // The heading is looked for outside the frame, so it can be seen although the page inside
  // doesn't load.
  await expectSeen(page.getByRole('heading', { name: READING }).last());
  await page.waitForTimeout(3_000);
  await shot(page, 'ielts-assignment-dead');
  await back(page).click();
  await expectSeen(card(page, READING));
});

test('a browser that shields the page from scripts signs it in by its address', async ({
  page,
  standIn,
}) => {
  // As under `npm start`: the app has another origin than the web app.
  await openSignIn(page, standIn.url);
  await fillSignIn(page, 'truong9');
  // The hidden password field marks the end of signing in; the navigation below needs a signed-in
  // app.
  await expect(passwordField(page)).toBeHidden();
  await command(page, 'navigate', 'IeltsMission');
  await card(page, READING).getByRole('button', { name: 'Start' }).click();
  await expectSeen(frame(page).getByText('Rice terraces of the north').first());
});
