/*
 * Checks which pickup the tracker follows when an order has several shipments, or names its store
 * only loosely. Both tables build an order from bare shipments, run selectTrackedOrder on a test
 * store and compare the result.
 */
import { expect, test } from 'vitest';
import { StoreModel } from '@/features/stores/models';
import { testStore } from '@/testing/store';
import { OrderDetailsModel } from '../models';
import { selectTrackedOrder } from './trackedOrder';

/**
 * The ids are listed as '012', '098', while most orders below name '098' first. This shows whether
 * a result follows the shipments or the list of stores.
 */
const stores = {
  ids: ['012', '098'],
  entities: {
    '012': StoreModel({ id: '012', name: 'Lake Vesper' }),
    '098': StoreModel({ id: '098', name: 'Ridgeport' }),
  },
  storeHours: {},
};

/**
 * The address name carries the store id, so a test can tell which shipment the pickup address was
 * taken from.
 */
const pickup = (pickupStoreId: string, status = 'Ready for Pickup') => ({
  isPickup: true,
  pickupStoreId,
  status,
  destinationAddress: { fullName: `Store ${pickupStoreId}` },
});

function track(orderShipments: object[]) {
  const { select } = testStore({
    stores: () => stores,
    orders: () => ({
      orderDetails: { 'Q-1': OrderDetailsModel({ number: 'Q-1', orderShipments }) },
      orderCurbsideVehicle: {},
    }),
  });
  return select((state) => selectTrackedOrder(state, 'Q-1'));
}

// The first row skips '999', which isn't listed, and takes '098' because it comes before '012' in
// the order. In the next two rows the id is empty, so the store is looked up by its name, which
// must match in letter case too.
test.each([
  ['the first listed store', [pickup('999'), pickup('098'), pickup('012')], '098'],
  [
    'the store with that name',
    [{ ...pickup(''), destinationAddress: { fullName: 'Lake Vesper' } }],
    '012',
  ],
  [
    'no store if the name differs',
    [{ ...pickup(''), destinationAddress: { fullName: 'lake vesper' } }],
    '',
  ],
  ['no store without shipments', [], ''],
])('an order is picked up at %s', (_, shipments, storeId) => {
  expect(track(shipments).storeId).toBe(storeId);
});

// A pickup that is still open goes before one that was picked up, and a ready one before one in
// processing, in either order of shipments. In the last row the open pickup wins although its
// store isn't listed, so the store id is empty.
test.each([
  ['picked up, ready', [pickup('098', 'Picked Up'), pickup('012')], '012', 'Ready for Pickup'],
  ['ready, picked up', [pickup('012'), pickup('098', 'Picked Up')], '012', 'Ready for Pickup'],
  ['processing, ready', [pickup('098', 'Processing'), pickup('012')], '012', 'Ready for Pickup'],
  ['ready, processing', [pickup('012'), pickup('098', 'Processing')], '012', 'Ready for Pickup'],
  [
    'out of stock, processing',
    [{ ...pickup('098', 'Processing'), isOutOfStock: true }, pickup('012', 'Processing')],
    '012',
    'Processing',
  ],
  [
    'canceled, picked up',
    [pickup('098', 'Canceled'), pickup('012', 'Picked Up')],
    '012',
    'Picked Up',
  ],
  [
    'picked up, ready at an unknown store',
    [pickup('098', 'Picked Up'), pickup('999')],
    '',
    'Ready for Pickup',
  ],
])('follows one pickup of an order with two: %s', (_, shipments, expected, status) => {
  const { storeId, order } = track(shipments);
  expect(storeId).toBe(expected);
  // Store, address and status must come from the same shipment. Without a listed store, no address
  // name is expected.
  expect(order.pickupAddress?.fullName).toBe(expected ? `Store ${expected}` : undefined);
  expect(order.orderPickupStatus).toBe(status);
});
