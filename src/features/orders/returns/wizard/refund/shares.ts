import { sumAmounts } from '@/core/format/money';
import type { ReturnPayment } from '../../models';

export const isGiftCard = ({ paymentMethod }: ReturnPayment): boolean =>
  /gift/i.test(paymentMethod);

/** `payment` may include a number, which isn't shown for gift certificates. */
export const paymentName = (payment: string): string =>
  /gift_certificate/i.test(payment) ? 'QUORVEL Gift Card' : payment;

/** Refunds go to the cards that paid. If a gift card also paid, the whole refund is a gift card. */
export const hasCardChoice = (payments: readonly ReturnPayment[]): boolean =>
  payments.length > 0 && !payments.some(isGiftCard);

/**
 * Splits a refund between the payments. None gets back more than it paid, and cards come before
 * gift cards.
 */
export function sharesOf(payments: readonly ReturnPayment[], refund: number) {
  let left = refund;
  const shares = new Map<ReturnPayment, number>();
  const giftCards = payments.filter(isGiftCard);
  const cards = payments.filter((payment) => !isGiftCard(payment));
  for (const payment of [...cards, ...giftCards]) {
    const share = Math.min(left, payment.amount ?? 0);
    shares.set(payment, share);
    left = sumAmounts(left, -share);
  }
  return payments.map((payment) => ({ payment, amount: shares.get(payment) }));
}
