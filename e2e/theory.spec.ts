/** A subject's theory, lectures, and tests to practise for contests. */
import type { Page } from '@playwright/test';
import {
  command,
  expect,
  expectSeen,
  home,
  QUESTION,
  question,
  shot,
  signIn,
  signOut,
  test,
} from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
/** The player of the video service, inside the page that we build round it. */
const player = (page: Page) => page.frameLocator(QUESTION).last().frameLocator('iframe');
const pick = async (page: Page, name: RegExp) => {
  await button(page, 'Mở danh sách').click();
  await page.getByRole('menuitem', { name }).click();
};

const LESSON = {
  topicId: 'TOAN-C9-1',
  subTopicId: 'TOAN-C9-1-1',
  idDataTopic: 'TOAN-C9-1-1-1',
  dataTopics: ['Video', 'Bài đọc', 'Đọc và xem'].map((title, place) => ({
    id: `TOAN-C9-1-1-${place + 1}`,
    title,
  })),
};

test('from the shelf to a video with a comment, and on to the next lesson', {
  tag: '@tablet',
}, async ({ page, standIn }) => {
  await signIn(page, 'lop9');
  await page.getByRole('tab', { name: 'Tự học', exact: true }).click();
  await button(page, /^Lý thuyết/).click();
  await expectSeen(button(page, 'Tin học'));
  await shot(page, 'theory-subjects');
  await button(page, 'Toán').last().click();
  await expectSeen(button(page, 'Đường tròn'));
  await shot(page, 'theory-course');
  await button(page, 'Phương trình bậc hai một ẩn').click();
  await button(page, 'Khái niệm').click();
  await expectSeen(button(page, /^- Bài đọc/));
  await shot(page, 'theory-topics');
  await button(page, /^- Video/).click();

  await expectSeen(player(page).getByText('vmToan09A01'));
  await page.getByLabel('Bình luận', { exact: true }).fill('<b onclick="x()">Hay</b> quá ạ!');
  await button(page, 'Gửi bình luận').click();
  await expectSeen(page.getByText('<b onclick="x()">Hay</b> quá ạ!'));
  await expect(page.getByLabel('Bình luận', { exact: true })).toHaveValue('');
  await shot(page, 'theory-video');
  // Another pupil's client let HTML through: nothing of it runs here.
  await expect(page).toHaveTitle('Velmora');

  await pick(page, /^Bài đọc/);
  const text = question(page).getByText('Công thức nghiệm');
  await expectSeen(text);
  await expect(question(page).locator('.MathJax_Display')).toHaveCount(3);
  await expect(question(page).getByText('giá 5$')).toBeVisible();
  await shot(page, 'theory-page');

  await pick(page, /^Đọc và xem/);
  const onTheWeb = question(page).getByRole('link', { name: 'Bài này trên web' });
  await expect(onTheWeb).toBeVisible();
  await expect(player(page).getByText('vmToan09A01')).toBeVisible();
  const pages = page.context().pages().length;
  await onTheWeb.click();
  await page.waitForTimeout(500);
  expect(page.context().pages()).toHaveLength(pages);
  await shot(page, 'theory-framed');

  await button(page, 'Quay lại').last().click();
  await expectSeen(button(page, /^- Video/));
  expect(standIn.log.to('create-comment', 'POST')).toHaveLength(1);
});

test('a slow or dead line neither mixes up lessons nor loses a comment', async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  const detail = `/main/api/video-course/detail-video-topic/TOAN-C9-1/TOAN-C9-1-1`;
  standIn.faults.add({ path: `${detail}/*-2`, delay: 2_500 });
  await command(page, 'navigate', 'VideoAndTheoryPlayer', LESSON);
  await expectSeen(player(page).getByText('vmToan09A01'));

  await page.context().setOffline(true);
  const field = page.getByLabel('Bình luận', { exact: true });
  await field.fill('Em chưa hiểu phút thứ hai');
  await button(page, 'Gửi bình luận').click();
  await expect(field).toHaveValue('Em chưa hiểu phút thứ hai');
  await page.context().setOffline(false);
  await button(page, 'Gửi bình luận').click();
  await expectSeen(page.getByText('Em chưa hiểu phút thứ hai'));

  // Two picks, as fast as a finger can: the first one's reply would come last.
  await pick(page, /^Bài đọc/);
  await pick(page, /^Đọc và xem/);
  await expectSeen(page.getByRole('heading', { name: /^Đọc và xem/ }));
  await page.waitForTimeout(3_000);
  await expect(page.getByRole('heading', { name: /^Đọc và xem/ })).toBeVisible();

  await page.context().setOffline(true);
  await pick(page, /^Video/);
  await expectSeen(page.getByText('No data video'));
  await page.context().setOffline(false);
  await button(page, 'Tải lại dữ liệu').first().click();
  await expectSeen(player(page).getByText('vmToan09A01'));
});

test('what one pupil was writing isn’t there for the next one on this phone', async ({ page }) => {
  await signIn(page, 'lop9');
  await command(page, 'navigate', 'VideoAndTheoryPlayer', LESSON);
  await page.getByLabel('Bình luận', { exact: true }).fill('Chưa gửi');
  await button(page, 'Quay lại').last().click();
  await expectSeen(home(page));
  await signOut(page);
  await signIn(page, 'lop3');
  await command(page, 'navigate', 'TheoryListSubject', {});
  await expectSeen(button(page, 'Tiếng Việt').last());
  await command(page, 'navigate', 'VideoAndTheoryPlayer', LESSON);
  await expect(page.getByLabel('Bình luận', { exact: true })).toHaveValue('');
});

test('a lecture, and another one that starts by itself', { tag: '@tablet' }, async ({ page }) => {
  await signIn(page, 'lop9');
  const params = { flashcardId: 'TOAN-C9-1', codeKnowledge: 'TOAN-C9-1', title: 'Bài giảng' };
  await command(page, 'navigate', 'LectureDetail', params);
  await expectSeen(player(page).getByText('vmToan09A01'));
  await expectSeen(button(page, 'Hệ hai phương trình bậc nhất'));
  await shot(page, 'lecture');
  const film = player(page).locator('video');
  // It lasts six seconds: a busy machine may look only when it's over.
  const time = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  expect(await time()).toBe(0);
  await button(page, 'Hệ hai phương trình bậc nhất').click();
  await expectSeen(player(page).getByText('vmToan09A02'));
  await expect.poll(time).toBeGreaterThan(0);
  // The phone's own button only turns the phone upright.
  await command(page, 'pressBack');
  await expectSeen(player(page).getByText('vmToan09A02'));
  await button(page, 'Quay lại').last().click();
  await expectSeen(home(page));
});

test('tests for a contest, to the last page, and one of them', { tag: '@tablet' }, async ({
  page,
}) => {
  await signIn(page, 'lop9');
  const params = {
    itemData: { testCategoryId: 'amc' },
    title: 'Tự luyện AMC',
    internationalType: 1,
  };
  await command(page, 'navigate', 'InternalDetail', params);
  await expectSeen(button(page, 'Luyện thi số 1'));
  await shot(page, 'contest-tests');
  const more = button(page, 'Xem thêm');
  await more.click();
  await expect(button(page, 'Luyện thi số 12')).toBeVisible();
  await more.click();
  await expect(more).toBeHidden();
  await button(page, 'Luyện thi số 12').click();
  await expectSeen(button(page, /bắt đầu/i));
  await button(page, /bắt đầu/i).click();
  await expect(question(page).locator('.option').first()).toBeVisible();
});
