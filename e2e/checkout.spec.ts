/*
 * Buys products through the checkout pages in a browser, and compares what the shopper sees with
 * the carts and orders in the sandbox. Each test fills a cart, opens the checkout and adds what is
 * missing. It then takes the total from `preview`, which has to come before `pay`, and hands it to
 * `expectOrder` with the shopper. `CUSTOMER` may already have orders, so tests with that account
 * count them first and pass the count on as `before`.
 */
import type { Page } from '@playwright/test';
import { type Cart, cartOf } from '../sandbox/cart/cart';
import { ordersOf } from '../sandbox/orders/orders';
import type { Sandbox } from '../sandbox/server';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, test } from './app';
import {
  addChair,
  button,
  checkOutAs,
  openAsGuestWithChair,
  openCheckout,
  pay,
  preview,
  sheet,
} from './buying';

const CUSTOMER = 'casey.cardwell';
const EMPLOYEE = 'emery.ellis';

/**
 * Totals are compared as the text that the page shows: 1234.5 becomes "$1,234.50".
 */
const inDollars = (amount: number) =>
  amount.toLocaleString('en-US', { style: 'currency', currency: 'USD' });

/** Expects one new order, at the total that was shown, and a new, empty cart. */
async function expectOrder(
  page: Page,
  { world }: Sandbox,
  { shopper, total, before = 0 }: { shopper: string; total: string; before?: number },
) {
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  // The sandbox is read once, without retries, so the heading above has to be visible first.
  const placed = ordersOf(world, shopper);
  expect(placed).toHaveLength(before + 1);
  // The newest order is expected at the front of the list, also when the shopper had others
  // before.
  const [order] = placed;
  await expect(page.getByText(`Order #${order?.number}`).last()).toBeVisible();
  expect(inDollars(order?.cart.orderTotal ?? 0)).toBe(total);
  expect(cartOf(world, shopper)).toMatchObject({ items: [] });
  // The shopper must have a different cart by now, not the ordered one with its items taken out.
  expect(cartOf(world, shopper).cartId).not.toBe(order?.cart.cartId);

  await page.keyboard.press('Escape');
  await button(page, /^Close$/).click();
  // A string has to match the whole text of the tab, so a number left over next to "Cart" would
  // fail.
  await expect(page.getByRole('tab', { name: 'Cart' })).toHaveText('Cart');
  return order;
}

test('a guest ships to a new address and pays by card', async ({ page, sandbox }) => {
  sandbox.remoteConfig.forceAuthedCheckoutEnabled = false;
  const shopper = await openAsGuestWithChair(page, sandbox);
  await openCheckout(page);

  await button(page, 'Add Shipping Address').click();
  const texts = {
    'First Name': 'Zoë',
    'Last Name': 'Núñez',
    'Phone Number': '6125550123',
    'Email input': 'zoe@quorvel.example',
    'Street address': '5 Élysée Way',
    City: 'Ridgeport',
    'Zip Code input': '54901',
  };
  for (const [label, text] of Object.entries(texts)) {
    // Without `exact`, a label that merely contains the text would match too, and `fill` fails
    // when it finds several fields.
    await page.getByLabel(label, { exact: true }).fill(text);
  }
  await button(page, 'Save').click();
  // The state is chosen after the first "Save", and the finished address shows up after the
  // second.
  await page.getByLabel('Wisconsin option is not selected').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Ridgeport, WI 54901')).toBeVisible();

  const total = await preview(page);
  await pay(page, 'New card ending in 1111');
  const order = await expectOrder(page, sandbox, { shopper, total });
  expect(order?.cart).toMatchObject({ customerInformation: { email: 'zoe@quorvel.example' } });
});

test('a customer checks out with a saved address and a saved card', async ({ page, sandbox }) => {
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  addChair(sandbox, CUSTOMER);
  // With slow sign-in requests, the cart is opened before the session is ready.
  sandbox.trouble({ path: '/v5/auth/*', delay: 1_500 });
  await checkOutAs(CUSTOMER, page, sandbox);
  for (const address of ['Add Shipping Address', 'Add Billing Address']) {
    await button(page, address).click();
    await page.getByLabel('Select address of 418 Larkspur Lane').click();
    // Both rounds click on the same address. Waiting for the button to go makes sure that the
    // first choice was taken before the next one starts.
    await expect(button(page, address)).toBeHidden();
  }
  const total = await preview(page);
  await pay(page, 'Visa ending in 4417');
  const order = await expectOrder(page, sandbox, { shopper: CUSTOMER, total, before });
  expect(order?.payments).toMatchObject([{ type: 'CREDIT_CARD' }]);
});

test('an employee can only ship to a saved address, and has to agree to the rules', async ({
  page,
  sandbox,
}) => {
  addChair(sandbox, EMPLOYEE);
  await checkOutAs(EMPLOYEE, page, sandbox);
  // While something is missing, this button brings up "Fix" instead of the preview. "Fix" then
  // leads to what is missing: first the shipping address, and later the agreement.
  const missing = button(page, 'Preview Order');
  await missing.click();
  await missing.click();
  await page.getByText('Fix').click();
  await expect(page.getByText('Add new shipping address')).toBeHidden();
  await page.getByLabel('Select address of 418 Larkspur Lane').click();
  await button(page, 'Add Billing Address').click();
  await page.getByLabel('Select address of 418 Larkspur Lane').click();
  await expect(button(page, 'Add Billing Address')).toBeHidden();

  const agreement = page.getByRole('checkbox', { name: /^I verify that this purchase/ });
  await missing.click();
  await page.getByText('Fix').click();
  // "Fix" has to bring the whole checkbox into the window, as a ratio of 1 allows no part to be
  // cut off.
  await expect(agreement).toBeInViewport({ ratio: 1 });
  await agreement.click();

  // The checkbox is still ticked after a gift message was added on another page.
  await page.getByText('Order includes a gift? Please add details').click();
  await page.getByLabel('Gift Details*').fill('For the porch.');
  await button(page, 'Add Gift Message').click();
  await expect(page.getByText('For the porch.')).toBeVisible();
  await expect(agreement).toBeChecked();

  const total = await preview(page);
  await pay(page, 'Google Pay');
  await expectOrder(page, sandbox, { shopper: EMPLOYEE, total });
});

test('an order that is only picked up needs no shipping address', async ({ page, sandbox }) => {
  const shopper = 'nora.newell';
  // '098' is the key of a store, and makes this a chair to pick up there.
  addChair(sandbox, shopper, '098');
  // Another customer's cart is filled just to get a complete billing address. Nothing else is
  // copied, so this shopper's cart still has no shipping address.
  const { billingAddress } = fillReadyCart(sandbox.world, CUSTOMER);
  Object.assign(cartOf(sandbox.world, shopper), { billingAddress } satisfies Partial<Cart>);
  await checkOutAs(shopper, page, sandbox);
  await expect(page.getByRole('heading', { name: 'Store Pick Up' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Ship To*' })).toBeHidden();
  const total = await preview(page);
  await expect(page.getByText('Shipping Address:')).toBeHidden();
  await pay(page, 'New card that the bank looks at first');
  await expect(page.getByText('Shipping Address')).toBeHidden();
  await expectOrder(page, sandbox, { shopper, total });
});

test('a gift card and PayPal together pay for an order of shipped and picked-up products', async ({
  page,
  sandbox,
}) => {
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  const cart = fillReadyCart(sandbox.world, CUSTOMER);
  cart.giftCards = [{ id: 'card', number: '6006490000000000025' }];
  await checkOutAs(CUSTOMER, page, sandbox);
  const payPal = sheet(page).frameLocator('iframe');

  // This is what remains to be paid after the gift card, and the amount that PayPal has to ask for
  // below.
  const rest = await preview(page);
  await pay(page, 'PayPal');
  await payPal.getByText('Pay from my empty account').click();
  await expect(page.getByText('Payment was refused.')).toBeVisible();
  // A refused payment must not leave an order behind.
  expect(ordersOf(sandbox.world, CUSTOMER)).toHaveLength(before);

  // The second attempt starts from a new preview, but `rest` still holds the amount of the first
  // one, which must not have changed.
  await preview(page);
  await pay(page, 'PayPal');
  await expect(payPal.getByText(`QUORVEL asks for ${rest}`)).toBeVisible();
  await payPal.getByText('Pay now').click();
  // The order is read right after this, so the page has to show the result first. The text only
  // needs to be in the document, not visible.
  await expect(page.getByText('Gift Card', { exact: true })).toBeAttached();
  // The total of the order includes the part that the gift card paid, so `rest` can't be used for
  // it.
  const { orderTotal } = ordersOf(sandbox.world, CUSTOMER)[0]?.cart ?? {};
  const total = inDollars(orderTotal ?? 0);
  const order = await expectOrder(page, sandbox, { shopper: CUSTOMER, total, before });
  // The array has to match in length and order: the gift card first, then PayPal, and no third
  // payment.
  expect(order?.payments).toMatchObject([{ type: 'GIFT_CERTIFICATE' }, { type: 'PAYPAL' }]);
});
