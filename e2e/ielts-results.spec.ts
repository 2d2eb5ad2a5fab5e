/** What became of IELTS practices and mock tests. */
import type { FrameLocator, Page } from '@playwright/test';
import { command, expect, expectSeen, home, shot, signIn, test } from './support.ts';

const open = (page: Page, screen: string, params: object) =>
  command(page, 'navigate', 'IeltsRoutes', { screen, params });
/**
 * Strings match loosely, as part of a name and regardless of case, so "Question 4" would also find
 * "Question 40".
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const frame = (page: Page, id: string): FrameLocator => page.getByTestId(id).frameLocator('iframe');

test('bands of a mock test, its answers part by part, the teacher’s words', {
  tag: '@tablet',
}, async ({ page }) => {
  await signIn(page, 'lop9');
  await open(page, 'ResultExamIeltsDashboard', { ieltsId: 'starter-2' });
  // Bands come in halves: 5.5 or 6.0 fits the pattern, 5.3 doesn't.
  await expectSeen(button(page, /^LISTENING - Your band score \d\.[05]\/ 9\.0$/));
  await expect(page.getByText('Không có dữ liệu')).toBeHidden();
  await shot(page, 'ielts-bands');

  // Anchored at both ends, because each skill's button also contains the words "band score".
  await button(page, /^Band score$/).click();
  await expectSeen(page.getByText('Extremely Limited'));
  await shot(page, 'ielts-band-table');
  await page.getByText('Extremely Limited').click();
  await expect(page.getByText('Extremely Limited')).toBeHidden();

  const writing = button(page, /^WRITING/);
  await writing.scrollIntoViewIfNeeded();
  // Bringing the button into view isn't enough for the marks and remarks below it, so the page is
  // moved on by hand.
  await page.mouse.wheel(0, 500);
  await expect(page.getByText('5.5 / 9.0')).toBeVisible();
  await expect(page.getByText('compare the years', { exact: false })).toBeVisible();
  await shot(page, 'ielts-writing-marks');

  await button(page, 'View detail').first().click();
  const marks = frame(page, 'ielts-page');
  await expectSeen(marks.getByText('Question 1-4'));
  await shot(page, 'ielts-marked-part');
  await button(page, 'Question 37').click();
  await expectSeen(marks.getByText('Question 36-38'));
  // The targets are counted from 0, so question 37 has index 36. Being in the viewport matters:
  // the part must have scrolled to the question, not merely loaded it.
  await expect(marks.locator('.scrollToIndex-36')).toBeInViewport();
  // A tap on a wrong answer reveals the right one.
  await marks.locator('.uncorrect-answer').last().click();
  await expectSeen(marks.getByText(/^Answer: /));
  await shot(page, 'ielts-marked-part-4');
  await button(page, 'Question 40').click();
  await expect(marks.locator('.scrollToIndex-39')).toBeInViewport();
});

test('marked practices', { tag: '@tablet' }, async ({ page }) => {
  await signIn(page, 'lop9');
  // The kind of practice decides the frame: type 2 shows its questions in "ielts-page", type 3 the
  // pupil's text in "ielts-essay".
  await open(page, 'ResultPracticeIetls', { idType: '2', idPracetice: 'LT-2-3' });
  await expectSeen(frame(page, 'ielts-page').locator('.question-wrap-0'));
  await shot(page, 'ielts-marked-reading');
  await open(page, 'ResultPracticeIetls', { idType: '3', idPracetice: 'LT-3-3' });
  await expectSeen(frame(page, 'ielts-essay').getByText('Your Writing'));
  await shot(page, 'ielts-marked-writing');
});

test('a dead line can be tried again, and a late reply shows under no other test', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  const done = '/main/api/ielts/detail/done/';
  // Has no count, so it holds until it is cleared. The button to load again must therefore work
  // once the line is back.
  standIn.faults.add({ path: `${done}starter-2`, drop: 'request' });
  await open(page, 'ResultExamIeltsDashboard', { ieltsId: 'starter-2' });
  await expectSeen(button(page, 'Tải lại dữ liệu'));
  await expectSeen(page.getByText('Không có dữ liệu'));
  await shot(page, 'ielts-bands-failed');
  standIn.faults.clear();
  await button(page, 'Tải lại dữ liệu').click();
  await expectSeen(button(page, /^LISTENING/));
  await expectSeen(page.getByText('Mock test 2'));

  // Just the first test is delayed; the second one's reply can overtake it.
  standIn.faults.add({ path: `${done}starter-2`, delay: 2_000 });
  // Starts the app afresh, as the result of this test was already shown above.
  await page.reload();
  await expect(home(page)).toBeVisible();
  await open(page, 'ResultExamIeltsDashboard', { ieltsId: 'starter-2' });
  // Follows at once, while the reply for "starter-2" is still held back.
  await open(page, 'ResultExamIeltsDashboard', { ieltsId: 'starter-3' });
  await expectSeen(page.getByText('Mock test 3'));
  // Reading is under way, writing isn't begun.
  await expect(button(page, /^(READING|WRITING)/)).toHaveCount(0);
  // Absence proves nothing until the late reply is out. The log shows when it was sent, and the
  // short pause gives the page time to show it by mistake.
  await expect.poll(() => standIn.log.to('done/starter-2').at(-1)?.status).toBe(200);
  await page.waitForTimeout(300);
  await expect(page.getByText('Mock test 2')).toHaveCount(0);
});

test('HTML that a pupil types into an essay runs nowhere', async ({ page }) => {
  // Two ways to run code: an image that fails to load, and a script element. The essay is shown in
  // an iframe, so "parent" is the window of the app, where a mark would be left.
  const hostile = '<p>Mine</p><img src=x onerror="parent.ran = 1"><script>parent.ran = 1</script>';
  await signIn(page, 'lop9');
  await open(page, 'PraceticeIeltsPlaying', { idType: '3', idPracetice: 'LT-3-1' });
  await page.getByRole('textbox').fill(hostile);
  await button(page, 'Submit').click();
  await expectSeen(page.getByText('Submit Successfully'));
  await button(page, 'OK').click();
  await open(page, 'ResultPracticeIetls', { idType: '3', idPracetice: 'LT-3-1' });
  const essay = frame(page, 'ielts-essay');
  // The paragraph has to be visible first. On an empty frame the two checks below would pass
  // without meaning anything.
  await expectSeen(essay.getByText('Mine'));
  await expect(essay.locator('[onerror]')).toHaveCount(0);
  // Reads the mark in the app's own window; undefined means that neither of the two ways ran.
  expect(await page.evaluate('window.ran')).toBeUndefined();
});
