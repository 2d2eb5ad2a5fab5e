import { expect, read, test } from './support.ts';

test('a result shows its marks and its explanation at once, and takes no answer', async ({
  page,
  open,
}) => {
  const { frames } = await open('resultWrong');
  await expect(page.locator('.option-container-wrong')).toContainText('Bạn đã trả lời sai');
  await expect(page.locator('.option-container-correct')).toContainText('Đáp án đúng');
  await expect(page.locator('.header-container .fa-wrong')).toBeVisible();
  await expect(page.locator('#explain')).toBeVisible();
  for (const id of ['explain-statistatic', 'button-explain-container']) {
    await expect(page.locator(`#${id}`)).toBeHidden();
  }
  await page.locator('.option').first().click({ force: true });
  expect(frames).toEqual([]);
});

test('a tapped thumbnail asks for the pupil’s pictures at its place', async ({
  page,
  pages,
  open,
}) => {
  const pictures = ['icon_brain.png', "icon_brain.png?it's"].map(name => `${name}#.png`);
  const question = {
    ...pages.samples.resultEssayExam?.question,
    imageAnswer: [pictures[0], 'a.mp3', pictures[1]],
  };
  const { frames } = await open('resultEssayExam', { question });
  await expect(page.locator('#text-area')).toHaveJSProperty('readOnly', true);
  await page.tap('.box-user-answer img >> nth=1');
  await expect
    .poll(() => read(frames))
    .toEqual([['PreviewImage', { images: pictures.join(','), index: '1' }]]);
});

test('an explanation that repeats the rows marks what is right', async ({ page, pages, open }) => {
  const { question } = pages.samples.template7 ?? {};
  const marked = { userOptionText: ['true'], answerFreeText: ['true', 'false', 'true'] };
  await open('resultWrong', {
    question: { ...question, ...marked, rightAnswer: false, explain: question?.question },
  });
  await expect(page.locator('#explain :checked + label')).toHaveText(['Đ', 'S', 'Đ']);
});

test('a long passage unfolds and folds', async ({ page, open }) => {
  await open('singleChoicePassage');
  const end = page.getByText('nấn ná bên dòng');
  await page.getByText('Xem thêm').tap();
  await expect(end).toBeVisible();
  await expect(page.locator('.content-html-short').first()).toBeHidden();
  await page.getByText('Rút gọn').tap();
  await expect(page.getByText('Xem thêm')).toBeVisible();
  await expect(end).toBeHidden();
});
