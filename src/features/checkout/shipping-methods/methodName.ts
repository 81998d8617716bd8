import { FormatUtility } from '@/core/format/money';
import { capitalizeFirstLetterOfEachWord } from '@/core/text/capitalize';

/** Shows "two-day" as "Two Day". */
export const shippingMethodName = (name = ''): string =>
  capitalizeFirstLetterOfEachWord(name.replace('-', ' '));

/** The price and the delivery dates of a shipping method, for screen readers. */
export const spokenDetails = (price?: number | null, dates?: string | null): string =>
  [price === 0 ? 'Free' : FormatUtility.toCurrency(price), dates].filter(Boolean).join(', ');
