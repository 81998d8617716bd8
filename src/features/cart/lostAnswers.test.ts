/*
 * Drives cart operations through the app's store against a sandbox server that loses, delays or
 * fails requests and answers, and compares the reported outcome with what the cart really holds.
 * One app and one signed-in session serve the whole run, while the server's cart is refilled and
 * loaded again before each test. A test first sets up its trouble, then dispatches, and clears the
 * trouble when a doubt has to be resolved. Waiting for `app.rest()` lets follow-up work finish
 * before the state is checked. Some checks read the sandbox's cart directly, because the store can
 * lag behind it.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { getAddresses } from '@/api/addresses/operations';
import { MAX_DOUBT } from '@/api/http/attempts';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { untilSettled } from '@/core/store/operation';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { GIFT_CARD_SKU } from '@/features/products/giftCards';
import { testApp } from '@/testing/app';
import { makeLate } from '@/testing/late';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { cartOf, carts } from '../../../sandbox/cart/cart';
import { savedPaymentsOf } from '../../../sandbox/payment/savedPayments';
import { addToCart } from './adding/addToCart';
import {
  updateCartBillingAddress,
  updateCartEmailAddress,
  updateCartShippingAddress,
} from './addresses/operations';
import { editCartGiftCard, removeCartItem, updateCart, updateCartItem } from './lines/operations';
import { addCouponCodeToCart, removeCouponCodeFromCart } from './offers/operations';
import { deleteCart, getCart } from './operations';
import {
  addGiftCardToCart,
  deleteCartPaymentMethod,
  removeCartPaymentMethod,
  removeGiftCardFromCart,
  submitPayLaterOrderId,
} from './payment/operations';
import {
  deleteGiftMessage,
  updateGiftMessage,
  updateRouteOnCart,
  updateShippingMethod,
} from './shipping/operations';
import { clearCart } from './slice';

shortenWaits();
const sandbox = testSandbox();
/**
 * Assigned in `beforeAll`. The tables below are built earlier, while the module loads, so they may
 * use it only inside functions.
 */
let app: ReturnType<typeof testApp>;

const GIFT_CARD = { giftCardNumber: '6006490000000000041', giftCardPin: '1041' };
const APPLIED_CARD = { paymentId: 'applied', cardNumber: '6006490000000000025' };
const PAYMENT = { id: 'visa', type: 'CREDIT_CARD' };
const MESSAGE = { recipientEmail: 'lee@quorvel.example', message: 'For the porch.' };
/**
 * Differs from `MESSAGE` in the text alone, so the update to `MESSAGE` can't be recognised by its
 * recipient.
 */
const FORMER_MESSAGE = { ...MESSAGE, message: 'For the garden.' };

beforeAll(async () => {
  app = testApp();
  await signIn();
});

beforeEach(async () => {
  // Needs the customer id from the sign-in. The coupon, message, gift card and payment give the
  // removals in `CHANGES` something to remove; without them a lost removal would look as if it had
  // succeeded.
  const cart = fillReadyCart(sandbox().world, AuthService.customerId ?? '');
  Object.assign(cart, {
    coupons: ['HARBOR25'],
    giftMessage: FORMER_MESSAGE,
    giftCards: [{ id: APPLIED_CARD.paymentId, number: APPLIED_CARD.cardNumber }],
    payment: PAYMENT,
  });
  // The lines above change the server's cart behind the app's back, so the store has to load it
  // before a test reads line ids from it.
  await app.store.dispatch(getCart());
  await app.rest();
});

/**
 * The promise itself carries `requestId`, so it can be read before the action settles. Only the
 * two address changes use the argument.
 */
type Change = (savedAddressId: string) => Promise<{ type: string }> & { requestId: string };

const CHANGES: [string, Change][] = [
  ['a shipping address', (id) => app.store.dispatch(updateCartShippingAddress(id))],
  ['a billing address', (id) => app.store.dispatch(updateCartBillingAddress(id))],
  ['an e-mail address', () => app.store.dispatch(updateCartEmailAddress('lee@quorvel.example'))],
  ['a gift message', () => app.store.dispatch(updateGiftMessage({ payload: MESSAGE }))],
  [
    'another recipient of the gift message',
    () => {
      // Keeps the text that the cart already has, so only the recipient can tell whether the
      // change arrived.
      const payload = { ...FORMER_MESSAGE, recipientEmail: 'kim@quorvel.example' };
      return app.store.dispatch(updateGiftMessage({ payload }));
    },
  ],
  ['no gift message', () => app.store.dispatch(deleteGiftMessage())],
  ['a shipping method', () => app.store.dispatch(updateShippingMethod('two-day'))],
  ['package protection', () => app.store.dispatch(updateRouteOnCart(true))],
  ['a discount code', () => app.store.dispatch(addCouponCodeToCart({ payload: 'lake10' }))],
  ['no discount code', () => app.store.dispatch(removeCouponCodeFromCart({ payload: 'HARBOR25' }))],
  ['a gift card', () => app.store.dispatch(addGiftCardToCart(GIFT_CARD))],
  ['no gift card', () => app.store.dispatch(removeGiftCardFromCart(APPLIED_CARD))],
  ['a loan', () => app.store.dispatch(submitPayLaterOrderId({ payload: 'loan-1' }))],
  ['no payment method', () => app.store.dispatch(removeCartPaymentMethod(PAYMENT.id))],
];

async function savedAddressId(): Promise<string> {
  const { payload: saved } = await app.store.dispatch(getAddresses());
  // Takes the last saved address. A failed request, whose payload is no list, and an empty list
  // both give ''.
  return (Array.isArray(saved) && saved.at(-1)?.addressId) || '';
}

/**
 * Asks for a further path segment after the cart's, so reading or deleting '/v5/cart' itself needs
 * a trouble of its own.
 */
const PATH = '/v5/*cart*/*';

test.each(CHANGES)(
  'reports a failure to give the cart %s only if the cart doesn’t have it',
  async (_, change) => {
    const addressId = await savedAddressId();
    // The lost request must come first: it leaves the cart without the change. After a lost answer
    // the server has the change, and a request lost after that would be taken for a success.
    for (const [drop, outcome] of [
      ['request', 'rejected'],
      ['answer', 'fulfilled'],
    ] as const) {
      sandbox().trouble({ path: PATH, drop });
      const { type } = await change(addressId);
      await app.rest();
      expect(type).toMatch(outcome);
    }
  },
);

/**
 * A function, because line ids are known only after `beforeEach` has loaded the cart.
 */
const firstLine = () => app.store.getState().cart.itemIds[0] ?? '';

test.each<[string, Change]>([
  ...CHANGES,
  [
    'another quantity',
    () => app.store.dispatch(updateCartItem({ itemId: firstLine(), quantity: 3 })),
  ],
  [
    'a line for pickup',
    () => app.store.dispatch(updateCart({ itemId: firstLine(), pickUpFromStoreId: '098' })),
  ],
  ['one line less', () => app.store.dispatch(removeCartItem({ payload: firstLine() }))],
])(
  'if the server is slow to give the cart %s, waits for it without blocking the cart',
  async (_, change) => {
    // Fetched before the server becomes slow, so that the delay concerns the change and not its
    // preparation.
    const addressId = await savedAddressId();
    makeLate(sandbox(), PATH);
    const running = change(addressId);
    // Undefined means that the wait ended without an outcome. The same promise is still open and
    // is fulfilled further down, once the trouble is cleared.
    expect(await untilSettled(running)).toBeUndefined();
    expect(selectToast(app.store.getState())?.message).toContain('could not confirm');
    // While the change is in doubt, nothing may count as pending, or the shopper couldn't make
    // other changes.
    expect(app.store.getState().cart).toMatchObject({ isPending: false, isPendingAction: [] });

    sandbox().clearTrouble();
    expect((await running).type).toMatch('fulfilled');
    await app.rest();
    expect(selectToast(app.store.getState())).toBeNull();
    expect(app.store.getState().cart).toMatchObject({ isPendingAction: [], error: null });
  },
);

test.each([
  ['is lost', () => sandbox().trouble({ path: PATH, drop: 'answer' })],
  ['doesn’t come in time', () => makeLate(sandbox(), PATH)],
])(
  'a newer quantity replaces the last one, even if the response to that %s',
  async (_, disturb) => {
    const itemId = firstLine();
    disturb();
    // Deliberately not awaited: the quantity 4 has to be sent while the outcome of 3 is still
    // open. Neither a late 3 nor an error about it may show up afterwards.
    app.store.dispatch(updateCartItem({ itemId, quantity: 3 }));
    const newer = app.store.dispatch(updateCartItem({ itemId, quantity: 4 }));
    expect((await newer).type).toMatch('fulfilled');
    await app.rest();
    const { cart } = app.store.getState();
    expect(cart.error).toBeNull();
    expect(cart.itemEntities[itemId]?.quantity).toBe(4);
    expect(selectToast(app.store.getState())).toBeNull();
  },
);

test('finds a product that the server adds late, even if its line was removed meanwhile', async () => {
  const id = firstLine();
  // The addition uses the product of the very line that is removed below, so its sku alone doesn't
  // show that the addition arrived.
  const { sku = '' } = app.store.getState().cart.itemEntities[id] ?? {};
  makeLate(sandbox(), PATH);
  const payload = { itemId: sku, addToCartType: AddToCartTypes.SHIP };
  const addition = app.store.dispatch(addToCart({ payload }));
  await untilSettled(addition);
  await app.store.dispatch(removeCartItem({ payload: id }));
  sandbox().clearTrouble();
  expect((await addition).type).toMatch('fulfilled');
  await app.rest();
  expect(app.store.getState().cart.shipItItemIds).toHaveLength(1);
});

const READ = { path: '/v5/cart', method: 'GET' };
/**
 * Reads the sandbox's cart instead of the store, so a product that was added twice is noticed even
 * if the app doesn't show it.
 */
const onServer = () => cartOf(sandbox().world, AuthService.customerId ?? '').items;
const quantities = () => onServer().map(({ quantity }) => quantity);

/** Adds one more of the first line's product. */
function addAgain() {
  // The sku comes from the server because one test clears the cart in the store first.
  const [line] = onServer();
  const payload = { itemId: line?.sku ?? '', addToCartType: AddToCartTypes.SHIP, quantity: 1 };
  return app.store.dispatch(addToCart({ payload }));
}

/** The server adds the product, but the app can't find out until the trouble is cleared. */
async function addInDoubt() {
  // Both troubles are needed: the lost answer hides the outcome, and the failing reads keep the
  // app from looking it up. The 99 outlasts repeated attempts.
  sandbox().trouble({ path: PATH, drop: 'answer' });
  sandbox().trouble({ ...READ, drop: 'request', times: 99 });
  const addition = addAgain();
  expect(await untilSettled(addition)).toBeUndefined();
  // Wrapped in an object because an async function that returned the bare promise would wait for
  // it, and it can't settle before the caller clears the trouble.
  return { addition };
}

test.each<[string, () => unknown]>([
  ['the cart shows the late addition', () => {}],
  ['the page has loaded a cart', () => app.store.dispatch(clearCart())],
])('adds a product once if the shopper tries again before %s', async (_, prepare) => {
  prepare();
  await addInDoubt();
  sandbox().clearTrouble();
  // The app finds the product, then reads the cart once more.
  sandbox().trouble({ ...READ, rewrite: (cart) => cart });
  // The trouble before this one lets one read through unchanged and is used up by it, so this one
  // holds the next read. Awaiting it continues when that read has reached the sandbox: the product
  // is found but not yet shown.
  await sandbox().trouble({ ...READ, late: 60_000 });
  const second = addAgain();
  sandbox().clearTrouble();
  expect((await second).type).toMatch('fulfilled');
  await app.rest();
  // The quantities add up to 3. Adding the product a second time would make it 4.
  expect(quantities()).toEqual([2, 1]);
});

const NEW_CARD = {
  addToCartType: AddToCartTypes.SHIP,
  itemId: GIFT_CARD_SKU,
  quantity: 1,
  giftCardInfo: { value: 30, recipientEmail: 'kim@quorvel.example' },
};

test('adds a product once if the shopper tries again while a gift card is replaced', async () => {
  await addInDoubt();
  // `replaceCard` removes the old line before it sends the new card, so a request to this path
  // means that the response to the removal is already in.
  const cardIsSent = sandbox().trouble({ path: '/v5/cart/*/items', late: 60_000 });
  // The second line, so that the first line's product, which `addAgain` adds, stays in the cart.
  const cartItemId = app.store.getState().cart.itemIds[1] ?? '';
  app.store.dispatch(editCartGiftCard({ payload: { ...NEW_CARD, cartItemId } }));
  // The response to the removal had the product, but the page doesn't show it yet.
  await cardIsSent;
  const second = addAgain();
  sandbox().clearTrouble();
  expect((await second).type).toMatch('fulfilled');
  await app.rest();
  expect(quantities()).toEqual([2, 1]);
});

test('reports a lost addition as failed, even if the cart was hard to read after the last one', async () => {
  const { addition } = await addInDoubt();
  sandbox().clearTrouble();
  // The first read succeeds and confirms the addition; the reads after it fail. The order of these
  // two troubles decides that.
  sandbox().trouble({ ...READ, rewrite: (cart) => cart });
  sandbox().trouble({ ...READ, drop: 'request', times: 99 });
  expect((await addition).type).toMatch('fulfilled');
  await app.rest();
  sandbox().clearTrouble();
  // This time the server doesn't get the request. The product from the first addition is in the
  // cart and must not pass as proof of the second.
  sandbox().trouble({ path: PATH, drop: 'request' });
  expect((await addAgain()).type).toMatch('rejected');
  await app.rest();
  expect(quantities()).toEqual([2, 1]);
});

test('shows no error in the next cart for a change that was in doubt when the cart was ordered', async () => {
  makeLate(sandbox(), PATH);
  await untilSettled(app.store.dispatch(updateShippingMethod('two-day')));
  // Takes the cart away on the server, as an order would, so the next read gives an empty one.
  carts(sandbox().world).delete(AuthService.customerId ?? '');
  await app.store.dispatch(getCart());
  // Keeps the real function, since the mock would call itself if it used `Date.now`. Moving the
  // clock on by `MAX_DOUBT` ends the doubt without a real wait.
  const { now } = Date;
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + MAX_DOUBT);
  await app.rest();
  // Restored before the expectation, so a failing one doesn't leave later tests with the shifted
  // clock.
  clock.mockRestore();
  expect(app.store.getState().cart).toMatchObject({ itemIds: [], error: null });
});

test('reports a failure to reset the cart only if it isn’t empty', async () => {
  for (const [drop, outcome] of [
    ['request', 'rejected'],
    ['answer', 'fulfilled'],
  ] as const) {
    sandbox().trouble({ path: '/v5/cart', method: 'DELETE', drop });
    expect((await app.store.dispatch(deleteCart())).type).toMatch(outcome);
    await app.rest();
  }
  expect(app.store.getState().cart).toMatchObject({ error: null, itemIds: [] });
});

test('a cart that can’t be read can be reset, even if the server is slow or fails first', async () => {
  // Reads fail throughout the three resets, so none of them can rely on seeing the cart: the first
  // is refused, the second stays in doubt, and the third has to succeed.
  sandbox().trouble({ path: '/v5/cart', method: 'GET', status: 500, times: 99 });
  sandbox().trouble({ path: '/v5/cart', method: 'DELETE', status: 500 });
  expect((await app.store.dispatch(deleteCart())).type).toMatch('rejected');
  makeLate(sandbox(), '/v5/cart', 'DELETE');
  expect(await untilSettled(app.store.dispatch(deleteCart()))).toBeUndefined();
  expect(selectToast(app.store.getState())?.message).toContain('could not confirm');
  expect((await app.store.dispatch(deleteCart())).type).toMatch('fulfilled');
  sandbox().clearTrouble();
  await app.store.dispatch(getCart());
  await app.rest();
  expect(selectToast(app.store.getState())).toBeNull();
  expect(app.store.getState().cart).toMatchObject({ error: null, itemIds: [] });
});

test('replaces an edited gift card once, although another attempt reads the cart before it', async () => {
  const payload = { ...NEW_CARD, cartItemId: firstLine() };
  // The server adds the card, but its answer is lost and the next four reads fail, which leaves
  // the first attempt in doubt.
  sandbox().trouble({ path: '/v5/cart/*/items', drop: 'answer' });
  sandbox().trouble({ path: '/v5/cart', method: 'GET', status: 503, times: 4 });
  const first = app.store.dispatch(editCartGiftCard({ payload }));
  expect(await untilSettled(first)).toBeUndefined();
  // The same payload still names the line that the first attempt removed. `replaceCard` must
  // neither fail on that nor add another card.
  expect((await app.store.dispatch(editCartGiftCard({ payload }))).type).toMatch('fulfilled');
  await app.rest();
  const lines = app.store.getState().cart.cartDetails?.items ?? [];
  // An array must match in length too, so a second line with the card fails here just as a
  // quantity of 2 does.
  expect(lines.filter(({ sku }) => sku === GIFT_CARD_SKU)).toMatchObject([{ quantity: 1 }]);
});

test('deletes the cart’s payment method, even if the cart can’t be read afterwards', async () => {
  const { world } = sandbox();
  const customerId = AuthService.customerId ?? '';
  // Puts one of the customer's saved payment methods into the cart in place of `PAYMENT`, so the
  // deletion concerns a method that both the cart and the saved list have.
  const [payment] = savedPaymentsOf(world, customerId);
  Object.assign(cartOf(world, customerId), { payment });
  await Promise.all([app.store.dispatch(getCart()), app.store.dispatch(getPaymentMethods())]);
  // Set after both loads, so that it hits a read that follows the deletion. The last check
  // therefore looks at the server's cart.
  sandbox().trouble({ path: '/v5/cart', method: 'GET', status: 503 });
  const deletion = await app.store.dispatch(deleteCartPaymentMethod(payment?.id ?? ''));
  expect(deletion.type).toMatch('fulfilled');
  expect(cartOf(world, customerId).payment).toBeUndefined();
});
