/*
 * Renders the price components and compares what a shopper would see and hear, written as one line
 * of text. The helper shown builds a store for a customer or an employee, renders the block, and
 * marks crossed-out and reduced prices by their computed styles. The tables then cover the price
 * block of a product or variant, followed by the one with savings and employee prices, where each
 * row is rendered for both kinds of shopper.
 */
import { render } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { describe, expect, test } from 'vitest';
import { SavedListPriceTag } from '@/features/saved-lists/items/SavedListPriceTag';
import { testStore } from '@/testing/store';
import { Colors } from '@/ui/theme/colors';
import { type AlgoliaPriceInfo, AlgoliaPriceSummary } from './AlgoliaPriceSummary';
import { PriceSummary } from './PriceSummary';
import type { PriceBreakdownInfo } from './priceBreakdown';

/**
 * Converts the brand color from hex to decimal channels, skipping the number sign. A color of
 * #102030 would give "16,32,48", which can be compared with the numbers in a computed style.
 */
const REDUCED = [1, 3, 5]
  .map((at) => Number.parseInt(Colors.BRAND_PRIMARY.slice(at, at + 2), 16))
  .join();
/**
 * Takes just the first three numbers, so an alpha value doesn't affect the comparison.
 */
const isReduced = (color: string) => color.match(/\d+/g)?.slice(0, 3).join() === REDUCED;

/**
 * The texts in order, as screen readers say them. "-was $25.00-" is crossed out, "*$20.00*" is a
 * reduced price.
 */
function shown(block: ReactElement, { isEmployee = false } = {}): string {
  const customer = isEmployee ? { employeeNumber: '7', employeeStore: '098' } : null;
  // The account reducer is a stub that returns the same customer for every action, so the employee
  // status can't change during a test.
  const { store } = testStore({ account: () => ({ customer, customerGroups: [] }) });
  const { container } = render(<Provider store={store}>{block}</Provider>);
  // On the web, Text renders elements with dir="auto", which is how the texts are found. They come
  // in document order, so the expected strings also check the order of the prices.
  return [...container.querySelectorAll('[dir="auto"]')]
    .map((node) => {
      const style = getComputedStyle(node);
      // A spoken label takes precedence over the visible text.
      const text = node.getAttribute('aria-label') ?? node.textContent;
      // Checked before the color, so a crossed-out price never gets asterisks as well.
      if (style.textDecorationLine === 'line-through') return `-${text}-`;
      return isReduced(style.color) ? `*${text}*` : text;
    })
    .join(' ');
}

describe('a product or its chosen variant', () => {
  const prices = (priceInfo?: AlgoliaPriceInfo) =>
    shown(<AlgoliaPriceSummary priceInfo={priceInfo} />);

  // Each row gives a name, the prices and the expected line. A missing price object and null
  // prices are separate rows because the first shows $0.00 and the second nothing.
  test.each<[string, AlgoliaPriceInfo | undefined, string]>([
    ['one price', { minSale: 20, maxSale: 20, minRetail: 20, maxRetail: 20 }, '$20.00'],
    [
      'reduced',
      { minSale: 20, maxSale: 20, minRetail: 25, maxRetail: 25 },
      '*$20.00* -was $25.00-',
    ],
    ['a range', { minSale: 10, maxSale: 30, minRetail: 10, maxRetail: 30 }, '$10.00 - $30.00'],
    [
      'a reduced range',
      { minSale: 10, maxSale: 30, maxRetail: 40, onSale: true },
      '-was $40.00- *$10.00* - *$30.00*',
    ],
    ['no price', undefined, '$0.00'],
    ['a variant', { listPrice: 50, salePrice: 50 }, '$50.00'],
    ['a variant without a sale price', { listPrice: 50 }, '$50.00'],
    ['a reduced variant', { listPrice: 50, salePrice: 40 }, '*$40.00* -was $50.00-'],
    ['a variant with only a sale price', { salePrice: 40 }, '$40.00'],
    ['a gift card without an amount yet', { listPrice: null, salePrice: null }, ''],
    [
      'hidden in both the cart and the store',
      { seePriceInCart: true, seePriceInStore: true, minSale: 5 },
      'See price in cart',
    ],
    ['hidden except in the store', { seePriceInStore: true, minSale: 5 }, 'See price in store'],
    ['new', { minSale: 20, maxSale: 20, isNew: true }, '$20.00 NEW'],
  ])('%s', (_, priceInfo, expected) => {
    expect(prices(priceInfo)).toBe(expected);
  });

  test('an event without a minimum price is free, even if other tickets cost something', () => {
    const event = (priceInfo: AlgoliaPriceInfo) =>
      shown(<AlgoliaPriceSummary isEvent priceInfo={priceInfo} />);
    expect(event({ minSale: 0, maxSale: 15 })).toBe('*Free Admission*');
    // The counterpart: an event with a minimum above 0 shows its price as usual.
    expect(event({ minSale: 15, maxSale: 15 })).toBe('$15.00');
  });

  test('shows the amount of a gift card even if the price is hidden', () => {
    const hidden = { seePriceInCart: true };
    expect(shown(<AlgoliaPriceSummary giftCardValue={75} isGiftCard priceInfo={hidden} />)).toBe(
      '$75.00',
    );
    // Without an amount, the same card falls back to the notice.
    expect(shown(<AlgoliaPriceSummary isGiftCard priceInfo={hidden} />)).toBe('See price in cart');
  });
});

describe('prices with savings and employee prices', () => {
  // The savings below follow from these numbers: 100 - 80 = 20 for customers and 100 - 60 = 40 for
  // employees.
  const reduced = { listPrice: 100, salePrice: 80, employeePrice: 60 };
  // The employee price is null, not left out, because only null tells the selector that employees
  // pay the regular price.
  const bounds = { listPrice: 100, minVariantPrice: 70, maxVariantPrice: 100, employeePrice: null };

  // The last two columns are the expected lines for a customer and for an employee. In the
  // employee range both ends are below 100, so the dash is marked as reduced too.
  test.each<[string, PriceBreakdownInfo, string, string]>([
    [
      'reduced',
      reduced,
      '*$80.00* -was $100.00- Save $20.00',
      '*$60.00* -was $100.00- Save $40.00',
    ],
    [
      'the same for everyone',
      { ...reduced, employeePrice: null },
      '*$80.00* -was $100.00- Save $20.00',
      '*$80.00* -was $100.00- Save $20.00',
    ],
    ['a range', bounds, '*$70.00* - $100.00', '*$70.00* - $100.00'],
    [
      'a range for employees',
      { ...bounds, minEmployeePrice: 50, maxEmployeePrice: 60 },
      '*$70.00* - $100.00',
      '*$50.00* *-* *$60.00*',
    ],
    ['no list price', { seePriceInStore: true }, '', ''],
  ])('%s', (_, priceInfo, expected, forEmployees) => {
    expect(shown(<PriceSummary priceInfo={priceInfo} />)).toBe(expected);
    expect(shown(<PriceSummary priceInfo={priceInfo} />, { isEmployee: true })).toBe(forEmployees);
  });
});

test('a reduced product in a saved list', () => {
  const price = { original: 25, modified: 20, restriction: '' };
  // Saved lists have their own price component, which must show the modified price as reduced and
  // cross out the original one.
  expect(shown(<SavedListPriceTag price={price} />)).toBe('*$20.00* -was $25.00-');
});
