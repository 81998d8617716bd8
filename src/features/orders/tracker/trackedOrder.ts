import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { selectStoreIds } from '@/features/stores/data/selectors';
import {
  selectIsStoreOpenById,
  selectStoreHoursByIdString,
} from '@/features/stores/hours/selectors';
import { type OrderDisplay, selectOrderDetails } from '../details/selectors';
import { selectStoreIdByOrderNumber } from './pickupStore';

/** An order that is to be collected, with all that the tracker has to know of it. */
export interface TrackedOrder {
  orderNumber: string;
  /** Without an `id` until it has been read. */
  order: OrderDisplay;
  /** Empty while it isn't known where the order waits. */
  storeId: string;
  /** Today's, in words; null while they are unknown. */
  storeHours: string | null;
  /** False also while the hours are unknown. */
  isStoreOpen: boolean;
  /** Whether `isStoreOpen` can be relied on. */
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
