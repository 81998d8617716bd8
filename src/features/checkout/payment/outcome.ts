import type { PaymentAction } from '@/platform/payments';

/** What has come of a payment. */
export type PaymentOutcome =
  | { status: 'placed' }
  /** The payment sheet has to send the shopper on, to another page or app. */
  | { status: 'redirected'; action: PaymentAction }
  /** The shopper went back. */
  | { status: 'cancelled' }
  /** The reason is for the shopper; without one it is told elsewhere. */
  | { status: 'failed'; reason?: string };
