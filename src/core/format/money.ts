import { convertUTCDateToLocalDate, toReadableStringDate } from './dates';

/**
 * Whole units of an amount, halves away from zero. Fourteen digits hold any amount a shopper
 * meets and leave out the noise of binary fractions, so that 1.005 counts as half a cent.
 */
const toUnits = (amount: number, unitsInDollar: number): number =>
  Math.sign(amount) * Math.round(Number((Math.abs(amount) * unitsInDollar).toPrecision(14)));

/** An amount in whole cents: compare amounts in this form. */
export const toCents = (amount: number): number => toUnits(amount, 100);

/** The sum of amounts, exact to the cent. */
export const sumAmounts = (...amounts: number[]): number =>
  amounts.reduce((sum, amount) => sum + toCents(amount), 0) / 100;

/** Empty without an amount: what isn't known may not read as $0. */
function toCurrency(value?: number | null, withCents = true): string {
  if (typeof value !== 'number' || !Number.isFinite(value)) return '';
  const decimals = withCents ? 2 : 0;
  const units = toUnits(value, 10 ** decimals);
  const amount = (Math.abs(units) / 10 ** decimals).toFixed(decimals);
  return `${units < 0 ? '-' : ''}$${amount.replace(/\d(?=(\d{3})+(\.|$))/g, '$&,')}`;
}

export const FormatUtility = { toCurrency, toReadableStringDate, convertUTCDateToLocalDate };
