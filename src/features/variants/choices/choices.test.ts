/*
 * Checks what the pickers of a product show: price labels, gift card values, colors and the notice
 * about the current choices. The first test calls `arrangePriceGroups` directly. The others load a
 * small product into a new store, as if its request had just succeeded, and read the selectors, in
 * some cases after further changes to the store.
 */
import { beforeEach, expect, test } from 'vitest';
import { setConfig } from '@/core/remote-config/slice';
import type { ProductModel } from '@/features/products/record/models';
import { getProduct } from '@/features/products/record/operations';
import { productsReducer, setSelectedVariants } from '@/features/products/state/slice';
import { product, variant } from '@/testing/products';
import { testStore } from '@/testing/store';
import { selectVariantAttributeGroup } from './attributeGroups';
import { selectAttributeNotice } from './attributeNotice';
import { selectVariantAttributesMap } from './attributeValues';
import { arrangePriceGroups } from './priceGroups';
import { findThumbnails, selectThumbnailGroups } from './thumbnailGroups';

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  app = testStore({ products: productsReducer });
});

const load = (record: ProductModel) =>
  app.store.dispatch(getProduct.fulfilled(record, '', { payload: { id: 'P1' } }, {}));
/**
 * The id joins group and value without a separator, for example "colorCrimson". It has to equal
 * the id that the selectors build.
 */
const choose = (groupId: string, value: string) =>
  app.store.dispatch(setSelectedVariants({ groupId, id: `${groupId}${value}` }, 'P1'));

// In the third case, "coming soon" leaves just one price, so that price gets an empty label. In
// the last one, the group of all variants has no price to show.
test.each([
  [['$49.99'], ['$49.99']],
  [
    ['COMING SOON', '$1,059.99', 'SEE PRICE IN CART', '$59.99'],
    ['$59.99', '$1,059.99', 'SEE PRICE IN CART', 'COMING SOON'],
  ],
  [
    ['COMING SOON', '$49.99'],
    ['', 'COMING SOON'],
  ],
  [['allVariants'], ['']],
])('labels the price groups %j as %j', (keys, labels) => {
  // Each key is also the single value of its group, so the last check notices if sorting separates
  // values from their keys.
  const groups = arrangePriceGroups(Object.fromEntries(keys.map((key) => [key, [key]])));
  expect(groups.map(({ label }) => label)).toEqual(labels);
  expect(groups.every(({ key, valueIds }) => valueIds[0] === key)).toBe(true);
});

test('offers the available delivery methods of a gift card, and lists the custom amount last', () => {
  load(product({ deliveryMethod: ['Mail', 'Email'], denomination: ['Custom', '1000', '25'] }, []));
  const group = (id: string) =>
    app.select((state) => selectVariantAttributeGroup(state, ['P1', id]));
  const names = (id: string) => {
    const values = app.select((state) => selectVariantAttributesMap(state, 'P1'));
    return group(id).variantAttributesIds.map((valueId) => values[valueId]?.name);
  };
  expect(group('denomination').name).toBe('Amount');
  expect(names('denomination')).toEqual(['$1,000', '$25', 'Custom']);
  expect(names('deliveryMethod')).toEqual(['Email']);
  const { config } = app.store.getState().remoteConfig;
  // The same product now lists Mail too, which shows that the selector follows the configuration
  // without loading the product again.
  app.store.dispatch(setConfig({ ...config, shipGiftcardOnPDPEnabled: true }));
  expect(names('deliveryMethod')).toEqual(['Mail', 'Email']);
});

test('sorts colors by name, and finds them by it', () => {
  const colors = ['Sky Blue', 'Crimson', 'Blue Fox'];
  // Crimson costs 5 and the others 3, which makes two price groups. "Unlisted" has a variant but
  // isn't among the product's colors, so it must not appear. The size "Blue" is there to show that
  // a search for colors doesn't return sizes.
  load(
    product(
      { color: colors, size: ['Blue'] },
      [...colors, 'Unlisted'].map((color) =>
        variant(color, { color }, { price: color === 'Crimson' ? 5 : 3 }),
      ),
    ),
  );
  const groups = app.select((state) =>
    selectThumbnailGroups(state, { productId: 'P1', attributeType: 'color' }),
  );
  const values = app.select((state) => selectVariantAttributesMap(state, 'P1'));
  const found = (text: string) =>
    findThumbnails(groups, values, text).map(({ key, valueIds }) => [key, ...valueIds]);
  // A search text of spaces counts as empty and returns all groups.
  expect(found(' ')).toEqual([
    ['$3.00', 'colorBlue Fox', 'colorSky Blue'],
    ['$5.00', 'colorCrimson'],
  ]);
  expect(found('blue')).toEqual([['$3.00', 'colorBlue Fox', 'colorSky Blue']]);
  expect(found('xyz')).toEqual([]);
});

test('says “Up to” before the price of a color if some sizes cost less', () => {
  // The price of a small moss one is missing.
  const prices = { Crimson: [5, 3], Sky: [4, 4], Moss: [6] };
  const variants = Object.entries(prices).flatMap(([color, [big, small]]) => [
    variant(`${color} L`, { color, size: 'L' }, { price: big }),
    variant(`${color} S`, { color, size: 'S' }, { price: small }),
  ]);
  load(product({ color: Object.keys(prices), size: ['L', 'S'] }, variants));
  const groups = app.select((state) =>
    selectThumbnailGroups(state, { productId: 'P1', attributeType: 'color' }),
  );
  // Crimson has sizes for 5 and 3, so its label needs "Up to". Both sizes of Sky cost 4. The
  // missing price of Moss must not count as a lower one.
  expect(groups.map(({ label }) => label)).toEqual(['$4.00', 'Up to $5.00', '$6.00']);
});

test('says when no variant matches the choices, and shows the note of the chosen variant', () => {
  load(
    product({ camo: ['Oak', 'Reed'], size: ['S', 'M'] }, [
      variant('os', { camo: 'Oak', size: 'S' }, { pdpCalloutMessage: 'Runs small' }),
      variant('rm', { camo: 'Reed', size: 'M' }),
    ]),
  );
  const notice = () => app.select((state) => selectAttributeNotice(state, 'P1'));
  expect(notice()).toBe('');
  choose('camo', 'Oak');
  // Oak alone still leaves a size to choose, so there is neither a variant with a note nor a
  // conflict.
  expect(notice()).toBe('');
  choose('size', 'S');
  expect(notice()).toBe('Runs small');
  choose('camo', 'Reed');
  // Size S is still chosen, but Reed exists only in M.
  expect(notice()).toBe('Current selection is unavailable');
});
