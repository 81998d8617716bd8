/*
 * Turns the order's pickup type into a short text and a button that offers the other type. It
 * keeps no state of its own: what it shows follows from the `order` prop, and a press logs an
 * analytics event and then dispatches the new type with the order number.
 */
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { CustomerStatus, PickupType } from '../../models';
import { setOrderPickupType } from '../../operations';
import { OrderStatus } from '../../status';
import { setBopisPickupTypeAnalyticsEvent } from '../events';
import { OrderTrackerStyles } from '../OrderTrackerStyles';
import { StatusTexts } from '../states/StatusTexts';
import type { TrackedOrder } from '../trackedOrder';

const { IN_STORE, CURBSIDE } = PickupType;

/** Shows the chosen pickup method, and lets the shopper switch it until they have arrived. */
export function AlternatePickupMethodBlock({ orderNumber, order }: TrackedOrder) {
  const dispatch = useAppDispatch();
  const { customerStatus, type } = order.pickupInformation;
  const isOver = order.orderPickupStatus === OrderStatus.PICKED_UP;
  // Without a type there is nothing to switch, and after arrival or pickup a change would come too
  // late.
  if (!type || customerStatus === CustomerStatus.ARRIVED || isOver) return null;

  // Also decides whether the button can be disabled: an order without curbside pickup blocks the
  // switch to curbside, but not the way back to in-store.
  const isCurbside = type === CURBSIDE;
  function change() {
    const other = isCurbside ? IN_STORE : CURBSIDE;
    setBopisPickupTypeAnalyticsEvent(other);
    dispatch(setOrderPickupType({ type: other, orderNumber }));
  }
  return (
    <View style={OrderTrackerStyles.block}>
      {isCurbside ? (
        <StatusTexts
          text="Your order will be brought out to your vehicle"
          title="Curbside Pickup"
        />
      ) : (
        <StatusTexts
          text="Your order will be waiting for you at the customer service center"
          title="In-Store Pickup"
        />
      )}
      <GlobalButton
        disabled={!isCurbside && !order.isCurbsidePickupAvailable}
        onPress={change}
        title={isCurbside ? 'Switch to In-store Pickup' : 'Switch to Curbside Pickup'}
        variant={isCurbside ? 'secondary' : 'tertiary'}
      />
    </View>
  );
}
