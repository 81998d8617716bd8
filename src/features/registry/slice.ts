import { createSlice, type Draft, original } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { heldOrNew } from '@/core/records/heldOrNew';
import type { Operation } from '@/core/store/operation';
import { type On, reactions } from '@/core/store/reactions';
import { shopperChanged } from '@/core/store/shopper';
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
  getAccountRegistries,
  getRegistryById,
  markRegistryItemAsPurchased,
  searchRegistries,
  updateRegistryItem,
} from './operations';

const nothingPending = {
  isPendingGetRegistries: false,
  isPendingGetRegistryById: false,
  isPendingCreateRegistry: false,
  isPendingEditRegistry: false,
  isPendingDeleteRegistry: false,
  isPendingAddItem: false,
  isPendingUpdateItem: false,
  isPendingDeleteItem: false,
  isPendingMarkAsPurchased: false,
  isPendingSearch: false,
};

const nothingTouched = {
  /** Is being loaded, edited or deleted. */
  pendingRegistryId: null as string | null,
  /** Is being changed, removed or marked as bought. */
  pendingItemId: null as string | null,
  /** Is being put on a registry. */
  pendingProductId: null as string | null,
};

interface RegistryState extends Record<keyof typeof nothingPending, boolean> {
  /** The shopper's own. */
  accountRegistries: Record<string, RegistryModel>;
  accountRegistryIds: string[];
  /** All that have been opened, also somebody else's. */
  registries: Record<string, RegistryDetailsModel>;
  /** The lines of all these. */
  registryItems: Record<string, RegistryItemModel>;
  /** By registry. */
  registryItemIds: Record<string, string[]>;
  /** Once for each load that runs. */
  loadingRegistryIds: string[];
  searchResults: Record<string, RegistryMatchModel>;
  searchResultIds: string[];
  searchMetadata: { total: number; limit: number; offset: number; hasMore: boolean } | null;

  pendingRegistryId: string | null;
  pendingItemId: string | null;
  pendingProductId: string | null;
  /** The last failure of each operation, by its name. */
  error: Record<string, HttpErrorResponseModel | null>;
}

const initialState: RegistryState = {
  accountRegistries: {},
  accountRegistryIds: [],
  registries: {},
  registryItems: {},
  registryItemIds: {},
  loadingRegistryIds: [],
  searchResults: {},
  searchResultIds: [],
  searchMetadata: null,
  ...nothingPending,
  ...nothingTouched,
  error: {},
};

declare module '@/core/store/state' {
  interface RootState {
    registry: RegistryState;
  }
}

const byId = <Entry extends { id: string }>(entries: Entry[]) => {
  const known = entries.filter(({ id }) => id);
  return {
    ids: known.map(({ id }) => id),
    entries: Object.fromEntries(known.map((entry) => [entry.id, entry])),
  };
};

/** What it holds now is all that is on it. */
function keep(state: Draft<RegistryState>, details: RegistryDetailsModel): void {
  if (!details.id) return;
  const held = original(state)?.registryItems;
  const { ids, entries } = byId(details.items.map((item) => heldOrNew(held, item.id, item)));
  for (const id of state.registryItemIds[details.id] ?? []) delete state.registryItems[id];
  Object.assign(state.registryItems, entries);
  state.registryItemIds[details.id] = ids;
  state.registries[details.id] = details;
}

/** Marks an operation while it runs, what it is about, and why it has failed. */
function follow<Result, Arg>(
  on: On<RegistryState>,
  operation: Operation<Result, Arg>,
  pending: keyof typeof nothingPending,
  touched?: [field: keyof typeof nothingTouched, idOf: (arg: Arg) => string],
) {
  const { typePrefix } = operation;
  return on(operation, { pending })
    .pending((state, arg) => {
      state.error[typePrefix] = null;
      if (touched) state[touched[0]] = touched[1](arg);
    })
    .rejected((state, failure) => {
      state.error[typePrefix] = failure ?? null;
    })
    .settled((state, arg) => {
      // Another one may have begun meanwhile.
      if (touched && state[touched[0]] === touched[1](arg)) state[touched[0]] = null;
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
    builder.addCase(shopperChanged, () => initialState);

    follow(on, getAccountRegistries, 'isPendingGetRegistries').fulfilled((state, registries) => {
      const { ids, entries } = byId(registries);
      state.accountRegistryIds = ids;
      state.accountRegistries = entries;
    });
    follow(on, createRegistry, 'isPendingCreateRegistry').fulfilled((state, details) => {
      if (details.id) state.registries[details.id] = details;
    });
    follow(on, getRegistryById, 'isPendingGetRegistryById', [
      'pendingRegistryId',
      (registryId) => registryId,
    ])
      .pending((state, registryId) => void state.loadingRegistryIds.push(registryId))
      .fulfilled(keep)
      .settled((state, registryId) => {
        const place = state.loadingRegistryIds.indexOf(registryId);
        if (place >= 0) state.loadingRegistryIds.splice(place, 1);
      });
    follow(on, editRegistryDetails, 'isPendingEditRegistry', [
      'pendingRegistryId',
      ({ payload }) => payload.registryId,
    ]).fulfilled(keep);
    follow(on, deleteRegistry, 'isPendingDeleteRegistry', [
      'pendingRegistryId',
      ({ payload }) => payload,
    ]).fulfilled((state, _, { payload: registryId }) => {
      delete state.registries[registryId];
      delete state.registryItemIds[registryId];
    });

    follow(on, addRegistryItem, 'isPendingAddItem', [
      'pendingProductId',
      ({ payload }) => payload.productId,
    ]).fulfilled(keep);
    follow(on, updateRegistryItem, 'isPendingUpdateItem', [
      'pendingItemId',
      ({ payload }) => payload.itemId,
    ]).fulfilled(keep);
    follow(on, deleteRegistryItem, 'isPendingDeleteItem', [
      'pendingItemId',
      ({ payload }) => payload.itemId,
    ]).fulfilled(keep);
    follow(on, markRegistryItemAsPurchased, 'isPendingMarkAsPurchased', [
      'pendingItemId',
      ({ payload }) => payload.updates.lineItemId,
    ]).fulfilled(keep);

    follow(on, searchRegistries, 'isPendingSearch').fulfilled((state, page) => {
      const { results, total, limit, offset } = page;
      const { ids, entries } = byId(results);
      const isFirst = offset === 0;
      state.searchResultIds = isFirst ? ids : [...new Set([...state.searchResultIds, ...ids])];
      state.searchResults = isFirst ? entries : { ...state.searchResults, ...entries };
      state.searchMetadata = { total, limit, offset, hasMore: offset + results.length < total };
    });
  }),
});

export const { clearSearchResults } = slice.actions;
export const registryReducer = slice.reducer;
