import { useNavigation } from '@react-navigation/native';
import { OrderTrackerStackScreens, RootStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { orderTrackerOpenEvent } from '../events';
import { selectStickyInProgressOnlineOrders } from '../openPickups';

/** Opens the tracker. Shown only for orders that are still to be picked up. */
export function OrderTrackerButton({ orderNumber }: { orderNumber: string }) {
  const navigation = useNavigation();
  const isOpen = useAppSelector((state) =>
    selectStickyInProgressOnlineOrders(state).some(({ number }) => number === orderNumber),
  );
  if (!isOpen) return null;

  function track() {
    orderTrackerOpenEvent('order details');
    navigation.navigate(RootStackScreens.ORDER_TRACKER_MODAL, {
      screen: OrderTrackerStackScreens.BOPIS_LANDING,
      params: { orderNumber },
    });
  }
  return <GlobalButton onPress={track} title="Track Order" />;
}
