import { useNavigation } from '@react-navigation/native';
import { OrderTrackerStackScreens, RootStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { orderTrackerOpenEvent } from '../events';
import { selectStickyInProgressOnlineOrders } from '../openPickups';

/** The way to the tracker, for an order that is still to be collected. */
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
