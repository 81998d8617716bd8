/*
 * Runs the path from a raw order to the state shown, through OrderDetailsModel, selectTrackedOrder
 * and pickupStateOf. Each row describes one pickup and is evaluated twice, with the store open and
 * with it closed. The order of checks in pickupStateOf is thus tested together with its
 * replacements for a closed store.
 */
import { expect, test } from 'vitest';
import { WEEKDAYS } from '@/core/dates/weekdays';
import { StoreHoursContentModel, StoreModel } from '@/features/stores/models';
import { testStore } from '@/testing/store';
import { OrderDetailsModel } from '../../models';
import { selectTrackedOrder } from '../trackedOrder';
import { pickupStateOf } from './pickupState';

/**
 * Fields left out reach the model as undefined, as for an order where the shopper hasn't chosen or
 * done anything yet.
 */
interface Pickup {
  status?: string | null;
  /** 1 = on the way, 2 = arrived */
  customer?: number;
  /** 1 = in the store, 2 = curbside */
  type?: number;
  /**
   * Counts as known only with both color and type, so a row can leave out one of them.
   */
  vehicle?: { color?: string; type?: string };
  isOutOfStock?: boolean;
  storeId?: string;
}

/** Open all day every day, or never. */
const hours = (isOpen: boolean) =>
  StoreHoursContentModel(
    Object.fromEntries(
      WEEKDAYS.flatMap((day) => [
        [`isClosed${day}`, !isOpen],
        [`${day.toLowerCase()}Open`, '12:00 AM'],
        [`${day.toLowerCase()}Close`, '12:00 AM'],
      ]),
    ),
  );

/**
 * Places the pickup at '098' unless a row says otherwise. That is the only listed store and the
 * only one with hours, so any other id stands for a store that isn't listed.
 */
function stateOf(
  { status, customer, type, vehicle, isOutOfStock, storeId = '098' }: Pickup,
  isOpen: boolean,
) {
  const order = OrderDetailsModel({
    number: 'Q1',
    orderShipments: [{ isPickup: true, pickupStoreId: storeId, status, isOutOfStock }],
    pickupInformation: { customerStatus: customer, type, vehicle },
  });
  const { select } = testStore({
    orders: () => ({ orderDetails: { Q1: order }, orderCurbsideVehicle: {} }),
    stores: () => ({
      ids: ['098'],
      entities: { '098': StoreModel({ id: '098' }) },
      storeHours: { '098': hours(isOpen) },
    }),
  });
  // Selects the tracked order as the app's state would give it, so `isStoreOpen` and
  // `areHoursLoaded` are derived from the hours above and not set by hand.
  return pickupStateOf(select((state) => selectTrackedOrder(state, 'Q1')));
}

const READY = 'Ready for Pickup';
const vehicle = { color: 'Red', type: 'Van' };

// The fourth entry is the state while the store is closed; without it, the same state is expected
// as when open. Arrived shoppers have none, since they are helped either way. The row with store
// '999' has none because a store that isn't listed can't be found closed. Customer status 3
// matches neither "on the way" nor "arrived", and so ends in the default.
test.each<[string, Pickup, open: string, closed?: string]>([
  [
    'with an item out of stock, whatever its status',
    { status: 'Picked Up', isOutOfStock: true },
    'outOfStock',
  ],
  ['ordered', { status: 'Ordered', type: 1 }, 'unavailable'],
  ['picked up', { status: 'Picked Up', customer: 2, type: 2 }, 'orderPickedUp'],

  [
    'with an unknown car on its way to the curb',
    { status: READY, customer: 1, type: 2 },
    'onTheWayVehicleSelection',
    'defaultProcessing',
  ],
  [
    'with a car without a color on its way to the curb',
    { status: READY, customer: 1, type: 2, vehicle: { type: 'Van' } },
    'onTheWayVehicleSelection',
    'defaultProcessing',
  ],
  [
    'with a known car on its way to the curb',
    { status: READY, customer: 1, type: 2, vehicle },
    'onTheWayVehicleConfirmation',
    'defaultProcessing',
  ],
  ['with the shopper at the curb', { status: READY, customer: 2, type: 2 }, 'arrivedCurbside'],

  ['ready', { status: READY }, 'readyForPickupOption', 'storeClosed'],
  ['ready at a store that isn’t listed', { status: READY, storeId: '999' }, 'readyForPickupOption'],
  ['ready in the store', { status: READY, type: 1 }, 'readyForPickupInStore', 'storeClosed'],
  [
    'canceled, with in-store pickup',
    { status: 'Cancelled', type: 1 },
    'readyForPickupInStore',
    'storeClosed',
  ],
  ['ready at the curb', { status: READY, type: 2 }, 'readyForPickupCurbside', 'storeClosed'],
  ['canceled, with curbside pickup', { status: 'Cancelled', type: 2 }, 'defaultProcessing'],
  ['with the shopper in the store', { status: READY, customer: 2, type: 1 }, 'arrivedInStore'],
  [
    'with the shopper on the way to the store',
    { status: READY, customer: 1, type: 1 },
    'onTheWayInStore',
    'storeClosed',
  ],

  ['being prepared', { status: 'Processing' }, 'processingOrder', 'defaultProcessing'],
  [
    'being prepared, with the shopper already at the curb',
    { status: 'Processing', customer: 2, type: 2 },
    'processingOrder',
    'defaultProcessing',
  ],
  ['cancelled', { status: 'Cancelled' }, 'defaultProcessing'],
  ['without a status', { status: null }, 'defaultProcessing'],
  ['with an unknown customer status', { status: READY, customer: 3, type: 1 }, 'defaultProcessing'],
])('shows the right state for an order %s', (_, pickup, open, closed = open) => {
  // Compares both results at once, so a failure shows the open and the closed state side by side.
  expect([stateOf(pickup, true), stateOf(pickup, false)]).toEqual([open, closed]);
});
