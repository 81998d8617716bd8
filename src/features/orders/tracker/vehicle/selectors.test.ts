/*
 * Runs `selectCurbsideVehicle` on small hand-made states in which up to three sources know a
 * vehicle, and compares the result by value.
 */
import { expect, test } from 'vitest';
import type { RootState } from '@/core/store/state';
import { selectCurbsideVehicle } from './selectors';

const blueTruck = { color: 'Blue', type: 'Truck' };

// In the case with several sources, the order knows Red but has null as its type, so Truck is
// taken from the account.
test.each([
  [
    'of the order',
    { color: 'Red', type: 'Van' },
    undefined,
    blueTruck,
    { color: 'Red', type: 'Van' },
  ],
  [
    'chosen on this phone',
    null,
    { color: 'Red', type: 'Van' },
    null,
    { color: 'Red', type: 'Van' },
  ],
  ['of the account', null, undefined, blueTruck, blueTruck],
  [
    'from several sources',
    { color: 'Red', type: null },
    undefined,
    blueTruck,
    { color: 'Red', type: 'Truck' },
  ],
  ['without a type', null, undefined, { color: 'Blue', type: null }, null],
])('finds the vehicle %s', (_, vehicle, chosen, curbsideVehicle, expected) => {
  // Without a chosen vehicle, `orderCurbsideVehicle` as a whole is undefined, so the selector must
  // also cope with a missing record.
  const state = {
    orders: {
      orderDetails: { Q1: { pickupInformation: { vehicle } } },
      orderCurbsideVehicle: chosen && { Q1: chosen },
    },
    account: { customer: { curbsideVehicle } },
  } as unknown as RootState;
  expect(selectCurbsideVehicle(state, 'Q1')).toEqual(expected);
});
