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

test('a lesson written elsewhere shows its icons, signs and pictures', async ({
  page,
  pages,
  open,
}) => {
  const drawn = `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="300"/>`;
  await page.route('http://images.example/*', route => route.abort());
  await page.route('https://images.example/*', route =>
    route.fulfill({ contentType: 'image/svg+xml', body: drawn }),
  );
  const text = pages.samples.lessonFromElsewhere?.question.content;
  const pictures = ['http:', ''].map(
    scheme => `<img src="${scheme}//images.example/old.png" style="width:900px;height:300px">`,
  );
  await open('lessonFromElsewhere', { question: { content: text + pictures.join('') } });
  await expect(page.getByText('Trà sữa giá 5$')).toBeVisible();
  await expect(page.locator('.MathJax')).toHaveCount(6);
  // What the library doesn't know stands there as written, in red.
  await expect(page.locator('.MathJax', { hasText: '\\' })).toHaveCount(0);
  await expect(page.locator('.MathJax_Error, .noError')).toHaveCount(0);
  const icon = page.locator('.fa-hand-o-right');
  await expect
    .poll(() => icon.evaluate(one => getComputedStyle(one, '::before').content))
    .toBe('"\uf0a4"');
  for (const shown of await page.locator('img').all()) {
    await expect
      .poll(() => shown.evaluate((one: HTMLImageElement) => one.width / one.height))
      .toBeCloseTo(3, 1);
    await expect(shown).toHaveAttribute('src', 'https://images.example/old.png');
  }
});
