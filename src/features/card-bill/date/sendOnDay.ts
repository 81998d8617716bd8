import { dayAsSent, getFormattedDate } from '@/core/dates/format';
import { confirm } from '@/ui/sheets/confirm';
import type { CardPayment } from '../api';

/**
 * Sends a payment with the date that the shopper has seen. If that date has passed, for example
 * when "Today" was chosen before midnight, the payment can only be made today. Then the shopper has
 * to confirm it.
 */
export function sendOnDay(payment: CardPayment, send: (payment: CardPayment) => void): void {
  const now = new Date();
  const today = dayAsSent(now);
  if (payment.effectiveDate >= today) {
    send(payment);
    return;
  }
  confirm(
    'Your payment date has passed',
    `The payment would now be made today, ${getFormattedDate(now, 'MMMM D')}.`,
    'Submit',
    () => sendOnDay({ ...payment, effectiveDate: today }, send),
  );
}
