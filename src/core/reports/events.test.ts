/*
 * Checks how events are built, given a screen name and sent, and that failures end up in the error
 * log. The current screen is module state that isn't reset between tests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Analytics } from '@/platform/services/analytics';
import { sentEvents } from '@/testing/events';
import { AppAnalytics } from './analytics';
import { itemRecord, sendEvent } from './events';

beforeEach(() => {
  vi.restoreAllMocks();
  globalThis.__reports = [];
});

test('sends each event with its name and the current screen', () => {
  // The given `screen_name` is overwritten, because the current screen is spread in last.
  // 'Loading' is expected only as long as no earlier test sets a screen.
  AppAnalytics.logEvent({ event: 'first', screen_name: 'made up' });
  AppAnalytics.setCurrentScreen('Cart');
  AppAnalytics.logEvent({ event: 'second' });
  expect(sentEvents()).toEqual([
    { event: 'first', screen_name: 'Loading' },
    { event: 'second', screen_name: 'Cart' },
  ]);
});

test('only logs an error when the analytics service fails', async () => {
  vi.spyOn(Analytics, 'setUserProperty').mockRejectedValue(new Error('service is down'));
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  AppAnalytics.resetUserProperites();
  // The rejections are handled after `resetUserProperites` has returned, so the test has to wait.
  // Each of the six shopper properties fails and is logged separately.
  await vi.waitFor(() => expect(logged).toHaveBeenCalledTimes(6));
  expect(logged.mock.calls[0]?.[0]).toBe('setUserProperty');
});

test('logs an error instead of sending an event that can’t be built', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  sendEvent('exampleEvent', () => {
    throw new Error('no items');
  });
  expect(sentEvents()).toEqual([]);
  expect(logged.mock.calls.map(([tag]) => tag)).toEqual(['exampleEvent']);
});

test('describes a line by its product’s attributes, if they are known', () => {
  const line = { sku: 'sku-1', name: 'Tent', quantity: 2, unitPrice: 99.5 };
  const variantAttributes = {
    bean: ['bean-1'],
    brand: ['Quorvel'],
    shop: ['Camping', 'Hiking'],
  };
  const expected = {
    item_id: 'sku-1',
    quantity: 2,
    item_name: 'Tent',
    price: 99.5,
    item_category: '',
    item_category2: '',
    item_category3: '',
    item_category4: '',
    item_category5: '',
  };
  expect(itemRecord(line)).toEqual(expected);
  // The first `bean` value replaces the SKU, and only the first `shop` value is used: 'Camping',
  // not 'Hiking'.
  expect(itemRecord({ ...line, variantAttributes })).toEqual({
    ...expected,
    item_id: 'bean-1',
    item_brand: 'Quorvel',
    item_category2: 'Camping',
  });
});
