import { test as base, expect, type Page } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { WEB_APP } from '../scripts/build';

interface ShopOptions {
  /** Six make more than a thousand products, for long lists. */
  editions: number;
  sandbox: Sandbox;
}

/** The built app with a sandbox of its own for each worker; any console error fails the test. */
export const test = base.extend<{ consoleErrors: string[] }, ShopOptions>({
  editions: [1, { scope: 'worker', option: true }],
  sandbox: [
    async ({ editions }, use) => {
      const sandbox = await startSandbox({ appDir: WEB_APP, editions });
      await use(sandbox);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ sandbox }, use) => use(sandbox.origin),
  consoleErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(String(error)));
      page.on('console', (message) => {
        if (['error', 'warning'].includes(message.type())) errors.push(message.text());
      });
      await use(errors);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

/** The shopper has been here before: the app begins with its tabs. */
export const skipOnboarding = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('onboardingComplete', 'true'));

export { expect };
