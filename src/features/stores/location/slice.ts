/*
 * Holds what is known about the phone's location, the permission to read it and a postal code set
 * separately. The three are updated independently, so a location can outlive the permission it was
 * read with.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type RecordOf, record } from '@/core/records/record';
import type { LocationPermission } from '@/platform/location';

/** The location of the phone. */
export const LocationModel = record({
  city: '',
  country: '',
  countryCode: '',
  latitude: 0,
  longitude: 0,
  name: '',
  postalCode: '',
  region: '',
  street: '',
  subregion: '',
  timezone: '',
});
export type LocationModel = RecordOf<typeof LocationModel>;

interface LocationState {
  customPostalCode: string | null;
  location: LocationModel | null;
  /**
   * Null before the first check and after a check that failed, so it doesn't mean denied.
   */
  permissions: LocationPermission | null;
}

const initialState: LocationState = { customPostalCode: null, location: null, permissions: null };

/**
 * Adds the slice to the type of the whole state. This has no effect at run time: the reducer must
 * also be registered under the key "location".
 */
declare module '@/core/store/state' {
  interface RootState {
    location: LocationState;
  }
}

const slice = createSlice({
  name: 'location',
  initialState,
  reducers: {
    updateLocationPermissions(state, { payload }: PayloadAction<LocationPermission | null>) {
      state.permissions = payload;
    },
    updateLocation(state, { payload }: PayloadAction<LocationModel | null>) {
      state.location = payload;
    },
    updateCustomPostalCode(state, { payload }: PayloadAction<string | null>) {
      state.customPostalCode = payload;
    },
  },
});

export const { updateLocationPermissions, updateLocation, updateCustomPostalCode } = slice.actions;
export const locationReducer = slice.reducer;
