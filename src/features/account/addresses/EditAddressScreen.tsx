import { updateAddress } from '@/api/addresses/operations';
import { selectAddressDetail } from '@/api/addresses/selectors';
import type { AddressStackScreens, RegistryStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { useParams } from '@/ui/screens/useParams';
import { AddressFormView } from './AddressFormView';
import { useAddressSaving } from './useAddressSaving';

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
  const { save, ...progress } = useAddressSaving();
  return (
    <AddressFormView
      {...progress}
      address={useParametricSelector(selectAddressDetail, id)}
      onSubmit={(values) => save(updateAddress({ ...values, addressId: id }))}
      title="Edit Address"
      type={CheckoutAddressFormScreenType.ADDRESS}
    />
  );
}
