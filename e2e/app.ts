import { test as base, expect, type Page } from '@playwright/test';
import { accounts, PASSWORD } from '../sandbox/accounts';
import { makeToken } from '../sandbox/http/tokens';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { WEB_APP } from '../scripts/build';

interface Shop {
  sandbox: Sandbox;
  consoleErrors: string[];
}

/** The trace's own script, in frames that run none. */
const OF_THE_TRACE = /^Blocked script execution in 'about:srcdoc'/;

/** The built app with a sandbox of its own for each test; any console error fails the test. */
export const test = base.extend<Shop>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner wants to see what a fixture needs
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
        if (isFault && !OF_THE_TRACE.test(message.text())) errors.push(message.text());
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

/** Fills in the sign-in form that is open. */
export async function signIn(page: Page, customerId: string, password = PASSWORD) {
  await page.getByRole('textbox', { name: 'Email input' }).fill(`${customerId}@quorvel.example`);
  await page.getByLabel('Password input').fill(password);
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
}

/** What the app keeps of a customer who has signed in before: it renews the session by itself. */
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

/** Lets the browser find a stored session. */
export const comeBackAs = (customerId: string, page: Page, sandbox: Sandbox) =>
  page.addInitScript(
    (secrets) => {
      for (const [name, secret] of Object.entries(secrets)) {
        sessionStorage[`secure:${name}`] ??= secret;
      }
    },
    storedSession(customerId, sandbox),
  );

/** Opens the app at a path for a customer who has used it before. */
export async function openAs(customerId: string, page: Page, sandbox: Sandbox, path = '/') {
  await skipOnboarding(page);
  await comeBackAs(customerId, page, sandbox);
  await page.goto(path);
}

/** The shopper looks at another tab of the browser, and comes back. */
export const lookAway = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

export { expect };
