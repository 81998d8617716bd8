import { nullable, optional, type RecordOf, record, text } from '@/core/records/record';

export const CardDataModel = record({
  cardType: '',
  cardTypeImageUrl: '',
  creditCardExpired: false,
  expirationMonth: 0,
  expirationYear: 0,
  holder: nullable(text),
  lastVerified: '',
  maskedNumber: '',
  numberLastDigits: '',
  /** A cart's payment method is matched to a saved one by this token. */
  paymentMethodToken: '',
  primaryCard: false,
});
export type CardDataModel = RecordOf<typeof CardDataModel>;

export const PayPalDataModel = record({ paymentMethodToken: '', accountEmail: '' });
export type PayPalDataModel = RecordOf<typeof PayPalDataModel>;

export const PaymentMethodModel = record({
  creationDate: '',
  lastModified: '',
  id: '',
  /** "CREDIT_CARD" or "PayPal". */
  type: '',
  cardData: optional(CardDataModel),
  payPalData: optional(PayPalDataModel),
});
export type PaymentMethodModel = RecordOf<typeof PaymentMethodModel>;

/** The settings of the payment drop-in, handed to it exactly as the service sent them. */
export interface PaymentMethodsConfig {
  paymentMethods?: unknown[];
  storedPaymentMethods?: unknown[];
}
export const PaymentMethodsConfig = (answer: unknown) => answer as PaymentMethodsConfig;
