import { useAppSelector } from '@/core/store/hooks';
import { useLoadingIndicatorDelay } from '@/ui/loaders/useLoadingIndicatorDelay';
import type { TrackedOrder } from './trackedOrder';

/**
 * Whether the tracker is to be covered: at once while it knows too little or tells the store
 * something, but not for each of its own readings, which come while the shopper reads and types.
 */
export function useIsCovered({ order, storeId, storeHours }: TrackedOrder): boolean {
  const isReading = useAppSelector(({ orders }) => orders.isPendingOrder);
  const isTelling = useAppSelector(({ orders }) => orders.isPendingPickupStatus);
  const isReadingHours = useAppSelector(({ stores }) => stores.isPendingStoreHours);
  const isSlow = useLoadingIndicatorDelay(isReading);

  const isOrderMissing = order.id === '' && isReading;
  const areHoursMissing = storeId !== '' && storeHours === null && isReadingHours;
  return isTelling || isOrderMissing || areHoursMissing || isSlow;
}
