import { useAppSelector } from '@/core/store/hooks';
import { useLoadingIndicatorDelay } from '@/ui/loaders/useLoadingIndicatorDelay';
import type { TrackedOrder } from './trackedOrder';

/**
 * Whether a loading indicator covers the tracker. It appears at once if data is missing or a change
 * is being sent. The regular reloads don't show it unless they are slow, because the shopper may be
 * reading or typing.
 */
export function useIsCovered({ order, storeId, storeHours }: TrackedOrder): boolean {
  const isReading = useAppSelector(({ orders }) => orders.isPendingOrder);
  const isSending = useAppSelector(({ orders }) => orders.isPendingPickupStatus);
  const isReadingHours = useAppSelector(({ stores }) => stores.isPendingStoreHours);
  const isSlow = useLoadingIndicatorDelay(isReading);

  const isOrderMissing = order.id === '' && isReading;
  const areHoursMissing = storeId !== '' && storeHours === null && isReadingHours;
  return isSending || isOrderMissing || areHoursMissing || isSlow;
}
