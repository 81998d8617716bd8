import type { NavigationContainerRef } from '@react-navigation/native';
import { useEffect } from 'react';
import { CheckoutStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCartId } from '@/features/cart/selectors';
import { foundOrderShown } from '@/features/orders/placing/doubtSlice';
import { findOrder } from '@/features/orders/placing/operations';
import { selectOrderInDoubt } from '@/features/orders/placing/selectors';
import { returnTo } from '@/ui/screens/ways';

/** Milliseconds between two questions: at first, and at most. The service may be gone for hours. */
const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 600_000;

/** Closing the confirmation closes every other page over the tabs, with what was typed there. */
const MAY_BE_COVERED: string[] = [RootStackScreens.MAIN, RootStackScreens.CHECKOUT_STACK];

/**
 * Asks for an order in doubt until it is settled, and opens its confirmation once it stands. A shopper
 * who is writing a review or signing in finishes that first.
 */
export function useOrderInDoubt(
  navigation: Pick<
    NavigationContainerRef<ReactNavigation.RootParamList>,
    'getRootState' | 'navigate'
  >,
): void {
  const dispatch = useAppDispatch();
  const isInDoubt = useAppSelector((state) => selectOrderInDoubt(state) !== null);
  const ordersAgain = useAppSelector((state) => selectOrderInDoubt(state)?.ordersAgain);
  const isFound = useAppSelector(({ orderInDoubt }) => orderInDoubt.isFound);
  const cartId = useAppSelector(selectCartId);
  const latestOrder = useAppSelector(({ orders }) => orders.onlineOrderIds[0]);
  const screen = useAppSelector(({ screen }) => screen.screen);
  const page = screen && navigation.getRootState()?.routes.at(-1)?.name;
  // The next payment tells what has come of the last one. Until then the shopper pays undisturbed.
  const isPaying = ordersAgain && page === RootStackScreens.CHECKOUT_STACK;
  // Another order that is found would take the place of the one on the page.
  const isReading = screen === CheckoutStackScreens.CHECKOUT_CONFIRMATION;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another cart or order is a reason to ask at once
  useEffect(() => {
    if (!isInDoubt || isReading) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    async function ask(pause: number) {
      await dispatch(findOrder());
      if (isOver || isPaying) return;
      timer = setTimeout(ask, pause, Math.min(1.5 * pause, LONGEST_PAUSE));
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
    const confirmation = { screen: CheckoutStackScreens.CHECKOUT_CONFIRMATION };
    returnTo(navigation, RootStackScreens.CHECKOUT_STACK, confirmation);
  }, [dispatch, navigation, isFound, page]);
}
