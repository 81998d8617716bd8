/*
 * Tests the selectors behind a product's page: details, pictures, notices, chosen variant, price
 * and color badge. Each test loads records into a fresh store, makes choices by dispatching
 * setSelectedVariants and reads the result through the selectors. Several tests compare with toBe,
 * because the details must remain the same object when nothing relevant has changed. The last test
 * calls a URL helper directly and needs no store.
 */
import { beforeEach, expect, test } from 'vitest';
import { setConfig } from '@/core/remote-config/slice';
import { product, variant } from '@/testing/products';
import { testStore } from '@/testing/store';
import type { ProductModel } from '../record/models';
import { getProduct } from '../record/operations';
import { productsReducer, setSelectedVariants } from '../state/slice';
import { selectCarouselImages } from './carouselImages';
import { selectValidSelectedVariantId } from './chosenVariant';
import { imageUriCheck } from './images';
import { selectIsGiftCard, selectProductDetails, selectSizeChartId } from './selectors';
import { selectSelectedColorVariantBadge } from './variantBadges';
import {
  selectSelectedVariantPriceInfoObject,
  selectSelectedVariantPriceValue,
} from './variantSelectors';

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  app = testStore({ products: productsReducer });
});

/**
 * The id in the argument decides where the record is stored, so one record can be loaded as two
 * products.
 */
const load = (record: ProductModel, id = 'P1') =>
  app.store.dispatch(getProduct.fulfilled(record, '', { payload: { id } }, {}));
/**
 * A choice's id is the attribute's name followed directly by the value, such as "colorBlue";
 * chosenSku builds the same form from each variant to compare them.
 */
const choose = (groupId: string, value: string) =>
  app.store.dispatch(setSelectedVariants({ groupId, id: `${groupId}${value}` }, 'P1'));
const details = (id = 'P1') => app.select((state) => selectProductDetails(state, id));
const images = (id = 'P1') => app.select((state) => selectCarouselImages(state, id));
const chosenId = () => app.select((state) => selectValidSelectedVariantId(state, 'P1'));

/**
 * The query is there to show that picture ids and baseUri are built without it.
 */
const picture = (name: string) => `https://pictures/${name}.png?w=5`;
/**
 * There is deliberately no blue shirt in size M, and the "rm" variant has no shippingLevel; later
 * tests rely on both gaps.
 */
const shirt = product({ color: ['Red', 'Blue'], size: ['S', 'M'] }, [
  variant('rs', { color: 'Red', size: 'S', shippingLevel: '1' }, { images: [picture('red')] }),
  variant('rm', { color: 'Red', size: 'M' }, { images: [picture('red-back')] }),
  variant('bs', { color: 'Blue', size: 'S', shippingLevel: '3' }, { images: [picture('blue')] }),
]);

test('returns no details without a master variant, and selectors return defaults', () => {
  load(product({}, [variant('a', {}, { isMasterVariant: false })]));
  for (const id of ['P1', 'unknown', '']) {
    expect(details(id)).toBeNull();
    expect(app.select((state) => selectIsGiftCard(state, id))).toBe(false);
    expect(app.select((state) => selectSizeChartId(state, id))).toBe('');
  }
});

test('shows pictures of one variant for each color, or only of the chosen color', () => {
  load(shirt);
  // The second product shows that choosing a color for P1 leaves the pictures of P2 alone.
  load(shirt, 'P2');
  const shown = (id?: string) => images(id).map((image) => image.id);
  // "red-back" is missing because "rm" is the second red variant, and only the first one of each
  // color supplies pictures.
  expect(shown()).toEqual(['Red__red.png', 'Blue__blue.png']);
  expect(images()[0]?.baseUri).toBe('https://pictures/red.png');
  choose('color', 'Blue');
  expect(shown()).toEqual(['Blue__blue.png']);
  expect(shown('P2')).toEqual(['Red__red.png', 'Blue__blue.png']);
});

test('shows the pictures of all variants if they have no color', () => {
  load(
    product(
      {},
      ['a', 'b'].map((sku) => variant(sku, {}, { images: [picture('same')] })),
    ),
  );
  // Both variants have the same file, so without the index in the prefix the two ids would collide
  // and one picture would be dropped.
  expect(Object.keys(details()?.variantImages ?? {})).toEqual([
    'variant_0__same.png',
    'variant_1__same.png',
  ]);
});

test('keeps the same details object while another product loads', () => {
  load(shirt);
  const before = details();
  load(shirt, 'P2');
  // Loading P2 changes the products in the state, so this holds only if the details of P1 are
  // cached by more than that whole collection.
  expect(details()).toBe(before);
  expect(details('P2')?.isVariant).toBe(true);
});

test('sorts notices, and shows the surcharge of the chosen variant', () => {
  const [master, ...others] = shirt.variants;
  const newAttributes = {
    ...master?.newAttributes,
    isAmmo: [true],
    ageRestricted: [],
    assemblyRequired: [false],
    shipLtl: [true],
  };
  load({ ...shirt, variants: [{ ...master, sku: 'rs', newAttributes }, ...others] });
  const notices = () => details()?.notices.map(({ id, value }) => [id, value]);
  // The order is that of the list of notice kinds, not of the attributes above. An empty
  // ageRestricted list still gives a notice, without a value, whereas assemblyRequired needs a
  // truthy first value and is left out.
  expect(notices()).toEqual([
    ['ageRestricted', undefined],
    ['shipLtl', true],
    ['shippingSurcharge', '1'],
    ['isAmmo', true],
  ]);
  choose('color', 'Blue');
  choose('size', 'S');
  expect(notices()).toContainEqual(['shippingSurcharge', '3']);
  // The notice follows the chosen variant "bs" with level 3, but the details keep the level of the
  // master variant.
  expect(details()?.shippingLevel).toBe('1');
});

test('restricts large items only while shipping them is disabled', () => {
  load(product({}, [variant('a', { shipLtl: true, buyingOptions: 'normal' })]));
  expect(details()).toMatchObject({ isRestricted: false, canBePickedUp: true, canBeShipped: true });
  // The current settings are copied so that the flag is the only difference between the two
  // checks.
  const { config } = app.store.getState().remoteConfig;
  app.store.dispatch(setConfig({ ...config, largeItemShippingDisabled: true }));
  expect(details()?.isRestricted).toBe(true);
});

test('keeps the same details object if a choice doesn’t affect them', () => {
  load(shirt);
  const before = details();
  choose('color', 'Red');
  choose('size', 'M');
  expect(chosenId()).toBe('rm');
  // "rm" has no shipping level of its own, so the surcharge stays at the master's level 1 and the
  // details needn't be rebuilt.
  expect(details()).toBe(before);
});

test('finds the variant only if all choices are made and a variant matches them', () => {
  load(shirt);
  choose('color', 'Blue');
  // A missing size matches no variant, so a color alone doesn't pick the first blue shirt.
  expect(chosenId()).toBe('');
  choose('size', 'S');
  expect(chosenId()).toBe('bs');
  choose('size', 'M');
  expect(chosenId()).toBe('');
  // Without variation attributes there is nothing to compare, so the first variant matches; the
  // color and size chosen earlier no longer matter.
  load(product({}, [variant('only')]));
  expect(chosenId()).toBe('only');
});

test('returns the price of the chosen variant, or of the product if it has only one price', () => {
  // Equal minRetail and maxRetail make this a product with one price. The 40 differs from the 45
  // to show which field each selector falls back to.
  const priced = { minOriginalPrice: 40, pricing: { minRetail: 45, maxRetail: 45 } };
  const price = () => [
    app.select((state) => selectSelectedVariantPriceInfoObject(state, 'P1')),
    app.select((state) => selectSelectedVariantPriceValue(state, 'P1')),
  ];
  load(product({}, [variant('a', {}, { price: 25, listPrice: 30 })], priced));
  expect(price()).toEqual([
    { listPrice: 30, salePrice: 25, seePriceInCart: false, seePriceInStore: false },
    25,
  ]);
  // A variant price of 0 counts as no price: the price object falls back to the retail price of 45
  // and the plain value to minOriginalPrice, 40.
  load(product({}, [variant('a', {}, { price: 0 })], priced));
  expect(price()).toEqual([{ listPrice: 45 }, 40]);
  // A gift card with a custom amount has no fixed price, so the product's 45 must not appear.
  load(product({}, [variant('a', { isGiftCard: true, denomination: 'Custom' })], priced));
  expect(price()[0]).toEqual({ listPrice: null, salePrice: null });
});

test('shows the badge of a color’s first variant, however the color is spelled', () => {
  // The product says "Dark Red" and the variant "dark-red", so comparing the plain strings would
  // find no badge. The hyphen in the badge text becomes a space.
  load(
    product({ color: ['Dark Red'] }, [
      variant('a', { color: 'dark-red', inStockStatusVariant: 'Last-chance' }),
    ]),
  );
  expect(app.select((state) => selectSelectedColorVariantBadge(state, 'P1'))).toBe('Last chance');
});

test('completes an image URL without a host', () => {
  expect(imageUriCheck('https://elsewhere/a.png')).toBe('https://elsewhere/a.png');
  // The host depends on the environment, so only the scheme and the path are checked.
  expect(imageUriCheck('/i/a.png')).toMatch(/^http.+\/i\/a\.png$/);
  expect(imageUriCheck(undefined)).toBe('');
});
