import { expect, test } from 'vitest';
import { typedAmount } from './amount';

test.each([
  ['0050', 50],
  ['$75', 75],
  ['12.50', 1000],
  ['2500', 1000],
  ['', 0],
])('the text "%s" results in a card of $%i', (text, amount) => {
  expect(typedAmount(text)).toBe(amount);
});
