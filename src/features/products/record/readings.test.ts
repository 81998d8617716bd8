/*
 * Checks the small functions that turn product data into badge labels, attribute ids, prices and
 * image addresses. They need no store or server, so each case simply compares an input with its
 * result.
 */
import { expect, test } from 'vitest';
import { IMAGE_SERVER_BASEURL } from '@/core/config/environment';
import { buildImageUrl } from './images';
import { preparePriceInfo } from './prices';
import { formatProductBadge, toPascalCase } from './texts';
import { buildVariantAttributeId } from './variantAttributes';

// Words are split at capitals and spaces, and hyphens are kept. The apostrophe and the accented
// letter must not start a new word, which would give "Men'S" or "CafÉ". An empty badge has no
// label.
test.each([
  ['EXCLUSIVE', 'QUORVEL Exclusive'],
  ['newArrival', 'New Arrival'],
  ['online only', 'Online Only'],
  ['best-seller', 'Best-Seller'],
  ["men's café shoes", "Men's Café Shoes"],
  ['', undefined],
])('shows the badge %j as %j', (badge, label) => expect(formatProductBadge(badge)).toBe(label));

// Spaces disappear but hyphens stay, so "e-gift card" keeps the one after its E.
test.each([
  ['gift cards', 'GiftCards'],
  ['e-gift card', 'E-GiftCard'],
])('converts %j to %j in Pascal case', (text, name) => expect(toPascalCase(text)).toBe(name));

test('builds the id of a value from its key and value, or from a list of values', () => {
  // The values are appended to the key, and several are joined with a comma and no space.
  expect(buildVariantAttributeId('size', ['M'])).toBe('sizeM');
  expect(buildVariantAttributeId('color', ['Red', 'Blue'])).toBe('colorRed,Blue');
});

test('shows regular prices to an employee if a product has no employee prices', () => {
  const record = {
    pricing: { groups: { default: { minSale: 5, onSale: true } } },
    attributes: { specialPricing: ['priceInCart'] },
  };
  // The record has no "employee" group, so the price of 5 comes from the default one.
  expect(preparePriceInfo(record, 'employee')).toMatchObject({
    minSale: 5,
    onSale: true,
    seePriceInCart: true,
    seePriceInStore: false,
    isNew: false,
  });
  // Without pricing or attributes the result still has a definite isNew instead of undefined.
  expect(preparePriceInfo({}, 'default')).toMatchObject({ isNew: false });
});

test('adds no prefix to complete image URLs', () => {
  expect(buildImageUrl('https://pictures/', 'a.png')).toBe('https://pictures/a.png');
  expect(buildImageUrl('https://pictures/', '')).toBe('https://pictures/');
  // A path on the image server gets that server's address in place of the prefix; with no path at
  // all, the prefix alone is returned.
  expect(buildImageUrl('https://pictures/', '/is/image/Quorvel/a')).toBe(
    `${IMAGE_SERVER_BASEURL}/is/image/Quorvel/a`,
  );
});
