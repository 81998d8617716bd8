/*
 * Turns the saved payment methods in the slice into what the screens show: rows for the account
 * page, options for the payment sheet and the primary method. The selectors that build lists or
 * objects start from the same stored list and are memoized, so they return the same reference
 * until that list changes. The others read a single value and need no memoization.
 */
import { createSelector } from '@reduxjs/toolkit';
import { ImageAssets } from '@/core/images/bundled';
import type { RootState } from '@/core/store/state';
import { formatCreditCardData, shortYear } from './cardTexts';
import { paymentKindOf } from './kinds';
import type { PaymentMethodModel } from './models';
import { getPaymentMethods, getPaymentMethodsConfig } from './operations';

const PAY_PAL = 'PayPal';

/** A saved payment method as the account page shows it. */
export interface AccountPaymentMethod {
  id: string;
  /**
   * The holder of a card, or "PayPal" for an account; empty if a card has no holder.
   */
  name: string;
  /**
   * The card type with the masked number, or else the email address of the PayPal account.
   */
  cardNumber: string;
  /**
   * For example "Exp 3.27" for month 3 of 2027; empty without a card.
   */
  expirationDate: string;
  /**
   * Copied from the card's own flag, not worked out from the date. False without a card.
   */
  isExpired: boolean;
  /**
   * Only cards carry this flag, so it is false for a PayPal account.
   */
  isPrimary: boolean;
}

function accountPaymentMethodOf({
  id,
  cardData,
  payPalData,
}: PaymentMethodModel): AccountPaymentMethod {
  return {
    id,
    name: payPalData ? PAY_PAL : (cardData?.holder ?? ''),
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

const selectPaymentMethods = ({ paymentMethods }: RootState) => paymentMethods.paymentMethods;

export const selectAccountPaymentMethods = createSelector(selectPaymentMethods, (methods) =>
  methods.map(accountPaymentMethodOf),
);

export const selectHasPaymentMethods = (state: RootState): boolean =>
  selectPaymentMethods(state).length > 0;

export const selectPaymentMethodIds = createSelector(selectPaymentMethods, (methods) =>
  methods.map(({ id }) => id),
);

export const selectNewlyAddedPaymentId = ({ paymentMethods }: RootState): string =>
  paymentMethods.newlyAddedPaymentId;

/** A saved payment method as an option to choose. */
const optionOf = ({ id, type, cardData, payPalData }: PaymentMethodModel) => ({
  image: cardData?.cardTypeImageUrl ? { uri: cardData.cardTypeImageUrl } : ImageAssets.placeholder,
  isSelected: false,
  label: formatCreditCardData(cardData, payPalData, type),
  name: cardData?.holder ?? '',
  paymentMethodId: id,
  cardType: cardData?.cardType ?? '',
  type,
});

export const selectSheetPaymentMethods = createSelector(selectPaymentMethods, (methods) =>
  methods.map((method) => {
    const option = optionOf(method);
    // The logo of the kind comes first. Credit cards have no logo there, so they keep the image of
    // their card type, or the placeholder if they have none.
    return { ...option, image: paymentKindOf(method.type)?.logo ?? option.image };
  }),
);

/** The card that the customer marked as primary, or else the first payment method. */
export const selectPrimaryPaymentMethod = createSelector(selectPaymentMethods, (methods) => {
  // With an empty list, methods[0] is undefined and the selector returns null.
  const primary = methods.find(({ cardData }) => cardData?.primaryCard) ?? methods[0];
  if (!primary) return null;
  const { cardData, payPalData, type } = primary;
  const option = optionOf(primary);
  // The option is spread first, so that the values after it win. The label leaves out the "PayPal
  // " prefix, because the name already says it.
  return {
    ...option,
    isSelected: true,
    label: formatCreditCardData(cardData, payPalData, type, false),
    name: payPalData ? PAY_PAL : option.name,
  };
});

/**
 * Looks only at loading the list. An addition or a deletion in flight doesn't count until it
 * starts the reload.
 */
export const selectIsPendingPaymentMethods = ({ paymentMethods }: RootState): boolean =>
  paymentMethods.isPending.includes(getPaymentMethods.typePrefix);

/** Whether the list is being loaded or changed. */
export const selectIsPendingAccountPaymentMethods = ({ paymentMethods }: RootState): boolean =>
  paymentMethods.isPending.some((type) => type !== getPaymentMethodsConfig.typePrefix);

/** The error message of an operation; empty if it didn't fail. */
export const selectPaymentMethodError = ({ paymentMethods }: RootState, type: string): string =>
  paymentMethods.error[type] ?? '';
