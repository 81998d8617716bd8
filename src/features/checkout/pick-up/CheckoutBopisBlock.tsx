/*
 * Shows the addresses that selectPickupAddresses finds, one under the other in a single checkout
 * block. It keeps no state of its own, so a change of the cart or the stores reaches it through
 * that selector.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { AddressFormatter } from '../addresses/AddressFormatter';
import { CheckoutBlock } from '../blocks/CheckoutBlock';
import { CheckoutBlockStyles } from '../blocks/CheckoutBlockStyles';
import { CheckoutBlockTitle } from '../blocks/CheckoutBlockTitle';
import { selectPickupAddresses } from './selectors';

/** The stores where the order is picked up. */
export function CheckoutBopisBlock() {
  const stores = useAppSelector(selectPickupAddresses);
  // Without this, an order with no pickup address would still show the title above an empty block.
  if (stores.length === 0) return null;
  return (
    <CheckoutBlock>
      <CheckoutBlockTitle title="Store Pick Up" />
      {stores.map((store, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two stores can have the same address
        <View key={position} style={CheckoutBlockStyles.content}>
          <AddressFormatter address={store} />
        </View>
      ))}
    </CheckoutBlock>
  );
}
