/*
 * Shows the cart's billing address as a block that can be pressed, or an empty block that invites
 * the shopper to add one. Both blocks start the same choice from useBillingAddressChoice, whose
 * sheet is rendered below them.
 */
import { StyleSheet, View } from 'react-native';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { updateCartEmailAddress } from '@/features/cart/addresses/operations';
import {
  selectBillingAddressToDisplay,
  selectCartEmailAddress,
} from '@/features/cart/addresses/selectors';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { CheckoutAddressBlock } from '../addresses/CheckoutAddressBlock';
import { CheckoutAddressBlockEmpty } from '../addresses/CheckoutAddressBlockEmpty';
import { useBillingAddressChoice } from '../billing/useBillingAddressChoice';
import { CheckoutBlockTitle } from '../blocks/CheckoutBlockTitle';

/** The billing address of a card, which can be changed. */
export function CheckoutPaymentInfoBilling() {
  const address = useAppSelector(selectBillingAddressToDisplay);
  const email = useAppSelector(selectCartEmailAddress);
  // The filled block also shows the email address, so it has to look busy while that is being
  // updated. The empty block shows no email and follows the address alone.
  const isPendingEmail = useAppSelector((state) =>
    selectIsPendingAction(state, updateCartEmailAddress),
  );
  // The hook only returns its sheet, so this component has to render it, or a choice that needs
  // the sheet would show nothing.
  const { choose, isPending, sheet } = useBillingAddressChoice(CheckoutStackScreens.PAYMENT_INFO);
  return (
    <View style={styles.section}>
      <CheckoutBlockTitle title="Billing Address" />
      {address ? (
        <CheckoutAddressBlock
          address={address}
          email={email}
          isPending={isPending || isPendingEmail}
          onPress={choose}
        />
      ) : (
        <CheckoutAddressBlockEmpty
          isPending={isPending}
          onPress={choose}
          title="Add Billing Address"
        />
      )}
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingVertical: Spacing.X4,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.GRAY_100,
  },
});
