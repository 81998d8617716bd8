import { addAddress } from '@/api/addresses/operations';
import { selectIsPendingAddresses } from '@/api/addresses/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { useClose } from '@/ui/screens/useClose';
import { AddressFormView } from './AddressFormView';

export function AddAddressScreen() {
  const dispatch = useAppDispatch();
  const close = useClose();
  return (
    <AddressFormView
      isPending={useAppSelector(selectIsPendingAddresses)}
      onSubmit={(values) => {
        dispatch(addAddress(values));
        close();
      }}
      title="Add Address"
      type={CheckoutAddressFormScreenType.ADDRESS}
    />
  );
}
