import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { AuthService } from '@/api/session/AuthService';
import { UIMessages } from '@/core/constants/messages';
import { inBackground } from '@/core/store/refresh';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { type CartAddress, cartOf } from '../../../../sandbox/cart/cart';
import { addProduct } from '../../../../sandbox/cart/changes';
import type { Addition } from '../../../../sandbox/cart/newLine';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import type { Trouble } from '../../../../sandbox/http/trouble';
import { CartApi } from '../api';
import { deleteCart, getCart, refreshCart } from '../operations';
import { selectCartFailureText } from '../selectors';

shortenWaits();
const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;

const own = () => cartOf(sandbox().world, AuthService.customerId ?? '');

beforeEach(async () => {
  app = await newGuest(sandbox().world);
});

async function signInWith(way: Partial<Addition>, email?: string) {
  const { id: sku, variants } = catalogue(sandbox().world).named('Oakhollow Rocker Chair');
  for (const { stock } of variants) Object.assign(stock, { online: 9, '098': 9 });
  addProduct(sandbox().world, AuthService.customerId ?? '', { sku, quantity: 2, ...way });
  await app.rest();
  await app.store.dispatch(getCart());
  app.started.length = 0;
  await signIn(email);
  await app.rest();
}

/** Checks that the chairs are in the cart on the server, and that the app shows the same cart. */
async function expectChairs() {
  const { data } = await CartApi.getCart();
  expect(own().items).toMatchObject([{ quantity: 2 }]);
  expect(app.store.getState().cart.cartDetails?.items).toEqual(data?.items);
}

const SHIPPED = {};
const COLLECTED = { pickUpFromStoreId: '098' };
const BROUGHT_TODAY = { ...COLLECTED, useSameDayDelivery: true };
/** From the card holder's primary address, without the country code of its phone number. */
const BOONE = { city: 'Boone', phone: '8285550143' };

test.each([
  ['shipped', SHIPPED, { shippingAddress: BOONE, billingAddress: BOONE }, true],
  ['picked up', COLLECTED, { billingAddress: BOONE }, false],
  ['delivered today', BROUGHT_TODAY, { shippingAddress: BOONE, billingAddress: BOONE }, false],
])(
  'fills in missing addresses from the customer’s primary one when a guest’s products are %s',
  async (_, way, addresses, hasShippingMethods) => {
    await signInWith(way);
    await expectChairs();
    const { shippingAddress, billingAddress } = own();
    expect({ shippingAddress, billingAddress }).toMatchObject(addresses);
    expect(Boolean(shippingAddress)).toBe('shippingAddress' in addresses);
    expect(app.started.includes('getShippingMethods')).toBe(hasShippingMethods);
  },
);

test('keeps the address that the customer’s cart already has', async () => {
  const home: CartAddress = {
    address1: '1 Elm Street',
    city: 'Boise',
    firstName: 'Casey',
    lastName: 'Cardwell',
    stateCode: 'ID',
    zip: '83702',
  };
  cartOf(sandbox().world, 'casey.cardwell').shippingAddress = home;
  await signInWith(SHIPPED);
  await expectChairs();
  expect(own()).toMatchObject({ shippingAddress: home, billingAddress: BOONE });
});

test('keeps the products of a customer without an address', async () => {
  await signInWith(SHIPPED, CUSTOMERS.new);
  await expectChairs();
  expect(own().shippingAddress).toBeUndefined();
  expect(app.started).not.toContain('getShippingMethods');
});

test('keeps the saved payments and addresses that have loaded in the meantime', async () => {
  const { store } = app;
  const moved = sandbox().trouble({ path: '/v5/cart/takeover', overtaken: true });
  const signedIn = signInWith(SHIPPED);
  await moved;
  await store.dispatch(getPaymentMethods());
  const { addresses, paymentMethods } = store.getState();
  expect(paymentMethods.paymentMethods).not.toEqual([]);
  sandbox().clearTrouble();
  await signedIn;
  expect(store.getState()).toMatchObject({ addresses, paymentMethods });
});

test('moves a guest’s cart into the next guest session unchanged', async () => {
  await signInWith(SHIPPED);
  sandbox().trouble({ path: '/v5/auth/refresh', status: 401, times: 2 });
  app.started.length = 0;
  await authenticateUser();
  await app.rest();
  expect(AuthService.isGuest).toBe(true);
  await expectChairs();
  expect(app.started).not.toContain('getGiftCards');
});

const PUT = { path: '/v5/cart/*/shipping-address' };

test.each<[string, Trouble, object]>([
  [
    'the address book can’t be loaded',
    { path: '/v5/account/addresses', status: 500, times: 2 },
    {},
  ],
  ['the address is refused', { ...PUT, status: 400, body: { message: 'No' } }, {}],
  ['the response to the address is lost', { ...PUT, drop: 'answer' }, { shippingAddress: BOONE }],
  [
    'the response to the address is empty',
    { ...PUT, empty: true },
    { shippingAddress: BOONE, billingAddress: BOONE },
  ],
  [
    'the account can’t be loaded',
    { path: '/v5/account', status: 503, times: 99 },
    { shippingAddress: BOONE, billingAddress: BOONE },
  ],
])('moves the products and shows them when %s', async (_, trouble, addresses) => {
  sandbox().trouble(trouble);
  await signInWith(SHIPPED);
  await expectChairs();
  expect(own()).toMatchObject(addresses);
});

test.each<[string, Omit<Trouble, 'path'>]>([
  ['lost requests', { drop: 'request' }],
  ['server errors', { status: 503 }],
])(
  'keeps showing products that can’t be moved because of %s, and moves them at the next load',
  async (_, trouble) => {
    sandbox().trouble({ path: '/v5/cart/takeover', times: 3, ...trouble });
    await signInWith(SHIPPED);
    expect(own().items).toEqual([]);
    expect(app.store.getState().cart.itemIds).toHaveLength(1);
    await app.store.dispatch(getCart());
    await expectChairs();
  },
);

test('hides the error when a refresh in the background has moved the products', async () => {
  sandbox().trouble({ path: '/v5/cart/takeover', times: 3, status: 503 });
  await signInWith(SHIPPED);
  expect(selectCartFailureText(app.store.getState())).toBe(UIMessages.GENERIC_ERROR);
  await app.store.dispatch(inBackground(refreshCart()));
  await expectChairs();
  expect(selectCartFailureText(app.store.getState())).toBeUndefined();
});

test('doesn’t show an empty cart after a lost session if the guest’s cart fails to load once', async () => {
  await signInWith(SHIPPED);
  sandbox().trouble({ path: '/v5/auth/refresh', status: 401, times: 2 });
  sandbox().trouble({ path: '/v5/cart', status: 503 });
  await authenticateUser();
  await app.rest();
  expect(AuthService.isGuest).toBe(true);
  expect(app.store.getState().cart.cartDetails?.items).not.toEqual([]);
  await app.store.dispatch(getCart());
  await expectChairs();
});

test('resetting the cart also gives up products that can’t be moved', async () => {
  sandbox().trouble({ path: '/v5/cart/takeover', status: 503, times: 99 });
  await signInWith(SHIPPED);
  await app.store.dispatch(deleteCart());
  await app.rest();
  expect(app.store.getState().cart.cartDetails?.items).toEqual([]);
  sandbox().clearTrouble();
  await app.store.dispatch(getCart());
  expect(own().items).toEqual([]);
});
