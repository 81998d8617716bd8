/*
 * Checks the pre-order, coming-soon, stock and ticket texts by loading one product into a store
 * with the products reducer and running the selectors on it. The clock is fixed before each test,
 * so dates are judged against 5 March 2024 unless a test sets another time. Most tests name the
 * variant by its SKU instead of making choices, so they don't depend on how a variant is chosen.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { product, variant } from '@/testing/products';
import { testStore } from '@/testing/store';
import type { ProductModel } from '../record/models';
import { getProduct } from '../record/operations';
import { productsReducer } from '../state/slice';
import {
  selectIsProductOutOfStock,
  selectProductInStockDate,
  selectProductIsComingSoon,
  selectShouldShowSignUpForm,
  selectShowFulfillmentBasedOnInStockDate,
} from './availability';
import { selectStoreEventDetails } from './storeEvent';

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  // This is late in the evening, local time, so a date of the same day counts as today only if
  // whole days are compared rather than hours.
  vi.useFakeTimers({ now: new Date('2024-03-05T20:00:00') });
  app = testStore({ products: productsReducer });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/**
 * The fulfilled action puts the record into the store under P1 without a request.
 */
const load = (record: ProductModel) =>
  app.store.dispatch(getProduct.fulfilled(record, '', { payload: { id: 'P1' } }, {}));
const chosen = { productId: 'P1', validSelectedVariantId: 'a' };
const soldOut = { availability: { isInStock: false } };

test.each([
  ['2024-03-05', true],
  ['2024-03-04', false],
  ['soon', false],
])('offers a pre-order of a variant expected on %s: %s', (inStockDate, isPreOrder) => {
  load(product({}, [variant('a', { inStockDate })]));
  const text = app.select((state) => selectProductInStockDate(state, chosen));
  if (isPreOrder) expect(text).toContain('ship date of 3/5/2024.');
  else expect(text).toBeNull();
  // Fulfillment is shown exactly when there is no pre-order date, so yesterday's date and the
  // unreadable "soon" both bring it back.
  expect(app.select((state) => selectShowFulfillmentBasedOnInStockDate(state, chosen))).toBe(
    !isPreOrder,
  );
});

test.each([
  ['2024-03-05', soldOut, 'This Product is Coming Soon!'],
  ['2024-03-06', soldOut, 'Coming Soon - Available Mar 6, 2024'],
  ['2024-03-06', undefined, null],
])('for a release on %s with the stock %j, shows %s', (releaseDate, stock, text) => {
  // A release today is 0 days away and gets the text without a date; tomorrow's is 1 day away and
  // names it.
  load(product({}, [variant('a', { comingSoon: true, releaseDate }, stock)]));
  expect(app.select((state) => selectProductIsComingSoon(state, chosen))).toBe(text);
  // comingSoon is enough for the form, even in the last row, where being in stock suppresses the
  // message.
  expect(app.select((state) => selectShouldShowSignUpForm(state, chosen))).toBe(true);
});

test('says that an event is sold out, and treats a variant without stock data as available', () => {
  const message = () => app.select((state) => selectIsProductOutOfStock(state, chosen));
  load(product({}, [variant('a', { isEvent: true }, soldOut)]));
  expect(message()).toBe('Event Sold Out');
  load(product({}, [variant('a', {}, { availability: {} })]));
  expect(message()).toBeNull();
});

test.each([
  ['2024-01-10T15:00:00Z', 'Wednesday January 10, 2024 9:00 AM', true],
  ['2024-07-10T15:00:00', 'Wednesday July 10, 2024 10:00 AM', true],
  ['2024-07-10T15:01:00', 'Wednesday July 10, 2024 10:01 AM', false],
  ['some day', null, false],
])(
  'sells tickets from the time that it shows, in the stores’ time zone: %s',
  (date, shown, isAvailable) => {
    vi.stubEnv('TZ', 'America/Los_Angeles');
    // The second row's sale starts at this very moment and already counts as available, while a
    // start one minute later doesn't. 15:00 UTC is 10:00 AM for the stores in July but 9:00 AM in
    // January.
    vi.setSystemTime('2024-07-10T15:00:00Z');
    load(product({}, [variant('a', { isEvent: true, eventTicketAvailabilityDate: date })]));
    expect(app.select((state) => selectStoreEventDetails(state, 'P1'))).toMatchObject({
      eventTicketAvailabilityDate: shown,
      eventTicketIsAvailable: isAvailable,
    });
  },
);
