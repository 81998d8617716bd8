/*
 * Switches the cart's shipping address between the registry's recipient and the shopper's default
 * address. If the switch isn't offered, it draws the store's warning or nothing. The checked state
 * comes from the store, so it changes only when the cart does.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getAddresses } from '@/api/addresses/operations';
import { selectDefaultShippingAddressId } from '@/api/addresses/selectors';
import { failureToast } from '@/core/messages/toasts';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { watchShopper } from '@/core/store/shopperChange';
import { getState } from '@/core/store/store';
import {
  updateCartShippingAddress,
  updateCartShippingAddressToRegistrant,
} from '@/features/cart/addresses/operations';
import {
  selectCartRegistrantName,
  selectCartRegistryWarning,
  selectIsPendingRegistryShippingActions,
  selectIsShippingToRegistrant,
  selectShouldShowShipToRegistrant,
} from '@/features/cart/registry/selectors';
import { Tooltip } from '@/ui/controls/Tooltip';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { CheckoutBlockStyles } from '../blocks/CheckoutBlockStyles';

const FAILED = 'Unable to ship to registrant. Please try again.';

/**
 * Lets the shopper send gifts directly to the registry's owner, or says why that isn't possible.
 */
export function RegistryShippingToggle() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isOffered = useAppSelector(selectShouldShowShipToRegistrant);
  const warning = useAppSelector(selectCartRegistryWarning);
  const registrantName = useAppSelector(selectCartRegistrantName);
  const isToRegistrant = useAppSelector(selectIsShippingToRegistrant);
  const isPending = useAppSelector(selectIsPendingRegistryShippingActions);
  // Says that this checkbox started the change. The spinner needs both this and isPending, so a
  // pending action started elsewhere doesn't replace the checkbox.
  const [isTapped, setIsTapped] = useState(false);

  if (!isOffered) {
    return warning ? (
      <View style={CheckoutBlockStyles.notice}>
        <Text style={styles.text}>{warning}</Text>
      </View>
    ) : null;
  }

  // Loads the addresses only if no default is known yet, then reads the store again through
  // getState, because values from the last render would miss what was just loaded. If there is
  // still no default, the shopper goes to the address form.
  async function shipToShopper() {
    const hasLeft = watchShopper();
    if (!selectDefaultShippingAddressId(getState())) await dispatch(getAddresses());
    // Stops if the shopper changed during the wait, so that the rest doesn't run for somebody
    // else's cart.
    if (hasLeft()) return;
    const addressId = selectDefaultShippingAddressId(getState());
    if (addressId) await dispatch(updateCartShippingAddress(addressId));
    else navigation.navigate(CheckoutStackScreens.CUSTOMER_SHIPPING_ADDRESS_FORM);
  }
  const shipToRegistrant = () =>
    dispatch(
      updateCartShippingAddressToRegistrant({
        // The || makes an empty reason fall back to the fixed text too, which ?? wouldn't.
        onError: (reason) => dispatch(failureToast(reason || FAILED)),
      }),
    );
  // isTapped is set before the work and cleared after the wait, so it also spans the loading of
  // addresses in shipToShopper.
  async function toggle() {
    setIsTapped(true);
    await (isToRegistrant ? shipToShopper() : shipToRegistrant());
    setIsTapped(false);
  }

  // A name of null or undefined gives 'Ship to recipient'.
  const label = `Ship to ${registrantName ?? 'recipient'}`;
  return (
    <View style={[CheckoutBlockStyles.content, styles.row]}>
      {isTapped && isPending ? (
        <>
          <View style={styles.spinner}>
            <LoadingIndicator size={20} />
          </View>
          <Text style={styles.text}>{label}</Text>
        </>
      ) : (
        <Checkbox label={label} onChange={toggle} value={isToRegistrant} />
      )}
      <Tooltip
        icon="info"
        size={20}
        text="NOTICE: This will ship all items in your cart to the registry recipient."
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  spinner: { width: 20, height: 20 },
  text: { ...BodyTextStyles.small, flexShrink: 1, color: Colors.TEXT },
});
