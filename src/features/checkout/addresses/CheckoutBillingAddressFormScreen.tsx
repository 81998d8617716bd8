/*
 * Connects the shared address form to the cart's billing address. It supplies the address to
 * prefill, the operation that saves the new one and the page to go to afterwards.
 */
import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { addCartBillingAddress } from '@/features/cart/addresses/operations';
import { selectBillingAddressToDisplay } from '@/features/cart/addresses/selectors';
import { returnTo } from '@/ui/screens/navigation';
import { useParams } from '@/ui/screens/useParams';
import { CheckoutAddressForm } from './CheckoutAddressForm';
import { CheckoutAddressFormScreenType } from './formTypes';

/** The pages that the form can return to. */
export type BillingPage =
  typeof CheckoutStackScreens.CHECKOUT | typeof CheckoutStackScreens.PAYMENT_INFO;

/**
 * Merges this route's parameters into the shared RouteParams interface, so that navigating to the
 * form and reading its parameters are checked against the same type.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [CheckoutStackScreens.CUSTOMER_BILLING_ADDRESS_FORM]: { returnScreen?: BillingPage };
  }
}

/** The form for a new billing address. */
export function CheckoutBillingAddressFormScreen() {
  const navigation = useNavigation();
  // The default applies if the parameter is left out, so a caller has to name a page only for
  // returning elsewhere than the checkout.
  const { returnScreen = CheckoutStackScreens.CHECKOUT } =
    useParams<typeof CheckoutStackScreens.CUSTOMER_BILLING_ADDRESS_FORM>();
  return (
    <CheckoutAddressForm
      address={useAppSelector(selectBillingAddressToDisplay)}
      onSaved={() => returnTo(navigation, returnScreen)}
      putOnCart={addCartBillingAddress}
      type={CheckoutAddressFormScreenType.BILLING}
    />
  );
}
