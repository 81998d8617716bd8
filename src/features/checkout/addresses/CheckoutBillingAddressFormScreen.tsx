import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { addCartBillingAddress } from '@/features/cart/addresses/operations';
import { selectBillingAddressToDisplay } from '@/features/cart/addresses/selectors';
import { returnTo } from '@/ui/screens/ways';
import { CheckoutAddressForm } from './CheckoutAddressForm';
import { CheckoutAddressFormScreenType } from './formTypes';

type Params = { billing: { returnScreen?: string } | undefined };

/** The form for a new billing address. */
export function CheckoutBillingAddressFormScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Params, 'billing'>>();
  return (
    <CheckoutAddressForm
      address={useAppSelector(selectBillingAddressToDisplay)}
      onSaved={() => returnTo(navigation, params?.returnScreen ?? CheckoutStackScreens.CHECKOUT)}
      putOnCart={addCartBillingAddress}
      type={CheckoutAddressFormScreenType.BILLING}
    />
  );
}
