/*
 * Reads the stores slice for screens and for carts and orders. `selectSummaries` turns each stored
 * record into the form that screens use and measures its distance to the shopper. `selectStore`,
 * `selectMyStore` and `selectStores` build on that result, so they follow changes of the list and
 * of the shopper's position. Pickup stores and store names come from the raw records instead.
 */
import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { haversineDistance } from './location/distance';
import type { StoreModel } from './models';

/**
 * `selectStoreName` looks here first, so these names win over a record with the same id.
 */
const NAMED_WITHOUT_LISTING: Record<string, string> = {
  '106': 'Corporate Office',
  '066': 'Online',
};
const ONLINE = 'Online';

export const selectStoreIds = (state: RootState) => state.stores.ids;
export const selectLimitedStoresIds = selectStoreIds;
export const selectStoresIsPending = (state: RootState) => state.stores.isPending;
export const selectIsPendingFetchingStores = selectStoresIsPending;
export const selectStoreId = (state: RootState) => state.stores.selectedStoreId;
export const selectSelectedStoreId = selectStoreId;
export const selectHasSelectedStoreId = (state: RootState) => selectStoreId(state) !== '';

/** The id of the selected store without leading zeros, as in the search index. */
export const selectStoreIdInteger = (state: RootState) => selectStoreId(state).replace(/^0+/, '');

export const selectStoreById = (state: RootState, storeId: string): StoreModel | undefined =>
  own(state.stores.entities, storeId);

/** The store of a pickup. Carts and orders refer to it either by id or by key. */
const pickupStoreOf = (
  stores: Record<string, StoreModel>,
  idOrKey?: string | null,
): StoreModel | undefined =>
  idOrKey
    ? (own(stores, idOrKey) ?? Object.values(stores).find(({ key }) => key === idOrKey))
    : undefined;

/**
 * The part of a cart or order line that decides its pickup store.
 */
interface Line {
  pickUpFromStoreId?: string | null;
  isSameDayDelivery?: boolean | null;
}

/** The pickup stores of a cart or an order, without duplicates. */
export const pickupStoresOf = (
  stores: Record<string, StoreModel>,
  lines: readonly Line[],
): StoreModel[] => {
  // Same-day lines go first, so a store id on them is ignored. A missing or null flag counts as
  // pickup. A line without a store, or with an unknown one, gives undefined, which is removed
  // below.
  const found = lines
    .filter(({ isSameDayDelivery }) => !isSameDayDelivery)
    .map(({ pickUpFromStoreId }) => pickupStoreOf(stores, pickUpFromStoreId));
  // The set compares objects by reference. If one line has a store's id and another its key, both
  // resolve to the same record, which stays once, at its first position.
  return [...new Set(found)].filter((store) => store !== undefined);
};

export const selectPickupStore = ({ stores }: RootState, idOrKey?: string | null) =>
  pickupStoreOf(stores.entities, idOrKey);

/**
 * Gives the raw record with its coordinates and `bopisOff`, which `selectMyStore` leaves out.
 */
export const selectSelectedStore = (state: RootState) =>
  selectStoreById(state, selectStoreId(state)) ?? null;

/**
 * Rounds down, so 3.9 miles become 3. A missing `bopisOff` counts as eligible for pickup.
 */
function summaryOf(
  { bopisOff, latitude, longitude, ...store }: StoreModel,
  userLat: number,
  userLong: number,
) {
  return {
    ...store,
    distance: Math.floor(store.distance),
    pickupEligible: !bopisOff,
    /** The distance to the shopper in whole miles. */
    haversine: Math.floor(haversineDistance(userLat, userLong, latitude, longitude)),
  };
}

/** A store in the form that screens use. */
export type StoreSummary = ReturnType<typeof summaryOf>;

/** By store id. */
export const selectSummaries = createSelector(
  (state: RootState) => state.stores.entities,
  (state: RootState) => state.stores.userLat,
  (state: RootState) => state.stores.userLong,
  (entities, userLat, userLong): Record<string, StoreSummary> =>
    Object.fromEntries(
      Object.entries(entities).map(([id, store]) => [id, summaryOf(store, userLat, userLong)]),
    ),
);

export const selectStore = (state: RootState, storeId: string): StoreSummary | null =>
  own(selectSummaries(state), storeId) ?? null;

export const selectMyStore = (state: RootState) => selectStore(state, selectStoreId(state));

/** The ids of all stores, sorted by distance. */
export const selectStores = createSelector(selectStoreIds, selectSummaries, (ids, summaries) => {
  // An id without a summary counts as 0 miles and comes first.
  const milesTo = (id: string) => summaries[id]?.haversine ?? 0;
  // Sorts a copy, because `sort` would change the array in the state. Stores at 3.2 and 3.9 miles
  // both count as 3, and a stable sort leaves them in the order of `ids`, by name.
  return [...ids].sort((first, second) => milesTo(first) - milesTo(second));
});

export const selectStorePostalCode = (state: RootState) => selectMyStore(state)?.zip ?? null;

export function selectSameDayDeliveryAvailable(state: RootState): boolean {
  const store = selectMyStore(state);
  return Boolean(store?.sameDayDeliveryEnabled && store.withinSameDayDeliveryRadius);
}

export function selectStoreName(state: RootState, storeId = ''): string {
  // Restores leading zeros, so '66' becomes '066' and gives "Online". An empty id stays empty,
  // otherwise it would become '000'.
  const id = storeId ? storeId.padStart(3, '0') : '';
  return own(NAMED_WITHOUT_LISTING, id) ?? selectStoreById(state, id)?.name ?? ONLINE;
}

export const createSelectStoreName = () => selectStoreName;

export const selectStoreKey = (state: RootState, storeId: string): string | undefined =>
  storeId ? selectStoreById(state, storeId)?.key : '';

/**
 * Ignores case. If two stores share a name, the first in `ids` wins. Without a match the result is
 * '0', not undefined.
 */
export function selectStoreIdByName(state: RootState, name: string): string {
  const wanted = name.toLowerCase();
  const { ids, entities } = state.stores;
  return ids.find((id) => entities[id]?.name.toLowerCase() === wanted) ?? '0';
}
