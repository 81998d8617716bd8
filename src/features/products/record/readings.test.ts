import { expect, test } from 'vitest';
import { IMAGE_SERVER_BASEURL } from '@/core/config/environment';
import { buildImageUrl } from './images';
import { preparePriceInfo } from './prices';
import { formatProductBadge, toPascalCase } from './texts';
import { buildVariantAttributeId } from './variantAttributes';

test.each([
  ['EXCLUSIVE', 'QUORVEL Exclusive'],
  ['newArrival', 'New Arrival'],
  ['online only', 'Online Only'],
  ['best-seller', 'Best-Seller'],
  ['', undefined],
])('the badge %j reads %j', (badge, label) => expect(formatProductBadge(badge)).toBe(label));

test.each([
  ['gift cards', 'GiftCards'],
  ['e-gift card', 'E-GiftCard'],
])('%j in Pascal case is %j', (text, name) => expect(toPascalCase(text)).toBe(name));

test('a value id joins the key and the value, also of a list', () => {
  expect(buildVariantAttributeId('size', ['M'])).toBe('sizeM');
  expect(buildVariantAttributeId('color', ['Red', 'Blue'])).toBe('colorRed,Blue');
});

test("an employee sees everyone's prices when a product has none for employees", () => {
  const record = {
    pricing: { groups: { default: { minSale: 5, onSale: true } } },
    attributes: { specialPricing: ['priceInCart'] },
  };
  expect(preparePriceInfo(record, 'employee')).toMatchObject({
    minSale: 5,
    onSale: true,
    seePriceInCart: true,
    seePriceInStore: false,
    isNew: false,
  });
  expect(preparePriceInfo({}, 'default')).toMatchObject({ isNew: false });
});

test('pictures of the image server need no prefix', () => {
  expect(buildImageUrl('https://pictures/', 'a.png')).toBe('https://pictures/a.png');
  expect(buildImageUrl('https://pictures/', '')).toBe('https://pictures/');
  expect(buildImageUrl('https://pictures/', '/is/image/Quorvel/a')).toBe(
    `${IMAGE_SERVER_BASEURL}/is/image/Quorvel/a`,
  );
});
