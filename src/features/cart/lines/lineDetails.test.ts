import { expect, test } from 'vitest';
import { CartItemsModel } from '../models';
import { detailsOf } from './lineDetails';

test.each<[string, Partial<CartItemsModel>, object]>([
  [
    'a reduced product shows the former price of all',
    { price: 20, unitPrice: 10, unitListPrice: 15, quantity: 2 },
    { price: '$20.00', unitPrice: '$10.00', originalPrice: '$30.00' },
  ],
  [
    'an offer shows the price without it',
    { price: 15, unitPrice: 10, quantity: 2 },
    { price: '$15.00', originalPrice: '$20.00' },
  ],
  [
    'five times 19.99 is no offer',
    { price: 99.95, unitPrice: 19.99, quantity: 5 },
    { price: '$99.95', originalPrice: undefined },
  ],
  [
    'a gift card has no former price',
    { price: 50, unitPrice: 50, unitListPrice: 60, quantity: 1, isGiftCard: true },
    { originalPrice: undefined },
  ],
  [
    'a free gift has a worth',
    { price: 0, unitPrice: 12, quantity: 1 },
    { price: '$0.00', unitPrice: '$12.00', originalPrice: undefined },
  ],
])('%s', (_, line, expected) => {
  expect(detailsOf(CartItemsModel(line))).toMatchObject(expected);
});

test('a line is told in the service’s order, whatever kind of values it sends', () => {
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
