/*
 * Runs the real reducer on small products to check how choices, stock and reloads affect the
 * selection and the pickers, then tests the price groups directly. The helpers return a new state
 * each time, so a test can compare the states before and after a choice.
 */
import { expect, test } from 'vitest';
import { product, variant } from '@/testing/products';
import { getProduct } from '../record/operations';
import { _prepareDefaultAttributesByPrice } from './priceGroups';
import { productsReducer, setSelectedVariants } from './slice';

const soldOut = { availability: { isInStock: false } };
/**
 * Sold out on purpose: a variant in stock doesn't count as coming soon, whatever its attribute
 * says.
 */
const soon = (sku: string, attributes: Record<string, unknown>) =>
  variant(sku, { ...attributes, comingSoon: true }, soldOut);

/**
 * Blue in size 8 is sold out and Red has no size 9, so each color leaves one size. Width has a
 * single value and is selected on loading.
 */
const shoe = product({ color: ['Red', 'Blue'], size: ['8', '9'], width: ['Wide'] }, [
  variant('r8', { color: 'Red', size: '8', width: 'Wide' }),
  variant('b8', { color: 'Blue', size: '8', width: 'Wide' }, soldOut),
  variant('b9', { color: 'Blue', size: '9', width: 'Wide' }),
]);

type State = ReturnType<typeof productsReducer>;
/**
 * An action that no reducer handles returns the initial state.
 */
const start = productsReducer(undefined, { type: '' });
const loaded = (state: State, record = shoe, selectVariantId = false) => {
  const request = { payload: { id: 'P1', selectVariantId } };
  return productsReducer(state, getProduct.fulfilled(record, '', request, {}));
};
/**
 * Dispatches a toggle: a second call with the same id clears the choice.
 */
const choose = (state: State, groupId: string, id: string) =>
  productsReducer(state, setSelectedVariants({ groupId, id }, 'P1'));
const available = ({ variantAttributes }: State) =>
  Object.values(variantAttributes.P1 ?? {}).flatMap((values) =>
    Object.keys(values).filter((id) => values[id]?.isAvailable),
  );

test('disables values that no variant in stock combines with a choice, until the choice is cleared', () => {
  const fresh = loaded(start);
  expect(fresh.selectedVariants.P1).toEqual({ width: 'widthWide' });
  expect(available(fresh)).toEqual(['colorRed', 'colorBlue', 'size8', 'size9', 'widthWide']);

  const blue = choose(fresh, 'color', 'colorBlue');
  // Size 8 drops out because b9 is the only Blue variant in stock. Red stays available, since the
  // values of an attribute are checked against the choices for the other attributes, not its own.
  expect(available(blue)).toEqual(['colorRed', 'colorBlue', 'size9', 'widthWide']);
  expect(blue.variantAttributes.P1?.color?.colorBlue?.isSelected).toBe(true);

  const cleared = choose(blue, 'color', 'colorBlue');
  expect(cleared.selectedVariants.P1?.color).toBe('');
  expect(available(cleared)).toEqual(available(fresh));
});

test('keeps a choice after a reload unless a fresh selection is requested', () => {
  const blue = choose(loaded(start), 'color', 'colorBlue');
  expect(loaded(blue).selectedVariants.P1?.color).toBe('colorBlue');
  // The width is back because it has no alternative, not because it was remembered.
  expect(loaded(blue, shoe, true).selectedVariants.P1).toEqual({ width: 'widthWide' });
});

test('ignores a choice that is no longer sold', () => {
  const blue = choose(loaded(start), 'color', 'colorBlue');
  const red = product({ color: ['Red'], size: ['8', '9'] }, [
    variant('r8', { color: 'Red', size: '8' }),
    variant('r9', { color: 'Red', size: '9' }),
  ]);
  // Blue is dropped, and Red is selected as the only color left. The width disappears too, because
  // the new record doesn't have that attribute.
  expect(loaded(blue, red).selectedVariants.P1).toEqual({ color: 'colorRed' });
  expect(available(loaded(blue, red))).toEqual(['colorRed', 'size8', 'size9']);
});

test.each([
  ['b9', { color: 'colorBlue', size: 'size9' }],
  ['none', {}],
])(
  'selects the values of the requested variant, if the product has it: "%s"',
  (variantId, selection) => {
    // Sizes are numbers in the variants but text in the product's values. Both give ids such as
    // "size9", so they still match.
    const numbered = product({ color: ['Red', 'Blue'], size: ['8', '9'] }, [
      variant('r8', { color: 'Red', size: 8 }),
      variant('b9', { color: 'Blue', size: 9 }),
    ]);
    const request = { payload: { id: 'P1', variantId } };
    const state = productsReducer(start, getProduct.fulfilled(numbered, '', request, {}));
    expect(state.selectedVariants.P1).toEqual(selection);
  },
);

test('lets the shopper choose any variant of a product that is sold out', () => {
  const gone = product({ color: ['Red', 'Blue'], size: ['8', '9'] }, [
    variant('r8', { color: 'Red', size: '8' }, soldOut),
    variant('b9', { color: 'Blue', size: '9' }, soldOut),
  ]);
  const red = choose(loaded(start, gone), 'color', 'colorRed');
  // With nothing in stock, all variants count as combinations, but Red still exists in size 8
  // only.
  expect(available(red)).toEqual(['colorRed', 'colorBlue', 'size8']);
  // Neither variant has a price, so both colors fall under zero.
  expect(red.attributesByPrice.P1?.color).toEqual({ '$0.00': ['colorRed', 'colorBlue'] });
});

test('keeps the object of an unchanged value, so that it isn’t redrawn', () => {
  const blue = choose(loaded(start), 'color', 'colorBlue');
  const red = choose(blue, 'color', 'colorRed');
  // Compared by identity: the width stays available and selected under both colors, so its object
  // is reused.
  expect(red.variantAttributes.P1?.width?.widthWide).toBe(
    blue.variantAttributes.P1?.width?.widthWide,
  );
  // Size 9 can be combined with Blue but not with Red, so it needs a new object.
  expect(red.variantAttributes.P1?.size?.size9).not.toBe(blue.variantAttributes.P1?.size?.size9);
});

test('starts a gift card as an email of $25, and doesn’t change its record', () => {
  const card = Object.freeze(
    product({ deliveryMethod: ['Mail', 'Email'], denomination: ['25', '50', 'Custom'] }, [
      variant('c25', { isGiftCard: true, deliveryMethod: 'Email', denomination: '25' }),
    ]),
  );
  // Object.freeze is shallow, so the list needs its own call. A write to either object would
  // throw.
  Object.freeze(card.variationAttributes);
  const state = loaded(start, card);
  expect(state.selectedVariants.P1).toEqual({
    deliveryMethod: 'deliveryMethodEmail',
    denomination: 'denomination25',
  });
  const amounts = Object.values(state.variantAttributes.P1?.denomination ?? {});
  expect(amounts.map(({ displayName }) => displayName)).toEqual(['$25.00', '$50.00', 'Custom']);
  // No variant has the amounts 50 or Custom, yet they can be chosen, because denominations are
  // exempt from the stock check.
  expect(amounts.every(({ isAvailable }) => isAvailable)).toBe(true);
});

// In the first case, Red takes the higher of its two prices, the number 410 and the text "410"
// count as one color, and the sold-out Grey is left out. In the second, coming soon wins over the
// hidden price of Red, and for Blue the cart wins over the store, so its price of 5 isn't shown.
test.each([
  [
    'by the highest price of each value',
    [
      variant('1', { color: 'Red' }, { price: 19.99 }),
      variant('2', { color: 'Red' }, { listPrice: 1234.5 }),
      variant('3', { color: 410 }, { price: 19.99 }),
      variant('4', { color: '410' }, { price: 9.99 }),
      variant('5', { color: 'Grey' }, soldOut),
    ],
    { '$1,234.50': ['colorRed'], '$19.99': ['color410'] },
  ],
  [
    'separately if they are coming soon or their price is hidden',
    [
      soon('1', { color: 'Red', specialPricing: 'priceInCart' }),
      variant('2', { color: 'Blue', specialPricing: 'priceInStore' }),
      variant('3', { color: 'Blue', specialPricing: 'priceInCart' }, { price: 5 }),
    ],
    { 'COMING SOON': ['colorRed'], 'SEE PRICE IN CART': ['colorBlue'] },
  ],
])('groups colors %s', (_, variants, groups) => {
  expect(_prepareDefaultAttributesByPrice(product({}, variants), 'color')).toEqual(groups);
});

// The special price is set on the product here, not on its variants, which is what leads to the
// single group. Amount 6 is missing because it is sold out.
test('uses a single group for a product with special prices, and supports attributes other than color', () => {
  const variants = [variant('1', { amount: '5' }), variant('2', { amount: '6' }, soldOut)];
  const attributes = { specialPricing: ['priceInStore'] };
  expect(_prepareDefaultAttributesByPrice(product({}, variants, { attributes }), 'Amount')).toEqual(
    {
      allVariants: ['Amount5'],
    },
  );
});
