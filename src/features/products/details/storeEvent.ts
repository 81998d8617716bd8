/*
 * Gathers the fields of a store event and works out whether its tickets are on sale. The first
 * availability date is used twice: formatted for display, and compared with the current time.
 */
import { createSelector } from '@reduxjs/toolkit';
import { formatOnRetailersClock } from '@/core/dates/format';
import { timeSince } from '@/core/dates/today';
import type { RootState } from '@/core/store/state';
import { selectProductDetails } from './selectors';

const ticketDate = (state: RootState, productId: string) =>
  selectProductDetails(state, productId)?.eventTicketAvailabilityDate?.[0];

/**
 * Reads the clock as an input of the memoized selector, so a passed date is noticed when the
 * inputs next run. Inside the result function it would be read only after the details or date
 * changed. The exact moment of the date already counts as on sale.
 */
const isOnSale = (state: RootState, productId: string) =>
  timeSince(ticketDate(state, productId), 'millisecond') >= 0;

/** The details of a store event that is sold as a product. */
export const selectStoreEventDetails = createSelector(
  selectProductDetails,
  ticketDate,
  isOnSale,
  (details, date, eventTicketIsAvailable) => ({
    isEvent: details?.isEvent ?? false,
    eventDate: details?.eventDate,
    eventLocation: details?.eventLocation,
    eventPhone: details?.eventPhone ?? '',
    eventStore: details?.eventStore,
    eventDetails: details?.eventDetails,
    eventTicketAvailabilityDate: date ? formatOnRetailersClock(date) : null,
    eventTicketIsAvailable,
  }),
);
