import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { addToast, leaveToast } from '@/core/toasts/slice';
import { selectCartRequirementsWithMessages } from '@/features/cart/readiness/selectors';
import { selectCurrentCartFulfillmentMethodBreakdown } from '@/features/cart/selectors';
import { usePaymentSheet } from '@/platform/payments';
import { selectMayOnlyShipToSavedAddresses } from '../addresses/restriction';
import { useCheckout } from './CheckoutContext';
import { errorToastFixEvent, invalidCartFieldsOnSubmitEvent } from './events';
import { canBeFixed, type FixingPlace, fixFor } from './fixes';

const REDEEMED_OFFERS =
  'One or more offers in your cart have already been redeemed. Please remove them to continue.';

function messageFor(causes: string[]): string {
  if (causes.includes('invalid.redeemedOffers')) return REDEEMED_OFFERS;
  const told = selectCartRequirementsWithMessages(getState()).find(
    ({ type, message }) => message && causes.includes(type),
  );
  return told?.message ?? 'Check missing required field for checkout';
}

const toastOf = (attempt: number) => `missing for checkout ${attempt}`;

/** Names what a cart lacks that the shopper would order; from the second time on it leads there. */
export function useMissingItemToast(showAgreement: () => void): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { start } = usePaymentSheet();
  const {
    notReadyForCheckoutCauses: causes,
    submitOrderAttempts,
    setSubmitOrderAttempts,
    setIsChoosingShippingAddress,
  } = useCheckout();

  const ways: Record<FixingPlace, () => void> = {
    'shipping address': () => {
      if (selectMayOnlyShipToSavedAddresses(getState())) setIsChoosingShippingAddress(true);
      else navigation.navigate(CheckoutStackScreens.CUSTOMER_SHIPPING_ADDRESS_FORM);
    },
    payment: () => start('card'),
    'billing address': () =>
      navigation.navigate(CheckoutStackScreens.CUSTOMER_BILLING_ADDRESS_FORM),
    email: () => navigation.navigate(CheckoutStackScreens.EMAIL_ADDRESS),
    agreement: showAgreement,
    cart: () => navigation.goBack(),
  };

  function fix() {
    const { place, name } = fixFor(causes) ?? {};
    if (place) ways[place]();
    if (name) errorToastFixEvent(name);
  }

  return () => {
    const attempts = submitOrderAttempts + 1;
    const offersFix = attempts > 1 && canBeFixed(causes);
    // The next try has something else to say, and says it at once.
    dispatch(leaveToast(toastOf(submitOrderAttempts)));
    dispatch(
      addToast({
        id: toastOf(attempts),
        message: messageFor(causes),
        icon: 'alert',
        ...(offersFix && { actionLabel: 'Fix', actionCallback: fix }),
      }),
    );
    setSubmitOrderAttempts(attempts);
    const methods = selectCurrentCartFulfillmentMethodBreakdown(getState());
    invalidCartFieldsOnSubmitEvent(causes, methods);
  };
}
