import type { Page } from '@playwright/test';
import { cartOf } from '../sandbox/cart/cart';
import { catalogue } from '../sandbox/catalogue/catalogue';
import type { Sandbox } from '../sandbox/server';
import { expect, lookAway, openAs, signIn, test } from './app';
import { addChair, button, checkOutAs } from './buying';

/** The session can't be renewed, and whoever has the phone signs in again. */
async function loseSession(page: Page, sandbox: Sandbox, nextCustomer: string) {
  sandbox.trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await lookAway(page);
  await page.getByText('Login', { exact: true }).click();
  await signIn(page, nextCustomer);
  await expect(page.getByLabel('Password input')).toHaveCount(0);
}

test('a chat waits for its customer after a lost session, and closes for another one', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Customer Support').click();
  await button(page, 'Continue').click();
  const chat = page.frameLocator('iframe[title="Web page"]');
  await expect(chat.getByText('Hi Casey')).toBeVisible();
  await chat.getByLabel('Message').fill('Where is my order?');

  await loseSession(page, sandbox, 'casey.cardwell');
  await expect(chat.getByLabel('Message')).toHaveValue('Where is my order?');

  await loseSession(page, sandbox, 'nora.newell');
  await expect(page.locator('iframe[title="Web page"]')).toHaveCount(0);
  await button(page, 'Customer Support').click();
  await button(page, 'Continue').click();
  await expect(chat.getByText('Hi Nora')).toBeVisible();
  consoleErrors.length = 0;
});

test('neither the products nor the address of one customer get into the cart of the next', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const [nora, riley] = ['nora.newell', 'riley.rowan'];
  for (const shopper of [nora, riley]) addChair(sandbox, shopper);
  await checkOutAs(nora, page, sandbox);
  await button(page, /shipping address/i).click();
  const street = page.getByLabel('Street address', { exact: true });
  await street.fill('5 Elm Way');

  await loseSession(page, sandbox, nora);
  await expect(street).toHaveValue('5 Elm Way');

  await loseSession(page, sandbox, riley);
  await expect(street).toHaveCount(0);
  const chair = page.getByText('Oakhollow Rocker Chair');
  await expect(chair).toBeVisible();

  // Nor does the browser lead back to the form. The sign-in lay over it.
  for (let i = 0; i < 3; i += 1) await page.goForward();
  await expect(page.getByLabel('Password input')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(chair).toBeVisible();
  await expect(street).toHaveCount(0);

  await button(page, 'Checkout').click();
  await expect(button(page, 'Preview Order')).toBeVisible();
  const cart = cartOf(sandbox.world, riley);
  expect(cart.items).toMatchObject([{ quantity: 1 }]);
  expect(JSON.stringify(cart)).not.toContain('Nora');
  consoleErrors.length = 0;
});

test('a question waits for its customer after a lost session', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const tent = catalogue(sandbox.world).named('Tarnfell Ridgeline Tent');
  await openAs('casey.cardwell', page, sandbox, `/p/${tent.id}`);
  await page
    .getByText(/Q&A|Questions/)
    .first()
    .click();
  await button(page, 'Post a Question').click();
  const question = page.getByLabel('Type your question here...');
  await question.fill('Does it keep out mosquitoes?');

  await loseSession(page, sandbox, 'casey.cardwell');
  await expect(question).toHaveValue('Does it keep out mosquitoes?');
  await button(page, 'Continue').click();
  await expect(page.getByLabel('First name')).toHaveValue('Casey');
  consoleErrors.length = 0;
});

test('the browser opens no page of a customer whose session was lost', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Purchase History').click();
  await button(page, 'order number Q1000229').waitFor();
  await page.goBack();
  await expect(button(page, 'Customer Support')).toBeVisible();

  sandbox.trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await lookAway(page);
  const guestPage = page.getByText('Or create an account', { exact: true });
  await expect(guestPage).toBeVisible();
  await page.goForward();
  await expect(guestPage).toBeVisible();
  consoleErrors.length = 0;
});
