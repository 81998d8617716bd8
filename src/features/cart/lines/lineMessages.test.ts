/*
 * Checks the texts of lineMessages against lines built by CartItemsModel. The tables cover
 * problems and gift cards, and the last test covers delivery, vendor and registry notes. An
 * expected undefined means that no note is shown.
 */
import { expect, test } from 'vitest';
import { CartItemsModel } from '../models';
import {
  deliveryMessage,
  dropShipMessage,
  giftCardMessage,
  problemMessage,
  registryMessage,
} from './lineMessages';

/**
 * With a quantity of 3, an available quantity of 3 is just enough and 2 is too few.
 */
const TENT = { name: 'Tent', sku: '12', quantity: 3 };
/**
 * Repeated here instead of imported, so that a change of the wording fails the tests.
 */
const REMOVE_IT =
  'Please remove the unavailable product from your cart before proceeding to checkout.';
const stock = (isInStock: boolean | null, availableQuantity: number | null) => ({
  availability: { isInStock, availableQuantity },
});

// An unknown quantity (null) raises no problem, even with isInStock false. A restricted line with
// 1 available gets the request to remove it, not the one to lower its quantity.
test.each<[string, object, string | undefined]>([
  ['with enough in stock', stock(true, 3), undefined],
  [
    'with too few in stock',
    stock(true, 2),
    'Tent (12) only has 2 available. Please update to continue.',
  ],
  ['sold out', stock(true, 0), `Tent (12) is no longer available. ${REMOVE_IT}`],
  ['out of stock', stock(false, 5), `Tent (12) is no longer available. ${REMOVE_IT}`],
  ['without an available quantity', stock(false, null), undefined],
  ['without stock data, such as a service', { availability: null }, undefined],
  ['not sold in the app', { ...stock(true, 1), isRestricted: true }, REMOVE_IT],
  [
    'whose product no longer exists',
    { ...stock(false, 0), name: 'not-found-do-not-return' },
    `This item (12) is no longer available. ${REMOVE_IT}`,
  ],
])('shows the problem of a line %s', (_, line, expected) => {
  // The row is spread last, so it can replace the name of the tent.
  expect(problemMessage(CartItemsModel({ ...TENT, ...line }))).toBe(expected);
});

const CARD = { isGiftCard: true };
const POST = 'Gift Cards ship separately, arriving within 5-10 business days.';

// A gift card is also recognized by its name in capitals, but "Gift Card Holder" is an ordinary
// product. Cards for email or pickup get no postal delivery time.
test.each<[object, string | undefined]>([
  [{ ...CARD, variationValues: { 'Delivery Method': 'Mail' } }, POST],
  [{ name: 'GIFT CARD' }, POST],
  [{ ...CARD, variationValues: { 'Delivery Method': 'email' } }, undefined],
  [{ ...CARD, variationValues: { "Recipient's Email": 'a@b.example' } }, undefined],
  [{ ...CARD, pickUpFromStoreId: '098' }, undefined],
  [{ name: 'Gift Card Holder' }, undefined],
])('shows the delivery time of a mailed gift card: %j', (line, expected) => {
  expect(giftCardMessage(CartItemsModel(line))).toBe(expected);
});

test('describes when a line is delivered and where it comes from', () => {
  const dates = { minDeliveryDate: 'Mar 3', maxDeliveryDate: 'Mar 6' };
  expect(deliveryMessage(CartItemsModel(dates))).toBe('Est. Delivery: Mar 3 - Mar 6');
  // One date alone isn't enough for a range.
  expect(deliveryMessage(CartItemsModel({ minDeliveryDate: 'Mar 3' }))).toBeUndefined();
  expect(dropShipMessage(CartItemsModel({ isDropship: true, dropShipDays: 7 }))).toContain(
    'up to 7 business days',
  );
  // Zero days count as no processing time, so the note is left out.
  expect(dropShipMessage(CartItemsModel({ isDropship: true, dropShipDays: 0 }))).toBeUndefined();
  expect(registryMessage(CartItemsModel({ registryType: 'Holiday' }))).toBe('From Wishlist');
  expect(registryMessage(CartItemsModel({ registryType: 'Baby' }))).toBe('From Registry');
  expect(registryMessage(CartItemsModel())).toBeUndefined();
});
