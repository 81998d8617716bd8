import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { findOrder } from '@/features/orders/placing/operations';
import { orderAgain } from '@/features/orders/placing/ordersInDoubt';
import { selectOrderInDoubt } from '@/features/orders/placing/selectors';
import { useSheet } from '@/ui/sheets/useSheet';

/**
 * Goes on to an order. If the shopper's last one may stand, the service is asked once more; a shopper
 * who still can't be told is warned, and decides.
 */
export function useOrderAgain(goOn: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isAsking, setIsAsking] = useState(false);
  const isInDoubt = useAppSelector((state) => selectOrderInDoubt(state) !== null);
  const { showSheet, openSheet, closeSheet } = useSheet();

  async function order() {
    closeSheet();
    setIsAsking(true);
    const isFound = await dispatch(findOrder());
    setIsAsking(false);
    // The app opens the confirmation of an order that was found.
    if (isFound || !navigation.isFocused()) return;

    const doubt = selectOrderInDoubt(getState());
    if (!doubt || doubt.ordersAgain) goOn();
    else openSheet();
  }
  return {
    order,
    isAsking,
    /** The last order may stand, and the shopper has to decide. */
    isWarning: showSheet && isInDoubt,
    stopWarning: closeSheet,
    orderAgain() {
      orderAgain();
      order();
    },
  };
}
