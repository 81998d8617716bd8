import { createSelector } from '@reduxjs/toolkit';
import { formatCreditCardData, formatCreditCardType } from '@/api/payment-methods/cardTexts';
import { paymentKindOf } from '@/api/payment-methods/kinds';
import { FormatUtility } from '@/core/format/money';
import type { RootState } from '@/core/store/state';
import { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import type { CartPaymentMethodModel } from '../models';
import { selectCartDetails, selectIsPendingCart } from '../selectors';
import { NO_AMOUNT, selectCartOrderTotalAsNumber } from '../totals/selectors';

// Payment method
export const selectChosenPaymentType = ({ cart }: RootState): PaymentTypeEnum =>
  cart.chosenPaymentMethod || PaymentTypeEnum.CREDIT_CARD;

export const selectHasCartPaymentMethod = (state: RootState): boolean =>
  Boolean(selectCartDetails(state)?.paymentMethod);

/** The customer's saved payment method that the cart uses. */
export function selectCustomerPaymentMethod(state: RootState) {
  const token = selectCartDetails(state)?.paymentMethod?.cardData?.paymentMethodToken;
  return state.paymentMethods.paymentMethods.find(
    ({ cardData }) => token && cardData?.paymentMethodToken === token,
  );
}

function displayOf({ id, type, cardData }: CartPaymentMethodModel) {
  const logo = paymentKindOf(type)?.logo;
  const picture = cardData?.cardTypeImageUrl ? { uri: cardData.cardTypeImageUrl } : undefined;
  return {
    image: logo ?? picture,
    isSelected: true,
    label: formatCreditCardData(cardData, null, type),
    name: logo
      ? 'Payment Method'
      : cardData?.holder || cardData?.cardType || formatCreditCardType(type),
    paymentMethodId: id,
    cardType: cardData?.cardType || (logo ? type : ''),
    type,
  };
}

/** The cart's payment method in the form that screens show. */
export const selectCartsPaymentMethod = createSelector(selectCartDetails, (cart) =>
  cart?.paymentMethod ? displayOf(cart.paymentMethod) : undefined,
);

// Gift cards
const NO_GIFT_CARDS: never[] = [];

export const selectGiftCardsInCart = (state: RootState) =>
  selectCartDetails(state)?.giftCards ?? NO_GIFT_CARDS;

export const selectCartGiftCardsNumbers = createSelector(selectGiftCardsInCart, (cards) =>
  cards.map(({ number }) => number),
);

export const selectCartGiftCardNumberEntities = createSelector(selectGiftCardsInCart, (cards) =>
  Object.fromEntries(cards.map((card) => [card.number, card])),
);

/** The gift cards of the wallet by number. */
export const selectGiftCardNumberEntities = createSelector(
  ({ giftCards }: RootState) => giftCards.ids,
  ({ giftCards }: RootState) => giftCards.entities,
  (ids, cards) =>
    Object.fromEntries(
      ids.flatMap((id) => {
        const card = cards[id];
        return card ? [[card.number, card] as const] : [];
      }),
    ),
);

/** In dollars. */
export const selectGiftCardAmountAppliedCount = (state: RootState): number =>
  selectCartDetails(state)?.appliedGiftCardTotal ?? 0;

export function selectGiftCardAmountApplied(state: RootState): string {
  const amount = selectGiftCardAmountAppliedCount(state);
  return amount && !selectIsPendingCart(state) ? FormatUtility.toCurrency(-amount) : '';
}

/** Whether gift cards already pay for everything. */
export const selectGiftCardDisabled = (state: RootState): boolean =>
  selectGiftCardAmountAppliedCount(state) >= selectCartOrderTotalAsNumber(state);

export const selectIsPendingGiftCardChange = ({ cart }: RootState) => cart.isPendingGiftCardChange;

/** Whether a gift card is being added to the cart or removed from it. */
export const selectIsGiftCardChangePending = ({ cart }: RootState, number?: string): boolean =>
  number !== undefined && cart.giftCardNumberPending.includes(number);

// Remaining amount

/**
 * In dollars; 0 if gift cards pay for everything. Undefined if the cart doesn't have a total, or
 * doesn't tell what remains after gift cards. It can't be paid then.
 */
export function selectCartAmountToApply(state: RootState): number | undefined {
  const cart = selectCartDetails(state);
  if (!cart || cart.orderTotal === null) return undefined;
  const hasGiftCards = cart.giftCards.length > 0 || Boolean(cart.appliedGiftCardTotal);
  return cart.amountToApplyToPaymentMethod ?? (hasGiftCards ? undefined : cart.orderTotal);
}

export const selectRemainingBalance = (state: RootState): string =>
  FormatUtility.toCurrency(selectCartAmountToApply(state)) || NO_AMOUNT;

/** Whether gift cards pay for the whole order. */
export function selectIsGiftCardOnly(state: RootState): boolean {
  const cart = selectCartDetails(state);
  if (!cart) return false;
  const { appliedGiftCardTotal, amountToApplyToPaymentMethod, orderTotal } = cart;
  if (appliedGiftCardTotal === null || orderTotal === null) return false;
  return amountToApplyToPaymentMethod === 0 && appliedGiftCardTotal >= orderTotal;
}

/** Whether the cart contains only gift cards. */
export const selectIsGiftCardOnlyPurchase = (state: RootState): boolean =>
  selectCartDetails(state)?.items.every(({ isGiftCard }) => isGiftCard) ?? true;

/** False if gift cards pay for everything. */
export function selectShowAlternatePayments(state: RootState): boolean {
  const cart = selectCartDetails(state);
  return !(cart?.amountToApplyToPaymentMethod === 0 && cart.orderTotal !== 0);
}

export function selectHasIncompatibleProductsAndPaymentMethods(state: RootState): boolean {
  const payment = selectCartDetails(state)?.paymentMethod;
  if (!payment || selectShowAlternatePayments(state)) return false;
  return payment.type === 'PayPal' || payment.isVisaCheckoutCard;
}
