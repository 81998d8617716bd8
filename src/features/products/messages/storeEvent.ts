import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc.js';
import type { RootState } from '@/core/store/state';
import { selectProductDetails } from '../details/selectors';

dayjs.extend(utc);

/**
 * Formats a date like "Tuesday November 3, 2026 9:00 AM" in the retailer's time zone. The time zone
 * plugin of Day.js doesn't work here, because the phone's JavaScript engine can't parse the dates
 * that the plugin formats.
 */
function onRetailersClock(date: string): string | null {
  const moment = dayjs.utc(date);
  if (!moment.isValid()) return null;
  const format = new Intl.DateTimeFormat('en-US', {
    timeZone: 'America/Chicago',
    weekday: 'long',
    month: 'long',
    day: 'numeric',
    year: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  });
  const parts = format.formatToParts(moment.toDate()).map(({ type, value }) => [type, value]);
  const { weekday, month, day, year, hour, minute, dayPeriod } = Object.fromEntries(parts);
  return `${weekday} ${month} ${day}, ${year} ${hour}:${minute} ${dayPeriod}`;
}

const ticketDate = (state: RootState, productId: string) =>
  selectProductDetails(state, productId)?.eventTicketAvailabilityDate?.[0];

const isOnSale = (state: RootState, productId: string) => {
  const date = ticketDate(state, productId);
  return Boolean(date) && !dayjs.utc(date).isAfter(dayjs()) && dayjs.utc(date).isValid();
};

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
    eventTicketAvailabilityDate: date ? onRetailersClock(date) : null,
    eventTicketIsAvailable,
  }),
);
