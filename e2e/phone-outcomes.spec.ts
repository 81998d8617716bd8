/*
 * Ends the app after a request whose outcome the shopper may not have seen, and checks what the
 * next start tells them. Both starts use the same storage object, so the second one knows only
 * what the first has stored. The stored lists have to be empty at the end, or else a later start
 * would tell the same news again.
 */
import { ordersOf } from '../sandbox/orders/orders';
import type { Sandbox } from '../sandbox/server';
import { LocalStore } from '../src/core/config/storageKeys';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, type Phone, storageOf, test } from './phone';

const CUSTOMER = 'casey.cardwell';

/** In milliseconds. The shopper leaves the app before the response arrives. */
const DELAY = 700;

/** Submits an order that a gift card pays, and leaves the app before the response arrives. */
async function orderAndLeave(phone: Phone, sandbox: Sandbox, response: { status?: number } = {}) {
  const cart = fillReadyCart(sandbox.world, CUSTOMER);
  cart.giftCards = [{ id: 'card', number: '6006490000000000041' }];
  await phone.press(/^Cart/);
  await phone.press(/checkout/i);
  await phone.press('Preview Order');
  await phone.see('Submit Order');
  const path = '/v5/orders/*';
  // Set right before the submission. A status in the response turns the order into a refused one.
  // Without it, the order is placed and only its answer is late.
  const isSent = sandbox.trouble({ path, method: 'POST', delay: DELAY, ...response });
  await phone.press('Submit Order');
  await isSent;
  phone.setAppInFront(false);
}

test.describe('when Android ends the app behind another one, the next start tells', () => {
  test('that an order was placed', async ({ sandbox, start }) => {
    const storage = storageOf(sandbox, CUSTOMER);
    const phone = start(storage);
    await orderAndLeave(phone, sandbox);
    // The app goes on drawing while it is behind, so the confirmation is there, but the shopper
    // hasn't seen it.
    await phone.see('Thank you for your order');
    phone.switchOff();

    const restarted = start(storage);
    await restarted.see('Thank you for your order');
    // Relies on the newest order being the first in the list.
    const [placed] = ordersOf(sandbox.world, CUSTOMER);
    expect(restarted.texts().join()).toContain(placed?.number);
    await expect.poll(() => storage.secrets.get(LocalStore.OrdersInDoubt)).toBe('[]');
    await expect.poll(() => storage.secrets.get(LocalStore.Unfinished)).toBe('[]');
  });

  test('about an order that was refused', async ({ sandbox, start }) => {
    const storage = storageOf(sandbox, CUSTOMER);
    const phone = start(storage);
    await orderAndLeave(phone, sandbox, { status: 400 });
    await phone.see(/^Something went wrong/);
    phone.switchOff();
    // The app logs the refused request.
    phone.errors.length = 0;

    // The shopper leaves the app again while it is starting.
    const isLoading = sandbox.trouble({ path: '/v5/cart', method: 'GET' });
    const restarted = start(storage);
    restarted.setAppInFront(false);
    await isLoading;
    restarted.setAppInFront(true);
    // Comparing the whole list also makes sure that the alert is shown just once, although the app
    // was left and opened again during the start.
    await expect.poll(() => restarted.alerts).toEqual(['While you were away']);
    await expect.poll(() => storage.secrets.get(LocalStore.Unfinished)).toBe('[]');
  });

  test('that a bill payment is scheduled', async ({ sandbox, start }) => {
    const storage = storageOf(sandbox, CUSTOMER);
    const phone = start(storage);
    await phone.press('Wallet');
    await phone.press('No Thanks');
    await phone.press(/3307$/);
    await phone.press('Make a Payment');
    await phone.press(/^Minimum payment/);
    await phone.press('Continue');
    await phone.press(/^Today/);
    await phone.press('Continue');
    await phone.press(/Ridgeport/);
    await phone.press('Continue');
    // Set only now, after the earlier steps of the payment, and awaited before the app goes
    // behind, so the payment is on its way when the shopper leaves.
    const isSent = sandbox.trouble({ path: '/v5/*/payments', method: 'POST', delay: DELAY });
    await phone.press('Submit');
    await isSent;
    phone.setAppInFront(false);
    await phone.see('Payment Scheduled');
    phone.switchOff();

    const restarted = start(storage);
    await restarted.see(/^Your bill payment of .* is scheduled for/);
    await expect.poll(() => storage.secrets.get(LocalStore.Unfinished)).toBe('[]');
  });
});

test('the next start doesn’t tell about an order whose confirmation the shopper has seen', async ({
  sandbox,
  start,
}) => {
  const storage = storageOf(sandbox, CUSTOMER);
  const phone = start(storage);
  await orderAndLeave(phone, sandbox);
  await phone.see('Thank you for your order');
  const stored = () => storage.secrets.get(LocalStore.OrdersInDoubt);
  // The confirmation is drawn, but the entry has to stay as long as the app is behind. Only the
  // return to the front below counts as seeing it and clears the list.
  expect(stored()).toContain('cartId');
  phone.setAppInFront(true);
  await expect.poll(stored).toBe('[]');
});
