import { createSelector } from '@reduxjs/toolkit';
import { selectIsEmployee } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';
import { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import { selectChosenPaymentType, selectIsGiftCardOnly } from '../payment/selectors';
import { selectCartDetails, selectPickUpItemIds, selectSameDayItemIds } from '../selectors';

/** What the cart still needs before it can be ordered, according to the server. */
export const selectCartRequirementsWithMessages = createSelector(
  selectCartDetails,
  (cart) => cart?.cartRequirements ?? [],
);

const EMAIL_REQUIRED = 'CustomerEmailRequired';

/** The types of the missing requirements, without duplicates. */
export const selectCartRequirementsList = createSelector(selectCartDetails, (cart): string[] => {
  const types = cart?.cartRequirements.map(({ type }) => type) ?? [];
  return [...new Set(cart?.customerInformation.email ? types : [...types, EMAIL_REQUIRED])];
});

const OF_PAYMENT_SERVICE = [
  'PaymentMethodRequired',
  EMAIL_REQUIRED,
  'BillingAddressRequired',
  'InvalidBillingAddress',
  'missing.billing',
];

/** The requirements that each payment method fulfills by itself. */
const BROUGHT_ALONG: Partial<Record<PaymentTypeEnum, string[]>> = {
  [PaymentTypeEnum.PAY_PAL]: OF_PAYMENT_SERVICE,
  [PaymentTypeEnum.APPLE_PAY]: OF_PAYMENT_SERVICE,
  [PaymentTypeEnum.GOOGLE_PAY]: ['PaymentMethodRequired', 'InvalidBillingAddress'],
  [PaymentTypeEnum.SLICE]: ['PaymentMethodRequired'],
};

/** The requirements that are still missing with the chosen payment method. */
export const selectIsCheckoutReady = createSelector(
  selectCartRequirementsList,
  selectChosenPaymentType,
  selectIsGiftCardOnly,
  (requirements, paymentType, isGiftCardOnly) => ({
    checkoutReadyIssues: requirements.filter((type) => {
      if (type === 'missing.payment') return false;
      if (type === EMAIL_REQUIRED && isGiftCardOnly) return true;
      return !BROUGHT_ALONG[paymentType]?.includes(type);
    }),
  }),
);

const NO_RESTRICTIONS: never[] = [];

/** The restrictions whose terms the shopper must accept before checkout. */
export const selectCartRestrictions = (state: RootState) =>
  selectCartDetails(state)?.cartRestrictions ?? NO_RESTRICTIONS;

export const selectCartHasRestrictions = (state: RootState): boolean =>
  selectCartRestrictions(state).length > 0;

export const selectHasAgreedToTerms = ({ cart }: RootState): boolean => cart.hasAgreedToTerms;

/** Employee orders can only be shipped. */
export const selectPreventCheckoutAsEmployee = (state: RootState): boolean =>
  selectIsEmployee(state) &&
  selectPickUpItemIds(state).length + selectSameDayItemIds(state).length > 0;

/** Warns that something in the cart is sold out. */
export function selectCartInventoryAlertString(state: RootState): string | undefined {
  const lines = selectCartDetails(state)?.items ?? [];
  const count = lines.filter(({ availability }) => availability.isInStock === false).length;
  if (count === 0) return undefined;
  const subject = count === 1 ? 'One of your items is' : 'Some of your items are';
  return `${subject} unavailable. Please update your cart before checkout.`;
}
