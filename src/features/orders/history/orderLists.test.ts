/*
 * Runs the order history helpers and selectors without a network. The store holds just the orders
 * reducer, and the tests put it into each state by dispatching the pending, fulfilled and rejected
 * actions of the operations by hand. The selectors then read that state as a screen would.
 */
import { expect, test } from 'vitest';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { testStore } from '@/testing/store';
import { OrderDetailsModel, OrdersResponseModel, ShipmentSummary } from '../models';
import { getOnlineOrders, getOrder } from '../operations';
import { ordersReducer } from '../slice';
import {
  selectCompletedOrderIds,
  selectInProgressOnlineOrderIds,
  selectOrderErrorMessage,
  selectOrderErrorsMessage,
} from './selectors';
import { picturesOf, shipmentFulfillmentTypes } from './shipments';

// "Ship" is what remains after pickups and same-day deliveries are subtracted. In the last row one
// shipment has both flags, so 1 > 1 + 1 is false and "Ship" is left out.
test.each([
  [[], ''],
  [[{}], 'Ship'],
  [[{}, { isPickup: true }], 'Ship + Pick Up'],
  [[{ isPickup: true, isSameDayDelivery: true }], 'Pick Up + Same Day Delivery'],
])('the shipments %j are labeled "%s"', (shipments, label) => {
  expect(shipmentFulfillmentTypes(shipments.map(ShipmentSummary))).toBe(label);
});

test('separates orders in progress from completed ones, and leaves out failed ones', () => {
  const { store, select } = testStore({ orders: ordersReducer });
  // The first shipment is delivered in each order, so the second one decides the list.
  const order = (number: string, shipment: string | null, status = '') => ({
    number,
    status,
    shipmentSummaries: [{ status: 'Delivered' }, { status: shipment }],
  });
  const orders = [
    order('Q1', 'On My Way'),
    order('Q2', 'Shipped'),
    order('Q3', 'Ordered', 'FAILED'),
    order('Q4', null),
  ];
  // Q3 has a status that would put it in progress, but its order failed, so it must appear in
  // neither list.
  store.dispatch(getOnlineOrders.fulfilled(OrdersResponseModel({ orders }), '', 1, {}));
  expect(select(selectInProgressOnlineOrderIds)).toEqual(['Q1']);
  expect(select(selectCompletedOrderIds)).toEqual(['Q2', 'Q4']);
});

test('shows up to three different pictures, each with its count', () => {
  // The empty address is skipped, "a" is counted twice in its first position, and "d" is the
  // fourth picture, one too many.
  const products = ['a', '', 'b', 'a', 'c', 'd'].map((imageUrl) => ({ imageUrl }));
  expect(picturesOf(products)).toEqual([
    { imageUrl: 'a', count: 2 },
    { imageUrl: 'b', count: 1 },
    { imageUrl: 'c', count: 1 },
  ]);
});

test('keeps the last failure until the next request, ignoring requests for single orders', () => {
  const { store, select } = testStore({ orders: ordersReducer });
  const data = { message: 'Processor Declined: 2001' };
  const error = HttpErrorResponseModel({ raw: { data } });
  // A failed request for one order is kept under its operation's name and must not show up as the
  // failure of the list.
  store.dispatch(getOrder.rejected(null, '', { payload: 'Q1' }, error, {}));
  expect(select(selectOrderErrorMessage)).toBe('');
  expect(selectOrderErrorsMessage(store.getState(), 'getOrder')).toContain('issue with payment');
  store.dispatch(getOnlineOrders.rejected(null, '', 1, error, {}));
  // This must leave the list's failure in place. Only the next request for the list clears it.
  store.dispatch(getOrder.pending('', { payload: 'Q1' }));
  expect(select(selectOrderErrorMessage)).toContain('an issue with payment');
  store.dispatch(getOnlineOrders.pending('', 1));
  expect(select(selectOrderErrorMessage)).toBe('');
});

test('keeps fields of an order that the app doesn’t know', () => {
  // The undeclared carrier survives, the number 7 becomes text, and the missing products become an
  // empty list.
  const order = OrderDetailsModel({ orderShipments: [{ carrier: 'Parcels', status: 7 }] });
  expect(order.orderShipments[0]).toMatchObject({ carrier: 'Parcels', status: '7', products: [] });
});
