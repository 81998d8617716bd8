import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { convertToSentence } from '@/core/text/lists';
import { selectVariant } from '@/features/products/details/chosenVariant';
import { selectStoresWhereProductIsAvailable } from '@/features/products/messages/availability';
import { selectStoreById, selectStoreId, selectStoreIds } from './data/selectors';
import { fullAddress } from './hours/selectors';

const MOST_SHOWN = 3;

export const selectLimitedStoresIdsWithVariant = createSelector(
  selectStoreIds,
  selectStoresWhereProductIsAvailable,
  (ids, available) => ids.filter((id) => available.includes(id)).slice(0, MOST_SHOWN),
);

/** The store chosen on a product's page, else the shopper's store. */
export const selectProductSpecificStoreId = (state: RootState, productId: string): string =>
  state.products.alternativeSelectedStores?.[productId] || selectStoreId(state);

/** What is still to be chosen before a store's stock can be shown. */
export const selectMakeSelectionsForStoreAvailabilityMessage = createSelector(
  (state: RootState, productId: string) => state.products.products[productId]?.variationAttributes,
  selectVariant,
  (attributes = [], chosen): string | null => {
    const missing = attributes.filter(({ id }) => !chosen?.[id]).map(({ name }) => name);
    const names = convertToSentence(missing, 'and');
    return names ? `Select ${names} to view store availability.` : null;
  },
);

/** The listed store where an order is picked up; empty when there is none. */
export function selectStoreIdByOrderNumber(state: RootState, orderNumber: string): string {
  const shipments = state.orders.orderDetails[orderNumber]?.orderShipments ?? [];
  const listed = shipments.find(({ pickupStoreId = '' }) => selectStoreById(state, pickupStoreId));
  if (listed?.pickupStoreId) return listed.pickupStoreId;
  const name = shipments[0]?.destinationAddress?.fullName;
  if (!name) return '';
  return selectStoreIds(state).find((id) => selectStoreById(state, id)?.name === name) ?? '';
}

export const selectShowStoreInfo = (state: RootState, orderNumber: string): boolean =>
  selectStoreIdByOrderNumber(state, orderNumber) !== '';

/** The address of an order's first pick-up. */
export const selectStoreFullAddressFromOrder = (state: RootState, orderNumber: string): string => {
  const shipments = state.orders.orderDetails[orderNumber]?.orderShipments ?? [];
  return fullAddress(shipments.find(({ isPickup }) => isPickup)?.destinationAddress);
};
