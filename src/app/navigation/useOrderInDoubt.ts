import type { NavigationContainerRef } from '@react-navigation/native';
import { useEffect } from 'react';
import { CheckoutStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCartId } from '@/features/cart/selectors';
import { foundOrderShown } from '@/features/orders/placing/doubtSlice';
import { findOrder } from '@/features/orders/placing/operations';
import { selectOrderInDoubt } from '@/features/orders/placing/selectors';
import { endOrderNote } from '@/features/orders/placing/unseenOrder';
import { returnTo } from '@/ui/screens/navigation';

/**
 * The first and the longest pause between two requests, in milliseconds. The service may be down
 * for hours.
 */
const FIRST_PAUSE = 2_000;
const MAX_PAUSE = 600_000;

/**
 * The confirmation only opens above these pages. Closing it would also close any other page above
 * the tabs, and discard what was typed there.
 */
const MAY_BE_COVERED: string[] = [RootStackScreens.MAIN, RootStackScreens.CHECKOUT_STACK];

/**
 * If it is unknown whether an order was placed, asks the service until it knows, and opens the
 * confirmation if the order exists. Shoppers can first finish what they are doing on other pages,
 * such as a review.
 */
export function useOrderInDoubt(
  navigation: Pick<
    NavigationContainerRef<ReactNavigation.RootParamList>,
    'getRootState' | 'isReady' | 'navigate'
  >,
): void {
  const dispatch = useAppDispatch();
  const isInDoubt = useAppSelector((state) => selectOrderInDoubt(state) !== null);
  const ordersAgain = useAppSelector((state) => selectOrderInDoubt(state)?.ordersAgain);
  const isFound = useAppSelector(({ orderInDoubt }) => orderInDoubt.isFound);
  const cartId = useAppSelector(selectCartId);
  const latestOrder = useAppSelector(({ orders }) => orders.onlineOrderIds[0]);
  const screen = useAppSelector(({ screen }) => screen.screen);
  // If Android has replaced the app's activity, `screen` is known before the navigator is ready.
  const state = screen && navigation.isReady() ? navigation.getRootState() : undefined;
  const page = state?.routes.at(-1)?.name;
  // Don't disturb a shopper who is paying again: that payment finds out whether the last order was
  // placed.
  const isPaying = ordersAgain && page === RootStackScreens.CHECKOUT_STACK;
  // While a confirmation is open, another order would replace the one on the page.
  const isReading = screen === CheckoutStackScreens.CHECKOUT_CONFIRMATION;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new cart or order should trigger a request at once
  useEffect(() => {
    if (!isInDoubt || isReading) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    async function ask(pause: number) {
      await dispatch(findOrder());
      if (isOver || isPaying) return;
      timer = setTimeout(ask, pause, Math.min(1.5 * pause, MAX_PAUSE));
    }
    ask(FIRST_PAUSE);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [dispatch, isInDoubt, isPaying, isReading, cartId, latestOrder]);

  useEffect(() => {
    if (!isFound || !page || !MAY_BE_COVERED.includes(page)) return;
    dispatch(foundOrderShown());
    endOrderNote();
    const confirmation = { screen: CheckoutStackScreens.CHECKOUT_CONFIRMATION };
    returnTo(navigation, RootStackScreens.CHECKOUT_STACK, confirmation);
  }, [dispatch, navigation, isFound, page]);
}
