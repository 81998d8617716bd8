import { expect, test } from 'vitest';
import { stateWithCart } from '@/testing/cart';
import {
  selectGuaranteedCartDate,
  selectGuaranteedDate,
  selectProductsWithShippingSurcharge,
  selectShippingMethodDeliveryDates,
} from './selectors';

const min = { minDeliveryDate: '2027-03-08T00:00:00Z' };
const max = { maxDeliveryDate: '2027-03-10T23:59:00Z' };
const BOTH = 'Get it by Mon. 3/8 - Wed. 3/10';

test.each([
  [null, '', '', ''],
  [{ description: 'In a week', ...min }, 'In a week', '', 'Mon. 12/28 - Thu. 12/31'],
  [max, 'Get it by Wed. 3/10', '', 'Mon. 12/28 - Thu. 12/31'],
  [{ ...min, ...max }, BOTH, BOTH, 'Mon. 12/28 - Thu. 12/31'],
])(
  'the method %j shows "%s", the dates "%s", and "%s" for an order placed on 12/24',
  (method, promise, days, onDay) => {
    const state = stateWithCart({ shippingMethod: method });
    expect(selectGuaranteedDate(state)).toBe(promise);
    expect(selectGuaranteedCartDate(state)).toBe(promise);
    expect(selectShippingMethodDeliveryDates(state)).toBe(days);
    expect(selectGuaranteedCartDate(state, '2026-12-24')).toBe(onDay);
  },
);

test('finds the products with a shipping surcharge', () => {
  const priceLineItems = [
    { productId: 'kayak', shippingCostType: 'Surcharge' },
    { productId: 'tent', shippingCostType: 'base' },
  ];
  const products = selectProductsWithShippingSurcharge(
    stateWithCart({ shippingMethod: { id: 'ground', priceLineItems } }),
  );
  expect(products.map(({ productId }) => productId)).toEqual(['kayak']);
});
