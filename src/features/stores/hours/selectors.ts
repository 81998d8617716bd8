/*
 * Answers questions about opening hours from two parts of the state. Weekly hours are kept by
 * store id and go through the functions in `openingHours`, which read the clock themselves; the
 * details of a single store go through `computeStoreHours`, with day and time passed in.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getCurrentDayAndTime } from '@/core/dates/times';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { selectStoreId } from '../selectors';
import { computeStoreHours } from './computeStoreHours';
import { closingSoonMessage, hoursText, isOpenNow } from './openingHours';

const hoursOf = (state: RootState, storeId: string) => own(state.stores.storeHours, storeId);

/**
 * Turns hours that haven't been loaded into null.
 */
export const selectSelectedStoreHours = (state: RootState) =>
  hoursOf(state, selectStoreId(state)) ?? null;

export const selectStoreHoursByIdString = (state: RootState, storeId: string) =>
  hoursText(hoursOf(state, storeId));

export const selectSelectedStoreHoursString = (state: RootState) =>
  selectStoreHoursByIdString(state, selectStoreId(state));

export const selectIsStoreOpenById = (state: RootState, storeId: string) =>
  isOpenNow(hoursOf(state, storeId));

/**
 * The message is the memoized input, so the same object is returned while the text stays the same.
 */
export const selectShouldShowClosingSoonWarning = createSelector(
  (state: RootState, storeId: string) => closingSoonMessage(hoursOf(state, storeId)),
  (message) => ({ shouldShow: message !== '', message }),
);

/**
 * The inputs follow the parameter order of `computeStoreHours`: details, day, time.
 */
export const selectStoreHours = createSelector(
  (state: RootState) => state.storeById.storeDetails,
  () => getCurrentDayAndTime().currentDay,
  () => getCurrentDayAndTime().currentTime,
  computeStoreHours,
);

/**
 * Without details, the store counts as closed.
 */
export const selectIsStoreOpen = (state: RootState): boolean =>
  selectStoreHours(state)?.isOpen ?? false;

export const selectIsPendingStoreHours = (state: RootState) => state.storeById.isPending;
