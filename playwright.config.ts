import { defineConfig } from '@playwright/test'

// The browser, the back end and the tests share a time zone, so that they agree on the current date.
const timezoneId = 'Asia/Ho_Chi_Minh'
process.env.TZ = timezoneId

export default defineConfig({
  testDir: 'e2e',
  outputDir: '.cache/e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 3,
  forbidOnly: !!process.env.CI,
  // A test may time out on a busy machine. The summary lists each test that passed only when retried.
  retries: 1,
  timeout: 45_000,
  expect: { timeout: 10_000 },
  reporter: process.env.CI ? 'dot' : 'list',
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'en-US',
    timezoneId,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      // Scroll bars take up space, as they do on many desktops.
      ignoreDefaultArgs: ['--hide-scrollbars'],
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--no-first-run',
        // Provide a fake camera and microphone that need no permission.
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
  },
})
