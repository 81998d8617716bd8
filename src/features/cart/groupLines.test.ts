/*
 * Pins the order in which `groupOf` decides: email first, then same-day delivery, then pickup,
 * with shipping as the fallback. Rows list only the fields that matter, and `CartItemsModel` fills
 * in the rest, such as the name that the gift card check reads.
 */
import { expect, test } from 'vitest';
import { groupOf } from './groupLines';
import { CartItemsModel } from './models';

/**
 * Counts as emailed only on a gift card, as the row with the tent shows.
 */
const BY_EMAIL = { 'Delivery Method': 'Email' };

test.each<[string, object, string]>([
  ['is shipped', {}, 'shipItItemIds'],
  ['is picked up', { pickUpFromStoreId: '098' }, 'pickUpItemIds'],
  [
    'is delivered on the same day from a store',
    { pickUpFromStoreId: '098', isSameDayDelivery: true },
    'sameDayItemIds',
  ],
  ['has an empty store id', { pickUpFromStoreId: '' }, 'shipItItemIds'],
  [
    'is an emailed gift card with a store',
    { name: 'Gift Card', variationValues: BY_EMAIL, pickUpFromStoreId: '098' },
    'emailItItemIds',
  ],
  [
    'has the email address of a recipient',
    { variationValues: { "Recipient's Email": 'a@b.example' } },
    'emailItItemIds',
  ],
  [
    'isn’t a gift card, despite its delivery method',
    { name: 'Tent', variationValues: BY_EMAIL },
    'shipItItemIds',
  ],
])('groups a line that %s', (_, line, expected) => {
  expect(groupOf(CartItemsModel(line))).toBe(expected);
});
