import type { ImageSourcePropType } from 'react-native';
import { ImageAssets } from '@/core/images/bundled';

interface PaymentKind {
  label: string;
  /** Its type in orders. */
  inOrder: string;
  /** Its type in the payment sheet, if the sheet offers it. */
  inSheet?: string;
  logo?: ImageSourcePropType;
}

const { applePayLogo, googlePayLogo, payPalLogo } = ImageAssets;

/** The kinds of payment methods, in the order in which the payment sheet offers them to guests. */
export const PAYMENT_KINDS: PaymentKind[] = [
  { label: 'Credit Card', inOrder: 'CREDIT_CARD', inSheet: 'scheme' },
  { label: 'Apple Pay', inOrder: 'ADYEN_APPLEPAY', inSheet: 'applepay', logo: applePayLogo },
  { label: 'Google Pay', inOrder: 'ADYEN_GOOGLEPAY', inSheet: 'googlepay', logo: googlePayLogo },
  { label: 'PayPal', inOrder: 'PayPal', inSheet: 'paypal', logo: payPalLogo },
  { label: 'Gift Card', inOrder: 'GIFT_CERTIFICATE' },
];

/**
 * Finds a payment method by its type in an order, a cart or the payment sheet. The services spell it
 * in several ways, such as "GOOGLEPAY", "ADYEN_GOOGLEPAY" and "googlepay".
 */
export function paymentKindOf(type: string): PaymentKind | undefined {
  const given = type.toLowerCase();
  return PAYMENT_KINDS.find(
    ({ inOrder, inSheet }) =>
      given.includes(inOrder.toLowerCase()) || (inSheet && given.includes(inSheet)),
  );
}
