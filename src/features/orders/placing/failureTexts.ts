import { reasonOf } from '@/core/errors/reason';
import { type HttpErrorResponseModel, isWebPage } from '@/core/errors/requestError';
import type { FollowedOperation } from '@/core/errors/slice';
import type { RootState } from '@/core/store/state';

/**
 * Parts of messages that the service only sends if it has placed no order. With any other message here,
 * shoppers could pay twice.
 */
const PAYMENT_FAILURES = [
  'Processor Declined',
  'payment_method_nonce',
  'Payment Transaction failed',
  '(Bad Request)',
];

export const isPaymentFailure = (message: string): boolean =>
  PAYMENT_FAILURES.some((failure) => message.includes(failure));

/** Returns the server's message, or a friendlier one if the payment failed. */
export function paymentErrorText(message: string): string {
  if (isPaymentFailure(message)) {
    return "Error: We're sorry that your order could not be placed. This is likely due to an issue with payment. Please double check all payment information or try a different form of payment and resubmit. If you have further questions, please contact us by phone or email.";
  }
  return message;
}

/** The message for a shopper whose order wasn't placed. */
export function submitOrderFormatter({ messageFromData: message }: HttpErrorResponseModel): string {
  const text = paymentErrorText(message);
  return text.includes("Invalid customer info 'email' address.")
    ? 'Invalid email address on order'
    : text;
}

/** The message for a shopper when an operation fails. */
export function formatError(
  error: HttpErrorResponseModel | null | undefined,
  operation: FollowedOperation,
): string | null {
  if (!error) return null;
  if (operation === 'submitOrder') return submitOrderFormatter(error);
  const answer = error.raw?.data;
  const isMessage = typeof answer === 'string' && answer !== '' && !isWebPage(answer);
  if (operation === 'finalizePayPalPayment' && isMessage) return answer;
  return reasonOf(error) || null;
}

export const selectError = (state: RootState, operation: FollowedOperation): string | null =>
  formatError(state.errors.errors[operation], operation);
