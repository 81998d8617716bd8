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

test('orders are under way or completed, and failed ones neither', () => {
  const { store, select } = testStore({ orders: ordersReducer });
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
  store.dispatch(getOnlineOrders.fulfilled(OrdersResponseModel({ orders }), '', 1, {}));
  expect(select(selectInProgressOnlineOrderIds)).toEqual(['Q1']);
  expect(select(selectCompletedOrderIds)).toEqual(['Q2', 'Q4']);
});

const ship = {};
const pickUp = { isPickup: true };
const sameDay = { isSameDayDelivery: true };

test.each([
  [[], ''],
  [[ship], 'Ship'],
  [[ship, pickUp], 'Ship + Pick Up'],
  [[sameDay, ship, pickUp], 'Ship + Pick Up + Same Day Delivery'],
  [[{ ...pickUp, ...sameDay }], 'Pick Up + Same Day Delivery'],
])('the shipments %j are labelled "%s"', (shipments, label) => {
  expect(shipmentFulfillmentTypes(shipments.map(ShipmentSummary))).toBe(label);
});

test('three pictures stand for an order, each with how often it occurs', () => {
  const products = ['a', '', 'b', 'a', 'c', 'd'].map((imageUrl) => ({ imageUrl }));
  expect(picturesOf(products)).toEqual([
    { imageUrl: 'a', count: 2 },
    { imageUrl: 'b', count: 1 },
    { imageUrl: 'c', count: 1 },
  ]);
});

test('the last failure is told until something is asked again, and not for a single order', () => {
  const { store, select } = testStore({ orders: ordersReducer });
  const data = { message: 'Processor Declined: 2001' };
  const error = HttpErrorResponseModel({ raw: { data } });
  store.dispatch(getOrder.rejected(null, '', { payload: 'Q1' }, error, {}));
  expect(select(selectOrderErrorMessage)).toBe('');
  expect(selectOrderErrorsMessage(store.getState(), 'getOrder')).toContain('issue with payment');
  store.dispatch(getOnlineOrders.rejected(null, '', 1, error, {}));
  store.dispatch(getOrder.pending('', { payload: 'Q1' }));
  expect(select(selectOrderErrorMessage)).toContain('an issue with payment');
  store.dispatch(getOnlineOrders.pending('', 1));
  expect(select(selectOrderErrorMessage)).toBe('');
});

test('an order keeps what is sent beside the fields that the app knows', () => {
  const order = OrderDetailsModel({ orderShipments: [{ carrier: 'Parcels', status: 7 }] });
  expect(order.orderShipments[0]).toMatchObject({ carrier: 'Parcels', status: '7', products: [] });
});
