/*
 * Leads a ready cart through the checkout to the payment sheet, and checks what happens on double
 * taps, on closing the sheet and on a return from PayPal. The last test needs no cart and only
 * starts the app while its key store fails. Carts and orders are read from the sandbox's world, so
 * the tests see what the server holds and not just what the phone shows.
 */
import { cartOf } from '../sandbox/cart/cart';
import { ordersOf } from '../sandbox/orders/orders';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, type Phone, storageOf, test } from './phone';

const CUSTOMER = 'casey.cardwell';

async function openPreview(phone: Phone) {
  await phone.press(/^Cart/);
  await phone.press(/checkout/i);
  await phone.press('Preview Order');
  await phone.see('Choose Payment Method');
}

async function goToPayPal(phone: Phone) {
  await phone.press('Choose Payment Method');
  phone.sheet.pay('paypal');
  await expect.poll(() => phone.sheet.redirect).toContain('/paypal/');
}

test('two taps open one payment sheet, which can be opened again after it was closed', async ({
  sandbox,
  start,
}) => {
  fillReadyCart(sandbox.world, CUSTOMER);
  const phone = start(storageOf(sandbox, CUSTOMER));
  await openPreview(phone);
  await phone.press('Choose Payment Method');
  await phone.press('Choose Payment Method');
  expect(phone.sheet.openings).toBe(1);

  phone.sheet.cancel();
  // The sheet covers the app, so the next press waits until the app is in front again.
  await expect.poll(phone.isInFront).toBe(true);
  await phone.press('Choose Payment Method');
  expect(phone.sheet.openings).toBe(2);
});

test('an order that has changed while the shopper was at PayPal is shown once more, but not twice', async ({
  sandbox,
  start,
}) => {
  fillReadyCart(sandbox.world, CUSTOMER);
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  const phone = start(storageOf(sandbox, CUSTOMER));
  await openPreview(phone);
  await goToPayPal(phone);
  const cart = cartOf(sandbox.world, CUSTOMER);
  // Changes the cart on the server only, after the preview was drawn, so the order that the
  // shopper approves no longer matches it.
  Object.assign(cart, { shippingAddress: { ...cart.billingAddress, firstName: 'Lee' } });
  phone.sheet.returnFromRedirect('approved');
  await phone.see(/^Your order has changed/);
  await expect.poll(phone.isInFront).toBe(true);
  // The first entry comes from opening the preview and the second from showing it again. A third
  // would mean that it was shown twice.
  expect(phone.announced).toEqual(['Order Preview', 'Order Preview']);
  expect(ordersOf(sandbox.world, CUSTOMER)).toHaveLength(before);
});

test('a customer stays signed in if the phone’s key store fails for a moment', async ({
  sandbox,
  start,
}) => {
  const storage = storageOf(sandbox, CUSTOMER);
  storage.keyStoreFailures = 4;
  const phone = start(storage);
  await phone.press('Account');
  await phone.see('Hi Casey');
});
