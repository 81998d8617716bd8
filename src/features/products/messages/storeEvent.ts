import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import type { RootState } from '@/core/store/state';
import { selectProductDetails } from '../details/selectors';

dayjs.extend(utc);
dayjs.extend(timezone);

const RETAILERS_TIME_ZONE = 'America/Chicago';

const ticketDate = (state: RootState, productId: string) =>
  selectProductDetails(state, productId)?.eventTicketAvailabilityDate?.[0];

const isOnSale = (state: RootState, productId: string) => {
  const date = ticketDate(state, productId);
  return Boolean(date) && !dayjs.utc(date).isAfter(dayjs()) && dayjs.utc(date).isValid();
};

/** A store event that is sold as a product. */
export const selectStoreEventDetails = createSelector(
  selectProductDetails,
  isOnSale,
  (details, eventTicketIsAvailable) => {
    const date = details?.eventTicketAvailabilityDate?.[0];
    return {
      isEvent: details?.isEvent ?? false,
      eventDate: details?.eventDate,
      eventLocation: details?.eventLocation,
      eventPhone: details?.eventPhone ?? '',
      eventStore: details?.eventStore,
      eventDetails: details?.eventDetails,
      /** "Invalid Date" when the server's date can't be read. */
      eventTicketAvailabilityDate: date
        ? dayjs.utc(date).tz(RETAILERS_TIME_ZONE).format('dddd MMMM D, YYYY h:mm A')
        : null,
      eventTicketIsAvailable,
    };
  },
);
