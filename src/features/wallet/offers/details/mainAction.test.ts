/*
 * Checks the main action for several kinds of offers, each outside the cart and in it. 'Raffle' is
 * a kind for neither carts nor stores, so it has no action even when active.
 */
import { expect, test } from 'vitest';
import { OfferType } from '../kind';
import { OfferStatus } from '../status';
import { mainActionOf } from './mainAction';

const { IN_STORE_COUPON, IN_STORE_TICKET, CART_DISCOUNT, IN_STORE_OR_ONLINE } = OfferType;
const { ACTIVE, AVAILABLE } = OfferStatus;

test.each([
  [IN_STORE_COUPON, AVAILABLE, 'activate'],
  [IN_STORE_TICKET, ACTIVE, 'showBarcode'],
  [CART_DISCOUNT, AVAILABLE, 'activate'],
  // The cart may have refused the offer the first time.
  [IN_STORE_OR_ONLINE, ACTIVE, 'activate'],
  ['Raffle', ACTIVE, undefined],
])('the main button of a %s with the status %s: %s', (offerType, status, expected) => {
  expect(mainActionOf({ offerType, status }, false)).toBe(expected);
  // On the cart, kind and status no longer matter, because mainActionOf checks the cart first.
  expect(mainActionOf({ offerType, status }, true)).toBe('remove');
});
