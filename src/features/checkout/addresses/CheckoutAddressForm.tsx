import type { AddressDetails } from '@/api/addresses/addressDetails';
import { addAddress } from '@/api/addresses/operations';
import { useIsGuest } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { failureToast } from '@/core/toasts/slice';
import { AddressFormView } from '@/features/account/addresses/AddressFormView';
import type { addCartBillingAddress } from '@/features/cart/addresses/operations';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import type { CheckoutAddressFormScreenType } from './formTypes';

interface CheckoutAddressFormProps {
  type: CheckoutAddressFormScreenType;
  /** The cart's address. Only guests go on with it: customers have theirs to choose from. */
  address?: AddressDetails;
  /** Puts the new address on the cart. */
  putOnCart: typeof addCartBillingAddress;
  onSaved: () => void;
}

/** A new address for the cart. The form stays open until the cart has it. */
export function CheckoutAddressForm({
  type,
  address,
  putOnCart,
  onSaved,
}: CheckoutAddressFormProps) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const isGuest = useIsGuest();
  const isPending = useAppSelector((state) => selectIsPendingAction(state, putOnCart.typePrefix));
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
