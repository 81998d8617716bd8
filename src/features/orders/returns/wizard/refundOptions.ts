import { sumAmounts } from '@/core/format/money';
import type { ReturnPayment } from '../models';

export const isGiftCard = ({ paymentMethod }: ReturnPayment): boolean =>
  /gift/i.test(paymentMethod);

export const paymentName = ({ paymentMethod }: ReturnPayment): string =>
  /gift_certificate/i.test(paymentMethod) ? 'QUORVEL Gift Card' : paymentMethod;

/** Money goes back to a card that has paid. Who has also paid with gift cards gets a gift card. */
export const hasCardChoice = (payments: readonly ReturnPayment[]): boolean =>
  payments.length > 0 && !payments.some(isGiftCard);

/** What each payment gets back of a refund that is more than one card has paid. */
export function sharesOf(payments: readonly ReturnPayment[], refund: number) {
  const onCards = payments.filter((payment) => !isGiftCard(payment));
  const rest = sumAmounts(refund, ...onCards.map(({ amount }) => -(amount ?? 0)));
  return payments.map((payment) => ({
    payment,
    amount: isGiftCard(payment) ? rest : payment.amount,
  }));
}
