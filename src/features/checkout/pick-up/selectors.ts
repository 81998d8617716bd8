/*
 * Works out the pickup addresses from the cart's own address, the ids of its pickup items, its
 * lines and the loaded stores. The selector is memoized, so it returns the same array until one of
 * these inputs changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import type { RootState } from '@/core/store/state';
import { selectBopisAddressToDisplay } from '@/features/cart/addresses/selectors';
import { selectPickUpItemIds } from '@/features/cart/selectors';
import type { StoreModel } from '@/features/stores/models';
import { pickupStoresOf } from '@/features/stores/selectors';

const addressOf = ({ name, zip, ...address }: StoreModel): Partial<AddressDetails> => ({
  firstName: name,
  address1: address.address1,
  address2: address.address2,
  city: address.city,
  stateCode: address.stateCode,
  postalCode: zip,
});

/** The addresses of the stores where the order is picked up. */
export const selectPickupAddresses = createSelector(
  selectBopisAddressToDisplay,
  selectPickUpItemIds,
  ({ cart }: RootState) => cart.itemEntities,
  ({ stores }: RootState) => stores.entities,
  (onCart, ids, lines, stores): Partial<AddressDetails>[] => {
    // Ids without a line are skipped below, because flatMap adds nothing for an empty array.
    if (!onCart?.address1 || ids.length === 0) return [];
    // The cart only has the address of one store.
    const several = pickupStoresOf(
      stores,
      ids.flatMap((id) => lines[id] ?? []),
    );
    // Lines for '098' and an unknown '777' leave one store, so the cart's address is used.
    return several.length > 1 ? several.map(addressOf) : [onCart];
  },
);
