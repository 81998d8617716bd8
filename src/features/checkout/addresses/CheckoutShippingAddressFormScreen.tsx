import { useNavigation } from '@react-navigation/native';
import { addAddress } from '@/api/addresses/operations';
import { useIsGuest } from '@/api/auth/selectors';
import { UIMessages } from '@/core/constants/messages';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addToast } from '@/core/toasts/slice';
import { AddressFormView } from '@/features/account/addresses/AddressFormView';
import { addCartShippingAddress } from '@/features/cart/addresses/operations';
import { selectShippingAddressToDisplay } from '@/features/cart/addresses/selectors';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { CheckoutAddressFormScreenType } from './formTypes';

/** A new address that the order ships to. */
export function CheckoutShippingAddressFormScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const isGuest = useIsGuest();
  const address = useAppSelector(selectShippingAddressToDisplay);
  const isPending = useAppSelector((state) =>
    selectIsPendingAction(state, 'addCartShippingAddress'),
  );
  return (
    <AddressFormView
      address={isGuest ? address : undefined}
      isPending={isPending}
      onSubmit={(values, { saveAddress, useForBilling }) => {
        dispatch(
          addCartShippingAddress({
            payload: { ...values, useForBilling },
            onSuccess: whileOpen(() => {
              if (saveAddress) dispatch(addAddress(values));
              navigation.goBack();
            }),
            onError: () => dispatch(addToast({ message: UIMessages.GENERIC_ERROR, icon: 'alert' })),
          }),
        );
      }}
      title={CheckoutAddressFormScreenType.SHIPPING}
      type={CheckoutAddressFormScreenType.SHIPPING}
    />
  );
}
