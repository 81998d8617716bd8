/*
 * Connects the shared address form to the cart's shipping address. After saving it goes back one
 * step, so it returns to whichever screen opened it and needs no route parameter for that.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { addCartShippingAddress } from '@/features/cart/addresses/operations';
import { selectShippingAddressToDisplay } from '@/features/cart/addresses/selectors';
import { CheckoutAddressForm } from './CheckoutAddressForm';
import { CheckoutAddressFormScreenType } from './formTypes';

/** The form for a new shipping address. */
export function CheckoutShippingAddressFormScreen() {
  const navigation = useNavigation();
  return (
    <CheckoutAddressForm
      address={useAppSelector(selectShippingAddressToDisplay)}
      onSaved={() => navigation.goBack()}
      putOnCart={addCartShippingAddress}
      type={CheckoutAddressFormScreenType.SHIPPING}
    />
  );
}
