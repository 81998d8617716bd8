/*
 * Derives from the location state where maps start and which postal code to use, with fallbacks to
 * the shopper's address and store. The state has null for what isn't known yet, and each selector
 * decides what that means. The ones that build objects are memoized, so components don't redraw
 * while their inputs stay the same.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectPrimaryAddressPostalCode } from '@/api/addresses/selectors';
import type { RootState } from '@/core/store/state';
import { selectStoreById, selectStoreName, selectStorePostalCode } from '../selectors';

const MAP_START = { latitude: 46.8604009, longitude: -96.8307782 };
const WITHOUT_A_PLACE = { latitude: 47.89325, longitude: -97.07345 };
/**
 * Stands in when a store id is given but the state has no such store.
 */
const UNKNOWN = { latitude: 0, longitude: 0 };

const selectPlace = (state: RootState) => state.location.location;

export const selectMapStartLocation = createSelector(selectPlace, (place) => {
  const { latitude, longitude } = place ?? MAP_START;
  return { latitude, longitude };
});

/**
 * An unknown permission counts as not granted here, but as granted in selectUsingLocationServices.
 */
export const selectLocationIsEnabled = (state: RootState) =>
  state.location.permissions?.granted ?? false;

export const selectCanRequestLocation = (state: RootState) =>
  state.location.permissions?.canAskAgain ?? false;

/** True until the permission is known. */
export const selectUsingLocationServices = (state: RootState) =>
  state.location.permissions?.granted ?? true;

export const selectCustomPostalCode = (state: RootState) => state.location.customPostalCode;

/**
 * The first code that isn't empty wins. This needs || rather than ??, because a place without a
 * postal code has '' and not null.
 */
export const selectSameDayDeliveryPostalCode = (state: RootState): string =>
  selectPlace(state)?.postalCode ||
  selectCustomPostalCode(state) ||
  selectPrimaryAddressPostalCode(state) ||
  selectStorePostalCode(state) ||
  '';

export function selectLocationPostalCode(state: RootState): string {
  // Keeps the part before the hyphen: "54901-1234" gives "54901", and a missing zip gives ''.
  const [storeCode = ''] = (state.storeById.storeDetails?.zip ?? '').split('-', 1);
  // The store's code comes first, and the phone's is used just while access is granted, although
  // an old place may still be in the state.
  if (storeCode || !selectLocationIsEnabled(state)) return storeCode;
  return selectPlace(state)?.postalCode ?? '';
}

/**
 * A code that the shopper entered goes before the phone's here, while
 * selectSameDayDeliveryPostalCode has it the other way round.
 */
export const selectLocationMessage = (state: RootState) =>
  `Stores near ${selectCustomPostalCode(state) || selectPlace(state)?.postalCode || 'you'}`;

/** The initial position of a map: the store if one is given, then the phone, then a default. */
export const selectStoreMapLocation = createSelector(
  selectPlace,
  (state: RootState, storeId = '') => selectStoreById(state, storeId),
  (state: RootState, storeId = '') => (storeId ? selectStoreName(state, storeId) : ''),
  (_: RootState, storeId = '') => storeId !== '',
  (place, store, name, isStore) => {
    const { latitude, longitude } = isStore ? (store ?? UNKNOWN) : (place ?? WITHOUT_A_PLACE);
    return { latitude, longitude, isStore, name };
  },
);
