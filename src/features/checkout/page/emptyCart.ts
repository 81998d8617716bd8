import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { failureToast } from '@/core/toasts/slice';
import {
  selectCartCount,
  selectHasCartDetails,
  selectIsPendingStartCheckout,
} from '@/features/cart/selectors';

const CART_IS_GONE = 'This cart is empty now. It may have been ordered on another device.';

/** Leads back to the cart, and says why. */
export function useLeaveEmptyCart(): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return () => {
    dispatch(failureToast(CART_IS_GONE));
    navigation.goBack();
  };
}

/** Leaves the checkout if the cart turns out to be empty once it is loaded. */
export function useFilledCart(): void {
  const navigation = useNavigation();
  const leave = useLeaveEmptyCart();
  const isStarting = useAppSelector(selectIsPendingStartCheckout);
  const wasStarting = useRef(isStarting);
  useEffect(() => {
    const hasStarted = wasStarting.current && !isStarting;
    wasStarting.current = isStarting;
    const state = getState();
    const isEmpty = selectHasCartDetails(state) && !selectCartCount(state);
    if (hasStarted && isEmpty && navigation.isFocused()) leave();
  });
}
