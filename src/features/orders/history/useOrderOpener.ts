import { useNavigation } from '@react-navigation/native';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { failureToast } from '@/core/toasts/slice';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { type OrderType, viewOrderDetailsEvent } from '../events';
import { getInstoreOrderDetails, getOrder } from '../operations';

const PAGES = {
  online: AccountStackScreens.ORDER_DETAILS,
  instore: AccountStackScreens.INSTORE_ORDER_DETAILS,
};

/** Returns a function that loads an order or receipt, and then opens its page. */
export function useOrderOpener(type: OrderType) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();

  return (orderNumber: string): void => {
    const open = () => {
      const { pendingOrderId } = getState().orders;
      const hasTappedAnother = pendingOrderId !== null && pendingOrderId !== orderNumber;
      if (hasTappedAnother) return;
      viewOrderDetailsEvent(type);
      navigation.navigate(PAGES[type], { orderNumber });
    };
    const showFailure = () => dispatch(failureToast());
    const request = {
      payload: orderNumber,
      onSuccess: whileOpen(open),
      onError: whileOpen(showFailure),
    };
    if (type === 'online') dispatch(getOrder(request));
    else dispatch(getInstoreOrderDetails(request));
  };
}
