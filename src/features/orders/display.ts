import { FormatUtility } from '@/core/format/money';
import type { OrderAddress, OrderPaymentMethod } from './models';

const nameOf = ({ firstName, lastName, fullName }: OrderAddress): string =>
  firstName && lastName ? `${firstName} ${lastName}` : fullName;

/** An address as orders show it. */
export interface DisplayAddress
  extends Pick<
    OrderAddress,
    'address1' | 'address2' | 'city' | 'phone' | 'zip' | 'stateCode' | 'countryCode'
  > {
  fullName: string;
}

const NOWHERE: DisplayAddress = {
  fullName: '',
  address1: '',
  address2: '',
  city: '',
  phone: '',
  zip: '',
  stateCode: '',
  countryCode: '',
};

export const displayAddressOf = (address?: OrderAddress | null): DisplayAddress =>
  address ? { ...address, fullName: nameOf(address) } : NOWHERE;

/** A payment as orders show it. */
export const paymentDisplayOf = ({ type, amount, cardData }: OrderPaymentMethod) => ({
  type: type === 'CREDIT_CARD' ? 'Credit Card' : type,
  amount: amount ? FormatUtility.toCurrency(amount) : '',
  holder: cardData?.holder ?? '',
  maskedNumber: cardData?.maskedNumber ?? '',
  expirationMonth: cardData?.expirationMonth ?? 0,
  expirationYear: cardData?.expirationYear ?? 0,
});
export type PaymentDisplay = ReturnType<typeof paymentDisplayOf>;

export interface VariantAttribute {
  label: string;
  value: string;
}

/** What was chosen of a product. */
export const variantListOf = (values: Record<string, string>): VariantAttribute[] =>
  Object.entries(values).map(([label, value]) => ({ label, value }));
