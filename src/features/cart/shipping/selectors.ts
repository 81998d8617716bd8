import { createSelector } from '@reduxjs/toolkit';
import { dateDayAdderOrSubtractor } from '@/core/dates/calendar';
import { getFormattedDate } from '@/core/dates/format';
import type { DateValue } from '@/core/dates/read';
import type { RootState } from '@/core/store/state';
import { selectCartDetails, selectIsPendingAction } from '../selectors';
import { updateRouteOnCart } from './operations';

/** "Mon. 3/8" */
const dayText = (date: DateValue | null) => getFormattedDate(date, 'ddd. M/D');

/** The chosen shipping method. */
export const selectShippingMethodToDisplay = (state: RootState) =>
  selectCartDetails(state)?.shippingMethod ?? undefined;

/** When the order arrives. If the dates aren't known, returns the method's description. */
export function selectGuaranteedDate(state: RootState): string {
  const method = selectShippingMethodToDisplay(state);
  if (!method) return '';
  const { minDeliveryDate, maxDeliveryDate, description } = method;
  if (!maxDeliveryDate) return description;
  return `Get it by ${[minDeliveryDate, maxDeliveryDate].filter(Boolean).map(dayText).join(' - ')}`;
}

const SOONEST = 4;
const LATEST = 7;

/** Like `selectGuaranteedDate`, but for a placed order, returns the usual delivery dates. */
export function selectGuaranteedCartDate(state: RootState, ordered?: DateValue): string {
  if (!ordered || !selectShippingMethodToDisplay(state)) return selectGuaranteedDate(state);
  const [soonest, latest] = [SOONEST, LATEST].map((days) =>
    dayText(dateDayAdderOrSubtractor(ordered, days)),
  );
  return `${soonest} - ${latest}`;
}

export function selectShippingMethodDeliveryDates(state: RootState): string {
  const { minDeliveryDate, maxDeliveryDate } = selectShippingMethodToDisplay(state) ?? {};
  if (!minDeliveryDate || !maxDeliveryDate) return '';
  return `Get it by ${dayText(minDeliveryDate)} - ${dayText(maxDeliveryDate)}`;
}

export const selectProductsWithShippingSurcharge = createSelector(
  selectShippingMethodToDisplay,
  (method) =>
    method?.priceLineItems.filter(
      ({ shippingCostType }) => shippingCostType.toLowerCase() === 'surcharge',
    ) ?? [],
);

// The gift message
export const selectHasGiftMessage = (state: RootState): boolean =>
  Boolean(selectCartDetails(state)?.giftMessage?.message);

const NO_MESSAGE = { message: '', recipientEmail: '' };

export const selectGiftMessageDetails = (state: RootState) =>
  selectCartDetails(state)?.giftMessage ?? NO_MESSAGE;

export const selectIsPendingRouteProtection = (state: RootState): boolean =>
  selectIsPendingAction(state, updateRouteOnCart);
