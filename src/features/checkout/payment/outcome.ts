import { doubtOf } from '@/api/http/lostAnswer';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { ORDER_IN_DOUBT } from '@/features/orders/placing/lostOrder';
import type { PaymentResult } from '@/features/orders/placing/paymentResult';
import type { PaymentAction } from '@/platform/payments';

/** What has come of a payment. */
export type PaymentOutcome =
  /** With the order, unless the store has it already or the money is still on its way. */
  | { status: 'placed'; order?: PaymentResult }
  /** The payment sheet has to send the shopper on, to another page or app. */
  | { status: 'redirected'; action: PaymentAction }
  /** The shopper went back. */
  | { status: 'cancelled' }
  /** Nobody can tell yet whether the order stands. The page says so. */
  | { status: 'in doubt' }
  /** The reason is for the shopper; without one it is told elsewhere. */
  | { status: 'failed'; reason?: string };

/** What has come of a payment whose request has failed. */
export const failureOf = (error?: HttpErrorResponseModel, reason?: string): PaymentOutcome =>
  doubtOf(error) ? { status: 'in doubt' } : { status: 'failed', reason };

/** What is told of a payment when the phone's session has become another one meanwhile. */
export function outcomeForOthers(outcome: PaymentOutcome): PaymentOutcome {
  if (outcome.status === 'redirected' || outcome.status === 'cancelled') {
    return { status: 'cancelled' };
  }
  return { status: 'failed', reason: ORDER_IN_DOUBT, ...('reason' in outcome && outcome) };
}
