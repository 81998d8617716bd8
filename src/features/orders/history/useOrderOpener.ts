/*
 * Loads an order or receipt into the store and opens the page that suits its type, or shows a
 * toast if loading failed. Both outcomes are prepared with `whileOpen` before the request starts,
 * and one of them runs after it ends.
 */
import { useNavigation } from '@react-navigation/native';
import { failureToast } from '@/core/messages/toasts';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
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

  return async (orderNumber: string): Promise<void> => {
    const open = whileOpen(() => {
      // This request is over, so a pending id belongs to a later tap. That tap opens its own page,
      // and opening both would stack them.
      const hasTappedAnother = getState().orders.pendingOrderId !== null;
      if (hasTappedAnother) return;
      viewOrderDetailsEvent(type);
      navigation.navigate(PAGES[type], { orderNumber });
    });
    const showFailure = whileOpen(() => dispatch(failureToast()));
    const order = { payload: orderNumber };
    const { meta } = await (type === 'online'
      ? dispatch(getOrder(order))
      : dispatch(getInstoreOrderDetails(order)));
    // A dispatched thunk resolves even when its request fails, so the status tells the outcome,
    // not an exception.
    if (meta.requestStatus === 'fulfilled') open();
    else showFailure();
  };
}
