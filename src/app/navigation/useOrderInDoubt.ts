import type { NavigationContainerRef } from '@react-navigation/native';
import { useEffect } from 'react';
import { CheckoutStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCartId } from '@/features/cart/selectors';
import { foundOrderShown } from '@/features/orders/placing/doubtSlice';
import { findOrder } from '@/features/orders/placing/operations';
import { selectOrderInDoubt } from '@/features/orders/placing/selectors';
import { returnTo } from '@/ui/screens/ways';

/** Milliseconds between two questions: at first, and at most. */
const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 30_000;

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
  // The next payment tells what has come of the last one. Until then the shopper pays undisturbed.
  const ordersAgain = useAppSelector((state) => selectOrderInDoubt(state)?.ordersAgain);
  const isFound = useAppSelector(({ orderInDoubt }) => orderInDoubt.isFound);
  const cartId = useAppSelector(selectCartId);
  const latestOrder = useAppSelector(({ orders }) => orders.onlineOrderIds[0]);
  const screen = useAppSelector(({ screen }) => screen.screen);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another cart or order is a reason to ask at once
  useEffect(() => {
    if (!isInDoubt) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    async function ask(pause: number) {
      await dispatch(findOrder());
      if (isOver || ordersAgain) return;
      timer = setTimeout(ask, pause, Math.min(1.5 * pause, LONGEST_PAUSE));
    }
    ask(FIRST_PAUSE);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [dispatch, isInDoubt, ordersAgain, cartId, latestOrder]);

  useEffect(() => {
    const page = screen && navigation.getRootState()?.routes.at(-1)?.name;
    if (!isFound || !page || !MAY_BE_COVERED.includes(page)) return;
    dispatch(foundOrderShown());
    const confirmation = { screen: CheckoutStackScreens.CHECKOUT_CONFIRMATION };
    returnTo(navigation, RootStackScreens.CHECKOUT_STACK, confirmation);
  }, [dispatch, navigation, isFound, screen]);
}
