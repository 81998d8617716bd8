import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { findOrder } from '@/features/orders/placing/operations';
import { orderAgain } from '@/features/orders/placing/ordersInDoubt';
import { selectOrderInDoubt } from '@/features/orders/placing/selectors';
import { confirm } from '@/ui/sheets/confirm';

const WARNING =
  'Your last order may have gone through. If you order again, you may get and pay for everything twice. Please check your email or your orders first.';

/**
 * Goes on to an order. If the shopper's last one may stand, the service is asked once more; a shopper
 * who still can't be told is warned, and decides.
 */
export function useOrderAgain(goOn: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isAsking, setIsAsking] = useState(false);

  async function order() {
    setIsAsking(true);
    const isFound = await dispatch(findOrder());
    setIsAsking(false);
    // The app opens the confirmation of an order that was found, also while the warning was open.
    if (isFound || !navigation.isFocused()) return;

    const doubt = selectOrderInDoubt(getState());
    if (!doubt || doubt.ordersAgain) return goOn();
    confirm('Order again?', WARNING, 'Order Again', () => {
      orderAgain();
      order();
    });
  }
  return { order, isAsking };
}
