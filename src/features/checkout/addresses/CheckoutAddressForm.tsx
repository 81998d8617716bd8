import type { AddressDetails } from '@/api/addresses/addressDetails';
import { addAddress } from '@/api/addresses/operations';
import { useIsGuest } from '@/api/auth/selectors';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AddressFormView } from '@/features/account/addresses/AddressFormView';
import type {
  addCartBillingAddress,
  addCartShippingAddress,
} from '@/features/cart/addresses/operations';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import type { CheckoutAddressFormScreenType } from './formTypes';

interface CheckoutAddressFormProps {
  type: CheckoutAddressFormScreenType;
  /** The cart's address. Only filled in for guests, because customers can choose a saved one. */
  address?: AddressDetails;
  /** Saves the new address on the cart. */
  putOnCart: typeof addCartBillingAddress | typeof addCartShippingAddress;
  onSaved: () => void;
}

/** Adds a new address to the cart. The form stays open until the cart has the address. */
export function CheckoutAddressForm({
  type,
  address,
  putOnCart,
  onSaved,
}: CheckoutAddressFormProps) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const isGuest = useIsGuest();
  const isPending = useAppSelector((state) => selectIsPendingAction(state, putOnCart));
  return (
    <AddressFormView
      address={isGuest ? address : undefined}
      isPending={isPending}
      onSubmit={(values, { saveAddress, useForBilling }) => {
        dispatch(
          putOnCart({
            payload: { ...values, useForBilling },
            onSuccess: whileOpen(onSaved),
            onError: () => dispatch(failureToast()),
          }),
        );
        if (saveAddress) dispatch(addAddress(values));
      }}
      title={type}
      type={type}
    />
  );
}
