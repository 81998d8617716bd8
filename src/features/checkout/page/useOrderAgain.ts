import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { findOrder } from '@/features/orders/placing/operations';
import { noteOrderAgain } from '@/features/orders/placing/ordersInDoubt';
import { selectOrderInDoubt } from '@/features/orders/placing/selectors';
import { useSheet } from '@/ui/sheets/useSheet';

/**
 * Continues to a new order. If the shopper's last order may have been placed, asks the server
 * first. If that doesn't settle it, the shopper is warned and decides.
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
    // If the last order was found, the app opens its confirmation.
    if (isFound || !navigation.isFocused()) return;

    const doubt = selectOrderInDoubt(getState());
    if (!doubt || doubt.ordersAgain) goOn();
    else openSheet();
  }
  return {
    order,
    isAsking,
    /** Whether to warn the shopper that the last order may have been placed. */
    isWarning: showSheet && isInDoubt,
    stopWarning: closeSheet,
    orderAgain() {
      noteOrderAgain();
      order();
    },
  };
}
