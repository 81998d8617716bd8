import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { isOrderInDoubt, ORDER_IN_DOUBT } from '@/features/orders/placing/lostOrder';
import type { PaymentResult } from '@/features/orders/placing/paymentResult';
import type { PaymentAction } from '@/platform/services/payments';

/** The result of a payment. */
export type PaymentOutcome =
  /** `order` is missing if the store already has it, or if the payment is still pending. */
  | { status: 'placed'; order?: PaymentResult }
  /** The payment sheet has to open another page or app. */
  | { status: 'redirected'; action: PaymentAction }
  /** The shopper cancelled the payment. */
  | { status: 'cancelled' }
  /** The order isn't the one that the shopper saw. `change` is a message for the shopper. */
  | { status: 'changed'; change: string }
  /** It isn't known yet whether the order was placed. The page says so. */
  | { status: 'in doubt' }
  /** `reason` is a message for the shopper. Without it, the error is shown elsewhere. */
  | { status: 'failed'; reason?: string };

/** The outcome of a payment after a failed request. */
export const failureOf = (error?: HttpErrorResponseModel, reason?: string): PaymentOutcome =>
  isOrderInDoubt(error) ? { status: 'in doubt' } : { status: 'failed', reason };

export const SESSION_ENDED = 'Your order wasn’t placed, because your session has ended.';

/** What to show if another shopper's session has started in the meantime. */
export function outcomeForNextShopper(outcome: PaymentOutcome): PaymentOutcome {
  if (outcome.status === 'failed') {
    return { status: 'failed', reason: outcome.reason ?? SESSION_ENDED };
  }
  const isUnpaid = ['redirected', 'cancelled', 'changed'].includes(outcome.status);
  return isUnpaid ? { status: 'cancelled' } : { status: 'failed', reason: ORDER_IN_DOUBT };
}
