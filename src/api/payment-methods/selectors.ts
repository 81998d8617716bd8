import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { shortYear } from './cardTexts';
import type { PaymentMethodModel } from './models';
import { getPaymentMethodsConfig } from './operations';

/** A saved way to pay in the lines that tell it from the others. */
export interface AccountPaymentMethod {
  id: string;
  name: string;
  cardNumber: string;
  expirationDate: string;
  isExpired: boolean;
  isPrimary: boolean;
}

function accountPaymentMethodOf({
  id,
  cardData,
  payPalData,
}: PaymentMethodModel): AccountPaymentMethod {
  return {
    id,
    name: payPalData ? 'PayPal' : (cardData?.holder ?? ''),
    cardNumber: cardData
      ? `${cardData.cardType} ${cardData.maskedNumber}`
      : (payPalData?.accountEmail ?? ''),
    expirationDate: cardData
      ? `Exp ${cardData.expirationMonth}.${shortYear(cardData.expirationYear)}`
      : '',
    isExpired: cardData?.creditCardExpired ?? false,
    isPrimary: cardData?.primaryCard ?? false,
  };
}

export const selectAccountPaymentMethods = createSelector(
  ({ paymentMethods }: RootState) => paymentMethods.paymentMethods,
  (methods) => methods.map(accountPaymentMethodOf),
);

/** Whether the list is being loaded or changed. */
export const selectIsPendingAccountPaymentMethods = ({ paymentMethods }: RootState): boolean =>
  paymentMethods.isPending.some((type) => type !== getPaymentMethodsConfig.typePrefix);

/** What the shopper is told of an operation's failure; empty without one. */
export const selectPaymentMethodError = ({ paymentMethods }: RootState, type: string): string =>
  paymentMethods.error[type] ?? '';
