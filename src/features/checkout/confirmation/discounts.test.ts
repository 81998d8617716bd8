/*
 * Checks how offer keys become titles: capitals already present stay, a suffix after an underscore
 * goes, and an empty key gets a general title.
 */
import { expect, test } from 'vitest';
import { formatOfferDiscountTitle } from './formatOfferDiscountTitle';

test.each([
  ['tolv-spring-sale', 'TOLV Spring Sale'],
  ['myquorvel-bonus', 'MyQUORVEL Bonus'],
  ['summer-SALE', 'Summer SALE'],
  ['camp-week_12', 'Camp Week'],
  ['', 'Discount'],
])('shows the discount "%s" as "%s"', (itemText, title) => {
  expect(formatOfferDiscountTitle(itemText)).toBe(title);
});
