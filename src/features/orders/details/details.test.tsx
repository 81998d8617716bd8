/*
 * Tests the order page against a sandbox server, mostly by drawing the real screen and reading its
 * text. There are two ways to supply an order: the sandbox answers for a known number, or a test
 * dispatches `getOrder.fulfilled` with a model of its own, usually "Q1". Most tests sign in first,
 * wait for the app to rest and then call `open`, which draws the screens and waits again. The last
 * part also calls selectors directly.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { authLogoutCustomer } from '@/api/auth/operations';
import { BottomTabs, RootStackScreens } from '@/core/routes';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { getStores } from '@/features/stores/operations';
import { testApp } from '@/testing/app';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { OrderDetailsModel, OrdersResponseModel } from '../models';
import { getOnlineOrders, getOrder } from '../operations';
import { AccountOrderDetailsScreen } from './AccountOrderDetailsScreen';
import { selectOrderDetails } from './selectors';

const sandbox = testSandbox();
const NUMBER = 'Q1000187';
const FAILED = 'Unable to load order details. Please try again.';

/**
 * Replaced before each test, so no store state carries over. `open` and `rest` read it when they
 * are called, which lets a test put another app in its place.
 */
let app: ReturnType<typeof testApp>;
beforeEach(() => {
  app = testApp();
});

/**
 * Stands in for the sign-in screen, so a test can tell by this text whether it was opened.
 */
const SignIn = () => <Text>The way in</Text>;
/**
 * Wrapped in `act` so that React has applied the updates before the next expectation.
 */
const rest = () => act(app.rest);

async function open(orderNumber: string) {
  const screens = {
    Order: AccountOrderDetailsScreen,
    [RootStackScreens.AUTHORIZE]: SignIn,
    // An empty page to navigate to, for the test that leaves the order.
    Elsewhere: () => null,
    [BottomTabs.EXPLORE]: () => null,
  };
  drawScreens(app.store, screens, { orderNumber });
  await rest();
}

// The order is stored under the number "Q1" but requested and opened as "q1". The page finds it
// only if both spellings lead to the same key.
test('shows an order that isn’t in the list, in any spelling of its number', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  const order = OrderDetailsModel({ number: 'Q1' });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'q1' }, {}));
  await open('q1');
  expect(screen.getByText(/^Order Placed/)).toBeDefined();
});

// The third and fourth cases succeed with status 200 but carry no order, so the status alone can't
// decide whether loading worked.
test.each([
  ['fails', { status: 500 }],
  ['has no body', { empty: true }],
  ['is a list', { status: 200, body: [] }],
  ['is another object', { status: 200, body: { orders: [] } }],
  ['is cut off', { drop: 'answer' as const }],
])('shows an error, not a spinner, when the response %s', async (_, trouble) => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  sandbox().trouble({ path: `/v5/orders/${NUMBER}`, times: 9, ...trouble });
  await open(NUMBER);
  expect(screen.getByText(FAILED)).toBeDefined();
});

test('reloads an order that failed to load on "Try Again", and each time its page opens', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  // The limit has to cover both the first load and "Try Again". What is left of it is cleared
  // before the third load.
  sandbox().trouble({ path: `/v5/orders/${NUMBER}`, status: 500, times: 4 });
  // Counts the started `getOrder` operations, not the requests that reach the sandbox.
  const asked = () => app.started.filter((name) => name === 'getOrder').length;
  await open(NUMBER);
  expect(asked()).toBe(1);
  fireEvent.click(screen.getByText('Try Again'));
  await rest();
  expect(screen.getByText(FAILED)).toBeDefined();
  expect(asked()).toBe(2);

  // Removes the first page, so that the next `open` mounts a new one and the texts found belong to
  // it.
  cleanup();
  sandbox().clearTrouble();
  await open(NUMBER);
  expect(screen.getByText(/^Order Placed/)).toBeDefined();
  expect(asked()).toBe(3);
});

// Put into a path unchanged, "../account" would climb to another resource and "x?email=y" would
// add a query. "__proto__" is a name that a plain object lookup finds without any such order.
test.each(['', '.', '..', 'store-purchases', '../account', 'x?email=y', '__proto__'])(
  'the order number "%s" can’t reach another endpoint',
  async (number) => {
    await signIn(CUSTOMERS.cardHolder);
    await app.rest();
    // Taken after the sign-in has come to rest, so that any later difference comes from opening
    // the page.
    const before = JSON.stringify(app.store.getState().account);
    await open(number);
    expect(screen.getByText(FAILED)).toBeDefined();
    expect(JSON.stringify(app.store.getState().account)).toBe(before);
  },
);

test('asks a guest to sign in, and then shows the order', async () => {
  // `open` draws whatever `app` holds, so the guest's app must replace the one from `beforeEach`.
  app = await newGuest(sandbox().world);
  await open(NUMBER);
  expect(screen.getByText('The way in')).toBeDefined();
  expect(screen.getByText('Sign In Required')).toBeDefined();
  await act(() => signIn(CUSTOMERS.cardHolder));
  await rest();
  // The test closes the sign-in screen itself and then expects the order on the page below.
  act(() => navigation.goBack());
  expect(screen.getByText(/^Order Placed/)).toBeDefined();
});

test('shows an order only while its own customer is signed in', async () => {
  await signIn(CUSTOMERS.new);
  await open(NUMBER);
  // The second round starts after the order has been loaded once, so it shows that the order
  // disappears for the other customer and comes back for its own.
  for (const time of ['first', 'second']) {
    expect(screen.getByText(FAILED), time).toBeDefined();
    await act(() => signIn(CUSTOMERS.cardHolder));
    await rest();
    expect(screen.getByText(/^Order Placed/), time).toBeDefined();
    await act(() => signIn(CUSTOMERS.new));
    await rest();
  }
});

test('doesn’t open the sign-in over another page when the session ends', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await open(NUMBER);
  // The order page is left before the logout, so a sign-in screen that appears now would cover a
  // page that didn't ask for it.
  act(() => navigation.navigate('Elsewhere'));
  await act(() => app.store.dispatch(authLogoutCustomer()));
  await rest();
  expect(screen.queryByText('The way in')).toBeNull();
});

// None of these shipments has products. The return button still appears for two of them, because
// it goes by status alone.
test.each([
  ['a shipped parcel', { status: 'Shipped' }, true],
  ['a delivered parcel', { status: 'Delivered' }, false],
  ['a completed pickup', { isPickup: true, status: 'Picked Up' }, true],
  ['an open pickup', { isPickup: true, status: 'Ready for Pickup' }, false],
])('%s can be returned: %o', async (_, shipment, canBeReturned) => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  const order = OrderDetailsModel({ number: 'Q1', orderShipments: [shipment] });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
  await open('Q1');
  expect(screen.queryAllByText('Make a Return')).toHaveLength(canBeReturned ? 1 : 0);
});

// The header and the blocks below can both show these details. A count of 1 fails if both do, or
// if neither does.
test.each([
  ['a pickup', 'Q1000241', 1, 0],
  ['a shipment', 'Q1000187', 0, 1],
  ['a pickup and a shipment', 'Q1000234', 1, 1],
])(
  'shows the store and tracking number of an order with %s once',
  async (_, number, stores, parcels) => {
    await signIn(CUSTOMERS.cardHolder);
    // The store's block needs the stores, which this test loads itself.
    await app.store.dispatch(getStores());
    await open(number);
    expect(screen.queryAllByText('Ridgeport')).toHaveLength(stores);
    expect(screen.queryAllByText('Tracking Number:')).toHaveLength(parcels);
  },
);

test.each([
  ['new', 'Ordered', 'Your order has been placed'],
  ['FAILED', 'Failed', 'This order could not be completed'],
])('an order with the status "%s" is shown as "%s"', async (status, text, message) => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  // The shipment has no status of its own, so the text can only follow from the order list.
  const order = OrderDetailsModel({ number: 'Q1', orderShipments: [{ products: [{ id: '1' }] }] });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
  await open('Q1');
  // The list arrives after the page is open, so the page has to update. With "FAILED", `isFailed`
  // becomes true and the header changes to "Failed" and its message.
  const list = OrdersResponseModel({ orders: [{ number: 'Q1', status }] });
  act(() => void app.store.dispatch(getOnlineOrders.fulfilled(list, '', undefined, {})));
  // `getByText` throws if it finds more than one match, so this also checks that the status isn't
  // repeated.
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getByText(message)).toBeTruthy();
});

test('shows the pickup of a new order that was opened before it had any shipments', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.store.dispatch(getStores());
  await app.rest();
  // The reviver sees each name in the answer at any depth and empties these two lists, which
  // leaves an order without parts.
  const rewrite = (answer: unknown) =>
    JSON.parse(JSON.stringify(answer), (name, value) =>
      ['orderShipments', 'shipmentSummaries'].includes(name) ? [] : value,
    );
  sandbox().trouble({ path: '/v5/orders*', times: 9, rewrite });
  await app.store.dispatch(getOnlineOrders());
  await open('Q1000241');
  expect(screen.queryByText('Ridgeport')).toBeNull();
  cleanup();
  sandbox().clearTrouble();
  // Moves the clock on by a minute. Only `Date` is faked, because the requests that `open` waits
  // for still need real timers.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 60_000 });
  await open('Q1000241');
  expect(screen.getByText('Ridgeport')).toBeDefined();
  expect(screen.getByText('Track Order')).toBeDefined();
  vi.useRealTimers();
});

test('shows what shipping costs, even if the order has no shipments yet', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  // Without shipments there is no shipping address, so `hasShipping` is false. The row appears
  // only because the total isn't empty.
  const order = OrderDetailsModel({ number: 'Q1', paymentTotal: { shippingTotal: 9.5 } });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
  await open('Q1');
  expect(screen.getByText('$9.50')).toBeDefined();
});

/**
 * Has no store number, so it counts as a pickup at a store that isn't listed.
 */
const READY = { isPickup: true, status: 'Ready for Pickup' };
// In the third case the pickup at the listed store "098" goes before the ready one, so the status
// is "Processing". In the fourth the next pickup exists but has no status, which gives null;
// "Ordered" is only for orders without a pickup.
test.each([
  ['ready at a store that no longer exists', [READY], 'Ready for Pickup', false],
  [
    'ready, then processing, at stores that no longer exist',
    [READY, { ...READY, status: 'Processing' }],
    'Ready for Pickup',
    false,
  ],
  [
    'ready, then processing at an existing store',
    [READY, { ...READY, status: 'Processing', pickupStoreId: '098' }],
    'Processing',
    true,
  ],
  ['with a pickup that has no status yet', [{ isPickup: true, pickupStoreId: '098' }], null, true],
  ['without pickups', [{ status: 'Shipped' }], 'Ordered', false],
])('summarizes the pickups of an order %s', (_, orderShipments, status, hasPickupItem) => {
  const orders = { orderDetails: { Q1: OrderDetailsModel({ number: 'Q1', orderShipments }) } };
  // Store "098" is an empty object, which is enough because only its presence in the list counts.
  const state = { ...app.store.getState(), orders, stores: { entities: { '098': {} } } };
  expect(selectOrderDetails(state as never, 'Q1')).toMatchObject({
    orderPickupStatus: status,
    hasPickupItem,
  });
});

test.each(['Pacific/Honolulu', 'UTC', 'Asia/Tokyo'])(
  'in %s, shows the order date in the phone’s time zone',
  (zone) => {
    vi.stubEnv('TZ', zone);
    const order = OrderDetailsModel({ number: 'Q1', dateOrdered: '2026-12-31T23:30:00-05:00' });
    app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
    expect(selectOrderDetails(app.store.getState(), 'Q1').dateOrdered).toBe('01/01/27');
    vi.unstubAllEnvs();
  },
);

test('shows all parcels, even if the first has no products', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  // The first parcel has no products. If only that one were checked, `hasShipment` would be false
  // and the tent wouldn't be drawn.
  const parcels = [{}, { products: [{ name: 'Tent' }] }];
  const order = OrderDetailsModel({ number: 'Q1', orderShipments: parcels });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
  await open('Q1');
  expect(screen.getByText('Tent')).toBeDefined();
});

test('“Buy Again” selects the ordered variant', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  const { id, variants } = catalogue(sandbox().world).named('Wendmark Squall Lite Jacket');
  // Takes the last variant, so that simply selecting the first of several wouldn't pass.
  const sku = variants.at(-1)?.sku;
  const orderShipments = [{ products: [{ id, sku }] }];
  const order = OrderDetailsModel({ number: 'Q1', orderShipments });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
  await open('Q1');
  fireEvent.click(screen.getByRole('button', { name: 'Buy Again' }));
  await rest();
  expect(selectValidSelectedVariantId(app.store.getState(), id)).toBe(sku);
});
