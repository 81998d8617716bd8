import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { addAddress } from '@/api/addresses/operations';
import { useIsGuest } from '@/api/auth/selectors';
import { UIMessages } from '@/core/constants/messages';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addToast } from '@/core/toasts/slice';
import { AddressFormView } from '@/features/account/addresses/AddressFormView';
import { addCartBillingAddress } from '@/features/cart/addresses/operations';
import { selectBillingAddressToDisplay } from '@/features/cart/addresses/selectors';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { returnTo } from '@/ui/screens/ways';
import { CheckoutAddressFormScreenType } from './formTypes';

type Params = { billing: { returnScreen?: string } | undefined };

/** A new address of whoever pays. */
export function CheckoutBillingAddressFormScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Params, 'billing'>>();
  const whileOpen = useWhileOpen();
  const isGuest = useIsGuest();
  const address = useAppSelector(selectBillingAddressToDisplay);
  const isPending = useAppSelector((state) =>
    selectIsPendingAction(state, 'addCartBillingAddress'),
  );
  return (
    <AddressFormView
      address={isGuest ? address : undefined}
      isPending={isPending}
      onSubmit={(values, { saveAddress }) => {
        dispatch(
          addCartBillingAddress({
            payload: values,
            onSuccess: whileOpen(() => {
              if (saveAddress) dispatch(addAddress(values));
              returnTo(navigation, params?.returnScreen ?? CheckoutStackScreens.CHECKOUT);
            }),
            onError: () => dispatch(addToast({ message: UIMessages.GENERIC_ERROR, icon: 'alert' })),
          }),
        );
      }}
      title={CheckoutAddressFormScreenType.BILLING}
      type={CheckoutAddressFormScreenType.BILLING}
    />
  );
}
