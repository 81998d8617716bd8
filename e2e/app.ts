import { test as base, expect, type Page } from '@playwright/test';
import { accounts, PASSWORD } from '../sandbox/accounts';
import { makeToken } from '../sandbox/http/tokens';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { WEB_APP } from '../scripts/build';

interface Shop {
  sandbox: Sandbox;
  consoleErrors: string[];
}

const HARMLESS = [
  // Caused by Playwright's trace recorder in frames that may not run scripts.
  /^Blocked script execution in 'about:srcdoc'/,
  // The browser's note on a request that was sent before the session was refreshed. The app sends
  // it again, and logs an error of its own if it is refused a second time.
  /^Failed to load resource: .* 401/,
];

/**
 * Serves the built app from a new sandbox for each test. A console error or warning fails the test,
 * unless the test has removed it from `consoleErrors`.
 */
export const test = base.extend<Shop>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright requires a destructured first argument
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox({ appDir: WEB_APP });
    await use(sandbox);
    await sandbox.close();
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.origin),
  consoleErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(String(error)));
      page.on('console', (message) => {
        const isFault = ['error', 'warning'].includes(message.type());
        const isHarmless = HARMLESS.some((text) => text.test(message.text()));
        if (isFault && !isHarmless) errors.push(message.text());
      });
      await use(errors);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

/** Marks the onboarding as complete, so that the app opens on its tabs. */
export const skipOnboarding = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('onboardingComplete', 'true'));

/** Fills in and submits the open sign-in form. */
export async function signIn(page: Page, customerId: string, password = PASSWORD) {
  await page.getByRole('textbox', { name: 'Email input' }).fill(`${customerId}@quorvel.example`);
  await page.getByLabel('Password input').fill(password);
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
}

/** What the app stores for a signed-in customer, to refresh the session at its next start. */
export function storedSession(customerId: string, { world }: Sandbox) {
  const customerKey = accounts(world).get(customerId)?.customerKey;
  const endsAt = Date.now() + 86_400_000;
  const session = { userType: 'Customer', customerId, customerKey, endsAt };
  return {
    QUORVEL_REFRESH_TOKEN: makeToken('refresh', session),
    QUORVEL_CUSTOMER_ID: customerId,
    QUORVEL_LAST_CUSTOMER_ID: customerId,
  };
}

/** Stores a customer's session in the browser, so that the app starts signed in. */
export const comeBackAs = (customerId: string, page: Page, sandbox: Sandbox) =>
  page.addInitScript(
    (secrets) => {
      for (const [name, secret] of Object.entries(secrets)) {
        sessionStorage[`secure:${name}`] ??= secret;
      }
    },
    storedSession(customerId, sandbox),
  );

/** Opens the app at `path` with the customer signed in. */
export async function openAs(customerId: string, page: Page, sandbox: Sandbox, path = '/') {
  await skipOnboarding(page);
  await comeBackAs(customerId, page, sandbox);
  await page.goto(path);
}

/** Makes the app believe that the shopper was in another browser tab for some minutes. */
export async function lookAway(page: Page, minutes = 0) {
  const change = (visibility: string) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
      return Date.now();
    }, visibility);
  const leftAt = await change('hidden');
  if (minutes) await page.clock.setSystemTime(leftAt + minutes * 60_000);
  await change('visible');
}

export { expect };
