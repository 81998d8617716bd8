import type { NavigationContainerRef } from '@react-navigation/native';
import { useEffect } from 'react';
import { CheckoutStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCartId } from '@/features/cart/selectors';
import { foundOrderShown } from '@/features/orders/placing/doubtSlice';
import { findOrder } from '@/features/orders/placing/operations';
import { returnTo } from '@/ui/screens/ways';

/** Milliseconds between two questions: at first, and at most. */
const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 30_000;

/** Asks for an order in doubt until it is settled, and opens its confirmation once it stands. */
export function useOrderInDoubt(
  navigation: Pick<NavigationContainerRef<ReactNavigation.RootParamList>, 'navigate'>,
): void {
  const dispatch = useAppDispatch();
  const isInDoubt = useAppSelector(({ orderInDoubt }) => orderInDoubt.order !== null);
  const isFound = useAppSelector(({ orderInDoubt }) => orderInDoubt.isFound);
  const cartId = useAppSelector(selectCartId);
  const latestOrder = useAppSelector(({ orders }) => orders.onlineOrderIds[0]);
  const hasScreen = useAppSelector(({ screen }) => screen.screen !== null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another cart or order is a reason to ask at once
  useEffect(() => {
    if (!isInDoubt) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    async function ask(pause: number) {
      await dispatch(findOrder());
      if (!isOver) timer = setTimeout(ask, pause, Math.min(1.5 * pause, LONGEST_PAUSE));
    }
    ask(FIRST_PAUSE);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [dispatch, isInDoubt, cartId, latestOrder]);

  useEffect(() => {
    if (!isFound || !hasScreen) return;
    dispatch(foundOrderShown());
    const confirmation = { screen: CheckoutStackScreens.CHECKOUT_CONFIRMATION };
    returnTo(navigation, RootStackScreens.CHECKOUT_STACK, confirmation);
  }, [dispatch, navigation, isFound, hasScreen]);
}
