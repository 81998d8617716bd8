import { getFormattedDate } from '@/core/dates/format';
import { getDateFromStringAndFormat } from '@/core/dates/read';

/** The status of an offer, as shown to the shopper. */
export const OfferStatus = {
  AVAILABLE: 'Available',
  ACTIVE: 'Active',
  REDEEMED: 'Redeemed',
  EXPIRED: 'Expired',
  /** Never sent by the server, but derived from the start date. */
  UPCOMING: 'Upcoming',
} as const;

/** Converts "03/05/2025" to "Mar 5, 2025". Returns an empty string for anything else. */
export function readableDay(day: string): string {
  const date = getDateFromStringAndFormat(day, 'M/D/YYYY');
  return Number.isNaN(date.getTime()) ? '' : getFormattedDate(date, 'MMM D, YYYY');
}

/** Whether a date such as "3/5/2025" is in the future, in the phone's time zone. */
export const isYetToCome = (day: string): boolean =>
  Date.now() < getDateFromStringAndFormat(day, 'M/D/YYYY').getTime();

export const determineOfferStatus = <Status extends string | undefined>(
  status: Status,
  startDate: string,
) => (isYetToCome(startDate) ? OfferStatus.UPCOMING : status);

export const isUsable = (status?: string): boolean =>
  status === OfferStatus.ACTIVE || status === OfferStatus.AVAILABLE;
