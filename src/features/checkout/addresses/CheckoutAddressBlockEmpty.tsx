/*
 * Stands in where the checkout has no address to show, and offers one button with two modes.
 * Normally the button calls the parent's onPress. If the shopper is restricted to saved addresses
 * and the store has none, it dispatches getAddresses instead. The mode decides the title, the
 * handler and which pending state counts as busy.
 */
import { StyleSheet, View } from 'react-native';
import { getAddresses } from '@/api/addresses/operations';
import { selectHasSavedAddress, selectIsPendingAddresses } from '@/api/addresses/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectIsPendingCartActions } from '@/features/cart/selectors';
import { SmallButton } from '@/ui/buttons/SmallButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Spacing } from '@/ui/theme/spacing';

interface CheckoutAddressBlockEmptyProps {
  title: string;
  isPending: boolean;
  onPress: () => void;
  restrictEmployeeAddNewAddress?: boolean;
}

/**
 * A button to add an address. For employees who may only use saved addresses but have none, it
 * loads them again.
 */
export function CheckoutAddressBlockEmpty({
  title,
  isPending,
  onPress,
  restrictEmployeeAddNewAddress = false,
}: CheckoutAddressBlockEmptyProps) {
  const dispatch = useAppDispatch();
  const hasSavedAddress = useAppSelector(selectHasSavedAddress);
  const isLoadingAddresses = useAppSelector(selectIsPendingAddresses);
  const isCartBusy = useAppSelector(selectIsPendingCartActions);
  // A restricted shopper who does have a saved address gets the normal mode, so onPress still runs
  // for them.
  const needsSavedAddress = restrictEmployeeAddNewAddress && !hasSavedAddress;
  // Each mode watches its own work: the retry waits for the addresses, the normal mode for the
  // parent's `isPending`. A busy cart therefore doesn't block the retry, but it does block the
  // normal button.
  const isBusy = needsSavedAddress ? isLoadingAddresses : isPending;

  return (
    <View style={[styles.button, (isPending || isCartBusy) && styles.dimmed]}>
      <SmallButton
        disabled={isBusy || (isCartBusy && !needsSavedAddress)}
        onPress={needsSavedAddress ? () => dispatch(getAddresses()) : onPress}
        renderIcon={isBusy ? (color) => <LoadingIndicator color={color} size={16} /> : undefined}
        title={needsSavedAddress ? 'No employee address found. Retry?' : title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
  },
  dimmed: { opacity: 0.6 },
});
