/*
 * Checks how detailsOf derives the prices and chosen values of a line. The partial lines pass
 * through CartItemsModel first, so its defaults and conversions are covered too.
 */
import { expect, test } from 'vitest';
import { CartItemsModel } from '../models';
import { detailsOf } from './lineDetails';

// Without a list price, the original price is the unit price times the quantity: 10 × 2 = 20
// against a price of 15. For 5 × 19.99 both sides are 9995 cents, so there is no discount.
test.each<[string, Partial<CartItemsModel>, object]>([
  [
    'shows the list price of the whole line for a reduced product',
    { price: 20, unitPrice: 10, unitListPrice: 15, quantity: 2 },
    { price: '$20.00', unitPrice: '$10.00', originalPrice: '$30.00' },
  ],
  [
    'shows the price without the offer',
    { price: 15, unitPrice: 10, quantity: 2 },
    { price: '$15.00', originalPrice: '$20.00' },
  ],
  [
    'finds no discount in five times $19.99',
    { price: 99.95, unitPrice: 19.99, quantity: 5 },
    { price: '$99.95', originalPrice: undefined },
  ],
  [
    'shows no original price for a gift card',
    { price: 50, unitPrice: 50, unitListPrice: 60, quantity: 1, isGiftCard: true },
    { originalPrice: undefined },
  ],
  [
    'shows the value of a free gift',
    { price: 0, unitPrice: 12, quantity: 1 },
    { price: '$0.00', unitPrice: '$12.00', originalPrice: undefined },
  ],
])('%s', (_, line, expected) => {
  expect(detailsOf(CartItemsModel(line))).toMatchObject(expected);
});

// The number becomes text and the null value disappears in CartItemsModel, since detailsOf copies
// the values unchanged.
test('lists the chosen values in the server’s order, whatever their types', () => {
  const variationValues = { Size: 10, Color: 'Blue', Width: null };
  const line = CartItemsModel({ variationValues, variantAttributes: { bean: ['assembly'] } });
  expect(detailsOf(line)).toMatchObject({
    bean: 'assembly',
    variantAttributes: [
      { label: 'Size', value: '10' },
      { label: 'Color', value: 'Blue' },
    ],
  });
});
