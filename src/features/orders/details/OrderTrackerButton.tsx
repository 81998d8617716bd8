/*
 * Offers a button that opens the tracker for one order, as long as that order is among the open
 * online orders in the store. It also reads the online orders, and keeps the button's room free
 * until that read has settled.
 */
import { useNavigation } from '@react-navigation/native';
import { OrderTrackerStackScreens, RootStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { DEFAULT_BUTTON_HEIGHT, GlobalButton } from '@/ui/buttons/GlobalButton';
import { KeptRoom } from '@/ui/screens/KeptRoom';
import { orderTrackerOpenEvent } from '../events';
import { selectStickyInProgressOnlineOrders } from '../openPickups';
import { getOnlineOrders } from '../operations';

/** Opens the tracker. Shown only for orders that are still to be picked up. */
export function OrderTrackerButton({ orderNumber }: { orderNumber: string }) {
  const navigation = useNavigation();
  // The comparison is exact, so the number must be spelled as in the list.
  const isOpen = useAppSelector((state) =>
    selectStickyInProgressOnlineOrders(state).some(({ number }) => number === orderNumber),
  );
  // Affects only the reserved room. The button itself depends on `isOpen` and can appear before
  // the read settles.
  const { isSettled } = useRead(getOnlineOrders, undefined);

  function track() {
    orderTrackerOpenEvent('order details');
    navigation.navigate(RootStackScreens.ORDER_TRACKER_MODAL, {
      screen: OrderTrackerStackScreens.BOPIS_LANDING,
      params: { orderNumber },
    });
  }
  return (
    <KeptRoom awaited={!isSettled && DEFAULT_BUTTON_HEIGHT}>
      {isOpen && <GlobalButton onPress={track} title="Track Order" />}
    </KeptRoom>
  );
}
