import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { getState } from '@/core/store/store';
import {
  selectCartCount,
  selectHasCartDetails,
  selectIsPendingStartCheckout,
} from '@/features/cart/selectors';
import { useIsShown } from '@/ui/screens/useIsShown';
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

const selectIsEmpty = (state: RootState): boolean =>
  selectHasCartDetails(state) && !selectCartCount(state);

/** Leaves the checkout as soon as the cart is empty, for example after a reload. */
export function useEmptyCartCheck(): void {
  const leave = useEffectEvent(useLeaveEmptyCart());
  const isShown = useIsShown();
  const { isPendingPlaceOrder } = useCheckout();
  const isStarting = useAppSelector(selectIsPendingStartCheckout);
  const isEmpty = useAppSelector(selectIsEmpty);
  const mustLeave = isEmpty && isShown && !isStarting && !isPendingPlaceOrder;
  useEffect(() => {
    if (mustLeave && !hasOrderInDoubt(getState())) leave();
  }, [mustLeave]);
}
