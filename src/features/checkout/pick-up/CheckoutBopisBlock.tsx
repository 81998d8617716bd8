import { View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectBopisAddressToDisplay } from '@/features/cart/addresses/selectors';
import { selectPickUpItemIds } from '@/features/cart/selectors';
import { AddressFormatter } from '../addresses/AddressFormatter';
import { CheckoutBlock } from '../blocks/CheckoutBlock';
import { CheckoutBlockStyles } from '../blocks/CheckoutBlockStyles';
import { CheckoutBlockTitle } from '../blocks/CheckoutBlockTitle';

/** The store where the shopper collects what is picked up. */
export function CheckoutBopisBlock() {
  const store = useAppSelector(selectBopisAddressToDisplay);
  const isPickedUp = useAppSelector((state) => selectPickUpItemIds(state).length > 0);
  if (!store || !isPickedUp) return null;
  return (
    <CheckoutBlock>
      <CheckoutBlockTitle title="Store Pick Up" />
      <View style={CheckoutBlockStyles.content}>
        <AddressFormatter address={store} />
      </View>
    </CheckoutBlock>
  );
}
