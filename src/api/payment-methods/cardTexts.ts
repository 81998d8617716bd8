import { paymentKindOf } from './kinds';
import type { CardDataModel, PayPalDataModel } from './models';

/** The last two digits of a year. */
export const shortYear = (year: number): string => String(year).slice(-2);

export const formatCreditCardType = (type: string): string => paymentKindOf(type)?.label ?? type;

/** Describes a card or a PayPal account in one line. */
export function formatCreditCardData(
  cardData?: CardDataModel | null,
  payPalData?: PayPalDataModel | null,
  fallbackType = 'Unknown',
  withPayPalPrefix = true,
): string {
  if (cardData) {
    const { cardType, maskedNumber, expirationMonth, expirationYear } = cardData;
    return `${cardType} ${maskedNumber} ${expirationMonth}/${shortYear(expirationYear)}`;
  }
  if (payPalData) return `${withPayPalPrefix ? 'PayPal ' : ''}${payPalData.accountEmail}`;
  return formatCreditCardType(fallbackType);
}

/** A card is valid until the end of the month on it. */
export function isCardExpired(
  { expirationMonth, expirationYear }: CardDataModel,
  today = new Date(),
): boolean {
  const thisYear = today.getFullYear();
  if (expirationYear !== thisYear) return expirationYear < thisYear;
  return expirationMonth < today.getMonth() + 1;
}

/** The last digits of a card and its expiration date, if known: "•••• 1234 3/27". */
export function shortCardLabel(card?: CardDataModel | null): string {
  if (!card) return '';
  const { numberLastDigits, expirationMonth, expirationYear } = card;
  const expiry =
    expirationMonth && expirationYear ? ` ${expirationMonth}/${shortYear(expirationYear)}` : '';
  return `•••• ${numberLastDigits}${expiry}`;
}
