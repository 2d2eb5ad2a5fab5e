import { defineConfig } from '@playwright/test';
import { browserFlags, findBrowser } from './tools/lib/browser.ts';

const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

export default defineConfig<{ intoWaitingPage: boolean }>({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: process.env.CI ? '75%' : '50%',
  forbidOnly: Boolean(process.env.CI),
  // Other work on the same machine can starve a browser; what needed a second run is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  timeout: 120_000,
  // Generous: a busy machine is no fault of the app.
  expect: { timeout: 15_000 },
  reporter: 'list',
  use: {
    baseURL: 'http://localhost:4010',
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    screenshot: 'only-on-failure',
    trace: process.env.CI ? 'off' : 'retain-on-failure',
    launchOptions: {
      executablePath: findBrowser(),
      // Pages that may use the microphone hear a beep each second.
      args: [...browserFlags, '--use-fake-device-for-media-stream'],
    },
  },
  projects: [
    { name: 'phone', use: phone },
    {
      name: 'waiting',
      // Lessons have other settings for formulas: they are always opened.
      testMatch: /question-pages\/(?!lessons).*\.spec/,
      use: { ...phone, intoWaitingPage: true },
    },
    {
      name: 'tablet',
      // Only roads past screens that look different there: all else would be tested twice.
      grep: /@tablet/,
      use: { viewport: { width: 820, height: 1180 }, hasTouch: true },
    },
    // iPhones show question pages in this engine. Only for who asks: not every machine can have it.
    ...(process.env.WEBKIT
      ? [
          {
            name: 'webkit',
            testMatch: /question-pages\/.*\.spec/,
            use: { ...phone, browserName: 'webkit' as const, launchOptions: {} },
          },
        ]
      : []),
  ],
});
