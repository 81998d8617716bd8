/*
 * Feeds two ErrorBoxes from the tracked order, one about the store's hours and one about stock.
 */
import { useParametricSelector } from '@/core/store/hooks';
import { selectShouldShowClosingSoonWarning } from '@/features/stores/hours/selectors';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { OUT_OF_STOCK } from '../../details/AccountOrderShipment';
import type { TrackedOrder } from '../trackedOrder';

/** Warns if the trip to the store might be in vain. */
export function PickupWarnings({ order, storeId, isStoreOpen, areHoursLoaded }: TrackedOrder) {
  // Stays false until the hours have loaded, so that hours still loading aren't reported as a
  // closed store. An empty `storeId` gives no message either.
  const closed = areHoursLoaded && 'Your store is currently closed.';
  const { message } = useParametricSelector(selectShouldShowClosingSoonWarning, storeId);
  return (
    <>
      <ErrorBox message={storeId && (isStoreOpen ? message : closed)} />
      <ErrorBox message={order.hasOutOfStockItem && OUT_OF_STOCK} />
    </>
  );
}
