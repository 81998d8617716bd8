import { beforeEach, expect, test, vi } from 'vitest';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { Analytics } from '@/platform/analytics';
import { AppAnalytics } from './analytics';
import {
  addPaymentErrorEvent,
  addPaymentEvent,
  purchaseAnalyticsEvent,
  purchaseFulfillmentTypeEvent,
  submitOrderErrorEvent,
} from './events';

beforeEach(() => {
  vi.restoreAllMocks();
  globalThis.__reports = [];
});

const sent = () =>
  (globalThis.__reports ?? [])
    .filter(({ call }) => call === 'logEvent')
    .map(({ details }) => details[1]);

const plain = { sku: 'sku-1', name: 'Tent', quantity: 2, unitPrice: 99.5 };
const described = {
  ...plain,
  variantAttributes: { bean: ['bean-1'], brand: ['Quorvel'], shop: ['Camping', 'Hiking'] },
};
const order = { number: '7', orderTotal: 199, items: [plain], paymentMethods: [] };

test('sends each event with its name and the current screen', () => {
  AppAnalytics.logEvent({ event: 'first', screen_name: 'made up' });
  AppAnalytics.setCurrentScreen('Cart');
  AppAnalytics.logEvent({ event: 'second' });
  expect(sent()).toEqual([
    { event: 'first', screen_name: 'Loading' },
    { event: 'second', screen_name: 'Cart' },
  ]);
});

test('only logs an error when the analytics service fails', async () => {
  vi.spyOn(Analytics, 'setUserProperty').mockRejectedValue(new Error('service is down'));
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  AppAnalytics.resetUserProperites();
  await vi.waitFor(() => expect(logged).toHaveBeenCalledTimes(6));
  expect(logged.mock.calls[0]?.[0]).toBe('setUserProperty');
});

test('reports the items, total and card type of a payment', () => {
  const paymentMethod = { type: 'CreditCard', cardData: { cardType: 'Visa' } };
  addPaymentEvent({ items: [described, plain], orderTotal: 398, paymentMethod });
  const categories = {
    item_category: '',
    item_category3: '',
    item_category4: '',
    item_category5: '',
  };
  const line = { quantity: 2, item_name: 'Tent', price: 99.5, ...categories };
  expect(sent()).toEqual([
    expect.objectContaining({
      event: 'add_payment_info',
      value: 398,
      payment_type: 'Visa',
      items: [
        { ...line, item_id: 'bean-1', item_brand: 'Quorvel', item_category2: 'Camping' },
        { ...line, item_id: 'sku-1', item_category2: '' },
      ],
    }),
  ]);
});

test.each([
  [[{ ...plain, pickUpFromStoreId: '12' }], [true, false, false]],
  [
    [{ ...plain, isSameDayDelivery: true }, plain],
    [false, true, true],
  ],
])('reports how order %# is delivered and paid', (items, [is_pick_up, is_same_day, is_ship]) => {
  const paymentMethods = [{ type: 'Giftcard' }, { type: null }, { type: 'CreditCard' }];
  purchaseFulfillmentTypeEvent({ ...order, items, paymentMethods });
  const payment_method = 'Giftcard + CreditCard';
  expect(sent()).toMatchObject([{ is_pick_up, is_same_day, is_ship, payment_method }]);
});

test('reports all known details of an error', () => {
  submitOrderErrorEvent(HttpErrorResponseModel(), null, true);
  addPaymentErrorEvent(HttpErrorResponseModel({ raw: { data: { message: 'Expired' } } }));
  expect(sent()).toMatchObject([
    {
      error_message: '(not set)',
      payment_method_type: '(not set)',
      http_status_code: '0',
      is_guest: 'true',
    },
    { error_message: 'Expired -- undefined' },
  ]);
});

test('logs an error instead of sending an event for an invalid order', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  purchaseAnalyticsEvent({ ...order, items: undefined as never });
  purchaseAnalyticsEvent(null);
  expect(sent()).toEqual([]);
  expect(logged.mock.calls.map(([tag]) => tag)).toEqual(['purchaseAnalyticsEvent']);
});
