import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/accounts';
import { ordersOf } from '../sandbox/orders/orders';
import type { Sandbox } from '../sandbox/server';
import { fillReadyCart } from '../src/testing/readyCart';
import { comeBackAs, expect, skipOnboarding, test } from './app';

const CUSTOMER = 'casey.cardwell';

/** Gift cards that pay for everything place the order at once. */
async function placeOrder(page: Page, { world }: Sandbox) {
  const number = '6006490000000000041';
  fillReadyCart(world, CUSTOMER).giftCards = [{ id: number, number }];
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByRole('button', { name: /checkout/i }).click();
  await page.getByRole('button', { name: 'Preview Order' }).click();
  await page.getByRole('button', { name: 'Submit Order' }).click();
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  return ordersOf(world, CUSTOMER)[0];
}

test('an order placed at checkout is found in the history and opened', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  await comeBackAs(CUSTOMER, page, sandbox);
  const order = await placeOrder(page, sandbox);
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Purchase History' }).click();

  const cards = page.getByRole('button', { name: `order number ${order?.number}` });
  await expect(cards).toHaveCount(2);
  await cards.first().click();
  await expect(page.getByRole('heading', { name: `#${order?.number}` })).toBeVisible();
  const total = page.getByText('Total', { exact: true }).locator('..');
  await expect(total).toContainText(`$${order?.cart.orderTotal.toFixed(2)}`);

  await page.keyboard.press('Escape');
  await expect(cards.first()).toBeInViewport();
});

test('a guest finds an order by its link after signing in', async ({ page }) => {
  await skipOnboarding(page);
  await page.goto('/orderStatus/Q1000218');
  await page.getByRole('button', { name: /email/i }).click();
  await page.getByLabel('Email input').fill(`${CUSTOMER}@quorvel.example`);
  await page.getByLabel('Password input').fill(PASSWORD);
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
  await expect(page.getByText('Shipment 3')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Purchase History')).toBeVisible();
});
