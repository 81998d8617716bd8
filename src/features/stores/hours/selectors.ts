import { createSelector } from '@reduxjs/toolkit';
import { compareTime, createDayMapping, getCurrentDayAndTime } from '@/core/format/times';
import type { RootState } from '@/core/store/state';
import { selectMyStore, selectStoreId } from '../data/selectors';
import { computeStoreHours } from './computeStoreHours';
import { closingSoon, hoursText, isOpenNow } from './openingHours';

const hoursOf = (state: RootState, storeId: string) => state.stores.storeHours[storeId];

export const selectSelectedStoreHours = (state: RootState) =>
  hoursOf(state, selectStoreId(state)) ?? null;

export const selectStoreHoursByIdString = (state: RootState, storeId: string) =>
  hoursText(hoursOf(state, storeId));

export const selectSelectedStoreHoursString = (state: RootState) =>
  selectStoreHoursByIdString(state, selectStoreId(state));

export const selectIsStoreOpenById = (state: RootState, storeId: string) =>
  isOpenNow(hoursOf(state, storeId));

export const selectShouldShowClosingSoonWarning = createSelector(hoursOf, (hours) =>
  closingSoon(hours),
);

// Selectors over a store's details, which keep weekday, Saturday and Sunday times.
const selectDetails = (state: RootState) => state.storeById.storeDetails;

export const selectStoreDetailsById = (state: RootState) => {
  const details = selectDetails(state);
  return details?.id === selectStoreId(state) ? details : selectMyStore(state);
};

export const selectStoreDetailsArePending = (state: RootState) =>
  !selectDetails(state) && state.storeById.isPending;

export const selectIsPendingStoreHours = (state: RootState) => state.storeById.isPending;

export const selectStoreHasSecondAddress = (state: RootState) =>
  Boolean(selectDetails(state)?.address2);

export const fullAddress = (
  store: { address1?: string; city?: string; stateCode?: string; zip?: string } = {},
): string => {
  const { address1 = '', city = '', stateCode = '', zip = '' } = store;
  return `${address1} ${city}, ${stateCode} ${zip}`;
};

export const selectStoreFullAddress = (state: RootState) =>
  `${fullAddress(selectDetails(state) ?? undefined)} `;

export const selectStoreHours = createSelector(selectDetails, (details) => {
  const { currentDay, currentTime } = getCurrentDayAndTime();
  return computeStoreHours(details, currentDay, currentTime);
});

export const selectIsStoreOpen = createSelector(selectDetails, (details) => {
  if (!details) return false;
  const { currentDay, currentTime } = getCurrentDayAndTime();
  const today = createDayMapping(details)[currentDay];
  return (
    Boolean(today?.openTime) &&
    compareTime(currentTime, today?.openTime ?? '', today?.closeTime ?? '')
  );
});

export const selectStoreCurbsidePhoneNumber = (state: RootState) =>
  state.storeByIdForBOPIS.storeDetails?.curbsidePhone ?? '';
