import { updateAddress } from '@/api/addresses/operations';
import { selectAddressDetail, selectIsPendingAddresses } from '@/api/addresses/selectors';
import type { AddressStackScreens, RegistryStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { useClose } from '@/ui/screens/useClose';
import { useParams } from '@/ui/screens/useParams';
import { AddressFormView } from './AddressFormView';

declare module '@/core/routeParams' {
  interface RouteParams {
    [AddressStackScreens.EDIT_ADDRESS_SCREEN]: { id: string };
    [RegistryStackScreens.REGISTRY_EDIT_ADDRESS]: { id: string };
  }
}

export function EditAddressScreen() {
  const { id } = useParams<
    | typeof AddressStackScreens.EDIT_ADDRESS_SCREEN
    | typeof RegistryStackScreens.REGISTRY_EDIT_ADDRESS
  >();
  const dispatch = useAppDispatch();
  const close = useClose();
  return (
    <AddressFormView
      address={useParametricSelector(selectAddressDetail, id)}
      isPending={useAppSelector(selectIsPendingAddresses)}
      onSubmit={(values) => {
        dispatch(updateAddress({ ...values, addressId: id }));
        close();
      }}
      title="Edit Address"
      type={CheckoutAddressFormScreenType.ADDRESS}
    />
  );
}
