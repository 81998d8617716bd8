import { expect, test } from 'vitest';
import { groupOf } from './groupLines';
import { CartItemsModel } from './models';

const BY_EMAIL = { 'Delivery Method': 'Email' };

test.each<[string, object, string]>([
  ['is shipped', {}, 'shipItItemIds'],
  ['is picked up', { pickUpFromStoreId: '098' }, 'pickUpItemIds'],
  [
    'comes the same day from a store',
    { pickUpFromStoreId: '098', isSameDayDelivery: true },
    'sameDayItemIds',
  ],
  ['is shipped from an empty store', { pickUpFromStoreId: '' }, 'shipItItemIds'],
  [
    'is e-mailed, whatever its store',
    { name: 'Gift Card', variationValues: BY_EMAIL, pickUpFromStoreId: '098' },
    'emailItItemIds',
  ],
  [
    'is e-mailed to someone',
    { variationValues: { "Recipient's Email": 'a@b.example' } },
    'emailItItemIds',
  ],
  ['is no gift card', { name: 'Tent', variationValues: BY_EMAIL }, 'shipItItemIds'],
])('a line that %s', (_, line, expected) => {
  expect(groupOf(CartItemsModel(line))).toBe(expected);
});
