/*
 * Keeps the store list, the selected store, opening hours, pickup status and the shopper's
 * position. The operations do the requests, and the reactions here only write their results to the
 * state. A new list replaces `ids` and `entities` together, so the two always match. Pickup status
 * arrives separately and is then merged into the stores already listed.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import type { StoreHoursContentModel, StoreModel } from './models';
import {
  fetchBopisStatus,
  getDefaultStore,
  getGeolocation,
  getSameDayStores,
  getStoreHours,
  getStores,
  readStoreHours,
  setSelectedStoreId,
  withBopisStatus,
} from './operations';

interface StoresState {
  entities: Record<string, StoreModel>;
  /**
   * Shared by several requests, so it doesn't tell which of them failed.
   */
  error: HttpErrorResponseModel | null;
  /** Sorted by store name. */
  ids: string[];
  /**
   * Covers both `getStores` and `getSameDayStores`.
   */
  isPending: boolean;
  isPendingDefaultStore: boolean;
  isPendingStoreHours: boolean;
  sameDayEntities: Record<string, StoreModel>;
  selectedStoreId: string;
  storeHours: Record<string, StoreHoursContentModel>;
  userLat: number;
  userLong: number;
  bopisStatusLastFetched: number | null;
  /** Whether pickup is disabled, by store key. */
  bopisStatusCache: Record<string, boolean>;
}

const initialState: StoresState = {
  entities: {},
  error: null,
  ids: [],
  isPending: false,
  isPendingDefaultStore: false,
  isPendingStoreHours: false,
  sameDayEntities: {},
  selectedStoreId: '',
  storeHours: {},
  userLat: 0,
  userLong: 0,
  bopisStatusLastFetched: null,
  bopisStatusCache: {},
};

/**
 * Merges the slice into the global `RootState` type, so selectors can read `state.stores` without
 * the core importing this feature.
 */
declare module '@/core/store/state' {
  interface RootState {
    stores: StoresState;
  }
}

const NOT_LISTED = '067';

/** The stores to list, sorted by name. */
function _createStoresEntityMap(stores: StoreModel[]): Pick<StoresState, 'ids' | 'entities'> {
  // `filter` returns a new array, so the sort doesn't reorder the payload of the action.
  const byName = stores
    .filter(({ id }) => id !== NOT_LISTED)
    .sort((first, second) => first.name.localeCompare(second.name));
  return {
    ids: byName.map(({ id }) => id),
    entities: Object.fromEntries(byName.map((store) => [store.id, store])),
  };
}

const slice = createSlice({
  name: 'stores',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    builder.addCase(setSelectedStoreId, (state, { payload }) => {
      state.selectedStoreId = payload;
    });
    on(getStores, { pending: 'isPending', error: 'error' }).fulfilled((state, stores) => {
      Object.assign(state, _createStoresEntityMap(stores));
    });
    on(getDefaultStore, { pending: 'isPendingDefaultStore', error: 'error' }).fulfilled(
      (state, stores) => {
        Object.assign(state, _createStoresEntityMap(stores));
      },
    );
    // Keeps only the records. The main list and its order stay as they are.
    on(getSameDayStores, { pending: 'isPending', error: 'error' }).fulfilled((state, stores) => {
      state.sameDayEntities = _createStoresEntityMap(stores).entities;
    });
    // Only `getStoreHours` reports progress and errors here. `readStoreHours` shares nothing but
    // the result below.
    on(getStoreHours, { pending: 'isPendingStoreHours', error: 'error' });
    // Both operations take the store id as argument, which becomes the key, so hours of several
    // stores can be kept side by side.
    for (const read of [getStoreHours, readStoreHours]) {
      on(read).fulfilled((state, { content }, storeId) => {
        state.storeHours[storeId] = content;
      });
    }
    // Stores the statuses and their time together, then replaces every listed store by a version
    // with its status.
    on(fetchBopisStatus).fulfilled((state, statuses) => {
      state.bopisStatusCache = statuses;
      state.bopisStatusLastFetched = Date.now();
      for (const store of Object.values(state.entities)) {
        state.entities[store.id] = withBopisStatus(store, statuses);
      }
    });
    // A missing coordinate becomes 0, so the distance calculation gets numbers.
    on(getGeolocation, { error: 'error' }).fulfilled((state, { latitude, longitude }) => {
      state.userLat = latitude ?? 0;
      state.userLong = longitude ?? 0;
    });
  }),
});

export const storesReducer = slice.reducer;
