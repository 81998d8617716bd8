import { toReadableStringDate } from '@/core/dates/format';
import { convertUTCDateToLocalDate } from '@/core/dates/read';

/**
 * Converts dollars to whole units such as cents. Halves are rounded away from zero. `toPrecision`
 * first removes floating-point errors: 1.005 * 100 is slightly less than 100.5, but must round up.
 */
const toUnits = (amount: number, unitsPerDollar: number): number =>
  Math.sign(amount) * Math.round(Number((Math.abs(amount) * unitsPerDollar).toPrecision(14)));

/** Converts dollars to whole cents. Compare amounts in cents to avoid floating-point errors. */
export const toCents = (amount: number): number => toUnits(amount, 100);

/** The sum of amounts, exact to the cent. */
export const sumAmounts = (...amounts: number[]): number =>
  amounts.reduce((sum, amount) => sum + toCents(amount), 0) / 100;

/** Returns an empty string if the amount is unknown, so that it isn't shown as $0. */
function toCurrency(value?: number | null, withCents = true): string {
  if (typeof value !== 'number' || !Number.isFinite(value)) return '';
  const decimals = withCents ? 2 : 0;
  const units = toUnits(value, 10 ** decimals);
  const amount = (Math.abs(units) / 10 ** decimals).toFixed(decimals);
  return `${units < 0 ? '-' : ''}$${amount.replace(/\d(?=(\d{3})+(\.|$))/g, '$&,')}`;
}

/** Converts "$1,234.50" to 1234.5. Returns NaN if the text contains no number. */
export const dollarsIn = (text: string): number => Number.parseFloat(text.replace(/[^\d.]/g, ''));

export const FormatUtility = { toCurrency, toReadableStringDate, convertUTCDateToLocalDate };
