/*
 * Loads a product as the replacement for an item of a given price and checks what the reducer
 * stores: the variants, the values on offer and the selection.
 */
import { expect, test } from 'vitest';
import { product, variant } from '@/testing/products';
import { masterVariant } from '../record/attributes';
import { getProduct } from '../record/operations';
import { productsReducer } from './slice';

const soldOut = { availability: { isInStock: false } };
/**
 * r2 holds the brand but costs $80, and g4 has the right price but is sold out, so an exchange at
 * $99.99 drops both.
 */
const tent = product({ color: ['Red', 'Blue', 'Grey'], size: ['2', '4'] }, [
  variant('r2', { color: 'Red', size: 2, brand: 'Tarnfell' }, { price: 80 }),
  variant('r4', { color: 'Red', size: 4 }, { price: 99.99 }),
  variant('b4', { color: 'Blue', size: 4 }, { price: 99.99 }),
  variant('g4', { color: 'Grey', size: 4 }, { price: 99.99, ...soldOut }),
]);

function exchange(replacedCost: number) {
  const request = { payload: { id: 'P1', replacedCost } };
  const state = productsReducer(undefined, getProduct.fulfilled(tent, '', request, {}));
  return { record: state.products.P1, selection: state.selectedVariants.P1 };
}

test('only offers variants in stock at the same price as a replacement', () => {
  const { record, selection } = exchange(99.99);
  expect(record?.variants.map(({ sku }) => sku)).toEqual(['r4', 'b4']);
  expect(record?.variationAttributes.map(({ values }) => values.map(({ value }) => value))).toEqual(
    [['Red', 'Blue'], ['4']],
  );
  expect(selection).toEqual({ size: 'size4' });
  // r4 now represents the product, so it takes over the brand of r2, while its own size 4 wins
  // over the 2 of r2.
  expect(masterVariant(record)?.newAttributes).toMatchObject({ brand: ['Tarnfell'], size: [4] });
});

// A cost of 0 is refused before prices are compared; 50 is compared but matches no variant.
test.each([0, 50])('offers no replacement for an item of $%i', (cost) => {
  expect(exchange(cost).record?.variants).toEqual([]);
});
