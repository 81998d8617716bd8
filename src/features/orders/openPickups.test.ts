/*
 * Checks which online orders count as open pickups and which status each one is given. The tests
 * put a list response into a test store through the fulfilled action of `getOnlineOrders`, so no
 * request is sent, and then read the selectors. One test adds a later read of the order itself,
 * and another moves the clock.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { dateDayAdderOrSubtractor } from '@/core/dates/calendar';
import { testStore } from '@/testing/store';
import { OrderDetailsModel, OrdersResponseModel } from './models';
import { selectOrderStatuses, selectStickyInProgressOnlineOrders } from './openPickups';
import { getOnlineOrders, getOrder } from './operations';
import { ordersReducer } from './slice';

/**
 * Without an argument the status stays undefined, which isn't the same as null: only null lets a
 * pickup expire and is summarized as "Ordered".
 */
const pickup = (status?: string | null) => ({ isPickup: true, status });
const delivery = (status: string | null) => ({ isPickup: false, status });

// Restores the clock even if the test that fakes it fails halfway.
afterEach(() => void vi.useRealTimers());

// The number is the order's age in days. An expected status of null means that the order isn't
// listed at all, while undefined means that it's listed without a status to show. The limit must
// be exceeded, so a pickup with the status null is still open after 7 days but gone after 8.
test.each<[string, number, object[], string | null | undefined, orderStatus?: string]>([
  ['not begun for a week', 7, [pickup(null)], 'Ordered'],
  ['not begun for more than a week', 8, [pickup(null)], null],
  ['whose status is never sent', 8, [pickup()], undefined],
  ['ready for a month', 31, [pickup('Ready for Pickup')], 'Ready for Pickup'],
  ['collected and cancelled', 1, [pickup('Picked Up'), pickup('Canceled')], null],
  ['only sent home', 1, [delivery('Processing')], null],
  ['ready in part', 1, [pickup('Ready for Pickup'), pickup('Processing')], 'Ready for Pickup'],
  ['ready, then not begun', 1, [pickup('Ready for Pickup'), delivery(null)], 'Ready for Pickup'],
  ['not begun in part', 1, [pickup('Processing'), delivery(null)], 'Ordered'],
  ['of another status', 1, [pickup('Delivered')], undefined],
  ['that failed', 1, [pickup(null), pickup('Ordered')], null, 'FAILED'],
  ['that failed, but is ready', 1, [pickup('Ready for Pickup')], 'Ready for Pickup', 'FAILED'],
])('an order %s', (_, days, shipmentSummaries, status, orderStatus) => {
  const dateOrdered = dateDayAdderOrSubtractor(new Date(), -days)?.toISOString();
  const order = { number: 'Q1', dateOrdered, status: orderStatus, shipmentSummaries };
  // The order without shipments has nothing to pick up, so it must not add to the length or the
  // statuses.
  const orders = [order, { number: 'empty' }];
  const { store, select } = testStore({ orders: ordersReducer });
  store.dispatch(getOnlineOrders.fulfilled(OrdersResponseModel({ orders }), '', 1, {}));
  const isOpen = status !== null;
  expect(select(selectStickyInProgressOnlineOrders)).toHaveLength(isOpen ? 1 : 0);
  // `toEqual` treats a key whose value is undefined like a missing key, so for those rows it's the
  // length above that proves the order is listed.
  expect(select(selectOrderStatuses)).toEqual(isOpen ? { Q1: status } : {});
});

// No new list is loaded between the reads, so the change can only come from the order's details.
// One open pickup in them keeps the order; it leaves once they have pickups and none is open.
test('a pickup is no longer open after the order itself says that it was picked up', () => {
  const { store, select } = testStore({ orders: ordersReducer });
  const orders = [{ number: 'Q1', shipmentSummaries: [pickup('Ready for Pickup')] }];
  store.dispatch(getOnlineOrders.fulfilled(OrdersResponseModel({ orders }), '', 1, {}));
  const readAgain = (status: string) => {
    const order = OrderDetailsModel({ number: 'Q1', orderShipments: [pickup(status)] });
    store.dispatch(getOrder.fulfilled(order, '', { payload: 'Q1' }, {}));
    return select(selectStickyInProgressOnlineOrders);
  };
  expect(readAgain('Processing')).toHaveLength(1);
  expect(readAgain('Picked Up')).toEqual([]);
});

test('a pickup that isn’t begun for more than a week disappears, even if the app stays open', () => {
  const now = new Date(2027, 6, 14, 12);
  vi.useFakeTimers({ now, toFake: ['Date'] });
  const { store } = testStore({ orders: ordersReducer });
  const orders = [
    { number: 'Q1', dateOrdered: now.toISOString(), shipmentSummaries: [pickup(null)] },
  ];
  store.dispatch(getOnlineOrders.fulfilled(OrdersResponseModel({ orders }), '', 1, {}));
  // Any action creates a new state.
  const open = () => selectStickyInProgressOnlineOrders({ ...store.getState() });
  expect(open()).toHaveLength(1);
  // From noon on 14 July to midnight on 23 July it's 8.5 days, more than the 7 allowed. The orders
  // are the same as before, so the memoized selector computes again only because `currentDay` is
  // one of its inputs.
  vi.setSystemTime(new Date(2027, 6, 23));
  expect(open()).toEqual([]);
});
