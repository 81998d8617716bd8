/*
 * Lists the saved addresses for one address type and applies the choice to the cart. The `type`
 * prop steers everything: which options are read, which one counts as selected, which operation a
 * choice dispatches and which form the add buttons open. Both ways out, choosing and adding, ask
 * the parent to close the sheet first.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import {
  updateCartBillingAddress,
  updateCartShippingAddress,
} from '@/features/cart/addresses/operations';
import { AddRow } from '@/ui/buttons/AddRow';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { CheckoutAddressOption } from './CheckoutAddressOption';
import type { BillingPage } from './CheckoutBillingAddressFormScreen';
import { CheckoutAddressFormScreenType } from './formTypes';
import { selectAddressOptions, selectSelectedAddressId } from './selectors';

interface CheckoutAddressOptionsProps {
  requestClose: () => void;
  /** The screen to return to after adding a billing address. */
  returnScreen?: BillingPage;
  type: CheckoutAddressFormScreenType;
  /**
   * Hides both ways to add an address, the corner icon and the row at the end of the list.
   */
  restrictEmployeeAddNewAddress?: boolean;
}

/** The saved addresses to choose from, with a button to add a new one. */
export function CheckoutAddressOptions({
  requestClose,
  returnScreen,
  type,
  restrictEmployeeAddNewAddress = false,
}: CheckoutAddressOptionsProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const options = useParametricSelector(selectAddressOptions, type);
  const selectedId = useParametricSelector(selectSelectedAddressId, type);
  // Any type other than SHIPPING is handled as billing, both when choosing and when adding.
  const isForShipping = type === CheckoutAddressFormScreenType.SHIPPING;
  // The type's value is also its title, so BILLING gives "Add new billing address".
  const addLabel = `Add new ${type.toLowerCase()}`;

  // Choosing the address that is already selected just closes the sheet, which spares the cart a
  // needless update.
  function select(addressId: string) {
    requestClose();
    if (addressId === selectedId) return;
    const setAddress = isForShipping ? updateCartShippingAddress : updateCartBillingAddress;
    dispatch(setAddress(addressId));
  }
  function add() {
    requestClose();
    if (isForShipping) {
      navigation.navigate(CheckoutStackScreens.CUSTOMER_SHIPPING_ADDRESS_FORM);
    } else {
      // Only the billing form gets a return screen, because it can be opened from more than one
      // page. If it is undefined, the form falls back to the checkout. The shipping form simply
      // goes back.
      navigation.navigate(CheckoutStackScreens.CUSTOMER_BILLING_ADDRESS_FORM, { returnScreen });
    }
  }
  return (
    <>
      {!restrictEmployeeAddNewAddress && (
        <IconButton label={addLabel} onPress={add} style={styles.corner}>
          <Icons.Plus color={Colors.TEXT} />
        </IconButton>
      )}
      <SheetBody>
        {options.map((address) => (
          <CheckoutAddressOption address={address} key={address.addressId} onSelect={select} />
        ))}
        {!restrictEmployeeAddNewAddress && (
          <AddRow onPress={add} style={styles.add} title={addLabel} />
        )}
      </SheetBody>
    </>
  );
}

/**
 * The corner button is taken out of the layout and raised with zIndex, so it takes no room from
 * the list.
 */
const styles = StyleSheet.create({
  /** Next to the sheet's title. */
  corner: { position: 'absolute', top: Spacing.GUTTER_TEXT, right: Spacing.GUTTER_TEXT, zIndex: 1 },
  add: { borderTopWidth: 1 },
});
