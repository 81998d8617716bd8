/*
 * Checks the summary texts by building a state around a partial cart and running the selectors on
 * it. The tables pair each cart with the exact texts expected, including missing, zero, negative
 * and cancelling amounts. No store or rendering is involved, since the selectors need only a state
 * object.
 */
import { expect, test } from 'vitest';
import { stateWithCart } from '@/testing/cart';
import {
  selectAdditionalTaxFees,
  selectCartAdjustedTaxTotal,
  selectCartDiscountBreakdown,
  selectCartOrderDiscountWithLabel,
  selectCartOrderSubTotal,
  selectCartOrderTotal,
  selectCartShippingTotal,
} from './selectors';

const shippingMethod = { id: 'ground' };

test.each([
  [{}, '----', '----', '----', undefined],
  [{ orderSubTotal: 0, orderTotal: 0, shippingTotal: 0 }, '$0.00', '$0.00', '----', undefined],
  [
    {
      orderSubTotal: 1234.5,
      orderTotal: 1250.005,
      shippingTotal: 0,
      shippingMethod,
      prices: { totals: { tax: { adjusted: 0 } } },
    },
    '$1,234.50',
    '$1,250.01',
    'Free',
    '$0.00',
  ],
  [{ shippingTotal: 7.99, shippingMethod }, '----', '----', '$7.99', undefined],
  [{ shippingTotal: -1, shippingMethod }, '----', '----', '----', undefined],
])('the cart %j shows subtotal %s, total %s, shipping %s, tax %s', (sent, ...texts) => {
  const state = stateWithCart(sent);
  const selectors = [
    selectCartOrderSubTotal,
    selectCartOrderTotal,
    selectCartShippingTotal,
    selectCartAdjustedTaxTotal,
  ];
  expect(selectors.map((select) => select(state))).toEqual(texts);
  // Changes only the pending flag and keeps the amounts, which proves that the loading text wins
  // even over known values.
  const pending = { ...state, cart: { ...state.cart, isPending: true } };
  expect(selectors.map((select) => select(pending))).toEqual(['...', '...', '...', '...']);
});

test('hides fees without a name or an amount', () => {
  // Only the first fee may remain, with the spaces around its texts removed. The second fails on
  // its null amount, the third on a name that is blank after trimming.
  const additionalFees = [
    { name: ' Bottle deposit ', description: ' Colorado ', amount: 0.1 },
    { name: 'Later', amount: null },
    { name: ' ', amount: 3 },
  ];
  expect(selectAdditionalTaxFees(stateWithCart({ prices: { additionalFees } }))).toEqual([
    { name: 'Bottle deposit', description: 'Colorado', amount: '$0.10' },
  ]);
});

// In the row with 5 and -5 the combined discount vanishes, yet the breakdown still shows the TOLV
// part, because it sums each group separately. The row with 0.1 and 0.2 checks that the sum reads
// "$0.30".
test.each`
  prices        | amount      | label               | tolv       | other      | isMultiple
  ${[]}         | ${''}       | ${'Order Discount'} | ${''}      | ${''}      | ${false}
  ${[5, 3]}     | ${'$8.00'}  | ${'TOLV Discount'}  | ${'$5.00'} | ${'$3.00'} | ${true}
  ${[0.1, 0.2]} | ${'$0.30'}  | ${'TOLV Discount'}  | ${'$0.10'} | ${'$0.20'} | ${true}
  ${[null, 3]}  | ${'$3.00'}  | ${'TOLV Discount'}  | ${''}      | ${'$3.00'} | ${false}
  ${[5, -5]}    | ${''}       | ${'Order Discount'} | ${'$5.00'} | ${''}      | ${false}
  ${[-2, -3]}   | ${'-$5.00'} | ${'TOLV Discount'}  | ${''}      | ${''}      | ${false}
`(
  'discounts of $prices, the first a TOLV one, read "$label $amount"',
  ({ prices, amount, label, tolv, other, isMultiple }) => {
    // The first item has the word in lower case and inside a longer text, so the match must ignore
    // case and position.
    const orderPriceAdjustments = prices.map((price: number | null, at: number) => ({
      itemText: at === 0 ? 'Spring_tolv' : '',
      price,
    }));
    const state = stateWithCart({ orderPriceAdjustments });
    expect(selectCartOrderDiscountWithLabel(state)).toEqual({ amount, label });
    expect(selectCartDiscountBreakdown(state)).toEqual({
      tolvDiscount: tolv,
      orderDiscount: other,
      hasMultipleDiscounts: isMultiple,
    });
  },
);
