import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { selectStoreById, selectStoreIds } from '@/features/stores/selectors';
import { openPickupsOf } from '../openPickups';

/** The id of the listed store where the next pickup is; empty if there is none. */
export function selectStoreIdByOrderNumber(state: RootState, orderNumber: string): string {
  const shipments = own(state.orders.orderDetails, orderNumber)?.orderShipments ?? [];
  const listed = shipments.filter(({ pickupStoreId }) => selectStoreById(state, pickupStoreId));
  const [next] = openPickupsOf(listed);
  if (next) return next.pickupStoreId;
  const name = shipments[0]?.destinationAddress?.fullName;
  if (!name) return '';
  return selectStoreIds(state).find((id) => selectStoreById(state, id)?.name === name) ?? '';
}
