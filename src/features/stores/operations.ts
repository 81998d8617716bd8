/*
 * Loads stores, their hours, their pickup status and the phone's location from the server, as
 * operations that the store runs and tracks. Loading the list leads to the rest: getStores picks a
 * store if the shopper has none and starts getStoreHours, which selects that store once its hours
 * have arrived. The pickup statuses are cached in the state and merged into the list while they
 * are fresh.
 */
import { createAction } from '@reduxjs/toolkit';
import { withRetries } from '@/api/http/withRetries';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { own } from '@/core/records/own';
import { selectBopisCacheTimeInMinutes } from '@/core/remote-config/selectors';
import { logNonFatal } from '@/core/reports/crashLogger';
import { operation } from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { KeyValueStore } from '@/platform/keyValueStore';
import { StoresApi } from './api';
import type { StoreModel } from './models';

const SHARED = { shared: true };
const LISTED = { shared: true, resource: 'stores' };
const FIRST_CHOICE = '098';
const PASSED_OVER = ['016', '020'];

/** Sets the shopper's store. */
export const setSelectedStoreId = createAction<string>('stores/setSelectedStoreId');

/** No page has a "Try Again" for the hours. */
const loadHours = (storeId: string) => withRetries(() => StoresApi.getStoreHours(storeId));

/**
 * Both operations for hours use the same name for the same store, such as "hours of store 098", so
 * they count as one resource.
 */
const HOURS = { shared: true, resource: (storeId: string) => `hours of store ${storeId}` };

/**
 * Loads the opening hours of a store and makes it the shopper's store, unless they have chosen
 * another one in the meantime.
 */
export const getStoreHours = operation(
  'getStoreHours',
  async (storeId: string, { dispatch, getState }) => {
    // Remembered before the request, to notice a choice made while it runs. If the shopper picks
    // 012 while 098 is loading, the two values differ and 012 stays. A failed load doesn't change
    // the store either.
    const selectedBefore = getState().stores.selectedStoreId;
    const result = await loadHours(storeId);
    if (!result.error && getState().stores.selectedStoreId === selectedBefore) {
      dispatch(setSelectedStoreId(storeId));
    }
    return result;
  },
  HOURS,
);

/** Loads the opening hours of a store without changing the shopper's store. */
export const readStoreHours = operation('readStoreHours', loadHours, {
  ...HOURS,
  // Skips the load while getStoreHours is pending for the same store, since that one brings the
  // same hours.
  condition: (storeId, { getState }) =>
    !selectReadStatus(getState(), getStoreHours, storeId).isPending,
});

/** Whether pickup is disabled, by store key. If a request fails, pickup counts as enabled. */
export const fetchBopisStatus = operation(
  'fetchBopisStatus',
  async (_: undefined, { getState }) => {
    // Sends one request per store, all at the same time. Stores are requested by id, but the
    // result is keyed by key, which is what withBopisStatus looks up.
    const statuses = await Promise.all(
      Object.values(getState().stores.entities).map(async ({ id, key }) => {
        const { data } = await StoresApi.getStoreByDeliveryKey(id);
        return [key, data?.isBopisOff ?? false] as const;
      }),
    );
    return { data: Object.fromEntries(statuses) };
  },
  SHARED,
);

function isBopisStatusFresh(state: RootState): boolean {
  const { bopisStatusLastFetched, bopisStatusCache } = state.stores;
  // From minutes to milliseconds: 30 minutes are 1,800,000. A status of exactly that age is still
  // fresh, but an empty cache never is, however new.
  const lifetime = selectBopisCacheTimeInMinutes(state) * 60 * 1000;
  return (
    Boolean(bopisStatusLastFetched) &&
    Date.now() - Number(bopisStatusLastFetched) <= lifetime &&
    Object.keys(bopisStatusCache).length > 0
  );
}

/**
 * A status of false also replaces the store's own value, as ?? falls back just when there is no
 * status for the key.
 */
export const withBopisStatus = (store: StoreModel, statuses: Record<string, boolean>) => ({
  ...store,
  bopisOff: own(statuses, store.key) ?? store.bopisOff,
});

/** The store for a shopper who hasn't chosen one. */
export function _autoSelectedStoreFilter(stores: StoreModel[]): StoreModel | undefined {
  // The ids 016 and 012 give 012, as 016 is passed over. If there are just 016 and 020, the first
  // listed is taken after all, and an empty list gives undefined.
  return (
    stores.find(({ id }) => id === FIRST_CHOICE) ??
    stores.find(({ id }) => !PASSED_OVER.includes(id)) ??
    stores[0]
  );
}

export const getStores = operation(
  'getStores',
  async (_: undefined, { dispatch, getState }) => {
    const { data, error, status } = await StoresApi.stores();
    // An answer that isn't a list counts as a failure, even without an error, and starts none of
    // the loads below.
    if (error || !Array.isArray(data)) return { error, status, data: undefined };
    // Read after the request, so that a store chosen in the meantime is respected.
    const state = getState();
    const isFresh = isBopisStatusFresh(state);
    if (!isFresh) dispatch(fetchBopisStatus());
    const storeId = state.stores.selectedStoreId || _autoSelectedStoreFilter(data)?.id;
    // Not awaited, so the list doesn't wait for the hours. A store picked automatically becomes
    // the shopper's through this call.
    if (storeId) dispatch(getStoreHours(storeId));
    // Outdated statuses aren't applied; the stores then keep the bopisOff they came with.
    const statuses = isFresh ? state.stores.bopisStatusCache : {};
    return { data: data.map((store) => withBopisStatus(store, statuses)), status };
  },
  LISTED,
);

/**
 * Both send the same request as getStores but are tracked under their own names, and neither
 * selects a store nor loads hours.
 */
export const getSameDayStores = operation('getSameDayStores', StoresApi.stores, SHARED);
export const getDefaultStore = operation('getDefaultStore', StoresApi.stores, LISTED);

/** Each of these operations loads one store at a time. Only the last response counts. */
const oneStore = (type: string) =>
  operation(type, StoresApi.getStoreById, { shared: true, resource: type });
export const getStoreById = oneStore('getStoreById');
export const getStoreByIdForBOPIS = oneStore('getStoreByIdForBOPIS');

const DEFAULT_POSTAL_CODE = '55344';

export const getGeolocation = operation(
  'getGeolocation',
  async () => {
    const { data, error, status } = await StoresApi.getGeolocation();
    if (error || !data) return { error, status, data: undefined };
    const key = AsyncStorageKeys.GEOLOCATION_DATA;
    // The whole answer is stored on the phone, while the result below has just three of its
    // fields. A failure to store it is logged and doesn't fail the operation.
    await KeyValueStore.setItem(key, JSON.stringify(data)).catch((failure) =>
      logNonFatal(failure, `Failed to store ${key}`),
    );
    const { postal, latitude, longitude } = data.location;
    return { data: { postalCode: postal ?? DEFAULT_POSTAL_CODE, latitude, longitude }, status };
  },
  SHARED,
);
