import { useNavigation } from '@react-navigation/native';
import { addAddress } from '@/api/addresses/operations';
import { selectIsPendingAddresses } from '@/api/addresses/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { AddressFormView } from './AddressFormView';

/** Leads back to the saved addresses, which tell what has come of it. */
export function AddAddressScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return (
    <AddressFormView
      isPending={useAppSelector(selectIsPendingAddresses)}
      onSubmit={(values) => {
        dispatch(addAddress(values));
        navigation.goBack();
      }}
      title="Add Address"
      type={CheckoutAddressFormScreenType.ADDRESS}
    />
  );
}
