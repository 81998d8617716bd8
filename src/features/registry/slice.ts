import { createSlice } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import { shopperChanged } from '@/core/store/shopper';
import type { RegistryModel } from './models';
import { getAccountRegistries } from './operations';

interface RegistryState {
  accountRegistries: Record<string, RegistryModel>;
  accountRegistryIds: string[];
  isPendingGetRegistries: boolean;
}

const initialState: RegistryState = {
  accountRegistries: {},
  accountRegistryIds: [],
  isPendingGetRegistries: false,
};

declare module '@/core/store/state' {
  interface RootState {
    registry: RegistryState;
  }
}

const slice = createSlice({
  name: 'registry',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    builder.addCase(shopperChanged, () => initialState);
    on(getAccountRegistries, { pending: 'isPendingGetRegistries' }).fulfilled(
      (state, registries) => {
        state.accountRegistryIds = registries.map(({ id }) => id);
        state.accountRegistries = Object.fromEntries(registries.map((one) => [one.id, one]));
      },
    );
  }),
});

export const registryReducer = slice.reducer;
