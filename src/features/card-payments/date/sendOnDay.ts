import { getFormattedDate } from '@/core/format/dates';
import { confirm } from '@/ui/sheets/confirm';
import type { CardPayment } from '../api';
import { DAY_AS_SENT } from './day';

/**
 * Sends a payment on the day that the shopper has seen. If that day has passed, as "Today" does at
 * midnight, the payment can only be made today, and the shopper is asked first.
 */
export function sendOnDay(payment: CardPayment, send: (payment: CardPayment) => void): void {
  const now = new Date();
  const today = getFormattedDate(now, DAY_AS_SENT);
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
