import { expect, test } from 'vitest';
import { StoreHoursContentModel, StoreModel, WEEKDAYS } from '@/features/stores/data/models';
import { testStore } from '@/testing/store';
import { OrderDetailsModel } from '../../models';
import { selectTrackedOrder } from '../trackedOrder';
import { pickupStateOf } from './pickupState';

interface Pickup {
  status?: string | null;
  /** 1 on the way, 2 arrived. */
  customer?: number;
  /** 1 in the store, 2 at the kerb. */
  type?: number;
  vehicle?: { color?: string; type?: string };
  isOutOfStock?: boolean;
}

/** From midnight to midnight, or never. */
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

function stateOf({ status, customer, type, vehicle, isOutOfStock }: Pickup, isOpen: boolean) {
  const order = OrderDetailsModel({
    number: 'Q1',
    orderShipments: [{ isPickup: true, pickupStoreId: '098', status, isOutOfStock }],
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
  return pickupStateOf(select((state) => selectTrackedOrder(state, 'Q1')));
}

const READY = 'Ready for Pickup';
const vehicle = { color: 'Red', type: 'Van' };

test.each<[string, Pickup, open: string, closed?: string]>([
  ['out of stock, whatever else', { status: 'Picked Up', isOutOfStock: true }, 'outOfStock'],
  ['ordered', { status: 'Ordered', type: 1 }, 'unavailable'],
  ['picked up', { status: 'Picked Up', customer: 2, type: 2 }, 'orderPickedUp'],

  [
    'on the way to the kerb in an unknown car',
    { status: READY, customer: 1, type: 2 },
    'onTheWayVehicleSelection',
    'defaultProcessing',
  ],
  [
    'on the way to the kerb in a car without a colour',
    { status: READY, customer: 1, type: 2, vehicle: { type: 'Van' } },
    'onTheWayVehicleSelection',
    'defaultProcessing',
  ],
  [
    'on the way to the kerb in a known car',
    { status: READY, customer: 1, type: 2, vehicle },
    'onTheWayVehicleConfirmation',
    'defaultProcessing',
  ],
  ['at the kerb', { status: READY, customer: 2, type: 2 }, 'arrivedCurbside'],

  ['ready', { status: READY }, 'readyForPickupOption', 'storeClosed'],
  ['ready in the store', { status: READY, type: 1 }, 'readyForPickupInStore', 'storeClosed'],
  [
    'cancelled, to be collected in the store',
    { status: 'Cancelled', type: 1 },
    'readyForPickupInStore',
    'storeClosed',
  ],
  ['ready at the kerb', { status: READY, type: 2 }, 'readyForPickupCurbside', 'storeClosed'],
  ['cancelled, to be collected at the kerb', { status: 'Cancelled', type: 2 }, 'defaultProcessing'],
  ['in the store', { status: READY, customer: 2, type: 1 }, 'arrivedInStore'],
  [
    'on the way to the store',
    { status: READY, customer: 1, type: 1 },
    'onTheWayInStore',
    'storeClosed',
  ],

  ['being collected', { status: 'Processing' }, 'processingOrder', 'defaultProcessing'],
  [
    'being collected for who is at the kerb already',
    { status: 'Processing', customer: 2, type: 2 },
    'processingOrder',
    'defaultProcessing',
  ],
  ['cancelled', { status: 'Cancelled' }, 'defaultProcessing'],
  ['without a status', { status: null }, 'defaultProcessing'],
  ['of a customer status to come', { status: READY, customer: 3, type: 1 }, 'defaultProcessing'],
])('an order %s', (_, pickup, open, closed = open) => {
  expect([stateOf(pickup, true), stateOf(pickup, false)]).toEqual([open, closed]);
});
