import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { chromiumToLaunch } from '../scripts/browser';

export default defineConfig({
  testDir: '.',
  fullyParallel: true,
  workers: Math.min(6, availableParallelism()),
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  outputDir: '../test-results',
  // Long enough for a slow, busy machine: only a test that hangs takes this long.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  use: {
    viewport: { width: 412, height: 892 },
    hasTouch: true,
    isMobile: true,
    screenshot: 'only-on-failure',
    // Emulating a GPU takes a lot of CPU time, and so does tracing every test. Use `--trace on` to
    // trace a single one.
    launchOptions: { ...(await chromiumToLaunch()), args: ['--disable-gpu'] },
  },
});
