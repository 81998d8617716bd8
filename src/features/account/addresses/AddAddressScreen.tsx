import { addAddress } from '@/api/addresses/operations';
import { selectIsPendingAddresses } from '@/api/addresses/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { AddressFormView } from './AddressFormView';
import { useReturnToBook } from './useReturnToBook';

export function AddAddressScreen() {
  const dispatch = useAppDispatch();
  const returnToBook = useReturnToBook();
  return (
    <AddressFormView
      isPending={useAppSelector(selectIsPendingAddresses)}
      onSubmit={(values) => {
        dispatch(addAddress(values));
        returnToBook();
      }}
      title="Add Address"
      type={CheckoutAddressFormScreenType.ADDRESS}
    />
  );
}
