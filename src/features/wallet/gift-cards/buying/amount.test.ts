/*
 * Checks that an amount comes out the same whether it is typed key by key or pasted at once.
 */
import { expect, test } from 'vitest';
import { keptText, typedAmount } from './amount';

test.each([
  ['25.00', 25],
  ['12.50', 12],
  ['25,50', 25],
  ['.50', 0],
  ['1,000.00', 1000],
  ['2500', 1000],
  ['0050', 50],
  [' $75 ', 75],
  ['none', 0],
])('the text "%s" results in a card of $%i, whether it is typed or pasted', (text, amount) => {
  // Feeds each kept text into the next key, so "12.50" goes through "12." and still gives 12.
  const typed = [...text].reduce((kept, key) => keptText(kept + key), '');
  expect([typed, keptText(text)].map(typedAmount)).toEqual([amount, amount]);
});

test('keeps the zeros of 100 while the shopper replaces its first digit', () => {
  const withoutFirst = keptText('00');
  expect(typedAmount(keptText(`2${withoutFirst}`))).toBe(200);
});
