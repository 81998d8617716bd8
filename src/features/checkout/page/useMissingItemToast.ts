/*
 * Tells the shopper in a toast what keeps the cart from being ordered and, after a repeated
 * attempt, offers a button that leads to the fix. The returned function adds the toast, raises the
 * attempt count in the checkout context and reports an event. That count names the toast and
 * decides whether it gets a button. Pressing the button looks up a place for the causes and runs
 * the matching entry of a table, which opens a screen or sheet, goes back, or removes discount
 * codes.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { selectMayOnlyShipToSavedAddresses } from '@/api/addresses/selectors';
import { addToast, dismissToast, successToast } from '@/core/messages/toasts';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import type { AppDispatch, RootState } from '@/core/store/state';
import { getState } from '@/core/store/store';
import { removeCouponCodeFromCart } from '@/features/cart/offers/operations';
import { selectUnusedCouponCodes } from '@/features/cart/offers/selectors';
import { selectCurrentCartFulfillmentMethodBreakdown } from '@/features/cart/selectors';
import { useCheckoutPayment } from '../payment/CheckoutPayment';
import { useCheckout } from './CheckoutContext';
import { errorToastFixEvent, invalidCartFieldsOnSubmitEvent } from './events';
import { canBeFixed, type FixingPlace, fixFor } from './fixes';
import { selectMissingMessage } from './missingMessage';

/** The cart page doesn't show discount codes, so they can't be removed there. */
function removeUnusedCoupons(dispatch: AppDispatch, getState: () => RootState): void {
  // The codes are read once, before the first removal, and each one gets its own request and its
  // own success message.
  for (const code of selectUnusedCouponCodes(getState())) {
    const onSuccess = () => dispatch(successToast(`Discount code ${code} removed`));
    dispatch(removeCouponCodeFromCart({ payload: code, onSuccess }));
  }
}

/**
 * A separate id per attempt lets the effect below dismiss the old message without touching the new
 * one. On the second attempt, toast 2 is added, the count goes from 1 to 2, and the cleanup
 * dismisses toast 1.
 */
const toastOf = (attempt: number) => `missing for checkout ${attempt}`;

/**
 * Returns a function that says what the cart is missing. From the second attempt on, the message
 * has a button to fix it.
 */
export function useMissingItemToast(showAgreement: () => void): (causes: string[]) => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { openPaymentSheet } = useCheckoutPayment();
  const { submitOrderAttempts, setSubmitOrderAttempts, setIsChoosingShippingAddress } =
    useCheckout();

  // The next attempt replaces the message. Without the page, its button would do nothing.
  useEffect(
    () => () => void dispatch(dismissToast(toastOf(submitOrderAttempts))),
    [dispatch, submitOrderAttempts],
  );

  // The Record type makes the compiler demand an entry for each FixingPlace, so a new place can't
  // be left without a way to fix it.
  const ways: Record<FixingPlace, () => void> = {
    'shipping address': () => {
      // Read from the store when the button is pressed, so it reflects the addresses at that
      // moment and not those at the last render.
      if (selectMayOnlyShipToSavedAddresses(getState())) setIsChoosingShippingAddress(true);
      else navigation.navigate(CheckoutStackScreens.CUSTOMER_SHIPPING_ADDRESS_FORM);
    },
    payment: () => openPaymentSheet('card'),
    'billing address': () =>
      navigation.navigate(CheckoutStackScreens.CUSTOMER_BILLING_ADDRESS_FORM),
    email: () => navigation.navigate(CheckoutStackScreens.EMAIL_ADDRESS),
    agreement: showAgreement,
    cart: () => navigation.goBack(),
    'discount codes': () => dispatch(removeUnusedCoupons),
  };

  function fix(causes: string[]) {
    // The fallback to an empty object covers causes without a fix; place and name are then
    // undefined and nothing happens.
    const { place, name } = fixFor(causes) ?? {};
    if (place) ways[place]();
    if (name) errorToastFixEvent(name);
  }

  return (causes) => {
    const attempts = submitOrderAttempts + 1;
    // The stored count still excludes this attempt: it is 0 on the first, which gives 1 and no
    // button, and 1 on the second, which gives 2.
    const offersFix = attempts > 1 && canBeFixed(causes);
    dispatch(
      addToast({
        id: toastOf(attempts),
        message: selectMissingMessage(getState(), causes),
        icon: 'alert',
        ...(offersFix && { actionLabel: 'Fix', actionCallback: () => fix(causes) }),
      }),
    );
    setSubmitOrderAttempts(attempts);
    const methods = selectCurrentCartFulfillmentMethodBreakdown(getState());
    invalidCartFieldsOnSubmitEvent(causes, methods);
  };
}
