/*
 * Runs the order operations in a test app whose requests are answered by a sandbox, and checks
 * what ends up in the orders state. The sandbox can be told to make trouble for a path, such as an
 * error status or a late answer. The test of the pages dispatches fulfilled actions instead, which
 * gives it full control over their content and order.
 */
import { beforeEach, expect, test } from 'vitest';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { OrdersResponseModel } from './models';
import {
  getOnlineOrders,
  getOrder,
  paginateOnlineOrders,
  setOrderPickupStatus,
  updateOMSOrderHistory,
} from './operations';
import { clearUserOrdersState } from './slice';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  app = testApp();
  await signIn();
  await app.rest();
});

/**
 * Must be a function, because `app` is replaced before each test and the state object changes with
 * the actions.
 */
const orders = () => app.store.getState().orders;
const NUMBER = 'Q1000234';

test('loads an order whether or not it is in the list, and keeps it when a reload fails', async () => {
  const read = () => app.store.dispatch(getOrder({ payload: NUMBER }));
  await read();
  const { customerInformation, orderShipments } = orders().orderDetails[NUMBER] ?? {};
  expect(customerInformation?.email).toBe('casey.cardwell@quorvel.example');
  expect(orderShipments?.map(({ status }) => status)).toEqual(['Ready for Pickup', 'Shipped']);

  sandbox().trouble({ path: `/v5/orders/${NUMBER}`, status: 500 });
  expect((await read()).type).toBe('getOrder/rejected');
  expect(orders().orderDetails[NUMBER]).toBeDefined();
  // Clears the orders that could supply the email and ZIP code, so `readOrder` has to take its
  // longer path: a first request to learn both, then the full one.
  app.store.dispatch(clearUserOrdersState());
  await read();
  expect(orders().orderDetails[NUMBER]?.number).toBe(NUMBER);
});

// The order isn't read again here. The response to the change is the whole order, and that is what
// has to reach the state.
test('tells the store that the shopper has arrived, and stores the changed order', async () => {
  await app.store.dispatch(setOrderPickupStatus({ orderNumber: NUMBER, status: 2, location: '7' }));
  const { pickupInformation } = orders().orderDetails[NUMBER] ?? {};
  expect(pickupInformation).toMatchObject({ customerStatus: 2, location: '7' });
});

test('ignores a response that is older than the shopper’s arrival', async () => {
  sandbox().trouble({ path: `/v5/orders/${NUMBER}*`, overtaken: true });
  // Not awaited, so that the read is still under way when the change is sent. Both use the
  // resource "order Q1000234", and the read started first, so its late answer must not replace the
  // location "8".
  const reading = app.store.dispatch(getOrder({ payload: NUMBER }));
  // When this is answered, the earlier request has reached the server too.
  await app.store.dispatch(getOnlineOrders());
  await app.store.dispatch(setOrderPickupStatus({ orderNumber: NUMBER, status: 2, location: '8' }));
  // Without this wait, the check could pass before the late answer had a chance to do harm.
  await reading;
  expect(orders().orderDetails[NUMBER]?.pickupInformation.location).toBe('8');
});

test('adds further pages to the list, and keeps them as long as the first page leads to them', () => {
  const page = (...numbers: string[]) =>
    OrdersResponseModel({ orders: numbers.map((number) => ({ number })), page: 2, pageCount: 3 });
  const { dispatch } = app.store;
  dispatch(getOnlineOrders.fulfilled(page('Q1', 'Q2'), '', undefined, {}));
  // Q2 is on both pages, as happens when a new order shifts the list, but may appear only once.
  dispatch(paginateOnlineOrders.fulfilled(page('Q2', 'Q3'), '', 2, {}));
  expect(orders().onlineOrderIds).toEqual(['Q1', 'Q2', 'Q3']);
  // The new first page shares Q1 with the list and there are still 3 pages, so Q2 and Q3 stay
  // behind it and `onlinePage` remains 2.
  dispatch(getOnlineOrders.fulfilled({ ...page('Q0', 'Q1'), page: 1 }, '', undefined, {}));
  expect(orders()).toMatchObject({ onlineOrderIds: ['Q0', 'Q1', 'Q2', 'Q3'], onlinePage: 2 });
  // Now there's just one page, so nothing can follow Q1 and the rest is dropped.
  dispatch(getOnlineOrders.fulfilled({ ...page('Q1'), page: 1, pageCount: 1 }, '', undefined, {}));
  expect(orders().onlineOrderIds).toEqual(['Q1']);
  // Q4 has nothing in common with the list, which starts again. Looking at the entities shows that
  // Q1 isn't left behind there.
  dispatch(getOnlineOrders.fulfilled(page('Q4'), '', undefined, {}));
  expect(Object.keys(orders().onlineOrderEntities)).toEqual(['Q4']);
});

test('passes the reason on when older orders can’t be loaded', async () => {
  const reasons: string[] = [];
  const path = '/v5/support/oms/update-order-history';
  sandbox().trouble({ path, status: 503, body: { message: 'Closed at night' } });
  const ask = () =>
    app.store.dispatch(updateOMSOrderHistory({ onError: (reason) => reasons.push(reason) }));
  // The trouble affects the first request only. The second attempt succeeds and calls no
  // `onError`, hence a single reason for two attempts.
  await ask();
  await ask();
  expect(reasons).toEqual(['Closed at night']);
});
