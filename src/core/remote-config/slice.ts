/*
 * Holds the remote configuration in the store, starting from `RemoteConfigDefaults` until
 * `setConfig` puts another in its place.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RemoteConfigDefaults, type RemoteConfiguration } from './defaults';

interface RemoteConfigState {
  config: RemoteConfiguration;
}

const initialState: RemoteConfigState = { config: RemoteConfigDefaults };

const slice = createSlice({
  name: 'remoteConfig',
  initialState,
  reducers: {
    setConfig(state, { payload }: PayloadAction<RemoteConfiguration>) {
      // Replaces the whole object. Nothing is merged with the defaults, so the payload must be
      // complete.
      state.config = payload;
    },
  },
});

export const { setConfig } = slice.actions;
export const remoteConfigReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    remoteConfig: RemoteConfigState;
  }
}
