import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useIsSignedOut } from '@/api/auth/selectors';
import { useAppDispatch } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { getStoreHours, readStoreHours } from '@/features/stores/operations';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { getOrder } from '../operations';
import type { TrackedOrder } from './trackedOrder';

const INTERVAL = 60_000;

/** Reloads the tracked order regularly, and loads the opening hours of its store. */
export function useOrderPolling({ orderNumber, storeId, storeHours }: TrackedOrder): void {
  const dispatch = useAppDispatch();
  const isSignedOut = useIsSignedOut();
  const readAgain = useEffectEvent(async () => {
    const reading = await dispatch(getOrder({ payload: orderNumber, inBackground: true }));
    const isConnected = getOrder.fulfilled.match(reading);
    if (isConnected && storeId && storeHours === null) dispatch(getStoreHours(storeId));
  });

  // A layout effect, because the first paint would otherwise say that the store is closed.
  useLayoutEffect(() => {
    if (storeId) dispatch(getStoreHours(storeId));
  }, [dispatch, storeId]);
  // If the session is lost, the order is removed. The page stays open, so load the order again when
  // the customer has signed in.
  useLayoutEffect(() => {
    if (!isSignedOut) dispatch(getOrder({ payload: orderNumber }));
  }, [dispatch, orderNumber, isSignedOut]);

  useEffect(() => {
    const timer = setInterval(readAgain, INTERVAL);
    return () => clearInterval(timer);
  }, []);
  // Phones stop timers while the app is in the background.
  const order = useRead(getOrder, { payload: orderNumber, inBackground: true });
  useRefreshWhenShown([order, useRead(readStoreHours, storeId)]);
}
