import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { selectStoreById, selectStoreIds } from '@/features/stores/selectors';
import { nextPickupOf } from '../openPickups';

/** The id of the listed store where the next pickup is; empty if there is none. */
export function selectStoreIdByOrderNumber(state: RootState, orderNumber: string): string {
  const order = own(state.orders.orderDetails, orderNumber);
  const next = order && nextPickupOf(order, state.stores.entities);
  if (!next) return '';
  if (selectStoreById(state, next.pickupStoreId)) return next.pickupStoreId;
  const name = next.destinationAddress?.fullName;
  if (!name) return '';
  return selectStoreIds(state).find((id) => selectStoreById(state, id)?.name === name) ?? '';
}
