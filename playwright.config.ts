import { defineConfig, devices } from '@playwright/test'
import { findChromium } from './flows/chromium'

process.env.TZ = 'Asia/Seoul'

export default defineConfig({
  testDir: 'flows',
  testMatch: '**/*.flow.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A busy machine may miss a short-lived toast; what is broken fails twice.
  retries: 1,
  workers: process.env.CI ? '75%' : '50%',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    locale: 'ko-KR',
    timezoneId: 'Asia/Seoul',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: findChromium() },
  },
})
