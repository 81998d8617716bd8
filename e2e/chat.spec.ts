import type { Page } from '@playwright/test';
import { expect, skipOnboarding, test } from './app';

async function openChat(page: Page) {
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Start Chat' }).click();
  return page.frameLocator('iframe[title="Web page"]');
}

/** The shopper looks at another tab of the browser, and comes back. */
const lookAway = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

test('a shopper talks in the chat, also when the session is renewed meanwhile, and closes it', async ({
  page,
}) => {
  const chat = await openChat(page);
  await chat.getByLabel('Message').fill('Where is my order?');
  await chat.getByRole('button', { name: 'Send' }).click();
  await expect(chat.getByText('Which order is it?')).toBeVisible();

  const renewal = page.waitForResponse('**/v5/auth/refresh');
  await lookAway(page);
  await (await renewal).finished();
  await chat.getByLabel('Message').fill('Thank you');
  await chat.getByRole('button', { name: 'Send' }).click();
  await expect(chat.getByText('You are welcome')).toBeVisible();
  await expect(chat.getByText('Which order is it?')).toBeVisible();

  await chat.getByRole('button', { name: 'close' }).click();
  await expect(page.getByRole('button', { name: 'Start Chat' })).toBeVisible();
});

test('a chat page without a way out gets one, and its links open beside the app', async ({
  page,
  sandbox,
}) => {
  const body = '<p>We are here.</p><a href="https://elsewhere.test/">Elsewhere</a>';
  sandbox.trouble({ path: '/v5/chat', status: 200, body });
  await page.context().route('https://elsewhere.test/', (route) => route.fulfill({ body: 'Hi' }));
  const chat = await openChat(page);
  const opened = page.waitForEvent('popup');
  await chat.getByRole('link', { name: 'Elsewhere' }).click();
  expect((await opened).url()).toBe('https://elsewhere.test/');
  await expect(chat.getByText('We are here.')).toBeVisible();

  await page.getByText('Close', { exact: true }).click();
  await expect(page.getByRole('button', { name: 'Start Chat' })).toBeVisible();
});

test('a chat that doesn’t load says so', async ({ page, sandbox, consoleErrors }) => {
  sandbox.trouble({ path: '/v5/chat', status: 503 });
  await openChat(page);
  await expect(page.getByText('Error loading chat')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('button', { name: 'Start Chat' })).toBeVisible();
  consoleErrors.length = 0;
});
