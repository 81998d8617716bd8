/*
 * Buys a chair for pickup in the browser, then follows the order in the tracker until it is handed
 * over. The test plays both sides: it moves the order on in the sandbox's world and clicks as the
 * shopper, with the page's clock under its control so that no minute is really waited for. Each
 * step needs the state that the one before it left behind.
 */
import { cartOf } from '../sandbox/cart/cart';
import { ordersOf } from '../sandbox/orders/orders';
import { moveOn } from '../sandbox/orders/shipments';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, test } from './app';
import { addChair, button, checkOutAs, pay, preview } from './buying';

const SHOPPER = 'nora.newell';
const OPEN_STORE = '072';

test('what was bought is followed to the kerb of a store, and handed over there', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  const cart = fillReadyCart(world, SHOPPER);
  cart.items = [];
  addChair(sandbox, SHOPPER, OPEN_STORE);
  await page.clock.install();
  await checkOutAs(SHOPPER, page, sandbox);
  await preview(page);
  await pay(page, '● New card ending in 1111');
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  expect(cartOf(world, SHOPPER).items).toEqual([]);
  const [order] = ordersOf(world, SHOPPER);
  const number = order?.number ?? '';

  /** The order gets on, and the tracker asks again. */
  async function waitForNext() {
    // The order has to move before the clock does. The other way round, the tracker would fetch
    // the old state and not ask again in time.
    if (order) moveOn(world, order);
    await page.clock.fastForward(60_000);
  }
  await page.keyboard.press('Escape');
  await button(page, 'Close').click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Purchase History').click();
  await button(page, `order number ${number}`).click();
  await button(page, 'Track Order').click();
  await expect(page.getByRole('heading', { name: `#${number}` }).last()).toBeVisible();
  await expect(page.getByText('Your order is processing')).toBeVisible();
  await expect(page.getByLabel('Ordered, reached')).toBeVisible();
  await waitForNext();
  await expect(page.getByText('We are collecting your order')).toBeVisible();
  await waitForNext();
  await button(page, 'Curbside pickup').click();

  await button(page, "I'm on my way").click();
  await button(page, 'Wagon').click();
  await button(page, 'Green').click();
  await button(page, 'Continue').click();
  await button(page, "I'm Here").click();
  await page.getByLabel('Parking spot').fill('B2');
  // The tracker's own question is no reason to wait, nor does it take away what was typed.
  sandbox.trouble({ path: `/v5/orders/${number}`, overtaken: true });
  // The time is read in the page, because the two calls of `waitForNext` have already put its
  // clock about 120 seconds ahead of the real one. The jump makes the tracker's next question due,
  // and the clock then stands still while Confirm is clicked.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
  await button(page, 'Confirm').click({ timeout: 10_000 });
  sandbox.clearTrouble();
  await page.clock.resume();
  await expect(page.getByText('Show the employee this screen.')).toBeVisible();
  // This is the object that was read after the payment, so the check relies on the sandbox
  // changing orders in place.
  expect(order?.pickup).toMatchObject({
    customerStatus: 2,
    location: 'B2',
    vehicle: { type: 'Wagon', color: 'Green' },
  });
  await waitForNext();
  await expect(page.getByText('Your order has been picked up')).toBeVisible();
  await button(page, 'close').click();
  await expect(page.getByText('Store Pickup Complete')).toBeVisible();
  await expect(button(page, 'Track Order')).toBeHidden();
});
