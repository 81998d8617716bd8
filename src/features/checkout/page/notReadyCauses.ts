import { createSelector } from '@reduxjs/toolkit';
import { selectIsEmployee } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';
import { selectShowPOBoxWarning } from '@/features/cart/addresses/selectors';
import { selectHasInvalidCouponOnCart } from '@/features/cart/offers/selectors';
import { selectHasRedeemedOffersInCart } from '@/features/cart/offers/validation';
import { selectIsCheckoutReady } from '@/features/cart/readiness/selectors';

/** Why the cart can't be ordered yet: the server's requirements first, then the app's own. */
export const selectNotReadyForCheckoutCauses = createSelector(
  selectIsCheckoutReady,
  selectHasInvalidCouponOnCart,
  selectHasRedeemedOffersInCart,
  selectIsEmployee,
  selectShowPOBoxWarning,
  (_: RootState, hasEmployeeAgreed: boolean) => hasEmployeeAgreed,
  (
    { checkoutReadyIssues },
    hasInvalidCoupon,
    hasRedeemedOffer,
    isEmployee,
    isForPOBox,
    hasEmployeeAgreed,
  ) => [
    ...checkoutReadyIssues,
    ...(hasInvalidCoupon ? ['InvalidCouponOnCart'] : []),
    ...(hasRedeemedOffer ? ['invalid.redeemedOffers'] : []),
    ...(isEmployee && !hasEmployeeAgreed ? ['EmployeeAgreementRequired'] : []),
    ...(isForPOBox ? ['POBoxWarning'] : []),
  ],
);
