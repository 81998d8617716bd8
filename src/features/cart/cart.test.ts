/*
 * Runs the cart operations of a whole app against the sandbox server and checks the store, the
 * callbacks and the requests. Each test gets a new guest beforehand; some replace the app or sign
 * in as a customer. `sandbox().trouble` makes chosen paths fail, lose the request or the answer,
 * respond late or send an empty body. Operations start further work that they don't wait for, so
 * many tests call `app.rest()` before they read the state.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { addAddress, updateAddress } from '@/api/addresses/operations';
import { updateAuth } from '@/api/auth/actions';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { httpClient } from '@/api/http/client';
import { AuthService } from '@/api/session/AuthService';
import { selectSelectedAddressId } from '@/features/checkout/addresses/selectors';
import { endCheckout } from '@/features/orders/placing/operations';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { getProduct } from '@/features/products/record/operations';
import { setCurrentProductName } from '@/features/products/state/slice';
import { SavedListProductListModel } from '@/features/saved-lists/models';
import { addSavedListItem } from '@/features/saved-lists/operations';
import { HOME } from '@/testing/address';
import { testApp } from '@/testing/app';
import { newGuest } from '@/testing/guest';
import { product } from '@/testing/products';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { type Cart, cartOf } from '../../../sandbox/cart/cart';
import { catalogue } from '../../../sandbox/catalogue/catalogue';
import { addToCart } from './adding/addToCart';
import {
  addCartBillingAddress,
  addCartShippingAddress,
  updateCartBillingAddress,
  updateCartEmailAddress,
  updateCartShippingAddress,
} from './addresses/operations';
import { selectCartEmailAddress, selectEmailOptIn } from './addresses/selectors';
import { CartApi } from './api';
import { removeCartItem, updateCartItem } from './lines/operations';
import { getCart, getCartWithTaxes, refreshCart } from './operations';
import { ownCart } from './ownCart';
import { selectCartApiErrorMessage, selectShowCartReset } from './selectors';
import { updateRouteOnCart } from './shipping/operations';
import { updateEmailOptIn } from './slice';
import { startCheckout } from './startCheckout';

const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;
/**
 * Reads the current `app` at each call, so it also works in tests that replace the app. Parts
 * taken out of its result beforehand keep their old values.
 */
const cart = () => app.store.getState().cart;

beforeEach(async () => {
  app = await newGuest(sandbox().world);
});

test.each([
  ['succeeds if the cart can be loaded', 200, 1],
  ['fails if the cart can’t be loaded', 500, 0],
])('after a 304 response, adding a product %s', async (_, status, successes) => {
  app = testApp();
  app.store.dispatch(updateAuth({ accessToken: 'token', userType: 'Guest' }));
  // The first trouble answers the request that adds the product, the second the reads of the cart
  // that follow. The 304 settles nothing by itself, so the outcome depends on whether the cart can
  // be read.
  sandbox().trouble({ path: '/v5/cart/*', status: 304 });
  sandbox().trouble({ path: '/v5/cart', status, body: { cartId: 'c1' }, times: 3 });
  const [onSuccess, onError] = [vi.fn(), vi.fn()];
  const payload = { addToCartType: AddToCartTypes.SHIP, itemId: 's1' };
  await app.store.dispatch(addToCart({ payload, onSuccess, onError }));
  // The expected number of successes also gives the number of errors: 1 success means 0 errors,
  // and the other way round.
  expect(onSuccess).toHaveBeenCalledTimes(successes);
  expect(onError).toHaveBeenCalledTimes(1 - successes);
  expect(cart().itemIds).toEqual([]);
  expect(cart().cartDetails?.cartId).toBe(successes ? 'c1' : undefined);
});

test('loads a cart that is opened before the session is ready', async () => {
  await AuthService.deleteAuth();
  app = testApp();
  // Not awaited here, so the load is still open when the session is created below.
  const opened = app.store.dispatch(getCart());
  await authenticateUser();
  expect((await opened).type).toBe('getCart/fulfilled');
  await app.rest();
  expect(cart().cartDetails?.items).toEqual([]);
});

test('after quick taps on the quantity, shows the last one and reloads the cart only once', async () => {
  const { id: itemId } = catalogue(sandbox().world).named('Oakhollow Rocker Chair');
  const payload = { addToCartType: AddToCartTypes.SHIP, itemId };
  await app.store.dispatch(addToCart({ payload }));
  await app.rest();
  const [line = ''] = cart().itemIds;
  // Watches from here on, so the requests for adding the product aren't counted.
  const sent = vi.spyOn(httpClient, 'request');
  // The changes are dispatched without waiting, so the second and third begin while the first is
  // under way.
  for (const quantity of [2, 3, 4]) app.store.dispatch(updateCartItem({ itemId: line, quantity }));
  await app.rest();
  // Each tap is sent, but the cart is read once after the last, not once per tap.
  expect(sent.mock.calls.map(([{ method }]) => method)).toEqual(['POST', 'POST', 'POST', 'GET']);
  expect(cart().itemEntities[line]?.quantity).toBe(4);
});

test('keeps the error of one line when another line has been changed', async () => {
  const ids = ['Oakhollow Rocker Chair', 'Spokehaven Milkround Bike'].map(
    (title) => catalogue(sandbox().world).named(title).id,
  );
  for (const itemId of ids) {
    const payload = { addToCartType: AddToCartTypes.SHIP, itemId };
    await app.store.dispatch(addToCart({ payload }));
  }
  await app.rest();
  const message = 'There are only 2 left.';
  // Meets the change of the first line; the second one goes through.
  sandbox().trouble({ path: '/v5/cart/*/items/*', status: 400, body: { message } });
  for (const itemId of cart().itemIds) {
    app.store.dispatch(updateCartItem({ itemId, quantity: 3 }));
  }
  await app.rest();
  // The refused line keeps 1 and the other has 3. The message must still be there, although the
  // successful change came last.
  expect(Object.values(cart().itemEntities).map(({ quantity }) => quantity)).toEqual([1, 3]);
  expect(selectCartApiErrorMessage(app.store.getState())).toBe(message);
});

test('reports a removal as failed if the line is still in the cart, even after a 200 response', async () => {
  const { id: itemId } = catalogue(sandbox().world).named('Oakhollow Rocker Chair');
  const payload = { addToCartType: AddToCartTypes.SHIP, itemId };
  await app.store.dispatch(addToCart({ payload }));
  await app.rest();
  const { itemIds } = cart();
  // This answer takes the place of the real one, so the line stays in the sandbox cart. The
  // operation can only notice that by looking for the line in the cart.
  sandbox().trouble({ path: '/v5/cart/*/items/*', status: 200, body: {} });
  const onError = vi.fn();
  await app.store.dispatch(removeCartItem({ payload: itemIds[0] ?? '', onError }));
  expect(onError).toHaveBeenCalled();
  expect(cart().itemIds).toEqual(itemIds);
});

/**
 * The email address makes the form operations save it in the cart as well, as a second change.
 */
const NEW_ADDRESS = { ...HOME, email: 'zoe@quorvel.example' };

test.each([
  ['shipping-address', addCartShippingAddress],
  ['billing-address', addCartBillingAddress],
] as const)('reports a new %s as saved only if the cart has it', async (path, save) => {
  const told = { onSuccess: vi.fn(), onError: vi.fn() };
  // The request never reaches the cart, so the address isn't there afterwards and the save must
  // fail.
  sandbox().trouble({ path: `/v5/cart/*/${path}`, drop: 'request' });
  await app.store.dispatch(save({ payload: NEW_ADDRESS, ...told }));
  expect(told.onError).toHaveBeenCalledOnce();

  // Now the cart has the address and just the answer is lost. The save must count as a success, so
  // the number of errors stays at 1.
  sandbox().trouble({ path: `/v5/cart/*/${path}`, drop: 'answer' });
  await app.store.dispatch(save({ payload: NEW_ADDRESS, ...told }));
  expect(told.onError).toHaveBeenCalledOnce();
  expect(told.onSuccess).toHaveBeenCalledOnce();

  // Another person at the same address.
  sandbox().trouble({ path: `/v5/cart/*/${path}`, drop: 'request' });
  // The street and city already match, so this would pass as saved if the names weren't compared.
  await app.store.dispatch(save({ payload: { ...NEW_ADDRESS, firstName: 'Lee' }, ...told }));
  expect(told.onError).toHaveBeenCalledTimes(2);
});

test('reports a new address as used for billing only if the cart does so', async () => {
  const told = { onSuccess: vi.fn(), onError: vi.fn() };
  // Puts the shipping address in place first, so that only the billing address decides the outcome
  // in the loop.
  await app.store.dispatch(addCartShippingAddress({ payload: NEW_ADDRESS }));
  for (const drop of ['request', 'answer'] as const) {
    sandbox().trouble({ path: '/v5/cart/*/shipping-address', drop });
    const payload = { ...NEW_ADDRESS, useForBilling: true };
    await app.store.dispatch(addCartShippingAddress({ payload, ...told }));
    // Holds in both rounds: the lost request causes the one error, and the lost answer adds none.
    expect(told.onError).toHaveBeenCalledOnce();
  }
  expect(told.onSuccess).toHaveBeenCalledOnce();
});

test.each([
  ['shipping', updateCartShippingAddress],
  ['billing', updateCartBillingAddress],
] as const)(
  'reports an edited address as the %s address only if the cart has its new text',
  async (kind, choose) => {
    await signIn();
    const added = await app.store.dispatch(addAddress(NEW_ADDRESS)).unwrap();
    const { addressId } = added;
    // Chosen before the edit, so the cart has the old text under the same id. A comparison of ids
    // would take the edited address for saved.
    await app.store.dispatch(choose(addressId));
    await app.store.dispatch(updateAddress({ ...NEW_ADDRESS, addressId, address1: '5 Elm St' }));
    await app.rest();
    // The server may store another spelling.
    const rewrite = (answer: unknown) =>
      JSON.parse(JSON.stringify(answer).replace('Elm St', 'ELM ST.'));
    // Changes the spelling in each read of the cart, so the check has to accept "5 ELM ST." for "5
    // Elm St".
    sandbox().trouble({ path: '/v5/cart', times: 99, rewrite });
    const outcomes: string[] = [];
    // The 500 leaves the old text in the cart, so the choice is rejected. With a lost answer the
    // new text has arrived, so it is fulfilled.
    for (const trouble of [{ status: 500 }, { drop: 'answer' }] as const) {
      sandbox().trouble({ path: `/v5/cart/*/${kind}-address`, ...trouble });
      outcomes.push((await app.store.dispatch(choose(addressId))).type);
      await app.rest();
    }
    expect(outcomes).toEqual([choose.rejected.type, choose.fulfilled.type]);
    expect(cart().cartDetails?.[`${kind}Address`]?.address1).toBe('5 ELM ST.');
  },
);

test.each([
  ['without its country code', CUSTOMERS.cardHolder, '6125550123'],
  ['unchanged for employees, who can only use saved addresses', CUSTOMERS.employee, '+16125550123'],
])('uses the phone number of a saved address %s', async (_, email, phone) => {
  await signIn(email);
  const saved = { ...NEW_ADDRESS, phoneNumber: '+16125550123' };
  const { addressId } = await app.store.dispatch(addAddress(saved)).unwrap();
  await app.rest();
  for (const choose of [updateCartShippingAddress, updateCartBillingAddress]) {
    // The pattern covers the shipping and the billing path. Without an answer, success depends on
    // recognizing the address in the cart, including its phone number.
    sandbox().trouble({ path: '/v5/cart/*/*-address', drop: 'answer' });
    // A rejected choice throws here and ends the test.
    await app.store.dispatch(choose(addressId)).unwrap();
  }
  // In the first row the corrected address is sent without its id, yet checkout must still find
  // the saved address that it came from.
  expect(selectSelectedAddressId(app.store.getState(), 'Shipping Address')).toBe(addressId);
  const { shippingAddress, billingAddress } = cart().cartDetails ?? {};
  expect([shippingAddress?.phone, billingAddress?.phone]).toEqual([phone, phone]);
});

test('the consent to promotions only counts for one order', () => {
  // Given first, because a consent that is false from the start would pass the check as well.
  app.store.dispatch(updateEmailOptIn(true));
  app.store.dispatch(endCheckout);
  expect(selectEmailOptIn(app.store.getState())).toBe(false);
});

test('succeeds when the cart already has the address', async () => {
  const onSuccess = vi.fn();
  // The second round sends an address that the cart already has, which must be reported to the
  // caller like a new one.
  for (const _ of ['new', 'the same']) {
    await app.store.dispatch(addCartShippingAddress({ payload: NEW_ADDRESS, onSuccess }));
  }
  expect(onSuccess).toHaveBeenCalledTimes(2);
  expect(cart().cartDetails?.shippingAddress?.city).toBe(HOME.city);
});

test.each([
  ['shipping', addCartShippingAddress],
  ['billing', addCartBillingAddress],
] as const)('corrects the email address if the %s address stays the same', async (_, save) => {
  // The postal address is the same in both rounds and only the misspelled domain is corrected, so
  // the email address has to be compared on its own.
  for (const email of ['zoe@quorvel.exmaple', NEW_ADDRESS.email]) {
    await app.store.dispatch(save({ payload: { ...NEW_ADDRESS, email } }));
    // The operation doesn't wait for the email address, so it can appear in the cart after the
    // save has finished.
    await vi.waitFor(() => expect(selectCartEmailAddress(app.store.getState())).toBe(email));
  }
});

test('doesn’t save a guest’s email address in the cart of a customer who signs in meanwhile', async () => {
  const { email } = NEW_ADDRESS;
  cartOf(sandbox().world, AuthService.customerId ?? '').email = 'old@quorvel.example';
  // Holds the answer back until the trouble is cleared, so the sign-in falls between the request
  // and its answer. Awaiting `arrival` makes sure that the request is on its way before the
  // shopper changes.
  const arrival = sandbox().trouble({ path: '/v5/cart/*/customer', late: 60_000 });
  app.store.dispatch(updateCartEmailAddress(email));
  await arrival;
  await signIn(CUSTOMERS.new);
  sandbox().clearTrouble();
  await app.rest();
  // The customer id is that of the new customer by now, so this looks at a different cart from the
  // one prepared above.
  expect(cartOf(sandbox().world, AuthService.customerId ?? '').email).not.toBe(email);
});

test('keeps the cart when checkout finds it unchanged', async () => {
  await app.store.dispatch(getCart());
  const { cartDetails } = cart();
  // An empty answer means "unchanged", so checkout has to go on with the cart that it already has.
  sandbox().trouble({ path: '/v5/cart', empty: true });
  await app.store.dispatch(startCheckout());
  expect(cart().cartDetails).toEqual(cartDetails);
});

test('keeps the cart when it is unchanged, even after a late response to the former shopper', async () => {
  cartOf(sandbox().world, AuthService.customerId ?? '').email = 'old@quorvel.example';
  await app.store.dispatch(getCart());
  const arrival = sandbox().trouble({ path: '/v5/cart/*/customer', late: 60_000 });
  app.store.dispatch(updateCartEmailAddress(NEW_ADDRESS.email));
  await arrival;
  await signIn(CUSTOMERS.new);
  // Waits until the store shows the new customer's cart, which is the one that must survive the
  // late answer.
  await vi.waitFor(() => expect(cart().cartDetails?.cartId).toBe(ownCart()?.cartId));
  const { cartDetails } = cart();
  // Releases the answer for the former shopper. If it replaced the current cart, the "unchanged"
  // answer below would bring back the wrong one.
  sandbox().clearTrouble();
  await app.rest();
  sandbox().trouble({ path: '/v5/cart', empty: true });
  expect((await CartApi.getCart()).data).toEqual(cartDetails);
});

test('uses the last taxes if the cart with taxes is unchanged', async () => {
  fillReadyCart(sandbox().world, AuthService.customerId ?? '');
  await app.store.dispatch(getCart());
  await app.store.dispatch(getCartWithTaxes({}));
  const { orderTotal } = cart().cartDetails ?? {};
  await app.store.dispatch(refreshCart());
  // Makes sure that the reload has dropped the taxes from the store, so that the last check can
  // only pass with the cart that was kept aside.
  expect(cart().cartDetails?.isWithTaxes).toBe(false);
  sandbox().trouble({ path: '/v5/cart/*/with-taxes', empty: true });
  await app.store.dispatch(getCartWithTaxes({}));
  expect(cart().cartDetails).toMatchObject({ orderTotal, isWithTaxes: true });
});

test.each<[string, (changed: Cart) => unknown]>([
  ['the quantity', ({ items }) => items[0] && Object.assign(items[0], { quantity: 3 })],
  ['the store', ({ items }) => items[0] && Object.assign(items[0], { pickUpFromStoreId: '098' })],
  [
    'the address',
    ({ shippingAddress }) => Object.assign(shippingAddress ?? {}, { stateCode: 'MN' }),
  ],
  ['the shipping method', (changed) => Object.assign(changed, { shippingMethod: 'next-day-air' })],
  ['package protection', (changed) => Object.assign(changed, { isProtected: true })],
  ['the price', ({ items }) => items[0] && Object.assign(items[0], { unitPrice: 99 })],
  ['the coupons', ({ coupons }) => coupons.push('LAKE10')],
  ['the offers', ({ offers }) => offers.push('welcome-10')],
  [
    'the gift cards',
    ({ giftCards }) => giftCards.push({ id: 'g1', number: '6006490000000000041' }),
  ],
])('doesn’t use the last taxes if %s of the order changed afterwards', async (_, change) => {
  // A reference to the cart on the sandbox server. Each row changes one part of it directly,
  // without an operation of the app.
  const ordered = fillReadyCart(sandbox().world, AuthService.customerId ?? '');
  await app.store.dispatch(getCart());
  await app.store.dispatch(getCartWithTaxes({}));
  change(ordered);
  sandbox().trouble({ path: '/v5/cart/*/with-taxes', empty: true, times: 2 });
  // Loads the changed order, so its basis differs from that of the cart with taxes. The
  // "unchanged" answer then has nothing to refer to, and the load is rejected.
  await app.store.dispatch(getCart());
  const { cartDetails } = cart();
  expect(cartDetails?.isWithTaxes).toBe(false);
  const read = await app.store.dispatch(getCartWithTaxes({}));
  expect(getCartWithTaxes.rejected.match(read)).toBe(true);
  // Compares the object itself: the rejected load must not even replace the cart with an equal
  // copy.
  expect(cart().cartDetails).toBe(cartDetails);
});

test('keeps the cart’s error when checkout can’t load the cart', async () => {
  const message = 'There are only 2 left.';
  sandbox().trouble({ path: '/v5/cart/*/items', status: 400, body: { message } });
  const payload = { addToCartType: AddToCartTypes.SHIP, itemId: 's1' };
  await app.store.dispatch(addToCart({ payload }));
  await app.rest();
  const { error, errorActionType, errorCount } = cart();
  // From here on the cart can't be read, so checkout fails with an error of its own, which must
  // not take the place of the first.
  sandbox().trouble({ path: '/v5/cart', status: 500, times: 9 });
  expect((await app.store.dispatch(startCheckout())).type).toBe('startCheckout/rejected');
  // Shows that there was an error to keep; otherwise the comparison below would also hold for an
  // empty state.
  expect(error?.messageFromData).toBe(message);
  expect(cart()).toMatchObject({ error, errorActionType, errorCount });
});

test.each<[string, string, (line: string, isRefused: boolean) => unknown]>([
  [
    'the quantity',
    'items/*',
    (itemId, isRefused) =>
      app.store.dispatch(updateCartItem({ itemId, quantity: isRefused ? 3 : 2 })),
  ],
  [
    'package protection',
    'route-protection',
    (_, isRefused) => app.store.dispatch(updateRouteOnCart(isRefused)),
  ],
])(
  'offers to reset the cart after three failed changes of %s in a row, until it loads again',
  async (_, path, send) => {
    // The line starts with a quantity of 1. Accepted changes set it to 2 and refused ones ask for
    // 3, so a refused value is never in the cart already.
    const { id: itemId } = catalogue(sandbox().world).named('Oakhollow Rocker Chair');
    const payload = { addToCartType: AddToCartTypes.SHIP, itemId };
    await app.store.dispatch(addToCart({ payload }));
    await app.rest();
    const [line = ''] = cart().itemIds;
    // Makes one change, refused or accepted, and returns whether a reset is offered after it.
    const change = async (trouble?: { status: number }) => {
      if (trouble) sandbox().trouble({ path: `/v5/cart/*/${path}`, ...trouble });
      await send(line, trouble !== undefined);
      await app.rest();
      return selectShowCartReset(app.store.getState());
    };
    const refuse = () => change({ status: 400 });
    const fail = () => change({ status: 500 });
    // The successful change comes third and starts the count again, so the refusal after it is the
    // first in a new row.
    expect([await refuse(), await fail(), await change(), await refuse()]).not.toContain(true);
    // These are the second and third failures in that row: two aren't enough, and the third brings
    // the offer. Refusals and server errors count alike.
    expect([await refuse(), await fail()]).toEqual([false, true]);
    await app.store.dispatch(refreshCart());
    expect(selectShowCartReset(app.store.getState())).toBe(false);
  },
);

test('doesn’t offer to reset the cart because of a lost connection', async () => {
  sandbox().trouble({ path: '/v5/cart', drop: 'request', times: 99 });
  // As many failures as would bring the offer if the server had answered.
  for (const _ of [1, 2, 3]) await app.store.dispatch(getCart());
  // Shows that the loads did fail, so the missing offer isn't due to a missing error.
  expect(cart().error).not.toBeNull();
  expect(selectShowCartReset(app.store.getState())).toBe(false);
});

test('keeps taxes and fees in the total when the cart is reloaded', async () => {
  const { world } = sandbox();
  const ordered = fillReadyCart(world, AuthService.customerId ?? '');
  if (ordered.shippingAddress)
    ordered.shippingAddress = { ...ordered.shippingAddress, stateCode: 'MN' };
  await app.store.dispatch(getCart());
  const withoutFees = cart().cartDetails?.orderTotal ?? 0;
  await app.store.dispatch(getCartWithTaxes({}));
  await app.store.dispatch(getCart());
  // If the total was 100 without fees, it must be 100.5 after both loads, so the plain reload
  // keeps what the load with taxes added. Sums of decimals can be slightly off, hence the close
  // comparison.
  expect(cart().cartDetails?.orderTotal).toBeCloseTo(withoutFees + 0.5);
});

const TENT = product({}, [], { title: 'Tent' });
const KAYAK = SavedListProductListModel({ itemId: 'i1', sku: 'k1', name: 'Kayak' });
const SAVING = { savedListId: 'l1', productId: KAYAK.sku, quantity: 1 };

// The names come from two sources: a product page that was loaded and an item added to a saved
// list.
test.each([
  [
    TENT.id,
    'Tent',
    getProduct.fulfilled(TENT, '', { payload: { id: TENT.id, keptAs: 'look' } }, {}),
  ],
  [KAYAK.sku, 'Kayak', addSavedListItem.fulfilled(KAYAK, '', { payload: SAVING }, {})],
])(
  'names the refused product %s in the error, even after another product’s page',
  async (id, name, loaded) => {
    app.store.dispatch(loaded);
    // Makes another product the current one, so a message that simply used the current name would
    // say "Jacket".
    app.store.dispatch(setCurrentProductName('Jacket'));
    const message = `The product '${id}' is sold out.`;
    sandbox().trouble({ path: '/v5/cart/*/items', status: 400, body: { message } });
    // The product being added is a third one, so the name has to be found through the id in the
    // message.
    const tried = { addToCartType: AddToCartTypes.SHIP, itemId: 's1' };
    await app.store.dispatch(addToCart({ payload: tried }));
    expect(selectCartApiErrorMessage(app.store.getState())).toBe(
      `The product '${name}' is sold out.`,
    );
  },
);
