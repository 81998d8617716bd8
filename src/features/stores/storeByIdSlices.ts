/*
 * Holds the details of a single store in two independent slices of the same shape. Each follows
 * its own operation, so loading a store for pickup doesn't replace the details, progress or error
 * of the other slice.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { capitalizeFirstLetterOfEachWord } from '@/core/text/capitalize';
import { StringUtility } from '@/core/text/StringUtility';
import type { StoreDetailsModel } from './models';
import { getStoreById, getStoreByIdForBOPIS } from './operations';

interface StoreByIdState {
  error: HttpErrorResponseModel | null;
  isPending: boolean;
  storeDetails: StoreDetailsModel | null;
}

/**
 * Both slices can start from this one object, because Redux Toolkit reducers produce new state
 * instead of changing it.
 */
const initialState: StoreByIdState = { error: null, isPending: false, storeDetails: null };

declare module '@/core/store/state' {
  interface RootState {
    storeById: StoreByIdState;
    storeByIdForBOPIS: StoreByIdState;
  }
}

export const storeByIdReducer = createSlice({
  name: 'storeById',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    // The name and phone number are formatted once, on arrival. They come after the spread, so
    // they replace the raw values.
    on(getStoreById, { pending: 'isPending', error: 'error' }).fulfilled((state, details) => {
      state.storeDetails = {
        ...details,
        name: capitalizeFirstLetterOfEachWord(details.name),
        phone: StringUtility.formatPhoneNumber(details.phone),
      };
    });
  }),
}).reducer;

export const storeByIdForBOPISReducer = createSlice({
  name: 'storeByIdForBOPIS',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    // Unlike the reaction above, this one keeps the name and phone number as they arrive.
    on(getStoreByIdForBOPIS, { pending: 'isPending', error: 'error' }).fulfilled(
      (state, details) => {
        state.storeDetails = details;
      },
    );
  }),
}).reducer;
