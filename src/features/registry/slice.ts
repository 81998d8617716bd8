/*
 * Keeps the shopper's own registries, every registry that was opened, and the current search
 * results, each as a record by id, with separate id lists where order matters. Every request
 * passes through `track`, which files an id while it is pending and stores its last failure;
 * callers then chain a handler for the result. Operations that answer with a whole registry share
 * `storeRegistry`, so its details, its items and the SKUs in the account list change together.
 */
import { createSlice, type Draft, original } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { reuseEqual } from '@/core/records/reuseEqual';
import type { Operation } from '@/core/store/operation';
import { type On, reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import { getAccountRegistries, getRegistryById, registryGone } from './loading';
import type {
  RegistryDetailsModel,
  RegistryItemModel,
  RegistryMatchModel,
  RegistryModel,
} from './models';
import {
  addRegistryItem,
  createRegistry,
  deleteRegistry,
  deleteRegistryItem,
  editRegistryDetails,
  markRegistryItemAsPurchased,
  searchRegistries,
  updateRegistryItem,
} from './operations';
import { searchOf } from './search/names';

/** Pending operations. Each list contains the ids of the registries or items that are affected. */
const nothingPending = {
  isPendingGetRegistries: [] as string[],
  isPendingGetRegistryById: [] as string[],
  isPendingCreateRegistry: [] as string[],
  isPendingEditRegistry: [] as string[],
  isPendingDeleteRegistry: [] as string[],
  isPendingAddItem: [] as string[],
  isPendingUpdateItem: [] as string[],
  isPendingDeleteItem: [] as string[],
  isPendingMarkAsPurchased: [] as string[],
  isPendingSearch: [] as string[],
};
type Pending = typeof nothingPending;

interface RegistryState extends Pending {
  /** The shopper's own registries. */
  accountRegistries: Record<string, RegistryModel>;
  /**
   * Gives the order in which the server listed them, which a record keyed by id doesn't guarantee.
   */
  accountRegistryIds: string[];
  /** All registries that were opened, including those of other people. */
  registries: Record<string, RegistryDetailsModel>;
  /** The items of all opened registries. */
  registryItems: Record<string, RegistryItemModel>;
  /** By registry id. */
  registryItemIds: Record<string, string[]>;
  searchResults: Record<string, RegistryMatchModel>;
  searchResultIds: string[];
  /**
   * Null means that there is no answer yet, as opposed to an answer without results.
   */
  searchMetadata: { total: number; limit: number; offset: number; hasMore: boolean } | null;
  /** The last failure of each operation, by its type. */
  error: Record<string, HttpErrorResponseModel | null>;
}

const initialState: RegistryState = {
  accountRegistries: {},
  accountRegistryIds: [],
  registries: {},
  registryItems: {},
  registryItemIds: {},
  searchResults: {},
  searchResultIds: [],
  searchMetadata: null,
  ...nothingPending,
  error: {},
};

/**
 * Merges the slice into the shared state type, so that selectors anywhere can read `registry` with
 * its types. It has no effect at run time.
 */
declare module '@/core/store/state' {
  interface RootState {
    registry: RegistryState;
  }
}

/**
 * Entries with an empty id are dropped, as they couldn't be looked up. For the ids "a", "" and "b"
 * the list becomes "a", "b", in the order received.
 */
const byId = <Entry extends { id: string }>(entries: Entry[]) => {
  const known = entries.filter(({ id }) => id);
  return {
    ids: known.map(({ id }) => id),
    entries: Object.fromEntries(known.map((entry) => [entry.id, entry])),
  };
};

/** Replaces all stored data of the registry and its items. */
function storeRegistry(state: Draft<RegistryState>, details: RegistryDetailsModel): void {
  if (!details.id) return;
  // `original` gives the stored items as plain objects instead of Immer drafts, so an item that
  // `reuseEqual` takes from them keeps its reference.
  const held = original(state)?.registryItems;
  const { ids, entries } = byId(details.items.map((item) => reuseEqual(held, item.id, item)));
  // The old items must be deleted before the new ones are added. With old ids 1, 2 and new ids 2,
  // 3, this removes 1 and 2 and then stores 2 and 3; the other way round, item 2 would be lost.
  for (const id of own(state.registryItemIds, details.id) ?? []) delete state.registryItems[id];
  Object.assign(state.registryItems, entries);
  state.registryItemIds[details.id] = ids;
  state.registries[details.id] = details;
  // Only the shopper's own registries are listed. Their SKUs answer whether a variant is saved, so
  // they have to follow each change of the items.
  const listed = own(state.accountRegistries, details.id);
  if (listed) listed.skus = details.items.map(({ sku }) => sku);
}

/**
 * Leaves the account list alone; `getAccountRegistries` replaces that as a whole.
 */
function forget(state: Draft<RegistryState>, registryId: string): void {
  delete state.registries[registryId];
  delete state.registryItemIds[registryId];
}

/** Tracks whether an operation is pending for an id, and stores its last failure. */
function track<Result, Arg>(
  on: On<RegistryState>,
  operation: Operation<Result, Arg>,
  pending: keyof Pending,
  idOf: (arg: Arg) => string = () => '',
) {
  const { typePrefix } = operation;
  return on(operation)
    .pending((state, arg) => {
      state.error[typePrefix] = null;
      // An id is added once per request, so two parallel requests for "a" give "a", "a", and "a"
      // stays pending until both have settled.
      state[pending].push(idOf(arg));
    })
    .fulfilled((state) => {
      // An older request may have failed in the meantime.
      state.error[typePrefix] = null;
    })
    .rejected((state, failure) => {
      // A rejection without details is stored as null, like a success. For a search, the missing
      // metadata still tells them apart.
      state.error[typePrefix] = failure ?? null;
    })
    .settled((state, arg) => {
      const place = state[pending].indexOf(idOf(arg));
      // The id is missing if the state was reset while the request was running. Without the check,
      // `splice(-1, 1)` would remove the last entry, which belongs to another request.
      if (place >= 0) state[pending].splice(place, 1);
    });
}

const slice = createSlice({
  name: 'registry',
  initialState,
  reducers: {
    clearSearchResults(state) {
      state.searchResults = {};
      state.searchResultIds = [];
      state.searchMetadata = null;
    },
  },
  extraReducers: reactions((on, builder) => {
    // Returning the initial state replaces everything, including the pending lists, so requests
    // still running no longer find their ids.
    onShopperForgotten(builder, { customer: () => initialState });

    track(on, getAccountRegistries, 'isPendingGetRegistries').fulfilled((state, registries) => {
      const { ids, entries } = byId(registries);
      // If a registry was deleted elsewhere, remove its details too. Otherwise its open page would
      // treat it as another person's.
      for (const id of state.accountRegistryIds) if (!ids.includes(id)) forget(state, id);
      state.accountRegistryIds = ids;
      state.accountRegistries = entries;
    });
    track(on, createRegistry, 'isPendingCreateRegistry').fulfilled((state, details) => {
      // Stores the details only; unlike `storeRegistry`, it files no items and leaves the account
      // list unchanged.
      if (details.id) state.registries[details.id] = details;
    });
    track(on, deleteRegistry, 'isPendingDeleteRegistry', ({ payload }) => payload).fulfilled(
      (state, _, { payload }) => forget(state, payload),
    );

    /** Tracks operations whose response is the whole registry. */
    const refresh = <Arg>(
      operation: Operation<RegistryDetailsModel, Arg>,
      pending: keyof Pending,
      idOf: (arg: Arg) => string,
    ) => track(on, operation, pending, idOf).fulfilled(storeRegistry);
    refresh(getRegistryById, 'isPendingGetRegistryById', (registryId) => registryId);
    // A plain action and not an operation, so there is nothing pending to track.
    builder.addCase(registryGone, (state, { payload }) => forget(state, payload));
    refresh(editRegistryDetails, 'isPendingEditRegistry', ({ payload }) => payload.registryId);
    refresh(addRegistryItem, 'isPendingAddItem', ({ payload }) => payload.productId);
    refresh(updateRegistryItem, 'isPendingUpdateItem', ({ payload }) => payload.itemId);
    refresh(deleteRegistryItem, 'isPendingDeleteItem', ({ payload }) => payload.itemId);
    refresh(
      markRegistryItemAsPurchased,
      'isPendingMarkAsPurchased',
      ({ payload }) => payload.updates.lineItemId,
    );

    // The pending id is built from the names alone, so further pages of the same search share it.
    track(on, searchRegistries, 'isPendingSearch', ({ payload }) => searchOf(payload)).fulfilled(
      (state, page) => {
        const { results, total, limit, offset } = page;
        const { ids, entries } = byId(results);
        const isFirst = offset === 0;
        // A later page may repeat a registry if the matches shift between requests. Stored ids a,
        // b and a page with b, c give a, b, c, so no row appears twice.
        state.searchResultIds = isFirst ? ids : [...new Set([...state.searchResultIds, ...ids])];
        state.searchResults = isFirst ? entries : { ...state.searchResults, ...entries };
        // Counts the results as received, including those dropped for lack of an id, because the
        // offset refers to the server's list. With offset 20, 15 results and a total of 50, 35 <
        // 50 means there is more.
        state.searchMetadata = { total, limit, offset, hasMore: offset + results.length < total };
      },
    );
  }),
});

export const { clearSearchResults } = slice.actions;
export const registryReducer = slice.reducer;
