/*
 * Opens a customer's orders from a link and from the account page, on a screen as narrow as a
 * phone's. Two of the tests also poll `phoneDifferences` until it finds none. The last one counts
 * requests, to show that scrolling doesn't repeat one that failed.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import { comeBackAs, expect, signIn, skipOnboarding, test } from './app';
import { phoneDifferences } from './phone-layout/bundle';

const CUSTOMER = 'casey.cardwell';

async function openHistory(page: Page, sandbox: Sandbox) {
  await skipOnboarding(page);
  await comeBackAs(CUSTOMER, page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Purchase History' }).click();
}

test.use({ viewport: { width: 360, height: 800 } });

test('a link to an order opens it after the customer has signed in', async ({ page }) => {
  await skipOnboarding(page);
  // Nobody is signed in yet, so the app has to remember the order while it asks for the password.
  await page.goto('/orderStatus/Q1000218');
  await signIn(page, CUSTOMER);
  await expect(page.getByRole('heading', { name: 'Shipment 3' })).toBeVisible();
  await expect.poll(() => phoneDifferences(page)).toEqual([]);
  await page.keyboard.press('Escape');
  await expect(page.getByText('Purchase History')).toBeVisible();
});

test('the purchase history shows a purchase made in a store, with its receipt', async ({
  page,
  sandbox,
}) => {
  await openHistory(page, sandbox);
  await page.getByRole('button', { name: 'order number Q1000241' }).waitFor();
  await expect.poll(() => phoneDifferences(page)).toEqual([]);
  await page.getByRole('tab', { name: 'In-Store' }).click();
  await page.getByRole('button', { name: 'order number 098-20418-7731' }).click();
  await page.getByRole('button', { name: 'View Order receipt' }).click();
  const receipt = page.getByRole('img', { name: 'Order Receipt' });
  await expect(receipt).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(receipt).toBeHidden();
  await expect.poll(() => phoneDifferences(page)).toEqual([]);
});

test('a page of the history that fails to load is requested again only when the shopper asks for it', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openHistory(page, sandbox);
  // The wheel scrolls whatever is under the mouse, so the mouse has to be over the list first.
  await page.getByRole('button', { name: 'order number Q1000241' }).hover();

  let asked = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/orders?page=2')) asked += 1;
  });
  // Lasts for far more requests than the test expects, so a repeated one would fail as well and
  // show up only in `asked`.
  sandbox.trouble({ path: '/v5/orders', status: 500, times: 99 });
  const more = page.getByText('Show older orders');
  const failure = page.getByText('We could not load your orders.');
  // Scrolls again until the end of the list is reached. The short timeout keeps each try brief.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(failure).toBeInViewport({ timeout: 100 });
  }).toPass();
  // Moves the end of the list away and back twice, which would send a new request if scrolling
  // alone were enough.
  for (const way of [-300, 300, -300, 300]) {
    await page.mouse.wheel(0, way);
    await expect(failure).toBeVisible();
  }
  expect(asked).toBe(1);
  sandbox.clearTrouble();
  await more.click();
  await expect.poll(() => asked).toBe(2);
  await expect(more).toBeHidden();
  consoleErrors.length = 0;
});
