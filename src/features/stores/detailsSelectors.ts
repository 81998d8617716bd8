/*
 * Reads the loaded store details for display and formats addresses. The details may belong to
 * another store than the shopper's, and only selectStoreDetailsById checks that; the other
 * selectors take whatever is loaded.
 */
import type { RootState } from '@/core/store/state';
import { selectMyStore, selectStoreId } from './selectors';

const selectDetails = (state: RootState) => state.storeById.storeDetails;

/** The details of the shopper's store. If they aren't loaded, its entry from the list of stores. */
export function selectStoreDetailsById(state: RootState) {
  const details = selectDetails(state);
  // Comparing the ids keeps details left from another store from being shown as the shopper's own.
  return details?.id === selectStoreId(state) ? details : selectMyStore(state);
}

/**
 * False while details are being loaded again, because the old ones can still be shown.
 */
export const selectStoreDetailsArePending = (state: RootState): boolean =>
  !selectDetails(state) && state.storeById.isPending;

export const selectStoreHasSecondAddress = (state: RootState): boolean =>
  Boolean(selectDetails(state)?.address2);

export interface Address {
  address1?: string;
  city?: string;
  stateCode?: string;
  zip?: string;
}

export const fullAddress = (address?: Address | null): string => {
  // The defaults replace undefined fields, but the separators remain: a missing address gives a
  // comma with spaces around it, not ''.
  const { address1 = '', city = '', stateCode = '', zip = '' } = address ?? {};
  return `${address1} ${city}, ${stateCode} ${zip}`;
};

export const selectStoreFullAddress = (state: RootState): string =>
  `${fullAddress(selectDetails(state))} `;

/**
 * Reads storeByIdForBOPIS, not the slice that selectDetails uses, so the two can hold different
 * stores.
 */
export const selectStoreCurbsidePhoneNumber = (state: RootState): string =>
  state.storeByIdForBOPIS.storeDetails?.curbsidePhone ?? '';
