/*
 * Shows the cart's shipping address, or a button to add one while there is none. Both hand a press
 * to the parent, which decides what opens.
 */
import { useAppSelector } from '@/core/store/hooks';
import {
  addCartShippingAddress,
  updateCartEmailAddress,
  updateCartShippingAddress,
} from '@/features/cart/addresses/operations';
import {
  selectCartEmailAddress,
  selectShippingAddressToDisplay,
} from '@/features/cart/addresses/selectors';
import { selectIsPendingAction, selectIsPendingCartActions } from '@/features/cart/selectors';
import { CheckoutAddressBlock } from '../addresses/CheckoutAddressBlock';
import { CheckoutAddressBlockEmpty } from '../addresses/CheckoutAddressBlockEmpty';

interface CheckoutShippingBlockAddressProps {
  /** Whether only saved addresses may be used. */
  isRestricted: boolean;
  /** Whether there is no saved address. */
  isWithoutChoice: boolean;
  onPress: () => void;
}

/** The shipping address, or a button to add one. */
export function CheckoutShippingBlockAddress({
  isRestricted,
  isWithoutChoice,
  onPress,
}: CheckoutShippingBlockAddressProps) {
  const address = useAppSelector(selectShippingAddressToDisplay);
  const email = useAppSelector(selectCartEmailAddress);
  const isCartBusy = useAppSelector(selectIsPendingCartActions);
  // Narrower than isCartBusy: it is about these three changes to the address or the email, not
  // about cart actions in general.
  const isPending = useAppSelector((state) =>
    selectIsPendingAction(
      state,
      updateCartShippingAddress,
      addCartShippingAddress,
      updateCartEmailAddress,
    ),
  );
  // The restriction is passed on only here, where a new address would be added.
  if (!address) {
    return (
      <CheckoutAddressBlockEmpty
        isPending={isPending}
        onPress={onPress}
        restrictEmployeeAddNewAddress={isRestricted}
        title="Add Shipping Address"
      />
    );
  }
  // Disabled while the cart is busy, and also when there is no saved address and no new one may be
  // added, because a press would then lead nowhere.
  return (
    <CheckoutAddressBlock
      address={address}
      disabled={isCartBusy || isWithoutChoice}
      email={email}
      isPending={isPending}
      onPress={onPress}
    />
  );
}
