/** At school and on their parents' laptop: a low window, a mouse whose wheel turns one way, no finger. */
import type { Locator, Page } from '@playwright/test';
import { command, expect, expectSeen, home, signIn, test } from './support.ts';

test.use({
  viewport: { width: 1366, height: 648 },
  hasTouch: false,
  contextOptions: { reducedMotion: 'reduce' },
  launchOptions: [
    async ({ launchOptions }, use) =>
      use({ ...launchOptions, ignoreDefaultArgs: ['--hide-scrollbars'] }),
    { scope: 'worker' },
  ],
});

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();

/** The row that the element lies in, its bar, and how much of it lies further right. */
const rowOf = (part: Locator) =>
  part.evaluate(element => {
    let row = element.parentElement;
    while (row && row.scrollWidth <= row.clientWidth) row = row.parentElement;
    if (!row) throw new Error('Nothing goes on at the right');
    const { left, right, bottom } = row.getBoundingClientRect();
    const height = (row as HTMLElement).offsetHeight - row.clientHeight;
    const rest = row.scrollWidth - row.clientWidth - row.scrollLeft;
    return { left, right, middle: bottom - height / 2, height, rest };
  });

const ROWS: [name: string, open: (page: Page) => Promise<Locator>][] = [
  [
    'the questions of an IELTS listening',
    async page => {
      // Ten of them need a narrower window than forty.
      await page.setViewportSize({ width: 400, height: 648 });
      await command(page, 'navigate', 'IeltsRoutes', {
        screen: 'PraceticeIeltsPlaying',
        params: { idType: '1', idPracetice: 'LT-1-1' },
      });
      return button(page, 'Question 1');
    },
  ],
  [
    'the learning chart',
    async page => {
      await command(page, 'navigate', 'LearningChart', { statusbar: 'light-content' });
      return page.getByRole('img', { name: /%/ });
    },
  ],
  [
    'the courses of Velmora Plus',
    async page => {
      await page.getByRole('tab', { name: 'Velmora Plus' }).click();
      const course = button(page, 'Ghi chép thông minh');
      await course.scrollIntoViewIfNeeded();
      return course;
    },
  ],
];

for (const [name, open] of ROWS) {
  test(`a mouse reaches the end of ${name}`, async ({ page }) => {
    await signIn(page, 'lop9');
    await expectSeen(home(page));
    const part = await open(page);
    await expectSeen(part);
    const { left, right, middle, height } = await rowOf(part);
    expect(height).toBeGreaterThan(0);
    await page.mouse.move(left + 40, middle);
    await page.mouse.down();
    await page.mouse.move(right, middle, { steps: 5 });
    await page.mouse.up();
    await expect.poll(async () => (await rowOf(part)).rest).toBeLessThan(2);
  });
}

const leavesRoom = async ({ page }: { page: Page }) => {
  await signIn(page, 'lop9');
  await expectSeen(home(page));
  const code = 'TOAN-C9-1';
  await command(page, 'navigate', 'LectureDetail', { flashcardId: code, codeKnowledge: code });
  await expectSeen(button(page, 'Phương trình bậc hai một ẩn'));
};
test('a film leaves room for what stands below it', leavesRoom);
test.describe('a tablet on its side', () => {
  test.use({ viewport: { width: 1180, height: 700 }, hasTouch: true, isMobile: true });
  test('has room below a film, too', leavesRoom);
});

test('letters are as large in a low window as in a higher one', async ({ page }) => {
  await signIn(page, 'lop9');
  const size = () => home(page).evaluate(text => getComputedStyle(text).fontSize);
  const usual = await size();
  await page.setViewportSize({ width: 1366, height: 553 });
  await page.reload();
  expect(await size()).toBe(usual);
});

test('a school exam can be taken without a microphone', async ({ page }) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () =>
      Promise.reject(new DOMException('Requested device not found', 'NotFoundError'));
  });
  await page.route('**/speed-test*', route => route.fulfill({ body: 'x' }));
  await signIn(page, 'truong9');
  await page.getByRole('tab', { name: 'Cuộc thi' }).click();
  await button(page, 'Khảo sát chất lượng giữa học kì I').click();
  await button(page, 'Bài thi môn Ngữ văn').click();
  await expect(button(page, 'Tiếp tục')).toBeEnabled();
});
