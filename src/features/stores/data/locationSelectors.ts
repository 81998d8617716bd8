/*
 * Derives postal codes, permission flags and map positions from the store. Several sources can
 * supply a place: the phone, a code the shopper typed, the primary address and the chosen store.
 * Each selector has its own order of preference among them, so they can't be swapped for one
 * another.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { selectPrimaryAddressPostalCode } from '@/features/account/selectors';
import { selectStoreById, selectStoreName, selectStorePostalCode } from './selectors';

const MAP_START = { latitude: 46.8604009, longitude: -96.8307782 };
const WITHOUT_A_PLACE = { latitude: 47.89325, longitude: -97.07345 };

export const selectMapStartLocation = ({ location: { location } }: RootState) =>
  location ?? MAP_START;

/**
 * Before permissions are known this is false, whereas selectUsingLocationServices gives true for
 * the same state.
 */
export const selectLocationIsEnabled = (state: RootState) =>
  state.location.permissions?.granted ?? false;

export const selectCanRequestLocation = (state: RootState) =>
  state.location.permissions?.canAskAgain ?? false;

/** On until an answer says that it is not. */
export const selectUsingLocationServices = (state: RootState) =>
  state.location.permissions?.granted ?? true;

export const selectCustomPostalCode = (state: RootState) => state.location.customPostalCode;

/**
 * `||` and not `??`, so that an empty code also falls through to the next source. With no phone
 * location and a custom code of '', the primary address decides.
 */
export const selectSameDayDeliveryPostalCode = (state: RootState): string =>
  state.location.location?.postalCode ||
  selectCustomPostalCode(state) ||
  selectPrimaryAddressPostalCode(state) ||
  selectStorePostalCode(state) ||
  '';

export function selectLocationPostalCode(state: RootState): string {
  // Keeps the part before the hyphen: '58102-1234' gives '58102'. A missing zip becomes '' and
  // stays ''.
  const [storeCode = ''] = (state.storeById.storeDetails?.zip ?? '').split('-', 1);
  // The store's code wins. The phone's code is used only if the store has none and permission is
  // granted; without permission this returns the empty storeCode.
  if (storeCode || !selectLocationIsEnabled(state)) return storeCode;
  return state.location.location?.postalCode ?? '';
}

export const selectLocationMessage = (state: RootState) =>
  `Stores near ${selectCustomPostalCode(state) || state.location.location?.postalCode || 'you'}`;

/** Where a map opens: at a store, else at the phone, else somewhere fixed. */
export const selectStoreMapLocation = createSelector(
  (state: RootState, storeId?: string) => storeId && selectStoreById(state, storeId),
  (state: RootState, storeId?: string) => (storeId ? selectStoreName(state, storeId) : ''),
  (state: RootState) => state.location.location,
  (_: RootState, storeId?: string) => Boolean(storeId),
  (store, name, location, isStore) => {
    // With a store id, only that store counts and the phone's location is ignored. If the id finds
    // no store, `|| {}` lets the defaults give 0, 0 while isStore stays true. The result is
    // memoized, so unchanged inputs give back the same object.
    const { latitude = 0, longitude = 0 } = (isStore ? store : (location ?? WITHOUT_A_PLACE)) || {};
    return { latitude, longitude, isStore, name };
  },
);
