/*
 * Runs the location service against a mocked phone and reads the outcome through the selectors and
 * the state. The first test walks through one sequence of permission answers, where each step
 * builds on the state that the previous one left. The second covers permission checks that throw.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Location, PermissionStatus } from '@/platform/location';
import { testStore } from '@/testing/store';
import { startLocationServices } from './location';
import {
  selectLocationIsEnabled,
  selectMapStartLocation,
  selectSameDayDeliveryPostalCode,
  selectUsingLocationServices,
} from './selectors';
import { locationReducer } from './slice';

/**
 * Even a denial leaves canAskAgain true here, so the two answers differ just in granted and
 * status.
 */
const answer = (granted: boolean) => ({
  granted,
  canAskAgain: true,
  expires: 'never' as const,
  status: granted ? PermissionStatus.GRANTED : PermissionStatus.DENIED,
});

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  // Removes the spies of the test before, so that the calls of console.error are counted from
  // zero.
  vi.restoreAllMocks();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(Location, 'position').mockResolvedValue({ latitude: 0, longitude: 0 });
  vi.spyOn(Location, 'places').mockResolvedValue([{ city: 'Ridgeport', postalCode: '54901' }]);
  app = testStore({
    location: locationReducer,
    // The zip differs from the 54901 of the phone's place, so the tests can tell which of the two
    // a selector took.
    stores: () => ({ selectedStoreId: '098', entities: { '098': { id: '098', zip: '54902' } } }),
  });
});

const location = () => app.store.getState().location;

test('loads the location while it is allowed, and keeps it when access is denied later', async () => {
  // Nothing is known about the permission yet, and these two selectors fall back to opposite
  // values.
  expect(app.select(selectUsingLocationServices)).toBe(true);
  expect(app.select(selectLocationIsEnabled)).toBe(false);
  expect(app.select(selectMapStartLocation).latitude).toBeCloseTo(46.86);
  expect(app.select(selectSameDayDeliveryPostalCode)).toBe('54902');

  vi.spyOn(Location, 'permission').mockResolvedValue(answer(true));
  await startLocationServices();
  expect(app.select(selectMapStartLocation)).toEqual({ latitude: 0, longitude: 0 });
  expect(app.select(selectSameDayDeliveryPostalCode)).toBe('54901');

  // A denial replaces the permission but doesn't touch the location, so Ridgeport remains.
  vi.spyOn(Location, 'permission').mockResolvedValue(answer(false));
  await startLocationServices();
  expect(app.select(selectUsingLocationServices)).toBe(false);
  expect(location().location?.city).toBe('Ridgeport');

  vi.spyOn(Location, 'permission').mockResolvedValue(answer(true));
  // With access granted but no place found, the result is null, and that does overwrite the old
  // location.
  vi.spyOn(Location, 'places').mockResolvedValue([]);
  await startLocationServices();
  expect(location().location).toBeNull();
});

// The first error counts as "not allowed yet" and isn't reported. The second leaves the permission
// unknown and is reported once.
test.each([
  ['java.lang.ClassCastException', { granted: false, canAskAgain: true }, 0],
  ['out of order', null, 1],
])('handles a permission request that fails with "%s"', async (message, permissions, reports) => {
  vi.spyOn(Location, 'permission').mockRejectedValue(new Error(message));
  await startLocationServices();
  if (permissions) expect(location().permissions).toMatchObject(permissions);
  else expect(location().permissions).toBeNull();
  expect(console.error).toHaveBeenCalledTimes(reports);
});
