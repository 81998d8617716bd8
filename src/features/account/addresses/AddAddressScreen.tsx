import { addAddress } from '@/api/addresses/operations';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { AddressFormView } from './AddressFormView';
import { useAddressSaving } from './useAddressSaving';

export function AddAddressScreen() {
  const { save, ...progress } = useAddressSaving();
  return (
    <AddressFormView
      {...progress}
      onSubmit={(values) => save(addAddress(values))}
      title="Add Address"
      type={CheckoutAddressFormScreenType.ADDRESS}
    />
  );
}
