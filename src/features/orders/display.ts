import { formatCreditCardType } from '@/api/payment-methods/cardTexts';
import { FormatUtility } from '@/core/format/money';
import { parseAttributeGroupName } from '@/core/text/StringUtility';
import { OrderAddress, type OrderPaymentMethod } from './models';

/** An address as order screens show it. */
export type DisplayAddress = Omit<OrderAddress, 'firstName' | 'lastName'>;

export function displayAddressOf(known?: OrderAddress | null): DisplayAddress {
  const { firstName, lastName, fullName, ...address } = known ?? OrderAddress();
  return {
    ...address,
    fullName: firstName && lastName ? `${firstName} ${lastName}` : fullName,
  };
}

/** Formats a payment for order screens. */
export const paymentDisplayOf = ({ type, amount, cardData }: OrderPaymentMethod) => ({
  type: formatCreditCardType(type),
  amount: amount ? FormatUtility.toCurrency(amount) : '',
  holder: cardData?.holder ?? '',
  maskedNumber: cardData?.maskedNumber ?? '',
  cardTypeImageUrl: cardData?.cardTypeImageUrl ?? '',
  expirationMonth: cardData?.expirationMonth ?? 0,
  expirationYear: cardData?.expirationYear ?? 0,
});
export type PaymentDisplay = ReturnType<typeof paymentDisplayOf>;

export interface VariantAttribute {
  label: string;
  value: string;
}

/** The variant that was bought, such as its size and color. */
export const variantListOf = (values: Record<string, string>): VariantAttribute[] =>
  Object.entries(values).map(([name, value]) => ({
    label: parseAttributeGroupName(name),
    value,
  }));

/** An amount in dollars. If it is 0 or unknown, returns `instead`. */
export const moneyOr = (instead: string, amount?: number | null): string =>
  amount ? FormatUtility.toCurrency(amount) : instead;
