/*
 * Keeps the address book in the store as a list of IDs, which holds the order, and a record of the
 * addresses by ID. A successful load replaces both. A successful change applies its own result at
 * once and marks the book as not loaded, so the next load settles order and content. Errors and
 * operations in flight are tracked in the same way for all five operations.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { AddressModel } from './models';
import {
  addAddress,
  deleteAddress,
  getAddresses,
  setAddressPrimary,
  updateAddress,
} from './operations';

interface Book {
  /** The primary address first, then the others in the server's order. */
  ids: string[];
  entities: Record<string, AddressModel>;
}

interface AddressesState extends Book {
  /** The address book is loaded. False again after a change, until the book has been reloaded. */
  hasGottenAddresses: boolean;
  /** The types of the operations in flight. */
  isPending: string[];
  error: HttpErrorResponseModel | null;
}

const initialState: AddressesState = {
  ids: [],
  entities: {},
  hasGottenAddresses: false,
  isPending: [],
  error: null,
};

/**
 * If the server sends A, B and C and only B is primary, the IDs become B, A, C. An empty list
 * gives an empty book.
 */
const bookOf = (addresses: AddressModel[]): Book => ({
  ids: [
    ...addresses.filter(({ primary }) => primary),
    ...addresses.filter(({ primary }) => !primary),
  ].map(({ addressId }) => addressId),
  entities: Object.fromEntries(addresses.map((address) => [address.addressId, address])),
});

const slice = createSlice({
  name: 'addresses',
  initialState,
  reducers: {
    /** Keeps the error if the address book is missing, which would otherwise look empty. */
    clearAddressesError(state) {
      if (state.hasGottenAddresses) state.error = null;
    },
  },
  extraReducers: reactions((on, builder) => {
    // Everything but `isPending` is reset, since requests of the previous shopper can still be in
    // flight.
    onShopperForgotten(builder, {
      userState: ({ isPending }) => ({ ...initialState, isPending }),
    });

    for (const operation of [
      getAddresses,
      updateAddress,
      setAddressPrimary,
      addAddress,
      deleteAddress,
    ]) {
      on(operation, { pending: 'isPending' })
        .fulfilled((state) => {
          // A success also clears the error that a different operation left behind.
          state.error = null;
        })
        .rejected((state, error) => {
          state.error = error ?? null;
        });
    }

    on(getAddresses)
      .fulfilled((state, addresses) => {
        // Only the book and its flag are overwritten. `error` and `isPending` keep their values.
        Object.assign(state, bookOf(addresses), { hasGottenAddresses: true });
      })
      .rejected((state) => {
        // The addresses from an earlier load stay in the state. Only the flag shows that they may
        // be out of date.
        state.hasGottenAddresses = false;
      });
    on(setAddressPrimary).fulfilled((state, address) => {
      // Clears the old mark before the new address is stored, so that two addresses don't both
      // count as primary. The order of the IDs changes only with the next load.
      for (const id of state.ids) {
        const other = state.entities[id];
        if (other) other.primary = false;
      }
      state.entities[address.addressId] = address;
      state.hasGottenAddresses = false;
    });
    on(addAddress).fulfilled((state, address) => {
      // This must run before the flag is cleared below. If the book isn't loaded, the address is
      // stored by ID but not listed.
      if (state.hasGottenAddresses) state.ids.push(address.addressId);
      state.entities[address.addressId] = address;
      state.hasGottenAddresses = false;
    });
    on(updateAddress).fulfilled((state, address) => {
      state.entities[address.addressId] = address;
      state.hasGottenAddresses = false;
    });
    on(deleteAddress).fulfilled((state, addressId) => {
      state.ids = state.ids.filter((id) => id !== addressId);
      delete state.entities[addressId];
      state.hasGottenAddresses = false;
    });
  }),
});

export const { clearAddressesError } = slice.actions;
export const addressesReducer = slice.reducer;

/**
 * Adds the type of this state to `RootState`, which selectors rely on. It has no effect at
 * runtime, so it doesn't register the reducer.
 */
declare module '@/core/store/state' {
  interface RootState {
    addresses: AddressesState;
  }
}
