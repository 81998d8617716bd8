import {
  type Field,
  list,
  nullable,
  optional,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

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

/** A payment method for the payment sheet, exactly as the server sent it. */
interface SheetMethod {
  type: string;
}

const NamedMethod = record({ type: '' });

const SheetMethod: Field<SheetMethod | undefined> = {
  read: (sent) => (NamedMethod(sent).type ? (sent as SheetMethod) : undefined),
};

/** Undefined if the value isn't a list, because the payment methods are then unknown. */
const sheetMethods: Field<SheetMethod[] | undefined> = {
  read: (sent) => (Array.isArray(sent) ? list(SheetMethod).read(sent) : undefined),
};

/** The payment methods that the payment sheet offers. */
export const PaymentMethodsConfig = record({
  paymentMethods: sheetMethods,
  storedPaymentMethods: sheetMethods,
});
export type PaymentMethodsConfig = RecordOf<typeof PaymentMethodsConfig>;
