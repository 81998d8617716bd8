import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import {
  selectIsStoreOpenById,
  selectStoreHoursByIdString,
} from '@/features/stores/hours/selectors';
import { selectStoreIds } from '@/features/stores/selectors';
import { type OrderDisplay, selectOrderDetails } from '../details/selectors';
import { selectStoreIdByOrderNumber } from './pickupStore';

/** An order to pick up, with everything that the tracker needs to know about its store. */
export interface TrackedOrder {
  orderNumber: string;
  /** `id` is empty until the order is loaded. */
  order: OrderDisplay;
  /** Empty if the store isn't known. */
  storeId: string;
  /** Today's opening hours as text, or null if they aren't known. */
  storeHours: string | null;
  /** Also false if the hours aren't known. See `areHoursLoaded`. */
  isStoreOpen: boolean;
  /** Whether `isStoreOpen` is reliable. */
  areHoursLoaded: boolean;
}

/** A store that isn't listed has no hours to load. */
const selectAreHoursLoaded = (state: RootState, storeId: string): boolean =>
  storeId === ''
    ? selectStoreIds(state).length > 0
    : own(state.stores.storeHours, storeId) !== undefined;

export const selectTrackedOrder = createSelector(
  (_: RootState, orderNumber: string) => orderNumber,
  selectOrderDetails,
  selectStoreIdByOrderNumber,
  (state: RootState, orderNumber: string) =>
    selectStoreHoursByIdString(state, selectStoreIdByOrderNumber(state, orderNumber)),
  (state: RootState, orderNumber: string) =>
    selectIsStoreOpenById(state, selectStoreIdByOrderNumber(state, orderNumber)),
  (state: RootState, orderNumber: string) =>
    selectAreHoursLoaded(state, selectStoreIdByOrderNumber(state, orderNumber)),
  (orderNumber, order, storeId, storeHours, isStoreOpen, areHoursLoaded): TrackedOrder => ({
    orderNumber,
    order,
    storeId,
    storeHours,
    isStoreOpen,
    areHoursLoaded,
  }),
);
