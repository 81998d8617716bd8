/*
 * Reports a payment method that couldn't be added, with the error message and the HTTP status in
 * one text.
 */
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { sendEvent } from '@/core/reports/events';

export function addPaymentErrorEvent(error: HttpErrorResponseModel): void {
  sendEvent('addPaymentErrorEvent', () => ({
    event: 'add_payment_error',
    error_message: `${error.messageFromData} -- ${error.raw?.status}`,
  }));
}
