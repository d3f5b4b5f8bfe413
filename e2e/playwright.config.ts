import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: './journeys',
  outputDir: '../test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['list'], ['./secondTries.ts']],
  workers: process.env.CI ? 4 : undefined,
  // Long enough for a busy machine, which takes long to draw the map. A test that passes doesn't
  // wait for the whole of it.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  // A machine that is too busy loses a touch now and then. `secondTries.ts` names what passed only later.
  retries: 1,
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'en-CA',
    timezoneId: 'America/Toronto',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH,
      // Draws the map without a graphics card.
      args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
    },
  },
})
