/*
 * Checks that changes made against an outdated cart end up right. Before each test the app loads a
 * cart that is then deleted on the sandbox server, so the store still shows the old lines while
 * the server has a new cart. Additions must reach the new cart exactly once, whereas changes to
 * old lines must leave it alone and show it with a message.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { httpClient } from '@/api/http/client';
import { AuthService } from '@/api/session/AuthService';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { GIFT_CARD_CUSTOM_EMAIL_SKU } from '@/features/products/giftCards';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { cartOf, carts } from '../../../sandbox/cart/cart';
import { addProduct } from '../../../sandbox/cart/changes';
import { catalogue } from '../../../sandbox/catalogue/catalogue';
import { addRegistryItemToCart } from './adding/addRegistryItemToCart';
import { addToCart } from './adding/addToCart';
import { editCartGiftCard, removeCartItem, updateCart, updateCartItem } from './lines/operations';
import { addOfferToCart } from './offers/operations';
import { getCart } from './operations';
import { selectCartApiErrorMessage } from './selectors';
import { updateShippingMethod } from './shipping/operations';

// While the app still shows a cart, the customer orders it on another device.

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
let sku: string;
/** The path of the new cart. */
let newCart: string;

/**
 * A function, because the customer is only known after signIn has run in beforeEach.
 */
const shopper = () => AuthService.customerId ?? '';
const onServer = () => cartOf(sandbox().world, shopper());

beforeEach(async () => {
  app = testApp();
  await signIn();
  const { world } = sandbox();
  const { id, variants } = catalogue(world).named('Oakhollow Rocker Chair');
  // Ample stock online and in store '098', which PICKUP uses, keeps a shortage from being the
  // reason that a change fails.
  for (const { stock } of variants) Object.assign(stock, { online: 50, '098': 50 });
  sku = id;
  addProduct(world, shopper(), { sku, quantity: 2 });
  // The app must finish loading before the cart is deleted below. Otherwise it would never hold
  // the old cart, and the tests would prove nothing.
  await app.store.dispatch(getCart());
  await app.rest();
  carts(world).delete(shopper());
  newCart = `/v5/cart/${onServer().cartId}`;
});

/** Adds a product as the product page does. Returns whether the page says that it was added. */
async function add(itemId = sku) {
  // A fresh mock for each call counts its own successes. Exactly one call counts as added, so a
  // success reported twice gives false, as does none.
  const onSuccess = vi.fn();
  const payload = { itemId, addToCartType: AddToCartTypes.SHIP };
  await app.store.dispatch(addToCart({ payload, onSuccess }));
  await app.rest();
  return onSuccess.mock.calls.length === 1;
}

// In the last row the cart already holds 3 and the response is lost. The result must be 4: 3 would
// mean a lost addition, 5 a repeated one.
test.each([
  ['', 0, {}],
  [', even if the response is lost', 0, { drop: 'answer' as const }],
  [', even if the response is lost and it had some already', 3, { drop: 'answer' as const }],
])('adds a product exactly once to the new cart%s', async (_, before, trouble) => {
  if (before) addProduct(sandbox().world, shopper(), { sku, quantity: before });
  sandbox().trouble({ path: `${newCart}/items`, ...trouble });
  expect(await add()).toBe(true);
  expect(onServer().items).toMatchObject([{ sku, quantity: before + 1 }]);
  // The store must show the new cart's single line, not the old line beside it.
  expect(app.store.getState().cart.itemIds).toHaveLength(1);
});

test('adds both of two products that are added at once', async () => {
  sandbox().trouble({ path: `${newCart}/items`, drop: 'answer' });
  // Both additions start before either has ended, unlike in the next test, where the second waits
  // for the first.
  expect(await Promise.all([add(), add()])).toEqual([true, true]);
  expect(onServer().items).toMatchObject([{ sku, quantity: 2 }]);
});

test('tries only once more if it is the product that doesn’t exist', async () => {
  // The spy only records; the requests still go through to the sandbox.
  const sent = vi.spyOn(httpClient, 'request');
  expect([await add('unknown'), await add('unknown')]).toEqual([false, false]);
  const additions = sent.mock.calls.filter(([{ method }]) => method === 'POST');
  // Two additions make three POST requests, so just one of them was repeated.
  expect(additions).toHaveLength(3);
});

test('adds registry gifts and offers to the new cart', async () => {
  const payload = { sku, registryId: 'registry-hart' };
  await app.store.dispatch(addRegistryItemToCart({ payload }));
  await app.rest();
  expect(onServer().items).toMatchObject([{ sku, quantity: 1, registryId: 'registry-hart' }]);

  // The gift above went into the current cart, so that one is deleted as well to make the app's
  // copy outdated again for the offer.
  carts(sandbox().world).delete(shopper());
  await app.store.dispatch(addOfferToCart({ payload: 'welcome-10' }));
  expect(onServer().offers).toEqual(['welcome-10']);
});

const PICKUP = { pickUpFromStoreId: '098' };
const GIFT_CARD = {
  itemId: GIFT_CARD_CUSTOM_EMAIL_SKU,
  addToCartType: AddToCartTypes.SHIP,
  giftCardInfo: { value: 25, recipientEmail: 'hollis@quorvel.example' },
};

const GONE = 'This item is no longer in your cart.';

// Each change receives the id of a line from the old cart. The shipping method belongs to the
// whole cart, so it ignores the id and expects another message.
test.each<[string, string, (itemId: string) => Promise<unknown>]>([
  ['quantity', GONE, (itemId) => app.store.dispatch(updateCartItem({ itemId, quantity: 3 }))],
  ['delivery', GONE, (itemId) => app.store.dispatch(updateCart({ itemId, ...PICKUP }))],
  [
    'gift card',
    GONE,
    (cartItemId) => app.store.dispatch(editCartGiftCard({ payload: { ...GIFT_CARD, cartItemId } })),
  ],
  [
    'shipping method',
    'Your cart has changed. Please look at it once more.',
    () => app.store.dispatch(updateShippingMethod('two-day')),
  ],
])('doesn’t change the %s of the new cart, but shows it and says: %s', async (_, text, change) => {
  const [line = ''] = app.store.getState().cart.itemIds;
  await change(line);
  await app.rest();
  const state = app.store.getState();
  // The message has to outlast the reload that brings the new, empty cart into the store.
  expect(selectCartApiErrorMessage(state)).toBe(text);
  expect(state.cart.cartDetails).toMatchObject({ cartId: onServer().cartId, items: [] });
  expect(onServer()).toMatchObject({ items: [] });
  expect(onServer().shippingMethod).toBeUndefined();
});

test('a line that is gone counts as removed', async () => {
  const [line = ''] = app.store.getState().cart.itemIds;
  const onSuccess = vi.fn();
  // The line went with the old cart, so the shopper's aim is already met: success is reported and
  // the store drops the line.
  await app.store.dispatch(removeCartItem({ payload: line, onSuccess }));
  await app.rest();
  expect(onSuccess).toHaveBeenCalledOnce();
  expect(app.store.getState().cart.itemIds).toEqual([]);
});
