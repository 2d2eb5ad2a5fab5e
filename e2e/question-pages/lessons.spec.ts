import { expect, test } from './support.ts';

test('a lesson tells money from formulas, and gives its large ones a line', async ({
  page,
  open,
}) => {
  await open('lesson');
  await expect(page.locator('.MathJax')).toHaveCount(2);
  await expect(page.locator('.MathJax_Display')).toHaveText(/S/);
  await expect(page.getByText('từ 5$ đến 6$')).toBeVisible();
});
