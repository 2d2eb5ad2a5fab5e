import { expect, read, test } from './support.ts';

test.use({
  ownPage: true,
  launchOptions: [
    async ({ launchOptions }, use) => {
      // Debian's Chromium speaks English alone. So its boxes speak the page's language, as on a pupil's phone.
      const flag = '--enable-blink-features=LangAttributeAwareFormControlUI';
      await use({ ...launchOptions, args: [...(launchOptions.args ?? []), flag] });
    },
    { scope: 'worker' },
  ],
});

for (const locale of ['vi-VN', 'en-VN']) {
  test.describe(() => {
    test.use({ locale });

    test(`a Vietnamese box keeps its number before a last sign, with ${locale}`, async ({
      page,
      open,
    }) => {
      const { frames } = await open('template13');
      const box = page.getByRole('spinbutton');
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
