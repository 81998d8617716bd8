import { useNavigation } from '@react-navigation/native';
import { UIMessages } from '@/core/constants/messages';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { addToast } from '@/core/toasts/slice';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { viewOrderDetailsEvent } from '../events';
import { getOrder } from '../operations';

/** Reads an order, and opens its page once it is there. */
export function useOrderOpener() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  return (orderNumber: string) =>
    dispatch(
      getOrder({
        payload: orderNumber,
        onSuccess: whileOpen(() => {
          viewOrderDetailsEvent('online');
          navigation.navigate(AccountStackScreens.ORDER_DETAILS, { orderNumber });
        }),
        onError: () => dispatch(addToast({ message: UIMessages.GENERIC_ERROR, icon: 'alert' })),
      }),
    );
}
