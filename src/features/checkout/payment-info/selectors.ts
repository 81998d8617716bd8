import { createSelector } from '@reduxjs/toolkit';
import {
  formatCreditCardType,
  isCardExpired,
  shortCardLabel,
} from '@/api/payment-methods/cardTexts';
import type { CardDataModel, PaymentMethodModel } from '@/api/payment-methods/models';
import { selectHasPaymentMethods } from '@/api/payment-methods/selectors';
import type { RootState } from '@/core/store/state';
import type { CartAddressModel } from '@/features/cart/models';
import { selectChosenPaymentType, selectIsGiftCardOnly } from '@/features/cart/payment/selectors';
import { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import { selectCartDetails } from '@/features/cart/selectors';
import { CheckoutAddressFormScreenType } from '../addresses/formTypes';

const selectSavedPaymentMethod = (state: RootState, id: string): PaymentMethodModel | undefined =>
  state.paymentMethods.paymentMethods.find((method) => method.id === id);

const selectCartPaymentMethod = (state: RootState) => selectCartDetails(state)?.paymentMethod;

/** Whether a payment method differs from the cart's current one. */
export function selectShouldSelectOnSave(state: RootState, paymentId: string): boolean {
  const onCart = selectCartPaymentMethod(state);
  if (!onCart) return paymentId !== '';
  const saved = selectSavedPaymentMethod(state, paymentId);
  return (
    saved !== undefined &&
    saved.cardData?.paymentMethodToken !== onCart.cardData?.paymentMethodToken
  );
}

interface Payment {
  id: string;
  cardData?: CardDataModel | null;
}

const summaryOf = ({ id, cardData }: Payment) => ({
  id,
  cardType: cardData?.cardType.toLowerCase() ?? '',
  expired: cardData ? isCardExpired(cardData) : false,
  label: `•••• •••• ${cardData?.numberLastDigits ?? ''}`,
  name: cardData?.holder ?? '',
});

/** A summary of a saved card, or of the cart's card if it isn't saved. */
export const selectPaymentSummary = createSelector(
  (state: RootState, paymentId: string): Payment | null | undefined =>
    selectSavedPaymentMethod(state, paymentId) ?? selectCartPaymentMethod(state),
  (method) => method && summaryOf(method),
);

/** A summary of the cart's payment method. If it has no card holder, only the type is shown. */
export const selectCartCardPaymentMethod = createSelector(selectCartPaymentMethod, (method) => {
  if (!method) return null;
  if (!method.type || method.cardData?.holder) return summaryOf(method);
  const label = formatCreditCardType(method.type);
  return { id: '', cardType: 'default', expired: false, label, name: '' };
});

export const selectCustomerPaymentId = (state: RootState): string | null =>
  selectCartPaymentMethod(state)?.customerPaymentId ?? null;

const optionOf = ({ id, cardData }: Payment, isSelected: boolean) => ({
  id,
  isSelected,
  cardType: cardData?.cardType.toLowerCase() ?? '',
  label: shortCardLabel(cardData),
  name: cardData?.holder ?? '',
  type: cardData?.cardType ?? '',
});

/**
 * The saved payment methods, with the cart's one selected. If none is saved, only the cart's one.
 */
export const selectPaymentMethodData = createSelector(
  ({ paymentMethods }: RootState) => paymentMethods.paymentMethods,
  selectCartPaymentMethod,
  (saved, onCart) => {
    if (saved.length === 0 && onCart) return [optionOf(onCart, true)];
    const token = onCart?.cardData?.paymentMethodToken;
    return saved.map((method) =>
      optionOf(method, Boolean(token) && method.cardData?.paymentMethodToken === token),
    );
  },
);

export const PaymentMethodButtonStateEnum = {
  ADD: 'add',
  DISPLAY: 'display',
  LIST: 'list',
} as const;
type PaymentMethodButtonState =
  (typeof PaymentMethodButtonStateEnum)[keyof typeof PaymentMethodButtonStateEnum];

/** The payment button shows the cart's payment method, lists the saved ones, or adds one. */
export function selectPaymentMethodButtonState(state: RootState): PaymentMethodButtonState {
  const { ADD, DISPLAY, LIST } = PaymentMethodButtonStateEnum;
  if (selectCartPaymentMethod(state)) return DISPLAY;
  return selectHasPaymentMethods(state) ? LIST : ADD;
}

export const selectIsChosenPaymentType = ({ cart }: RootState, type: PaymentTypeEnum): boolean =>
  cart.chosenPaymentMethod === type;

const { APPLE_PAY, CREDIT_CARD, PAY_PAL, UNKNOWN } = PaymentTypeEnum;
const TELLS_CUSTOMER: PaymentTypeEnum[] = [CREDIT_CARD, APPLE_PAY, PAY_PAL, UNKNOWN];

/**
 * Whether checkout has to ask for the customer's details, because the payment doesn't provide them.
 */
export const selectShowCheckoutCustomerInfoBlock = (state: RootState): boolean =>
  selectIsGiftCardOnly(state) || !TELLS_CUSTOMER.includes(selectChosenPaymentType(state));

/** The cart's address for a type of address form. */
export function selectCartAddress(
  state: RootState,
  type: CheckoutAddressFormScreenType,
): CartAddressModel | null | undefined {
  const cart = selectCartDetails(state);
  if (type === CheckoutAddressFormScreenType.SHIPPING) return cart?.shippingAddress;
  return type === CheckoutAddressFormScreenType.BILLING ? cart?.billingAddress : undefined;
}
