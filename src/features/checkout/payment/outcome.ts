/** What has come of a payment. */
export type PaymentOutcome =
  | { status: 'placed' }
  /** The shopper is on the way to another page or app. */
  | { status: 'waiting' }
  /** The shopper went back. */
  | { status: 'cancelled' }
  /** The reason is for the shopper; without one it is told elsewhere. */
  | { status: 'failed'; reason?: string };
