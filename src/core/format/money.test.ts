import { expect, test } from 'vitest';
import { dollarsIn, FormatUtility, sumAmounts, toCents } from './money';

const { toCurrency } = FormatUtility;

test.each([
  [toCurrency(1234.5), '$1,234.50'],
  [toCurrency(1234567.891), '$1,234,567.89'],
  [toCurrency(1234.5, false), '$1,235'],
  [toCurrency(-5), '-$5.00'],
  [toCurrency(0), '$0.00'],
  [toCurrency(1.005), '$1.01'],
  [toCurrency(-1.005), '-$1.01'],
  [toCurrency(1.0049), '$1.00'],
  [toCurrency(0.3 - 0.1 - 0.2), '$0.00'],
  [toCurrency(undefined), ''],
  [toCurrency(Number.NaN), ''],
  [toCurrency(Number.POSITIVE_INFINITY), ''],
  [toCurrency('12' as never), ''],
])('formats an amount as "%s"', (text, expected) => {
  expect(text).toBe(expected);
});

test('reads an amount from a text', () => {
  expect(dollarsIn('$1,234.50')).toBe(1234.5);
  expect(dollarsIn('free')).toBeNaN();
});

test('adds amounts exactly, to the cent', () => {
  expect(sumAmounts(0.1, 0.2, -0.3)).toBe(0);
  expect(sumAmounts(19.99, 19.99, 19.99, 19.99, 19.99)).toBe(99.95);
  expect(toCents(19.99 * 5)).toBe(9995);
});
