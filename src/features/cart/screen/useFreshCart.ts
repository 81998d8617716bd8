/*
 * Keeps the cart and gift cards up to date while the page has the focus. A known cart is refreshed
 * in the background, while a missing one is loaded with getCart, so the two requests don't run for
 * the same focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { inBackground } from '@/core/store/refresh';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { selectShouldFetchGiftCards } from '@/features/wallet/gift-cards/selectors';
import { getCart, refreshCart } from '../operations';
import { selectHasCartDetails, selectIsPendingCart } from '../selectors';

/** Reloads the cart each time the page gets the focus. */
export function useFreshCart(): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const hasCart = useAppSelector(selectHasCartDetails);
  const needsGiftCards = useAppSelector(selectShouldFetchGiftCards);

  // The cart is read in the thunk instead of being a dependency. Otherwise the arrival of the
  // first cart would set off a second request at once.
  useEffect(() => {
    if (!isFocused) return;
    dispatch((_, getState) => {
      const state = getState();
      const isKnown = selectHasCartDetails(state) && !selectIsPendingCart(state);
      if (isKnown) dispatch(inBackground(refreshCart()));
    });
  }, [dispatch, isFocused]);

  // Runs again if the cart is dropped while the page is open. A failed load changes no dependency,
  // so it isn't repeated in a loop.
  useEffect(() => {
    if (!isFocused || hasCart) return;
    dispatch((_, getState) => {
      if (!selectIsPendingCart(getState())) dispatch(getCart());
    });
  }, [dispatch, isFocused, hasCart]);

  useEffect(() => {
    if (isFocused && needsGiftCards) dispatch(getGiftCards());
  }, [dispatch, isFocused, needsGiftCards]);
}
