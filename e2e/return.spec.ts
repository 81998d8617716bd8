import type { Page } from '@playwright/test';
import { bank } from '../sandbox/bank/bank';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { orders } from '../sandbox/orders/orders';
import { moveOn } from '../sandbox/orders/shipments';
import type { Sandbox } from '../sandbox/server';
import { expect, lookAway, openAs, test } from './app';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

async function openBill(page: Page, sandbox: Sandbox) {
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await button(page, 'No Thanks').click();
  await button(page, 'quorvel® visa® •••• 3307').click();
}

function payElsewhere({ world }: Sandbox) {
  const payment = { amount: 35, effectiveDate: '2099-01-15', fundingAccountIdentifier: 'fa-1' };
  Object.assign(bank(world)[0]?.cards[0] ?? {}, { payment, balance: 377.36 });
}

test('a card bill that was paid on another phone can’t be paid again after a break', async ({
  page,
  sandbox,
}) => {
  await openBill(page, sandbox);
  await expect(button(page, 'Make a Payment')).toBeEnabled();
  payElsewhere(sandbox);
  await lookAway(page, 30);
  await expect(button(page, 'Scheduled Payments (1)')).toBeVisible();
  await expect(button(page, 'Make a Payment')).toBeDisabled();
  await expect(page.getByText('$377.36').filter({ visible: true })).toBeVisible();
});

test('an unfinished payment keeps its choices, and can’t be sent if the bill was paid meanwhile', async ({
  page,
  sandbox,
}) => {
  await openBill(page, sandbox);
  await button(page, 'Make a Payment').click();
  for (const choice of [/Minimum payment/, /Today/, /Ridgeport Savings Bank/]) {
    await page.getByRole('radio', { name: choice }).filter({ visible: true }).click();
    await button(page, 'Continue').click();
  }
  await expect(button(page, 'Submit')).toBeEnabled();
  payElsewhere(sandbox);
  await lookAway(page, 30);
  await expect(page.getByText('A payment for this card is already scheduled.')).toBeVisible();
  await expect(button(page, 'Submit')).toBeDisabled();
  await expect(page.getByText('$35.00').filter({ visible: true })).toBeVisible();
});

test('home shows the new status of an order and the store’s new hours after a break', async ({
  page,
  sandbox,
}) => {
  const order = orders(sandbox.world).find(({ number }) => number === 'Q1000241');
  await openAs('casey.cardwell', page, sandbox);
  const status = button(page, 'open order tracker').first();
  await expect(status).toHaveText(/Q1000241(Ordered|Processing)/);
  const store = page.getByRole('button', { name: /my store information$/ });
  await expect(store).toContainText(/\d:\d\d [AP]M/);
  for (const _ of ['Processing', 'Ready for Pickup']) if (order) moveOn(sandbox.world, order);
  sandbox.trouble({
    path: '*/098-hours',
    rewrite: (answer) =>
      JSON.parse(JSON.stringify(answer).replaceAll(/\d+:\d\d [AP]M/g, '3:15 PM')),
  });
  await lookAway(page, 6);
  await expect(status).toHaveText('Order #Q1000241Ready for Pickup');
  await expect(store).toContainText('3:15 PM');
});

test('a product shows its new price after a break, and keeps the shopper’s choices', async ({
  page,
  sandbox,
}) => {
  const { id, variants } = catalogue(sandbox.world).named('Frostmere Cornice Jacket');
  await openAs('casey.cardwell', page, sandbox, `/p/${id}`);
  await button(page, 'Select color Ocean').click();
  await button(page, /^M$/).click();
  for (const { prices } of variants) Object.assign(prices, { list: 66.5, sale: 66.5 });
  await lookAway(page, 30);
  await expect(page.getByText('$66.50').first()).toBeVisible();
  await expect(page.getByText('Select Color: Ocean')).toBeVisible();
  await expect(page.getByText('Select Size: M')).toBeVisible();
});
