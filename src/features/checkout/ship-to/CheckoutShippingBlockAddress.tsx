import { useAppSelector } from '@/core/store/hooks';
import {
  selectCartEmailAddress,
  selectShippingAddressToDisplay,
} from '@/features/cart/addresses/selectors';
import { selectIsPendingAction, selectIsPendingCartActions } from '@/features/cart/selectors';
import { CheckoutAddressBlock } from '../addresses/CheckoutAddressBlock';
import { CheckoutAddressBlockEmpty } from '../addresses/CheckoutAddressBlockEmpty';

interface CheckoutShippingBlockAddressProps {
  /** Only saved addresses may be used. */
  isRestricted: boolean;
  /** And there is none. */
  isWithoutChoice: boolean;
  onPress: () => void;
}

/** The address that the order ships to, or the call for one. */
export function CheckoutShippingBlockAddress({
  isRestricted,
  isWithoutChoice,
  onPress,
}: CheckoutShippingBlockAddressProps) {
  const address = useAppSelector(selectShippingAddressToDisplay);
  const email = useAppSelector(selectCartEmailAddress);
  const isCartBusy = useAppSelector(selectIsPendingCartActions);
  const isPending = useAppSelector((state) =>
    selectIsPendingAction(
      state,
      'updateCartShippingAddress',
      'addCartShippingAddress',
      'updateCartEmailAddress',
    ),
  );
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
