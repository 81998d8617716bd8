/*
 * Exercises ordering from cart to delivery through requests to a running sandbox. Before each test
 * the clock is fixed and a guest gets a filled cart; the helpers then read the session and cart id
 * from two shared variables. Tests that need time to pass replace the world's clock instead of
 * waiting, and those that need a customer or a second cart call shopAs again.
 */
import { beforeEach, expect, test } from 'vitest';
import { sumAmounts } from '@/core/format/money';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { accounts } from '../accounts';
import { cartOf } from '../cart/cart';
import { addProduct } from '../cart/changes';
import { catalogue } from '../catalogue/catalogue';
import { call } from '../http/call';
import { openSession, type Session } from '../http/sessions';
import { savedPaymentsOf } from '../payment/savedPayments';
import { screeningId } from '../payment/screening';
import { giftCards } from '../wallet/giftCards';

const sandbox = testSandbox();
const CUSTOMER = 'casey.cardwell';

let shopper: Session;
/**
 * The cart of the latest shopAs call. It keeps its value after the order is placed, which lets
 * tests order the same cart twice.
 */
let cartId: string;

/**
 * Replaces both the session and the cart. An id without an account, such as "guest", gets the
 * placeholder key.
 */
function shopAs(customerId: string, userType: Session['userType'] = 'Guest') {
  const { world } = sandbox();
  const customerKey = accounts(world).get(customerId)?.customerKey ?? 'key';
  shopper = openSession(world, { userType, customerId, customerKey });
  cartId = fillReadyCart(world, customerId).cartId;
}

beforeEach(() => {
  // The clock is set before shopAs, so that the session and cart are made under the fixed time.
  sandbox().world.now = () => new Date('2027-03-05T12:00:00Z');
  shopAs('guest');
});

/**
 * Merges the HTTP status with the fields of the JSON answer. An empty body, as with 204, leaves
 * just the status, and a status field in the body would replace the HTTP one.
 */
async function send(method: string, path: string, body?: object, session = shopper) {
  const answer = await call(sandbox(), path, { method, body, session });
  const text = await answer.text();
  return { status: answer.status, ...(text && JSON.parse(text)) };
}

const newCard = (digits: string) => ({
  paymentMethod: { type: 'scheme', encryptedCardNumber: `test_${digits}` },
});

/**
 * The sessionId is derived from the current cart, since the route refuses any other with 400. The
 * defaults pay with a new card.
 */
const order = (paymentData: object = newCard('4111111111111111'), paymentType = 'scheme') =>
  send('POST', `orders/${cartId}`, {
    emailOptIn: false,
    sessionId: screeningId(cartId),
    employeePurchaseAgreement: false,
    showedProp65Warning: false,
    paymentType,
    paymentData,
  });

test('a cart can be ordered once, and others can read the order only with its email and ZIP code', async () => {
  const { status, number, prices, pickUpLocations, paymentMethods } = await order();
  expect(status).toBe(200);
  expect(pickUpLocations).toEqual([{ storeId: '098' }]);
  expect(paymentMethods).toMatchObject([
    { type: 'CREDIT_CARD', amount: prices.totals.grand, cardData: { numberLastDigits: '1111' } },
  ]);
  // The cart id is unchanged here, so this is a second order of the same cart.
  expect((await order()).status).toBe(409);
  expect((await send('GET', 'cart')).items).toEqual([]);
  expect(await send('GET', 'orders')).toMatchObject({ total: 1, orders: [{ number }] });

  const other = openSession(sandbox().world, {
    userType: 'Guest',
    customerId: 'other',
    customerKey: 'key',
  });
  // Reads as a different guest, so that ownership can't open the order and just the email and ZIP
  // code count.
  const read = (proof: string) => send('GET', `orders/${number}${proof}`, undefined, other);
  expect((await read('?email=kim.kestrel@quorvel.example&zip=28801')).number).toBe(number);
  expect((await read('?email=kim.kestrel@quorvel.example&zip=')).status).toBe(404);
  // Without a query both values default to empty text, which must not match the order's own.
  expect((await read('')).status).toBe(404);
});

test('the amounts of an order add up, with discounts and state fees', async () => {
  const cart = cartOf(sandbox().world, 'guest');
  const { billingAddress: home } = cart;
  // Changes the cart in place before it is ordered: the coupon gives the one expected price
  // adjustment, and the address moves to another state.
  Object.assign(cart, {
    coupons: ['LAKE10'],
    shippingAddress: { ...home, stateCode: 'MN', zip: '55901' },
  });
  const { number } = await order();
  const { paymentTotal, orderPriceAdjustments } = await send('GET', `orders/${number}`);
  const { subTotal, shippingTotal, taxTotal, orderTotal } = paymentTotal;
  expect(orderPriceAdjustments).toHaveLength(1);
  // Compared to five decimals, because sums of fractions can be off by a tiny amount.
  expect(subTotal + shippingTotal + taxTotal).toBeCloseTo(orderTotal, 5);
});

test('an order changes its status over time, and a pickup also when the customer arrives', async () => {
  const { number } = await order();
  const start = sandbox().world.now().getTime();
  const statusesAfter = async (minutes: number) => {
    const { world } = sandbox();
    // Minutes count from the order, not from the previous call: 4 and then 7 means three minutes
    // between them.
    world.now = () => new Date(start + minutes * 60_000);
    // Opens the session again under the moved clock, for the same customer, so that the request
    // doesn't depend on a session from an earlier time.
    shopper = openSession(world, { ...shopper });
    const { orders } = await send('GET', 'orders');
    return orders[0].shipmentSummaries.map(
      (shipment: { status: string | null }) => shipment.status,
    );
  };
  // No shipments exist at first. Half a minute later there are two, still without a status.
  expect(await statusesAfter(0)).toEqual([]);
  expect(await statusesAfter(0.5)).toEqual([null, null]);
  expect(await statusesAfter(4)).toEqual(['Processing', 'Ready for Pickup']);
  // The clock still stands at minute 4 from the line above, so that is when the customer arrives.
  // By minute 7 the pickup is done.
  await send('PUT', `orders/${number}/customer-pickup-status`, { status: 2, location: '4' });
  expect(await statusesAfter(7)).toEqual(['Preparing to Ship', 'Picked Up']);
  // 6 × 24 × 60 is 8640 minutes, or six days.
  expect(await statusesAfter(6 * 24 * 60)).toEqual(['Delivered', 'Picked Up']);
});

test('an order can be moved to its next status until it is complete', async () => {
  const { number } = await order();
  // The route answers with an array of statuses. Joining turns null into empty text, so two
  // shipments without a status read as ",".
  const next = async () => {
    const answer = await fetch(`${sandbox().origin}/orders/${number}/next`, { method: 'POST' });
    return (await answer.json()).join();
  };
  expect(await next()).toBe(',');
  expect(await next()).toBe('Processing,Processing');
  expect(await next()).toBe('Processing,Ready for Pickup');
  // The arrival is reported before the move that is expected to give "Picked Up".
  await send('PUT', `orders/${number}/customer-pickup-status`, { status: 2 });
  expect(await next()).toBe('Preparing to Ship,Picked Up');
  // After nine more moves the tenth must still give the same final pair, so moving a completed
  // order changes nothing.
  for (let turn = 0; turn < 9; turn += 1) await next();
  expect(await next()).toBe('Delivered,Picked Up');
});

test('the history has an order of every kind, and purchases in stores', async () => {
  shopAs(CUSTOMER, 'Customer');
  const { orders: first } = await send('GET', 'orders');
  // Pages hold ten orders, so the two pages together cover up to twenty.
  const { orders: second } = await send('GET', 'orders?page=2');
  // Maps each order number to its shipments' statuses, joined by commas: an order with two
  // shipments gives "Picked Up,Ready for Pickup".
  const statuses = Object.fromEntries(
    [...first, ...second].map(({ number, shipmentSummaries }) => [
      number,
      shipmentSummaries.map(({ status }: { status: string }) => status).join(),
    ]),
  );
  expect(statuses).toMatchObject({
    Q1000058: 'Return',
    Q1000091: 'Cancelled',
    Q1000187: 'Delivered',
    Q1000205: 'Picked Up,Ready for Pickup',
    Q1000218: 'Delivered,In Transit,In Transit',
  });

  const { orders: purchases } = await send('GET', 'orders/store-purchases');
  const { paymentDetails, receiptImageUrl } = await send(
    'GET',
    `orders/store-purchases/${purchases[0].transactionId}`,
  );
  // The list shows a total but no payment details, so it is compared with the total in the full
  // purchase.
  expect(paymentDetails.paymentTotals.total).toBe(purchases[0].total);
  const picture = await fetch(receiptImageUrl);
  // The signature at the start of a PNG file contains these three letters.
  expect(await picture.text()).toContain('PNG');
});

test('no order is placed if the payment fails', async () => {
  expect((await order(newCard('4000000000000002'))).message).toMatch(/^Processor Declined/);
  // The route makes no charge for "Giftcard", so this refusal doesn't come from the card payment.
  expect((await order({}, 'Giftcard')).message).toBe('Please choose how to pay.');
  const saved = { paymentMethod: { type: 'scheme', storedPaymentMethodId: 'of-someone-else' } };
  expect((await order(saved)).message).toMatch(/^Payment Transaction failed/);
  // The same cart is still open after all three refusals, so the shopper can try again.
  expect((await send('GET', 'cart')).cartId).toBe(cartId);
});

test('gift cards pay before a saved card, and an order waits while the bank reviews its payment', async () => {
  shopAs(CUSTOMER, 'Customer');
  const { world } = sandbox();
  const number = '6006490000000000017';
  // The number matches a gift card in the world with a balance of 25, which the order is expected
  // to use up.
  cartOf(world, CUSTOMER).giftCards = [{ id: 'g', number }];
  const [saved] = savedPaymentsOf(world, CUSTOMER);
  const paymentMethod = { type: 'scheme', storedPaymentMethodId: saved?.id };
  const { orderTotal, paymentMethods } = await order({ paymentMethod });
  // The gift card comes first with its 25, and the saved card pays the rest. The match is
  // approximate because the subtraction can leave a rounding error.
  expect(paymentMethods).toMatchObject([
    { type: 'GIFT_CERTIFICATE', amount: 25 },
    { type: 'CREDIT_CARD', amount: expect.closeTo(orderTotal - 25), cardData: saved?.cardData },
  ]);
  expect(giftCards(world).get(number)?.balance).toBe(0);

  // The first cart has been ordered, so the second order needs a new one.
  shopAs(CUSTOMER, 'Customer');
  await order({ ...newCard('4000000000000077'), storePaymentMethod: true });
  expect(savedPaymentsOf(world, CUSTOMER).at(-1)?.cardData?.numberLastDigits).toBe('0077');
  // Five minutes would be enough for an ordinary order to reach "Processing", as the test of
  // statuses over time shows, but this one must still be pending.
  const later = world.now().getTime() + 5 * 60_000;
  world.now = () => new Date(later);
  const { orders } = await send('GET', 'orders');
  // The empty object accepts any second shipment, but there must be exactly two.
  expect(orders[0]).toMatchObject({ status: 'Pending', shipmentSummaries: [{ status: null }, {}] });
});

// Each row holds the result that PayPal returns, the fields expected in the answer, and whether an
// order is placed.
test.each([
  ['approved', { resultCode: 'Authorised', number: expect.any(String) }, true],
  ['pending', { resultCode: 'Pending' }, true],
  ['refused', { resultCode: 'Refused' }, false],
  ['cancelled', { resultCode: 'Cancelled' }, false],
  ['unconfirmed', { action: { url: expect.stringContaining('/paypal/') } }, false],
])('PayPal returns "%s"', async (redirectResult, answer, isOrdered) => {
  const paymentMethodData = { paymentMethod: { type: 'paypal' } };
  const start = await send('POST', `payment/${cartId}/initiate-paypal`, { paymentMethodData });
  const { action, paymentResponse } = start.redirect;
  const page = await fetch(action.actualInstance.url);
  expect(await page.text()).toContain(`redirectResult=${redirectResult}`);
  // A function, so that the same request can be sent twice.
  const end = () =>
    send('POST', `payment/${cartId}/finalize-paypal`, {
      details: { details: { redirectResult }, ...paymentResponse },
      originalPaymentConfiguration: paymentMethodData,
      version: 1,
    });
  expect(await end()).toMatchObject({ status: 200, ...answer });
  // An ordered cart is replaced by one with a new id, while a payment that didn't go through
  // leaves the old cart in place.
  expect((await send('GET', 'cart')).cartId !== cartId).toBe(isOrdered);
  if (isOrdered) expect((await end()).status).toBe(409);
});

test('a PayPal payment is refused if the cart has changed since its approval', async () => {
  const paymentMethodData = { paymentMethod: { type: 'paypal' } };
  const start = await send('POST', `payment/${cartId}/initiate-paypal`, { paymentMethodData });
  const sku = catalogue(sandbox().world).named('Oakhollow Rocker Chair').id;
  // The chair is added after the payment has started and before it is finalized, so the approval
  // no longer fits the cart.
  addProduct(sandbox().world, 'guest', { sku, quantity: 1 });
  const end = await send('POST', `payment/${cartId}/finalize-paypal`, {
    details: { details: { redirectResult: 'approved' }, ...start.redirect.paymentResponse },
    originalPaymentConfiguration: paymentMethodData,
    version: 1,
  });
  expect(end.message).toMatch(/^Your cart has changed/);
});

test('a guest gets a mail that confirms the order, with amounts that add up', async () => {
  // The coupon and the protection give the mail more kinds of amounts to add up.
  Object.assign(cartOf(sandbox().world, 'guest'), { coupons: ['LAKE10'], isProtected: true });
  const { number, prices } = await order();
  const mails = await (await fetch(new URL('/mail', sandbox().world.origin))).text();
  const mail = mails.split('<details>').find((one) => one.includes(number));
  // Without tags and line breaks, one pattern can match text that spans several elements.
  const text = mail?.replace(/<[^>]*>/g, ' ').replace(/\s+/g, ' ');
  expect(text).toContain('to kim.kestrel@quorvel.example');
  expect(text).toMatch(/Ships to Kim Kestrel, 418 Larkspur Lane.* 1 × Oakhollow Rocker Chair/);
  expect(text).toMatch(/pickup at our store in Ridgeport.* 1 × Oakhollow Rocker Chair/);
  // "-$5.00" becomes -5. The pattern has no comma, so the amounts must be written without
  // thousands separators.
  const amounts =
    text?.match(/-?\$[\d.]+/g)?.map((amount) => Number(amount.replace('$', ''))) ?? [];
  // Takes the last amount, the grand total, off the list. The next line needs this, or the total
  // would be counted in its own sum.
  expect(amounts.pop()).toBe(prices.totals.grand);
  expect(sumAmounts(...amounts)).toBe(prices.totals.grand);
});
