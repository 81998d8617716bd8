import { expect, test } from 'vitest';
import { StoreModel } from '@/features/stores/models';
import { testStore } from '@/testing/store';
import { OrderDetailsModel } from '../models';
import { selectTrackedOrder } from './trackedOrder';

const stores = {
  ids: ['012', '098'],
  entities: {
    '012': StoreModel({ id: '012', name: 'Lake Vesper' }),
    '098': StoreModel({ id: '098', name: 'Ridgeport' }),
  },
  storeHours: {},
};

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

test.each([
  ['the first listed store', [pickup('999'), pickup('098'), pickup('012')], '098'],
  ['the store with that name', [{ destinationAddress: { fullName: 'Lake Vesper' } }], '012'],
  ['no store if the name differs', [{ destinationAddress: { fullName: 'lake vesper' } }], ''],
  ['no store without shipments', [], ''],
])('an order is picked up at %s', (_, shipments, storeId) => {
  expect(track(shipments).storeId).toBe(storeId);
});

test.each([
  ['first', [pickup('098', 'Picked Up'), pickup('012')]],
  ['last', [pickup('012'), pickup('098', 'Picked Up')]],
])('shows the store that still has products when the %s pickup is done', (_, shipments) => {
  const { storeId, order } = track(shipments);
  expect(storeId).toBe('012');
  expect(order.pickupAddress?.fullName).toBe('Store 012');
  expect(order.orderPickupStatus).toBe('Ready for Pickup');
});
