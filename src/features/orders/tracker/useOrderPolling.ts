import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useIsSignedOut } from '@/api/auth/selectors';
import { useAppDispatch } from '@/core/store/hooks';
import { getStoreHours } from '@/features/stores/data/operations';
import { getOrder } from '../operations';
import type { TrackedOrder } from './trackedOrder';

const INTERVAL = 60_000;

/** Keeps a tracked order up to date, and learns when its store is open. */
export function useOrderPolling({ orderNumber, storeId, storeHours }: TrackedOrder): void {
  const dispatch = useAppDispatch();
  const isSignedOut = useIsSignedOut();
  const readAgain = useEffectEvent(async () => {
    const reading = await dispatch(getOrder({ payload: orderNumber, isUnasked: true }));
    const isConnected = getOrder.fulfilled.match(reading);
    if (isConnected && storeId && storeHours === null) dispatch(getStoreHours(storeId));
  });

  // Before the page is painted: until the answers come it would tell that nobody is there.
  useLayoutEffect(() => {
    if (storeId) dispatch(getStoreHours(storeId));
  }, [dispatch, storeId]);
  // A lost session takes the order with it. The page is still open when the customer signs in again.
  useLayoutEffect(() => {
    if (!isSignedOut) dispatch(getOrder({ payload: orderNumber }));
  }, [dispatch, orderNumber, isSignedOut]);

  useEffect(() => {
    const timer = setInterval(readAgain, INTERVAL);
    return () => clearInterval(timer);
  }, []);
}
