import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { authLogoutCustomer } from '@/api/auth/operations';
import { RootStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { OrderDetailsModel } from '../models';
import { getOrder } from '../operations';
import { AccountOrderDetailsScreen } from './AccountOrderDetailsScreen';
import { selectOrderDetails } from './selectors';

const sandbox = testSandbox();
const NUMBER = 'Q1000187';
const FAILED = 'Unable to load order details. Please try again.';

let app: ReturnType<typeof testApp>;
beforeEach(() => {
  app = testApp();
});

const SignIn = () => <Text>The way in</Text>;
const rest = () => act(app.rest);

async function open(orderNumber: string) {
  const screens = {
    Order: AccountOrderDetailsScreen,
    [RootStackScreens.AUTHORIZE]: SignIn,
    Elsewhere: () => null,
  };
  drawScreens(app.store, screens, { orderNumber });
  await rest();
}

test('an order that the list lacks is read by its number, whatever its spelling', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  const order = OrderDetailsModel({ number: 'Q1' });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'q1' }, {}));
  await open('q1');
  expect(screen.getByText(/^Order Placed/)).toBeDefined();
});

test.each([
  ['fails', { status: 500 }],
  ['has no body', { empty: true }],
  ['is a list', { status: 200, body: [] }],
  ['is another thing', { status: 200, body: { orders: [] } }],
  ['breaks off', { drop: 'answer' as const }],
])('no page waits forever when the answer %s', async (_, trouble) => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  sandbox().trouble({ path: `/v5/orders/${NUMBER}`, times: 9, ...trouble });
  await open(NUMBER);
  expect(screen.getByText(FAILED)).toBeDefined();
});

test('an order that failed to load is asked for by "Try Again", and whenever its page opens', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  sandbox().trouble({ path: `/v5/orders/${NUMBER}`, status: 500, times: 4 });
  const asked = () => app.started.filter((name) => name === 'getOrder').length;
  await open(NUMBER);
  expect(asked()).toBe(1);
  fireEvent.click(screen.getByText('Try Again'));
  await rest();
  expect(screen.getByText(FAILED)).toBeDefined();
  expect(asked()).toBe(2);

  cleanup();
  sandbox().clearTrouble();
  await open(NUMBER);
  expect(screen.getByText(/^Order Placed/)).toBeDefined();
  expect(asked()).toBe(3);
});

test.each(['', '.', '..', 'store-purchases', '../account', 'x?email=y', '__proto__'])(
  'the order number "%s" leads to no other address',
  async (number) => {
    await signIn(CUSTOMERS.cardHolder);
    await app.rest();
    const before = JSON.stringify(app.store.getState().account);
    await open(number);
    expect(screen.getByText(FAILED)).toBeDefined();
    expect(JSON.stringify(app.store.getState().account)).toBe(before);
  },
);

test('a guest is led to sign-in, and sees the order after it', async () => {
  app = await newGuest(sandbox().world);
  await open(NUMBER);
  expect(screen.getByText('The way in')).toBeDefined();
  expect(screen.getByText('Sign In Required')).toBeDefined();
  await act(() => signIn(CUSTOMERS.cardHolder));
  await rest();
  act(() => navigation.goBack());
  expect(screen.getByText(/^Order Placed/)).toBeDefined();
});

test('of those who sign in over the page of an order, its customer sees it and no other', async () => {
  await signIn(CUSTOMERS.new);
  await open(NUMBER);
  for (const time of ['first', 'second']) {
    expect(screen.getByText(FAILED), time).toBeDefined();
    await act(() => signIn(CUSTOMERS.cardHolder));
    await rest();
    expect(screen.getByText(/^Order Placed/), time).toBeDefined();
    await act(() => signIn(CUSTOMERS.new));
    await rest();
  }
});

test('who looks at another page when the session ends is left in peace', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await open(NUMBER);
  act(() => navigation.navigate('Elsewhere'));
  await act(() => app.store.dispatch(authLogoutCustomer()));
  await rest();
  expect(screen.queryByText('The way in')).toBeNull();
});

test.each([
  ['a parcel on its way', { status: 'Shipped' }, true],
  ['a parcel that has come', { status: 'Delivered' }, false],
  ['what was collected', { isPickup: true, status: 'Picked Up' }, true],
  ['what waits', { isPickup: true, status: 'Ready for Pickup' }, false],
])('%s can be brought back: %o', async (_, shipment, canBeReturned) => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  const order = OrderDetailsModel({ number: 'Q1', orderShipments: [shipment] });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
  await open('Q1');
  expect(screen.queryAllByText('Make a Return')).toHaveLength(canBeReturned ? 1 : 0);
});

test('a new order without a status reads "Ordered"', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  const order = OrderDetailsModel({ number: 'Q1', orderShipments: [{ products: [{ id: '1' }] }] });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
  await open('Q1');
  expect(screen.getByText('Ordered')).toBeTruthy();
  expect(screen.getByText('Your order has been placed')).toBeTruthy();
});

const READY = { isPickup: true, status: 'Ready for Pickup' };
test.each([
  ['ready at a store that is gone', [READY], 'Ready for Pickup', false],
  [
    'ready, then not, at stores that are gone',
    [READY, { ...READY, status: 'Processing' }],
    'Ready for Pickup',
    false,
  ],
  [
    'ready, then not, at one of ours',
    [READY, { ...READY, status: 'Processing', pickupStoreId: '098' }],
    'Processing',
    true,
  ],
  ['without a word from the store', [{ isPickup: true, pickupStoreId: '098' }], null, true],
  ['only sent home', [{ status: 'Shipped' }], 'Ordered', false],
])('an order %s', (_, orderShipments, status, hasPickupItem) => {
  const orders = { orderDetails: { Q1: OrderDetailsModel({ number: 'Q1', orderShipments }) } };
  const state = { ...app.store.getState(), orders, stores: { entities: { '098': {} } } };
  expect(selectOrderDetails(state as never, 'Q1')).toMatchObject({
    orderPickupStatus: status,
    hasPickupItem,
  });
});

test.each(['Pacific/Honolulu', 'UTC', 'Asia/Tokyo'])('in %s an order has its own day', (zone) => {
  vi.stubEnv('TZ', zone);
  const order = OrderDetailsModel({ number: 'Q1', dateOrdered: '2026-12-31T23:30:00-05:00' });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
  expect(selectOrderDetails(app.store.getState(), 'Q1').dateOrdered).toBe('01/01/27');
  vi.unstubAllEnvs();
});

test('a parcel without products takes no other parcel off the page', async () => {
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  const parcels = [{}, { products: [{ name: 'Tent' }] }];
  const order = OrderDetailsModel({ number: 'Q1', orderShipments: parcels });
  app.store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
  await open('Q1');
  expect(screen.getByText('Tent')).toBeDefined();
});
