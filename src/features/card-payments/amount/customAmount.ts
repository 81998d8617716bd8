import { toCents } from '@/core/format/money';

const MOST = 999_999;

/** Dollars and cents; not a number until a digit is typed. */
export const typedAmount = (text: string): number =>
  toCents(Number.parseFloat(text.replaceAll(',', ''))) / 100;

/** Why an amount can't be paid, if it is too much. */
export function excessOf(amount: number, balance = MOST): string {
  if (amount > MOST) return 'Payment amount is too large. Cannot exceed $999,999.';
  return amount > balance ? 'Payment amount cannot exceed total card balance.' : '';
}
