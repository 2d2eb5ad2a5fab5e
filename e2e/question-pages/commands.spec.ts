import { expect, read, test } from './support.ts';

test('a choice reaches the app, and the checked answer shows what was right', async ({
  page,
  open,
}) => {
  const { frames, send } = await open('singleChoice');
  await page.tap('.option[value="13"]');
  await page.tap('.option[value="12"]');
  await expect
    .poll(() => read(frames))
    .toEqual([
      ['SendAnswer', { dataOptionId: [13] }],
      ['SendAnswer', { dataOptionId: [12] }],
    ]);
  await expect(page.locator('.option-container-select')).toHaveAttribute('value', '12');

  await send('ShowAnswer', {
    isAnswer: false,
    options: [{ isAnswer: true }, { userSelect: true }, {}, {}],
    explain: 'Vì $\\frac{1}{2}$',
  });
  await expect(page.locator('.option-container-correct')).toHaveAttribute('value', '11');
  await expect(page.locator('.option-container-wrong')).toHaveAttribute('value', '12');
  await expect(page.locator('.option-container-select')).toHaveCount(0);
  await expect(page.locator('.header-container .fa-wrong')).toBeVisible();
  // The page had no formula before: the library comes with the first one.
  await expect(page.locator('#explain .MathJax')).toBeVisible();
});

test('a view-only page sends no answer, even after the app unlocks it', async ({ page, open }) => {
  const { frames, send } = await open('singleChoice', { mode: { typeMarking: 3 } });
  await send('LockAnswer', false);
  await page.tap('.option[value="12"]');
  await expect(page.locator('.option-container-select')).toHaveCount(0);
  expect(frames).toEqual([]);
});

test('a saved answer comes back as it was typed', async ({ page, open }) => {
  const typed = ['it\'s &quot;5&#39;"</div><b>', ''];
  const question = { stepId: 1, typeAnswer: 2, userOptionText: typed };
  await open('singleChoice', { question });
  const read = 'getAttributeData(document.querySelector("#container-fluid")).userOptionText';
  expect(await page.evaluate(read)).toEqual(typed);
});

test('only the app is obeyed, not a page inside the page', async ({ page, open }) => {
  const { send } = await open('singleChoice');
  await page.evaluate(`
    const frame = document.body.appendChild(document.createElement('iframe'));
    const { window: inner } = frame.contentWindow;
    window.dispatchEvent(new MessageEvent('message', { data: 'ToggleExpain---true---undefined', source: inner }));
    window.dispatchEvent(new MessageEvent('message', { data: { key: 'ToggleExpain' } }));
  `);
  await expect(page.locator('#explain')).toBeHidden();
  await send('ToggleExpain', true);
  await expect(page.locator('#explain')).toBeVisible();
});
