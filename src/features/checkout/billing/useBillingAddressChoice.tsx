/*
 * Holds the steps for changing the billing address, so that a page only needs something to press
 * and a place for the sheet. The presence of saved addresses decides which way choose goes, and
 * the cart's operations report their progress through isPending.
 */
import { useNavigation } from '@react-navigation/native';
import { selectHasSavedAddress } from '@/api/addresses/selectors';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import {
  addCartBillingAddress,
  updateCartBillingAddress,
} from '@/features/cart/addresses/operations';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { CheckoutAddressOptions } from '../addresses/CheckoutAddressOptions';
import type { BillingPage } from '../addresses/CheckoutBillingAddressFormScreen';
import { CheckoutAddressFormScreenType } from '../addresses/formTypes';

/**
 * Lets the shopper choose a billing address: from the saved ones in `sheet`, or in a form if there
 * are none. The form then returns to `returnScreen`.
 */
export function useBillingAddressChoice(returnScreen: BillingPage) {
  const navigation = useNavigation();
  const { showSheet, openSheet, closeSheet } = useSheet();
  const hasSavedAddress = useAppSelector(selectHasSavedAddress);
  // Read from the store and not from the sheet, so it stays true after the sheet has closed.
  const isPending = useAppSelector((state) =>
    selectIsPendingAction(state, updateCartBillingAddress, addCartBillingAddress),
  );

  function choose() {
    if (hasSavedAddress) openSheet();
    else navigation.navigate(CheckoutStackScreens.CUSTOMER_BILLING_ADDRESS_FORM, { returnScreen });
  }
  // This is false while closed, which React draws as nothing, so callers can place it without a
  // check.
  const sheet = showSheet && (
    <BottomSheet
      onClose={closeSheet}
      renderComponent={(close) => (
        <CheckoutAddressOptions
          requestClose={close}
          returnScreen={returnScreen}
          type={CheckoutAddressFormScreenType.BILLING}
        />
      )}
      title="Billing Address"
    />
  );
  // The caller has to render the sheet. Otherwise choose shows nothing to a shopper with saved
  // addresses.
  return { choose, isPending, sheet };
}
