/*
 * Checks which cart a change ends up in when another customer signs in while a request is still
 * under way. Each test starts a change without awaiting it, lets signInDuring switch the customer
 * once the sandbox has received the request, and then reads the next customer's cart from the
 * sandbox rather than from the app's store. Changes by a signed-in customer must not turn up
 * there, whereas those of a guest must follow the guest into the account. The tests share `app`,
 * which is made anew before each one on the world of the current sandbox.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { GIFT_CARD_CUSTOM_EMAIL_SKU } from '@/features/products/giftCards';
import { HOME } from '@/testing/address';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { cartOf } from '../../../sandbox/cart/cart';
import { addProduct } from '../../../sandbox/cart/changes';
import { catalogue } from '../../../sandbox/catalogue/catalogue';
import { addServices } from './adding/addServices';
import { addToCart } from './adding/addToCart';
import { addCartShippingAddress, updateCartEmailAddress } from './addresses/operations';
import { editCartGiftCard } from './lines/operations';
import { CartModel } from './models';
import { ownCart } from './ownCart';
import type { AddToCartPayload } from './requests';

const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;

beforeEach(async () => {
  app = await newGuest(sandbox().world);
});

/**
 * Reads the customer id at the time of the call, so after signInDuring this is the cart of the
 * customer who signed in last.
 */
const onServer = () => cartOf(sandbox().world, AuthService.customerId ?? '');

const EMAIL = 'last.shopper@quorvel.example';
const GIFT_CARD = {
  itemId: GIFT_CARD_CUSTOM_EMAIL_SKU,
  addToCartType: AddToCartTypes.SHIP,
  giftCardInfo: { value: 25, recipientEmail: 'hollis@quorvel.example' },
};
const chair = () => catalogue(sandbox().world).named('Oakhollow Rocker Chair').id;

const add = (payload: AddToCartPayload) => app.store.dispatch(addToCart({ payload }));
const addChair = () => add({ itemId: chair(), addToCartType: AddToCartTypes.SHIP });
const saveAddress = (email: string) =>
  app.store.dispatch(addCartShippingAddress({ payload: { ...HOME, email } }));
const editGiftCard = () => {
  // Taken from the store when the edit starts, so the gift card must already be the first line of
  // the loaded cart.
  const cartItemId = app.store.getState().cart.itemIds[0] ?? '';
  return app.store.dispatch(editCartGiftCard({ payload: { ...GIFT_CARD, cartItemId } }));
};
const LINE = '/v5/cart/*/items/*';

/** Signs another customer in while a request is on its way. `arrival` resolves when the server has it. */
async function signInDuring(arrival: Promise<unknown>) {
  // Signing in before the request has arrived would test another order of events, in which the
  // change might not start under the former customer.
  await arrival;
  await signIn(CUSTOMERS.new);
  // Polls until ownCart() returns something. The trouble is cleared only after that, so the
  // delayed response meets an app that already has the next customer's cart.
  await vi.waitFor(() => expect(ownCart()).toBeDefined());
  sandbox().clearTrouble();
  await app.rest();
}

test.each<[string, () => unknown, string]>([
  ['the email address of a saved address', () => saveAddress(EMAIL), '/v5/cart/*/shipping-address'],
  ['an edited gift card', editGiftCard, LINE],
])('doesn’t put %s into the next customer’s cart', async (_, change, path) => {
  await signIn();
  await add(GIFT_CARD);
  await saveAddress('former@quorvel.example');
  await app.rest();
  // Set only after the preparation has come to rest. The saved address above uses the same path as
  // the first case and would otherwise be caught instead of the change.
  const arrival = sandbox().trouble({ path, late: 60_000 });
  change();
  await signInDuring(arrival);
  expect(onServer().items).toEqual([]);
  expect(onServer().email).not.toBe(EMAIL);
});

/** Starts a session, and makes a change before its cart has loaded. */
async function changeAtOnce(start: () => Promise<unknown>, change: () => unknown) {
  const read = { path: '/v5/cart', method: 'GET', late: 60_000 };
  // Two troubles wait for the same read, and Promise.all below needs both arrivals, so the next
  // customer signs in only when both have been met.
  const arrivals = [sandbox().trouble(read), sandbox().trouble(read)];
  await start();
  change();
  await signInDuring(Promise.all(arrivals));
}

test.each<[string, () => unknown]>([
  ['an email address', () => app.store.dispatch(updateCartEmailAddress(EMAIL))],
  ['a product', addChair],
])(
  'doesn’t put %s into the next customer’s cart if the cart is still loading',
  async (_, change) => {
    await changeAtOnce(signIn, change);
    expect(onServer().items).toEqual([]);
    expect(onServer().email).not.toBe(EMAIL);
  },
);

test('doesn’t add services to the next customer’s product', async () => {
  const { id: itemId } = catalogue(sandbox().world).named('Spokehaven Milkround Bike');
  await signIn();
  await app.rest();
  // Put into the cart in the sandbox, past the app, so the app's store doesn't hold the new line.
  addProduct(sandbox().world, 'nora.newell', { sku: itemId, quantity: 1 });
  const arrival = sandbox().trouble({ path: '/v5/cart', late: 60_000 });
  // The response to the addition had no cart, so the app loads it to find the product's line.
  const cart = CartModel();
  app.store.dispatch(addServices({ itemId, before: cart, cart, serviceSkus: ['7700001'] }));
  await signInDuring(arrival);
  // toMatchObject compares the length of arrays, so a second line for the service would fail here.
  expect(onServer().items).toMatchObject([{ sku: itemId }]);
});

test('keeps a product that a guest adds before signing in, even if the cart is still loading', async () => {
  await AuthService.deleteAuth();
  await changeAtOnce(authenticateUser, addChair);
  expect(onServer().items).toMatchObject([{ sku: chair() }]);
});

test('keeps a gift card that a guest edits while signing in', async () => {
  await add(GIFT_CARD);
  await app.rest();
  // The former card has already been removed, but its response is late.
  const arrival = sandbox().trouble({ path: LINE, overtaken: true });
  editGiftCard();
  await signInDuring(arrival);
  expect(onServer().items).toMatchObject([{ giftCardInfo: GIFT_CARD.giftCardInfo }]);
});
