/*
 * Tests the two calculations behind the summary: when the bar shows during scrolling, and how many
 * points a purchase earns. The scroll cases need no rendering, while the points cases load a
 * product and card settings into a real store.
 */
import { expect, test } from 'vitest';
import { VisaInfoSettingsModel } from '@/features/content/settings/models';
import { getVisaInfoSettings } from '@/features/content/settings/operations';
import { getProduct } from '@/features/products/record/operations';
import { testApp } from '@/testing/app';
import { product, variant } from '@/testing/products';
import { selectCreditCardPoints } from './creditCardPoints';
import { PAGE_AT_TOP, scrolledTo } from './summaryBar';

test.each([
  ['past the top', [200, 401], true],
  ['just to the edge', [200, 400], false],
  ['back up near the top', [500, 499], false],
  ['back up further down', [751, 750], true],
  ['up and down again', [500, 499, 500], true],
  ['to the same place', [500, 500], true],
])('after scrolling %s (%j), shows the summary bar: %s', (_, offsets, isShown) => {
  // Each offset is applied to the result of the one before, starting at the top. In a window 800
  // high, scrolling up hides the bar below 700: going from 500 to 499 hides it, from 751 to 750
  // doesn't.
  const end = offsets.reduce((last, offset) => scrolledTo(offset, last, 800), PAGE_AT_TOP);
  expect(end.isSummaryShown).toBe(isShown);
});

// The first case is 1999 cents × 3 × 2 = 11994, which is 119.94 points, rounded down to 119.
test.each([
  ['for three at $19.99, with two points per dollar', 19.99, 3, 2, '119'],
  ['for a hundred at $19.99, without rounding errors', 19.99, 100, 1, '1,999'],
  ['none if the card’s settings are missing', 19.99, 1, undefined, '0'],
])('calculates a card holder’s points: %s', (_, price, quantity, visaCardholderPoints, points) => {
  const { store } = testApp();
  const tent = product({}, [variant('a', {}, { price })]);
  store.dispatch(getProduct.fulfilled(tent, '', { payload: { id: 'P1' } }, {}));
  // The case without points leaves the settings unloaded, so the selector has to fall back to 0.
  if (visaCardholderPoints) {
    const settings = VisaInfoSettingsModel({ content: { visaCardholderPoints } });
    store.dispatch(getVisaInfoSettings.fulfilled(settings, '', undefined, {}));
  }
  const purchase = { productId: 'P1', quantity, giftCardValue: 0 };
  expect(selectCreditCardPoints(store.getState(), purchase)).toBe(points);
});
