/*
 * Sends the events for placed and failed orders and compares them with what `sentEvents` returns.
 */
import { beforeEach, expect, test } from 'vitest';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { sentEvents } from '@/testing/events';
import { OrderConfirmationModel } from './confirmation';
import {
  purchaseAnalyticsEvent,
  purchaseFulfillmentTypeEvent,
  submitOrderErrorEvent,
} from './events';

// The list of reports is global. `toMatchObject` also compares the length of arrays, so events
// left over from an earlier test would make the next one fail.
beforeEach(() => {
  globalThis.__reports = [];
});

test('reports the number, the total and the items of an order', () => {
  const items = [{ sku: 'sku-1', name: 'Tent', quantity: 2, unitPrice: 99.5 }];
  purchaseAnalyticsEvent(OrderConfirmationModel({ number: '7', orderTotal: 199, items }));
  // Must send nothing, which the single expected event proves.
  purchaseAnalyticsEvent(null);
  expect(sentEvents()).toMatchObject([
    { event: 'purchase', transaction_id: '7', value: 199, items: [{ item_id: 'sku-1' }] },
  ]);
});

// The flags stand for pickup, same-day delivery and shipping. In the second order no item names a
// store, so there's no pickup, and its two items set one of the other flags each.
test.each([
  [[{ pickUpFromStoreId: '12' }], [true, false, false]],
  [
    [{ isSameDayDelivery: true }, {}],
    [false, true, true],
  ],
])('reports how an order of %j is delivered and paid', (items, expected) => {
  const [is_pick_up, is_same_day, is_ship] = expected;
  // The payment without a type has to vanish together with its separator.
  const paymentMethods = [{ type: 'Giftcard' }, { type: null }, { type: 'CreditCard' }];
  purchaseFulfillmentTypeEvent(OrderConfirmationModel({ items, paymentMethods }));
  const payment_method = 'Giftcard + CreditCard';
  expect(sentEvents()).toMatchObject([{ is_pick_up, is_same_day, is_ship, payment_method }]);
});

// An error without details still has the status 0, which is reported as "0" and not as "(not
// set)".
test.each([
  [HttpErrorResponseModel(), null, '(not set)', '(not set)', '0'],
  [
    HttpErrorResponseModel({ status: 402, raw: { data: { message: 'Declined' } } }),
    { type: 'CreditCard' },
    'Declined',
    'CreditCard',
    '402',
  ],
])('reports all known details of a failed order', (error, payment, message, type, status) => {
  submitOrderErrorEvent(error, payment, true);
  expect(sentEvents()).toMatchObject([
    {
      error_message: message,
      payment_method_type: type,
      http_status_code: status,
      is_guest: 'true',
    },
  ]);
});
