import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { getStoreHours } from '@/features/stores/data/operations';
import { getOrder } from '../operations';

const INTERVAL = 60_000;

/** Keeps a tracked order up to date, and learns when its store is open. */
export function useOrderPolling(orderNumber: string, storeId: string): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const read = () => dispatch(getOrder({ payload: orderNumber }));
    read();
    const timer = setInterval(read, INTERVAL);
    return () => clearInterval(timer);
  }, [dispatch, orderNumber]);
  useEffect(() => {
    if (storeId) dispatch(getStoreHours(storeId));
  }, [dispatch, storeId]);
}
