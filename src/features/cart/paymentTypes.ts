// These values are stored on the phone and sent to the server, so they must not change.

export const PaymentTypeEnum = {
  UNKNOWN: 'Unknown',
  CREDIT_CARD: 'CreditCard',
  PAY_PAL: 'PayPal',
  APPLE_PAY: 'ApplePay',
  GOOGLE_PAY: 'GooglePay',
  SLICE: 'Slice',
  GIFTCARD: 'Giftcard',
} as const;
export type PaymentTypeEnum = (typeof PaymentTypeEnum)[keyof typeof PaymentTypeEnum];
