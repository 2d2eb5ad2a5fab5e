import { expect, read, test } from './support.ts';

test.use({
  ownPage: true,
  launchOptions: [
    async ({ launchOptions }, use) => {
      // Debian's Chromium speaks English alone. So its boxes speak the page's language, as on a pupil's phone.
      const flag = '--enable-blink-features=LangAttributeAwareFormControlUI';
      // Keeps the arguments that are already set and adds the flag to them.
      await use({ ...launchOptions, args: [...(launchOptions.args ?? []), flag] });
    },
    { scope: 'worker' },
  ],
});

/** WebKit tells `beforeinput` also of what a page puts in. */
const AS_WEBKIT = `
  const run = document.execCommand.bind(document);
  document.execCommand = (command, _, data = null) => {
    const told = new InputEvent('beforeinput', { data, bubbles: true, cancelable: true });
    return document.activeElement.dispatchEvent(told) && run(command, false, data);
  };`;

for (const [locale, engine, change] of [
  ['vi-VN', 'Chromium', ''],
  ['en-VN', 'Chromium', ''],
  ['en-VN', 'WebKit', AS_WEBKIT],
] as const) {
  test.describe(() => {
    test.use({ locale });

    test(`a Vietnamese box keeps its number before a last sign, with ${locale} in ${engine}`, async ({
      page,
      open,
    }) => {
      const { frames } = await open('template13');
      await page.evaluate(change);
      const box = page.getByRole('spinbutton');
      // A sign without digits behind it is dropped, and a comma becomes a dot: "6," gives "6" and
      // ",5" gives ".5".
      for (const typed of ['5.', '6,', '0.5', '0,7', ',5']) {
        await box.fill('');
        await box.pressSequentially(typed);
        await box.blur();
      }
      await expect
        .poll(() => read(frames).map(([, value]) => value))
        .toEqual(['5', '6', '0.5', '0.7', '.5'].map(number => ({ dataOptionText: [number] })));
    });
  });
}

test('a wheel moves the page and leaves a typed number as it is', async ({ page, open }) => {
  const { frames } = await open('template13');
  const box = page.getByRole('spinbutton');
  await box.fill('12');
  await box.hover();
  // A focused number box can change its value by the wheel. It has to lose focus, and 12 must be
  // what was sent last.
  for (const way of [100, 100, -100]) await page.mouse.wheel(0, way);
  await expect(box).not.toBeFocused();
  await expect(box).toHaveValue('12');
  expect(read(frames).at(-1)).toEqual(['SendAnswer', { dataOptionText: ['12'] }]);
});
