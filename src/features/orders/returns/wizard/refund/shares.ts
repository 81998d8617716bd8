import { sumAmounts } from '@/core/format/money';
import type { ReturnPayment } from '../../models';

export const isGiftCard = ({ paymentMethod }: ReturnPayment): boolean =>
  /gift/i.test(paymentMethod);

/** A payment in words, with or without its number. That of a gift certificate isn't shown. */
export const paymentName = (payment: string): string =>
  /gift_certificate/i.test(payment) ? 'QUORVEL Gift Card' : payment;

/** Money goes back to a card that has paid. Who has also paid with gift cards gets a gift card. */
export const hasCardChoice = (payments: readonly ReturnPayment[]): boolean =>
  payments.length > 0 && !payments.some(isGiftCard);

/** What each payment gets back: no more than it has paid, and cards before gift cards. */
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
