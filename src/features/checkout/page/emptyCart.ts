import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { getState } from '@/core/store/store';
import {
  selectCartCount,
  selectHasCartDetails,
  selectIsPendingStartCheckout,
} from '@/features/cart/selectors';
import { useCheckout } from './CheckoutContext';

const CART_IS_GONE = 'This cart is empty now. It may have been ordered on another device.';

/** Returns to the cart and says why. */
export function useLeaveEmptyCart(): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return () => {
    dispatch(failureToast(CART_IS_GONE));
    navigation.goBack();
  };
}

/**
 * Whether an order in doubt may have emptied the cart. The app already informs the shopper of it.
 */
const hasOrderInDoubt = ({ orderInDoubt: { orders, isFound } }: RootState) =>
  isFound || orders.length > 0;

/**
 * Leaves the checkout if the cart turns out to be empty after loading or after an attempt to pay.
 */
export function useEmptyCartCheck(): void {
  const navigation = useNavigation();
  const leave = useLeaveEmptyCart();
  const { isPendingPlaceOrder } = useCheckout();
  const isStarting = useAppSelector(selectIsPendingStartCheckout);
  const isBusy = isStarting || isPendingPlaceOrder;
  const wasBusy = useRef(isBusy);
  useEffect(() => {
    const isDone = wasBusy.current && !isBusy;
    wasBusy.current = isBusy;
    const state = getState();
    const isEmpty = selectHasCartDetails(state) && !selectCartCount(state);
    if (isDone && isEmpty && !hasOrderInDoubt(state) && navigation.isFocused()) leave();
  });
}
