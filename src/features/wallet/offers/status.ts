import { getDateFromStringAndFormat, getFormattedDate } from '@/core/format/dates';

/** How far an offer has come, in the words that the shopper sees. */
export const OfferStatus = {
  AVAILABLE: 'Available',
  ACTIVE: 'Active',
  REDEEMED: 'Redeemed',
  EXPIRED: 'Expired',
  /** Never stored: follows from the first day. */
  UPCOMING: 'Upcoming',
} as const;

/** "Mar 5, 2025" for a day such as "03/05/2025"; empty for anything else. */
export function readableDay(day: string): string {
  const date = getDateFromStringAndFormat(day, 'M/D/YYYY');
  return Number.isNaN(date.getTime()) ? '' : getFormattedDate(date, 'MMM D, YYYY');
}

/** Whether a day such as "3/5/2025" has yet to begin on this phone. */
export const isYetToCome = (day: string): boolean =>
  Date.now() < getDateFromStringAndFormat(day, 'M/D/YYYY').getTime();

export const determineOfferStatus = <Status extends string | undefined>(
  status: Status,
  startDate: string,
) => (isYetToCome(startDate) ? OfferStatus.UPCOMING : status);

/** Whether the shopper can still use it. */
export const isUsable = (status?: string): boolean =>
  status === OfferStatus.ACTIVE || status === OfferStatus.AVAILABLE;
