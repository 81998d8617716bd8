/*
 * Runs the support chat, a web page in a frame inside the app, through a session renewal, closing,
 * foreign content and failures. The sandbox normally serves the chat; some tests replace its page
 * to see how the app copes with one that brings no close button. Promises for responses, requests
 * and popups are created before the action that causes them, as they would otherwise miss a quick
 * one.
 */
import type { Page } from '@playwright/test';
import { comeBackAs, expect, lookAway, skipOnboarding, test } from './app';

const CHAT = 'iframe[title="Web page"]';

async function openChat(page: Page) {
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Start Chat' }).click();
  // Looked up at each use, so it can be returned before the chat has loaded, and still works after
  // the chat is closed and opened again.
  return page.frameLocator(CHAT);
}

test('a chat continues after the session is refreshed, and closes', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Customer Support' }).click();
  await expect(page.getByRole('radio', { name: 'Live Chat, selected' })).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).click();
  const chat = page.frameLocator(CHAT);
  await expect(chat.getByText('Hi Casey')).toBeVisible();
  await chat.getByLabel('Message').fill('Where is my order?');
  await chat.getByRole('button', { name: 'Send' }).click();
  await expect(chat.getByText('Which order is it?')).toBeVisible();

  // Registered before the app is left, since that is what triggers the renewal.
  const renewal = page.waitForResponse('**/v5/auth/refresh');
  await lookAway(page);
  // Waits for the whole body, so that the next message is sent after the new session has arrived.
  await (await renewal).finished();
  await chat.getByLabel('Message').fill('Thank you');
  await chat.getByRole('button', { name: 'Send' }).click();
  await expect(chat.getByText('You are welcome')).toBeVisible();
  // The earlier answer must still be there: a frame that was loaded again would have lost the
  // conversation.
  await expect(chat.getByText('Which order is it?')).toBeVisible();

  // The app is told twice: by the click on "close", and by the chat's own event.
  await chat.getByRole('button', { name: 'close' }).click();
  await expect(page.locator(CHAT)).toBeHidden();
  // Being told twice must close one page, not two: the support page below has to remain.
  await expect(page.getByText('How can we help you today?')).toBeVisible();
});

test('a chat page without a close button gets one, and its links do not receive the access token', async ({
  page,
  sandbox,
}) => {
  const body =
    '<p>We are here.</p><a href="https://elsewhere.test/">Elsewhere</a> <a href="/site/returns">Returns</a>';
  sandbox.trouble({ path: '/v5/chat', status: 200, body });
  // Routed on the context, not on the page, because the link opens a popup, which is a page of its
  // own.
  await page.context().route('https://elsewhere.test/', (route) => route.fulfill({ body: 'Hi' }));
  const chat = await openChat(page);
  const opened = page.waitForEvent('popup');
  await chat.getByRole('link', { name: 'Elsewhere' }).click();
  expect((await opened).url()).toBe('https://elsewhere.test/');
  // The foreign link must not have replaced the chat.
  await expect(chat.getByText('We are here.')).toBeVisible();
  const returns = page.waitForRequest('**/site/returns');
  // This link stays within the frame. The authorization must not go along with such later
  // requests.
  await chat.getByRole('link', { name: 'Returns' }).click();
  expect((await returns).headers()).not.toHaveProperty('authorization');
  await expect(chat.getByText('Bring it back')).toBeVisible();

  await page.getByText('Close', { exact: true }).click();
  await expect(page.getByRole('button', { name: 'Start Chat' })).toBeVisible();
});

test('the focus stays in the chat when its close button appears', async ({ page, sandbox }) => {
  // A field but no close button, so the app has to add its own.
  const body = '<label>Message <input></label>';
  sandbox.trouble({ path: '/v5/chat', status: 200, body });
  const message = (await openChat(page)).getByLabel('Message');
  await message.click();
  // The button has to appear after the field has been focused, so the test waits for it before
  // typing.
  await page.getByText('Close', { exact: true }).waitFor();
  // Types into whatever has the focus, without aiming at the field. `fill` would focus the field
  // itself and hide a lost focus.
  await page.keyboard.type('Hi');
  await expect(message).toHaveValue('Hi');
});

test('a chat that fails to load can be closed, or loaded again', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  // Two failures cover the first opening and the second one; "Try Again" makes the third request,
  // which succeeds.
  sandbox.trouble({ path: '/v5/chat', status: 503, times: 2 });
  const chat = await openChat(page);
  await expect(page.getByText('Error loading chat')).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByRole('button', { name: 'Start Chat' }).click();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(chat.getByText('Hi there')).toBeVisible();
  // The failed loads are expected to leave errors, so they are discarded here.
  consoleErrors.length = 0;
});
