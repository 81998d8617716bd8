import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { chromiumToLaunch } from '../scripts/browser';

export default defineConfig({
  testDir: '.',
  fullyParallel: true,
  // More browsers than cores would keep the app waiting until its searches give up.
  workers: Math.min(6, availableParallelism()),
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  outputDir: '../test-results',
  // Only a test that hangs takes this long, also on a slow and busy machine.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  use: {
    viewport: { width: 412, height: 892 },
    hasTouch: true,
    isMobile: true,
    screenshot: 'only-on-failure',
    // Playing a graphics card would keep the processor busy. So would a trace of every test: for
    // one there is `--trace on`.
    launchOptions: { ...(await chromiumToLaunch()), args: ['--disable-gpu'] },
  },
});
