import { toCents } from '@/core/format/money';

const MAX_AMOUNT = 999_999;

/** Converts typed text to dollars and cents. Returns NaN if it contains no number. */
export const typedAmount = (text: string): number =>
  toCents(Number.parseFloat(text.replaceAll(',', ''))) / 100;

/** The error message for an amount that is too high; otherwise empty. */
export function amountError(amount: number, balance = MAX_AMOUNT): string {
  if (amount > MAX_AMOUNT) return 'Payment amount is too large. Cannot exceed $999,999.';
  return amount > balance ? 'Payment amount cannot exceed total card balance.' : '';
}
