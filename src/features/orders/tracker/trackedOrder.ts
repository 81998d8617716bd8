import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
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
  /** Today's, in words; null while they are unknown, and then the store counts as closed. */
  storeHours: string | null;
  isStoreOpen: boolean;
}

export const selectTrackedOrder = createSelector(
  (_: RootState, orderNumber: string) => orderNumber,
  selectOrderDetails,
  selectStoreIdByOrderNumber,
  (state: RootState, orderNumber: string) =>
    selectStoreHoursByIdString(state, selectStoreIdByOrderNumber(state, orderNumber)),
  (state: RootState, orderNumber: string) =>
    selectIsStoreOpenById(state, selectStoreIdByOrderNumber(state, orderNumber)),
  (orderNumber, order, storeId, storeHours, isStoreOpen): TrackedOrder => ({
    orderNumber,
    order,
    storeId,
    storeHours,
    isStoreOpen,
  }),
);
