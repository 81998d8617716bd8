/*
 * Checks how an order leads to a pickup store and to an address for a map, using a small made-up
 * state.
 */
import { expect, test } from 'vitest';
import { testStore } from '@/testing/store';
import { StoreModel } from './data/models';
import { selectStoreFullAddressFromOrder, selectStoreIdByOrderNumber } from './orderStores';

const stores = {
  ids: ['012', '098'],
  entities: {
    '012': StoreModel({ id: '012', name: 'Lake Vesper' }),
    '098': StoreModel({ id: '098', name: 'Ridgeport' }),
  },
};

// The id 999 isn't among the stores, so the first row shows that unlisted stores are skipped. The
// names must match exactly, including upper and lower case.
test.each([
  ['the first listed store', [{ pickupStoreId: '999' }, { pickupStoreId: '098' }], '098'],
  ['the store of that name', [{ destinationAddress: { fullName: 'Lake Vesper' } }], '012'],
  ['none of another name', [{ destinationAddress: { fullName: 'lake vesper' } }], ''],
  ['none without shipments', [], ''],
])('an order is picked up at %s', (_, orderShipments, storeId) => {
  const { select } = testStore({
    stores: () => stores,
    orders: () => ({ orderDetails: { 'Q-1': { orderShipments } } }),
  });
  expect(select((state) => selectStoreIdByOrderNumber(state, 'Q-1'))).toBe(storeId);
});

// Just the values are left out, not what separates them: without a state code, two spaces remain
// before 54901, and without any address only the separators are left.
test('the address for a map leaves out what is missing', () => {
  const destinationAddress = { address1: '1200 Harbor View Dr', city: 'Ridgeport', zip: '54901' };
  expect(selectStoreFullAddressFromOrder({ orderPickups: [{ destinationAddress }] })).toBe(
    '1200 Harbor View Dr Ridgeport,  54901',
  );
  expect(selectStoreFullAddressFromOrder({ orderPickups: [] })).toBe(' ,  ');
});
