import { type RouteProp, useRoute } from '@react-navigation/native';
import { updateAddress } from '@/api/addresses/operations';
import { selectAddressDetail, selectIsPendingAddresses } from '@/api/addresses/selectors';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { useClose } from '@/ui/screens/useClose';
import { AddressFormView } from './AddressFormView';

export function EditAddressScreen() {
  const { id } = useRoute<RouteProp<{ Edit: { id: string } }>>().params;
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
