import { defineConfig } from '@playwright/test';
import { findBrowser } from './tools/browser.mjs';

const phone = { viewport: { width: 375, height: 812 }, hasTouch: true, isMobile: true };
/** Journeys through the build that has all settings of `.env.connected`. */
const connected = 'connected/*.spec.ts';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 6,
  // A busy machine is slow, not wrong.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  // A fault fails each time, a hiccup of the machine only once.
  retries: process.env.CI ? 2 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_FILE ? [['list'], ['json']] : 'list',
  use: {
    baseURL: `http://localhost:${process.env.APP_PORT}`,
    launchOptions: { executablePath: findBrowser() },
    locale: 'en-US',
    // Each page would load the whole app into its cache; the journey that tests offline use allows it.
    serviceWorkers: 'block',
  },
  projects: [
    { name: 'phone', testIgnore: connected, use: phone },
    {
      name: 'tablet',
      testIgnore: connected,
      grep: /@tablet/,
      use: { viewport: { width: 810, height: 1080 }, hasTouch: true, isMobile: true },
    },
    {
      name: 'connected',
      testMatch: connected,
      use: { ...phone, baseURL: `http://localhost:${process.env.CONNECTED_PORT}` },
    },
  ],
  webServer: [
    { command: 'node tools/serve.mjs 0', wait: { stdout: /localhost:(?<APP_PORT>\d+)/ } },
    {
      command: 'node tools/serve.mjs 0 dist-connected',
      wait: { stdout: /localhost:(?<CONNECTED_PORT>\d+)/ },
    },
  ],
});
