/** From the shelf to the tests of a mock exam, in every state that a test can have. */
import type { Page } from '@playwright/test';
import { expect, expectSeen, shot, signIn, test } from './support.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

test('a tap tells how a test stands, or opens it', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  await signIn(page, 'lop9');
  await page.getByRole('tab', { name: 'Tự học', exact: true }).click();
  await button(page, /^Thi thử/).click();
  await expectSeen(button(page, 'Thi thử cuối học kì I'));
  await shot(page, 'mock-exams');
  await button(page, 'Thi thử cuối học kì I').click();
  await expectSeen(page.getByText('Kết thúc sau :').first());
  await shot(page, 'mock-exam-tests');

  const says = async (name: string, text: string | RegExp) => {
    await button(page, `Môn ${name}`).click();
    await expectSeen(page.getByRole('alertdialog').getByText(text));
    await button(page, 'OK').click();
  };
  await says('Vật lí', 'Bài thi đang được chấm điểm');
  await says('Hóa học', /^Thời gian bắt đầu làm bài kiểm tra còn [0-3] phút$/);
  await says('Sinh học', /^Hi em! Chuẩn \d\d:\d\d/);
  await button(page, 'Môn Lịch sử').click();
  await expectSeen(page.getByText('Hãy tiếp tục ôn luyện cho những bài thi sắp tới nhé !'));
  await shot(page, 'mock-exam-over');
  await button(page, 'Đóng').click();
  // The notice gives the focus back when it has faded out: the list may not jump back for it.
  await button(page, 'Môn Toán').scrollIntoViewIfNeeded();
  await expect(button(page, 'Môn Lịch sử')).toBeFocused();
  await expect(button(page, 'Môn Toán')).toBeInViewport({ ratio: 1 });
  await button(page, 'Môn Toán').click();
  await expectSeen(button(page, 'Bắt đầu'));
  expect(standIn.log.to('exam/test/info')).toHaveLength(1);
});
