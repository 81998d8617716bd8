/*
 * Takes the app on a simulated phone from a filled cart to its payment sheet, and checks how often
 * the sheet opens and how many orders are stored afterwards. Each test starts with openPreview,
 * and those that pay at PayPal go on with goToPayPal. The app's server and the tests share
 * sandbox.world, so a test can count orders there or change the cart behind the app's back.
 */
import { cartOf } from '../sandbox/cart/cart';
import { ordersOf } from '../sandbox/orders/orders';
import type { Sandbox } from '../sandbox/server';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, type Phone, storageOf, test } from './phone';

const CUSTOMER = 'casey.cardwell';

const TEST_CARD = {
  brand: 'visa',
  encryptedCardNumber: 'test_4111111111111111',
  encryptedExpiryMonth: 'test_03',
  encryptedExpiryYear: 'test_2030',
  encryptedSecurityCode: 'test_737',
};

type Start = (storage: ReturnType<typeof storageOf>) => Phone;

async function openPreview(sandbox: Sandbox, start: Start): Promise<Phone> {
  // The cart is filled before the phone starts, so the app finds it complete when it first loads
  // it.
  fillReadyCart(sandbox.world, CUSTOMER);
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press(/^Cart/);
  await phone.press(/checkout/i);
  await phone.press('Preview Order');
  await phone.see('Choose Payment Method');
  return phone;
}

async function goToPayPal(phone: Phone) {
  await phone.press('Choose Payment Method');
  phone.sheet.pay('paypal');
  // The address of the redirect arrives some time after pay returns. Waiting for it here lets the
  // callers simulate the return right away.
  await expect.poll(() => phone.sheet.redirect).toContain('/paypal/');
}

test('two taps open one payment sheet, which can be opened again after it was closed', async ({
  sandbox,
  start,
}) => {
  const phone = await openPreview(sandbox, start);
  await phone.press('Choose Payment Method');
  await phone.press('Choose Payment Method');
  expect(phone.sheet.openings).toBe(1);

  phone.sheet.cancel();
  await expect.poll(phone.isInFront).toBe(true);
  await phone.press('Choose Payment Method');
  // The count runs on after a cancel: 1 after the two taps, 2 now.
  expect(phone.sheet.openings).toBe(2);
});

test('an order by card is placed once, after the payment sheet has closed', async ({
  sandbox,
  start,
}) => {
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  const phone = await openPreview(sandbox, start);
  await phone.press('Choose Payment Method');
  phone.sheet.pay('scheme', TEST_CARD);
  // Checked without polling, before the confirmation is awaited, because the sheet has to be
  // closed as soon as a card is paid with.
  expect(phone.sheet.isOpen).toBe(false);
  await phone.see('Thank you for your order');
  expect(ordersOf(sandbox.world, CUSTOMER)).toHaveLength(before + 1);
});

test('an order that has changed while the shopper was at PayPal is shown once more, but not twice', async ({
  sandbox,
  start,
}) => {
  const before = ordersOf(sandbox.world, CUSTOMER).length;
  const phone = await openPreview(sandbox, start);
  await goToPayPal(phone);
  const cart = cartOf(sandbox.world, CUSTOMER);
  // Gives the stored cart a shipping address that differs from the previewed one.
  Object.assign(cart, { shippingAddress: { ...cart.billingAddress, firstName: 'Lee' } });
  phone.sheet.returnFromRedirect('approved');
  await phone.see(/^Your order has changed/);
  await expect.poll(phone.isInFront).toBe(true);
  // One entry is from the first preview, the other from the return; a third would fail.
  expect(phone.announced).toEqual(['Order Preview', 'Order Preview']);
  expect(ordersOf(sandbox.world, CUSTOMER)).toHaveLength(before);
});

test('a shopper who returns from PayPal with the app’s icon reads that nothing was paid', async ({
  sandbox,
  start,
}) => {
  const phone = await openPreview(sandbox, start);
  await goToPayPal(phone);
  phone.sheet.returnWithIcon();
  await expect.poll(() => phone.alerts).toEqual(['Payment not completed']);
  await phone.press('Choose Payment Method');
  expect(phone.sheet.openings).toBe(2);
});
