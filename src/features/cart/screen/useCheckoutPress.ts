/*
 * Gives the cart page its handler for the checkout button. A tap passes through the checks in a
 * fixed order: terms first, then the guards against double taps, then sign-in, and then checkout
 * itself. The handler reads the store inside a thunk, so it judges the state at the tap and not
 * that of the last render.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { selectUserPayloadInfo } from '@/api/account/selectors';
import { selectIsSignedOut } from '@/api/auth/selectors';
import { selectForceAuthedCheckoutEnabled } from '@/core/remote-config/selectors';
import { BottomTabs, CheckoutStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import { beginCheckoutEvent, beginCheckoutForceSignInEvent } from '@/features/sign-in/events';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { HapticFeedback } from '@/platform/haptics';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { startedCheckoutMarketingEvent } from '../events';
import { selectCartHasRestrictions, selectHasAgreedToTerms } from '../readiness/selectors';
import { selectCartItemsDetails } from '../selectors';
import { setChosenPaymentMethod } from '../slice';
import { startCheckout } from '../startCheckout';
import { selectCartOrderTotal } from '../totals/selectors';

const mustAgree = (state: RootState) =>
  selectCartHasRestrictions(state) && !selectHasAgreedToTerms(state);

const mustSignIn = (state: RootState) =>
  selectIsSignedOut(state) && selectForceAuthedCheckoutEnabled(state);

/** Opens checkout. If needed, first asks the shopper to accept the terms or to sign in. */
export function useCheckoutPress(showTerms: () => void): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  // Covers the time between the tap and the animation frame that navigates. A ref changes at once
  // and without a render, so a second tap in that gap already sees it.
  const isOpening = useRef(false);
  const { signIn } = useNavigateAuth();

  function askToSignIn() {
    beginCheckoutForceSignInEvent();
    signIn(BottomTabs.CART, 'Please sign in or create an account to begin checkout.', true);
  }

  /** `state` is from the moment of the tap, because checkout starts by reloading the cart. */
  function begin(state: RootState) {
    const details = selectCartItemsDetails(state);
    beginCheckoutEvent(details.items.length);
    // Clears the payment method of an earlier checkout before the new one starts.
    dispatch(setChosenPaymentMethod(PaymentTypeEnum.UNKNOWN));
    dispatch(startCheckout());
    // The email address and total also come from the state at the tap, so the event describes the
    // same cart as `details`.
    const { emailAddress } = selectUserPayloadInfo(state);
    startedCheckoutMarketingEvent(details, selectCartOrderTotal(state), emailAddress);
    isOpening.current = true;
    // A slow phone would otherwise draw the whole page before it sends the requests.
    requestAnimationFrame(() => {
      isOpening.current = false;
      navigation.navigate(RootStackScreens.CHECKOUT_STACK, {
        screen: CheckoutStackScreens.CHECKOUT,
      });
    });
  }

  return () =>
    dispatch((_, getState) => {
      const state = getState();
      // Stands before navigateLock, so a tap that merely shows the terms doesn't touch the lock
      // and the next tap can go on.
      if (mustAgree(state)) {
        HapticFeedback.warning();
        showTerms();
      } else if (navigateLock() && !isOpening.current) {
        if (mustSignIn(state)) askToSignIn();
        else begin(state);
      }
    });
}
