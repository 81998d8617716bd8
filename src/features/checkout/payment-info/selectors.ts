import { createSelector } from '@reduxjs/toolkit';
import type { PaymentMethodModel } from '@/api/payment-methods/models';
import type { RootState } from '@/core/store/state';
import { selectCartDetails } from '@/features/cart/selectors';

const selectSavedPaymentMethod = (state: RootState, id: string): PaymentMethodModel | undefined =>
  state.paymentMethods.paymentMethods.find((method) => method.id === id);

const selectCartPaymentMethod = (state: RootState) => selectCartDetails(state)?.paymentMethod;

/** Whether a payment method would be new to the cart. */
export function selectShouldSelectOnSave(state: RootState, paymentId: string): boolean {
  const onCart = selectCartPaymentMethod(state);
  if (!onCart) return paymentId !== '';
  const saved = selectSavedPaymentMethod(state, paymentId);
  return (
    saved !== undefined &&
    saved.cardData?.paymentMethodToken !== onCart.cardData?.paymentMethodToken
  );
}

/** A saved card in short; without one, the card that is on the cart. */
export const selectPaymentSummary = createSelector(
  (state: RootState, paymentId: string) =>
    selectSavedPaymentMethod(state, paymentId) ?? selectCartPaymentMethod(state),
  (method) =>
    method && {
      cardType: method.cardData?.cardType.toLowerCase() ?? '',
      label: `•••• •••• ${method.cardData?.numberLastDigits ?? ''}`,
      name: method.cardData?.holder ?? '',
    },
);
