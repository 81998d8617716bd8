/*
 * Counts opened products and categories under the id of the customer who is signed in. The session
 * operations set that id, and the start of a product request or a selected category then raises a
 * counter through the same helper. Without an id nothing is counted, so a session has to come
 * before the activity. Changing customers leaves the earlier customer's counts in place.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { authThirdPartyCustomer, emailAuthCustomer } from '@/api/auth/operations';
import { authRefreshCustomer } from '@/api/auth/refresh';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import { getProduct } from '../record/operations';

interface Counters {
  productId: Record<string, number>;
  catalog: Record<string, number>;
  search: { query: Record<string, number>; refinements: Record<string, number> };
}

interface ActivityLogState {
  /** The customer whose activity is being counted; null until a customer has signed in. */
  customerId: string | null;
  /**
   * The keys are customer ids.
   */
  activityLog: Record<string, Counters>;
}

const initialState: ActivityLogState = { customerId: null, activityLog: {} };

/**
 * Adds this slice's part to the type of the whole state, which is declared in another module.
 */
declare module '@/core/store/state' {
  interface RootState {
    activityLog: ActivityLogState;
  }
}

/**
 * Changes the draft in place and returns nothing, so reducers can return its result without
 * replacing the state.
 */
function count(state: ActivityLogState, kind: 'productId' | 'catalog', key: string) {
  if (!state.customerId) return;
  state.activityLog[state.customerId] ??= {
    productId: {},
    catalog: {},
    search: { query: {}, refinements: {} },
  };
  // Product and category ids can be the same as an inherited property name such as "constructor",
  // so only the object's own keys are read. A first visit gives 0 + 1 = 1, the next 1 + 1 = 2.
  const counts = own(state.activityLog, state.customerId)?.[kind];
  if (counts) counts[key] = (own(counts, key) ?? 0) + 1;
}

const SESSIONS = [emailAuthCustomer, authThirdPartyCustomer, authRefreshCustomer];

/** Counts how often each customer on this phone has opened products and categories. */
const slice = createSlice({
  name: 'activityLog',
  initialState,
  reducers: {
    cataglogItemSelected: (state, { payload }: PayloadAction<string>) =>
      count(state, 'catalog', payload),
    /** Call this with the id of a customer whose account was deleted. */
    forgetActivity(state, { payload }: PayloadAction<string>) {
      delete state.activityLog[payload];
      // If the id stayed, the next opened product would create a new entry for the deleted
      // account.
      state.customerId = null;
    },
  },
  extraReducers: reactions((on) => {
    for (const operation of SESSIONS) {
      on(operation).fulfilled((state, session) => {
        // A session without a customer id, or with an empty one, stops the counting until the next
        // sign-in.
        state.customerId = session?.customerId || null;
      });
    }
    // Counted when the request starts, so a product that fails to load counts as well.
    on(getProduct).pending((state, { payload }) => count(state, 'productId', payload.id));
  }),
});

export const { cataglogItemSelected, forgetActivity } = slice.actions;
export const activityLogReducer = slice.reducer;
